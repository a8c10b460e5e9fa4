/*
 * Guides the player through three tiles with icon number 1, the only ones whitelisted meanwhile.
 * The hand moves on as soon as a tile leaves allTiles, which happens when it is sent to the stack,
 * not when it lands.
 */
using System.Collections;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View;
using Harrowmint.Doravix.TapMatch.Shared.Model.Powers;
using Harrowmint.Shared.View;

namespace Harrowmint.Doravix.TapMatch.Tutorials;

/// <summary>The first level: leads the finger over the first triple.</summary>
public sealed class SolveTriplesTutorialView() : EnterLevelTutorialView((int)TutorialLevel.SolveTriple)
{
    private const int Triple = 3;

    protected override IEnumerator OnPlayCo()
    {
        Level level = levelView.level!;
        List<Tile> tiles = [.. level.allTiles.Where(static tile => tile.iconNumber == 1)];
        tiles.ForEach(levelView.Highlight);
        yield return base.OnPlayCo();
        levelView.UnblockInput();
        levelView.whitelistedTiles = tiles;
        // With 9 tiles on the board the loop ends at 6. The count is read anew after each change,
        // so two tiles taken at once (9 to 7) move the hand only once.
        int count = level.allTiles.Count, last = count - Triple;
        while (count > last)
        {
            // Points at the rightmost one still on the board; at least three such tiles must exist
            // at the start.
            TileView next = levelView.FindTileView(tiles.Where(level.allTiles.Contains).MaxBy(static tile => tile.x)!)!;
            tutorialSteps[1].PointTo(() => levelView.Eye.ToScreen(next.Transform.Position));
            while (level.allTiles.Count == count) yield return null;
            count = level.allTiles.Count;
        }
        levelView.whitelistedTiles = null;
        levelView.BlockInput();
        yield return FadeOutStepCo(1);
        levelView.UnblockInput();
        ButtonExtension.RestoreButtons();
        Done();
    }
}

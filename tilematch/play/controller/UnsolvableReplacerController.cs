/*
 * Carries out up to replaceCount replacements in turn, with input blocked throughout. ReplacerCo
 * asks for the next replacer only when the previous one has been shown, so each choice can see the
 * board as the last one left it. A replacer with an existing tile goes to ReplaceCo; one without
 * has its new tile added by AddCo.
 */
namespace Quillster.Mahjong.Game.Controller;

/// <summary>Gets a stuck board going without mixing it: lonely tiles become wildcards, or whatever else somebody has prepared, one after another.</summary>
public sealed class UnsolvableReplacerController : BaseController
{
    private const float AppearSeconds = .4f, RestSeconds = .2f;

    /// <param name="replaceNext">Prepares the next replacement, if there is any. Wildcards without it.</param>
    public IEnumerator ReplacerCo(int replaceCount, Func<TileReplacer?>? replaceNext = null)
    {
        Level level = Level;
        level.ClearSelectedTile();
        replaceNext ??= new LevelUnsolvableWildcardsReplacer(level).ReplaceNext;
        using InputBlock block = LevelView.BlockInput();
        // A round for which nothing is prepared passes without a pause. Each replacement takes .4
        // + .2 seconds, so three take about 1.8.
        for (int i = 0; i < replaceCount; i++)
            if (replaceNext() is { } replacer) yield return replacer.existingTile is { } existing ? ReplaceCo(level, replacer, existing) : AddCo(level, replacer.newTile);
    }

    private static IEnumerator ReplaceCo(Level level, TileReplacer replacer, Tile existing)
    {
        TileView.FindByTile(existing)?.PlayAnimation(Effects.Swap, 2);
        MahjongSounds.Swap.Play();
        yield return Wait.Seconds(AppearSeconds);
        replacer.Replace(true);
        level.TilesSolved(Level.MoveReason.NoMove);
        yield return Wait.Seconds(RestSeconds);
    }

    private static IEnumerator AddCo(Level level, Tile tile)
    {
        // The tile enters on an empty layer and then falls; the effect's position is calculated
        // afterwards, from the layer where it came to rest.
        tile.layer = level.GetFirstEmptyLayer();
        level.allTiles.Add(tile);
        tile.FallDownAfterAdd();
        level.Validate();
        GameObject effect = LevelView.PlayAnimation(Effects.Swap, 2)!;
        effect.Transform.LocalPosition = LevelView.CalculatePosition(tile.x, tile.y, tile.layer!.index);
        MahjongSounds.Swap.Play();
        yield return Wait.Seconds(AppearSeconds);
        // The view is made only now, so that the tile appears out of the effect.
        LevelView.AddTileView(tile);
        yield return Wait.Seconds(RestSeconds);
    }
}

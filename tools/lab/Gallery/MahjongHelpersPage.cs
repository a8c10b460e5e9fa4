using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Quillster.Mahjong.Game.Controller;
using Quillster.Mahjong.Game.Controller.Tiles;
using Quillster.Mahjong.Game.Model.Levels;
using Quillster.Mahjong.Game.Model.Tiles;
using Quillster.Mahjong.Game.View;
using Quillster.Mahjong.Shared.Model.PowerUps;
using Quillster.Mahjong.Shared.View;

namespace Doravix.Lab.Gallery;

/// <summary>
/// What the tile game can do beside its usual course: power-ups that begin a level, lonely tiles that become wildcards, orbs that split pairs,
/// a booster that comes closer, a magnet, and booster tiles that meet in the middle.
/// </summary>
internal sealed class MahjongHelpersPage : IGalleryPage
{
    private const float PowerUpSeconds = 1.5f;
    private const int Level = 150, Orbs = 4;

    public string Name => "mahjonghelpers";

    public void Build(World world) => MahjongStage.Build(world, Level, ShowAllCo);

    private static IEnumerator ShowAllCo()
    {
        // One of the stock is used up.
        PowerUp.FindByType(PowerUp.Type.Hammer).amount = 0;
        LevelView board = LevelView.instance!;
        Level level = board.level!;
        PowerUpStartAnimationView powerUps = PowerUpStartAnimationView.instance!;
        foreach (string name in PowerUpStartAnimationView.Signs.Keys)
        {
            powerUps.ActivatePowerUp(name);
            yield return Wait.Seconds(PowerUpSeconds);
        }
        yield return ControllerSingletons.Instance<UnsolvableReplacerController>().ReplacerCo(2);
        yield return ControllerSingletons.Instance<UnsolvableReplacerController>().ReplacerCo(1, new LevelUnsolvableReplacer(level).ReplaceNext);

        SingleTilesController singles = ControllerSingletons.Instance<SingleTilesController>();
        yield return singles.AnimateRandomSingleTileActivatorsCo(singles.SpawnSingleTileActivators(level.accessibleTiles.Take(Orbs)));

        yield return PullCo(board, level.accessibleTiles[0]);
        yield return LendCo(LevelBoosterContainerView.instance!.boosterView);

        // The next pair may still be on its way.
        while (board.inputBlocked) yield return null;
        if (level.remainingTiles.OfType<BoosterTile>().ToArray() is not [var one, var other, ..]) yield break;
        ((BoosterTileController)ControllerSingletons.Instance(one.GetType().Name)).SolveBoosterPair(one, other);
    }

    private static IEnumerator PullCo(LevelView board, Tile tile)
    {
        SpriteRenderer thing = MovesBombTileController.CreateMovesIcon(board.FindTileView(tile)!.targetPosition);
        thing.GameObject.Add(new MagnetPullComponent()).PullTo(Vector3.Zero, .02f, .94f, 2);
        yield return Wait.Seconds(2);
        thing.GameObject.Destroy();
    }

    private static IEnumerator LendCo(LevelBoosterView booster)
    {
        var character = booster.LendCharacter(booster.GameObject.GetInParents<Canvas>()!);
        character.SetExcited(true);
        yield return Wait.Seconds(2);
        character.SetExcited(false);
        booster.ReturnCharacter(character);
    }
}

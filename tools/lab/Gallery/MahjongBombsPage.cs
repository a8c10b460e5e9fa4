/*
 * Plays a script on level 150 that takes the boosters of Booster.FindAll in turn. MahjongStage
 * starts it only when the board runs and accepts input, which is why the view can be read without
 * a null check.
 */
using System.Collections;
using Doravix.Engine;
using Quillster.Mahjong.Game.Controller;
using Quillster.Mahjong.Game.Model.Boosters;
using Quillster.Mahjong.Game.View;

namespace Doravix.Lab.Gallery;

/// <summary>All bombs of the tile game, one after another: offered, aimed and thrown.</summary>
internal sealed class MahjongBombsPage : IGalleryPage
{
    private const float Aims = 1.2f;
    private const int Level = 150;

    public string Name => "mahjongbombs";

    public void Build(World world) => MahjongStage.Build(world, Level, ThrowAllCo);

    private static IEnumerator ThrowAllCo()
    {
        foreach (Booster booster in Booster.FindAll())
        {
            LevelView board = LevelView.instance!;
            EngineLog.Info($"throws {booster.name}");
            ControllerSingletons.Instance<BombController>().SpawnBombDedicated(booster, null);
            while (board.inputBlocked || !board.bombModeActive) yield return null;
            yield return Wait.Seconds(Aims);
            // Pressing earlier would skip the aim. The wait that follows keeps the next bomb from
            // being spawned before this one has left bomb mode and the board is free.
            LevelBottomPanelView.instance!.ActivateButtonPressed();
            while (board.bombModeActive || board.inputBlocked) yield return null;
        }
    }
}

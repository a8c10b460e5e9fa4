/*
 * Passes each loaded level to the one booster view, and hands that view out only while it runs and
 * shows the booster asked for.
 */
namespace Quillster.Mahjong.Game.View;

/// <summary>Where the level's booster sits, if it has one.</summary>
public sealed class LevelBoosterContainerView : SingletonBaseView<LevelBoosterContainerView>
{
    public required LevelBoosterView boosterView { get; init; }

    public LevelBoosterView? GetBoosterView(BoosterName name) => boosterView.IsRunning && boosterView.boosterName == name ? boosterView : null;

    protected override void Created()
    {
        base.Created();
        LevelViewEvents.instance.OnLevelLoaded += boosterView.Initialize;
    }
}

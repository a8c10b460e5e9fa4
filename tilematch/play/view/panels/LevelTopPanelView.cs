/*
 * Picks the counter that fits the loaded level and shows its number. ActivateMode runs on each
 * loaded level, and once with null at the start.
 */
namespace Quillster.Mahjong.Game.View;

/// <summary>What the level asks for, above the board.</summary>
public sealed class LevelTopPanelView : SingletonBaseView<LevelTopPanelView>
{
    public required LevelTopPanelModeView[] modeViews { get; init; }
    public required Label levelNumber { get; init; }

    public void ActivateMode(Level? level)
    {
        foreach (LevelTopPanelModeView view in modeViews)
        {
            // With no level the right side is null and equals no mode, so all counters go dark.
            // Those that don't match keep their former level, but are no longer running and so
            // ignore its events.
            view.GameObject.SetActive(view.mode == level?.mode);
            if (view.mode == level?.mode) view.level = level;
        }
        if (level is not null) levelNumber.Text = Words.Of("level", level.number);
    }

    public T? GetModeView<T>() where T : LevelTopPanelModeView => modeViews.OfType<T>().FirstOrDefault(static view => view.IsRunning);

    protected override void Created()
    {
        base.Created();
        LevelViewEvents.instance.OnLevelLoaded += ActivateMode;
        ActivateMode(null);
    }
}

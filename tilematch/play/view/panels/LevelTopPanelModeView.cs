/*
 * Base for the counters of the top panel, each of which serves one level mode. Setting the level
 * refreshes at once, even with null, so a Refresh must cope with having no level. After that,
 * solved tiles and moves refresh it through Follow.
 */
namespace Quillster.Mahjong.Game.View;

/// <summary>Shows what a kind of level counts.</summary>
public abstract class LevelTopPanelModeView : BaseView
{
    public abstract Level.Mode mode { get; }

    public Level? level
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>The number, or the clock.</summary>
    public required Label text { get; init; }

    public abstract void Refresh();

    protected override void Created()
    {
        LevelEvents.instance.OnTilesSolved += Follow;
        LevelEvents.instance.OnMove += (level, _) => Follow(level);
    }

    protected void Show(string value)
    {
        // An unchanged value returns early, so the label jumps only when the number does.
        if (text.Text == value) return;
        text.Text = value;
        VelmaroTween.Punch(text.GameObject, 1.2f, 1, .2f);
    }

    private void Follow(Level level)
    {
        // Skips events of other levels, hidden counters, and times when the level view holds back
        // its updates.
        if (level == this.level && IsRunning && LevelView.instance is { performTileViewUpdate: true }) Refresh();
    }
}

namespace Quillster.Mahjong.Game.View;

/// <summary>Lets the keyboard's pointer jump from free tile to free tile, and to the buttons around the board.</summary>
public sealed class BoardKeys : Component
{
    private const int FramesBetweenLooks = 10;
    private readonly List<Vector2> choices = [];
    private Bottone[] buttons = [];

    public required SeatControl pointer { get; init; }

    /// <summary>What holds the buttons.</summary>
    public required GameObject panels { get; init; }

    protected override void Started() => buttons = [.. panels.AllInChildren<Bottone>(includeInactive: true)];

    protected override void Frame()
    {
        if (World.Clock.FrameCount % FramesBetweenLooks != 0 || LevelView.instance is not { level: { } level } board) return;
        // Popups have a frame of their own that goes from button to button.
        pointer.Enabled = PopupManager.instance is { hasOpenPopups: false };
        Bottone? cover = TutorialsView.instance?.clickCoverChild;
        if (!pointer.Enabled || (board.inputBlocked && cover is not { IsRunning: true })) return;
        choices.Clear();
        pointer.Choices = choices;
        if (cover is { IsRunning: true })
        {
            choices.Add(Transform.ToLocal(cover.PlaceInWorld()).AsVector2());
            return;
        }
        foreach (Tile tile in level.remainingTiles)
            if ((board.bombModeActive || tile.isAccessible) && board.FindTileView(tile) is { showAsBlocked: false } view && board.FindTouchPoint(view) is { } point)
                choices.Add(point);
        foreach (Bottone button in buttons)
            if (button.IsRunning && button.interactable) choices.Add(Transform.ToLocal(button.PlaceInWorld()).AsVector2());
    }
}

/*
 * Plays the tile game by taps alone, at most one in each Act. An open popup comes first, then the
 * tutorial's cover, then the running board; when none of them is ready, the turn passes without a
 * tap.
 */
namespace Harrowmint.NPlayers.Mahjong;

/// <summary>Takes the pair that is easiest to see, presses the first button of whatever opens, and throws bombs where they are offered.</summary>
internal sealed class MahjongPerson : ScriptedPerson
{
    /// <summary>
    /// The tile still to be tapped after its partner, kept for the next turn; null when no pair is
    /// half done.
    /// </summary>
    private Tile? second;

    protected override (float Low, float High) Pace => (.35f, .8f);

    protected override void Act()
    {
        if (PopupManager.instance is { topmostPopupView: { } popup }) Press(popup.panel.Interactable ? popup.GameObject.GetInChildren<Bottone>() : null);
        else if (TutorialsView.instance is { clickCoverChild.GameObject.IsActive: true } tutorials) Press(tutorials.clickCoverChild);
        else if (LevelView.instance is { level: { } level, inputBlocked: false, levelRunning: true } board)
        {
            if (board.bombModeActive) Press(LevelBottomPanelView.instance!.activateButton);
            else PlayPair(board, level);
        }
    }

    private void PlayPair(LevelView board, Level level)
    {
        Tile? next = second;
        second = null;
        // The kept tile counts only while it is unremoved and accessible. Otherwise a shown hint,
        // or else the best solvable pair, supplies both.
        if (next is not { removed: false, isAccessible: true } && (board.manualHintTiles ?? level.levelHint.GetBestSolvablePair()) is [var one, var other])
            (next, second) = (one, other);
        if (board.FindTileView(next) is { } view && board.FindTouchPoint(view) is { } point) Tap(board.Transform.ToWorld(new(point, 0)).AsVector2());
    }

    private void Press(Bottone? button)
    {
        if (button is not null) Tap(button.PlaceInWorld().AsVector2());
    }
}

/*
 * Shows a level's number and name and lets the player go back or give up. Whoever opens it has to
 * set the level first, since Open reads it, and Close drops it again. GiveUp may take two presses:
 * the first shows the warning, and the warning being visible lets the second through.
 */
using Quillster.Mahjong.Main.View.Common;

namespace Quillster.Mahjong.Main.View;

/// <summary>A rest, with the way back to the board and the way out.</summary>
public sealed class PausePopupView : PopupView
{
    public Level? level { get; set; }

    public required Label titleText { get; init; }
    public required Label levelNameText { get; init; }
    public required Bottone continueButton { get; init; }
    public required Bottone giveUpButton { get; init; }

    private GiveUpInfoView giveUpInfoView => field ??= GameObject.GetInChildren<GiveUpInfoView>(includeInactive: true)!;
    private LevelGroupTypeCharacterView levelGroupTypeCharacterView => field ??= GameObject.GetInChildren<LevelGroupTypeCharacterView>(includeInactive: true)!;

    public override void Open()
    {
        base.Open();
        titleText.Text = Words.Of("level", level!.number);
        // A level named "Red Dragon" asks for the words "boardRedDragon".
        levelNameText.Text = Words.Of("board" + level.name.Replace(" ", "", StringComparison.Ordinal));
        // A warning left from the last time would let the first press give up at once.
        giveUpInfoView.Show(false);
        levelGroupTypeCharacterView.Show(false);
    }

    public override void Close()
    {
        base.Close();
        level = null;
    }

    /// <summary>Leaves the level for the map. With something to lose, the first press only warns.</summary>
    public void GiveUp()
    {
        if (!giveUpInfoView.visible && level is { } now && (now.wouldLoseEnergy || now.wouldLoseOrbs))
        {
            giveUpInfoView.Show(true);
            levelGroupTypeCharacterView.Show(true);
            return;
        }
        // Clears the level, so what is at stake has to be asked before.
        Close();
        LevelView.instance!.GiveUp();
    }

    protected override void Created()
    {
        base.Created();
        continueButton.callback.onTap.Wire(ClosePressed);
        giveUpButton.callback.onTap.Wire(GiveUp);
    }
}

/*
 * Offers a lost level again or leads to the map, and decides what its main button does when the
 * buttons appear.
 */
namespace Quillster.Mahjong.Main.View;

/// <summary>The level is lost: try again, or go to the map.</summary>
public sealed class LostPopupView : LevelEndPopupViewBase
{
    private bool continueToMap;

    public required Bottone mapButton { get; init; }

    protected override Sound EndSound => MahjongSounds.Lost;

    public override void ClosePressed()
    {
        base.ClosePressed();
        Bridge.OpenMenuMap();
    }

    protected override void ShowButtons(bool show)
    {
        base.ShowButtons(show);
        mapButton.GameObject.SetActive(show);
        if (!show) return;
        // Only a booster at level 1 with an upgrade waiting turns the button towards the map; one
        // that is not found counts as no.
        continueToMap = Booster.FindByName(BoosterName.Moves) is { levelNumber: 1, upgradeAvailable: true };
        continueButtonText.Text = Words.Of(continueToMap ? "continue" : "tryAgain");
    }

    protected override void ContinueButtonPressed()
    {
        // With no level there is no number to play again, so this too ends on the map.
        if (continueToMap || level is null) ClosePressed();
        else Bridge.PlayMapLevel(level.number);
    }

    protected override void Created()
    {
        base.Created();
        mapButton.callback.onTap.Wire(ClosePressed);
    }
}

using Doravix.Engine;
using Harrowmint.Doravix.Menus;

/// <summary>The card of one game in the list.</summary>
public sealed class BottoneGioco : Component
{
    private GamesListScroll gamesScroll = null!;

    public required Gioco gioco { get; init; }
    public required GameObject favoriteBadge { get; init; }
    public Sound buttonSFX { get; init; } = Sounds.Tap;

    public void OnButtonClicked()
    {
        if (gamesScroll.CancelGameSelection) return;
        Controller.Instance!.SelezionaScena(gioco);
        buttonSFX.Play();
    }

    public void OnButtonPress()
    {
        gamesScroll.ButtonPressedDuringScroll();
        // Most presses become taps, and then the menu's head is needed at once.
        if (!gamesScroll.CancelGameSelection) World.Pictures.Warm([GamePictures.Header(gioco), GamePictures.Ground(gioco)], 100);
    }

    public void OnButtonRelease() => gamesScroll.ButtonReleasedDuringScroll();

    protected override void Created() => gamesScroll = GameObject.GetInParents<GamesListScroll>()!;
}

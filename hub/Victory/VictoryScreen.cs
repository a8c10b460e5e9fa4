using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

/// <summary>Shows how a match ended: a scene for each winner, one for a draw, and a podium for the match of two countries.</summary>
public sealed class VictoryScreen : Component
{
    private const float LeaveSeconds = .4f;
    private UiBox? shown;
    private Composure? composure;
    private bool offersChoice;

    public float _durationForNormalMode { get; init; } = 2;
    public float _durationForOnlineMode { get; init; } = 3;

    public bool IsShown => shown is not null;

    /// <summary>Somebody asked for another match.</summary>
    public bool WantsAgain { get; private set; }

    /// <summary>Somebody chose how to go on.</summary>
    public bool HasChosen { get; private set; }

    /// <summary>Draws ahead what the next result may need.</summary>
    public void Prepare(bool againstBot)
    {
        foreach ((IEnumerable<Picture> pictures, float size) in VictoryArt.Needed(againstBot)) World.Pictures.Warm(pictures, size);
    }

    /// <param name="giocatore">Nobody is a draw.</param>
    /// <param name="offersChoice">Stays until somebody chooses to play again or to leave.</param>
    public void Activate(Giocatore? giocatore, bool showOnlineScreen, bool offersChoice = false)
    {
        Deactivate();
        GameObject.SetActive(true);
        this.offersChoice = offersChoice;
        shown = Get<UiBox>()!.Child("Result", new UiBox { Blocks = true }).Span();
        shown.GameObject.Add(Transizioni.Dissolvenza(LeaveSeconds));
        composure = shown.GameObject.Add<Composure>();
        Controller hub = Controller.Instance!;
        var result = new Result(giocatore, hub.CPU, hub.PuntiMostrati(Giocatore.ROSSO), hub.PuntiMostrati(Giocatore.BLU), hub.giocoSelezionato is { isSingle: true } ? hub.Overlay.Points[null] : null);
        if (giocatore is null) DrawScene.Build(shown, this, result, offersChoice);
        else if (showOnlineScreen) VictoryScreenOnline.Build(shown, this, offersChoice).ConfigureForPlayer(giocatore.Value);
        else WinnerScene.Build(shown, this, result, offersChoice);
    }

    public void Deactivate()
    {
        shown?.GameObject.Destroy();
        (shown, WantsAgain, HasChosen, offersChoice) = (null, false, false, false);
        GameObject.SetActive(false);
    }

    /// <summary>Gives way to a new match.</summary>
    public void Leave() => shown?.GameObject.Scompari(Deactivate);

    public void Choose(bool again) => (WantsAgain, HasChosen) = (again, true);

    /// <summary>A button was pressed, perhaps without being seen.</summary>
    internal void Press(bool again)
    {
        if (composure is { IsCalm: true }) Choose(again);
    }

    /// <summary>Waits as long as the result should be seen, or until somebody goes on.</summary>
    public IEnumerator GetScreenDuration(bool onlineMode)
    {
        double end = World.Clock.UnscaledTime + (onlineMode ? _durationForOnlineMode : _durationForNormalMode);
        while (!HasChosen && (offersChoice || World.Clock.UnscaledTime < end)) yield return null;
    }
}

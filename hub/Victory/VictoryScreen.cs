using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

/// <summary>Shows how a match ended: one scene for each winner, one for a draw, and a podium for the match of two countries.</summary>
public sealed class VictoryScreen : Component
{
    private GameObject? shown;
    private bool offersChoice;
    private double since;

    public float _durationForNormalMode { get; init; } = 2;
    public float _durationForOnlineMode { get; init; } = 3;

    /// <summary>Somebody asked for another match.</summary>
    public bool WantsAgain { get; private set; }

    /// <summary>Somebody chose how to go on.</summary>
    public bool HasChosen { get; private set; }

    /// <param name="giocatore">Nobody is a draw.</param>
    /// <param name="offersChoice">Stays until somebody chooses to play again or to leave.</param>
    public void Activate(Giocatore? giocatore, bool showOnlineScreen, bool offersChoice = false)
    {
        Deactivate();
        GameObject.SetActive(true);
        (this.offersChoice, since) = (offersChoice, World.Clock.UnscaledTime);
        shown = GameObject.Child("Result");
        VictoryArt.Build(shown, giocatore);
    }

    public void Deactivate()
    {
        shown?.Destroy();
        (shown, WantsAgain, HasChosen, offersChoice) = (null, false, false, false);
        GameObject.SetActive(false);
    }

    public void Choose(bool again) => (WantsAgain, HasChosen) = (again, true);

    /// <summary>Waits as long as the result should be seen, or until somebody goes on.</summary>
    public IEnumerator GetScreenDuration(bool onlineMode)
    {
        double end = World.Clock.UnscaledTime + (onlineMode ? _durationForOnlineMode : _durationForNormalMode);
        while (!HasChosen && (offersChoice || World.Clock.UnscaledTime < end)) yield return null;
    }
}

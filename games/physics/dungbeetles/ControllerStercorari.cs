/*
 * Referees the duel over the ball. Punto takes a scored point: it stops play, lets the winner
 * cheer, bursts the ball over the loser, and starts ResetCo unless the score ends the match.
 * ResetCo puts ball and beetles back and opens play again, so canTap stays false through both of
 * its waits.
 */
using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>Two beetles, one ball. Each wants to roll it home, so each has to get behind it.</summary>
public sealed class ControllerStercorari : ControllerLivello
{
    private const float SecondsToReset = 1, SecondsToStart = 1, SecondsToWin = 1.5f;
    /// <summary>
    /// Keeps a second ResetCo from starting while one still waits, as it would put the ball back
    /// again in the middle of play.
    /// </summary>
    private bool isResettandoMatch;

    // Beetles and ball ask who plays when they start.
    public ControllerStercorari() => StartOrder = -1;

    public required Stercorario stercorarioRosso { get; init; }
    public required Stercorario stercorarioBlu { get; init; }
    public required PallinaLetame letame { get; init; }
    public required Transform[] ladybirds { get; init; }
    public Sound suonoFischio { get; init; } = Sounds.Whistle;

    /// <summary>Marks; only their height counts.</summary>
    public required Transform lineaTraguardoRossa { get; init; }
    public required Transform lineaTraguardoBlu { get; init; }

    public void Punto(Giocatore giocatore)
    {
        suonoFischio.Play();
        canTap = false;
        letame.Blocca();
        (Stercorario winner, Stercorario loser) = giocatore == Giocatore.ROSSO ? (stercorarioRosso, stercorarioBlu) : (stercorarioBlu, stercorarioRosso);
        winner.look.Cheer();
        letame.look.BurstOver(loser.look, giocatore);
        if (!AumentaPunteggioGiocatore(giocatore, tempoAttesaVittoria: SecondsToWin)) ResettaMatch();
    }

    public void ResettaMatch()
    {
        if (!isResettandoMatch) Run(ResetCo());
    }

    protected override void Started()
    {
        base.Started();
        controller.PlaceExitInBottomCenter();
    }

    private IEnumerator ResetCo()
    {
        isResettandoMatch = true;
        yield return Wait.Seconds(SecondsToReset);
        letame.Resetta();
        stercorarioBlu.Resetta();
        stercorarioRosso.Resetta();
        // Ball and beetles are back in place, but canTap is still false, which leaves the players
        // a second to look.
        yield return Wait.Seconds(SecondsToStart);
        canTap = true;
        isResettandoMatch = false;
    }
}

/*
 * Moves the keeper between three places. Swipes and buttons come in through Save, which checks
 * whether a dive is allowed, while the bot calls Tuffo directly. Tuffo starts the dive and
 * TuffoFinito ends it, unless StopKeeper breaks it off first. CambiaTurno brings the keeper back
 * to the middle for the next shot.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rigori;

// The keeper, who may dive between three places.
public sealed partial class ControllerRigori
{
    private const float DiveHeight = 5;

    public enum PosizionePortiere { Centro, Destra, Sinistra }

    public required Portiere portiere { get; init; }
    public required Transform posizionePortiereCentro { get; init; }
    public required Transform posizionePortiereDestra { get; init; }
    public required Transform posizionePortiereSinistra { get; init; }

    /// <summary>Seconds of a dive.</summary>
    public required float velocitaTuffo { get; init; }
    public required Curve curvaAnimazioneTuffo { get; init; }

    public PosizionePortiere posizionePortiere { get; private set; }
    public bool isDiving { get; private set; }

    public void OnSwipePortiere(Tocco tocco) => Save(WayOf(tocco).X > 0 ? 1 : -1);

    /// <summary>One place to the left, at -1, or to the right, at 1.</summary>
    public void Save(int side)
    {
        // With CPU on, ROSSO's turn means that the bot keeps goal, so a person may not move the
        // keeper then.
        if (!canTap || vinto || isDiving || (CPU && turno == Giocatore.ROSSO)) return;
        // A step goes to the neighbouring place: from Sinistra, 1 leads to Centro and not to
        // Destra. An outward step at either side changes nothing and starts no dive.
        PosizionePortiere next = (posizionePortiere, side) switch
        {
            (PosizionePortiere.Centro, > 0) => PosizionePortiere.Destra,
            (PosizionePortiere.Centro, _) => PosizionePortiere.Sinistra,
            (PosizionePortiere.Sinistra, > 0) or (PosizionePortiere.Destra, < 0) => PosizionePortiere.Centro,
            _ => posizionePortiere,
        };
        if (next != posizionePortiere) Tuffo(next);
    }

    /// <summary>
    /// The place counts as taken from the start of the dive. ThinkKeeper may name the place where
    /// the keeper already is; he then jumps on the spot, with 0 for the direction of his arms.
    /// </summary>
    private void Tuffo(PosizionePortiere target)
    {
        Vector3 from = portiere.Transform.Position, to = (target switch
        {
            PosizionePortiere.Destra => posizionePortiereDestra,
            PosizionePortiere.Sinistra => posizionePortiereSinistra,
            _ => posizionePortiereCentro,
        }).Position, up = new(0, DiveHeight, 0);
        (isDiving, posizionePortiere) = (true, target);
        portiere.AlzaBraccia(MathF.Sign(to.X - from.X));
        // Between places of equal height the curve peaks at 3/4 of DiveHeight, 3.75 units up.
        VelmaroTween.Muovi(portiere.GameObject, new CurvaBezier(from, from + up, to + up, to), velocitaTuffo).SetCurvaAnimazione(curvaAnimazioneTuffo)
            .SetRunOnPhysicsStep(true).SetOnComplete(TuffoFinito);
        PenaltiesSounds.Dive.Play(1, .05f, 1, DiveChannel);
    }

    private void TuffoFinito()
    {
        isDiving = false;
        portiere.AbbassaBraccia();
    }

    /// <summary>
    /// Ends a dive wherever the keeper is. TuffoFinito is called by hand, or isDiving would stay
    /// set and Save refuse the next dive. A second call finds isDiving false and only cancels
    /// tweens.
    /// </summary>
    private void StopKeeper()
    {
        VelmaroTween.Cancella(portiere.GameObject);
        if (isDiving) TuffoFinito();
    }

    private void Saved(Vector2 point)
    {
        // Goes before Cheer, since ending the dive lowers the arms.
        StopKeeper();
        Moment.Round(point, turno.Inverso(), PenaltiesSounds.Save);
        shout.Say(PenaltiesGame.Gioco.TextOf("saved"), ShoutSeconds);
        portiere.Cheer(WaveSeconds);
    }
}

/*
 * Takes in money for one player. PrendiSoldo shows the catch, frightens the other safe through the
 * controller and reports the points, while Frame keeps the eyes on the nearest free piece.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>A hungry safe. What gets into its reach is its owner's, whoever brought it.</summary>
public sealed class Cassaforte : Component
{
    private const float Pulse = 1.2f, PulseSeconds = .3f, FlightSeconds = .5f, Volume = .6f, Happy = .8f;

    public required Giocatore giocatore { get; init; }
    public required GameObject meshCassaforte { get; init; }
    public required Eyes eyes { get; init; }
    public required Collider2D bocca { get; init; }
    public required Sound suonoSoldi { get; init; }
    public ControllerRubasoldi controllerLivello => field ??= GameObject.NeedInParents<ControllerRubasoldi>();

    public void PrendiSoldo(Trascinabile soldo)
    {
        // Ends a pulse that is still running, so that two quick catches do not scale the mesh at
        // the same time.
        VelmaroTween.Cancella(meshCassaforte);
        VelmaroTween.Punch(meshCassaforte, Pulse, 1, PulseSeconds);
        soldo.Cash(Transform.Position, FlightSeconds);
        eyes.Feel(Mood.Joy, Happy);
        controllerLivello.Of(giocatore.Inverso()).TakeFright();
        Moment.Point(soldo.Transform.Position2, giocatore, Sounds.Pop);
        suonoSoldi.Play(volume: Volume);
        // A note counts 3 and a coin 1. Punto also takes the piece out of moneteInGioco, so call
        // it once for each piece.
        controllerLivello.Punto(giocatore, soldo.isBanconota ? 3 : 1);
    }

    /// <summary>Money went elsewhere.</summary>
    public void TakeFright() => eyes.Feel(Mood.Shocked, Happy);

    public void Chiudi() => bocca.Enabled = false;

    /// <summary>It never takes its eyes off the nearest money.</summary>
    protected override void Frame() => eyes.Target = controllerLivello.Nearest(Transform.Position2)?.Transform;
}

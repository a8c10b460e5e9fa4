using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>A hungry safe. What gets into its reach is its owner's, whoever brought it.</summary>
public sealed class Cassaforte : Component
{
    private const float Pulsazione = 1.2f, SecondiPulsazione = .3f, SecondiVolo = .5f, Volume = .6f, Contenta = .8f;

    public required Giocatore giocatore { get; init; }
    public required GameObject meshCassaforte { get; init; }
    public required Eyes occhi { get; init; }
    public required Collider2D bocca { get; init; }
    public required Sound suonoSoldi { get; init; }
    public ControllerRubasoldi controllerLivello => field ??= GameObject.NeedInParents<ControllerRubasoldi>();

    public void PrendiSoldo(Trascinabile soldo)
    {
        VelmaroTween.Cancella(meshCassaforte);
        VelmaroTween.Punch(meshCassaforte, Pulsazione, 1, SecondiPulsazione);
        soldo.Incassa(Transform.Position, SecondiVolo);
        occhi.Feel(Mood.Joy, Contenta);
        controllerLivello.Of(giocatore.Inverso()).Spaventati();
        Moment.Point(soldo.Transform.Position2, giocatore, Sounds.Pop);
        suonoSoldi.Play(1, 0, Volume);
        controllerLivello.Punto(giocatore, soldo.isBanconota ? 3 : 1);
    }

    /// <summary>Money went elsewhere.</summary>
    public void Spaventati() => occhi.Feel(Mood.Shocked, Contenta);

    public void Chiudi() => bocca.Enabled = false;

    /// <summary>It never takes its eyes off the nearest money.</summary>
    protected override void Frame() => occhi.Target = controllerLivello.PiuVicino(Transform.Position2)?.Transform;
}

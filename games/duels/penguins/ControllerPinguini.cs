using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinguini;

/// <summary>
/// Fish fly out of a hole in the ice, more and more of them, and two penguins slide after them. Whoever slides into the hole is away for a while. The
/// first with enough fish wins.
/// </summary>
public sealed class ControllerPinguini : ControllerLivello
{
    private const float FirstFish = 3, Apart = 2, FlightSeconds = 1;
    private const int Attempts = 30;
    private readonly List<Vector3> occupied = [];
    private float tempoDiGioco, timerLanciaPesce, sogliaLanciaPesce;

    public required Pinguino giocatoreRosso { get; init; }
    public required Pinguino giocatoreBlu { get; init; }

    /// <summary>No fish lands nearer to the hole.</summary>
    public float raggioBuco { get; init; } = 3;

    /// <summary>Seconds of play after which fish come fastest.</summary>
    public float tempoGiocoPerPesciMassimi { get; init; } = 20;

    /// <summary>The hole's splash, in its middle.</summary>
    public required ParticleEmitter spruzzoBuco { get; init; }
    public required PoolSystem poolPesci { get; init; }

    /// <summary>Seconds between two fish at first, and at last.</summary>
    public required Vector2 intervalloSogliaLanciaPesceMinimo { get; init; }
    public required Vector2 intervalloSogliaLanciaPesceMassimo { get; init; }
    public required Box areaDiGioco { get; init; }

    /// <summary>All fish there are, in play or not.</summary>
    public IReadOnlyList<PescePinguni> listaPesci { get; private set; } = [];

    private Vector2 intervalloSogliaLanciaPesce =>
        Vector2.Lerp(intervalloSogliaLanciaPesceMinimo, intervalloSogliaLanciaPesceMassimo, Math.Clamp(tempoDiGioco / tempoGiocoPerPesciMassimi, 0, 1));

    /// <summary>To be called when the pool is full.</summary>
    public void PoolInizializzato() => listaPesci = [.. poolPesci.oggettiPool.Select(fish => fish.Need<PescePinguni>())];

    public PescePinguni? PrendiPesceEdibilePiuVicino(Vector3 posizione)
    {
        (PescePinguni? nearest, float least) = (null, float.PositiveInfinity);
        foreach (PescePinguni fish in listaPesci)
        {
            float distance = Vector3.DistanceSquared(fish.Transform.Position, posizione);
            if (fish.isEdibile && distance < least) (nearest, least) = (fish, distance);
        }
        return nearest;
    }

    /// <summary>Whose a fish is when both touch it.</summary>
    public Pinguino Nearer(PescePinguni fish) =>
        Reach.Nearer(fish.Transform.Position2, giocatoreRosso.Transform, giocatoreBlu.Transform) == Giocatore.ROSSO ? giocatoreRosso : giocatoreBlu;

    /// <summary>Somebody ate a fish, and the bot has to look for another one.</summary>
    public void PescePreso()
    {
        if (CPU) giocatoreBlu.TogliBersaglio();
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 1)
    {
        base.Vittoria(giocatore, tempoAttesa);
        giocatoreRosso.Blocca();
        giocatoreBlu.Blocca();
        (Pinguino winner, Pinguino loser) = giocatore == Giocatore.ROSSO ? (giocatoreRosso, giocatoreBlu) : (giocatoreBlu, giocatoreRosso);
        Moment.Win(winner.figure, loser.figure);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        giocatoreBlu.Inizializza(CPU);
        giocatoreRosso.Inizializza(false);
        sogliaLanciaPesce = FirstFish;
        areaDiGioco.Aggiorna();
    }

    protected override void Frame()
    {
        if (vinto) return;
        tempoDiGioco += World.Clock.DeltaTime;
        if (!inizializzato) return;
        timerLanciaPesce += World.Clock.DeltaTime;
        if (timerLanciaPesce < sogliaLanciaPesce) return;
        LanciaFuoriPesce();
        sogliaLanciaPesce = VelmaroFramework.Random(intervalloSogliaLanciaPesce);
        timerLanciaPesce = 0;
    }

    private void LanciaFuoriPesce()
    {
        if (poolPesci.Istanzia(Transform.Position)?.Need<PescePinguni>() is not { } thrown) return;
        occupied.Clear();
        foreach (PescePinguni fish in listaPesci)
            if (fish.isEdibile) occupied.Add(fish.Transform.Position);
        Vector3 place = default;
        for (int i = 0; i < Attempts && (i == 0 || Vector3.Distance(place, Transform.Position) < raggioBuco); i++)
            place = VelmaroFramework.RandomInsideBox([.. occupied], Apart, areaDiGioco);
        thrown.Lancia(place with { Z = 0 }, FlightSeconds, this);
        Sounds.Splash.Play(1.2f, .05f, .4f);
        spruzzoBuco.Play();
    }
}

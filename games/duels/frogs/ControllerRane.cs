using Doravix.Engine;

namespace Harrowmint.Doravix.Rane;

/// <summary>
/// Two frogs jump from lily pad to lily pad for insects that come here and there. Whoever jumps where there is no pad gets wet and loses a point.
/// The first with enough points wins.
/// </summary>
public sealed class ControllerRane : ControllerLivello
{
    private const float DragonflyShare = .2f;
    private readonly List<PosizioneMosca> posizioniMosca = [];
    private RandomizerNonRipete randomizzatore = null!;
    private float timerSpawn, sogliaSpawn;

    /// <summary>Seconds between two insects.</summary>
    public float sogliaSpawnMinima { get; init; } = 3;
    public float sogliaSpawnMassima { get; init; } = 6;

    /// <summary>Another one still comes while there are so many.</summary>
    public int moscheMassimeContemporaneamente { get; init; } = 5;

    /// <summary>Seconds between two looks of the bot.</summary>
    public required ValoreDifficolta valoreSogliaCPU { get; init; }
    public required Rana redFrog { get; init; }
    public required Rana ranaBlu { get; init; }
    public required IReadOnlyList<Transform> posizioniSpawnMosca { get; init; }
    public required PoolSystem poolMosche { get; init; }
    public required PoolSystem poolLibellule { get; init; }

    /// <summary>An insect was eaten.</summary>
    public void Eat(Rana frog, int punti)
    {
        AumentaPunteggioGiocatore(frog.giocatore, punti, callbackVittoria: _ => Moment.Win(frog.figure, frog == redFrog ? ranaBlu.figure : redFrog.figure));
    }

    public int ContaMosche()
    {
        int taken = 0;
        foreach (PosizioneMosca place in posizioniMosca)
            if (place.occupata) taken++;
        return taken;
    }

    protected override void Started()
    {
        base.Started();
        controller.MettiUIEsciInBasso();
        ranaBlu.cpu = CPU;
        foreach (Transform place in posizioniSpawnMosca) posizioniMosca.Add(new(place));
        randomizzatore = new(0, posizioniMosca.Count);
        ImpostaSogliaSpawn();
    }

    protected override void Frame()
    {
        timerSpawn += World.Clock.DeltaTime;
        if (timerSpawn < sogliaSpawn) return;
        timerSpawn %= sogliaSpawn;
        ImpostaSogliaSpawn();
        CompariMosca();
    }

    private void ImpostaSogliaSpawn() => sogliaSpawn = World.Random.Between(sogliaSpawnMinima, sogliaSpawnMassima);

    private void CompariMosca()
    {
        // Before the pool hands out an eaten one again: it would take both its old place and its new one.
        foreach (PosizioneMosca old in posizioniMosca)
            if (!old.occupata) old.mosca = null;
        if (ContaMosche() > moscheMassimeContemporaneamente) return;
        PosizioneMosca place = posizioniMosca[randomizzatore.Estrai()];
        if (place.occupata) return;
        PoolSystem pool = World.Random.NextSingle() < DragonflyShare ? poolLibellule : poolMosche;
        place.mosca = pool.Istanzia(place.posizione.Position);
    }

    /// <summary>A place over the water and the insect that is there.</summary>
    private sealed class PosizioneMosca(Transform posizione)
    {
        public Transform posizione { get; } = posizione;
        public GameObject? mosca { get; set; }

        /// <summary>Free as soon as the insect is eaten.</summary>
        public bool occupata => mosca is { ActiveSelf: true };
    }
}

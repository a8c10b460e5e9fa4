using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

/// <summary>Two bows shoot at the same targets at the same time. When all are down, or all arrows are gone, others come up.</summary>
public sealed class ControllerArchery : LevelController
{
    private const float StartSeconds = 1, ChangeSeconds = .3f, NearMiss = .45f;

    /// <summary>Whoever is alone with arrows left has so long for each of them.</summary>
    private const float Patience = 8;
    private const int Many = 3;

    /// <summary>Of this frame: whoever hits in the same one hits at the same time.</summary>
    private readonly List<(BersaglioArchery Target, FrecciaArchery Arrow)> hits = [];
    private int arrowsInFlight;
    private double lastShotAt;

    public required IReadOnlyList<SchemaArchery> schemi { get; init; }
    public required ArcoArchery arcoRosso { get; init; }
    public required ArcoArchery arcoBlu { get; init; }

    /// <summary>Targets that still stand.</summary>
    public int bersagliInCampo { get; private set; }
    public SchemaArchery? schemaAttivo { get; private set; }
    public bool isCambiandoSchema { get; private set; }

    /// <summary>An arrow left its bow.</summary>
    public void ArrowShot(FrecciaArchery freccia)
    {
        arrowsInFlight++;
        lastShotAt = World.Clock.Time;
        foreach (BersaglioArchery target in schemaAttivo!.listaBersagli) target.Watch(freccia);
    }

    /// <summary>An arrow ended its flight.</summary>
    public void FrecciaLanciata(FrecciaArchery freccia)
    {
        arrowsInFlight--;
        if (freccia.targetsHit == 0 && !isCambiandoSchema)
        {
            bool laughs = false;
            foreach (BersaglioArchery target in schemaAttivo!.listaBersagli) laughs |= target.Mock(freccia, NearMiss);
            if (laughs) Sounds.Squeak.Play();
        }
        // Nobody is cut short whose last arrow is still on its way.
        if (arcoRosso.munizioni == 0 && arcoBlu.munizioni == 0 && arrowsInFlight == 0) FineSchema();
    }

    public void BersaglioColpito(BersaglioArchery bersaglio, FrecciaArchery freccia) => hits.Add((bersaglio, freccia));

    protected override void Started()
    {
        base.Started();
        if (gameView is null) return;
        if (isVsComputer) arcoBlu.ImpostaCPU();
        Run(CoroutineStart());
    }

    protected override void Frame()
    {
        bool hasOneDone = (arcoRosso.munizioni == 0) != (arcoBlu.munizioni == 0);
        bool isTooLate = hasOneDone && arrowsInFlight == 0 && World.Clock.Time - lastShotAt > Patience;
        // A frame after the last hit, which may have ended the match.
        if (canTap && (bersagliInCampo == 0 || isTooLate)) FineSchema();
        CountHits();
    }

    private void CountHits()
    {
        foreach ((BersaglioArchery target, FrecciaArchery arrow) in hits)
        {
            if (target.isStanding)
            {
                target.Fall(arrow);
                bersagliInCampo--;
            }
            Moment.Point(target.Transform.Position2, arrow.giocatore, ArcherySounds.Straw);
            // Each further target of one arrow sounds higher.
            Sounds.Point.PlayStep(arrow.targetsHit++, .8f);
            if (arrow.targetsHit == Many) Sounds.Cheer.Play(volume: .9f);
            IncreasePlayerScore(arrow.giocatore.ToPlayer(), 1.0);
        }
        hits.Clear();
    }

    private IEnumerator CoroutineStart()
    {
        yield return Wait.Seconds(StartSeconds);
        IniziaSchema();
    }

    private void IniziaSchema()
    {
        schemaAttivo = schemi[World.Random.Next(schemi.Count)];
        schemaAttivo.Imposta();
        bersagliInCampo = schemaAttivo.listaBersagli.Length;
        foreach (ArcoArchery bow in (ReadOnlySpan<ArcoArchery>)[arcoRosso, arcoBlu])
        {
            bow.munizioni = schemaAttivo.munizioni;
            bow.RiempiFaretra(bow.SpawnaFreccia);
        }
    }

    private void FineSchema()
    {
        if (isCambiandoSchema || gameWon) return;
        arcoRosso.LasciaTouchable();
        arcoBlu.LasciaTouchable();
        Run(CambiaSchema());
    }

    private IEnumerator CambiaSchema()
    {
        isCambiandoSchema = true;
        yield return Wait.Seconds(ChangeSeconds);
        arcoRosso.SvuotaFaretra();
        arcoBlu.SvuotaFaretra();
        schemaAttivo!.DisattivaBersagli(animazione: true);
        yield return Wait.Seconds(ChangeSeconds);
        schemaAttivo.GameObject.SetActive(false);
        IniziaSchema();
        isCambiandoSchema = false;
    }
}

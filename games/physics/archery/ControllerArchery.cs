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
        if (hits.Count > 0) CountHits();
        bool hasOneDone = (arcoRosso.munizioni == 0) != (arcoBlu.munizioni == 0);
        if (canTap && hasOneDone && arrowsInFlight == 0 && World.Clock.Time - lastShotAt > Patience) FineSchema();
    }

    private void CountHits()
    {
        // Two last points at once decide nothing.
        bool counts = !(WouldWin(Giocatore.ROSSO) && WouldWin(Giocatore.BLU));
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
            if (counts) IncreasePlayerScore(arrow.giocatore.ToPlayer(), 1.0);
        }
        hits.Clear();
        if (bersagliInCampo <= 0) FineSchema();
    }

    private bool WouldWin(Giocatore side)
    {
        long points = GetPlayerScore(side.ToPlayer());
        foreach ((_, FrecciaArchery arrow) in hits)
            if (arrow.giocatore == side) points++;
        return points >= scoreToWin;
    }

    private IEnumerator CoroutineStart()
    {
        yield return Wait.RealSeconds(StartSeconds);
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
        yield return Wait.RealSeconds(ChangeSeconds);
        arcoRosso.SvuotaFaretra();
        arcoBlu.SvuotaFaretra();
        schemaAttivo!.DisattivaBersagli(animazione: true);
        yield return Wait.RealSeconds(ChangeSeconds);
        schemaAttivo.GameObject.SetActive(false);
        IniziaSchema();
        isCambiandoSchema = false;
    }
}

using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Macchinina;

/// <summary>Two wind-up cars on a plastic track. Every lap is a point, and who has enough of them first has won.</summary>
public sealed class ControllerMacchinine : ControllerLivello
{
    private const float Gap = 2.2f, HoldSeconds = .08f, FlagTurn = .35f, AudienceJump = .5f, BumpPause = .3f, Burst = .8f;
    private const int BurstOrder = 100;
    private double nextBump;

    /// <summary>Lines in the scene, the finish among them.</summary>
    public int numeroCheckPoint { get; private set; }

    /// <summary>The bot's way, by number. A number that no waypoint has stays empty.</summary>
    public IReadOnlyList<WaypointMacchinina?> listaWaypoint { get; private set; } = [];
    public required Macchinina macchininaBlu { get; init; }
    public required Macchinina macchininaRossa { get; init; }
    public required Sound suonoGiroCompletato { get; init; }

    /// <summary>Turns over with each lap.</summary>
    public required GameObject flag { get; init; }

    /// <summary>Those who watch from the carpet.</summary>
    public required IReadOnlyList<Figure> audience { get; init; }

    public Macchinina Of(Giocatore side) => side == Giocatore.ROSSO ? macchininaRossa : macchininaBlu;

    public void GiroCompletato(Giocatore giocatore)
    {
        if (!canTap) return;
        Macchinina car = Of(giocatore);
        AumentaPunteggioGiocatore(giocatore, tempoAttesaVittoria: 0, tipoCalcoloDifficolta: TipoCalcoloDifficolta.Nessuno);
        Moment.Point(car.Transform.Position2, giocatore, suonoGiroCompletato);
        car.Celebrate();
        for (int i = 0; i < audience.Count; i++)
        {
            audience[i].Feel(Mood.Joy, 1);
            audience[i].Hop(AudienceJump, .28f + .04f * i, 3);
        }
        VelmaroTween.Punch(flag, new Vector3(-1, 1, 1), FlagTurn);
    }

    /// <summary>Two cars have bumped: a burst between them, and the public holds its breath.</summary>
    public void Bumped(Vector2 place)
    {
        // Both cars tell it.
        if (World.Clock.Time < nextBump) return;
        nextBump = World.Clock.Time + BumpPause;
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, new(place, 0), new(0, 0, 0), Burst, BurstOrder);
        foreach (Figure chick in audience) chick.Feel(Mood.Shocked, .5f);
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 1)
    {
        // By a nose: everybody sees it.
        if (Vector2.Distance(macchininaRossa.Transform.Position2, macchininaBlu.Transform.Position2) < Gap) World.Clock.Hold(HoldSeconds);
        macchininaRossa.Blocca();
        macchininaBlu.Blocca();
        base.Vittoria(giocatore, tempoAttesa);
    }

    protected override void Started()
    {
        base.Started();
        numeroCheckPoint = GameObject.AllInChildren<CheckpointMacchinina>().Count();
        macchininaBlu.CPU = CPU;
        if (!CPU) return;
        PrendiWaypoint();
        macchininaBlu.SlowDown(difficoltaCalcolata);
    }

    private void PrendiWaypoint()
    {
        WaypointMacchinina[] all = [.. GameObject.AllInChildren<WaypointMacchinina>()];
        var byNumber = new WaypointMacchinina?[all.Length];
        foreach (WaypointMacchinina waypoint in all)
            if (waypoint.numeroWaypoint < byNumber.Length) byNumber[waypoint.numeroWaypoint] = waypoint;
        listaWaypoint = byNumber;
    }
}

using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Traffico;

/// <summary>
/// Two bubble cars among sleepy traffic, on a causeway by the sea. The road runs along x. Whoever breaks down or drives into the water first
/// has lost.
/// </summary>
public sealed class ControllerTraffico : ControllerLivello
{
    private const float CarLength = .9f, Laziness = .7f;
    private float[] lanes = [];
    private Vehicle[] vehicles = [];

    /// <summary>Units a second by which the road runs, towards +x.</summary>
    public required float velocitaCorsa { get; set; }

    /// <summary>What is gained of it in a second, and where that ends: nobody holds out for ever.</summary>
    public required float runAcceleration { get; init; }
    public required float maxRunSpeed { get; init; }

    /// <summary>The road jumps back from here to the same place on the other side.</summary>
    public required float sogliaResetStrada { get; init; }
    public required float sogliaResetOstacoli { get; init; }

    /// <summary>Red's and blue's.</summary>
    public required MacchininaTraffico[] macchinine { get; init; }
    public required OstacoloTraffico[] ostacoli { get; init; }
    public required Transform strada { get; init; }

    /// <summary>Where traffic comes back to the road.</summary>
    public required Transform posizioneCorsiaSinistra { get; init; }

    /// <summary>Road that a car needs between two vehicles to change lanes.</summary>
    public required float roomToPass { get; init; }

    public MacchininaTraffico Of(Giocatore side) => macchinine[(int)side];

    /// <summary>Road and traffic stop, and so do both cars.</summary>
    public void BloccaTempo()
    {
        velocitaCorsa = 0;
        foreach (MacchininaTraffico car in macchinine) car.Blocca();
    }

    /// <summary>Whether somebody can still get past everybody if this one drives off now.</summary>
    public bool LeavesGap(OstacoloTraffico next)
    {
        int count = 0;
        foreach (OstacoloTraffico other in ostacoli)
            if (other.attivo || other == next) vehicles[count++] = other.Vehicle;
        return TrafficGap.Remains(vehicles.AsSpan(0, count), lanes, roomToPass, sogliaResetOstacoli);
    }

    /// <summary>The lane in which a car gets furthest, less the way there. Nobody drives through what is beside them.</summary>
    public float FreeLane(Vector2 here, float sight)
    {
        int own = 0;
        for (int i = 1; i < lanes.Length; i++)
            if (MathF.Abs(lanes[i] - here.Y) < MathF.Abs(lanes[own] - here.Y)) own = i;
        (float best, float most) = (lanes[own], ClearAhead(here.X, lanes[own], sight));
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            for (int i = own + side; i >= 0 && i < lanes.Length; i += side)
            {
                float free = ClearAhead(here.X, lanes[i], sight);
                if (free <= 0) break;
                free -= MathF.Abs(lanes[i] - here.Y) * Laziness;
                if (free > most) (best, most) = (lanes[i], free);
            }
        return best;
    }

    /// <summary>Road between a car's bonnet and the next one in a lane; nothing if there is one beside it.</summary>
    private float ClearAhead(float x, float lane, float sight)
    {
        float free = sight;
        foreach (OstacoloTraffico each in ostacoli)
        {
            Vehicle other = each.Vehicle;
            float ahead = x - other.Place.X - other.Length / 2;
            if (other.Place.Y == lane && ahead + other.Length + CarLength > 0) free = MathF.Min(free, ahead - CarLength);
        }
        return free;
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 1)
    {
        if (giocatore is { } side && !vinto) Of(side).look.Celebrate();
        base.Vittoria(giocatore, tempoAttesa);
    }

    protected override void Created()
    {
        lanes = [.. ostacoli.Select(vehicle => vehicle.Transform.Position.Y).Distinct().Order()];
        vehicles = new Vehicle[ostacoli.Length];
    }

    protected override void Started()
    {
        base.Started();
        Of(Giocatore.BLU).CPU = CPU;
        controller.ShowUIPunteggio(false);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        foreach (MacchininaTraffico car in macchinine) car.Inizializza();
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        if (canTap && velocitaCorsa > 0) velocitaCorsa = MathF.Min(velocitaCorsa + runAcceleration * seconds, maxRunSpeed);
        float way = velocitaCorsa * seconds;
        strada.Position += new Vector3(way, 0, 0);
        if (strada.Position.X > sogliaResetStrada) strada.Position -= new Vector3(2 * sogliaResetStrada, 0, 0);
        foreach (OstacoloTraffico vehicle in ostacoli)
        {
            if (!vehicle.attivo) continue;
            vehicle.Transform.Position += new Vector3(way * vehicle.velocita, 0, 0);
            if (vehicle.Transform.Position.X <= sogliaResetOstacoli) continue;
            vehicle.Transform.Position = posizioneCorsiaSinistra.Position with { Y = vehicle.Transform.Position.Y };
            vehicle.GeneraOstacolo();
        }
    }
}

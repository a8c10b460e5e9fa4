using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

/// <summary>
/// Two anglers on opposite jetties lure what swims past between them. A fish that follows a hook into that side's net is a point; the first with
/// enough of them wins.
/// </summary>
public sealed class ControllerFishing : ControllerLivello
{
    private const float RefreshSeconds = .1f, Beyond = 2, EntryHeight = 3;
    private float timerSpawnPesce, timerSpawnMedusa, sogliaTimerPesce, sogliaTimerMedusa;

    public required CannaDaPesca cannaBlu { get; init; }
    public required CannaDaPesca cannaRossa { get; init; }

    /// <summary>Seconds between two fish, and between two jellyfish.</summary>
    public required Vector2 sogliaTimerPesceLimiti { get; init; }
    public required Vector2 sogliaTimerMedusaLimiti { get; init; }

    /// <summary>No hook leaves it.</summary>
    public required Box limitiCampo { get; init; }

    /// <summary>Where things swim in, at either side.</summary>
    public required Transform spawnPesciDestra { get; init; }
    public required Transform spawnPesciSinistra { get; init; }
    public required PoolSystem poolPesci { get; init; }
    public required Medusa medusa { get; init; }

    /// <summary>The field is measured, and the hooks stay in it.</summary>
    public bool isFieldReady { get; private set; }

    public CannaDaPesca Di(Giocatore giocatore) => giocatore == Giocatore.ROSSO ? cannaRossa : cannaBlu;

    protected override void Started()
    {
        base.Started();
        VelmaroTween.DelayedCall(GameObject, () =>
        {
            limitiCampo.Aggiorna();
            isFieldReady = true;
        }, RefreshSeconds);
        sogliaTimerPesce = VelmaroFramework.Random(sogliaTimerPesceLimiti);
        sogliaTimerMedusa = VelmaroFramework.Random(sogliaTimerMedusaLimiti);
        cannaBlu.CPU = CPU;
    }

    protected override void Frame()
    {
        timerSpawnPesce += World.Clock.DeltaTime;
        timerSpawnMedusa += World.Clock.DeltaTime;
        if (timerSpawnPesce >= sogliaTimerPesce)
        {
            (Vector3 place, Vector2 way, float end) = Entra();
            if (poolPesci.Istanzia(place)?.Need<Pesce>() is { } fish) fish.Resetta(way, end);
            (timerSpawnPesce, sogliaTimerPesce) = (0, VelmaroFramework.Random(sogliaTimerPesceLimiti));
        }
        if (timerSpawnMedusa < sogliaTimerMedusa) return;
        if (!medusa.GameObject.ActiveSelf)
        {
            (Vector3 place, Vector2 way, float end) = Entra();
            medusa.Spawna(place, way, end);
        }
        (timerSpawnMedusa, sogliaTimerMedusa) = (0, VelmaroFramework.Random(sogliaTimerMedusaLimiti));
    }

    /// <summary>A way across: where it begins, its direction, and the x behind which it ends.</summary>
    private (Vector3 Place, Vector2 Way, float End) Entra()
    {
        bool toRight = World.Random.NextSingle() < .5f;
        Transform from = toRight ? spawnPesciSinistra : spawnPesciDestra, to = toRight ? spawnPesciDestra : spawnPesciSinistra;
        float way = toRight ? 1 : -1;
        return (from.Position with { Y = World.Random.Between(-EntryHeight, EntryHeight) }, new(way, 0), to.Position.X + way * Beyond);
    }
}

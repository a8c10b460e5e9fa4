using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.KingYard;

/// <summary>Finds its way round hedges: it looks ahead, and takes the first free direction to one side, or to the other.</summary>
public sealed class PersonaggioCPU : Component
{
    private const float Stubbornness = 1.2f;
    private float timerFrequenzaAggiornamento;
    private double sideUntil;
    private bool isClockwise;
    private Vector2 posizioneChase, posizioneRunaway;

    public enum Stato { Chase, Runaway, Wander }

    public Stato stato { get; set; }

    /// <summary>How far it looks, and how broad it thinks it is.</summary>
    public float lunghezzaRaycastPrevisione { get; init; } = 3;
    public float raggioCircleCast { get; init; } = .5f;

    /// <summary>Seconds between two looks, and directions it tries round the circle.</summary>
    public float frequenzaAggiornamento { get; init; } = .1f;
    public int risoluzioneDirezioniRaycast { get; init; } = 16;

    /// <summary>A way round that leads almost straight back is tried on the other side.</summary>
    public float sogliaDirezioneParallela { get; init; } = .17f;

    /// <summary>1 runs straight; less errs by up to so many degrees.</summary>
    public float percentualeAccuratezza { get; set; } = 1;
    public float angoloErroreMassimo { get; init; } = 120;

    /// <summary>How much it keeps to the middle while it flees, for each unit that it is away from there.</summary>
    public required float cornerFear { get; init; }

    /// <summary>The layers of what is in the way.</summary>
    public required int layerMask { get; init; }
    public Vector2 direzioneAttuale { get; private set; }
    public Transform? targetChase { get; set; }
    public Transform? targetRunaway { get; set; }

    /// <summary>The direction to run now.</summary>
    public Vector2 Aggiorna()
    {
        timerFrequenzaAggiornamento += World.Clock.PhysicsStep;
        if (timerFrequenzaAggiornamento <= frequenzaAggiornamento) return direzioneAttuale;
        timerFrequenzaAggiornamento = 0;
        if (targetChase is { } prey) posizioneChase = prey.Position2;
        if (targetRunaway is { } hunter) posizioneRunaway = hunter.Position2;
        Vector2 here = Transform.Position2, way = stato switch
        {
            Stato.Chase => posizioneChase - here,
            Stato.Runaway => Vector2.Normalize(here - posizioneRunaway) - here * (cornerFear * percentualeAccuratezza),
            _ => direzioneAttuale,
        };
        if (way == Vector2.Zero) way = Vector2.UnitY;
        direzioneAttuale = Vector2.Normalize(way);
        if (!IsLibera(direzioneAttuale)) direzioneAttuale = GoAround();
        return direzioneAttuale = Rotations.Rotate(direzioneAttuale, (1 - percentualeAccuratezza) * World.Random.Between(-1, 1) * angoloErroreMassimo);
    }

    /// <summary>
    /// The way round. Having begun on one side it stays on that side for a while, or it would run to and fro before a hedge; a way that leads
    /// almost straight back is tried on the other one.
    /// </summary>
    private Vector2 GoAround()
    {
        double now = World.Clock.Time;
        if (now > sideUntil)
            isClockwise = Vector2.Dot(TrovaPercorso(risoluzioneDirezioniRaycast, true), direzioneAttuale)
                > Vector2.Dot(TrovaPercorso(risoluzioneDirezioniRaycast, false), direzioneAttuale);
        sideUntil = now + Stubbornness;
        Vector2 detour = TrovaPercorso(risoluzioneDirezioniRaycast, isClockwise);
        if (Vector2.Dot(detour, direzioneAttuale) >= sogliaDirezioneParallela - 1) return detour;
        isClockwise = !isClockwise;
        return TrovaPercorso(risoluzioneDirezioniRaycast, isClockwise);
    }

    /// <summary>The first free direction, turning away from the present one step by step.</summary>
    public Vector2 TrovaPercorso(int risoluzione, bool sensoOrario)
    {
        Vector2 way = direzioneAttuale;
        for (int i = 0; i < risoluzione; i++)
        {
            way = Rotations.Rotate(direzioneAttuale, i * 360f / risoluzioneDirezioniRaycast * (sensoOrario ? 1 : -1));
            if (IsLibera(way)) break;
        }
        return way;
    }

    private bool IsLibera(Vector2 way) => World.Physics2D.CircleCast(Transform.Position2, raggioCircleCast, way, lunghezzaRaycastPrevisione, layerMask, ignoreInside: true) is null;
}

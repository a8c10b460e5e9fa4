using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using Harrowmint.Shared.Osmerith;
using static Harrowmint.Doravix.Basket.BasketballCourt;

namespace Harrowmint.Doravix.Basket;

/// <summary>
/// One ball and two mouths. Whoever has the ball in their half takes it, carries it about there and flings it; over the middle line nobody
/// touches it until it has landed. Who was scored against gets it next, out of the sky.
/// </summary>
public sealed class ControllerBasket : ControllerLivello
{
    private const float SecondsToDrop = 1, ImpactSize = .5f, HeldTrail = 3, FreeTrail = 2.35f, TrailStrength = .6f;
    private const int ImpactOrder = 100;

    /// <summary>How much of a hand's newest speed counts in each frame: a finger often rests for a moment as it lifts.</summary>
    private const float HandMemory = .25f;

    /// <summary>From a hand into a mouth.</summary>
    private const float FlightSeconds = .75f;

    /// <summary>On Easy a throw of whoever is not ahead goes by this part where it should, if it is fast enough to be meant.</summary>
    private const float Help = .5f, LeastThrow = 5;

    /// <summary>Above this height the ball falls faster than the world wants it to.</summary>
    private const float FloatsBelow = 1.6f;

    /// <summary>Closer to the middle than this, the shadow's offset shrinks.</summary>
    private const float ShadowCalm = 2;

    /// <summary>Seconds in one half after which the ball slips out of any hand and rolls to the other side, and its speed then.</summary>
    private const float LongestStay = 9, RollSpeed = 9;
    private readonly Patience patience = new(LongestStay);
    private Tocco? hand;
    private Vector3 handPlace, handVelocity;

    public PossessoPalla possessoPalla { get; private set; }
    public bool pallaInMano { get; private set; }
    public LancioPalla lancioPalla { get; private set; }
    public PossessoPalla aChiDevoDareLaPalla { get; private set; }

    /// <summary>The height at which its shadow has reached the middle of the court.</summary>
    public float altezzaMassimaPalla { get; init; } = 10;
    public float offsetOmbra { get; init; } = 1;

    /// <summary>Upward speed of every throw.</summary>
    public float potenzaLancioAlto { get; init; } = 1;

    /// <summary>Degrees a second for each unit of speed.</summary>
    public float velocitaRotazionePalla { get; init; } = 10;

    // Seconds, shortest and longest, until the bot takes a ball.
    public required Vector2 velocitaConCuiPrendeLaPallaCPUEasy { get; init; }
    public required Vector2 velocitaConCuiPrendeLaPallaCPUMedium { get; init; }
    public required Vector2 velocitaConCuiPrendeLaPallaCPUHard { get; init; }
    public float velocitaPallaInRete { get; init; } = .5f;
    public Color coloreRosso { get; init; } = Palette.Red;
    public Color coloreBlu { get; init; } = Palette.Blue;
    public Color coloreNeutro { get; init; } = Palette.Cream;
    public required CPU_Basket computer { get; init; }

    /// <summary>The planes on which red and blue can carry the ball.</summary>
    public required GameObject triggerRosso { get; init; }
    public required GameObject triggerBlu { get; init; }
    public required BasketballBall palla { get; init; }
    public required Transform ombraPalla { get; init; }
    public required Transform centro { get; init; }
    public required IReadOnlyList<Canestro> baskets { get; init; }
    public required Shaker shaker { get; init; }
    public Sound[] suoniPallaPresa { get; init; } = [Sounds.Slap];
    public Sound[] suoniPallaInRete { get; init; } = [Sounds.Swish];
    public Sound suonoOvazione { get; init; } = Sounds.Cheer;

    public Body3D pallaRigid => field ??= palla.GameObject.Need<Body3D>();
    public Draggable draggablePalla => field ??= palla.GameObject.Need<Draggable>();
    public Touchable touchablePalla => field ??= palla.GameObject.Need<Touchable>();
    private TrailRenderer trailPalla => field ??= palla.GameObject.Need<TrailRenderer>();
    private ApplicaForzaCostante scriptGravitaDoppia => field ??= palla.GameObject.Need<ApplicaForzaCostante>();
    private Transform pallaTrans => palla.Transform;

    public bool PallaInCampoNord() => pallaTrans.Position.Z > 0;
    public bool PallaInCampoSud() => !PallaInCampoNord();
    public void DisattivaPalla() => SetPallaActive(false);
    public void AttivaPalla() => SetPallaActive(true);
    public void SetPallaActive(bool active) => pallaRigid.Kind = active ? BodyKind.Dynamic : BodyKind.Kinematic;

    /// <summary>Seconds that the bot lets a ball lie, by chance within what was chosen.</summary>
    public float PrendiVelocitaConCuiPrendeLaPallaCPU()
    {
        Vector2? interval = impostazioneDifficolta switch
        {
            Difficolta.Easy => velocitaConCuiPrendeLaPallaCPUEasy,
            Difficolta.Medium => velocitaConCuiPrendeLaPallaCPUMedium,
            Difficolta.Online => null,
            _ => velocitaConCuiPrendeLaPallaCPUHard,
        };
        return interval is { } seconds ? World.Random.Between(seconds.X, seconds.Y) : .5f;
    }

    /// <summary>Drops the ball into the half of whoever it is due to.</summary>
    public void Resetta()
    {
        PossessoPalla to = aChiDevoDareLaPalla;
        if (to == PossessoPalla.Nessuno) to = controller.GetNextStartingPlayer() == Giocatore.ROSSO ? PossessoPalla.Blu : PossessoPalla.Rosso;
        var place = new Vector3(0, DropHeight, to == PossessoPalla.Blu ? DropPlace : -DropPlace);
        AttivaPalla();
        (pallaRigid.Position, pallaRigid.Velocity) = (place, Vector3.Zero);
        VelmaroTween.Cancella(palla.look.GameObject, TipoTween.Scala);
        palla.look.LocalScale = Vector3.One;
        SetPossessoPalla(PossessoPalla.Nessuno);
        VFXManager.Instance.Esplosione(TipoImpatto.RadialePiccolo, place, Vector3.UnitY, Vector3.UnitZ, new(0, 0, 0), ImpactSize, ImpactOrder);
        lancioPalla = LancioPalla.NonLanciata;
        patience.Restart();
        this.InvokeNextFrame(() => trailPalla.IsEmitting = true);
    }

    public void SetPossessoPalla(PossessoPalla possession)
    {
        possessoPalla = possession;
        bool isFree = possession == PossessoPalla.Nessuno;
        Color color = possession switch { PossessoPalla.Rosso => coloreRosso, PossessoPalla.Blu => coloreBlu, _ => coloreNeutro };
        palla.aura.Enabled = !isFree;
        palla.aura.Color = color;
        trailPalla.StartWidth = isFree ? FreeTrail : HeldTrail;
        (trailPalla.StartColor, trailPalla.EndColor) = (color.WithAlpha(TrailStrength), color.WithAlpha(0));
        triggerRosso.SetActive(possession != PossessoPalla.Blu);
        triggerBlu.SetActive(possession != PossessoPalla.Rosso);
        foreach (Canestro basket in baskets)
            if (basket.giocatore == (possession == PossessoPalla.Rosso ? Giocatore.BLU : Giocatore.ROSSO)) palla.eyes.Target = basket.Transform;
    }

    public void PallaPresa(Tocco tocco)
    {
        SetPossessoPalla(PallaInCampoNord() ? PossessoPalla.Blu : PossessoPalla.Rosso);
        pallaInMano = true;
        (hand, handPlace, handVelocity) = (tocco, tocco.planeWorldPosition, Vector3.Zero);
        AudioManager.Instance!.Play(suoniPallaPresa, 1, .1f);
    }

    public void LanciaPalla(Tocco tocco)
    {
        Vector3 velocity = pallaRigid.Velocity, place = tocco.planeWorldPosition;
        if (place.Z * pallaTrans.Position.Z < 0)
        {
            // The ball stops at the line, but whoever flings lets go far beyond it. Keys cannot fling, they show a place there.
            Vector3 fling = tocco.fromKeys ? (place - pallaTrans.Position) / FlightSeconds : handVelocity;
            if (tocco.fromKeys || fling.LengthSquared() > velocity.LengthSquared()) velocity = fling;
        }
        if (impostazioneDifficolta == Difficolta.Easy && punteggioRosso <= punteggioBlu && velocity.Z > LeastThrow)
            velocity = Vector3.Lerp(velocity, (baskets.First(basket => basket.giocatore == Giocatore.BLU).Transform.Position - pallaTrans.Position) / FlightSeconds, Help);
        pallaRigid.Velocity = velocity with { Y = potenzaLancioAlto };
    }

    /// <summary>Thrown or not: a finger that is taken away lets the ball fall.</summary>
    public void BallLetGo() => (pallaInMano, hand) = (false, null);

    public void PallaToccaPerTerra()
    {
        bool hasLanded = lancioPalla switch
        {
            LancioPalla.PallaLanciataDalBlu => PallaInCampoSud(),
            LancioPalla.PallaLanciataDalRosso => PallaInCampoNord(),
            _ => false,
        };
        if (!hasLanded) return;
        lancioPalla = LancioPalla.NonLanciata;
        SetPossessoPalla(PossessoPalla.Nessuno);
    }

    public void PallaInRete(Canestro hoop)
    {
        if (vinto) return;
        touchablePalla.CancellaTuttiTocchi();
        DisattivaPalla();
        AudioManager.Instance!.Play(suoniPallaInRete, 1, .1f);
        VelmaroTween.Cancella(pallaRigid.GameObject);
        VelmaroTween.Muovi(pallaRigid.GameObject, hoop.entrataPalla.Position, velocitaPallaInRete).SetOnComplete(DopoLaRete);
        VelmaroTween.Scala(palla.look.GameObject, 0, velocitaPallaInRete);
        hoop.Swallow();
        foreach (Canestro other in baskets)
            if (other != hoop) other.Ride();

        Giocatore scorer = hoop.giocatore.Inverso();
        VFXManager.Instance.Esplosione(TipoImpatto.Radiale, hoop.Transform.Position, Vector3.UnitY, Vector3.UnitZ, scorer.ToColor(), 1.6f, ImpactOrder);
        shaker.OneShot(.5f, .2f);
        aChiDevoDareLaPalla = hoop.giocatore == Giocatore.BLU ? PossessoPalla.Blu : PossessoPalla.Rosso;
        AumentaPunteggioGiocatore(scorer, chiamaCallbackVittoriaAutomatica: false);
    }

    public void DopoLaRete()
    {
        Sounds.Plop.Play();
        suonoOvazione.Play();
        trailPalla.IsEmitting = false;
        trailPalla.Clear();
        Giocatore leader = GetGiocatoreConPunteggioMaggiore();
        if (GetPunteggioGiocatore(leader) >= punteggioPerVincere) Vittoria(leader, 0);
        else VelmaroTween.DelayedCall(GameObject, Resetta, SecondsToDrop);
    }

    protected override void Started()
    {
        base.Started();
        SetPossessoPalla(PossessoPalla.Nessuno);
        DisattivaPalla();
        trailPalla.IsEmitting = false;
        computer.GameObject.SetActive(CPU);
        if (CPU) computer.Inizializza();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Resetta();
    }

    protected override void Frame()
    {
        Vector3 velocity = pallaRigid.Kind == BodyKind.Dynamic ? pallaRigid.Velocity : Vector3.Zero;
        palla.skin.Transform.LocalAngle -= World.Clock.DeltaTime * velocity.Length() * velocitaRotazionePalla * (velocity.X > 0 ? 1 : -1);
        touchablePalla.permettiSoloTocchiVirtuali = CPU && PallaInCampoNord();
        FollowHand();
        scriptGravitaDoppia.Enabled = !pallaInMano && pallaTrans.Position.Y > FloatsBelow;
        Cross();
    }

    private void FollowHand()
    {
        if (hand is null || World.Clock.DeltaTime == 0) return;
        Vector3 place = hand.planeWorldPosition;
        handVelocity = Vector3.Lerp(handVelocity, (place - handPlace) / World.Clock.DeltaTime, HandMemory);
        handPlace = place;
    }

    protected override void PhysicsStep()
    {
        if (!canTap || pallaRigid.Kind != BodyKind.Dynamic) return;
        float place = pallaTrans.Position.Z;
        patience.Watch(place, World.Clock.PhysicsStep);
        if (!patience.IsOver) return;
        if (pallaInMano) touchablePalla.CancellaTuttiTocchi();
        pallaRigid.Velocity = pallaRigid.Velocity with { Z = -MathF.Sign(place) * RollSpeed };
    }

    protected override void LateFrame()
    {
        Vector3 ball = pallaTrans.Position, ground = ball with { Y = 0 }, way = centro.Position - ground;
        float distance = way.Length();
        Vector3 aside = distance < 1e-4f ? Vector3.Zero : way / distance * offsetOmbra * MathF.Min(distance / ShadowCalm, 1);
        float height = Math.Clamp((ball.Y - BallRadius) / (altezzaMassimaPalla - BallRadius), 0, 1);
        ombraPalla.Position = ground + way * height + aside;
    }

    /// <summary>Once it is over the line, nobody takes it before it has landed.</summary>
    private void Cross()
    {
        bool north = PallaInCampoNord();
        if (possessoPalla == PossessoPalla.Blu && !north) lancioPalla = LancioPalla.PallaLanciataDalBlu;
        else if (possessoPalla == PossessoPalla.Rosso && north) lancioPalla = LancioPalla.PallaLanciataDalRosso;
        else
        {
            if (possessoPalla == PossessoPalla.Nessuno) lancioPalla = LancioPalla.NonLanciata;
            draggablePalla.vincoliMassimiSuOggetto = canTap ? 1 : 0;
            return;
        }
        draggablePalla.vincoliMassimiSuOggetto = 0;
    }
}

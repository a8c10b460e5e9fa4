using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Tank;

/// <summary>A toy tank with a stick for the tracks and one for the turret, which fires as long as it is held.</summary>
public sealed class Tank : Component, IContacts2D
{
    public const string Wall = "Muro";
    private const float SteeringDegrees = 100, Lead = 1.5f, FullSmoke = 50, RecoilSeconds = .3f, FlightSeconds = .6f, Flight = 1.1f, FrightSeconds = .7f;

    /// <summary>Every so many seconds the bot drives off, if possible to where it can see the enemy, so that nobody hides from it for ever.</summary>
    private const float WanderSeconds = 3, LeastWay = 2, GreatestWay = 7;
    private const int Looks = 12;

    /// <summary>The cosine of half the angle between two of the keys' directions.</summary>
    private const float HalfSector = .92f;
    private float timerSparo, wandering;
    private Transform? proiettilePiuVicino;

    public required Giocatore giocatore { get; init; }
    public required Body2D myRigid { get; init; }

    /// <summary>The hull, which drives where it points.</summary>
    public required Transform myTransform { get; init; }
    public int vitaIniziale { get; init; } = 10;

    /// <summary>Nearer shells drive the bot away.</summary>
    public float sogliaSchivataProiettile { get; init; } = 2;

    /// <summary>Force at full deflection.</summary>
    public required float accelerazione { get; init; }
    public required float velocitaMassima { get; set; }

    /// <summary>The hull turns by a hundred times as many degrees in a physics step.</summary>
    public required float potenzaSterzo { get; init; }

    /// <summary>The part of the remaining turn that the turret makes in a physics step.</summary>
    public required float potenzaGirataTorretta { get; init; }
    public float modificatoreVolumeMotore { get; init; } = .05f;
    public float lerpVolumeMotore { get; init; } = 1;

    /// <summary>Seconds between two shots.</summary>
    public float sogliaSparo { get; set; } = .8f;
    public required Color coloreFumoNero { get; init; }
    public required Color coloreFumoBianco { get; init; }
    public required Sound suonoSparo { get; init; }
    public required Sound suonoColpito { get; init; }
    public required Transform torretta { get; init; }
    public required GameObject torrettaMesh { get; init; }

    /// <summary>Whoever looks out of the turret.</summary>
    public required Figure pilot { get; init; }
    public required GameObject canna { get; init; }
    public required AudioSource motore { get; init; }
    public required Transform posizioneDaDoveEsconoColpi { get; init; }
    public required ParticleEmitter fumo { get; init; }

    /// <summary>The prints of the tracks.</summary>
    public required TrailRenderer sciaDx { get; init; }
    public required TrailRenderer sciaSx { get; init; }

    public PoolSystem poolProiettili { get; set; } = null!;
    public JoystickMobile joystick { get; set; } = null!;
    public JoystickMobile joystickSparo { get; set; } = null!;
    public Tank nemico => controllerTank.Of(giocatore.Inverso());
    public ControllerTank controllerTank => field ??= GameObject.NeedInParents<ControllerTank>();
    public bool CPU { get; set; }
    public int vita => controllerTank.GetPunteggioGiocatore(giocatore);
    public bool isShooting { get; private set; }

    /// <summary>A weaker bot fires and drives more slowly.</summary>
    public void Inizializza()
    {
        float strength = controllerTank.difficoltaCalcolata;
        sogliaSparo = strength > 0 ? sogliaSparo / strength : float.PositiveInfinity;
        velocitaMassima *= strength;
    }

    /// <summary>The first shot comes after half the time.</summary>
    public void OnPress()
    {
        if (controllerTank.canTap) (isShooting, timerSparo) = (true, .5f * sogliaSparo);
    }

    public void OnKeep()
    {
        if (controllerTank.canTap) isShooting = true;
    }

    public void OnRelease() => (isShooting, timerSparo) = (false, 0);

    public void Colpito()
    {
        controllerTank.Colpito(this);
        suonoColpito.Play(1, .1f);
        if (vita > 0)
        {
            pilot.Feel(Mood.Shocked, FrightSeconds);
            nemico.pilot.Feel(Mood.Joy, FrightSeconds);
        }
        float damage = (float)(vitaIniziale - vita) / vitaIniziale;
        fumo.Particles = fumo.Particles with { Rate = FullSmoke * damage };
        fumo.StartColor = Color.Lerp(coloreFumoBianco, coloreFumoNero, damage);
        if (!fumo.IsPlaying) fumo.Play();
    }

    /// <summary>Stays where it is, whoever pushes.</summary>
    public void Blocca() => (myRigid.Velocity, myRigid.Kind) = (Vector2.Zero, BodyKind.Kinematic);

    public void SetScia(bool valore) => sciaDx.IsEmitting = sciaSx.IsEmitting = valore;

    /// <summary>No shell of this tank is to be seen any more, also of those that fly.</summary>
    public void AzzeraScalaProiettili()
    {
        foreach (GameObject shell in poolProiettili.oggettiPool) shell.Transform.LocalScale = Vector3.Zero;
    }

    /// <summary>Off like a cork, and down again beside where it was, towards the middle of the pit.</summary>
    public void LoseTurret()
    {
        Vector2 here = Transform.Position2, way = here == Vector2.Zero ? Vector2.UnitX : -Vector2.Normalize(here);
        torretta.SetParent(Transform.Parent);
        VelmaroTween.Muovi(torretta.GameObject, torretta.Position + new Vector3(way * Flight, 0), FlightSeconds);
        VelmaroTween.RuotaZ(torretta.GameObject, torretta.Angle + 160, FlightSeconds);
        VelmaroTween.Punch(torretta.GameObject, 1.9f, 1, FlightSeconds);
        pilot.Daze(FlightSeconds * 5);
        nemico.pilot.Mood = Mood.Joy;
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime, loud = myRigid.Velocity.Length() * modificatoreVolumeMotore, lerp = Math.Clamp(lerpVolumeMotore * seconds, 0, 1);
        motore.Volume = float.Lerp(motore.Volume, loud, lerp);
        motore.Pitch = float.Lerp(motore.Pitch, 1 + .5f * loud, lerp);
        if (!controllerTank.canTap) return;
        if (isShooting)
        {
            timerSparo += seconds;
            if (timerSparo >= sogliaSparo)
            {
                timerSparo = 0;
                Spara();
            }
        }
        if (CPU) Think(seconds);
    }

    protected override void PhysicsStep()
    {
        if (!controllerTank.canTap) return;
        Guida();
        myRigid.CapSpeed(velocitaMassima);
    }

    /// <summary>The bot turns away from walls.</summary>
    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        if (CPU && contact.Other.GameObject.Tag == Wall) joystick.SetDirezione(contact.Normal);
    }

    private void Guida()
    {
        Vector2 stick = joystick.direzione;
        if (stick.LengthSquared() >= 1e-10f)
        {
            float wanted = Rotations.TurnTowards(myTransform.LocalAngle, stick, 1), most = potenzaSterzo * SteeringDegrees;
            myTransform.LocalAngle += Math.Clamp(MathF.IEEERemainder(wanted - myTransform.LocalAngle, 360), -most, most);
        }
        myRigid.Push(myTransform.Up.AsVector2() * (stick.Length() * accelerazione));
        torretta.LocalAngle = Rotations.TurnTowards(torretta.LocalAngle, Aim(), potenzaGirataTorretta);
    }

    /// <summary>Where the second stick points. Keys that point about at the enemy help half of the way to it.</summary>
    private Vector2 Aim()
    {
        Vector2 way = joystickSparo.direzione, enemy = nemico.Transform.Position2 - Transform.Position2;
        return joystickSparo.isFromKeys && Vector2.Dot(way, enemy) > HalfSector * way.Length() * enemy.Length() ? Vector2.Normalize(way) + Vector2.Normalize(enemy) : way;
    }

    private void Spara()
    {
        suonoSparo.Play(giocatore == Giocatore.ROSSO ? 1 : 1.1f);
        VelmaroTween.Punch(torrettaMesh, 1.2f, 1, RecoilSeconds);
        VelmaroTween.Punch(canna, new Vector3(.8f, 1.7f, 1), RecoilSeconds);
        poolProiettili.Instantiate(posizioneDaDoveEsconoColpi.Position, torretta.Rotation);
    }

    private void Think(float seconds)
    {
        Vector2 here = Transform.Position2;
        wandering += seconds;
        if (wandering > WanderSeconds)
        {
            joystick.SetDirezione(FindWay(here));
            wandering = 0;
        }
        proiettilePiuVicino = Nearest(here);
        if (proiettilePiuVicino is { } shell) joystick.SetDirezione(Vector2.Normalize(here - shell.Position2));
        // By its speed, not by its stick: somebody who pushes against a wall goes nowhere.
        Vector2 ahead = nemico.myRigid.Velocity / nemico.velocitaMassima * (controllerTank.difficoltaCalcolata * Lead);
        joystickSparo.SetDirezione(Vector2.Normalize(nemico.Transform.Position2 + ahead - here));
        isShooting = true;
    }

    /// <summary>To where it can shoot at the enemy, or else nearer to it.</summary>
    private Vector2 FindWay(Vector2 here)
    {
        (Vector2 best, float least) = (Chance.Direction(World.Random).AsVector2(), float.PositiveInfinity);
        Vector2 enemy = nemico.Transform.Position2;
        for (int i = 0; i < Looks; i++)
        {
            Vector2 way = Chance.Direction(World.Random).AsVector2(), place = here + way * World.Random.Between(LeastWay, GreatestWay);
            if (!IsFree(here, place)) continue;
            if (IsFree(place, enemy)) return way;
            if (Vector2.Distance(place, enemy) is var distance && distance < least) (best, least) = (way, distance);
        }
        return best;
    }

    private bool IsFree(Vector2 from, Vector2 to) => World.Physics2D.Raycast(from, to - from, Vector2.Distance(from, to), 1 << TanksTemplate.Walls) is null;

    /// <summary>A shell of the enemy that comes too near.</summary>
    private Transform? Nearest(Vector2 here)
    {
        IReadOnlyList<GameObject> shells = nemico.poolProiettili.oggettiPool;
        for (int i = 0; i < shells.Count; i++)
            if (shells[i].ActiveSelf && Vector2.Distance(shells[i].Transform.Position2, here) <= sogliaSchivataProiettile) return shells[i].Transform;
        return null;
    }
}

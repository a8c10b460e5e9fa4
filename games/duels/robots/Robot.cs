using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Robot;

/// <summary>A toy robot that slides about, shoves the other one, and falls apart bit by bit.</summary>
public sealed class Robot : Component, ITriggers2D, IContacts2D
{
    public const string Wall = "Muro", Projectile = "Proiettile", Player = "Player";
    /// <summary>With so little left it panics, and its battery blinks.</summary>
    public const int CriticalLife = 25;
    private const int CannonDamage = 10, WallDamage = 1, BurstOrder = 100;
    private const float Burst = .3f, BurstPause = .35f, VictoryWait = 1, Aim = .5f, Fright = .5f, Shove = .45f;
    private float timerDanno, timerCanTap;
    private Vector2 gait;
    private double lastBurst = double.NegativeInfinity;
    private RobotPilot? pilot;

    public required Giocatore giocatore { get; init; }
    public int vitaIniziale { get; init; } = 100;
    public int vita => controller.GetPunteggioGiocatore(giocatore);

    /// <summary>What is left of the controls just after a hit.</summary>
    public float velocitaAlternativa { get; init; } = .1f;

    /// <summary>Seconds for which a shove takes the other's controls, and its force.</summary>
    public required float tempoSpinta { get; init; }
    public float potenzaSpinta { get; init; } = 10;

    /// <summary>Acceleration and top speed, in units and seconds.</summary>
    public required float velocita { get; init; }
    public required float velocitaMassima { get; init; }

    /// <summary>Seconds after a hit in which blades and beams take nothing more.</summary>
    public float tempoInvulnerabilita { get; init; } = .1f;
    public required Body2D myRigid { get; init; }

    /// <summary>What turns to where the robot drives.</summary>
    public required Transform direzione { get; init; }
    public required SpringHead testa { get; init; }
    public required Eyes eyes { get; init; }
    public required PartiDaColorare scriptColore { get; init; }
    public required ParticleEmitter particelleScintille { get; init; }
    public required Sound[] suoniRobot { get; init; }
    public ControllerRobotArena controller => field ??= GameObject.NeedInParents<ControllerRobotArena>();

    public bool CPU
    {
        get => pilot is not null;
        set => pilot = value ? new(this) : null;
    }

    /// <summary>Whether somebody else moves it just now.</summary>
    public bool isPushed => timerCanTap > 0;

    /// <param name="direzione">At most 1 long from a stick; the bot may push harder.</param>
    public void Muovi(Vector2 direzione)
    {
        if (!controller.canTap || isPushed || direzione == Vector2.Zero) return;
        float control = timerDanno > tempoInvulnerabilita ? 1 : velocitaAlternativa;
        myRigid.Velocity += direzione * (velocita * World.Clock.DeltaTime * control);
        this.direzione.LocalAngle = Rotations.TurnTowards(this.direzione.LocalAngle, direzione, 1);
    }

    public void PrendiDanno(int danno, bool cannone)
    {
        if (timerDanno < tempoInvulnerabilita && !cannone) return;
        Complain(cannone);
        scriptColore.Lampeggia(Color.White.WithAlpha(.6f), .2f);
        eyes.Feel(Mood.Shocked, Fright);
        timerDanno = 0;
        particelleScintille.Play();
        // Shoved into it, or shot: that is what people laugh about.
        if ((cannone || isPushed) && testa.Salta()) Moment.Round(Transform.Position2, null, Sounds.Clang);
        if (controller.vinto) return;
        controller.DiminuisciPunteggioGiocatore(
            giocatore, danno, invertiCondizioneVittoria: true, tempoAttesaVittoria: VictoryWait, tipoCalcoloDifficolta: TipoCalcoloDifficolta.Nessuno, callbackVittoria: FallApart);
        if (vita <= CriticalLife) eyes.Mood = Mood.Shocked;
    }

    private void FallApart(Giocatore winner)
    {
        testa.Salta();
        Moment.Round(Transform.Position2, winner, Sounds.Explosion);
    }

    /// <summary>A blade bites ten times a second, which would hide the robot behind its bursts, and rattle.</summary>
    private void Complain(bool cannone)
    {
        if (!cannone && World.Clock.Time < lastBurst + BurstPause) return;
        lastBurst = World.Clock.Time;
        suoniRobot.Play(giocatore == Giocatore.ROSSO ? 1.05f : .9f);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, new(0, 0, 0), Burst, BurstOrder);
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        if (timerCanTap >= 0) timerCanTap -= seconds;
        if (!controller.canTap) return;
        float most = velocitaMassima;
        if (pilot is not null)
        {
            Muovi(pilot.Guida(seconds));
            most *= controller.difficoltaCalcolata;
        }
        myRigid.CapSpeed(most);
        // One frame past the end, so that a blow never leaves the controls weak for good.
        if (timerDanno <= tempoInvulnerabilita) timerDanno += seconds;
    }

    /// <summary>Contacts are told when the blow has already changed the speed.</summary>
    protected override void PhysicsStep() => gait = myRigid.Velocity;

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag != Projectile || !other.GameObject.ActiveSelf) return;
        other.GameObject.SetActive(false);
        PrendiDanno(CannonDamage, true);
    }

    void ITriggers2D.TriggerStay(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag != Wall) return;
        PrendiDanno(WallDamage, false);
        pilot?.Flee(other);
    }

    /// <summary>Whoever drives at the other one shoves it away, and takes its controls for a moment.</summary>
    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        if (contact.Other.GameObject.Tag != Player || contact.Other.GameObject.Get<Robot>() is not { } other) return;
        Vector2 way = Unit(other.Transform.Position2 - Transform.Position2);
        if (Vector2.Dot(Unit(gait), way) <= Aim) return;
        other.myRigid.Push(way * potenzaSpinta);
        other.timerCanTap = tempoSpinta;
        Sounds.Punch.Knock(Shove);
    }

    private static Vector2 Unit(Vector2 way) => way.Length() > 1e-5f ? Vector2.Normalize(way) : Vector2.Zero;
}

using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Robot;

/// <summary>A toy robot that slides about, shoves the other one, and falls apart bit by bit.</summary>
public sealed class Robot : Component, ITriggers2D, IContacts2D
{
    public const string Muro = "Muro", Proiettile = "Proiettile", Player = "Player";
    /// <summary>With so little left it panics, and its battery blinks.</summary>
    public const int VitaCritica = 25;
    private const int DannoCannone = 10, DannoMuro = 1, StratoScoppio = 100;
    private const float Scoppio = .3f, PausaScoppi = .35f, AttesaVittoria = 1, Mira = .5f, Spavento = .5f, ForzaSuono = .45f;
    private float timerDanno, timerCanTap;
    private Vector2 andatura;
    private double ultimoScoppio = double.NegativeInfinity;
    private PilotaRobot? pilota;

    public required Giocatore giocatore { get; init; }
    public int vita { get; private set; } = 100;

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
    public required TestaMolla testa { get; init; }
    public required Eyes occhi { get; init; }
    public required PartiDaColorare scriptColore { get; init; }
    public required ParticleEmitter particelleScintille { get; init; }
    public required Sound[] suoniRobot { get; init; }
    public ControllerRobotArena controller => field ??= GameObject.NeedInParents<ControllerRobotArena>();

    public bool CPU
    {
        get => pilota is not null;
        set => pilota = value ? new(this) : null;
    }

    /// <summary>Whether somebody else moves it just now.</summary>
    public bool isSpinto => timerCanTap > 0;

    /// <param name="direzione">At most 1 long from a stick; the bot may push harder.</param>
    public void Muovi(Vector2 direzione)
    {
        if (!controller.canTap || isSpinto || direzione == Vector2.Zero) return;
        float control = timerDanno > tempoInvulnerabilita ? 1 : velocitaAlternativa;
        myRigid.Velocity += direzione * (velocita * World.Clock.UnscaledDeltaTime * control);
        this.direzione.LocalAngle = Rotations.TurnTowards(this.direzione.LocalAngle, direzione, 1);
    }

    public void PrendiDanno(int danno, bool cannone)
    {
        if (timerDanno < tempoInvulnerabilita && !cannone) return;
        Scoppia(cannone);
        scriptColore.Lampeggia(Color.White.WithAlpha(.6f), .2f);
        occhi.Feel(Mood.Shocked, Spavento);
        timerDanno = 0;
        particelleScintille.Play();
        suoniRobot.Play(giocatore == Giocatore.ROSSO ? 1.05f : .9f, 0, ForzaSuono);
        // Shoved into it, or shot: that is what people laugh about.
        if ((cannone || isSpinto) && testa.Salta()) Moment.Round(Transform.Position2, null, Sounds.Clang);
        if (controller.vinto) return;
        vita -= danno;
        if (vita <= VitaCritica) occhi.Mood = Mood.Shocked;
        controller.DiminuisciPunteggioGiocatore(giocatore, danno, false, null, 0, TipoCalcoloDifficolta.Nessuno);
        if (vita > 0) return;
        testa.Salta();
        Moment.Round(Transform.Position2, giocatore.Inverso(), Sounds.Explosion);
        controller.Vittoria(giocatore.Inverso(), AttesaVittoria);
    }

    /// <summary>A blade bites ten times a second, which would hide the robot behind its bursts.</summary>
    private void Scoppia(bool cannone)
    {
        if (!cannone && World.Clock.Time < ultimoScoppio + PausaScoppi) return;
        ultimoScoppio = World.Clock.Time;
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, new(0, 0, 0), Scoppio, StratoScoppio);
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        if (timerCanTap >= 0) timerCanTap -= seconds;
        if (!controller.canTap) return;
        float most = velocitaMassima;
        if (pilota is not null)
        {
            Muovi(pilota.Guida(seconds));
            most *= controller.difficoltaCalcolata;
        }
        myRigid.CapSpeed(most);
        // One frame past the end, so that a blow never leaves the controls weak for good.
        if (timerDanno <= tempoInvulnerabilita) timerDanno += seconds;
    }

    /// <summary>Contacts are told when the blow has already changed the speed.</summary>
    protected override void PhysicsStep() => andatura = myRigid.Velocity;

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag != Proiettile || !other.GameObject.ActiveSelf) return;
        other.GameObject.SetActive(false);
        PrendiDanno(DannoCannone, true);
    }

    void ITriggers2D.TriggerStay(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag != Muro) return;
        PrendiDanno(DannoMuro, false);
        pilota?.Fuggi(other.Transform.Position2);
    }

    /// <summary>Whoever drives at the other one shoves it away, and takes its controls for a moment.</summary>
    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        if (contact.Other.GameObject.Tag != Player || contact.Other.GameObject.Get<Robot>() is not { } other) return;
        Vector2 way = Unit(other.Transform.Position2 - Transform.Position2);
        if (Vector2.Dot(Unit(andatura), way) <= Mira) return;
        other.myRigid.Push(way * potenzaSpinta);
        other.timerCanTap = tempoSpinta;
        Sounds.Punch.Knock(1);
    }

    private static Vector2 Unit(Vector2 way) => way.Length() > 1e-5f ? Vector2.Normalize(way) : Vector2.Zero;
}

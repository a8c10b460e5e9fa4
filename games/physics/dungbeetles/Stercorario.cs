using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>
/// Walks the way it faces and turns towards its stick. The bot's goes from waypoint to waypoint until it is behind the ball, and now and then it
/// loses its mind.
/// </summary>
public sealed class Stercorario : Component, ITriggers2D
{
    /// <summary>On the small collider in its middle that tells the bot in which area it is.</summary>
    public const string Sense = "Senso";
    private const float BlueSteps = .95f;

    /// <summary>Two that meet nose to nose step aside, by this part of their speed, until they are past each other.</summary>
    private const float StepAside = .7f, Nose = 1.8f, Straight = .6f;

    /// <summary>So near to the middle of a ladybird the bot begins to walk round it.</summary>
    private const float LadybirdReach = 1.7f;
    private Vector2 posizioneIniziale, direzioneCPU;
    private float velocitaIniziale, timerFollia, angolo;

    public required Giocatore giocatore { get; init; }

    /// <summary>Units a second.</summary>
    public required float velocitaMovimento { get; set; }

    /// <summary>The part of the way to its new direction that it turns in a second, as long as that is small.</summary>
    public required float velocitaLerpRotazione { get; init; }

    /// <summary>This much closer than its edge, the ball counts as touched: then it is slower.</summary>
    public required float scartoDistanzaLetame { get; init; }
    public float velocitaRidotta { get; init; } = .8f;

    /// <summary>Slower than this it stands.</summary>
    public float sogliaFermo { get; init; } = .1f;
    public float velocitaMassimaPassi { get; init; } = 4;
    public float volumePassiMassimo { get; init; } = .5f;

    /// <summary>Seconds that the bot is mad, for the strongest and the weakest; and seconds between, for the weakest and the strongest.</summary>
    public required Vector2 intervalloDurataFollia { get; init; }
    public required Vector2 intervalloFrequenzaFollia { get; init; }

    public required JoystickMobile joystick { get; init; }
    public required Body2D myRigid { get; init; }
    public required BeetleLook look { get; init; }
    public required AudioSource suonoPassi { get; init; }
    public ControllerStercorari controller => field ??= GameObject.NeedInParents<ControllerStercorari>();

    public bool isToccandoSterco { get; private set; }
    public bool isWalking { get; private set; }
    public bool isFolle { get; private set; }

    /// <summary>Where the bot goes now.</summary>
    public Vector2 posizioneDaRaggiungere { get; private set; }
    private bool isBot => controller.IsBots(giocatore);
    private float startAngle => giocatore == Giocatore.ROSSO ? 180 : 0;

    public void Resetta()
    {
        myRigid.Position = posizioneIniziale;
        myRigid.Velocity = Vector2.Zero;
        angolo = startAngle;
        timerFollia = float.Lerp(intervalloFrequenzaFollia.X, intervalloFrequenzaFollia.Y, controller.difficoltaCalcolata);
        look.Reset();
        VelmaroTween.Punch(look.GameObject, 1.2f, 1, .3f);
    }

    void ITriggers2D.TriggerStay(Collider2D own, Collider2D other)
    {
        if (isBot && controller.canTap && own.GameObject.Tag == Sense && other.Get<WaypontStercorari>() is { } waypoint) posizioneDaRaggiungere = waypoint.posizione.Position2;
    }

    protected override void Started()
    {
        if (giocatore == Giocatore.BLU) suonoPassi.Pitch = BlueSteps;
        (posizioneIniziale, velocitaIniziale) = (myRigid.Position, velocitaMovimento);
        Resetta();
    }

    protected override void Frame()
    {
        if (controller.canTap) Walk();
        else myRigid.Velocity = Vector2.Zero;
        float speed = myRigid.Velocity.Length();
        isWalking = speed > sogliaFermo;
        suonoPassi.Volume = speed / velocitaMassimaPassi * volumePassiMassimo;
        Vector2 ball = controller.letame.Transform.Position2;
        isToccandoSterco = Vector2.Distance(ball, Transform.Position2) < controller.letame.raggio - scartoDistanzaLetame;
        look.Show(angolo, isWalking ? speed : 0, isToccandoSterco && isWalking, isFolle);
    }

    private void Walk()
    {
        float seconds = World.Clock.DeltaTime;
        if (isBot) Decide(seconds);
        Vector2 way = joystick.direzione;
        angolo = Rotations.TurnTowards(angolo, way, Math.Clamp(seconds * velocitaLerpRotazione, 0, 1));
        Vector2 ahead = Rotations.DirectionOf(angolo);
        myRigid.Velocity = (ahead + Aside(ahead)) * (velocitaMovimento * way.Length() * (isToccandoSterco ? velocitaRidotta : 1));
    }

    /// <summary>To its own right, so that they never step the same way.</summary>
    private Vector2 Aside(Vector2 ahead)
    {
        Vector2 way = (giocatore == Giocatore.ROSSO ? controller.stercorarioBlu : controller.stercorarioRosso).Transform.Position2 - Transform.Position2;
        return way.Length() < Nose && Vector2.Dot(way, ahead) > Straight * way.Length() ? new Vector2(ahead.Y, -ahead.X) * StepAside : Vector2.Zero;
    }

    private void Decide(float seconds)
    {
        velocitaMovimento = velocitaIniziale * controller.difficoltaCalcolata;
        if (!isFolle)
        {
            Vector2 way = posizioneDaRaggiungere - Transform.Position2;
            if (way != Vector2.Zero) direzioneCPU = PastLadybirds(Vector2.Normalize(way));
            timerFollia -= seconds;
            if (timerFollia <= 0) Run(MadnessCo());
        }
        joystick.SetDirezione(direzioneCPU);
    }

    /// <summary>Along the edge of one that is in the way.</summary>
    private Vector2 PastLadybirds(Vector2 way)
    {
        foreach (Transform ladybird in controller.ladybirds)
        {
            Vector2 there = ladybird.Position2 - Transform.Position2;
            if (isToccandoSterco || there.Length() > LadybirdReach || Vector2.Dot(there, way) <= 0) continue;
            var along = Vector2.Normalize(new(there.Y, -there.X));
            return Vector2.Dot(along, way) < 0 ? -along : along;
        }
        return way;
    }

    private IEnumerator MadnessCo()
    {
        isFolle = true;
        Vector3 anywhere = Chance.Direction(World.Random);
        direzioneCPU = anywhere.AsVector2();
        yield return Wait.Seconds(float.Lerp(intervalloDurataFollia.X, intervalloDurataFollia.Y, controller.difficoltaCalcolataInversa));
        isFolle = false;
        timerFollia = float.Lerp(intervalloFrequenzaFollia.X, intervalloFrequenzaFollia.Y, controller.difficoltaCalcolata);
    }
}

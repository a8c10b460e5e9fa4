/*
 * Flies one saucer by thrust. The stick's handlers or, for a bot, Think decide motoreAcceso and
 * direzione; PhysicsStep turns these into a push and measures velocita, from which Frame makes the
 * engine's sound and the aura's colour. Frame also carries the saucer over the edges. Touching a
 * star hands it to the controller, and the asteroid knocks the saucer away.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Astronavi;

/// <summary>A flying saucer. It drifts on as long as nothing brakes it, and what leaves the field on one side comes back on the other.</summary>
public sealed class Astronave : Component, IContacts2D, ITriggers2D
{
    private const float EngineOff = 3, FullVolumeSpeed = 20, LowPitch = .9f, Inside = .01f, ChaseOpponent = .5f, Foresight = .35f, Bump = 1;
    private const int ImpactOrder = 100;

    public required Giocatore giocatore { get; init; }
    public required float potenzaMotori { get; init; }

    /// <summary>The part of the way that its drawing turns in a second.</summary>
    public float velocitaLerpRotazione { get; init; } = 100;

    // Speeds between which the aura changes its colour.
    public float velocitaMinimaPerAurea { get; init; } = 1;
    public float velocitaMassimaPerAurea { get; init; } = 10;

    /// <summary>How hard the asteroid knocks it away.</summary>
    public float potenzaRimbalzo { get; init; } = 5;
    public required Color coloreAurea { get; init; }
    public required Color coloreSfondo { get; init; }
    public required AudioSource rumoreMotore { get; init; }
    public required ParticleEmitter particellaMotore { get; init; }
    public required Transform mesh { get; init; }
    public required SpriteRenderer spriteAurea { get; init; }
    public required TrailRenderer trailAurea { get; init; }
    public required Eyes pilot { get; init; }
    public required Body2D rigid { get; init; }
    public required Sound suonoImpattoAsteroide { get; init; }

    public required JoystickMobile joystick { get; init; }
    public ControllerAstronavi controller => field ??= GameObject.NeedInParents<ControllerAstronavi>();
    public bool CPU { get; set; }

    /// <summary>The bot's throttle on its way to a star.</summary>
    public float difficolta { get; set; }
    public float velocita { get; private set; }
    public bool motoreAcceso { get; private set; }
    public Vector2 direzione { get; private set; }

    public void OnPress() => Accendi(true);

    public void OnKeep()
    {
        // While taps are not allowed, the last direction stays.
        if (controller.canTap) direzione = joystick.direzione;
    }

    public void OnRelease()
    {
        Accendi(false);
        direzione = Vector2.Zero;
    }

    /// <summary>Over one edge and back in at the opposite one, up and down first.</summary>
    public void Teletrasporto()
    {
        Vector2 here = Transform.Position2, high = controller.limiteAltoDx, low = controller.limiteBassoSx;
        // Lands .01 inside the opposite edge, or the next test would send it straight back: with
        // edges at 10 and -10, 10.1 becomes -9.99. One edge is handled per call, so a corner takes
        // two frames.
        if (here.Y >= high.Y) here.Y = low.Y + Inside;
        else if (here.Y <= low.Y) here.Y = high.Y - Inside;
        else if (here.X >= high.X) here.X = low.X + Inside;
        else if (here.X <= low.X) here.X = high.X - Inside;
        else return;
        rigid.Position = here;
        // Otherwise the trail would draw a line across the whole field.
        trailAurea.Clear();
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        if (CPU) Think();
        Teletrasporto();
        if (motoreAcceso)
        {
            // At the default of 100 a frame of 1/60 second gives 1.67, cut to 1, so the drawing
            // turns at once. Only much smaller values make it lag.
            mesh.LocalAngle = Rotations.TurnTowards(mesh.LocalAngle, direzione, Math.Clamp(seconds * velocitaLerpRotazione, 0, 1));
            // Speed 10 gives volume .5 and pitch 1.4. With the engine off, the volume falls by 3 a
            // second, so that .5 is gone after a sixth of a second.
            rumoreMotore.Volume = velocita / FullVolumeSpeed;
            rumoreMotore.Pitch = LowPitch + rumoreMotore.Volume;
        }
        else rumoreMotore.Volume = MathF.Max(rumoreMotore.Volume - EngineOff * seconds, 0);
        // At the defaults, speed 1 or less shows coloreSfondo, 5.5 the middle and 10 or more
        // coloreAurea. The two limits must differ, as their difference is the divisor.
        Color aura = Color.Lerp(coloreSfondo, coloreAurea, Math.Clamp((velocita - velocitaMinimaPerAurea) / (velocitaMassimaPerAurea - velocitaMinimaPerAurea), 0, 1));
        (spriteAurea.Color, trailAurea.StartColor, trailAurea.EndColor) = (aura, aura, aura.WithAlpha(0));
    }

    protected override void PhysicsStep()
    {
        // The length of direzione counts as throttle; the bot uses that to fly with less than full
        // power.
        if (motoreAcceso) rigid.Push(direzione * potenzaMotori);
        velocita = rigid.Velocity.Length();
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag == ControllerAstronavi.Star)
        {
            // Both may have waited where it appeared.
            Astronave nearer = controller.Of(Reach.Nearer(other.Transform.Position2, controller.astronaveRosso.Transform, controller.astronaveBlu.Transform));
            // The nearer saucer gets the star, whichever was told first. If both are told, the
            // second call ends in PrendiStella, because the first has switched the star's collider
            // off.
            controller.PrendiStella(nearer.joystick, nearer.giocatore);
        }
    }

    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        if (contact.Other.GameObject.Tag != ControllerAstronavi.Asteroid)
        {
            // Anything but the asteroid only makes a sound, at full strength from speed 10 on by
            // default.
            Sounds.Bounce.Knock(MathF.Min(contact.Speed / velocitaMassimaPerAurea, 1));
            return;
        }
        // Points from the asteroid's middle to the saucer, with length one, so the knock is
        // equally hard at any speed of impact.
        Vector2 away = Vector2.Normalize(Transform.Position2 - contact.Other.Transform.Position2);
        rigid.Impulse(away * potenzaRimbalzo);
        VFXManager.Instance.Esplosione(TipoImpatto.Direzione, new(contact.Point, 0), -Vector3.UnitZ, new(away, 0), new(0, 0, 0), Bump, ImpactOrder);
        suonoImpattoAsteroide.Play(1, .2f);
        pilot.Feel(Mood.Dizzy, 1);
        controller.asteroid.Feel(Mood.Joy, 1);
        controller.asteroid.Squash(Bump);
    }

    private void Accendi(bool isOn)
    {
        // Think calls this in every frame; without the check the particles would be started again
        // each time.
        if (motoreAcceso == isOn) return;
        motoreAcceso = isOn;
        if (isOn) particellaMotore.Play();
        else particellaMotore.Stop();
    }

    private void Think()
    {
        Accendi(controller.canTap);
        Vector2 here = Transform.Position2;
        // Part of the drift is taken off the goal, so the bot steers against it: star 4 to the
        // right, velocity (0, 2) and difficolta 1 give (4, -.7). Without a goal it follows red at
        // half throttle; the controller makes only blue a bot.
        direzione = !controller.canTap ? Vector2.Zero
            : controller.HasGoal ? Vector2.Normalize(controller.stella.Transform.Position2 - here - rigid.Velocity * (Foresight * difficolta)) * difficolta
            : Vector2.Normalize(controller.astronaveRosso.Transform.Position2 - here) * ChaseOpponent;
    }
}

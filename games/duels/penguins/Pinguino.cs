/*
 * Moves one penguin, by stick or by bot. Holding the stick sets a walking speed and letting go
 * calls Slide; SetStato switches between the two states, on which speed limit, bounce, sounds and
 * track depend. Physics callbacks handle walls, hole and fish, and Frame turns the current speed
 * into direction, waddle, sound and picture. The flag canTap guards all steering: it is false
 * until Inizializza is called, during a fall and return, and after Blocca.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Pinguini;

/// <summary>Walks slowly while its stick is held, and slides fast when it is let go: over the ice, off the walls, or into the hole.</summary>
public sealed partial class Pinguino : Component, IContacts2D, ITriggers2D
{
    public const string FishTag = "Palla", HoleTag = "TestaSerpente";
    private const float FastBody = 2, HitPitch = .85f, ImpactSize = .4f, Waddle = 9, Waddles = 2.6f, StepSeconds = .2f, SlideSeconds = .4f, TrailSeconds = .5f, ChewSeconds = .45f;
    private const int ImpactOrder = 100;
    /// <summary>
    /// Time of the last slide or bounce, from which the track's width is worked out.
    /// </summary>
    private double slidesSince;

    public required Giocatore giocatore { get; init; }

    /// <summary>Walking speed for each second of a frame's length, and that of the bot's sidestep.</summary>
    public float velocitaCamminata { get; init; } = 100;
    public float velocitaCamminataCPU { get; init; } = 1;

    /// <summary>Speed with which a slide begins, before the limit.</summary>
    public float velocitaScivolata { get; init; } = 340;
    public float velocitaMassimaCamminata { get; init; } = 10;
    public float velocitaMassimaScivolata { get; init; } = 10;

    /// <summary>Below this speed it stands.</summary>
    public float sogliaFermo { get; init; } = .1f;
    public float velocitaLerpRotazione { get; init; } = 20;
    public required int layerBuco { get; init; }
    public required Body2D myRigid { get; init; }
    public required Collider2D collisore { get; init; }

    /// <summary>How much of its speed a wall gives back, sliding and walking.</summary>
    public required float slideBounce { get; init; }
    public required float walkBounce { get; init; }

    /// <summary>Turns to where it goes.</summary>
    public required Transform pernoRotazione { get; init; }
    public required Figure figure { get; init; }
    public required TrailRenderer scia { get; init; }

    /// <summary>Width of its track on the ice.</summary>
    public required float trailWidth { get; init; }
    public required AudioSource audioCamminata { get; init; }
    public required AudioSource audioScivolata { get; init; }
    public required JoystickMobile joystick { get; init; }
    /// <summary>
    /// Looked up on first use and then kept, because the penguin is built before the controller is
    /// added.
    /// </summary>
    public ControllerPinguini controller => field ??= GameObject.NeedInParents<ControllerPinguini>();

    public Stato stato { get; private set; }
    public bool isFermo { get; private set; } = true;
    public bool canTap { get; private set; }
    public bool CPU { get; private set; }
    public bool isCadendo { get; private set; }
    public bool isRinascendo { get; private set; }

    private bool IsSliding => stato == Stato.Scivolata;

    public void Inizializza(bool cpu)
    {
        (canTap, CPU) = (true, cpu);
        CalcolaSogliaAzioneCPU();
    }

    public void OnJoystickPress()
    {
        // Also ends a slide that is still under way, and with it the sliding limit and bounce.
        if (canTap) SetStato(Stato.Camminata);
    }

    public void OnJoystickKeep(Vector2 direzione)
    {
        // Replaces the speed instead of adding to it. With a frame length of 1/60 and a factor of
        // 150, a full push gives 2.5.
        if (canTap) myRigid.Velocity = direzione * (Clock.FrameLength * velocitaCamminata);
    }

    public void OnJoystickRelease()
    {
        // Slides the way it is moving, not the way the stick points. A penguin that stands has no
        // direction, and normalising a zero vector would give no valid number.
        if (canTap && !isFermo && myRigid.Velocity != Vector2.Zero) Slide(Vector2.Normalize(myRigid.Velocity) * velocitaScivolata);
    }

    /// <summary>Neither moves nor listens any more.</summary>
    public void Blocca()
    {
        // The speed is touched only on a dynamic body; during a fall or return the coroutines are
        // in charge.
        if (myRigid.Kind == BodyKind.Dynamic) myRigid.Velocity = Vector2.Zero;
        canTap = false;
        SetStato(Stato.Camminata);
        isFermo = true;
    }

    /// <summary>Off a wall with a bang; off somebody who moves it is the other one's bang.</summary>
    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        if (!IsSliding || isCadendo) return;
        // The track breaks off at the wall and grows again from nothing.
        scia.Clear();
        slidesSince = World.Clock.Time;
        figure.Squash();
        if (contact.Other.Body is { } other && other.Velocity.Length() > FastBody) return;
        Sounds.Bounce.Play(.9f, .06f);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, new(contact.Point, 0), new(0, 0, 0), ImpactSize, ImpactOrder);
        // The slide sounds lower right after a bang, and Frame lets it climb back to 1.
        audioScivolata.Pitch = HitPitch;
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag == HoleTag) Cadi();
    }

    void ITriggers2D.TriggerStay(Collider2D own, Collider2D other)
    {
        // Asked while they touch and not only at first contact, because a fish may land on a
        // waiting penguin and become edible only then. The controller decides which penguin gets
        // it, and once eaten it is no longer edible, so it can't count twice.
        if (other.GameObject.Tag == FishTag && !isCadendo && other.Get<PescePinguni>() is { isEdibile: true } fish) controller.Nearer(fish).Eat(fish);
    }

    private void Eat(PescePinguni fish)
    {
        fish.Preso();
        figure.Strike(PenguinsArt.Chew(giocatore), ChewSeconds);
        figure.Squash();
        // A fish eaten after the match is decided disappears, but brings no point.
        if (controller.vinto) return;
        Moment.Point(fish.Transform.Position2, giocatore, Sounds.Snack);
        controller.AumentaPunteggioGiocatore(giocatore);
    }

    protected override void Started()
    {
        // The place to which a penguin walks back after a fall.
        posizionePartenza = Transform.Position;
        SetStato(Stato.Camminata);
    }

    protected override void PhysicsStep() => myRigid.CapSpeed(IsSliding ? velocitaMassimaScivolata : velocitaMassimaCamminata);

    protected override void Frame()
    {
        if (CPU) Think();
        float seconds = World.Clock.DeltaTime;
        Vector2 velocity = myRigid.Velocity;
        // On the way back a tween moves a static body, so its speed says nothing about walking;
        // walks is forced below instead.
        if (!isRinascendo) isFermo = velocity.Length() < sogliaFermo;
        bool walks = isRinascendo || (!isFermo && !IsSliding), slides = !isRinascendo && !isFermo && IsSliding;
        // Steps fade in over .4 seconds and out over .2.
        Suona(audioCamminata, walks, walks ? SlideSeconds : StepSeconds);
        Suona(audioScivolata, slides, SlideSeconds);
        // Closes part of the gap in each frame: from .85, a frame of 1/60 second leads to .8525.
        audioScivolata.Pitch += (1 - audioScivolata.Pitch) * Math.Clamp(seconds, 0, 1);
        if (!isFermo && !isRinascendo && !isCadendo)
        {
            // While walking by hand it looks where the stick points, even if a wall turns its
            // movement aside. Otherwise it follows its speed.
            Vector2 way = !CPU && walks && joystick.isPremuto && joystick.direzione != Vector2.Zero ? joystick.direzione : velocity;
            // The cap at 1 keeps a long frame, from .05 seconds at a rate of 20, from turning it
            // too far.
            pernoRotazione.LocalAngle = Rotations.TurnTowards(pernoRotazione.LocalAngle, way, MathF.Min(seconds * velocitaLerpRotazione, 1));
        }
        // It waddles, and its track widens as it gets going.
        figure.Lean = walks ? Waddle * MathF.Sin((float)World.Clock.Time * Waddles * MathF.Tau) : 0;
        scia.IsEmitting = slides;
        // Full width is reached half a second after a start or bounce; with a width of .75 it is
        // .375 after a quarter.
        scia.StartWidth = trailWidth * Math.Clamp((float)(World.Clock.Time - slidesSince) / TrailSeconds, 0, 1);
        // Renewed in each frame, so the pose fades soon after the slide ends. It is skipped in a
        // fall, where it would wipe out the paddling.
        if (slides && !isCadendo) figure.Strike(PenguinsArt.Slide(giocatore), .05f);

        void Suona(AudioSource source, bool isHeard, float time) => source.Volume = Math.Clamp(source.Volume + (isHeard ? seconds : -seconds) / time, 0, 1);
    }

    private void Slide(Vector2 velocity)
    {
        SetStato(Stato.Scivolata);
        // The limit applies at once, so the first physics step doesn't see the far higher starting
        // speed.
        myRigid.Velocity = velocity.Cap(velocitaMassimaScivolata);
        Sounds.Swish.Play(.8f, .08f, .5f);
    }

    /// <summary>
    /// The one place that sets stato, which keeps the collider's bounce in step with it.
    /// </summary>
    private void SetStato(Stato next)
    {
        if (next == Stato.Scivolata) slidesSince = World.Clock.Time;
        stato = next;
        collisore.Bounciness = IsSliding ? slideBounce : walkBounce;
    }
}

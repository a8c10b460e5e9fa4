using System.Numerics;
using Doravix.Engine;

// How the knob follows the finger, and what that means.
public sealed partial class JoystickMobile
{
    private const float Smallest = 1e-5f;

    /// <summary>A finger that moves less than this share of the knob's way only rests on the screen.</summary>
    private const float Slip = .5f;

    /// <summary>All fingers on the area, the leading one first, and where each was when one of them last moved on.</summary>
    private readonly List<(Finger Finger, Vector2 From)> fingers = [];

    /// <summary>Where the knob is, as a share of its way. Kept apart from the picture, which may still be growing.</summary>
    private Vector2 knob;

    private Vector2 Centro => graficaJoystick.Transform.Position2;

    /// <summary>The knob's way in the space of the canvas, in which scaled sticks are larger.</summary>
    private float Radius => distanzaMassima * MathF.Abs(Transform.WorldScale.X);

    protected override void Frame()
    {
        if (!onPhysicsStep) UpdateLoop();
    }

    protected override void PhysicsStep()
    {
        if (onPhysicsStep) UpdateLoop();
    }

    private void UpdateLoop()
    {
        HandOver();
        if (pointer is not { } finger)
        {
            MoveKnob(direzione, velocitaRitorno);
            return;
        }
        tempoPressione += World.Clock.StepTime;
        // The knob's own place decides, so its glide smooths a trembling finger.
        direzioneRaw = knob;
        MoveKnob(Radius > 0 ? ((OnCanvas(finger.Position) - Centro) / Radius).Cap(1) : Vector2.Zero, velocitaLerp);
        float deflection = direzioneRaw.Length();
        isInDeadzone = deflection < deadzone;
        direzione = isInDeadzone || deflection <= Smallest ? Vector2.Zero : direzioneRaw / deflection * curvaSensibilita.At((deflection - deadzone) / (1 - deadzone));
        if (!isInDeadzone && !hasDragged)
        {
            hasDragged = true;
            eventoOnBeginDrag.Invoke(direzione);
        }
        eventoOnKeep.Invoke(direzione);
    }

    private void MoveKnob(Vector2 target, float lerp)
    {
        Vector2 way = target - knob;
        if (way.LengthSquared() < Smallest * Smallest) return;
        float seconds = World.Clock.InPhysicsStep ? World.Clock.PhysicsStep : World.Clock.UnscaledDeltaTime;
        knob += way * Math.Clamp(lerp * seconds, 0, 1);
        // The far player's stick is turned, but what is up on the screen stays up.
        manopola.Offset = Vector2.Transform(knob * distanzaMassima, Quaternion.Inverse(graficaJoystick.Transform.Rotation));
    }

    private Vector2 OnCanvas(Vector2 screen) => triggerJoystick.Canvas?.View.ToWorld(screen).AsVector2() ?? Centro;

    /// <summary>Whoever rests a thumb on the screen, or changes thumbs, steers with the one that moved last.</summary>
    private void HandOver()
    {
        int place = 0;
        while (place < fingers.Count && !HasMoved(fingers[place])) place++;
        if (place == fingers.Count) return;
        Finger mover = fingers[place].Finger;
        (fingers[0], fingers[place]) = (fingers[place], fingers[0]);
        for (int i = 0; i < fingers.Count; i++) fingers[i] = (fingers[i].Finger, fingers[i].Finger.Position);
        if (mover == pointer) return;
        CancellaTocco();
        Take(mover);
    }

    private bool HasMoved((Finger Finger, Vector2 From) one) => Vector2.Distance(OnCanvas(one.From), OnCanvas(one.Finger.Position)) > Slip * Radius;

    private void OnPointerDown(Finger finger)
    {
        fingers.Insert(pointer is null ? 0 : fingers.Count, (finger, finger.Start));
        if (pointer is null) Take(finger);
    }

    private void Take(Finger finger)
    {
        (pointer, tempoPressione, hasDragged) = (finger, 0, false);
        if (tipoJoystick == TipoJoystick.Dinamico)
        {
            graficaJoystick.Transform.Position2 = OnCanvas(finger.Start);
            knob = manopola.Offset = Vector2.Zero;
            // Whoever steers by keys does not want it to lie over the game.
            if (finger.Source is FingerSource.Touch or FingerSource.Mouse) Appari();
        }
        eventoOnPress.Invoke();
    }

    private void OnPointerUp(Finger finger)
    {
        fingers.RemoveAll(one => one.Finger == finger);
        if (finger != pointer) return;
        // One that still pushes steers again: the other may only have brushed the area.
        for (int i = 0; i < fingers.Count; i++) fingers[i] = (fingers[i].Finger, fingers[i].Finger.Start);
        // Taken away, as when the window loses the focus, it shoots nothing.
        if (finger.Phase != FingerPhase.Cancelled) eventoOnRelease.Invoke();
        CancellaTocco();
    }

    /// <summary>Takes the fingers on the trigger area. They stay with the stick wherever they go.</summary>
    private sealed class Presa(JoystickMobile joystick) : Component, IPointerTarget
    {
        public bool KeepsDrag => true;
        public void PointerDown(in PointerEvent e) => joystick.OnPointerDown(e.Finger);
        public void PointerUp(in PointerEvent e) => joystick.OnPointerUp(e.Finger);
        protected override void OnDisabled() => joystick.fingers.Clear();
    }
}

using System.Numerics;
using Doravix.Engine;

// How the knob follows the finger, and what that means.
public sealed partial class JoystickMobile
{
    private const float Smallest = 1e-5f;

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
        if (pointer is not { } finger)
        {
            MoveKnob(direzione, velocitaRitorno);
            return;
        }
        tempoPressione += World.Clock.StepTime;
        // The knob's own place decides, so its glide smooths a trembling finger.
        direzioneRaw = knob;
        MoveKnob(Radius > 0 ? ((OnCanvas(finger) - Centro) / Radius).Cap(1) : Vector2.Zero, velocitaLerp);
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

    private Vector2 OnCanvas(Finger finger) => triggerJoystick.Canvas?.View.ToWorld(finger.Position).AsVector2() ?? Centro;

    private void OnPointerDown(Finger finger)
    {
        if (pointer is not null) return;
        (pointer, tempoPressione, hasDragged) = (finger, 0, false);
        if (tipoJoystick == TipoJoystick.Dinamico)
        {
            graficaJoystick.Transform.Position2 = OnCanvas(finger);
            knob = manopola.Offset = Vector2.Zero;
            // Whoever steers by keys does not want it to lie over the game.
            if (finger.Source is FingerSource.Touch or FingerSource.Mouse) Appari();
        }
        eventoOnPress.Invoke();
    }

    private void OnPointerUp(Finger finger)
    {
        if (finger != pointer) return;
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
    }
}

using System.Numerics;

namespace Doravix.Engine;

/// <summary>The finger that keys put on one control.</summary>
internal sealed class KeyFinger(SeatControl control)
{
    /// <summary>Units of the screen per second: slow enough to aim at first, then fast enough to cross the screen.</summary>
    private const float SlowPointer = 420, FastPointer = 1500, SecondsToFast = .45f;

    /// <summary>The same for a pointer that aims: a short touch of a key moves it by less than a unit.</summary>
    private const float Crawl = 36, Stride = 760, SecondsToStride = .9f;

    /// <summary>After this time without a key, a pointer that presses by itself leaves its place to other fingers.</summary>
    private const float SecondsToLift = 1;

    /// <summary>Nobody lifts two fingers at the same instant: a stick keeps its slant for so many frames after the first key went up.</summary>
    private const int FramesOfGrace = 3;

    /// <summary>Sticks follow a finger with a delay, and would not feel a key that is struck for less than so many frames.</summary>
    private const int ShortestPush = 4;

    /// <summary>Share of the way to its next place that a jumping pointer glides in a frame.</summary>
    private const float GlideShare = .5f;

    private Finger? finger;

    // Of a stick.
    private Vector2 deflection;
    private int grace, pushed;

    // Of a pointer that glides freely.
    private float secondsMoving, secondsResting;

    // Of a pointer that jumps from place to place.
    private Vector2? goal;
    private KeySteps steps;

    /// <summary>The step that waits for the end of a tap.</summary>
    private Vector2 late;

    /// <summary>Until all keys are up, none counts: they were not meant for what is there now.</summary>
    private bool ignoresHeld;

    /// <summary>The last press that counted, while no step followed it, and whether the key that is down is only its second half.</summary>
    private (Vector2 Place, double At)? pressed;
    private bool isDoubled;

    // Of a pointer that carries things.
    private KeyGrip grip;

    public Vector2 Position { get; private set; }
    public bool WasUsed { get; private set; }
    public bool IsPressed => finger is not null;

    public void Follow(KeyboardSeats seats, InputStream input)
    {
        if (finger is { End: not null }) (finger, deflection) = (null, Vector2.Zero);
        bool presses = control.Kind != ControlKind.Stick && seats.IsHeld(control);
        Vector2 way = control.Kind == ControlKind.Button ? Vector2.Zero : seats.Direction(control.Seat, control.Kind == ControlKind.Stick ? control.Index : 0);
        if (control.Carries is { } carries) presses = grip.Follow(presses, carries() && finger is not null, isLed: way != Vector2.Zero);
        ignoresHeld &= presses || way != Vector2.Zero;
        isDoubled &= presses;
        if (!presses && way == Vector2.Zero && finger is null && !WasUsed) return;
        switch (control.Kind)
        {
            case ControlKind.Button: Touch(input, control.ScreenPosition, presses); break;
            case ControlKind.Stick: Deflect(input, way); break;
            case ControlKind.Pointer: Lead(input, way, presses); break;
        }
    }

    /// <summary>A pointer that jumps remembers its place.</summary>
    public void LetGo(InputStream input)
    {
        if (finger is not null) input.Cancel(finger);
        (finger, late) = (null, Vector2.Zero);
        WasUsed &= control.Jumps;
    }

    public void LoseKeys(InputStream input)
    {
        LetGo(input);
        ignoresHeld = true;
    }

    /// <summary>The pointer is not seen any more. The next key shows it where it was.</summary>
    public void PutAway(InputStream input)
    {
        LoseKeys(input);
        WasUsed = false;
    }

    /// <summary>The next place of a pointer that jumps, whatever lies nearer.</summary>
    public void GoTo(Vector2 place) => goal = place;

    private void Deflect(InputStream input, Vector2 wish)
    {
        pushed = finger is null ? 0 : pushed + 1;
        if (wish == Vector2.Zero && finger is not null && pushed < ShortestPush) wish = deflection;
        bool losesSlant = deflection.X != 0 && deflection.Y != 0 && wish != Vector2.Zero && (wish.X == 0 || wish.Y == 0);
        grace = losesSlant ? grace + 1 : 0;
        if (grace is 0 or > FramesOfGrace) deflection = wish;
        Vector2 middle = control.ScreenPosition;
        // It comes down in the middle, as a thumb does, and slides from there.
        if (finger is null && deflection != Vector2.Zero) Touch(input, middle, true);
        Touch(input, middle + deflection * control.ScreenRadius, deflection != Vector2.Zero);
    }

    private void Lead(InputStream input, Vector2 way, bool presses)
    {
        if (!WasUsed) Position = goal ?? control.FirstPosition;
        if (finger is null && control.LedPosition is { } led) Position = led;
        if (control.Jumps) Jump(input, way, presses);
        else Glide(input, way, presses);
    }

    private void Glide(InputStream input, Vector2 way, bool presses)
    {
        bool moves = way != Vector2.Zero;
        secondsMoving = moves ? secondsMoving + Clock.FrameLength : 0;
        secondsResting = moves ? 0 : secondsResting + Clock.FrameLength;
        float speed = control.IsPrecise ? Creep() : control.Quickness * float.Lerp(SlowPointer, FastPointer, MathF.Min(control.Quickness * secondsMoving / SecondsToFast, 1));
        WasUsed |= moves || presses;
        Touch(input, control.Confine(Position + way * speed * Clock.FrameLength), presses || (control.AlwaysPresses && WasUsed && secondsResting < SecondsToLift));
    }

    private float Creep()
    {
        float t = MathF.Min(control.Quickness * secondsMoving / SecondsToStride, 1);
        return float.Lerp(Crawl, Stride, t * t);
    }

    /// <summary>Goes to the next place at once for each new key, and glides there; a press begins where the pointer is going.</summary>
    private void Jump(InputStream input, Vector2 way, bool presses)
    {
        // A direction leads on from the place that was seen, though that may just be gone.
        Vector2 seen = goal ?? Position, next = seen, step = AfterTap(steps.Take(way));
        // Nobody chooses what they cannot see: the first key only shows the pointer, unless there is just one choice.
        ignoresHeld |= !WasUsed && control.SeenAt is null && (control.Choices is { } all ? all.Count != 1 : !control.HidesPointer);
        if (control.Choices is not null && finger is null) next = control.FindChoice(seen) ?? seen;
        if (step != Vector2.Zero)
        {
            if (!ignoresHeld) next = control.Choices is null ? control.Confine(seen + step * control.ScreenStep) : control.FindChoice(seen, Vector2.Normalize(step)) ?? next;
            if (finger is not null && !control.IsCalm) grip.Jump();
            pressed = null;
        }
        bool begins = presses && finger is null && !ignoresHeld && control.Choices is not { Count: 0 } && IsMeant(next);
        (goal, WasUsed) = (next, true);
        Touch(input, begins ? next : Vector2.Lerp(Position, next, GlideShare), begins || (presses && finger is not null));
    }

    /// <summary>
    /// Quick hands go on before they have let go, or still hold the last direction key: a short touch is meant for where it came down, and the
    /// step waits for its end. Whoever strikes two meanwhile drags, one place after the other.
    /// </summary>
    private Vector2 AfterTap(Vector2 step)
    {
        bool isTap = control.Carries is null && finger is not null && goal == finger.Start && control.World.Clock.UnscaledTime < finger.BeganAt + KeyGrip.TapSeconds;
        if (isTap && (step == Vector2.Zero || late == Vector2.Zero)) (step, late) = (Vector2.Zero, step + late);
        else if (late != Vector2.Zero) (step, late) = (late, step);
        return step;
    }

    /// <summary>The second half of a double press is not meant for the place to which the pointer has gone by itself since the first.</summary>
    private bool IsMeant(Vector2 place)
    {
        double now = control.World.Clock.UnscaledTime;
        isDoubled |= control.IsCalm && pressed is { } last && last.Place != place && now < last.At + Finger.DoubleTapSeconds;
        if (!isDoubled) pressed = (place, now);
        return !isDoubled;
    }

    private void Touch(InputStream input, Vector2 position, bool isDown)
    {
        // A stick that is let go stays where it was: its release means a direction.
        if (isDown || control.Kind == ControlKind.Pointer) Position = position;
        if (!isDown)
        {
            if (finger is not null) input.Release(finger);
            finger = null;
        }
        else if (finger is null) finger = input.Press(position, FingerSource.Key, control.Seat);
        else input.Move(finger, position);
    }
}

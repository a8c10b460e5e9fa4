using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>A part of somebody's half that they press with any number of fingers, or with a key.</summary>
public sealed class SeatPad : Component
{
    /// <summary>A finger that has lain there for so long only rests: it gives way to the next one.</summary>
    private const float RestSeconds = 3;

    private readonly List<Finger> fingers = [];

    public required HalfField Half { get; init; }

    /// <summary>Which part of the half's width it takes, from the person's left edge, at 0, to the right one, at 1.</summary>
    public float From { get; init; }
    public float To { get; init; } = 1;

    /// <summary>Whoever plays alone may press anywhere on the screen.</summary>
    public bool TakesAllAgainstBot { get; set; }

    public bool IsHeld => fingers.Count > 0;

    /// <summary>Every finger that comes down.</summary>
    public EventoWrapped onPress { get; } = new();

    /// <summary>The finger that came down last was lifted; others may still rest there.</summary>
    public EventoWrapped onLift { get; } = new();

    /// <summary>The last finger was lifted.</summary>
    public EventoWrapped onRelease { get; } = new();

    /// <summary>The last finger was taken away, as when the window loses the focus, or the pad was hidden.</summary>
    public EventoWrapped onCancel { get; } = new();

    /// <summary>Nobody presses it any more, for whichever reason: whatever the press began stops here.</summary>
    public EventoWrapped onPressEnd { get; } = new();

    protected override void Frame()
    {
        foreach (Finger finger in World.Input.Fingers)
            if (finger.Phase == FingerPhase.Began && !finger.IsOnInterface && Holds(finger))
            {
                if (IsHeld && finger.BeganAt > fingers[^1].BeganAt + RestSeconds) Forget();
                fingers.Add(finger);
                onPress.Invoke();
            }
            else if (!finger.IsDown && fingers.Contains(finger)) End(finger);
    }

    protected override void OnDisabled() => Forget();

    private void Forget()
    {
        bool wasHeld = IsHeld;
        fingers.Clear();
        if (!wasHeld || !IsAlive) return;
        onCancel.Invoke();
        onPressEnd.Invoke();
    }

    private void End(Finger finger)
    {
        bool isNewest = finger == fingers[^1], isLifted = finger.Phase == FingerPhase.Ended;
        fingers.Remove(finger);
        if (isNewest && isLifted) onLift.Invoke();
        if (IsHeld) return;
        (isLifted ? onRelease : onCancel).Invoke();
        onPressEnd.Invoke();
    }

    private bool Holds(Finger finger) =>
        (TakesAllAgainstBot && MatchController.Instance is { CPU: true })
        || (Half.Contains(finger.Position) && Half.ShareOf(finger.Position) is var share && share >= From && share < To);
}

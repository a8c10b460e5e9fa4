using System.Numerics;

namespace Doravix.Engine;

/// <summary>Lets two people at one keyboard use their controls at the same time.</summary>
internal sealed class KeyboardSeats(InputStream input)
{
    /// <summary>Over games and their pages, under the result of a match.</summary>
    private const int HintOrder = 290;
    private readonly List<SeatControl> controls = [];
    private KeyHints? hints;

    public ReadOnlySpan<SeatControl> Controls => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(controls);

    /// <summary>The keys are free to work the interface.</summary>
    public bool AreFree => input.IsLent || (controls.Count == 0 && !input.KeysBelongToSeats);

    public void Add(SeatControl control) => controls.Add(control);
    public void Remove(SeatControl control) => controls.Remove(control);

    public void Move()
    {
        foreach (SeatControl control in controls)
            if (IsPlayed(control)) control.FollowKeys(this, input);
            else control.LoseKeys();
        if (!hints.Exists() && KeyHints.AreNeeded(input))
        {
            Canvas canvas = Canvas.Create("key hints", order: HintOrder);
            canvas.Interactable = false;
            hints = canvas.GameObject.Add<KeyHints>();
        }
    }

    /// <summary>The mouse was pressed. If only one side can act, it was that one, and its pointer leaves until it uses the keys again.</summary>
    public void LeaveToMouse()
    {
        foreach (SeatControl control in controls)
            if (KeyHints.ShowsPointer(control) && IsPlayed(control) && !controls.Exists(other => other.Seat != control.Seat && IsPlayed(other))) control.PutAway();
    }

    /// <summary>Whoever plays alone has nobody at the other controls.</summary>
    public bool IsPlayed(SeatControl control) => !input.IsLent && (input.OnlySeat == Seat.None || input.OnlySeat == control.Seat);

    public bool IsHeld(SeatControl control) =>
        IsHeld(SeatKeys.Of(control.Seat), control) || (input.OnlySeat == control.Seat && IsHeld(SeatKeys.Of(Other(control.Seat)), control));

    /// <param name="isStruck">Only keys count that went down since the last look.</param>
    public Vector2 Direction(Seat seat, int stick, bool isStruck = false)
    {
        if (input.IsLent) return Vector2.Zero;
        Vector2 own = Direction(SeatKeys.Of(seat), stick, isStruck);
        return own == Vector2.Zero && input.OnlySeat == seat ? Direction(SeatKeys.Of(Other(seat)), stick, isStruck) : own;
    }

    private static Seat Other(Seat seat) => seat == Seat.Blue ? Seat.Red : Seat.Blue;

    private bool IsHeld(SeatKeys keys, SeatControl control) => keys.For(control) is { } key && input.IsHeld(key);

    private Vector2 Direction(SeatKeys keys, int stick, bool isStruck)
    {
        if (stick >= keys.Sticks.Length) return Vector2.Zero;
        (Key up, Key left, Key down, Key right) = keys.Sticks[stick];
        return input.Direction(up, left, down, right, isStruck);
    }
}

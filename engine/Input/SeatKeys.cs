namespace Doravix.Engine;

/// <summary>The part of a keyboard that belongs to one person, chosen so that two pairs of hands fit beside each other.</summary>
internal sealed record SeatKeys(Key[] Buttons, params (Key Up, Key Left, Key Down, Key Right)[] Sticks)
{
    public static readonly SeatKeys Red = new([Key.Space, Key.Q, Key.E, Key.F], (Key.W, Key.A, Key.S, Key.D), (Key.T, Key.F, Key.G, Key.H));
    public static readonly SeatKeys Blue = new([Key.Enter, Key.RightShift, Key.Slash, Key.Period], (Key.Up, Key.Left, Key.Down, Key.Right), (Key.I, Key.J, Key.K, Key.L));

    public static SeatKeys Of(Seat seat) => seat == Seat.Blue ? Blue : Red;

    /// <summary>The keys that deflect a stick.</summary>
    public (Key Up, Key Left, Key Down, Key Right) StickOf(SeatControl stick) => Sticks[Math.Min(stick.Index, Sticks.Length - 1)];

    /// <summary>The key that presses a control, if it has one.</summary>
    public Key? For(SeatControl control) => control.Way switch
    {
        { X: < 0 } => Sticks[0].Left,
        { X: > 0 } => Sticks[0].Right,
        { Y: < 0 } => Sticks[0].Down,
        { Y: > 0 } => Sticks[0].Up,
        _ => control.Index < Buttons.Length ? Buttons[control.Index] : null,
    };

    public bool Has(Key key) => Array.IndexOf(Buttons, key) >= 0 || Array.Exists(Sticks, stick => key == stick.Up || key == stick.Left || key == stick.Down || key == stick.Right);

    /// <summary>What is printed on the key in most places.</summary>
    public static string Name(Key key) => key switch
    {
        Key.RightShift => "Shift",
        Key.Slash => "/",
        Key.Period => ".",
        Key.Up => "↑",
        Key.Left => "←",
        Key.Down => "↓",
        Key.Right => "→",
        _ => key.ToString(),
    };
}

namespace Doravix.Engine;

/// <summary>The keys that the program knows. <see cref="Escape"/> is also the phone's back key and the mouse's back button.</summary>
public enum Key
{
    Escape, Enter, Space, Backspace, Delete, Tab,
    Left, Right, Up, Down, Home, End, PageUp, PageDown,
    LeftShift, RightShift, Control, Comma, Period, Slash,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
}

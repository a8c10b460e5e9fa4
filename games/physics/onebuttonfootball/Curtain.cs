using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Two halves that hide the stage while it is changed. They move in real time.</summary>
public sealed class Curtain : Component
{
    private const float Seconds = .4f;
    private static readonly Curve pull = CurvaAnimazione.Smooth();
    private float open;
    private bool opens = true;

    public required Transform left { get; init; }
    public required Transform right { get; init; }

    /// <summary>How far from the middle each half hangs when the curtain is open.</summary>
    public required float aside { get; init; }

    /// <summary>And when it is closed.</summary>
    public required float closed { get; init; }

    /// <summary>Seconds that it takes to close.</summary>
    public static float Duration => Seconds;

    public void Close() => opens = false;
    public void Open() => opens = true;

    protected override void Created() => Hang();

    protected override void Frame()
    {
        open = Math.Clamp(open + (opens ? 1 : -1) * World.Clock.UnscaledDeltaTime / Seconds, 0, 1);
        Hang();
    }

    private void Hang()
    {
        float x = float.Lerp(closed, aside, pull.At(open));
        (left.LocalPosition, right.LocalPosition) = (left.LocalPosition with { X = -x }, right.LocalPosition with { X = x });
    }
}

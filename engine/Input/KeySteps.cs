using System.Numerics;

namespace Doravix.Engine;

/// <summary>Turns direction keys into steps: one at once, and while the key is held more of them, after a moment.</summary>
internal struct KeySteps
{
    private const float SecondsToRepeat = .32f, SecondsToNext = .13f;
    private Vector2 last;
    private float secondsToNext;

    /// <summary>The steps that are due in this frame, -1 to 1 along each axis.</summary>
    public Vector2 Take(Vector2 way)
    {
        Vector2 steps = new(MathF.Sign(way.X), MathF.Sign(way.Y)), added = new(steps.X == last.X ? 0 : steps.X, steps.Y == last.Y ? 0 : steps.Y);
        secondsToNext -= Clock.FrameLength;
        if (added != Vector2.Zero) secondsToNext = SecondsToRepeat;
        else if (steps != Vector2.Zero && secondsToNext <= 0) (added, secondsToNext) = (steps, SecondsToNext);
        last = steps;
        return added;
    }
}

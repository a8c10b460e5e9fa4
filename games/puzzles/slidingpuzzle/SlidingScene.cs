using Doravix.Engine;

namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>A picture to be cut up: a square of 100 units around 0,0, full to its edges.</summary>
/// <param name="Draw">Told the mood of those who live in it.</param>
public sealed record SlidingScene(string Name, Action<ArtKit, Mood> Draw)
{
    /// <summary>The whole picture.</summary>
    /// <param name="side">Width in art units.</param>
    public Picture Whole(float side, Mood mood = Mood.Happy) =>
        new(FormattableString.Invariant($"slidingpuzzle/{Name} {mood} {side}"), side, side, k => DrawIn(k, side, mood), 2, Draw);

    /// <summary>Draws it in a frame, with nothing beyond.</summary>
    public void DrawIn(ArtKit k, float side, Mood mood = Mood.Happy) =>
        k.Inside(Shape.Box(0, 0, side, side, 0), () => k.At(0, 0, side, () => Draw(k, mood)));
}

using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.Stercorari.DungBeetlesField;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>Where the bot goes to get round the ball: beside it or behind it, where it will be in a moment.</summary>
public sealed class Waymark : Component
{
    /// <summary>Seconds that it thinks ahead.</summary>
    private const float Lead = .3f;

    public required Body2D Ball { get; init; }

    /// <summary>From the middle of the ball.</summary>
    public required Vector2 Place { get; init; }

    /// <summary>It lies on the side that has more room, not on its own.</summary>
    public bool ChoosesSide { get; init; }

    protected override void Frame()
    {
        Vector2 ball = Ball.Position, place = Place;
        if (ChoosesSide && ball.X > 0) place.X = -place.X;
        place += Ball.Velocity * Lead;
        // So near to the burrow that nobody gets round any more, it has to go between.
        float lowest = BeetleRadius - HalfHeight - ball.Y;
        if (place.Y < lowest) place = new(0, lowest);
        Transform.LocalPosition = new(place, 0);
    }
}

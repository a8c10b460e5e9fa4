using System.Numerics;

namespace Harrowmint.Mirvenza.FlickFootball;

/// <summary>A shot that somebody could try.</summary>
/// <param name="direction">Of the flick; without one this is no shot.</param>
/// <param name="score">How straight the ball leaves: 1 is along the flick, 0 across it.</param>
public readonly record struct Kick(SoccerPlayer player, Vector2 direction, float score)
{
    public bool IsNone => direction == Vector2.Zero;
}

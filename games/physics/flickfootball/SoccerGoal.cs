using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Mirvenza.FlickFootball;

/// <summary>A goal of wire, and the room before it where caps are put that ended up inside.</summary>
public sealed class SoccerGoal : Component, ITriggers2D
{
    private const int Draws = 100;
    private const float Gap = .01f;

    public SoccerController soccerController => field ??= GameObject.NeedInParents<SoccerController>();

    /// <summary>It is red's, at the bottom.</summary>
    public required bool isBottom { get; init; }

    /// <summary>Height of the line.</summary>
    public required float edge { get; init; }
    public required Bounds area { get; init; }

    /// <summary>What makes a place occupied.</summary>
    public required int layerMask { get; init; }

    public Vector2 Middle => new(0, edge);

    public IEnumerable<SoccerPlayer> GetPlayersBehindEdge() => soccerController.players.Where(p => isBottom ? p.position.Y < edge : p.position.Y > edge);

    /// <summary>Somewhere before the goal where nobody lies.</summary>
    public Vector2 GetFreePosition()
    {
        float room = soccerController.players[0].radius + Gap;
        Vector2 place = area.Center;
        for (int i = 0; i < Draws; i++)
        {
            place = new(World.Random.Between(area.Min.X, area.Max.X), World.Random.Between(area.Min.Y, area.Max.Y));
            if (World.Physics2D.OverlapCircle(place, room, layerMask) is null) return place;
        }
        return FreeSpot.Near(World.Physics2D, place, room, layerMask, area.Grow(room * 3));
    }

    public void TriggerEnter(Collider2D own, Collider2D other)
    {
        if (soccerController.isHandlingGoal || other.GameObject.Get<SoccerBall>() is not { } ball) return;
        ball.GoIn();
        if (soccerController.GoalOf(soccerController.currentPlayer) == this) soccerController.HandleOwnGoal(ball.position);
        else soccerController.HandleGoal(ball.position);
    }
}

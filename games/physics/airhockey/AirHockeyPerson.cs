using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using static Harrowmint.Doravix.AirHockey.AirHockeyTable;

namespace Harrowmint.Doravix.AirHockey;

/// <summary>Keeps a finger on the paddle: waits before the goal, goes behind the puck when it comes, and then through it.</summary>
internal sealed class AirHockeyPerson : HandPerson
{
    private const float HandSpeed = 18, StrikeSpeed = 24, Error = .5f;
    private const float Behind = PaddleRadius + PuckRadius + .3f;
    private ControllerHockey game = null!;
    private bool strikes;

    protected override (float Low, float High) Pace => (.12f, .22f);
    protected override float Home => 8.2f;
    protected override float Speed => strikes ? StrikeSpeed : HandSpeed;

    protected override void Created() => game = GameObject.Need<ControllerHockey>();

    protected override void Act()
    {
        Vector2 puck = game.puck.Transform.Position2;
        strikes = false;
        if (!game.canTap || puck.Y * Side < -.3f)
        {
            // Waits between the puck and the goal.
            goal = new(Math.Clamp(puck.X, -GoalHalfWidth, GoalHalfWidth) * .6f, Side * Home);
            return;
        }
        var aim = new Vector2(Random.Between(-1, 1) * GoalHalfWidth, -Side * HalfHeight);
        Vector2 shot = Vector2.Normalize(aim - puck), miss = new Vector2(Random.Between(-1, 1), Random.Between(-1, 1)) * Error;
        strikes = Vector2.Dot(Vector2.Normalize(puck - place), shot) > .75f;
        goal = strikes ? puck + shot * 2 + miss * .5f : Around(puck - shot * Behind, puck) + miss * .3f;
    }

    /// <summary>The way behind the puck leads past it, not through it into the own goal.</summary>
    private Vector2 Around(Vector2 behind, Vector2 puck)
    {
        bool isInFront = place.Y * Side < puck.Y * Side && MathF.Abs(place.X - puck.X) < Behind;
        return isInFront ? new(puck.X + (place.X >= puck.X ? Behind : -Behind), puck.Y) : behind;
    }
}

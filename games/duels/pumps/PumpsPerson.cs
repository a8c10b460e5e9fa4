using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.WaterGame;

/// <summary>Lifts the balls of the fuller half, waits while some hang over the basket, and stops with the other pump what flies past. Some have more feeling than others.</summary>
internal sealed class PumpsPerson : ScriptedPerson
{
    private const float Middle = 3, Low = -.1f, Past = .8f;
    private WaterContainer tank = null!;
    private float feeling, pace;

    protected override (float Low, float High) Pace => (pace * .7f, pace * 1.4f);

    protected override void Created()
    {
        tank = GameObject.Need<ControllerWaterGame>().Of(Giocatore);
        (feeling, pace) = (Random.Between(.5f, 1), Random.Between(.25f, .5f));
    }

    protected override void Act()
    {
        (int left, int right, float flying) = (0, 0, 0);
        foreach (BallWaterGame ball in tank.balls)
        {
            Vector2 place = tank.Transform.ToLocal(new(ball.body.Position, 0)).AsVector2();
            if (place.Y > Low && MathF.Abs(place.X) < Middle) flying = place.X * .6f + ball.body.Velocity.X * tank.Up;
            else if (place.X < 0) left++;
            else right++;
        }
        bool feels = Random.NextSingle() < feeling;
        if (feels && flying != 0 && MathF.Abs(flying) < Past) return;
        bool pressesLeft = !feels || left == right ? Random.Next(2) == 0 : left > right;
        if (feels && flying != 0) pressesLeft = flying < 0;
        Tap(Controls[pressesLeft ? 0 : 1]);
    }
}

using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.WaterGame;

/// <summary>Pumps on the side where most balls lie, and waits a little while some sink towards a basket. Some have more feeling than others.</summary>
internal sealed class PumpsPerson : ScriptedPerson
{
    private const float Middle = 1.8f, Low = 3;
    private WaterContainer tank = null!;
    private SeatControl[] pads = [];
    private float feeling, pace;

    protected override (float Low, float High) Pace => (pace * .7f, pace * 1.4f);

    protected override void Created()
    {
        tank = GameObject.Need<ControllerWaterGame>().Of(Giocatore);
        pads = [.. GameObject.AllInChildren<SeatControl>(includeInactive: true).Where(c => c.Seat == Seat)];
        (feeling, pace) = (Random.Between(.5f, 1), Random.Between(.25f, .5f));
    }

    protected override void Act()
    {
        int left = 0, right = 0, falling = 0;
        foreach (BallWaterGame ball in tank.balls)
        {
            Vector2 place = tank.Transform.ToLocal(new(ball.body.Position, 0)).AsVector2();
            if (place.Y > Low && MathF.Abs(place.X) < Middle) falling++;
            else if (place.X < 0) left++;
            else right++;
        }
        if (falling > 0 && Random.NextSingle() < feeling) return;
        bool presses = Random.NextSingle() < feeling ? left > right || (left == right && Random.Next(2) == 0) : Random.Next(2) == 0;
        Tap(pads[presses ? 0 : 1]);
    }
}

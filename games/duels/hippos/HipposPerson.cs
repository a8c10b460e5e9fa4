/*
 * Plays a side of the hippo duel through its button. Each Act weighs the level's current balls
 * before the mouth and taps or waits.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HippoPool;

/// <summary>Snaps when more right than wrong balls are before its mouth. It does not always look at the colour.</summary>
internal sealed class HipposPerson : ScriptedPerson
{
    private const float Careful = .05f, Greedy = .45f, HalfWidth = 1.1f;
    private ControllerHippoPool game = null!;
    private float greed;

    protected override (float Low, float High) Pace => (.12f, .3f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerHippoPool>();
        // Drawn once, so one person keeps the same temper throughout.
        greed = Random.Between(Careful, Greedy);
    }

    protected override void Act()
    {
        int worth = 0, count = 0;
        foreach (PoolBall ball in game._balls)
        {
            Vector2 place = ball.body.Position;
            // ToForward mirrors y, so one test serves both sides; balls up to .5 beyond the middle
            // still count.
            if (MathF.Abs(place.X) > HalfWidth || place.Y * Giocatore.ToForward() > .5f) continue;
            count++;
            worth += ball.color == Giocatore ? 1 : -1;
        }
        if (worth > 0 || (count > 0 && Random.NextSingle() < greed)) Tap(Control);
    }
}

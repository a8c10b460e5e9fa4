using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.BallHit;

// How the bot's decisions become shots.
public sealed partial class BallHitController
{
    private const float StraightDelay = .05f, EarlyDelay = .1f, LateDelay = .19f, DecisionPause = 1;
    private double decidesAgain;
    private bool isMissing;

    /// <summary>The two delays of a shot that is meant to miss.</summary>
    public Vector2 delayValue { get; init; } = new(.17f, .45f);

    /// <summary>Has the bot fire in a moment; at most once a second.</summary>
    public void CpuConfig(bool offAngle, bool missing)
    {
        if (isMissing || World.Clock.Time < decidesAgain) return;
        decidesAgain = World.Clock.Time + DecisionPause;
        if (!isVsComputer || !canTap) return;
        bool isEarly = World.Random.NextSingle() >= .5f;
        if (missing) Run(MissCo(isEarly ? delayValue.X : delayValue.Y));
        else Fire(!offAngle ? StraightDelay : isEarly ? EarlyDelay : LateDelay);
    }

    private IEnumerator MissCo(float delay)
    {
        isMissing = true;
        yield return Wait.Seconds(delay);
        Fire(delay);
        isMissing = false;
        decidesAgain = 0;
    }

    private void Fire(float delay) => VelmaroTween.DelayedCall(GameObject, blueCannon.BotShootingCall, delay);
}

using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>Two cannons turn by themselves. Whoever fires at the right moment drives the beach ball into the other goal.</summary>
public sealed partial class BallHitController : LevelController
{
    private const float SlowTime = .8f, WaveSeconds = .7f;
    private const int ContactChannel = 0;

    /// <summary>Seconds from a goal until the cannons are put straight, and until the ball is back.</summary>
    public required float timeToRestartMatch { get; init; }
    public required float timeToReArmCannon { get; init; }
    public required CannonSettings redCannon { get; init; }
    public required CannonSettings blueCannon { get; init; }
    public required BeachBallHandler beachBallHandler { get; init; }
    public required CannonMovementHandler cannonMovementHandler { get; init; }
    public required ParticleEmitter goalScoreEffect { get; init; }

    /// <summary>A ring of water that runs through the whole pool.</summary>
    public required GameObject wave { get; init; }
    public required Sound[] bulletHitWall { get; init; }
    public required Sound[] bulletHitBeachBall { get; init; }

    /// <summary>Seconds until the victory screen.</summary>
    public float winScreenCallbackTime { get; init; } = 1.2f;

    public void PlayBulletEffects(bool isWall) => (isWall ? bulletHitWall : bulletHitBeachBall).Play(1, .08f, .75f, ContactChannel);

    /// <summary>The ball left the pool. False if that is nobody's goal.</summary>
    public bool Goal(bool isRedGoal)
    {
        Player scorer = isRedGoal ? Player.BLUE : Player.RED;
        if (gameWon || beachBallHandler.lastPlayerTouch != scorer) return false;
        beachBallHandler.lastPlayerTouch = null;
        IncreasePlayerScore(scorer, victoryScreenDelay: winScreenCallbackTime);
        beachBallHandler.Leap(isRedGoal ? -1 : 1);
        PlayGoalEffect(scorer);
        if (!gameWon) Run(RestartCo());
        return true;
    }

    protected override void Started()
    {
        base.Started();
        gameView!.PlaceUIExitAtTop();
    }

    protected override void Frame()
    {
        if (gameWon) World.Clock.TimeScale = SlowTime;
    }

    protected override void Destroyed() => World.Clock.TimeScale = 1;

    private void PlayGoalEffect(Player scorer)
    {
        Vector2 place = beachBallHandler.Position;
        Moment.Round(place, scorer.ToGiocatore(), BeachBallSounds.Goal);
        goalScoreEffect.Transform.Position2 = place;
        goalScoreEffect.StartColor = Color.Lerp(scorer.GetColor(), Color.White, .5f);
        goalScoreEffect.Play();
        wave.Transform.Position2 = place;
        wave.SetActive(true);
        VelmaroTween.Scala(wave, 1, WaveSeconds).SetFrom(Vector3.Zero);
        VelmaroTween.Alpha(wave, 0, WaveSeconds).SetFrom(.7f).SetOnComplete(() => wave.SetActive(false));
        redCannon.Rock();
        blueCannon.Rock();
    }

    private IEnumerator RestartCo()
    {
        beachBallHandler.RestartMatch();
        yield return Wait.Seconds(timeToRestartMatch);
        cannonMovementHandler.RestartMatch(timeToReArmCannon);
    }
}

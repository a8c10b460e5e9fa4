using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HippoPool;

/// <summary>
/// Two hippos snap at balls that bounce about in a pool between them. Balls of the own colour are worth points, the other ones cost some. The first
/// with enough points wins.
/// </summary>
public sealed class ControllerHippoPool : ControllerLivello
{
    private const float StillSpeed = .1f, AimSpread = 5;
    private const int ErrorSteps = 100;

    /// <summary>So many right balls in one lunge shake the terrace.</summary>
    private const int Mouthful = 3;
    private readonly List<Collider2D> inReach = [];
    private double lastTimeForceAddedToBalls, lastTimeBallDropped, lastTimeHippoAteCpu;

    /// <summary>Seconds between two new balls.</summary>
    public required float _spawnABallEverySeconds { get; init; }

    /// <summary>A force that keeps balls moving, the seconds between two of them for one ball, and the speed from which on a ball needs none.</summary>
    public required float _randomSpeedAddToBalls { get; init; }
    public required float _randomSpeedAddTempo { get; init; }
    public required float _speedLimit { get; init; }
    public required int minimumBallCountNeededForRandomSpeedsToStart { get; init; }

    /// <summary>Weakest and strongest push of a new ball.</summary>
    public required Vector2 _initializeSpeed { get; init; }
    public required int maxBallCount { get; init; }

    /// <summary>How many more balls of one colour than of the other there may be.</summary>
    public required int maxBallDifference { get; init; }
    public required int scoreForEatingRightBall { get; init; }

    /// <summary>A negative number.</summary>
    public required int punishmentForEatingWrongBall { get; init; }
    public int maxScore => punteggioPerVincere;

    /// <summary>Seconds between two decisions of the bot.</summary>
    public required ValoreDifficolta cpuMinimumDelayBetweenEachAttempt { get; init; }

    /// <summary>Where the bot looks for balls.</summary>
    public required Vector2 overlapPostion { get; init; }
    public required Vector2 overlapSpace { get; init; }
    public required int ballsLayermask { get; init; }

    /// <summary>Red's hippo and blue's.</summary>
    public required IReadOnlyList<Hippo> _hippos { get; init; }
    public required IReadOnlyList<Transform> _ballsSpawnLocations { get; init; }

    /// <summary>Makes a ball of a side's colour at a place.</summary>
    public required Func<Giocatore, Vector2, PoolBall> _ballPrefab { get; init; }
    public required ScoreEffect scoreEffect { get; init; }

    /// <summary>No ball gets further away from the middle.</summary>
    public required float poolRadius { get; init; }

    public bool _isGameRunning { get; private set; }

    /// <summary>The balls in the pool.</summary>
    public List<PoolBall> _balls { get; } = [];

    public void MoveHippo(Giocatore player)
    {
        if (_isGameRunning) _hippos[(int)player].Lunge();
    }

    /// <summary>A ball is in a hippo's mouth.</summary>
    public void HippoAte(PoolBall ball, Giocatore hippoColor)
    {
        if (!_balls.Remove(ball)) return;
        bool isRight = ball.color == hippoColor;
        int points = isRight ? scoreForEatingRightBall : punishmentForEatingWrongBall;
        if (isRight || GetPunteggioGiocatore(hippoColor) > 0) AumentaPunteggioGiocatore(hippoColor, points, chiamaCallbackVittoriaAutomatica: false, callbackVittoria: EndGame);
        Vector2 place = ball.Transform.Position2;
        int caught = _hippos[(int)hippoColor].Swallow(ball.color);
        if (isRight && caught == Mouthful) Moment.Round(place, hippoColor, HipposSounds.Munch);
        else if (isRight) Moment.Point(place, hippoColor, HipposSounds.Munch);
        scoreEffect.Show(place, points, hippoColor);
        ball.GameObject.Destroy();
    }

    protected override void Started()
    {
        base.Started();
        lastTimeBallDropped = World.Clock.Time;
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        _isGameRunning = true;
    }

    protected override void Frame()
    {
        double now = World.Clock.Time;
        if (now >= lastTimeBallDropped + _spawnABallEverySeconds) SpawnBall();
        if (_balls.Count >= minimumBallCountNeededForRandomSpeedsToStart && now >= lastTimeForceAddedToBalls + _randomSpeedAddTempo / _balls.Count) NudgeBall();
        foreach (PoolBall ball in _balls) ball.StayWithin(poolRadius);
        if (CPU && _isGameRunning) Decide();
    }

    private void SpawnBall()
    {
        if (_balls.Count >= maxBallCount) return;
        lastTimeBallDropped = World.Clock.Time;
        int lead = 0;
        foreach (PoolBall ball in _balls) lead += ball.color == Giocatore.ROSSO ? 1 : -1;
        Giocatore color = lead > maxBallDifference ? Giocatore.BLU : -lead > maxBallDifference ? Giocatore.ROSSO : (Giocatore)World.Random.Next(2);
        Vector2 place = _ballsSpawnLocations.RandomElemento()!.Position2;
        PoolBall dropped = _ballPrefab(color, place);
        _balls.Add(dropped);
        Vector2 aim = new Vector2(0, World.Random.Between(-AimSpread, AimSpread)) - place;
        dropped.body.Push(Vector2.Normalize(aim) * VelmaroFramework.Random(_initializeSpeed));
    }

    private void NudgeBall()
    {
        lastTimeForceAddedToBalls = World.Clock.Time;
        Body2D ball = _balls.RandomElemento()!.body;
        float speed = ball.Velocity.Length();
        if (speed >= _speedLimit) return;
        ball.Push(speed > StillSpeed ? ball.Velocity / speed * _randomSpeedAddToBalls
            : new(World.Random.Between(-_randomSpeedAddToBalls, _randomSpeedAddToBalls), World.Random.Between(-_randomSpeedAddToBalls, _randomSpeedAddToBalls)));
    }

    /// <summary>Counts the balls in front of it one by one. By mistake it snaps at what is worth nothing.</summary>
    private void Decide()
    {
        double now = World.Clock.Time;
        if (now < lastTimeHippoAteCpu + cpuMinimumDelayBetweenEachAttempt.PrendiValore(impostazioneDifficolta)) return;
        bool errs = ErrorSteps - ErrorSteps * difficoltaCalcolata > World.Random.Next(ErrorSteps);
        int sum = 0;
        World.Physics2D.OverlapBox(overlapPostion, overlapSpace, 0, inReach, ballsLayermask);
        foreach (Collider2D found in inReach)
        {
            if (found.Get<PoolBall>() is not { } ball) continue;
            sum += ball.color == Giocatore.BLU ? scoreForEatingRightBall : punishmentForEatingWrongBall;
            if (errs ? sum < 1 : sum > 0) MoveHippo(Giocatore.BLU);
            lastTimeHippoAteCpu = now;
        }
    }

    private void EndGame(Giocatore winner)
    {
        _isGameRunning = false;
        Moment.Win(_hippos[(int)winner].figure, _hippos[(int)winner.Inverso()].figure);
        Vittoria(winner);
    }
}

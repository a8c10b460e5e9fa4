using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>
/// Everybody has a tower of their own and gets the same bricks from the same side at the same moment. Whoever lands on enough of them while
/// they lie in the middle wins.
/// </summary>
public sealed class ControllerStackJump : LevelController
{
    private const float DistanceBetweenLanes = 50, FirstLane = 10;
    private readonly List<StackJump> gameInstances = [];
    private float timeLeftTillNextSpawn;
    private int row;

    // Tables with a row for easy, medium and hard. Times are the least and the most seconds.
    public required IReadOnlyList<Vector2> brickSizes { get; init; }
    public required IReadOnlyList<Vector2> brickMovementTimes { get; init; }
    public required IReadOnlyList<Vector2> brickSpawnDelays { get; init; }
    public required IReadOnlyList<float> jumpPowers { get; init; }
    public required IReadOnlyList<float> fallSpeeds { get; init; }

    /// <summary>Percent of the waves that bring two bricks, one on the other.</summary>
    public required float doubleSpawnChance { get; init; }

    /// <summary>Fills the object of a lane, for a player.</summary>
    public required Func<GameObject, Player, StackJump> stackJumpGamePrefab { get; init; }

    public IReadOnlyList<StackJump> Lanes => gameInstances;

    /// <summary>Seconds that a brick slides, at least and at most.</summary>
    public Vector2 brickMovementTime => brickMovementTimes[row];
    public Vector2 delayBetweenEachSpawn => brickSpawnDelays[row];

    /// <summary>A player's tap area was pressed.</summary>
    public void Jump(int player)
    {
        if (gameWon || !canTap) return;
        gameInstances.Find(lane => (int)lane.player == player)?.Jump();
    }

    /// <summary>Nothing moves any more, so that nobody is knocked off in their hour of triumph.</summary>
    public override void GameFinished(float victoryScreenDelay = 1)
    {
        base.GameFinished(victoryScreenDelay);
        foreach (StackJump lane in gameInstances) lane.lastBrick?.Stop();
    }

    protected override void Started()
    {
        base.Started();
        row = difficultySetting.ToRow();
        foreach (Player player in gameView!.GetPlayersPlaying()) AddLane(player);
    }

    protected override void Initialize()
    {
        base.Initialize();
        timeLeftTillNextSpawn = Any(delayBetweenEachSpawn);
    }

    protected override void Frame()
    {
        if (!inited || gameWon) return;
        if (timeLeftTillNextSpawn <= 0)
        {
            SpawnWave();
            timeLeftTillNextSpawn = Any(delayBetweenEachSpawn);
        }
        timeLeftTillNextSpawn -= World.Clock.DeltaTime;
    }

    private void AddLane(Player player)
    {
        int k = gameInstances.Count;
        GameObject thing = GameObject.Child($"Lane {player}", active: false);
        thing.Transform.Position2 = new(FirstLane + DistanceBetweenLanes * k, 0);
        StackJump lane = stackJumpGamePrefab(thing, player);
        lane.isCpu = IsBots(player);
        gameInstances.Add(lane);
        lane.Init(brickSizes[row], jumpPowers[row], fallSpeeds[row]);
        thing.SetActive(true);
    }

    private void SpawnWave()
    {
        bool isRightSide = World.Random.Next(2) == 1, isDouble = doubleSpawnChance > World.Random.Next(100);
        float seconds = Any(brickMovementTime);
        foreach (StackJump lane in gameInstances)
        {
            lane.SpawnNewBrick(seconds, isRightSide, isDoubleBrick: false);
            if (isDouble) lane.SpawnNewBrick(seconds, isRightSide, isDoubleBrick: true);
        }
    }

    private float Any(Vector2 range) => World.Random.Between(range.X, range.Y);
}

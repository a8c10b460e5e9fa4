using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>Two winged balls fly past the same hoops, each in a view of its own. Every tap is a flap; falling through a hoop is a point.</summary>
public sealed class ControllerDunkShots : LevelController
{
    public required BallController Player1 { get; init; }
    public required BallController Player2 { get; init; }
    public required HoopsManager HoopsManager { get; init; }
    public BallData BallConfigs { get; init; } = new();
    public AIData AIConfigs { get; init; } = new();
    public required IReadOnlyList<float> hoopsSize { get; init; }

    public float HoopsSize => hoopsSize[GetCurrentDifficulty()];

    /// <summary>The chosen difficulty as a row of the tables; the bot's present strength may be another one.</summary>
    public int Row => difficultySetting.ToRow();

    public int GetCurrentDifficulty() => difficultyCalculated < difficultyInvervalEasy.Y ? 0 : difficultyCalculated > difficultyInvervalHard.X ? 2 : 1;
    public Vector2 GetBallSpeed() => BallConfigs.Speed[GetCurrentDifficulty()];
    public float GetRandomDelay() => Any(AIConfigs.DelayBetweenJumps);
    public float GetHeightOffset() => Any(AIConfigs.HeightOffset);
    public float GetDistanceToStopJumping() => AIConfigs.DistanceToStopJumping[GetCurrentDifficulty()];

    /// <summary>A view was tapped.</summary>
    public void InputJump(int playerId)
    {
        if (playerId == Player1.Id) Player1.Jump();
        else if (!isVsComputer) Player2.Jump();
    }

    protected override void Started()
    {
        base.Started();
        if (!isVsComputer) SetDifficulty(.5f);
        Player1.Init(this, 0);
        Player2.Init(this, 1);
        if (isVsComputer) Player2.GameObject.Add(new AIController { controller = this, ball = Player2 });
        HoopsManager.SpawnHoopBatch();
    }

    private float Any(IReadOnlyList<Vector2> table)
    {
        Vector2 range = table[GetCurrentDifficulty()];
        return World.Random.Between(range.X, range.Y);
    }
}

/*
 * Adds a driver to the car: after each frame of driving it looks at the row ahead and, if a car
 * blocks its lane, tries to swerve or to jump. Fails decides whether it misses the moment, and a
 * miss is remembered by wave so that this move is not tried again for the row. A crash clears both
 * memories.
 */
using Doravix.Engine;
using Harrowmint.Shared;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Drives by looking at the nearest row of traffic. What it has failed at once it does not try again for that row.</summary>
public sealed class ZezidOrorBot(CarParts parts) : ZezidOrorEntity(parts)
{
    private const int FullRow = 3;
    private int failedChangeLaneWaveID = -1, failedJumpWaveID = -1;

    public override bool isBot => true;

    /// <summary>The chance, from 0 to 1, that it misses a moment. It grows with its lead.</summary>
    public float CalculateDificulty()
    {
        // The difference becomes a share from -1 to 1, for which extreme must be above zero. With
        // an extreme of 4, a difference of 2 gives .5 and so a chance three quarters of the way
        // from Y to X.
        float extreme = controller.differenceOfScoreForExtremeDifficulty, lead = Math.Clamp(controller.GetDifferenceInScores(), -extreme, extreme) / extreme;
        var interval = controller.GetDifficultyInterval();
        return float.Lerp(interval.Y, interval.X, (lead + 1) / 2);
    }

    protected override void Frame()
    {
        base.Frame();
        if (controller.canTap) CheckForObstacles();
    }

    protected override void ForgetRows() => failedChangeLaneWaveID = failedJumpWaveID = -1;

    private void CheckForObstacles()
    {
        var row = manager.GetInfrontObstacles();
        bool isInTheWay = false;
        foreach ((ZezidOrorObstacleInformation car, _) in row) isInTheWay |= car.lane == currentLane;
        // An empty row leaves here too, which keeps row[0] below valid.
        if (!isInTheWay) return;
        (ZezidOrorObstacleInformation first, float y) = row[0];
        float distance = MathF.Abs(y - Transform.LocalPosition.Y);
        // Drawn anew each frame, so both moves get their turn while a row comes closer. A full row
        // leaves no lane free and is always jumped.
        if (World.Random.NextSingle() > .5f && row.Count < FullRow) Swerve(row, first.waveID, distance);
        else JumpOver(first.waveID, distance);
    }

    private void JumpOver(int wave, float distance)
    {
        if (settings.isTestingDistance) Log.Warning(FormattableString.Invariant($"Distance: {distance}"));
        if (settings.jumpDistanceCurve(velocity) <= distance || wave == failedJumpWaveID) return;
        if (Fails()) failedJumpWaveID = wave;
        else Jump();
    }

    private void Swerve(List<(ZezidOrorObstacleInformation Information, float Height)> row, int wave, float distance)
    {
        if (distance > settings.minDistanceToEvade || wave == failedChangeLaneWaveID) return;
        int goal = currentLane;
        // Each car met in the goal's lane pushes the goal on, past the last lane to 0: from lane
        // 1, cars in 1 and then 2 lead to 2 and then 0. ChangeLane moves by one lane, so the goal
        // only picks the side.
        foreach ((ZezidOrorObstacleInformation car, _) in row)
            if (car.lane == goal) goal = (goal + 1) % myRoad.lanes.Count;
        if (goal == currentLane) return;
        if (Fails()) failedChangeLaneWaveID = wave;
        else ChangeLane(isMovingLeft: goal < currentLane);
    }

    private bool Fails() => World.Random.NextSingle() < CalculateDificulty() && !settings.isTestingDistance;
}

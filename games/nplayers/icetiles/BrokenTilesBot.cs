/*
 * Steers a penguin by planning a path and following it one physics step at a time. HandleMovement
 * stops it, walks on or plans anew, depending on the round and on the state kept by the base
 * class. StartMovement picks a target among the tiles around it and asks BrokenTilesPaths for the
 * way, which Walk then uses up from the front. When a tile on that way breaks, OnTileBroken may
 * drop the path, and the next physics step plans another.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>
/// A penguin with plans: it picks a tile, walks there over whole ice, and looks for another way when the ice on its own breaks. Now and then
/// it does not see a hole.
/// </summary>
public sealed class BrokenTilesBot : BrokenTilesEntity
{
    /// <summary>
    /// The tiles still ahead, the next one first.
    /// </summary>
    private List<Cell> path = [];
    /// <summary>
    /// The first is drawn anew with each target; while it is true, holes count as ice and breaking
    /// tiles are ignored.
    /// </summary>
    private bool usingBrokenTilesInPath, isWalking;
    private float currentBrokenTileChance;
    private int pathRecalculationCount, currentMaxPathRecalculation, currentChoices;
    private BrokenTilesPaths paths = null!;

    // For easy, medium and hard.
    public required IReadOnlyList<float> brokenTileChance { get; init; }

    /// <summary>How often in a match it notices that its way has broken.</summary>
    public required IReadOnlyList<int> maxPathRecalculation { get; init; }
    public required IReadOnlyList<float> weight { get; init; }

    /// <summary>How many tiles it compares before it goes to the soundest.</summary>
    public required IReadOnlyList<int> choices { get; init; }

    /// <summary>Units a second.</summary>
    public required float moveVelocity { get; init; }

    /// <summary>Speed that it gains in each physics step.</summary>
    public required float rotationForce { get; init; }
    public required float minDistanceFromTile { get; init; }

    private Cell Here
    {
        get
        {
            // Somebody may just have pushed it over the edge.
            Cell here = brokenTilesController.FindPlayerTileIndex(Transform.Position2), size = brokenTilesController.gridSize;
            // On a grid of 8 columns, -1 becomes 0 and 8 becomes 7. The search indexes its nodes
            // by this cell, so one outside the grid would throw.
            return new(Math.Clamp(here.Column, 0, size.Column - 1), Math.Clamp(here.Row, 0, size.Row - 1));
        }
    }

    public void StartMovement()
    {
        // Must come before Find, since it also decides usingBrokenTilesInPath.
        Cell target = GetPathTarget();
        path = paths.Find(Here, target, usingBrokenTilesInPath);
        // The path is empty when the target is the tile it stands on; the next physics step then
        // tries again.
        isWalking = path.Count > 0;
    }

    public void StopMovement()
    {
        isWalking = false;
        path.Clear();
        Stop();
    }

    public override void Reset()
    {
        StopMovement();
        base.Reset();
    }

    public override void Fall()
    {
        // The base makes the same check, but returning from there would not keep StopMovement from
        // running here.
        if (isFalling || brokenTilesController.roundHasWinner) return;
        base.Fall();
        StopMovement();
    }

    protected override void Started()
    {
        int row = brokenTilesController.difficultySetting.ToRow();
        currentBrokenTileChance = brokenTileChance[row];
        currentMaxPathRecalculation = maxPathRecalculation[row];
        currentChoices = choices[row];
        penguin.myRigidbody.Mass = weight[row];
        // The finder asks the controller for each tile when it searches, so it also sees the new
        // grid of a later round.
        paths = new(brokenTilesController.gridSize, cell => brokenTilesController.TileAt(cell).isBroken);
        brokenTilesController.OnTileBroken += OnTileBroken;
        // Comes last because it registers the penguin, which resets it at once and starts its
        // arrival.
        base.Started();
    }

    protected override void PhysicsStep() => HandleMovement();

    protected override void OnRoundWon(Player winner)
    {
        StopMovement();
        base.OnRoundWon(winner);
    }

    private void HandleMovement()
    {
        if (!brokenTilesController.canTap || isFalling || isDead) StopMovement();
        else if (isWalking) Walk();
        else if (!isSpawning) StartMovement();
    }

    private void Walk()
    {
        Vector2 way = brokenTilesController.TileAt(path[0]).startPos - Transform.Position2;
        // Reaching a tile ends this step. Leaving here at distance zero also keeps Normalize from
        // a zero vector, which would give NaN.
        if (way.Length() <= minDistanceFromTile)
        {
            path.RemoveAt(0);
            isWalking = path.Count > 0;
            return;
        }
        Vector2 velocity = (penguin.myRigidbody.Velocity + Vector2.Normalize(way) * rotationForce).Cap(moveVelocity);
        penguin.myRigidbody.Velocity = velocity;
        if (velocity != Vector2.Zero) penguin.lantern.Up = new(velocity, 0);
    }

    private void OnTileBroken(Cell cell)
    {
        // Tiles already passed are off the path and don't count. Once the recalculations are used
        // up, it keeps to its way even into the hole.
        if (!isWalking || usingBrokenTilesInPath || !path.Contains(cell) || pathRecalculationCount == currentMaxPathRecalculation) return;
        pathRecalculationCount++;
        StopMovement();
    }

    private Cell GetPathTarget()
    {
        (List<Cell> whole, List<Cell> broken) = paths.Around(Here);
        usingBrokenTilesInPath = false;
        // Two separate draws. At a chance of .2, both succeed in 4% of cases and it heads into a
        // hole; in 16% only the target is a hole, which Find can't reach, so it stays on its own
        // tile. A hole beside several whole tiles is listed once for each and is picked more
        // often.
        if (broken.Count > 0)
        {
            usingBrokenTilesInPath = World.Random.NextSingle() < currentBrokenTileChance;
            if (World.Random.NextSingle() < currentBrokenTileChance) return broken[World.Random.Next(broken.Count)];
        }
        // The start is the only whole tile left. Any skips index 0 and would read past the end of
        // the list.
        if (whole.Count == 1) return whole[0];
        Cell best = Any();
        // Starts at 1 because best is already the first choice; on a tie the earlier one stays.
        for (int i = 1; i < currentChoices; i++)
            if (Any() is var other && brokenTilesController.TileAt(other).state < brokenTilesController.TileAt(best).state) best = other;
        return best;

        Cell Any() => whole[World.Random.Next(1, whole.Count)];
    }
}

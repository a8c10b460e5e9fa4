/*
 * Tests the spike attack game from its grid up to whole matches. The grid tests spawn small node
 * grids and check which nodes each fork cannot reach and how paths run around obstacles. The match
 * tests wait until a fork attacks, put players on chosen nodes and wait for the end of the attack
 * to count lives. nodeMatrix is addressed by row first, with row 0 at the top, and safeNodes by
 * the index of the fork.
 */
using System.Numerics;
using Harrowmint.NPlayers.SpikeAttacks;
using Harrowmint.NPlayers.SpikeAttacks.PathFinder;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.NPlayers.Tests;

public sealed class SpikesTests
{
    [Theory]
    [InlineData(0, 0, 1)] // from the right: shelter lies left of the obstacle
    [InlineData(1, 1, 2)]
    [InlineData(2, 2, 1)]
    [InlineData(3, 1, 0)]
    public void Obstacles_shelter_what_lies_behind_them(int spike, int column, int row)
    {
        // One obstacle in the centre of a three by three grid. Fork 0 comes from the right, 1 from
        // above, 2 from the left and 3 from below, and each leaves just the node on the far side
        // of the centre.
        GridManager grid = Square(new Vector2(1, -1));
        Assert.Equal([grid.nodeMatrix[row][column]], grid.safeNodes[spike]);
    }

    [Fact]
    public void Ways_go_around_obstacles_and_are_told_backwards()
    {
        // Blocks the upper two nodes of the middle column, so the way from corner to corner must
        // go through the bottom row.
        GridManager grid = Square(new(1, 0), new(1, -1));
        List<PathFinderNode> path = PathFinding.FindPath(grid.nodeMatrix[0][0], grid.nodeMatrix[0][2])!;
        // Two steps down, two across and two up make six. The start is not in the list, and the
        // goal comes first.
        Assert.Equal(6, path.Count);
        Assert.Equal(grid.nodeMatrix[0][2], path[0]);
        Assert.DoesNotContain(path, node => !node.walkable);
        // An obstacle as the goal gives null instead of a path.
        Assert.Null(PathFinding.FindPath(grid.nodeMatrix[0][0], grid.nodeMatrix[0][1]));
    }

    [Fact]
    public void Every_other_row_of_hexagons_is_shifted()
    {
        GridManager grid = new() { startPosition = new(0, 1), endPosition = new(1, 0), nodeType = NodeType.Hex, reach = .6f };
        grid.SpawnGrid([new(.4995f, 1)]);
        // Nodes are .4995 apart within a width of 1. The outer rows start at 0 and hold 0, .4995
        // and .999; the middle one starts half a spacing in, at .24975, and a third node at about
        // 1.249 would lie outside.
        Assert.Equal([3, 2, 3], grid.nodeMatrix.Select(row => row.Count));
        Assert.Equal(.24975f, grid.nodeMatrix[1][0].Place.X, 4);
        // With shifted rows one obstacle shelters two nodes from the fork above, where the square
        // grid gives one.
        Assert.Equal(2, grid.safeNodes[1].Count);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void A_fork_takes_a_life_from_whoever_is_not_behind_a_present(bool hides, int lost)
    {
        var table = new MatchTable(SpikesGame.Gioco);
        ControllerSpikeAttacks game = table.Open<ControllerSpikeAttacks>();
        PlayerSpikeAttacks red = game.playerList[0];
        table.Until(() => game.attackingSpike is not null);
        SpikesController fork = game.attackingSpike!;
        // Nodes with an obstacle are not walkable and must be left out, or the player could be put
        // inside one.
        IEnumerable<PathFinderNode> places = hides ? fork.safeNodes : game.gridManager.nodeList.Where(node => node.walkable).Except(fork.safeNodes);
        red.rb.Position = places.First().Place;
        // attackingSpike becomes null when the attack is over, so the lives are final for this
        // round.
        table.Until(() => game.attackingSpike is null);
        Assert.Equal(game.livesPerPlayer - lost, game.GetPlayerScore(Player.RED));
    }

    [Fact]
    public void A_fork_that_takes_the_last_life_of_both_ends_nothing()
    {
        var table = new MatchTable(SpikesGame.Gioco);
        ControllerSpikeAttacks game = table.Open<ControllerSpikeAttacks>();
        table.Until(() => game.attackingSpike is not null);
        // Leaves both with exactly one life, so that the coming hit would be the last for each.
        foreach (PlayerSpikeAttacks player in game.playerList) game.DecreasePlayerScore(player.player, game.livesPerPlayer - 1);
        // The same way from the fork, so that it reaches both in the same step.
        var places = game.gridManager.nodeList.Where(node => node.walkable).Except(game.attackingSpike!.safeNodes).Select(node => node.Place).ToList();
        // Forks 0 and 2 come from the sides, 1 and 3 from above and below.
        bool isFromSide = game.spikes.ToList().IndexOf(game.attackingSpike) % 2 == 0;
        // Nodes with the same x are equally far from a side fork, and those with the same y from
        // the others. Rounding keeps tiny float differences from splitting a group. The largest
        // group is taken, and its first and last nodes keep the two players apart.
        Vector2[] row = places.GroupBy(place => MathF.Round(isFromSide ? place.X : place.Y, 2)).MaxBy(group => group.Count())!.ToArray();
        (game.playerList[0].rb.Position, game.playerList[1].rb.Position) = (row[0], row[^1]);
        table.Until(() => game.playerList.All(player => player.isKnockedOut));
        table.Wait(.1f);
        // Both were knocked out, yet both still have their last life and nobody has won.
        Assert.Equal((false, 1, 1), (game.gameWon, game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
    }

    [Fact]
    public void Nobody_is_safe_from_all_forks()
    {
        foreach (SpikeLayout layout in SpikesTemplate.layouts)
        {
            GridManager grid = new() { startPosition = new(-3, 3), endPosition = new(3, -3), nodeType = NodeType.Square, reach = 1.1f };
            grid.SpawnGrid(layout.obstacles);
            // Fails if a node lies in the safe set of all forks at once, since a player could stay
            // there for the whole match. Obstacle nodes are checked too.
            Assert.DoesNotContain(grid.nodeList, node => grid.safeNodes.All(safe => safe.Contains(node)));
        }
    }

    private static GridManager Square(params Vector2[] obstacles)
    {
        // Gives three by three nodes with a spacing of 1. The reach of 1.1 is more than that but
        // less than the diagonal of about 1.41, so steps go along rows and columns.
        GridManager grid = new() { startPosition = Vector2.Zero, endPosition = new(2, -2), nodeType = NodeType.Square, reach = 1.1f };
        grid.SpawnGrid(obstacles);
        return grid;
    }
}

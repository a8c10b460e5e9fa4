/*
 * Checks the sea battle rules without a screen: where ships may lie, how fleets are dealt, what
 * shots do and how the bot aims. Columns grow to the right and rows downwards; rotation 90 extends
 * a ship down, 180 to the left. DealGrid gives seeded fleets, so failures can be repeated.
 */
using Harrowmint.NPlayers.Battleship;

namespace Doravix.Games.Grid.Tests;

public class SeaBattleTests
{
    /// <summary>
    /// The ship already there covers columns 2 to 4 of row 2. The gap forbids sharing an edge but
    /// not a corner, as at (5,3). Rotation 90 from row 5 would need row 7, below the last row 6.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 2, 1, false)] // beside the other ship
    [InlineData(false, 0, 2, 1, true)]
    [InlineData(true, 0, 5, 3, true)] // corner to corner
    [InlineData(false, 0, 3, 2, false)] // across the other ship
    [InlineData(true, 180, 2, 5, true)] // covers columns 2, 1 and 0
    [InlineData(true, 180, 1, 5, false)]
    [InlineData(true, 270, 8, 2, true)]
    [InlineData(true, 90, 8, 5, false)]
    public void A_ship_lies_inside_and_keeps_its_distance(bool gap, int rotation, int x, int y, bool isValid)
    {
        var grid = new BattleshipGrid(9, 7, gap);
        grid.AddShip(new(3, 0), 0, new(2, 2));

        Assert.Equal(isValid, grid.ValidateShip(Ship.ExtentOf(3, rotation), new(x, y)));
    }

    [Fact]
    public void The_fleet_always_fits()
    {
        for (var seed = 0; seed < 300; seed++)
        {
            var grid = DealGrid(seed);

            // Equal counts show both that no ship was left out and that none overlap.
            Assert.Equal(BattleshipTuning.Fleet.Sum(kind => kind.Size), grid.AllCells.Count(cell => !grid.IsWater(cell)));
        }
    }

    [Fact]
    public void Each_heading_that_fits_is_equally_likely_however_many_places_it_offers()
    {
        var upright = 0;
        for (var seed = 0; seed < 1000; seed++)
        {
            var grid = new BattleshipGrid(9, 2, gapBetweenShips: true);
            if (!FleetPlacement.PlaceShipRandom(grid, new(2, 0), new(seed))!.IsHorizontal) upright++;
        }

        // On 9 by 2 cells a ship of two has 16 level places and 9 upright ones. Choosing evenly
        // among places would give about 360 upright, choosing the heading first about 500.
        Assert.InRange(upright, 430, 570);
    }

    [Fact]
    public void A_ship_sinks_with_its_last_cell_and_a_cell_is_shot_once()
    {
        var grid = new BattleshipGrid(9, 7, gapBetweenShips: true);
        grid.AddShip(new(2, 0), 90, new(4, 4));

        // The ship covers (4,4) and (4,5), so the next cell down is water.
        Assert.Equal(ShotResult.Hit, grid.Shoot(new(4, 5)));
        Assert.Equal(ShotResult.Miss, grid.Shoot(new(4, 6)));
        Assert.False(grid.IsFleetDestroyed);
        Assert.Equal(ShotResult.Sunk, grid.Shoot(new(4, 4)));
        Assert.True(grid.IsFleetDestroyed);
        Assert.Throws<InvalidOperationException>(() => grid.Shoot(new(4, 4)));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void An_easy_bot_aims_by_its_strength_after_the_first_shot(float strength, bool hits)
    {
        for (var seed = 0; seed < 20; seed++)
        {
            var grid = DealGrid(seed);
            var bot = new BattleshipBot(followsHits: false, new(seed));
            // The first shot may hit or miss; strength decides from the second on.
            grid.Shoot(bot.ChooseTarget(grid, strength));
            for (var shot = 0; shot < 10; shot++)
            {
                Assert.Equal(hits, grid.Shoot(bot.ChooseTarget(grid, strength)) != ShotResult.Miss);
            }
        }
    }

    [Fact]
    public void A_bot_that_follows_its_hits_overshoots_the_ship_and_returns_to_its_other_end()
    {
        var grid = new BattleshipGrid(9, 1, gapBetweenShips: true);
        var ship = grid.AddShip(new(4, 0), 0, new(3, 0));
        var bot = new BattleshipBot(followsHits: true, new(1));
        Shoot(new(5, 0));

        var shots = new List<int>();
        while (!ship.IsDestroyed) shots.Add(Shoot(bot.ChooseTarget(grid, strength: 1)));

        // The ship covers 3 to 6 and was hit at 5. Going right, the bot hits 6, misses at 7 and
        // returns for 4 and 3; going left, it hits 4 and 3, misses at 2 and returns for 6.
        Assert.Contains(string.Join(' ', shots), (string[])["6 7 4 3", "4 3 2 6"]);

        int Shoot(GridVector cell)
        {
            // The bot learns results only through Remember, so each shot must be reported,
            // including the opening one.
            bot.Remember(cell, grid.Shoot(cell));
            return cell.X;
        }
    }

    private static BattleshipGrid DealGrid(int seed)
    {
        var grid = new BattleshipGrid(BattleshipTuning.Columns, BattleshipTuning.Rows, BattleshipTuning.GapBetweenShips);
        FleetPlacement.DealFleet(grid, BattleshipTuning.Fleet, new(seed));
        return grid;
    }
}

/*
 * Checks how FleetEditor places boats that are lifted, carried, dropped, turned, tapped into place
 * or dealt. Boats start at a pivot far off the water, and Move goes through the three steps of a
 * finger in their order. Placed is null while a boat has no valid position and otherwise holds its
 * cells.
 */
using System.Numerics;
using Harrowmint.NPlayers.Battleship;

namespace Doravix.Games.Grid.Tests;

/// <summary>Laying out a fleet: what happens to boats that are moved, turned and let go.</summary>
public class FleetEditorTests
{
    private readonly FleetEditor fleet = new(
        new(BattleshipTuning.Columns, BattleshipTuning.Rows, BattleshipTuning.GapBetweenShips),
        [.. BattleshipTuning.Fleet.Select(kind => new PlacementShip(kind, new(0, 20)))]);

    private PlacementShip Long => fleet.Ships[0];
    private PlacementShip Middle => fleet.Ships[1];

    [Fact]
    public void A_boat_over_another_waits_there_and_places_itself_when_that_one_leaves()
    {
        Move(Long, new(3, 3));
        // The boats lie in neighbouring rows and do not overlap, so it is the gap between ships
        // that keeps this one waiting.
        Move(Middle, new(3, 4));
        Assert.NotNull(Long.Placed);
        Assert.Null(Middle.Placed);

        Move(Long, new(3, 0));

        Assert.Equal([new(2, 4), new(3, 4), new(4, 4)], Middle.Placed!.Cells);
    }

    [Theory]
    [InlineData(3, 6)]
    [InlineData(3, 0)]
    [InlineData(8, 3)]
    [InlineData(0, 3)]
    public void A_boat_that_is_turned_at_an_edge_slides_back_onto_the_water(int x, int y)
    {
        Move(Long, new(x, y));
        for (var turn = 1; turn <= 4; turn++)
        {
            fleet.Rotate(Long);
            // Placed is set after every turn, so the boat was shifted onto the water. Odd turns
            // leave it upright, even ones level.
            Assert.Equal(turn % 2 == 0, Long.Placed!.IsHorizontal);
        }
    }

    [Fact]
    public void A_boat_let_go_beside_the_water_returns_and_one_that_was_over_it_stays()
    {
        Move(Long, new(4, 15));
        Assert.False(Long.IsInside);
        Assert.Equal(new(0, 20), Long.Pivot);

        fleet.Lift(Long);
        fleet.Carry(Long, new(4, 3));
        // The target is the same as before, but the boat has been over the water by now. It is
        // kept at the nearest edge, row 6, instead of going home.
        fleet.Carry(Long, new(4, 15));
        fleet.Drop(Long);

        Assert.Equal(6, Long.Placed!.Cells[0].Y);
    }

    [Fact]
    public void A_tap_lays_the_next_boat_where_there_is_room_nearby()
    {
        Move(Middle, new(6, 3));

        // To the right it would touch the other one.
        Assert.True(fleet.PlaceInCell(new(3, 3)));
        // The middle boat covers columns 5 to 7, so column 4 must stay free. Four cells that
        // include column 3 then fit only from 0 to 3.
        Assert.Equal([new(0, 3), new(1, 3), new(2, 3), new(3, 3)], Long.Placed!.Cells);
        Assert.False(fleet.PlaceInCell(new(6, 3)));
    }

    [Fact]
    public void The_rest_is_always_dealt_even_if_boats_placed_by_hand_left_no_room()
    {
        for (var seed = 0; seed < 100; seed++)
        {
            var random = new Random(seed);
            fleet.Clear();
            foreach (var ship in fleet.Ships.Skip(2)) Move(ship, new(random.Next(9), random.Next(7)));
            // The limit of ten keeps a deal that never completes from hanging the test.
            for (var i = 0; i < 10 && !fleet.IsComplete; i++) fleet.DealNext(random);

            Assert.True(fleet.IsComplete);
            // Overlapping boats would share cells and make the distinct count smaller than the sum
            // of sizes.
            Assert.Equal(BattleshipTuning.Fleet.Sum(kind => kind.Size), fleet.Ships.SelectMany(ship => ship.Cells).Distinct().Count());
        }
    }

    private void Move(PlacementShip ship, Vector2 place)
    {
        fleet.Lift(ship);
        fleet.Carry(ship, place);
        fleet.Drop(ship);
    }
}

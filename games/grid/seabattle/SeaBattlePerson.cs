/*
 * Plays one seat of the sea battle through the buttons and cells that are on the table. Act does
 * at most one thing a time, chosen from the state of the match: it opens a closed curtain, has a
 * fleet dealt and confirms it, or fires at the other side's basin. Created has to find the
 * controller first, since Act reads it at once.
 */
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>Has the fleet dealt, fires anywhere, and finishes what was hit.</summary>
internal sealed class SeaBattlePerson : ScriptedPerson
{
    private ControllerBattleship game = null!;
    /// <summary>
    /// Chance, drawn once for each person, that a shot follows up a burning ship; at .7 about three
    /// shots in ten go to any free cell although a target is near.
    /// </summary>
    private float attention;

    protected override (float Low, float High) Pace => (.35f, .8f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerBattleship>();
        attention = Random.Between(.6f, 1);
    }

    protected override void Act()
    {
        if (game.turns.Current != Player || game.gameWon) return;
        if (game.curtain.IsClosed) Press(game.curtain.Button);
        else if (game.Match is null) Press(game.desks[Player].Ok.IsOn ? game.desks[Player].Ok : game.desks[Player].Random);
        else if (game.turns.IsOpen) Tap(game.celle.InWorld((Player.Invert(), Target(game.Match.GridUnderFire))));
    }

    private GridVector Target(BattleshipGrid grid)
    {
        GridVector[] free = [.. grid.AllCells.Where(cell => !grid.HasBeenHit(cell))];
        GridVector[] near = [.. free.Where(cell => GridVector.Ways.Any(way => IsBurning(grid, cell + way)))];
        // In line with two hits is better than beside one.
        GridVector[] line = [.. near.Where(cell => GridVector.Ways.Any(way => IsBurning(grid, cell + way) && IsBurning(grid, cell + way + way)))];
        // With nothing burning, near is empty and any free cell will do; near is never empty where
        // line is not, as line is picked from it.
        return Random.Element(near.Length == 0 || Random.NextSingle() > attention ? free : line.Length > 0 ? line : near);
    }

    /// <summary>
    /// True for a hit cell whose ship is still afloat, so misses and sunk ships draw no further
    /// shots. IsInside comes first because a step from an edge cell leaves the grid.
    /// </summary>
    private static bool IsBurning(BattleshipGrid grid, GridVector cell) =>
        grid.IsInside(cell) && grid.HasBeenHit(cell) && grid.FindShipWithCell(cell) is { IsDestroyed: false };

    private void Press(TableButton button)
    {
        if (button.IsOn && button.GameObject.IsActive) Tap(button.Transform.Position2);
    }
}

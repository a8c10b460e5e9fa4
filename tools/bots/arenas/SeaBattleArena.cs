/*
 * Plays sea battle on two randomly dealt grids until the match is over, then compares the scores.
 * CreateGunner turns each side's setup into a function that fires one shot, so the loop in Play
 * needs no knowledge of who is a bot. A bot's gunner keeps its bot for the whole match and reports
 * each result back to it, while the simple player reads everything from the grid.
 */
using Harrowmint.NPlayers.Battleship;

namespace Doravix.Bots.Arenas;

public sealed class SeaBattleArena : IArena
{

    public string Name => "seabattle";

    public bool RedAlwaysOpens => true;

    public MatchResult Play(MatchSetup setup)
    {
        var match = new BattleshipMatch(DealGrid(setup.Random), DealGrid(setup.Random), setup.Opening);
        var red = CreateGunner(setup, Player.RED);
        var blue = CreateGunner(setup, Player.BLUE);
        var moves = 0;
        while (!match.IsOver)
        {
            var result = match.CurrentPlayer == Player.RED ? red(match) : blue(match);
            // Only a miss passes the turn, so whoever hits shoots again. The count is therefore of
            // shots, not of turns.
            if (result == ShotResult.Miss) match.ChangeTurn();
            moves++;
        }

        return MatchResult.ByPoints(match.ScoreOf(Player.RED), match.ScoreOf(Player.BLUE), moves);
    }

    private static BattleshipGrid DealGrid(Random random)
    {
        var grid = new BattleshipGrid(BattleshipTuning.Columns, BattleshipTuning.Rows, BattleshipTuning.GapBetweenShips);
        FleetPlacement.DealFleet(grid, BattleshipTuning.Fleet, random);
        return grid;
    }

    private static Func<BattleshipMatch, ShotResult> CreateGunner(MatchSetup setup, Player player)
    {
        if (setup[player].Level is not { } level) return match => match.Shoot(ChooseSimply(match.GridUnderFire, setup.Random));

        var bot = new BattleshipBot(followsHits: level != Difficulty.Easy, setup.Random);
        var strength = new LevelStrength(level, BattleshipTuning.StrengthInterval(level), setup.Random);
        return match =>
        {
            // Positive when the other side is ahead: 5 points against the bot's own 3 give 2.
            var lead = match.ScoreOf(player.Invert()) - match.ScoreOf(player);
            var cell = setup.Clock.Measure(() => bot.ChooseTarget(match.GridUnderFire, strength.Get(lead)));
            var result = match.Shoot(cell);
            // The bot learns its result only here, so leaving this out would keep its next choice
            // from using the shot.
            bot.Remember(cell, result);
            return result;
        };
    }

    /// <summary>Shoots around a damaged ship, along it once its heading shows, else anywhere but beside a sunk one.</summary>
    private static GridVector ChooseSimply(BattleshipGrid grid, Random random)
    {
        GridVector[] open = [.. grid.AllCells.Where(cell => !grid.HasBeenHit(cell))];
        GridVector[] beside = [.. open.Where(cell => GridVector.Ways.Any(step => IsDamaged(grid, cell + step)))];
        // Two damaged cells in a row in one direction show the heading. With hits on columns 3 and
        // 4 of a row, columns 2 and 5 qualify if still open.
        GridVector[] along = [.. beside.Where(cell => GridVector.Ways.Any(step =>
            IsDamaged(grid, cell + step) && IsDamaged(grid, cell + step + step)))];
        GridVector[] likely = [.. open.Where(cell => !GridVector.Ways.Any(step => IsSunk(grid, cell + step)))];
        // The order is the priority, and open comes last as the fallback. It must not be empty
        // itself, or First throws.
        return random.Element(new[] { along, beside, likely, open }.First(cells => cells.Length > 0));
    }

    /// <summary>
    /// IsInside goes first because the neighbours of an edge cell may lie off the grid.
    /// </summary>
    private static bool IsDamaged(BattleshipGrid grid, GridVector cell) =>
        grid.IsInside(cell) && grid.HasBeenHit(cell) && grid.FindShipWithCell(cell) is { IsDestroyed: false };

    private static bool IsSunk(BattleshipGrid grid, GridVector cell) =>
        grid.IsInside(cell) && grid.FindShipWithCell(cell) is { IsDestroyed: true };
}

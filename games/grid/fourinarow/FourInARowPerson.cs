/*
 * Plays by tapping columns as a person would: it completes its own line if it can, else it may
 * block the other's, else it picks a column near the middle. Trial drops are made on a copy of the
 * controller's board.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.FourInARow;

/// <summary>Sees its own four at once, and the other's when it pays attention; likes the middle.</summary>
internal sealed class FourInARowPerson : ScriptedPerson
{
    private ControllerFourInARow game = null!;
    private float attention;

    protected override (float Low, float High) Pace => (.8f, 1.8f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerFourInARow>();
        // Chance of noticing the other side's threat, drawn once and kept: at least .55 on every
        // turn.
        attention = Random.Between(.55f, 1);
    }

    protected override void Act()
    {
        if (!game.turns.IsOpen || game.turns.Current != Player) return;
        int[] free = [.. game.columnPlaces.All.Where(game.Board.ColumnFree)];
        int? column = Completes(free, Player);
        if (column is null && Random.NextSingle() < attention) column = Completes(free, Player.Invert());
        // The mean of two draws favours the middle: with seven free columns, index 3 comes up 13
        // times in 49 and index 0 only 3 times.
        Tap(game.columnPlaces.InWorld(column ?? free[(Random.Next(free.Length) + Random.Next(free.Length)) / 2]));
    }

    /// <summary>
    /// Tries each column and takes the coin back. The columns must be free: a refused drop would
    /// make RemoveTopCoin take away a coin that was there before.
    /// </summary>
    private int? Completes(int[] free, Player player)
    {
        FourInARowBoard board = game.Board.Copy();
        foreach (int column in free)
        {
            board.DropCoin((int)player, column);
            if (board.Winner is not null) return column;
            board.RemoveTopCoin(column);
        }
        return null;
    }
}

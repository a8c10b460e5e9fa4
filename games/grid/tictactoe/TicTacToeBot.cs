namespace Harrowmint.NPlayers.Tris;

/// <summary>Plays noughts. The stronger it is, the more often it sees what lies on the board.</summary>
public static class TicTacToeBot
{
    /// <param name="strength">From 0, which plays anywhere, to 1, which never misses a line.</param>
    public static int Choose(TicTacToeGrid grid, float strength, Random random)
    {
        if (grid.Filled <= 1 && grid[TicTacToeGrid.Center] == TipoTris.VUOTO) return TicTacToeGrid.Center;
        if (random.NextSingle() < strength)
        {
            if (grid.CellThatCompletes(TipoTris.O) is >= 0 and var wins) return wins;
            if (grid.CellThatCompletes(TipoTris.X) is >= 0 and var blocks) return blocks;
        }
        return grid.RandomEmptyCell(random);
    }
}

/*
 * Names three cells by their index and reads their marks from the grid that is passed in, keeping
 * none itself.
 */
namespace Harrowmint.NPlayers.Tris;

/// <summary>Three cells in a line.</summary>
public readonly record struct Tripletta(int First, int Middle, int Last)
{
    public bool Contains(int cell) => cell == First || cell == Middle || cell == Last;
    /// <summary>
    /// For X, empty, X this gives 2 for X, and Empty then names the cell that completes the line.
    /// </summary>
    public int Count(TicTacToeGrid grid, TipoTris mark) => (grid[First] == mark ? 1 : 0) + (grid[Middle] == mark ? 1 : 0) + (grid[Last] == mark ? 1 : 0);

    /// <summary>The first empty cell, or -1.</summary>
    public int Empty(TicTacToeGrid grid) =>
        grid[First] == TipoTris.VUOTO ? First : grid[Middle] == TipoTris.VUOTO ? Middle : grid[Last] == TipoTris.VUOTO ? Last : -1;
}

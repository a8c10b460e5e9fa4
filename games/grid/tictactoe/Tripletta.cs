namespace Harrowmint.NPlayers.Tris;

/// <summary>Three cells in a line.</summary>
public readonly record struct Tripletta(int First, int Middle, int Last)
{
    public bool Contains(int cell) => cell == First || cell == Middle || cell == Last;
    public int Count(TicTacToeGrid griglia, TipoTris tipo) => (griglia[First] == tipo ? 1 : 0) + (griglia[Middle] == tipo ? 1 : 0) + (griglia[Last] == tipo ? 1 : 0);

    /// <summary>The first empty cell, or -1.</summary>
    public int Empty(TicTacToeGrid griglia) =>
        griglia[First] == TipoTris.VUOTO ? First : griglia[Middle] == TipoTris.VUOTO ? Middle : griglia[Last] == TipoTris.VUOTO ? Last : -1;
}

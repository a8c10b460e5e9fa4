namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>What a search knows about a tile.</summary>
internal struct BrokenTilesNode
{
    public const int Straight = 10, Diagonal = 14;

    /// <summary>The cost from the start, and the tiles that are left to the target.</summary>
    public int G, H;
    public bool IsOpen, IsClosed;
    public Cell Parent;

    public readonly int F => G + H;
    public static int GetAGValue(int g, Cell direction) => g + (direction.Column != 0 && direction.Row != 0 ? Diagonal : Straight);

    public void SetPathData(Cell own, Cell parent, int g, Cell target) =>
        (G, H, Parent, IsOpen) = (g, Math.Abs(own.Row - target.Row) + Math.Abs(own.Column - target.Column), parent, true);
}

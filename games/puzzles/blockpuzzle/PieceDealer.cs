namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>Draws the next pieces at random.</summary>
/// <param name="easyShare">Share of easy shapes.</param>
/// <param name="mediumThreshold">
/// In a set of three, the share of easy and medium shapes together; for a single piece, the share of medium ones alone.
/// </param>
public sealed class PieceDealer(float easyShare, float mediumThreshold, Random random)
{
    /// <summary>Pieces that wait below the board.</summary>
    public const int SetSize = 3;

    /// <summary>A whole new set.</summary>
    public List<Piece> CreatePieces() => [.. Enumerable.Range(0, SetSize).Select(_ => Draw(mediumThreshold))];

    /// <summary>A replacement for one piece. It is hard less often than a piece of a set.</summary>
    public Piece CreatePiece() => Draw(easyShare + mediumThreshold);

    private Piece Draw(float mediumLimit)
    {
        float chance = random.NextSingle();
        IReadOnlyList<Piece> pool = chance <= easyShare ? PieceShapes.easy : chance <= mediumLimit ? PieceShapes.medium : PieceShapes.hard;
        return pool[random.Next(pool.Count)].Mirror(random.Next(2) == 0, random.Next(2) == 0);
    }
}

namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>What the placement of the pieces does not tell: the castlings still allowed and the pawn that can be taken in passing.</summary>
public readonly record struct CastlingAndEnPassantRights(byte CastlingRights, sbyte EnPassantSquare)
{
    public const byte CastleBlackKingSideMask = 1;
    public const byte CastleBlackQueenSideMask = 2;
    public const byte CastleWhiteKingSideMask = 4;
    public const byte CastleWhiteQueenSideMask = 8;
    public const byte AllCastlingsMask = 15;

    /// <summary>The rights at the start of a match.</summary>
    public static readonly CastlingAndEnPassantRights Initial = new(AllCastlingsMask, Constants.InvalidEnPassantSquare);

    /// <summary>The square that a pawn has just passed over, as a set of squares; empty when there is none.</summary>
    public ulong EnPassantTarget => EnPassantSquare == Constants.InvalidEnPassantSquare ? 0 : 1UL << EnPassantSquare;

    public bool CanCastle(byte mask) => (CastlingRights & mask) != 0;
}

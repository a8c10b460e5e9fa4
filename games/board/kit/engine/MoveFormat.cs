namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>
/// A move in 16 bits: from-square, to-square (6 bits each) and 4 bits of flags. The move 0 stands for no move.
/// </summary>
public static class MoveFormat
{
    public const int KingSideCastleFlags = 2;
    public const int QueenSideCastleFlags = 3;
    public const int CaptureFlag = 4;
    public const int EnPassantFlags = 5;
    public const int PromotionFlag = 8;

    private const int FlagsMask = 15;

    public static ushort Compose(int fromSquare, int toSquare, int flags) => (ushort)(fromSquare << 10 | toSquare << 4 | flags);

    public static int GetFromSquare(ushort move) => move >> 10;

    public static int GetToSquare(ushort move) => move >> 4 & 63;

    public static bool IsCapture(ushort move) => (move & CaptureFlag) != 0;

    public static bool IsPromo(ushort move) => (move & PromotionFlag) != 0;

    public static bool IsEnPassant(ushort move) => (move & EnPassantFlags) == EnPassantFlags;

    public static bool IsKingSideCastle(ushort move) => (move & FlagsMask) == KingSideCastleFlags;

    public static bool IsQueenSideCastle(ushort move) => (move & FlagsMask) == QueenSideCastleFlags;

    /// <summary>The move as "e2e4", or "e7e8q" for a promotion.</summary>
    public static string ConvertToAlgebraicNotation(ushort move) =>
        Constants.IntegerIndexToAlgebraic[GetFromSquare(move)] + Constants.IntegerIndexToAlgebraic[GetToSquare(move)] + (IsPromo(move) ? "q" : "");
}

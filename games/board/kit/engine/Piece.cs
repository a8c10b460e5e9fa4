namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>A kind of piece of one side: positive numbers are White's, negative ones Black's.</summary>
public readonly record struct Piece(sbyte Number)
{
    public const sbyte KingNumber = 1;
    public const sbyte QueenNumber = 2;
    public const sbyte RookNumber = 3;
    public const sbyte BishopNumber = 4;
    public const sbyte KnightNumber = 5;
    public const sbyte PawnNumber = 6;

    /// <summary>Slots in a table that is looked up by <see cref="Index"/>.</summary>
    public const int IndexCount = 13;

    public static readonly Piece None = new(0);
    public static readonly Piece BlackPawn = new(-PawnNumber);
    public static readonly Piece BlackKnight = new(-KnightNumber);
    public static readonly Piece BlackBishop = new(-BishopNumber);
    public static readonly Piece BlackRook = new(-RookNumber);
    public static readonly Piece BlackQueen = new(-QueenNumber);
    public static readonly Piece BlackKing = new(-KingNumber);
    public static readonly Piece WhiteKing = new(KingNumber);
    public static readonly Piece WhiteQueen = new(QueenNumber);
    public static readonly Piece WhiteRook = new(RookNumber);
    public static readonly Piece WhiteBishop = new(BishopNumber);
    public static readonly Piece WhiteKnight = new(KnightNumber);
    public static readonly Piece WhitePawn = new(PawnNumber);

    private const string Letters = "pnbrqk.KQRBNP";

    /// <summary>The kind of piece without its side.</summary>
    public int Kind => Math.Abs((int)Number);

    public int Index => Number + 6;

    /// <summary>The first of this piece's 64 hash keys.</summary>
    public int ZobristStartingIndex => 64 * (Number < 0 ? Index : 12 - Number);

    /// <summary>The piece's letter in a position text; White's are capitals.</summary>
    public char Letter => Letters[Index];

    public static Piece Of(int side, int kind) => new((sbyte)(side * kind));

    /// <summary>The piece with a letter of a position text, or <see cref="None"/>.</summary>
    public static Piece FromLetter(char letter) => new((sbyte)(letter == '.' || Letters.IndexOf(letter) < 0 ? 0 : Letters.IndexOf(letter) - 6));

    public bool IsOnSide(int side) => Number * side > 0;
}

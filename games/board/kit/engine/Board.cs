using System.Numerics;
using System.Runtime.InteropServices;

namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>
/// A chess position that knows the rules. Squares are numbered file + 8 * rank, so a1 is 0 and h8 is 63,
/// and a bitboard is a set of squares. One thread at a time may use a board.
/// </summary>
public sealed partial class Board
{
    private static readonly sbyte[] backRank =
    [
        Piece.RookNumber, Piece.KnightNumber, Piece.BishopNumber, Piece.QueenNumber,
        Piece.KingNumber, Piece.BishopNumber, Piece.KnightNumber, Piece.RookNumber,
    ];

    // The same keys on every board and in every run, so that a search finds the same move again.
    private static readonly ulong[] zobristKeys = DrawZobristKeys();

    private readonly Piece[] squareToPiece = new Piece[Constants.SquareCount];
    private readonly ulong[] pieceToBitboard = new ulong[Piece.IndexCount];
    private CastlingAndEnPassantRights castlingAndEnPassant = CastlingAndEnPassantRights.Initial;

    /// <summary>A board with the initial position, White to move.</summary>
    public Board()
    {
        for (int file = 0; file < 8; file++)
        {
            Place(Piece.Of(Side.White, backRank[file]), file);
            Place(Piece.WhitePawn, file + 8);
            Place(Piece.BlackPawn, file + 48);
            Place(Piece.Of(Side.Black, backRank[file]), file + 56);
        }

        ZobristHash ^= CastlingKeys(castlingAndEnPassant.CastlingRights);
    }

    public Board(BoardState state)
        : this() => RestoreState(state);

    /// <summary>Told of moved, captured and promoted pieces while <see cref="fireEvents"/> is set.</summary>
    public EventHandler? eventHandler { get; set; }

    public bool fireEvents { get; set; }

    /// <summary>1 for White, -1 for Black.</summary>
    public int sideToMove { get; set; } = Side.White;

    /// <summary>Tells positions apart.</summary>
    public ulong ZobristHash { get; private set; }

    private ulong AllPieces => GetBoardForSide(Side.White) | GetBoardForSide(Side.Black);

    public int CountPieces() => BitOperations.PopCount(AllPieces);

    public Piece PieceOn(int square) => squareToPiece[square];

    /// <summary>The squares of every piece of this kind and side.</summary>
    public ulong SquaresOf(Piece piece) => pieceToBitboard[piece.Index];

    /// <summary>The squares of every piece of a side.</summary>
    public ulong GetBoardForSide(int side)
    {
        ReadOnlySpan<ulong> pieces = pieceToBitboard.AsSpan(side == Side.Black ? 0 : 7, 6);
        return pieces[0] | pieces[1] | pieces[2] | pieces[3] | pieces[4] | pieces[5];
    }

    public BoardState GetBoardState() =>
        new([.. squareToPiece], [.. pieceToBitboard], castlingAndEnPassant, sideToMove, ZobristHash);

    public void RestoreState(BoardState state)
    {
        state.CurrentBoardPosition.CopyTo(squareToPiece, 0);
        state.PieceToBitboard.CopyTo(pieceToBitboard, 0);
        castlingAndEnPassant = state.CastlingAndEnPassant;
        sideToMove = state.SideToMove;
        ZobristHash = state.ZobristHash;
    }

    public override string ToString() => PositionText.Write(this);

    private static ulong[] DrawZobristKeys()
    {
        const int Seed = 1;
        ulong[] keys = new ulong[Constants.ZobristKeyCount];
        new Random(Seed).NextBytes(MemoryMarshal.AsBytes(keys.AsSpan()));
        return keys;
    }

    private void Place(Piece piece, int square)
    {
        squareToPiece[square] = piece;
        Toggle(piece, square);
    }

    private void Remove(Piece piece, int square)
    {
        squareToPiece[square] = Piece.None;
        Toggle(piece, square);
    }

    private void Toggle(Piece piece, int square)
    {
        pieceToBitboard[piece.Index] ^= 1UL << square;
        ZobristHash ^= zobristKeys[piece.ZobristStartingIndex + square];
    }

    private ulong CastlingKeys(int rights)
    {
        ulong keys = 0;
        for (int i = 0; i < 4; i++)
            if ((rights & 1 << i) != 0)
                keys ^= zobristKeys[Constants.ZobristCastlingStartingIndex + i];
        return keys;
    }

    private ulong EnPassantKey(int square) =>
        square == Constants.InvalidEnPassantSquare ? 0 : zobristKeys[Constants.ZobristEnPassantStartingIndex + square % 8];
}

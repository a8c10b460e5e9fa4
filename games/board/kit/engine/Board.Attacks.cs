/*
 * Works out where pieces can go and which squares a side attacks, by combining the precomputed
 * sets of AttackTables with the occupied squares of the current position. Sliding pieces take a
 * whole ray and cut it off behind the first blocker; the rook, bishop and queen sets are unions of
 * such rays. Attack tests look outwards from the target square through the same tables, and
 * castling and check detection rest on them. Nothing here changes the board.
 */
using System.Numerics;
using Rights = Harrowmint.Doravix.Chess2.Engine.CastlingAndEnPassantRights;

namespace Harrowmint.Doravix.Chess2.Engine;

public sealed partial class Board
{
    /// <summary>
    /// Where a single push from the pawn's first rank lands: squares 16 to 23 for White, and 40 to
    /// 47 in Rank6 for Black.
    /// </summary>
    private const ulong Rank3 = 0xFFUL << 16;
    private const ulong Rank6 = 0xFFUL << 40;

    /// <summary>
    /// The squares that a piece may go to, castling included, were it not for the safety of its king.
    /// Squares of <paramref name="ownBoard"/> are left out.
    /// </summary>
    public ulong GetValidMovesForPiece(Piece piece, int square, ulong ownBoard) => piece.Kind switch
    {
        Piece.KingNumber => (AttackTables.King[square] | GetCastlingSpots(square)) & ~ownBoard,
        Piece.QueenNumber => GetQueenAttacks(AllPieces, square) & ~ownBoard,
        Piece.RookNumber => GetRookAttacks(AllPieces, square) & ~ownBoard,
        Piece.BishopNumber => GetBishopAttacks(AllPieces, square) & ~ownBoard,
        Piece.KnightNumber => AttackTables.Knight[square] & ~ownBoard,
        Piece.PawnNumber => piece == Piece.WhitePawn ? GetValidMovesForWhitePawn(square) : GetValidMovesForBlackPawn(square),
        _ => throw new ArgumentException("Invalid piece.", nameof(piece)),
    };

    /// <summary>Whether a side attacks a square that is empty or holds a piece of the other side.</summary>
    public bool IsAttacked(int square, int attackingSide)
    {
        // What a piece on this square would reach, a piece of the same kind reaches it from.
        ulong[] pawnSources = attackingSide == Side.White ? AttackTables.BlackPawn : AttackTables.WhitePawn;
        // Reads the tables directly instead of calling GetValidMovesForPiece, whose king moves
        // include castling, which asks IsAttacked again and could recurse.
        if ((pawnSources[square] & SquaresOf(attackingSide, Piece.PawnNumber)) != 0
            || (AttackTables.Knight[square] & SquaresOf(attackingSide, Piece.KnightNumber)) != 0
            || (AttackTables.King[square] & SquaresOf(attackingSide, Piece.KingNumber)) != 0)
            return true;

        // A queen attacks along both kinds of line, so she counts among the straight and the
        // diagonal attackers.
        ulong queens = SquaresOf(attackingSide, Piece.QueenNumber);
        ulong straight = queens | SquaresOf(attackingSide, Piece.RookNumber);
        ulong diagonal = queens | SquaresOf(attackingSide, Piece.BishopNumber);
        ulong occupied = AllPieces;
        // The rays are worked out only if the side has a piece that could use them. They end at
        // the first piece met, so an attacker behind another piece is not found.
        return straight != 0 && (GetRookAttacks(occupied, square) & straight) != 0
            || diagonal != 0 && (GetBishopAttacks(occupied, square) & diagonal) != 0;
    }

    /// <summary>Whether the king of a side is attacked; never for a side without a king.</summary>
    public bool IsInCheck(int sideToCheck)
    {
        ulong king = SquaresOf(sideToCheck, Piece.KingNumber);
        // Without a king the trailing zero count would be 64, which lies outside the tables, so
        // the empty set is tested first.
        return king != 0 && IsAttacked(BitOperations.TrailingZeroCount(king), -sideToCheck);
    }

    /// <summary>
    /// For directions in which square numbers grow, so the nearest blocker is the lowest bit. XOR
    /// with the blocker's own ray removes what lies behind it and keeps the blocker, whichever side
    /// it is on. A rook on a1 with a piece on a4 (24) going north: a2 to a8 without a5 to a8 leaves
    /// a2, a3 and a4.
    /// </summary>
    private static ulong GetPositiveRayAttacks(ulong occupiedBitboard, int rayDirection, int square)
    {
        ulong ray = AttackTables.Rays[rayDirection * 64 + square], blockers = occupiedBitboard & ray;
        return blockers == 0 ? ray : ray ^ AttackTables.Rays[rayDirection * 64 + BitOperations.TrailingZeroCount(blockers)];
    }

    /// <summary>
    /// The mirror case: square numbers fall along the ray, so the nearest blocker is the highest
    /// bit, which Log2 finds.
    /// </summary>
    private static ulong GetNegativeRayAttacks(ulong occupiedBitboard, int rayDirection, int square)
    {
        ulong ray = AttackTables.Rays[rayDirection * 64 + square], blockers = occupiedBitboard & ray;
        return blockers == 0 ? ray : ray ^ AttackTables.Rays[rayDirection * 64 + BitOperations.Log2(blockers)];
    }

    private static ulong GetRookAttacks(ulong occupiedBitboard, int square) =>
        GetPositiveRayAttacks(occupiedBitboard, RayDirection.North, square)
        | GetNegativeRayAttacks(occupiedBitboard, RayDirection.South, square)
        | GetPositiveRayAttacks(occupiedBitboard, RayDirection.East, square)
        | GetNegativeRayAttacks(occupiedBitboard, RayDirection.West, square);

    /// <summary>
    /// North-west adds 7 to the square number at each step and south-east subtracts 7, which
    /// decides the helper that each one needs.
    /// </summary>
    private static ulong GetBishopAttacks(ulong occupiedBitboard, int square) =>
        GetPositiveRayAttacks(occupiedBitboard, RayDirection.NorthEast, square)
        | GetNegativeRayAttacks(occupiedBitboard, RayDirection.SouthWest, square)
        | GetPositiveRayAttacks(occupiedBitboard, RayDirection.NorthWest, square)
        | GetNegativeRayAttacks(occupiedBitboard, RayDirection.SouthEast, square);

    private static ulong GetQueenAttacks(ulong occupiedBitboard, int square) =>
        GetRookAttacks(occupiedBitboard, square) | GetBishopAttacks(occupiedBitboard, square);

    private ulong GetValidMovesForWhitePawn(int square)
    {
        // Shifts bind looser than + but tighter than &, so this is the square ahead if it is
        // empty. The pawn must not stand on the last rank, because shift counts are taken modulo
        // 64.
        ulong empty = ~AllPieces, push = 1UL << square + 8 & empty;
        // A double step needs a single push that landed on rank 3, so both squares have to be
        // empty: from e2 (12) over e3 (20) to e4 (28). Diagonal steps count only onto an enemy
        // piece or the en passant square.
        return push
            | (push & Rank3) << 8 & empty
            | AttackTables.WhitePawn[square] & (GetBoardForSide(Side.Black) | castlingAndEnPassant.EnPassantTarget);
    }

    private ulong GetValidMovesForBlackPawn(int square)
    {
        ulong empty = ~AllPieces, push = 1UL << square - 8 & empty;
        return push
            | (push & Rank6) >> 8 & empty
            | AttackTables.BlackPawn[square] & (GetBoardForSide(Side.White) | castlingAndEnPassant.EnPassantTarget);
    }

    /// <summary>
    /// Where a king on its first square may castle to. The rights stand for the unmoved king and rook.
    /// </summary>
    private ulong GetCastlingSpots(int square) => square switch
    {
        E1 => CastlingSpots(E1, Side.White, Rights.CastleWhiteKingSideMask, Rights.CastleWhiteQueenSideMask),
        E8 => CastlingSpots(E8, Side.Black, Rights.CastleBlackKingSideMask, Rights.CastleBlackQueenSideMask),
        _ => 0,
    };

    /// <summary>
    /// MakeMove tests just the square where the king ends up, so the squares that he leaves and
    /// crosses have to be tested here.
    /// </summary>
    private ulong CastlingSpots(int king, int side, byte kingSideMask, byte queenSideMask)
    {
        ulong spots = 0, occupied = AllPieces;
        if (castlingAndEnPassant.CanCastle(kingSideMask)
            && (occupied & 3UL << king + 1) == 0
            && !IsAttacked(king, -side) && !IsAttacked(king + 1, -side) && !IsAttacked(king + 2, -side))
            spots |= 1UL << king + 2;
        // Three squares between king and rook must be empty, but only the two on the king's path
        // must be free of attack. For White, 7 << 1 covers b1, c1 and d1, and b1 may be attacked.
        if (castlingAndEnPassant.CanCastle(queenSideMask)
            && (occupied & 7UL << king - 3) == 0
            && !IsAttacked(king, -side) && !IsAttacked(king - 1, -side) && !IsAttacked(king - 2, -side))
            spots |= 1UL << king - 2;
        return spots;
    }

    /// <summary>
    /// With kinds from 1 to 6, Black takes the indexes 0 to 5 and White 7 to 12, the same ranges
    /// that GetBoardForSide reads.
    /// </summary>
    private ulong SquaresOf(int side, int kind) => pieceToBitboard[side * kind + 6];
}

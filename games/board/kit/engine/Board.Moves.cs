/*
 * Encodes moves, plays them and takes them back, keeping the piece array, bitboards, rights, turn
 * and hash in step. EncodeMove reads the flags off the current position, so a move has to be
 * encoded before it is played. MakeMove trusts those flags, records what it is about to overwrite,
 * and calls UnmakeMove itself when the mover's king ends up attacked. Several moves have to be
 * taken back in reverse order, each with its own undo record.
 */
using static Harrowmint.Doravix.Chess2.Engine.MoveFormat;
using Rights = Harrowmint.Doravix.Chess2.Engine.CastlingAndEnPassantRights;

namespace Harrowmint.Doravix.Chess2.Engine;

public sealed partial class Board
{
    private const int E1 = 4;
    private const int E8 = 60;

    /// <summary>The castlings that end for good once a piece leaves or reaches a square.</summary>
    private static readonly byte[] castlingsLostOn = CastlingsLostOn();

    /// <summary>The move between two squares of this position, with its flags. Says nothing of its legality.</summary>
    public ushort EncodeMove(int fromSquare, int toSquare)
    {
        Piece piece = squareToPiece[fromSquare];
        // An en passant capture goes to an empty square, so this test misses it and the pawn
        // branch below adds its flags.
        int flags = squareToPiece[toSquare] == Piece.None ? 0 : CaptureFlag;
        if (piece.Kind == Piece.PawnNumber)
        {
            // Added to the flags so far, so a pawn can capture and promote in one move.
            if (toSquare is < 8 or >= 56)
                flags |= PromotionFlag;
            else if (toSquare == castlingAndEnPassant.EnPassantSquare)
                flags |= EnPassantFlags;
        }
        else if (piece == Piece.WhiteKing && fromSquare == E1 || piece == Piece.BlackKing && fromSquare == E8)
        {
            // An ordinary king move never covers two files, so the distance alone marks castling.
            if (toSquare == fromSquare + 2)
                flags |= KingSideCastleFlags;
            else if (toSquare == fromSquare - 2)
                flags |= QueenSideCastleFlags;
        }

        return Compose(fromSquare, toSquare, flags);
    }

    /// <summary>Encodes a move written as "e2e4"; what follows the two squares is ignored.</summary>
    public ushort EncodeMove(string longAlgebraicNotation) => EncodeMove(
        Constants.AlgebraicToIntegerIndex[longAlgebraicNotation[..2]],
        Constants.AlgebraicToIntegerIndex[longAlgebraicNotation[2..4]]);

    /// <summary>Plays a move written as "e2e4" if the rules allow it.</summary>
    public bool MakeUserMove(string longAlgebraicNotation)
    {
        // Text with fewer than four characters or an unknown square name throws instead of
        // returning false.
        ushort move = EncodeMove(longAlgebraicNotation.Trim());
        return IsPseudoLegalMove(move) && MakeMove(move);
    }

    /// <summary>
    /// Plays a generated move. False, with the position unchanged, when it would leave the mover's king attacked.
    /// </summary>
    public bool MakeMove(ushort move) => MakeMove(move, out _);

    /// <summary>
    /// Only after true may the caller pass the undo record to UnmakeMove; after false the move has
    /// already been taken back.
    /// </summary>
    public bool MakeMove(ushort move, out MoveUndo undo)
    {
        int side = sideToMove, from = GetFromSquare(move), to = GetToSquare(move);
        // The pawn taken in passing stands one rank behind the target, as the mover sees it:
        // White's e5 to d6 (43) removes the pawn on d5 (35).
        int capturedSquare = IsEnPassant(move) ? to - 8 * side : to;
        Piece piece = squareToPiece[from];
        Piece captured = IsCapture(move) ? squareToPiece[capturedSquare] : Piece.None;
        // Recorded before anything changes, because the old rights and hash cannot be worked out
        // from the position afterwards.
        undo = new(move, piece, captured, castlingAndEnPassant, ZobristHash);

        if (captured != Piece.None)
        {
            // Has to come before the move: placing a piece overwrites the array entry but would
            // leave the captured piece's bit and hash key behind.
            Remove(captured, capturedSquare);
            if (fireEvents)
                eventHandler?.OnCapturedPiece((byte)capturedSquare);
        }

        JustMoveThePiece(piece, from, to);
        // The king has moved already, and the rook follows to his other side: for White h1 (7) to
        // f1 (5), or a1 (0) to d1 (3).
        if (IsKingSideCastle(move))
            JustMoveThePiece(Piece.Of(side, Piece.RookNumber), to + 1, to - 1);
        else if (IsQueenSideCastle(move))
            JustMoveThePiece(Piece.Of(side, Piece.RookNumber), to - 2, to + 1);

        UpdateRights(piece, from, to);
        if (IsPromo(move))
            PromotePawn(side, to);

        // The turn passes even if the move is then refused, because UnmakeMove starts by turning
        // it back. Its key is toggled with each move, so it is in the hash on every second one.
        sideToMove = -side;
        ZobristHash ^= zobristKeys[Constants.ZobristBlackToMoveIndex];
        if (!IsInCheck(side))
            return true;

        UnmakeMove(undo);
        return false;
    }

    /// <summary>Takes back the last move. Tells no listener.</summary>
    public void UnmakeMove(in MoveUndo undo)
    {
        int from = GetFromSquare(undo.Move), to = GetToSquare(undo.Move);
        // Comes first, since the captured pawn's square and the rook's colour below depend on the
        // mover's side.
        sideToMove = -sideToMove;
        // Removes whatever stands there now, which after a promotion is the queen, while the undo
        // record brings back the pawn.
        Remove(squareToPiece[to], to);
        Place(undo.MovedPiece, from);
        if (undo.CapturedPiece != Piece.None)
            Place(undo.CapturedPiece, IsEnPassant(undo.Move) ? to - 8 * sideToMove : to);

        Piece rook = Piece.Of(sideToMove, Piece.RookNumber);
        if (IsKingSideCastle(undo.Move))
            Relocate(rook, to - 1, to + 1);
        else if (IsQueenSideCastle(undo.Move))
            Relocate(rook, to + 1, to - 2);

        castlingAndEnPassant = undo.Rights;
        // Last, because each Remove and Place above has altered the hash; the recorded value
        // replaces all of that.
        ZobristHash = undo.ZobristHash;
    }

    /// <summary>Puts another kind of piece in the place of the one on a square.</summary>
    public void ReplacePiece(Piece replacement, int square)
    {
        Remove(squareToPiece[square], square);
        Place(replacement, square);
    }

    /// <summary>
    /// Squares not set here stay 0 and end no castling. MakeMove looks up both ends of a move, so
    /// capturing a rook in its corner ends that castling just as moving it does.
    /// </summary>
    private static byte[] CastlingsLostOn()
    {
        byte[] lost = new byte[Constants.SquareCount];
        lost[0] = Rights.CastleWhiteQueenSideMask;
        lost[7] = Rights.CastleWhiteKingSideMask;
        lost[E1] = Rights.CastleWhiteQueenSideMask | Rights.CastleWhiteKingSideMask;
        lost[56] = Rights.CastleBlackQueenSideMask;
        lost[63] = Rights.CastleBlackKingSideMask;
        lost[E8] = Rights.CastleBlackQueenSideMask | Rights.CastleBlackKingSideMask;
        return lost;
    }

    private void JustMoveThePiece(Piece movingPiece, int fromSquare, int toSquare)
    {
        Relocate(movingPiece, fromSquare, toSquare);
        if (fireEvents)
            eventHandler?.OnMovePiece((byte)fromSquare, (byte)toSquare);
    }

    /// <summary>
    /// The target must be empty, since Place does not clear the bit of a piece already there.
    /// </summary>
    private void Relocate(Piece piece, int fromSquare, int toSquare)
    {
        Remove(piece, fromSquare);
        Place(piece, toSquare);
    }

    private void PromotePawn(int side, int square)
    {
        ReplacePiece(Piece.Of(side, Piece.QueenNumber), square);
        if (fireEvents)
            eventHandler?.OnPromotion((byte)square);
    }

    private void UpdateRights(Piece piece, int from, int to)
    {
        // Keeps only rights that still exist. XOR with the key of one lost earlier would put it
        // back into the hash.
        int lost = castlingAndEnPassant.CastlingRights & (castlingsLostOn[from] | castlingsLostOn[to]);
        bool isDoubleStep = piece.Kind == Piece.PawnNumber && Math.Abs(to - from) == 16;
        // The square passed over lies midway: e2 (12) to e4 (28) gives e3 (20). Any other move
        // clears it, so the chance to take in passing lasts one turn.
        int enPassantSquare = isDoubleStep ? (from + to) / 2 : Constants.InvalidEnPassantSquare;

        // Reads the old en passant square, so it has to run before the rights are replaced. The
        // old key drops out, the new one comes in, and no square counts as 0.
        ZobristHash ^= CastlingKeys(lost) ^ EnPassantKey(castlingAndEnPassant.EnPassantSquare) ^ EnPassantKey(enPassantSquare);
        castlingAndEnPassant = new((byte)(castlingAndEnPassant.CastlingRights & ~lost), (sbyte)enPassantSquare);
    }
}

/*
 * Turns a position into Forsyth-Edwards text and back. Write walks the board from the eighth rank
 * down and emits the placement with a fixed tail, so side to move, rights and en-passant square do
 * not survive a round trip. Read splits the text, lets ReadPlacement fill the square array and
 * then derives bitboards and castling rights from that array, so the placement has to be parsed
 * first.
 */
using System.Text;
using Rights = Harrowmint.Doravix.Chess2.Engine.CastlingAndEnPassantRights;

namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>Positions as text in the Forsyth-Edwards notation.</summary>
public static class PositionText
{
    /// <summary>
    /// The letter at index i belongs to CastleBlackKingSideMask shifted left by i. ReadCastlings
    /// also takes side and corner from the index, so the letters cannot be reordered alone.
    /// </summary>
    private const string CastlingLetters = "kqKQ";

    /// <summary>
    /// Writes the placement of the pieces. What follows it is always the same and says nothing of the position.
    /// </summary>
    public static string Write(Board board)
    {
        StringBuilder text = new();
        for (int rank = 7; rank >= 0; rank--)
        {
            int empty = 0;
            for (int file = 0; file < 8; file++)
            {
                Piece piece = board.PieceOn(file + 8 * rank);
                if (piece == Piece.None)
                {
                    empty++;
                    continue;
                }

                AppendCount(text, empty).Append(piece.Letter);
                empty = 0;
            }

            // A run of empty squares ends with its rank, so its count is written before the
            // separator.
            AppendCount(text, empty).Append(rank > 0 ? "/" : " w KQkq - 0 1");
        }

        return text.ToString();
    }

    /// <summary>Reads placement, side to move, castling rights and en-passant square.</summary>
    /// <exception cref="FormatException">The text does not describe a position.</exception>
    public static BoardState Read(string text)
    {
        string[] fields = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (fields.Length < 4)
            throw new FormatException("A position has at least four fields: " + text);

        Piece[] squares = ReadPlacement(fields[0]);
        ulong[] bitboards = new ulong[Piece.IndexCount];
        // Bit n stands for square n: a white pawn on e2, square 12, sets bit 12 in slot 12.
        for (int square = 0; square < squares.Length; square++)
            if (squares[square] != Piece.None)
                bitboards[squares[square].Index] |= 1UL << square;

        int side = fields[1] == "b" ? Side.Black : Side.White;
        // A field that names no square, such as "-", is no error and gives InvalidEnPassantSquare.
        int enPassant = Constants.AlgebraicToIntegerIndex.TryGetValue(fields[3], out byte passed) ? passed : Constants.InvalidEnPassantSquare;
        return new(squares, bitboards, new(ReadCastlings(fields[2], squares), (sbyte)enPassant), side, 0);
    }

    private static StringBuilder AppendCount(StringBuilder text, int empty) => empty == 0 ? text : text.Append((char)('0' + empty));

    private static Piece[] ReadPlacement(string placement)
    {
        Piece[] squares = new Piece[Constants.SquareCount];
        string[] ranks = placement.Split('/');
        if (ranks.Length != 8)
            throw new FormatException("A placement has eight ranks: " + placement);

        // The text begins with the eighth rank, so i = 0 fills squares 56 to 63 and i = 7 fills 0
        // to 7.
        for (int i = 0; i < ranks.Length; i++)
        {
            int file = 0;
            foreach (char letter in ranks[i])
            {
                // A digit may push file past 8, as in "p8"; the check after the loop rejects that,
                // and file < 8 keeps a later letter out of the next rank.
                if (letter is >= '1' and <= '8')
                    file += letter - '0';
                else if (Piece.FromLetter(letter) is var piece && piece != Piece.None && file < 8)
                    squares[file++ + 8 * (7 - i)] = piece;
                else
                    throw new FormatException("Not a rank: " + ranks[i]);
            }

            if (file != 8)
                throw new FormatException("Not a rank of eight squares: " + ranks[i]);
        }

        return squares;
    }

    /// <summary>The named castlings whose king and rook stand on their first squares.</summary>
    private static byte ReadCastlings(string letters, Piece[] squares)
    {
        byte rights = 0;
        for (int i = 0; i < CastlingLetters.Length; i++)
        {
            // For i = 0 to 3 the corners are 63, 56, 7 and 0.
            int side = i < 2 ? Side.Black : Side.White, corner = (i < 2 ? 56 : 0) + (i % 2 == 0 ? 7 : 0);
            bool unmoved = squares[i < 2 ? 60 : 4] == Piece.Of(side, Piece.KingNumber) && squares[corner] == Piece.Of(side, Piece.RookNumber);
            if (unmoved && letters.Contains(CastlingLetters[i]))
                rights |= (byte)(Rights.CastleBlackKingSideMask << i);
        }

        return rights;
    }
}

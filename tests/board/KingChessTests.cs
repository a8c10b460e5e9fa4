/*
 * Checks a chess variant in which a king can stay under attack and is finally captured like any
 * other piece. Tests arrange pieces by column and row, with red's home at row 0, look a move up
 * among those the position offers for a piece, and carry it out with Muovi. The later tests let
 * bots choose the moves instead. The position doesn't insist on alternating sides, so a test may
 * move one side twice.
 */
using Harrowmint.Doravix.Scacchi;


namespace Doravix.Games.Board.Tests;

public class KingChessTests
{
    [Fact]
    public void A_pawn_attacks_the_empty_cell_ahead_of_it()
    {
        KingChessPosition position = new();

        // The player passed is the attacker. Red's pawn can step from (0, 1) to (0, 2) or (0, 3),
        // and both count as attacked although a pawn doesn't capture straight ahead; (3, 4) is
        // beyond red's reach.
        Assert.True(position.IsCasellaSottoAttacco(new(0, 3), Giocatore.ROSSO));
        Assert.True(position.IsCasellaSottoAttacco(new(0, 2), Giocatore.ROSSO));
        Assert.False(position.IsCasellaSottoAttacco(new(3, 4), Giocatore.ROSSO));
    }

    [Fact]
    public void En_passant_takes_the_pawn_that_has_just_passed()
    {
        KingChessPosition position = Arrange(("R", TipoPezzo.Pedone, 4, 4), ("B", TipoPezzo.Pedone, 3, 6), ("B", TipoPezzo.Pedone, 0, 6));
        Move(position, 3, 6, 3, 4);
        KingChessMove capture = Find(position, 4, 4, 3, 5)!;

        // The taker lands on (3, 5), but the captured pawn stands beside its start, on (3, 4).
        Assert.Equal(new Cell(3, 4), capture.Captured!.Casella);
        // One other move is enough to end the right to take en passant, so the move is no longer
        // offered.
        Move(position, 0, 6, 0, 5);
        Assert.Null(Find(position, 4, 4, 3, 5));

        // The move found earlier is carried out as it stands: whether it is still allowed shows in
        // the list of moves, not in Muovi.
        position.Muovi(capture);
        Assert.Null(position.PieceOn(new(3, 4)));
    }

    /// <summary>
    /// A blue rook at the far end of a column attacks that column's cell in row 0. Columns 4 and 5
    /// stop the short castling. Column 1 stops the long one though the king never crosses it, while
    /// column 7 lies on the other side and does no harm.
    /// </summary>
    [Theory]
    [InlineData(6, 5, null, true)]
    [InlineData(2, 3, null, true)]
    [InlineData(6, 5, 5, false)]
    [InlineData(6, 5, 4, false)]
    [InlineData(2, 3, 1, false)]
    [InlineData(2, 3, 7, true)]
    public void Castling_needs_cells_free_of_attack(int kingTo, int rookTo, int? attackedColumn, bool allowed)
    {
        List<(string, TipoPezzo, int, int)> pieces = [("R", TipoPezzo.Re, 4, 0), ("R", TipoPezzo.Torre, 0, 0), ("R", TipoPezzo.Torre, 7, 0)];
        if (attackedColumn is { } column)
            pieces.Add(("B", TipoPezzo.Torre, column, 7));
        KingChessPosition position = Arrange([.. pieces]);

        // The target is two columns away, further than a king's step, so a move found here can
        // only be castling.
        KingChessMove? castling = Find(position, 4, 0, kingTo, 0);

        Assert.Equal(allowed, castling is not null);
        if (castling is not null)
        {
            position.Muovi(castling);
            Assert.Equal(TipoPezzo.Torre, position.PieceOn(new(rookTo, 0))!.TipoPezzo);
            Assert.Equal(new Cell(kingTo, 0), position.PrendiCasellaRe(Giocatore.ROSSO));
        }
    }

    [Fact]
    public void Bot_takes_the_king_before_anything_else()
    {
        // Blue's rook looks straight down column 4 at red's king, while red's queen stands next to
        // blue's own king. Neither saving that king nor taking the queen may come first.
        KingChessPosition position = Arrange(
            ("R", TipoPezzo.Re, 4, 0), ("R", TipoPezzo.Regina, 0, 7), ("B", TipoPezzo.Torre, 4, 7), ("B", TipoPezzo.Re, 1, 7));

        KingChessMove move = new KingChessBot(strength: 0, new(1)).ChooseMove(position, Giocatore.BLU)!;
        position.Muovi(move);

        Assert.False(position.IsReVivo(Giocatore.ROSSO));
    }

    [Fact]
    public void A_bot_that_has_won_takes_the_king_in_the_end()
    {
        KingChessPosition position = Arrange(("R", TipoPezzo.Re, 3, 3), ("B", TipoPezzo.Re, 4, 7), ("B", TipoPezzo.Torre, 0, 7));
        KingChessBot prey = new(strength: 1, new(1)), hunter = new(strength: 0, new(2), new KingHunt());
        // Red moves first in each round and stands still if its bot finds no move. Blue must
        // always find one, and has 80 rounds to catch the king.
        for (int turn = 0; turn < 80 && position.IsReVivo(Giocatore.ROSSO); turn++)
        {
            if (prey.ChooseMove(position, Giocatore.ROSSO) is { } flight)
                position.Muovi(flight);
            position.Muovi(hunter.ChooseMove(position, Giocatore.BLU)!);
        }

        Assert.False(position.IsReVivo(Giocatore.ROSSO));
    }

    [Fact]
    public void A_pawn_on_the_last_row_becomes_a_queen()
    {
        KingChessPosition position = Arrange(("B", TipoPezzo.Pedone, 2, 1));

        Assert.True(position.Muovi(Find(position, 2, 1, 2, 0)!));
        Assert.Equal(TipoPezzo.Regina, position.PieceOn(new(2, 0))!.TipoPezzo);
    }

    private static KingChessPosition Arrange(params (string Side, TipoPezzo Kind, int X, int Y)[] pieces) =>
        new(pieces.Select(piece => new KingChessPiece(piece.Side == "R" ? Giocatore.ROSSO : Giocatore.BLU, piece.Kind, new(piece.X, piece.Y))));

    /// <summary>
    /// Gives null if the piece has no move to that cell. A piece must stand on the starting cell.
    /// </summary>
    private static KingChessMove? Find(KingChessPosition position, int fromX, int fromY, int toX, int toY) =>
        position.TrovaCaselleDovePossoMuovermi(position.PieceOn(new(fromX, fromY))!).Find(move => move.Destination == new Cell(toX, toY));

    /// <summary>
    /// For moves that the test knows to be possible; a missing one would hand null to Muovi.
    /// </summary>
    private static void Move(KingChessPosition position, int fromX, int fromY, int toX, int toY) =>
        position.Muovi(Find(position, fromX, fromY, toX, toY)!);
}

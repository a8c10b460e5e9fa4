using Harrowmint.Doravix.Dama;
using static Doravix.Games.Board.Seat;

namespace Doravix.Games.Board.Tests;

public class DraughtsTests
{
    [Fact]
    public void Captures_are_forced_and_go_on_with_the_same_piece()
    {
        DraughtsPosition position = Arrange(Red, (Red, 0, 0), (Red, 6, 0), (Blue, 1, 1), (Blue, 3, 3), (Blue, 7, 7));

        Assert.Equal([new Cell(0, 0)], position.PrendiPezziEligible());
        Assert.Throws<InvalidOperationException>(() => position.MuoviPezzo(new(6, 0), new(7, 1)));

        Assert.Equal(new DraughtsStep(new(1, 1), IsCrowned: false, ChainContinues: true), position.MuoviPezzo(new(0, 0), new(2, 2)));
        Assert.Equal([new Cell(2, 2)], position.PrendiPezziEligible());
        Assert.False(position.MuoviPezzo(new(2, 2), new(4, 4)).ChainContinues);
        Assert.Equal(Blue, position.Turno);
    }

    [Fact]
    public void A_man_is_crowned_on_the_far_row_and_then_moves_backwards_by_one()
    {
        DraughtsPosition position = Arrange(Red, (Red, 1, 5), (Blue, 2, 6), (Blue, 7, 7));

        Assert.Equal(new DraughtsStep(new(2, 6), IsCrowned: true, ChainContinues: false), position.MuoviPezzo(new(1, 5), new(3, 7)));
        Assert.Equal([new(4, 6), new(2, 6)], position.PrendiCaselleInCuiPuoMuoversi(new(3, 7)));
    }

    [Fact]
    public void A_side_without_a_move_has_lost()
    {
        DraughtsPosition position = Arrange(Red, (Red, 0, 0), (Red, 2, 0), (Blue, 0, 2));
        position.MuoviPezzo(new(0, 0), new(1, 1));

        Assert.Equal(Red, position.Winner);
    }

    private static DraughtsPosition Arrange(Seat turn, params (Seat Player, int X, int Y)[] pieces) =>
        new(turn, pieces.Select(piece => (new Cell(piece.X, piece.Y), new DraughtsPiece(piece.Player))));
}

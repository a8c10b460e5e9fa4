using Harrowmint.NPlayers.Collapse;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Puzzles.Tests;

/// <summary>Spaces are numbered row by row from the upper left of a board of 5 by 5.</summary>
public sealed class ChainReactionTests
{
    private readonly MatchTable table = new(ChainReactionGame.Gioco);
    private CollapseController game = null!;

    [Fact]
    public void The_first_grain_goes_anywhere_and_bursts_into_all_neighbours_when_it_is_fed()
    {
        Open();
        Player first = game.turns.Current;
        Tap(12);
        Tap(0);
        Assert.Equal("3....|.....|..3..|.....|.....", Numbers());
        // A space that is not theirs costs nobody their turn.
        table.Tap(game.BoardSpaces[0].Transform.Position2);
        table.Wait(.2f);
        Assert.True(game.turns.IsOpen);
        Tap(12);

        Assert.Equal("3....|..1..|.1.1.|..1..|.....", Numbers());
        Assert.Equal((4, 1), (game.GetPlayerScore(first), game.GetPlayerScore(first.Invert())));
        table.World.Close();
    }

    [Fact]
    public void A_full_piece_hit_from_both_sides_at_once_bursts_twice()
    {
        Open();
        Player me = game.turns.Current;
        Tap(12);
        Tap(24);
        // 6 bursts into 7 and 11, which are full, and both of them into 12.
        Lay(me, 6, 3);
        Lay(me, 7, 3);
        Lay(me, 11, 3);
        Tap(6);

        // Their second grain finds a piece in 6 again.
        Assert.Equal(".11..|1221.|12.2.|.12..|....3", Numbers());
        table.World.Close();
    }

    [Fact]
    public void Taking_the_last_piece_ends_the_match()
    {
        Open();
        Player me = game.turns.Current;
        Tap(12);
        Tap(13);
        table.Tap(game.BoardSpaces[12].Transform.Position2);
        table.Until(() => table.Match.winner is not null);

        Assert.Equal(me.ToSeat(), table.Match.winner!.Value.ToSeat());
        table.World.Close();
    }

    // The bot is blue. It attacks where most follow; then it feeds, on hard near red; and it does not feed what red would take.
    [Theory]
    [InlineData(Difficulty.Easy, "b2 .. b3 .. b3", 2)]
    [InlineData(Difficulty.Medium, "b3 .. b3 r3 ..", 2)]
    [InlineData(Difficulty.Medium, "b2 .. b1 r1 ..", 0)]
    [InlineData(Difficulty.Hard, "b2 .. b1 r1 ..", 2)]
    [InlineData(Difficulty.Hard, "b1 .. b2 r3 ..", 0)]
    public void The_bot_looks_at_its_neighbours(Difficulty difficulty, string upperRow, int expected)
    {
        Open();
        foreach ((int i, string piece) in upperRow.Split(' ').Index())
            if (piece != "..") Lay(piece[0] == 'b' ? Player.BLUE : Player.RED, i, piece[1] - '0');

        Assert.Same(game.BoardSpaces[expected], new CollapseCPU(game.BoardSpaces, difficulty, 0, new(1)).SelectBoardSpaceToPlay());
        table.World.Close();
    }

    private void Open()
    {
        game = table.Open<CollapseController>(game => game.turns.IsOpen);
    }

    private void Tap(int space)
    {
        Player player = game.turns.Current;
        table.Tap(game.BoardSpaces[space].Transform.Position2);
        table.Until(() => game.turns.IsOpen && game.turns.Current != player);
    }

    private void Lay(Player player, int space, int number) =>
        game.BoardSpaces[space].ConnectPiece(CollapseBoardPiece.Create(game.board, game.BoardSpaces[space].Transform.LocalPosition), player, number);

    private string Numbers() => string.Join('|', game.BoardSpaces.Select(space => space.PieceIsEmpty ? '.' : (char)('0' + space.PieceNumber)).Chunk(5)
        .Select(row => new string(row)));
}

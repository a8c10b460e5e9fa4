/*
 * Checks tic-tac-toe: the strongest bot's choice on set boards, then the running game with its
 * turns, draws and time limit. Cells are numbered 0 to 8 by rows. The game tests open a
 * ControllerTris on a MatchTable and call Tap directly, waiting for canTap where a move must be
 * accepted.
 */
using Harrowmint.NPlayers.Tris;

namespace Doravix.Games.Grid.Tests;

public sealed class TicTacToeTests
{
    private readonly MatchTable table = new(TicTacToeGame.Gioco);

    /// <summary>Boards by rows; the number is the cell that the strongest bot takes.</summary>
    [Theory]
    [InlineData(".........", 4)]
    [InlineData("X........", 4)]
    [InlineData("XX.OO....", 5)]
    [InlineData("XX..O....", 2)]
    [InlineData("O.XX.X..O", 4)]
    public void The_bot_takes_the_middle_then_wins_then_blocks(string board, int cell)
    {
        var griglia = new TicTacToeGrid();
        for (int i = 0; i < TicTacToeGrid.Cells; i++) griglia[i] = board[i] switch { 'X' => TipoTris.X, 'O' => TipoTris.O, _ => TipoTris.VUOTO };
        Assert.Equal(cell, TicTacToeBot.Choose(griglia, strength: 1, new Random(1)));
    }

    [Fact]
    public void A_full_board_is_cleared_and_the_second_player_opens_the_next()
    {
        ControllerTris game = Open(null);
        Player opener = game.CurrentPlayer;
        // The opener gets 0, 2, 3, 7 and 8, the other 1, 4, 5 and 6. Neither has three in a row,
        // so the board fills without a winner.
        foreach (int cell in new[] { 0, 1, 2, 4, 3, 5, 7, 6, 8 }) Move(game, cell);
        table.Until(() => game.canTap);
        Assert.Equal((0, opener.Invert()), (game.Grid.Filled, game.CurrentPlayer));
        Assert.Equal(0, game.GetPlayerScore(Player.RED) + game.GetPlayerScore(Player.BLUE));
    }

    [Fact]
    public void Taken_cells_and_the_bots_turn_take_no_touch()
    {
        ControllerTris game = Open(Difficolta.Hard);
        table.Until(() => game.canTap);
        int free = game.Grid.RandomEmptyCell(new Random(1));
        game.Tap(free);
        game.Tap(free);
        // Sent without waiting, while the bot is to move. The modulo brings cell 8 round to 0.
        game.Tap((free + 1) % TicTacToeGrid.Cells);
        Assert.True(game.cpuIsPlaying);
        Assert.Equal(1, Enumerable.Range(0, TicTacToeGrid.Cells).Count(cell => game.Grid[cell] == TipoTris.X));
    }

    [Fact]
    public void Whoever_thinks_too_long_online_loses()
    {
        ControllerTris game = Open(Difficolta.Online);
        table.Until(() => game.canTap);
        // Nobody taps, so only the time limit can end the match.
        table.Until(() => table.Match.outcome is not null);
        Assert.Equal(Giocatore.BLU, table.Match.winner);
    }

    private ControllerTris Open(Difficolta? against) =>
        table.Open<ControllerTris>(game => game.canTap, against);

    private void Move(ControllerTris game, int cell)
    {
        // A tap before canTap would not count and would upset the order of moves.
        table.Until(() => game.canTap);
        game.Tap(cell);
    }
}

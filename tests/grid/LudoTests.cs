/*
 * Checks the Ludo rules without a screen: the board's squares and captures, the turn outcomes of
 * LudoMatch and the preferences of LudoBot. PlacePawn sets up positions directly on the board, and
 * the match or bot then works on that same board. Steps are counted from a colour's own start,
 * while Loop indexes are shared by all colours.
 */
using Harrowmint.NPlayers.Ludo;

namespace Doravix.Games.Grid.Tests;

public class LudoTests
{
    /// <summary>
    /// Steps from a colour's start square to its last home square.
    /// </summary>
    private const int StepsToFinal = 56;

    /// <summary>
    /// xUnit builds a new instance for each case, so pawns placed by one case never reach another.
    /// </summary>
    private readonly LudoBoard board = new(Player.RED, Player.BLUE, Player.GREEN, Player.YELLOW);

    [Theory]
    [InlineData(Player.RED)]
    [InlineData(Player.BLUE)]
    [InlineData(Player.GREEN)]
    [InlineData(Player.YELLOW)]
    public void Every_colour_walks_once_around_and_reaches_its_final_square_exactly(Player player)
    {
        var pawn = PlacePawn(player, StepsToFinal - 2);

        // From step 54, a 1 or a 2 stays within step 56; 3 to 6 would overshoot and give no
        // square.
        Assert.Equal([true, true, false, false, false, false],
            Enumerable.Range(1, 6).Select(dice => board.GetSquareAfterMove(pawn, dice) is not null));
        Assert.Same(board.GetHome(player)[^1], board.GetSquareAfterMove(pawn, 2));
    }

    [Theory]
    [InlineData(5, "RED", 0)]
    [InlineData(5, "BLUE BLUE", 2)]
    [InlineData(5, "BLUE RED GREEN", 2)]
    [InlineData(5, "RED BLUE", 0)] // red stands there first
    [InlineData(8, "BLUE", 0)] // a safe square
    public void A_move_captures_by_who_stands_first(int index, string colours, int kills)
    {
        foreach (var colour in colours.Split(' ').Select(Enum.Parse<Player>))
        {
            var start = board.GetStart(colour).Index;
            // Turns a loop index into steps from the colour's start. Adding the loop length keeps
            // the result from going negative when the start lies beyond the index: a start halfway
            // round gives 5 + half the loop for index 5.
            PlacePawn(colour, (index - start + LudoBoard.LoopLength) % LudoBoard.LoopLength);
        }

        // The moving pawn is placed last and three squares short, so it does not affect who stood
        // on the target first.
        Assert.Equal(kills, board.GetKilledPawns(PlacePawn(Player.RED, index - 3), 3).Count);
    }

    [Fact]
    public void A_captured_pawn_returns_and_gives_another_throw()
    {
        var match = new LudoMatch(board, Player.RED);
        var pawn = PlacePawn(Player.RED, 3);
        // Blue starts half a loop from red, so these steps end on Loop[5], two squares ahead of
        // red's pawn.
        var victim = PlacePawn(Player.BLUE, 5 + LudoBoard.LoopLength / 2);

        Assert.Equal(TurnOutcome.ChoosePawn, match.Throw(2));
        LudoMove move = match.Play(pawn);
        Assert.Equal(TurnOutcome.ThrowAgain, move.Outcome);
        // The path leaves out the square the pawn started from.
        Assert.Equal([board.Loop[4], board.Loop[5]], move.Path);
        Assert.Equal([victim], move.Killed);
        Assert.True(victim.IsLocked);
        Assert.Equal([pawn], board.Loop[5].Pawns);
    }

    [Fact]
    public void The_third_six_of_a_turn_is_not_played()
    {
        var match = new LudoMatch(board, Player.RED);
        var pawn = board.GetPawns(Player.RED)[0];

        // With all pawns locked, a 5 moves nothing.
        Assert.Equal(TurnOutcome.TurnPasses, match.Throw(5));
        for (var six = 0; six < 2; six++)
        {
            Assert.Equal(TurnOutcome.ChoosePawn, match.Throw(6));
            // The first six brings the pawn out, the second takes it to Loop[6].
            Assert.Equal(TurnOutcome.ThrowAgain, match.Play(pawn).Outcome);
        }

        Assert.Equal(TurnOutcome.ThirdSix, match.Throw(6));
        Assert.Same(board.Loop[6], pawn.Square);
        // A new turn restarts the count of sixes, even for the same player.
        match.ChangeTurn(Player.RED);
        Assert.Equal(TurnOutcome.ChoosePawn, match.Throw(6));
    }

    [Fact]
    public void The_first_pawn_home_wins_even_with_a_six()
    {
        var match = new LudoMatch(board, Player.BLUE);
        var pawn = PlacePawn(Player.BLUE, StepsToFinal - 6);

        match.Throw(6);

        // This six would normally give another throw, but reaching the last square takes
        // precedence.
        Assert.Equal(TurnOutcome.Won, match.Play(pawn).Outcome);
        Assert.Equal(Player.BLUE, match.Winner);
    }

    [Fact]
    public void The_strongest_bot_prefers_winning_to_capturing_to_a_six()
    {
        var bot = new LudoBot(board, Player.BLUE, chanceOf6WithAllLocked: 0, new(1));
        PlacePawn(Player.BLUE, 1);
        // Each stage adds a better option while the earlier ones remain: first a six, then a
        // capture three squares ahead, then a 5 from step 51 to the final square.
        Assert.Equal(6, Best().Dice);

        PlacePawn(Player.RED, 4 + LudoBoard.LoopLength / 2);
        Assert.Equal(3, Best().Dice);

        var winner = PlacePawn(Player.BLUE, StepsToFinal - 5);
        Assert.Equal(new(5, winner), Best());

        BotOption Best() => bot.ChooseMove(_ => 1);
    }

    /// <summary>Brings the next locked pawn out and so many squares beyond its start.</summary>
    private Pawn PlacePawn(Player player, int steps)
    {
        // Needs a locked pawn of that colour; First throws when none is left.
        var pawn = board.GetPawns(player).First(pawn => pawn.IsLocked);
        board.Unlock(pawn);
        // Steps the board directly, so no throw or turn is used up.
        for (var i = 0; i < steps; i++) board.Step(pawn);
        return pawn;
    }
}

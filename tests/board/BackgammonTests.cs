/*
 * Tests the rules of backgammon on BackgammonPosition alone, without a table. Positions are
 * written as short texts that Parse turns into pieces; StartTurn sets side and dice, and then
 * plays are listed, executed or undone. Red moves up and bears off at 24, Blue moves down and
 * bears off at -1. Describe and CountPieces boil a position down to something that can be compared
 * after many random turns.
 */
using System.Globalization;
using Harrowmint.NPlayers.Backgammon;
using static Harrowmint.Shared.NPlayers.Player;

namespace Doravix.Games.Board.Tests;

public class BackgammonTests
{
    // Not every language writes -1 with the same sign.
    public BackgammonTests() => CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

    /// <summary>
    /// Pieces as side, point and number; dice; dice used before; the point that is asked; its plays as dice index and steps.
    /// </summary>
    public static TheoryData<string, int, int, int, int, string> Plays => new()
    {
        { "R0x2", 1, 2, 0, 0, "1:0-1 2:0-2 3:0-1-3" },
        { "R0x2 B1x2", 1, 2, 0, 0, "2:0-2 3:0-2-3" },
        { "R0x2 B1x2 B2x2", 1, 2, 0, 0, "" },
        { "R0x2 B2x1", 1, 2, 0, 0, "1:0-1 2:0-2 3:0-2-3" },
        { "R0x2 B1x1 B2x1", 1, 2, 0, 0, "1:0-1 2:0-2 3:0-1-3" },
        { "R0x2", 1, 2, 1, 0, "2:0-2" },
        { "B23x2", 1, 2, 0, 23, "1:23-22 2:23-21 3:23-22-20" },
        { "R0x2", 5, 6, 0, -1, "1:-1-4 2:-1-5 3:-1-4-10" },
        { "R18x1", 1, 2, 0, 18, "1:18-19 2:18-20 3:18-19-21" },
        { "R20x1", 6, 4, 0, 20, "2:20-24" },
        { "R20x1", 6, 1, 0, 20, "1:20-26 2:20-21" },
        { "R20x1", 1, 6, 0, 20, "1:20-21 2:20-26" },
        { "R20x1 R3x1", 6, 4, 0, 20, "" },
        { "B3x1", 3, 1, 0, 3, "1:3-0 2:3-2" },
        { "R0x2", 2, 2, 0, 0, "1:0-2 2:0-2-4 3:0-2-4-6 4:0-2-4-6-8" },
        { "R0x2 B4x2", 2, 2, 0, 0, "1:0-2" },
        { "R0x2", 2, 2, 3, 0, "1:0-2" },
        { "R0x2", 2, 2, 4, 0, "" },
        { "R22x2", 2, 2, 3, 22, "1:22-24" },
    };

    /// <summary>
    /// With dice 1 and 2, index 1 is the first die, 2 the second and 3 both in one go. If Blue
    /// holds point 1 with two pieces, index 1 drops out and the joint play goes by way of 2: "2:0-2
    /// 3:0-2-3". With doubles the index counts the steps, up to 4.
    /// </summary>
    [Theory]
    [MemberData(nameof(Plays))]
    public void Dice_allow_the_right_plays_in_order(string pieces, int dice1, int dice2, int used, int point, string expected)
    {
        BackgammonPosition position = new(pieces.Split(' ').Select(Parse));
        // The first group of pieces decides whose turn it is, so the order within the text
        // matters.
        position.StartTurn(pieces[0] == 'R' ? RED : BLUE, dice1, dice2);
        // Dice 1 and 2 with 1 used leave only "2:0-2"; a double 2 with 3 used leaves one step, and
        // with 4 used none.
        if (used > 0)
            position.Roll.SetDiceUsage(used, true);

        // Steps does not hold the end of a bear-off, so it is added here: a red piece on 20 with a
        // 4 reads "20-24".
        IEnumerable<string> plays = position.LoadPlaysForPilon(point)
            .Select(play => $"{play.DiceIndex}:{string.Join('-', play.Steps)}{(play.IsBearOff ? $"-{play.DestinationIndex}" : "")}");

        Assert.Equal(expected, string.Join(' ', plays));
    }

    [Fact]
    public void Undo_goes_back_through_hits_bar_and_bear_offs()
    {
        // A fixed seed lets a failure be repeated.
        Random random = new(5);
        BackgammonPosition position = new();
        Player player = RED;
        for (int turn = 0; turn < 400; turn++, player = player.Invert())
        {
            position.StartTurn(player, random.Next(1, 7), random.Next(1, 7));
            // Taken after the dice are set and before the first play, which is the state that
            // undoing has to reach.
            string before = Describe(position);
            // A stack, because plays have to come back in reverse order, the last one first.
            Stack<BackgammonPlay> made = [];
            while (position.LoadPlays() is { Count: > 0 } plays)
            {
                made.Push(plays[random.Next(plays.Count)]);
                position.Execute(made.Peek());
            }

            // Only every second turn counts, so that the match moves on.
            while (turn % 4 < 2 && made.TryPop(out BackgammonPlay? last))
                Assert.Equal(last, position.Undo()?.Play);
            // Turns 0 and 1 of every four are undone, 2 and 3 stay. As the players alternate, each
            // has turns of both kinds; undoing by odd and even would keep one of them from ever
            // moving on.
            if (turn % 4 < 2)
                Assert.Equal(before, Describe(position));
            // Pieces only change places between points, bar and tray, so their number holds after
            // every turn, undone or not.
            Assert.Equal(2 * BackgammonPosition.PiecesPerPlayer, CountPieces(position));
        }
    }

    [Fact]
    public void Every_point_on_the_way_is_hit_and_the_bar_comes_first()
    {
        BackgammonPosition position = new([(RED, 0, 1), (BLUE, 2, 1), (BLUE, 4, 1), (BLUE, 20, 1)]);
        position.StartTurn(RED, 2, 2);

        // Index 1 is the play of two steps, 0-2-4. It hits the single pieces on both points, not
        // just on the one where it ends.
        Assert.Equal([2, 4], position.Execute(position.LoadPlaysForPilon(0)[1]));

        position.StartTurn(BLUE, 1, 3);
        Assert.Equal(2, position.CountOnBar(BLUE));
        // The piece on 20 could move too, but must wait while others are on the bar.
        Assert.All(position.LoadPlays(), play => Assert.True(play.IsFromBar));
    }

    [Theory]
    [InlineData("B10x3 B8x2 R3x2", 2, 6, "10-8")]
    [InlineData("B10x3 B8x2 R4x1", 2, 6, "10-4-2")]
    [InlineData("B5x2 B3x3", 4, 6, "3--1")]
    public void Strong_bot_prefers_hits_made_points_and_exact_bear_offs(string pieces, int dice1, int dice2, string expected)
    {
        BackgammonPosition position = new(pieces.Split(' ').Select(Parse));
        position.StartTurn(BLUE, dice1, dice2);

        // In the second case the 6 hits the red piece on 4 and the 2 carries on to 2. In the third
        // the 4 takes a piece from 3 to exactly -1, which reads "3--1".
        BackgammonPlay play = new BackgammonBot(level: 3, strength: 2, new(1)).SelectPlay(position)!;

        Assert.Equal(expected, string.Join('-', play.Steps) + (play.IsBearOff ? $"-{play.DestinationIndex}" : ""));
    }

    /// <summary>
    /// "B10x3" becomes Blue, point 10, 3 pieces. Any first letter but R means Blue.
    /// </summary>
    private static (Player, int, int) Parse(string pieces)
    {
        string[] numbers = pieces[1..].Split('x');
        return (pieces[0] == 'R' ? RED : BLUE, int.Parse(numbers[0]), int.Parse(numbers[1]));
    }

    /// <summary>
    /// One signed number per point is enough, as pieces of both sides never share one: above zero
    /// is Red, below is Blue.
    /// </summary>
    private static string Describe(BackgammonPosition position) => string.Join(' ',
        Enumerable.Range(0, BackgammonPosition.NumberOfPilons).Select(pilon => position.Count(pilon, RED) - position.Count(pilon, BLUE))
            .Concat([position.CountOnBar(RED), position.CountOnBar(BLUE), position.CountBorneOff(RED), position.CountBorneOff(BLUE)]));

    private static int CountPieces(BackgammonPosition position) => new[] { RED, BLUE }.Sum(player =>
        position.CountOnBar(player) + position.CountBorneOff(player)
        + Enumerable.Range(0, BackgammonPosition.NumberOfPilons).Sum(pilon => position.Count(pilon, player)));
}

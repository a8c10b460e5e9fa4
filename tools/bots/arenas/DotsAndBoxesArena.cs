/*
 * Plays dots and boxes on a grid of 5 by 5, with the chances of each bot fixed before the first
 * line. A contestant without a level has no chances, and that null sends its turns to
 * ChooseSimply. The match itself says whose turn it is and when it is over.
 */
using Harrowmint.NPlayers.DotsBoxes;

namespace Doravix.Bots.Arenas;

public sealed class DotsAndBoxesArena : IArena
{
    private const int Size = 5;

    public string Name => "dotsandboxes";

    public bool RedAlwaysOpens => true;

    public MatchResult Play(MatchSetup setup)
    {
        var match = new DotsBoxesMatch(new(Size, Size), setup.Opening);
        var red = GetChances(setup.Red, setup.Random);
        var blue = GetChances(setup.Blue, setup.Random);
        var moves = 0;
        while (!match.IsOver)
        {
            var chances = match.CurrentPlayer == Player.RED ? red : blue;
            var line = chances is { } known
                ? setup.Clock.Measure(() => DotsBoxesBot.ChooseLine(match.Grid, known, setup.Random))
                : ChooseSimply(match.Grid, setup.Random);
            // The chain that this line opens is completed before the turn is settled. Only a line
            // that closes no box passes the turn, and the whole chain counts as one move.
            var boxes = match.DrawByHand(line);
            while (match.IsCompletingChain) match.CompleteNext();
            if (boxes.Count == 0) match.ChangeTurn();
            moves++;
        }

        return new(match.Winner, moves);
    }

    private static DotsBoxesChances? GetChances(Contestant contestant, Random random) =>
        contestant.Level is { } level
            ? DotsBoxesChances.For(level, new LevelStrength(level, random).Get(0))
            : null;

    /// <summary>Takes a box when one is open, else draws anywhere.</summary>
    private static Line ChooseSimply(Grid grid, Random random)
    {
        // A box with three lines drawn is closed by its fourth. The list can't be empty while the
        // match goes on.
        Line[] open = [.. grid.Lines.Where(line => !line.IsDrawn)];
        return open.FirstOrDefault(line => line.Boxes.Any(box => box.NumberOfLinesCompleted == 3)) ?? random.Element(open);
    }
}

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>
/// Chooses one play at a time by a few features of safety and hitting; it does not look ahead.
/// Most features only count in a random check that a strong bot passes more often.
/// </summary>
/// <param name="level">How many features the bot knows: 1, 2 or 3.</param>
/// <param name="strength">The chance, 0 to 1, that a play is judged with all of them.</param>
public sealed class BackgammonBot(int level, float strength, Random random)
{
    /// <summary>How many features the bot knows at a difficulty.</summary>
    public static int Level(Difficulty level) => level.Choose(1, 2, 3);

    /// <summary>The best play of the side to move, or none when it has no play.</summary>
    public BackgammonPlay? SelectPlay(BackgammonPosition position)
    {
        // Of equal plays the one that starts farthest from home is taken, and of those the last.
        return position.LoadPlays()
            .OrderBy(play => DistanceFromHome(position, play))
            .Select(play => (Play: play, Score: GetPlayScore(position, play)))
            .OrderBy(candidate => candidate.Score)
            .LastOrDefault().Play;
    }

    private static int DistanceFromHome(BackgammonPosition position, BackgammonPlay play) =>
        play.IsFromBar ? 0
        : position.CurrentPlayer == Player.BLUE ? play.OriginIndex
        : BackgammonPosition.Mirror(play.OriginIndex);

    private int GetPlayScore(BackgammonPosition position, BackgammonPlay play)
    {
        int hits = play.Steps.Count(position.IsPilonAvailableForStealing);
        bool originIsProtected = !play.IsFromBar && position.Count(play.OriginIndex, position.CurrentPlayer) != 2;
        bool destinationIsProtected = !play.IsBearOff && position.Count(play.DestinationIndex, position.CurrentPlayer) > 0;
        bool landsWithoutHit = !play.IsBearOff && !position.IsPilonAvailableForStealing(play.DestinationIndex);

        int score = landsWithoutHit ? 1 : 0;
        if (strength > random.NextSingle())
            score += ScoreWithCare(hits, originIsProtected, destinationIsProtected);
        else if (level >= 2 && originIsProtected)
            score++;

        return play.IsBearOff ? score + 5 - ClearDifference(play) : score;
    }

    private int ScoreWithCare(int hits, bool originIsProtected, bool destinationIsProtected)
    {
        int score = 0;
        if (level >= 1 && originIsProtected)
            score++;
        if (level >= 2)
            score += (destinationIsProtected ? originIsProtected ? 2 : 1 : 0) + (hits > 0 ? 1 : 0);
        if (level >= 3 && hits > 0)
            score += hits + (originIsProtected ? 3 : 0) + (destinationIsProtected ? 3 : 0);
        return score;
    }

    /// <summary>1 when the die bears the piece off exactly, and 1 more for each pip too many.</summary>
    private static int ClearDifference(BackgammonPlay play) =>
        play.DestinationIndex < 0 ? -play.DestinationIndex : play.DestinationIndex - BackgammonPosition.NumberOfPilons + 1;
}

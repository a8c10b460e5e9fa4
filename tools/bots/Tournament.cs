namespace Doravix.Bots;

/// <summary>Series of matches between two contestants.</summary>
public static class Tournament
{
    // Without a limit a long loop is given ever more threads.
    private static readonly ParallelOptions matchesAtOnce = new() { MaxDegreeOfParallelism = 4 };

    /// <summary>Plays several matches at a time.</summary>
    public static SeriesResult Play(IArena arena, Contestant red, Contestant blue, int matches, int seed)
    {
        var results = new MatchResult[matches];
        Parallel.For(0, matches, matchesAtOnce, i => results[i] = PlayOne(arena, red, blue, i, seed + i, new()));
        return new(results);
    }

    /// <summary>Plays one match after the other, so that the clock measures nothing but the bots.</summary>
    public static SeriesResult Play(IArena arena, Contestant red, Contestant blue, int matches, int seed, MoveClock clock) =>
        new([.. Enumerable.Range(0, matches).Select(i => PlayOne(arena, red, blue, i, seed + i, clock))]);

    private static MatchResult PlayOne(IArena arena, Contestant red, Contestant blue, int number, int seed, MoveClock clock)
    {
        var opening = arena.RedAlwaysOpens || number % 2 == 0 ? Player.RED : Player.BLUE;
        try
        {
            return arena.Play(new(red, blue, opening, new Random(seed), clock));
        }
        catch (Exception exception)
        {
            throw new InvalidOperationException($"{arena.Name}, {red} against {blue}, seed {seed}: {exception.Message}", exception);
        }
    }
}

using Harrowmint.NPlayers;

namespace Doravix.Bots;

/// <summary>Series of matches between two contestants.</summary>
public static class Tournament
{
    public static SeriesResult Play(IArena arena, Contestant red, Contestant blue, int matches, int seed, MoveClock clock)
    {
        var result = new SeriesResult();
        for (var i = 0; i < matches; i++)
        {
            var opening = arena.RedAlwaysOpens || i % 2 == 0 ? Player.RED : Player.BLUE;
            try
            {
                result.Add(arena.Play(new(red, blue, opening, new Random(seed + i), clock)));
            }
            catch (Exception exception)
            {
                throw new InvalidOperationException($"{arena.Name}, {red} against {blue}, seed {seed + i}: {exception.Message}", exception);
            }
        }

        return result;
    }
}

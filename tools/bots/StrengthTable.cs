/*
 * Plays three series for each arena and level, with the bot as blue against the simple player, the
 * Easy bot and itself, and prints them as one row. All series start from the same seed, so the
 * rows differ by the contestants and not by the seeds.
 */
using System.Globalization;

namespace Doravix.Bots;

/// <summary>Prints how often each bot wins at every level.</summary>
public static class StrengthTable
{
    public static void Print(IEnumerable<IArena> arenas, int matches, int seed, TextWriter output)
    {
        output.WriteLine($"Share of wins of the bot, blue, in {matches} matches each; a draw counts half");
        output.WriteLine("Game          Level      vs simple  vs Easy bot  vs itself   draws  moves");
        foreach (var arena in arenas)
        {
            foreach (var level in Enum.GetValues<Difficulty>())
            {
                var simple = Play(Contestant.SimplePlayer);
                var easy = Play(Difficulty.Easy);
                var self = Play(level);
                // Draws and moves come from the series against the simple player alone.
                output.WriteLine(string.Create(CultureInfo.InvariantCulture,
                    $"{arena.Name,-13} {level,-9} {simple.BlueShare,10:P1} {easy.BlueShare,12:P1} {self.BlueShare,10:P1} {simple.DrawShare,7:P1} {simple.AverageMoves,6:F0}"));

                SeriesResult Play(Contestant red) => Tournament.Play(arena, red, level, matches, seed);
            }
        }
    }
}

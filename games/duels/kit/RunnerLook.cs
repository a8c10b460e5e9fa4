/*
 * Draws a runner's picture for each outfit, side, mood and stride frame once, when the class is
 * first used, and afterwards only looks them up. Of turns a stride into the nearest frame: 0 gives
 * (0 + 1) / 2 × 4 = 2, the middle one.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>The pictures of runners: five for each stride, from the left foot in front to the right one.</summary>
internal static class RunnerLook
{
    public const int Frames = 5;
    /// <summary>
    /// Has to stay above the table, whose initializer reads it. A mood that is not listed here
    /// falls back to the first, Happy.
    /// </summary>
    public static readonly Mood[] Moods = [Mood.Happy, Mood.Angry, Mood.Shocked, Mood.Joy, Mood.Dizzy];
    private static readonly Picture[,,,] all = DrawAll();

    /// <param name="stride">From -1 to 1.</param>
    public static Picture Of(Outfit outfit, Giocatore side, Mood mood, float stride) =>
        all[(int)outfit, (int)side, Math.Max(Array.IndexOf(Moods, mood), 0), (int)MathF.Round((stride + 1) / 2 * (Frames - 1))];

    private static Picture[,,,] DrawAll()
    {
        // Enum values serve as indices, so outfits must count up from 0 without gaps, and sides
        // must be 0 and 1.
        var all = new Picture[Enum.GetValues<Outfit>().Length, 2, Moods.Length, Frames];
        foreach (Outfit outfit in Enum.GetValues<Outfit>())
            foreach (Giocatore side in Enum.GetValues<Giocatore>())
                for (int i = 0; i < Moods.Length; i++)
                    for (int frame = 0; frame < Frames; frame++)
                    {
                        (Mood mood, float stride) = (Moods[i], frame * 2f / (Frames - 1) - 1);
                        all[(int)outfit, (int)side, i, frame] = Picture.Figure($"runner/{outfit}-{side}-{mood}-{frame}", k =>
                            k.Runner(outfit, side.ToColor(), stride, mood), spins: true);
                    }
        return all;
    }
}

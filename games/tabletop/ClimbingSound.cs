using Doravix.Engine;

namespace Doravix.Games.Tabletop;

/// <summary>A row of successes climbs the scale of the music, and then stays on top.</summary>
public static class ClimbingSound
{
    private static readonly int[] semitones = [0, 2, 4, 7, 9, 12];

    /// <param name="step">From 0, the sound as it is.</param>
    public static void PlayStep(this Sound sound, int step, float volume = .5f) =>
        sound.Play(MathF.Pow(2, semitones[Math.Clamp(step, 0, semitones.Length - 1)] / 12f), 0, volume);
}

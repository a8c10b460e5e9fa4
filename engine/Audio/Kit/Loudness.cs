/*
 * Filters each side, adds the squares of both into one energy per sample, and turns the sum over a
 * window into dB. Of slides its window by single samples and keeps the loudest; Over lays windows
 * end to end.
 */
namespace Doravix.Engine;

internal static class Loudness
{
    /// <summary>In dB as the ear weighs it (the K curve of ITU-R BS.1770), in the loudest window of so many samples.</summary>
    public static float Of(float[] left, float[] right, int length, int window)
    {
        float[] energy = Weighed(left, right, length);
        // The floor keeps the logarithm finite for silence.
        double sum = 0, most = 1e-12;
        for (int i = 0; i < length; i++)
        {
            // A sound shorter than the window is still divided by the full window, as if padded
            // with silence.
            sum += energy[i] - (i >= window ? energy[i - window] : 0);
            most = Math.Max(most, sum);
        }
        return InDecibels(most, window);
    }

    /// <summary>In dB, for each full window of so many samples.</summary>
    public static float[] Over(float[] left, float[] right, int window)
    {
        float[] energy = Weighed(left, right, left.Length);
        // Drops an unfinished last window: 10 samples by 4 give 2 levels.
        var levels = new float[left.Length / window];
        for (int i = 0; i < levels.Length; i++)
        {
            double sum = 1e-12;
            foreach (float one in energy.AsSpan(i * window, window)) sum += one;
            levels[i] = InDecibels(sum, window);
        }
        return levels;
    }

    private static float InDecibels(double energy, int window) => (float)(10 * Math.Log10(energy / window) - .691);

    private static float[] Weighed(float[] left, float[] right, int length)
    {
        var energy = new float[length];
        AddWeighed(left, energy);
        AddWeighed(right, energy);
        return energy;
    }

    private static void AddWeighed(float[] side, float[] energy)
    {
        // The coefficients below fit 44.1 kHz, so they must change with Pcm.Rate.
        float a = 0, b = 0, c = 0, d = 0;
        for (int i = 0; i < energy.Length; i++)
        {
            float shelf = 1.53084f * side[i] + a;
            // Needs b from the previous sample, so it comes before b is set; likewise c before d.
            a = -2.65098f * side[i] + 1.66364f * shelf + b;
            b = 1.16908f * side[i] - .71260f * shelf;
            float high = shelf + c;
            c = -2 * shelf + 1.98917f * high + d;
            d = shelf - .98920f * high;
            energy[i] += high * high;
        }
    }
}

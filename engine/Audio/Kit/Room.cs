namespace Doravix.Engine;

/// <summary>A wooden room: eight delays of different lengths that feed each other and lose their treble.</summary>
internal sealed class Room
{
    private const int Walls = 8, Line = 4096, Blurs = 4, Blur = 512;
    private static readonly int[] sizes = [1123, 1327, 1481, 1637, 1823, 1999, 2179, 2371], spread = [142, 379, 107, 277];
    private readonly float[] lines = new float[Walls * Line], blur = new float[Blurs * Blur], keep = new float[Walls], soft = new float[Walls], outs = new float[Walls];
    private float lows;
    private int now;

    /// <param name="seconds">Until an echo has faded by 60 dB.</param>
    public Room(float seconds)
    {
        for (int n = 0; n < Walls; n++) keep[n] = MathF.Pow(.001f, sizes[n] / (seconds * Pcm.Rate));
    }

    /// <summary>What the room gives back at this moment, for one more sample of sound.</summary>
    public (float Left, float Right) Answer(float input)
    {
        lows += (input - lows) * .025f;
        input -= lows;
        for (int n = 0; n < Blurs; n++)
        {
            int at = n * Blur;
            float old = blur[at + ((now - spread[n]) & (Blur - 1))], fresh = input + old * .6f;
            blur[at + (now & (Blur - 1))] = fresh;
            input = old - fresh * .6f;
        }
        float sum = 0;
        for (int n = 0; n < Walls; n++)
        {
            soft[n] += (lines[n * Line + ((now - sizes[n]) & (Line - 1))] - soft[n]) * .6f;
            sum += outs[n] = soft[n] * keep[n];
        }
        for (int n = 0; n < Walls; n++) lines[n * Line + (now & (Line - 1))] = input + outs[n] - sum * .25f;
        now++;
        return (outs[0] - outs[2] + outs[4] - outs[6], outs[1] - outs[3] + outs[5] - outs[7]);
    }
}

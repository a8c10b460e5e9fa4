/*
 * Renders the program's sounds, measures them and marks those outside fixed limits. All collects
 * them by reflection from static fields, Measure turns each into a row of figures with the help of
 * Shrill, and Measured decides in StandsOut whether it is marked. Run prints the rows from quiet
 * to loud and returns 1 if any is marked. With --match it hands over to MatchSounds instead.
 */
using System.Reflection;
using Doravix.Engine;
using Doravix.Games;

namespace Doravix.Lab.Commands;

/// <summary>Measures all sounds of the program as the ear does, and names those that stand out.</summary>
internal sealed class SoundsCommand : ICommand
{
    /// <summary>
    /// The limits of StandsOut: loudness and peak in dB, Latest in milliseconds, MostShrill in
    /// seconds.
    /// </summary>
    private const float Quietest = -31, Loudest = -13, Latest = 60, MostShrill = .5f, HighestPeak = -1;

    /// <summary>Part of the peak at which a sound is heard: -24 dB. One that swells is there long before it is loud.</summary>
    private const float Heard = 1 / 16f;
    /// <summary>
    /// The band that Shrill looks at, in hertz, and the share of a window's energy that must lie in
    /// it.
    /// </summary>
    private const float LowShrill = 2000, HighShrill = 5000, FarAboveRest = .6f;

    public string Name => "sounds";
    public string Usage => "sounds [PART OF A NAME] | sounds --match ID|FAMILY|all [--seconds 90 --seed 1 --threads 3 --out DIR]";
    public string Summary =>
        "loudness, peak, length, and delay of every sound, and for how long it is shrill; '!' marks what stands out. Of a match: how all of it sounds together";

    public int Run(Arguments arguments)
    {
        if (arguments.Has("match")) return MatchSounds.Run(arguments);
        string part = arguments.Plain(0) ?? "";
        Measured[] all = [.. All().Where(s => s.Name.Contains(part, StringComparison.OrdinalIgnoreCase)).AsParallel().Select(Measure).OrderBy(m => m.Loudness)];
        Console.WriteLine("   dB   peak      s     ms  shrill");
        foreach (Measured m in all)
            Console.WriteLine(FormattableString.Invariant(
                $"{m.Loudness,5:0.0} {m.Peak,6:0.0} {m.Seconds,6:0.00} {m.Delay,6:0} {m.Shrill,7:0.00} {(m.StandsOut ? '!' : ' ')} {m.Name}"));
        Console.WriteLine($"{all.Length} sounds, {all.Count(m => m.StandsOut)} stand out");
        return all.Any(m => m.StandsOut) ? 1 : 0;
    }

    /// <summary>Every game keeps its sounds in static fields.</summary>
    private static IEnumerable<Sound> All()
    {
        // Starts from the assemblies in which the games' delegates are written, the engine's and
        // that of Gioco; Related adds those they refer to by the program's own prefix, and
        // Distinct drops the repeats.
        IEnumerable<Assembly> code = GameCollection.All.Select(game => game.immagineHeader.Method.Module.Assembly).Append(typeof(Sound).Assembly).Append(typeof(Gioco).Assembly);
        // Static fields of open generic types cannot be read, so those types are left out. Further
        // down, OfType drops fields that hold null, and a sound found twice under one name is
        // measured once.
        return code.SelectMany(Related).Distinct().SelectMany(a => a.GetTypes()).Where(type => !type.ContainsGenericParameters)
            .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .SelectMany(field => field.FieldType == typeof(Sound) ? [(Sound?)field.GetValue(null)]
                : field.FieldType == typeof(Sound[]) ? (Sound?[]?)field.GetValue(null) ?? [] : [])
            .OfType<Sound>().DistinctBy(s => s.Name);

        static IEnumerable<Assembly> Related(Assembly one) =>
            one.GetReferencedAssemblies().Where(name => name.Name!.StartsWith(nameof(Doravix), StringComparison.Ordinal)).Select(Assembly.Load).Append(one);
    }

    private static Measured Measure(Sound sound)
    {
        Pcm pcm = sound.Render();
        // Widened to int first, because Math.Abs throws on the lowest short.
        int peak = pcm.Samples.Max(static s => Math.Abs((int)s));
        // Halving turns an index into interleaved stereo into a frame. With a peak of 16000 the
        // sound begins at the first sample above 1000. In a silent sound nothing is found, and -1
        // / 2 gives 0.
        int begins = Array.FindIndex(pcm.Samples, s => Math.Abs((int)s) > peak * Heard) / 2;
        return new(sound.Name, sound.Loops, sound.Lead, pcm.Loudness(sound.Loops), 20 * MathF.Log10(peak / 32768f), pcm.Seconds, 1000f * begins / Pcm.Rate, sound.Loops ? 0 : Shrill(pcm));
    }

    /// <summary>Seconds in which most of what is heard lies where the ear is touchy.</summary>
    private static float Shrill(Pcm pcm)
    {
        // A window is a fiftieth of a second, which is why the count is divided by 50 at the end.
        const int Window = Pcm.Rate / 50;
        (float low, float high, int count) = (0, 0, 0);
        (float slow, float fast) = (1 - MathF.Exp(-MathF.Tau * LowShrill / Pcm.Rate), 1 - MathF.Exp(-MathF.Tau * HighShrill / Pcm.Rate));
        (double band, double all, double loudest) = (0, 0, 0);
        var windows = new List<(double Band, double All)>();
        for (int i = 0; i < pcm.Samples.Length / 2; i++)
        {
            // Reads the first of the two channels only.
            float sample = pcm.Samples[2 * i] / 32768f;
            // Two simple low-pass filters follow the sample, one slowly and one fast; their
            // difference is roughly what lies between LowShrill and HighShrill.
            low += (sample - low) * slow;
            high += (sample - high) * fast;
            band += (high - low) * (high - low);
            all += sample * sample;
            // A last window that is not full never gets into the list.
            if ((i + 1) % Window != 0) continue;
            windows.Add((band, all));
            loudest = Math.Max(loudest, all);
            (band, all) = (0, 0);
        }
        // Windows with less than a thirtieth of the loudest one's energy, about 15 dB below it,
        // are too quiet to count. 25 shrill windows make .5 seconds, which is still within the
        // limit.
        foreach ((double inBand, double whole) in windows)
            if (whole > loudest / 30 && inBand > whole * FarAboveRest) count++;
        return count / 50f;
    }

    private sealed record Measured(string Name, bool Loops, float Lead, float Loudness, float Peak, float Seconds, float Delay, float Shrill)
    {
        /// <summary>
        /// A sound's lead extends the delay it may have: with a lead of .1 seconds, 160 ms pass
        /// instead of 60. Loops are not judged by delay.
        /// </summary>
        public bool StandsOut => Loudness is < Quietest or > Loudest || Peak > HighestPeak || !Loops && Delay > Latest + 1000 * Lead || Shrill > MostShrill;
    }
}

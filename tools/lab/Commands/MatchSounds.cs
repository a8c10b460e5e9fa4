/*
 * Plays bot matches at full speed, records them on a tape and judges how music and effects sound
 * together. Run takes the value of --match as "all" or a family, which gives a table with one line
 * per game, or else as the id of a single game, which gives details. Either way Listen records the
 * match and wraps it in a MatchMix, from which Line and Print read their figures, and Save writes
 * the mixed tape as a WAV file if a folder was given. A logged error turns the exit code to 1.
 */
using System.Collections.Concurrent;
using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>Listens to a match of the bot: what comes out of the speakers when everything sounds together.</summary>
internal static class MatchSounds
{
    private const float Window = .1f;
    private const string Head = "game                        s  music  effects  strong  peak  plays/s  busiest  refused  below  most played";

    public static int Run(Arguments arguments)
    {
        string name = arguments.Text("match", "");
        // The comparison is exact, so an id matches no family and leaves the array empty; that is
        // what sends Run to the single game below.
        IPlayable[] games = name == "all" ? [.. Playables.All] : [.. Playables.All.Where(p => p.Family == name)];
        string folder = arguments.Text("out", "");
        if (folder.Length > 0) Directory.CreateDirectory(folder);
        (int seconds, int seed) = (arguments.Number("seconds", 90), arguments.Number("seed", 1));
        using var faults = new FaultCount();
        if (games.Length == 0)
        {
            MatchMix one = Listen(Playables.Find(name), seconds, seed);
            Print(one);
            if (folder.Length > 0) Save(one, folder);
            return Judge(faults);
        }
        Console.WriteLine(Head);
        // Matches finish in any order, so each writes only to its own slot, and the table is
        // printed afterwards in the order of the games.
        var lines = new string[games.Length];
        Parallel.For(0, games.Length, new ParallelOptions { MaxDegreeOfParallelism = arguments.Number("threads", 3) }, i =>
        {
            MatchMix mix = Listen(games[i], seconds, seed);
            lines[i] = Line(mix);
            if (folder.Length > 0) Save(mix, folder);
        });
        foreach (string line in lines) Console.WriteLine(line);
        return Judge(faults);
    }

    /// <summary>A game that cannot run is silent, too: that must not pass for how it sounds.</summary>
    private static int Judge(FaultCount faults)
    {
        if (faults.Errors == 0) return 0;
        Console.WriteLine($"{faults.Errors} errors were logged: these figures do not show how the games sound");
        return 1;
    }

    /// <summary>
    /// The end is noted before the last three seconds run. What rings out there is thus on the
    /// tape, in the WAV file and in the peak, but not in the match's length or its loudness
    /// windows.
    /// </summary>
    private static MatchMix Listen(IPlayable game, int seconds, int seed)
    {
        var world = new World(seed);
        var tape = new SoundTape(world);
        IMatch match = game.Start(world, PlayMode.Bot, BotLevel.Medium);
        match.Seat(Seat.Red, seed);
        tape.Run(() => match.IsOver, seconds);
        double end = world.Clock.UnscaledTime;
        // The last sounds ring out.
        tape.Run(static () => false, 3);
        world.Close();
        return new(game, tape, match.BeganAt, end);
    }

    private static string Line(MatchMix mix)
    {
        // Without a single effect there is no group, MaxBy gives null, and the last two columns
        // stay blank.
        IGrouping<Sound, HeardSound>? most = mix.Effects.GroupBy(one => one.Sound).MaxBy(kind => kind.Count());
        return FormattableString.Invariant($"{mix.Game.Id,-25} {mix.Seconds,4:0} {mix.Music,6:0.0} {mix.Loudness,8:0.0} {mix.Strong,7:0.0} {mix.Peak,5:+0.0;-0.0}")
            + FormattableString.Invariant($" {mix.PerSecond,8:0.0} {mix.Busiest,8} {mix.Refused,8} {mix.Below,6}  {most?.Count()} {most?.Key}");
    }

    private static void Print(MatchMix mix)
    {
        Console.WriteLine(Head);
        Console.WriteLine(Line(mix));
        Console.WriteLine("\n  from s  music  effects");
        const int step = 5;
        for (int i = 0; i < mix.Seconds; i += step)
            Console.WriteLine(FormattableString.Invariant($"{i,8} {mix.MusicAt(i, step),6:0.0} {mix.EffectsAt(i, step),8:0.0}"));
        // Pitches are those at the start: loops change theirs.
        Console.WriteLine("\n   dB  over music  times  refused  pitch");
        // Unlike Effects, this takes in loops and refused sounds too; the refused ones are
        // subtracted from the times and shown in their own column.
        foreach (IGrouping<Sound, HeardSound> kind in mix.Heard.Where(one => !one.IsMusic).GroupBy(one => one.Sound).OrderByDescending(mix.LevelOf))
        {
            (float level, int refused) = (mix.LevelOf(kind), kind.Count(one => one.IsRefused));
            (float lowest, float highest) = (kind.Min(one => one.Pitch), kind.Max(one => one.Pitch));
            Console.WriteLine(FormattableString.Invariant($"{level,5:0.0} {level - mix.Music,11:+0.0;-0.0} {kind.Count() - refused,6} {refused,8}  {lowest:0.00}-{highest:0.00}")
                + $" {kind.Key}{(kind.Any(one => one.Loops) ? " (loop)" : "")}");
        }
    }

    private static void Save(MatchMix mix, string folder)
    {
        string path = Path.Combine(folder, mix.Game.Id + ".wav");
        using var file = new BinaryWriter(File.Create(path));
        // The tape holds one float for each channel in turn, and each becomes a 16-bit sample of
        // two bytes.
        int bytes = mix.Tape.Music.Count * 2;
        file.Write("RIFF"u8);
        // The RIFF size counts all that follows this field: 4 bytes for WAVE, 24 for the format
        // chunk, 8 for the head of the data chunk, then the samples.
        file.Write(36 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Pcm.Rate);
        // Bytes per second: two channels of two bytes make 4 bytes a frame, the same 4 that
        // follows as block size.
        file.Write(Pcm.Rate * 4);
        file.Write((short)4);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);
        // Music and effects can add up to more than 1; without the clamp the cast to short would
        // not keep the sample at full level.
        for (int i = 0; i < mix.Tape.Music.Count; i++) file.Write((short)(Math.Clamp(mix.Tape.Music[i] + mix.Tape.Effects[i], -1, 1) * short.MaxValue));
        Console.Error.WriteLine(path);
    }

    /// <summary>A recorded match in figures, from GO to the last point.</summary>
    private sealed class MatchMix
    {
        /// <summary>
        /// Shared by all matches, which may be worked out on several threads at once, hence the
        /// concurrent dictionary; a sound's own loudness does not depend on the match.
        /// </summary>
        private static readonly ConcurrentDictionary<Sound, float> levels = [];
        private readonly float[] music, effects;
        private readonly double begin;

        public MatchMix(IPlayable game, SoundTape tape, double begin, double end)
        {
            (Game, Tape, this.begin, Seconds) = (game, tape, begin, end - begin);
            // A loop that began before GO may still sound during the match, so it stays; other
            // sounds count only from GO on.
            Heard = [.. tape.Heard.Where(one => one.At < end && (one.Loops || one.At >= begin))];
            Effects = [.. Heard.Where(one => !one.IsMusic && !one.Loops && !one.IsRefused)];
            (music, effects) = (Cut(tape.Music), Cut(tape.Effects));
            // The floor keeps the logarithm finite: a silent tape gives -120 dB.
            float peak = 1e-6f;
            for (int i = 0; i < tape.Music.Count; i++) peak = Math.Max(peak, Math.Abs(tape.Music[i] + tape.Effects[i]));
            Peak = 20 * MathF.Log10(peak);

            // One value per window of a tenth of a second, cut to the match: a begin of 3.55 and
            // an end of 63.55 keep the windows 35 to 634, which are 600.
            float[] Cut(List<float> side) => SoundTape.LoudnessOver(side, Window)[(int)(begin / Window)..(int)(end / Window)];
        }

        public IPlayable Game { get; }
        public SoundTape Tape { get; }
        public double Seconds { get; }
        public HeardSound[] Heard { get; }

        /// <summary>Those that were heard and came to an end.</summary>
        public HeardSound[] Effects { get; }

        public float Music => Mean(music);
        public float Loudness => Mean(effects);

        /// <summary>What a twentieth of the time passes.</summary>
        public float Strong => effects.Order().ElementAt(effects.Length * 95 / 100);
        public float Peak { get; }
        public double PerSecond => Effects.Length / Seconds;
        /// <summary>
        /// Groups by whole seconds since GO; DefaultIfEmpty makes it 0 when no effect was heard.
        /// </summary>
        public int Busiest => Effects.GroupBy(one => (int)(one.At - begin)).Select(second => second.Count()).DefaultIfEmpty().Max();
        public int Refused => Heard.Count(one => one.IsRefused);

        /// <summary>Kinds of sounds that never rise above the music.</summary>
        public int Below => Heard.Where(one => !one.IsMusic).GroupBy(one => one.Sound).Count(kind => LevelOf(kind) < Music);

        public float MusicAt(int second, int length) => Mean(Part(music, second, length));
        public float EffectsAt(int second, int length) => Mean(Part(effects, second, length));

        /// <summary>How loud a sound mostly was, in its loudest moment.</summary>
        public float LevelOf(IEnumerable<HeardSound> kind)
        {
            // The row must not be empty. Of the sorted volumes the one at three quarters counts,
            // so of 8 plays the second loudest, and a single loud play does not decide. The floor
            // of 1e-4 keeps a volume of 0 at -80 dB instead of minus infinity.
            HeardSound[] row = [.. kind];
            float[] volumes = [.. row.Select(one => one.Loops ? one.Volume : one.Loudest).Order()];
            return levels.GetOrAdd(row[0].Sound, static sound => sound.Render().Loudness(sound.Loops)) + 20 * MathF.Log10(Math.Max(volumes[volumes.Length * 3 / 4], 1e-4f));
        }

        /// <summary>
        /// The end is held to the array, as the last row may be shorter: with 620 windows, second
        /// 60 and length 5 give 600 to 619.
        /// </summary>
        private static ReadOnlySpan<float> Part(float[] all, int second, int length) => all.AsSpan((int)(second / Window)..Math.Min(all.Length, (int)((second + length) / Window)));

        private static float Mean(ReadOnlySpan<float> levels)
        {
            // Decibels cannot be averaged directly, so they become power first: -10 and -20 give
            // .1 and .01, on average .055, which is -12.6 dB and not -15. The tiny start keeps
            // silence or an empty span finite.
            double sum = 1e-9;
            foreach (float level in levels) sum += Math.Pow(10, level / 10);
            return (float)(10 * Math.Log10(sum / Math.Max(1, levels.Length)));
        }
    }
}

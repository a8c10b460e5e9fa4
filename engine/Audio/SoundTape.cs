/*
 * Writes a world's sound into two sample lists instead of playing it. The constructor gives the
 * world a SoundCard with this tape as its bank, so the card decides what starts, and TapeSpeakers
 * only remember the volume, pitch and place it leads to. During Run, each Roll appends one frame
 * of silence to both lists, and the registered speakers add their samples to it.
 */
using System.Collections.Concurrent;

namespace Doravix.Engine;

/// <summary>Records what a world would sound like, by the rules of the sound card but as fast as the world runs, and without one.</summary>
public sealed class SoundTape : ISoundBank
{
    /// <summary>
    /// Stereo pairs in one frame; the .5 makes the cast round to the nearest whole number.
    /// </summary>
    private const int FrameSamples = (int)(Pcm.Rate * Clock.FrameLength + .5);
    /// <summary>
    /// Shared by all tapes. Threads that race may each build a Lazy, but only the stored one is
    /// asked for its Value, so a sound is not rendered twice.
    /// </summary>
    private static readonly ConcurrentDictionary<Sound, Lazy<Pcm>> rendered = [];

    private readonly List<TapeSpeaker> speakers = [];
    private readonly List<HeardSound> heard = [];
    private readonly Dictionary<Sound, Task<LoadedSound?>> loaded = [];
    private readonly World world;

    /// <summary>Begins with the world's next frame.</summary>
    public SoundTape(World world)
    {
        this.world = world;
        world.Audio.Card = new(this) { Refused = one => Note(one).IsRefused = true };
    }

    /// <summary>The music and all the rest, in interleaved stereo. What passes 1 would be cut off by a sound card.</summary>
    public List<float> Music { get; } = [];
    public List<float> Effects { get; } = [];

    /// <summary>All that was asked for, in order.</summary>
    public IReadOnlyList<HeardSound> Heard => heard;

    /// <summary>Steps the world until the condition holds or the time is over.</summary>
    public bool Run(Func<bool> until, double maxGameSeconds) => HeadlessHost.Run(world, () =>
    {
        Roll();
        return until();
    }, maxGameSeconds);

    /// <summary>How loud a side of the tape is to the ear, in dB, for each full window.</summary>
    public static float[] LoudnessOver(List<float> side, float windowSeconds)
    {
        var ears = new float[2][];
        for (int ear = 0; ear < 2; ear++)
        {
            ears[ear] = new float[side.Count / 2];
            // Left and right alternate: pair 3 lies at 6 and 7.
            for (int i = 0; i < ears[ear].Length; i++) ears[ear][i] = side[2 * i + ear];
        }
        return Loudness.Over(ears[0], ears[1], (int)(windowSeconds * Pcm.Rate));
    }

    Task<LoadedSound?> ISoundBank.Prepare(Sound sound)
    {
        // The task is already complete, so SoundCard.Begin need not put the start off to a later
        // frame.
        if (!loaded.TryGetValue(sound, out Task<LoadedSound?>? task)) loaded[sound] = task = Task.FromResult<LoadedSound?>(new Loaded(this, Render(sound)));
        return task;
    }

    void ISoundBank.WarmUp(Func<IEnumerable<Sound>> sounds) { }
    /// <summary>
    /// Loaded samples stay, so a loop that the card forgot can begin again without rendering.
    /// </summary>
    void ISoundBank.Forget(Sound sound) { }
    void IDisposable.Dispose() => speakers.Clear();

    private static Pcm Render(Sound sound) => rendered.GetOrAdd(sound, static s => new(() => s.Render().From(s.Entrance))).Value;

    private HeardSound Note(Playing one)
    {
        // No speaker follows a refused sound's note, so it keeps the volume asked for.
        // TapeSpeaker.Start sets it to 0 for a sound that does play.
        var note = new HeardSound(world.Clock.UnscaledTime, one.Sound!, one.Pitch, one.Loop, one.IsMusic) { Loudest = one.Volume };
        heard.Add(note);
        return note;
    }

    private void Roll()
    {
        int from = Music.Count;
        for (int i = 0; i < FrameSamples * 2; i++)
        {
            Music.Add(0);
            Effects.Add(0);
        }
        foreach (TapeSpeaker speaker in speakers) speaker.Roll(speaker.IsMusic ? Music : Effects, from);
    }

    private sealed class Loaded(SoundTape tape, Pcm sound) : LoadedSound(sound)
    {
        private readonly short[] samples = sound.Samples;

        public override Speaker NewSpeaker()
        {
            var speaker = new TapeSpeaker(this, tape, samples);
            // Roll reaches only speakers in this list. A stopped one stays in it, silent, until
            // the card starts it again or disposes of it.
            tape.speakers.Add(speaker);
            return speaker;
        }
    }

    private sealed class TapeSpeaker(Loaded sound, SoundTape tape, short[] samples) : Speaker(sound)
    {
        private readonly int length = samples.Length / 2;
        private HeardSound note = null!;
        private bool isOn, isHeld, loops;
        /// <summary>
        /// Counts stereo pairs, with a fraction, because pitch is the step from one output sample
        /// to the next.
        /// </summary>
        private double place;
        private float volume, before, pitch;

        public bool IsMusic { get; private set; }

        protected override void Start(Playing one, float volume, float pitch)
        {
            note = tape.Note(one);
            note.Loudest = 0;
            (isOn, loops, place, before, IsMusic, isHeld) = (true, one.Loop, 0, volume, one.IsMusic, false);
            Change(volume, pitch);
        }

        protected override void Change(float volume, float pitch) => (this.volume, this.pitch) = (volume, pitch);
        protected override void Hold(bool hold) => isHeld = hold;
        public override void Stop() => isOn = false;
        public override void Dispose() => tape.speakers.Remove(this);

        public void Roll(List<float> side, int from)
        {
            if (!isOn || isHeld) return;
            note.Follow(volume);
            for (int i = 0; i < FrameSamples; i++, place += pitch)
            {
                if (place >= length)
                {
                    if (!loops)
                    {
                        isOn = false;
                        return;
                    }
                    // Subtracting keeps the fraction, so the loop stays in time: with a length of
                    // 100, place 100.4 becomes .4.
                    place -= length;
                }
                // Between two samples the value is blended. At place 99.25 of 100, a loop takes
                // .75 of the last pair and .25 of the first; other sounds repeat the last.
                int now = (int)place, next = now + 1 < length ? now + 1 : loops ? 0 : now;
                // Volume glides from where the last frame ended, since a jump would click: from .2
                // to .6 it is .4 halfway. Dividing by 32768 brings 16-bit samples to between -1
                // and 1.
                float part = (float)(place - now), level = (before + (volume - before) * i / FrameSamples) / 32768f;
                side[from + 2 * i] += (samples[2 * now] * (1 - part) + samples[2 * next] * part) * level;
                side[from + 2 * i + 1] += (samples[2 * now + 1] * (1 - part) + samples[2 * next + 1] * part) * level;
            }
            before = volume;
        }
    }
}

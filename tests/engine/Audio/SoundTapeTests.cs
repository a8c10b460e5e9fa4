/*
 * Records what the audio of a world would send to the speakers and checks which sounds are heard,
 * refused, muted or held. Tests start sounds through sources or world.Audio, Run advances the
 * tape, and the results are read from Heard, which lists each request, and from the sample lists
 * Music and Effects. Those lists hold two values per moment, left and right, so Pcm.Rate values
 * cover half a second.
 */
namespace Doravix.Engine.Tests.Audio;

public sealed class SoundTapeTests
{
    /// <summary>
    /// The second entrance, at .25 s, is the one that From(1) picks in the last test.
    /// </summary>
    private static readonly Sound hum = new("hum", () => new Mix(1).Add(Voice.Tone(200, 200, 1, Envelope.Swell(.5f, 0, .5f))), loopSeconds: 1) { Entrances = [0, .25f] };
    /// <summary>
    /// Six different sounds are needed, because equal ones struck in one moment are reduced to one.
    /// </summary>
    private static readonly Sound[] bangs =
        [.. Enumerable.Range(0, 6).Select(i => new Sound($"bang {i}", () => new Mix().Add(Voice.Strike(SoundMaterial.Board, 200 + i)), loudness: -14))];
    private readonly World world = new();
    private readonly SoundTape tape;

    public SoundTapeTests() => tape = new(world);

    [Fact]
    public void EqualLoopsSoundTogetherButOfEqualBlowsInOneMomentOnlyOne()
    {
        for (int i = 0; i < 3; i++)
        {
            new GameObject("engine").Add(new AudioSource { Sound = hum, Loop = true, PlaysAtOnce = true });
            world.Audio.Play(bangs[0]);
        }
        Run(.5);
        Assert.Equal(3, tape.Heard.Count(one => one.Sound == hum && !one.IsRefused));
        Assert.Equal(1, tape.Heard.Count(one => one.Sound == bangs[0] && !one.IsRefused));
    }

    [Fact]
    public void ASourceAskedAgainAtOnceRingsOnAndEachNoteOfARunIsHeard()
    {
        AudioSource source = new GameObject("bell").Add(new AudioSource { Sound = hum });
        for (int i = 0; i < 2; i++)
        {
            // The second Play comes .02 s after the first and is refused, but the first sound must
            // ring on.
            source.Play();
            Run(.02);
        }
        Run(.3);
        Assert.Contains(tape.Effects.TakeLast(Pcm.Rate / 10), sample => sample != 0);

        for (int note = 0; note < 8; note++)
        {
            world.Audio.Play(hum);
            Run(.1);
        }
        // The bell's first ring and the eight notes make nine heard; the bell's second request is
        // the one refused.
        Assert.Equal((9, 1), (tape.Heard.Count(one => !one.IsRefused), tape.Heard.Count(one => one.IsRefused)));
    }

    [Fact]
    public void ManyLoudSoundsAtOnceNeverPassWhatASoundCardCanPlay()
    {
        new GameObject("band").Add(new AudioSource { Sound = hum, Loop = true, IsMusic = true, Volume = .3f, PlaysAtOnce = true });
        Run(1);
        foreach (Sound bang in bangs) world.Audio.Play(bang);
        Run(.1);
        // The second volley falls on top of the first, .1 s later, while the music goes on, to
        // drive the sum as high as possible.
        foreach (Sound bang in bangs) world.Audio.Play(bang);
        Run(1);
        float[] sum = [.. tape.Music.Zip(tape.Effects, (music, effect) => Math.Abs(music + effect))];
        // The lower bound makes sure the recording is loud at all; silence would otherwise pass.
        Assert.InRange(sum.Max(), .5f, 1);
    }

    /// <summary>
    /// The first row mutes the music alone. The second shows that the overall volume also governs
    /// the music, which stays silent although its own volume is 1.
    /// </summary>
    [Theory]
    [InlineData(1, 0, false, true)]
    [InlineData(0, 1, false, false)]
    public void VolumesCanBeHeard(float all, float music, bool hearsMusic, bool hearsEffects)
    {
        (world.Audio.Volume, world.Audio.MusicVolume) = (all, music);
        foreach (bool isMusic in new[] { true, false }) new GameObject("source").Add(new AudioSource { Sound = hum, Loop = true, IsMusic = isMusic, PlaysAtOnce = true });
        Run(.5);
        Assert.Equal((hearsMusic, hearsEffects), (tape.Music.Exists(sample => sample != 0), tape.Effects.Exists(sample => sample != 0)));
    }

    [Fact]
    public void TheMusicGoesOnWhenMoreSoundsThanThereAreSpeakers()
    {
        new GameObject("band").Add(new AudioSource { Sound = hum, Loop = true, IsMusic = true, PlaysAtOnce = true });
        Run(.1);
        // Each crumb has a name of its own, so none is dropped as a repeat and all 60 compete for
        // speakers.
        for (int i = 0; i < 60; i++) world.Audio.Play(new Sound($"crumb {i}", () => new Mix().Add(Voice.Strike(SoundMaterial.Steel, 300))));
        Run(1);
        Assert.Contains(tape.Music.TakeLast(Pcm.Rate), sample => sample != 0);
    }

    [Fact]
    public void WhereTimeStandsStillTheLoopsOfTheGameWaitAndTheMusicGoesOn()
    {
        foreach (bool isMusic in new[] { true, false }) new GameObject("source").Add(new AudioSource { Sound = hum, Loop = true, IsMusic = isMusic, PlaysAtOnce = true });
        Run(.5);
        world.Clock.TimeScale = 0;
        Run(.5);
        // Looks at the last quarter of a second only, so that what sounded before the clock
        // stopped is not counted.
        Assert.Equal((true, false), (Hears(tape.Music), Hears(tape.Effects)));
        world.Clock.TimeScale = 1;
        Run(.5);
        Assert.True(Hears(tape.Effects));

        static bool Hears(List<float> side) => side.TakeLast(Pcm.Rate / 2).Any(static sample => sample != 0);
    }

    [Fact]
    public void ALoopBegunElsewhereIsTheSameLoop()
    {
        short[] whole = hum.Render().Samples;
        Sound later = hum.From(1);
        new GameObject("band").Add(new AudioSource { Sound = later, Loop = true, PlaysAtOnce = true });
        Run(.5);
        // Finds the first value that is not silent and halves its index, as two values make one
        // moment.
        int start = tape.Effects.FindIndex(sample => sample != 0) / 2;
        // The later loop begins a quarter of a second into the whole one, so 1000 samples on both
        // must agree. Dividing by 32768 brings the 16-bit values to the tape's range; the
        // tolerance allows for small differences in playback.
        Assert.Equal(whole[2 * (Pcm.Rate / 4 + 1000)] / 32768f, tape.Effects[2 * (start + 1000)], .02f);
    }

    /// <summary>
    /// The condition is never met, so the tape runs for the full time.
    /// </summary>
    private void Run(double seconds) => tape.Run(static () => false, seconds);
}

/*
 * Checks when sources and handles count as playing and how far they have come, by running a
 * headless world for set times. Source makes an object with a sound on it, Run moves the world on,
 * and the tests compare IsPlaying and Time with the seconds that have passed.
 */
namespace Doravix.Engine.Tests.Audio;

/// <summary>What plays is decided by the world's clock alone: no test needs a sound card.</summary>
public sealed class AudioClockTests
{
    /// <summary>
    /// Pcm.Rate samples make exactly one second, which the expected times rely on.
    /// </summary>
    private static readonly Sound oneSecond = new("one second", () => new Mix().Add(new float[Pcm.Rate].Select((_, i) => i % 100 / 100f).ToArray()));
    private static readonly Sound round = new("round", () => new Mix(2).Add(Voice.Strike(SoundMaterial.Wood, 440)), loopSeconds: 2);
    private readonly World world = new();

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, .5)]
    [InlineData(.5, 2)]
    public void ASourcePlaysForItsSoundsLengthByPitchEvenWhileTheGameStandsStill(float pitch, double seconds)
    {
        AudioSource source = Source(oneSecond);
        source.Pitch = pitch;
        world.Clock.TimeScale = 0;
        source.Play();
        // The two looks lie .05 s before and after the expected end. At pitch 2 the sound ends
        // after .5 s, yet Time still reads 1, because it counts the place in the sound and not the
        // time that passed.
        Run(seconds - .05);
        Assert.True(source.IsPlaying);
        Run(.1);
        Assert.False(source.IsPlaying);
        Assert.Equal(1, source.Time, .01);
    }

    [Fact]
    public void PausesHoldThePlaceAndPlayingAgainBeginsAnew()
    {
        AudioSource source = Source(oneSecond);
        source.Play();
        Run(.5);
        source.Pause();
        Assert.False(source.IsPlaying);
        Run(2);
        source.Resume();
        // The source's own pause and the pause of all audio each last 2 s; neither may move the
        // place on from .5.
        world.Audio.Paused = true;
        Run(2);
        world.Audio.Paused = false;
        Assert.True(source.IsPlaying);
        Assert.Equal(.5, source.Time, .001);
        source.Play();
        Run(.75);
        Assert.Equal(.75, source.Time, .001);
    }

    [Fact]
    public void ALoopGoesOnUntilItsObjectIsSwitchedOff()
    {
        AudioSource source = Source(round);
        source.Loop = true;
        source.PlayDelayed(1);
        Run(1);
        Assert.Equal(0, source.Time, .001);
        // The delay is used up by now, so 5 s in a loop of 2 s end at place 1 of the third round.
        Run(5);
        Assert.Equal(1, source.Time, .001);
        source.GameObject.SetActive(false);
        Assert.False(source.IsPlaying);
        // Switching the object on again does not bring the loop back; it would have to be played
        // anew.
        source.GameObject.SetActive(true);
        Run(.1);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void AHandleLetsGoOfASoundThatHasEndedAndNeverTouchesTheNextOne()
    {
        SoundHandle first = world.Audio.Play(oneSecond);
        Run(.5);
        Assert.True(first.IsPlaying);
        Run(.6);
        Assert.False(first.IsPlaying);

        SoundHandle second = world.Audio.Play(oneSecond);
        // The first handle's sound is over, so stopping it must not reach the second, even though
        // both play the same Sound.
        first.Stop();
        Run(.1);
        Assert.True(second.IsPlaying);
        second.Stop();
        Assert.False(second.IsPlaying);
    }

    private AudioSource Source(Sound sound) => new GameObject("Source").Add(new AudioSource { Sound = sound });

    private void Run(double seconds) => HeadlessHost.Run(world, seconds);
}

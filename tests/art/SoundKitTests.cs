/*
 * Renders the sounds and the music and checks their samples for loudness, length, quiet ends and
 * repeatability.
 */
using Doravix.Engine;

namespace Doravix.Art.Tests;

public sealed class SoundKitTests
{
    [Fact]
    public void EverySoundIsClearlyAudibleNeverClipsAndEndsInSilence()
    {
        Parallel.ForEach(Sounds.All.Concat(Music.All), sound =>
        {
            Pcm pcm = sound.Render();
            // The cast comes first because Math.Abs throws on the lowest short.
            int peak = pcm.Samples.Max(s => Math.Abs((int)s));
            Assert.True(peak is > 600 and < 29300, $"{sound} has its peak at {peak}");
            Assert.True(pcm.Seconds is > .03f and < 160, $"{sound} takes {pcm.Seconds} s");
            // A loop may end loud; what counts there is the jump back to its start.
            if (!sound.Loops) Assert.True(Math.Abs((int)pcm.Samples[^1]) < 50, $"{sound} ends with a click");
            else Assert.True(Math.Abs(pcm.Samples[0] - pcm.Samples[^2]) < 4000, $"{sound} clicks at its seam");
        });
    }

    [Fact]
    public async Task ASoundComesOutTheSameInEveryRunAndOnEveryThread()
    {
        short[] first = Sounds.DiceRoll.Render().Samples;
        // Another sound in between would bring out state that one rendering leaves to the next.
        _ = Sounds.Splash.Render();
        Assert.Equal(first, await Task.Run(() => Sounds.DiceRoll.Render().Samples));
    }
}

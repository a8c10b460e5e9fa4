/*
 * Checks how elapsed seconds become whole game frames at sixty a second, and how many of those
 * frames get a picture.
 */
namespace Doravix.Engine.Tests.Hosting;

public sealed class FramePacerTests
{
    /// <summary>
    /// At 59.94 Hz 6000 pictures last 100.1 s, in which exactly sixty a second would make 6006
    /// frames; those six must not show up as doubled ones. The fixed seed makes the jitter of up to
    /// .4 ms repeatable.
    /// </summary>
    [Theory]
    [InlineData(60)]
    [InlineData(59.94)]
    [InlineData(60.3)]
    public void AMonitorOfAboutSixtyHertzShowsEveryFrameOnce(double hertz)
    {
        var pacer = new FramePacer();
        var random = new Random(1);
        int odd = 0;
        for (int i = 0; i < 6000; i++)
            if (pacer.Advance(1 / hertz + (random.NextDouble() - .5) * .0008) != 1) odd++;
        Assert.Equal(0, odd);
    }

    [Theory]
    [InlineData(144)]
    [InlineData(75)]
    [InlineData(30)]
    [InlineData(1000)]
    public void GameTimeKeepsUpWithAnyMonitor(double hertz)
    {
        var pacer = new FramePacer();
        int frames = 0;
        for (int i = 0; i < (int)(hertz * 20); i++) frames += pacer.Advance(1 / hertz);
        Assert.InRange(frames, 1198, 1201);
    }

    /// <summary>
    /// A limit of 59 leaves nothing out, and 0 stands for no limit.
    /// </summary>
    [Theory]
    [InlineData(30, 600)]
    [InlineData(45, 900)]
    [InlineData(59, 1200)]
    [InlineData(144, 1200)]
    [InlineData(0, 1200)]
    public void FewerPicturesAreShownWhereThatIsWanted(float most, int pictures)
    {
        var pacer = new FramePacer();
        Assert.Equal(pictures, Enumerable.Range(0, 1200).Count(_ => pacer.TakePicture(1, most)));
    }

    [Fact]
    public void AfterAHitchTheGameGoesOnInsteadOfRacing()
    {
        var pacer = new FramePacer();
        Assert.InRange(pacer.Advance(30), 1, 4);
        // Exactly one frame here shows that the rest of the 30 seconds was dropped, not kept as a
        // debt.
        Assert.Equal(1, pacer.Advance(1 / 60.0));
    }
}

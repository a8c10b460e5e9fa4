/*
 * Checks that the screen is centred in windows of very different shapes, and that pixels and
 * logical units convert both ways.
 */
using System.Numerics;

namespace Doravix.Engine.Tests.Hosting;

public sealed class ScreenAreaTests
{
    /// <summary>
    /// 1080 * 9 / 16 = 607.5 gives the 608, and 400 * 7 / 3 = 933.3 the 933. An empty window still
    /// yields one pixel each way.
    /// </summary>
    [Theory]
    [InlineData(540, 960, 540, 960)] // as designed
    [InlineData(1920, 1080, 608, 1080)] // a wide display: upright in the middle
    [InlineData(768, 1024, 768, 1024)] // a tablet is filled
    [InlineData(400, 1200, 400, 933)] // taller than any phone
    [InlineData(1, 1, 1, 1)]
    [InlineData(0, 0, 1, 1)]
    [InlineData(3000, 2, 2, 2)]
    public void TheScreenFitsIntoTheMiddleOfAnyWindow(int width, int height, int screenWidth, int screenHeight)
    {
        ScreenArea area = ScreenArea.Fit(width, height);
        Assert.Equal((screenWidth, screenHeight), (area.Width, area.Height));
        // The margins on both sides may differ by the one pixel that an odd remainder leaves over.
        Assert.InRange(area.X - (width - area.X - area.Width), -1, 1);
        Assert.InRange(area.Y - (height - area.Y - area.Height), -1, 1);
    }

    [Fact]
    public void PixelsCountFromAboveAndLogicalUnitsFromBelow()
    {
        ScreenArea area = ScreenArea.Fit(1920, 1080);
        Assert.Equal(new(0, area.LogicalHeight), area.ToLogical(new(area.X, 0)));
        Vector2 there = new(300, 1500);
        Assert.True(Vector2.Distance(there, area.ToLogical(area.ToPixel(there))) < .01f);
    }
}

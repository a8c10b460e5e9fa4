/*
 * Paints on a floor of 10 by 20 units centred at x = 5 and checks the share of each colour, the
 * colour at a point and the visible pixels. Positions are given in world units, so the floor
 * covers x from 0 to 10 and y from -10 to 10. CameraDrawTexture does the painting, and its result
 * is read back through the PaintedTexture on the same object.
 */
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class PaintTests
{
    private readonly World world = new();
    private readonly GameObject floor = new("floor");
    private readonly CameraDrawTexture canvas;

    public PaintTests()
    {
        floor.Transform.Position = new(5, 0, 0);
        canvas = floor.Add(new CameraDrawTexture { dimensione = new(10, 20) });
    }

    [Fact]
    public void Shares_are_those_of_the_painted_areas_and_later_paint_covers_earlier()
    {
        canvas.Paint(new(5, -4), new(5, 4), 2, Palette.Red);
        // A stroke 8 long and 2 wide has round ends that add up to a circle of radius 1, hence 16
        // + pi out of 200 square units.
        float stroke = (8 * 2 + MathF.PI) / 200;
        Assert.Equal(stroke, canvas.PercentualeColore(Palette.Red), .002f);
        canvas.Paint(new(5, 0), new(5, 40), 2, Palette.Blue);
        // Blue's round end bites as much out of the red as red's own lower end adds, which leaves
        // 4 by 2 units. The part of the blue stroke beyond the floor is simply cut off.
        Assert.Equal(4 * 2 / 200f, canvas.PercentualeColore(Palette.Red), .004f);
        Assert.Equal(Palette.Blue, canvas.ColorAt(new(5, 3)));
        Assert.Equal(Palette.Red, canvas.ColorAt(new(5, -3)));
        Assert.Null(canvas.ColorAt(new(8, 0)));
        // A point off the floor answers null, just like a bare one.
        Assert.Null(canvas.ColorAt(new(50, 0)));
        canvas.Resetta();
        Assert.Equal(0, canvas.PercentualeColore(Palette.Blue));
    }

    [Fact]
    public void What_counts_is_what_is_seen()
    {
        canvas.Splash(new(4, 3), 2, Palette.Red);
        PaintedTexture seen = floor.Need<PaintedTexture>();
        int painted = 0;
        for (int y = 0; y < seen.Height; y++)
            for (int x = 0; x < seen.Width; x++)
                if (seen.AlphaAt(x, y) > 127) painted++;
        float share = canvas.PercentualeColore(Palette.Red);
        Assert.InRange(share, .02f, .06f);
        // The share is held against the pixels that are more than half opaque, with 5 percent
        // allowed for the difference.
        Assert.Equal(painted / (float)(seen.Width * seen.Height), share, share * .05f);
    }

    [Fact]
    public void A_floor_that_is_gone_takes_no_more_paint()
    {
        canvas.Splash(new(5, 0), 1, Palette.Red);
        PaintedTexture seen = floor.Need<PaintedTexture>();
        floor.Destroy();
        world.Step();
        // Its pixels lie in memory that nobody watches: reaching for them would end the process.
        canvas.Splash(new(5, 0), 1, Palette.Red);
        canvas.Resetta();
        Assert.Equal(0, seen.AlphaAt(250, 500));
    }

    [Fact]
    public void A_brush_leaves_a_line_and_lifts_when_it_is_switched_off()
    {
        GameObject roller = new("roller");
        roller.Add(new Brush { canvas = canvas, colore = Palette.Red, larghezza = 1 });
        foreach (float x in new[] { 1f, 4 })
        {
            roller.Transform.Position = new(x, 0, 0);
            world.Step();
        }
        roller.SetActive(false);
        roller.Transform.Position = new(9, 0, 0);
        roller.SetActive(true);
        world.Step();
        // 2.5 is painted because the brush joins its places from frame to frame; 6.5 stays bare
        // because switching off ended the stroke, and a new one began at 9.
        Assert.Equal([true, true, true, false, true], new[] { 1f, 2.5f, 4, 6.5f, 9 }.Select(x => canvas.ColorAt(new(x, 0)) is not null));
    }
}

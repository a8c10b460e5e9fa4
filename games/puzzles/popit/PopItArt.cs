/*
 * Draws the pop-it mat, its bubbles and the figures around it, and tells where each bubble lies.
 * Line numbers tie it together: the same index picks a band of the mat, a pastel, a bubble picture
 * and a row in PlaceOf. Bands and Cloud serve both the full mat and the small one in the header,
 * at different sizes.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.PopIt;

/// <summary>A rubber cloud with a pastel for each line of bubbles. 100 art units are one of the world.</summary>
internal static class PopItArt
{
    public const int Lines = 6, Bubbles = 6;

    /// <summary>From bubble to bubble.</summary>
    public const float Step = 154;
    /// <summary>
    /// Indexed by line, so it needs at least as many colours as there are Lines.
    /// </summary>
    private static readonly SKColor[] pastels = [Palette.Pink, Palette.Orange, Palette.Sun, Palette.Lime, Palette.Aqua, Palette.Grape];

    public static readonly Picture Mat = new("popit/mat", 1060, 1120, k =>
    {
        SKPath cloud = Cloud(Bubbles * Step, Lines * Step);
        k.Shadow(cloud, 26);
        // Order matters here. The outline goes round the cloud and its copy 16 lower, and the
        // fills then cover its inner half, so 11 of the 22 stay visible. Of the lower copy only a
        // strip shows under the white cloud, as the mat's thickness.
        k.Stroke(cloud.Plus(cloud.Move(0, 16)), Palette.Ink, 22);
        k.Fill(cloud.Move(0, 16), Palette.Lilac.Shade(.35f));
        k.Fill(cloud, Palette.White);
        k.Inside(cloud, () => Bands(k, Lines, Step, 1400));
        // Clipping to the cloud keeps just the inner half of this stroke, a pale rim 11 wide on
        // top of the bands.
        k.Inside(cloud, () => k.Stroke(cloud, Palette.White.Alpha(.55f), 22));
    }, overhang: 40);

    public static readonly Picture Frame = new("popit/frame", 100, 100, k => k.Stroke(Shape.Circle(0, 0, 43), Palette.White, 7), overhang: 8);
    /// <summary>White, to take the colour of a line.</summary>
    public static readonly Picture Drop = new("popit/drop", 100, 100, k =>
    {
        k.Fill(Shape.Circle(0, 0, 46), Palette.White);
        k.Fill(Shape.Oval(0, 14, 34, 26), Palette.White.Shade(.12f));
    }, overhang: 4);

    private static readonly Picture[] up = Draw(false), down = Draw(true);

    public static Vector2 PlaceOf(int line, int index) => new((index - (Bubbles - 1) / 2f) * Step, ((Lines - 1) / 2f - line) * Step);
    public static SKColor ColorOf(int line) => pastels[line];
    public static Picture Bubble(int line, bool isPopped) => (isPopped ? down : up)[line];

    /// <summary>The last bubble's. It looks up the screen with 1 and down with -1.</summary>
    public static Picture Face(int way) => new($"popit/face{way}", 100, 100, k => k.Face(0, -2, 46, Mood.Shocked, 0, -way), overhang: 10);

    /// <summary>Who sits at an edge: a penguin in the side's colour, or the robot that plays for it.</summary>
    public static Picture Sitter(Giocatore side, bool isBot, Mood mood) => Picture.Figure($"popit/sitter {side} {isBot} {mood}", k =>
    {
        if (isBot) k.Robot(side.ToColor(), mood);
        else k.Penguin(side.ToColor(), mood, cheers: mood == Mood.Joy);
    });

    public static void Bubble(ArtKit k, int line, bool isPopped)
    {
        // Tinted by .12 where the bands take .5, so a bubble is stronger in colour than the band
        // it lies on.
        SKColor color = pastels[line].Tint(.12f);
        if (isPopped)
        {
            SKPath dent = Shape.Circle(0, 0, 40);
            k.Fill(dent, color.Shade(.42f));
            k.Inside(dent, () =>
            {
                // Moved down by 7 inside the dent, this disc leaves a dark crescent at the top,
                // which makes the bubble look hollow.
                k.Fill(Shape.Circle(0, 7, 40), color.Shade(.22f));
                k.Fill(Shape.Oval(0, 24, 20, 7), color.Tint(.2f));
            });
            return;
        }
        // Lower by 5 and wider by 1 than the body drawn over it, this disc shows as a shadow of 6
        // at the bottom.
        k.Fill(Shape.Circle(0, 5, 42), color.Shade(.45f).Alpha(.6f));
        k.Body(Shape.Circle(0, 0, 41), color, 9, .85f, line: 2.4f);
    }

    public static void Header(ArtKit k)
    {
        k.Figure(0, 4, 100, () =>
        {
            SKPath cloud = Cloud(150, 84, 26);
            k.Body(cloud, Palette.White, 4);
            k.Inside(cloud, () => k.At(0, 0, 100, () => Bands(k, 3, 34, 260)));
        }, reach: 140);
        for (int line = 0; line < 3; line++)
            for (int i = 0; i < 5; i++)
            {
                float x = (i - 2) * 34, y = 4 + (line - 1) * 34;
                // The middle is left free for the large bubble with the face, which is drawn last
                // and so lies over its neighbours.
                if (line == 1 && i == 2) continue;
                k.At(x, y, 36, () => Bubble(k, line, isPopped: true));
            }
        k.Figure(0, 0, 74, () =>
        {
            k.Body(Shape.Circle(0, 0, 44), pastels[1], 8, .7f);
            k.Face(0, -2, 46, Mood.Shocked, -1, .2f);
        });
    }

    private static void Bands(ArtKit k, int lines, float step, float width)
    {
        for (int i = 0; i < lines; i++)
        {
            // The outer bands reach to the hem.
            float more = i == 0 || i == lines - 1 ? step : 0, side = i == 0 ? -1 : 1;
            // An outer band gets one more step outwards: with 6 lines of 154, the first runs from
            // about -616 to -308, beyond the puffs, which end at 539. The extra 1 in height makes
            // neighbours overlap, so that no seam shows.
            k.Fill(Shape.Box(0, (i - (lines - 1) / 2f) * step + side * more / 2, width, step + more + 1, 0), pastels[i].Tint(.5f));
        }
    }

    /// <summary>A box with puffs all round.</summary>
    private static SKPath Cloud(float width, float height, float puff = 92)
    {
        SKPath cloud = Shape.Box(0, 0, width + puff * .3f, height + puff * .3f, puff * .6f);
        int across = 6;
        for (int i = 0; i < across; i++)
        {
            // Puffs sit in the middle of six equal parts of each side, at full size and .82 in
            // turn. Their centres lie a little inside the edge, so with 924 and 92 they reach 462
            // + .84 * 92, about 539, up and down, and about 526 to the sides.
            float at = (i + .5f) / across - .5f, size = i % 2 == 0 ? 1 : .82f;
            foreach (int side in new[] { -1, 1 })
                cloud = cloud.Plus(Shape.Circle(at * width, side * (height / 2 - puff * .16f), puff * size))
                    .Plus(Shape.Circle(side * (width / 2 - puff * .3f), at * height, puff * size));
        }
        return cloud;
    }

    /// <summary>
    /// The position in the array is the line, as Bubble expects, and line and state in the name
    /// keep the pictures apart.
    /// </summary>
    private static Picture[] Draw(bool isPopped) =>
        [.. Enumerable.Range(0, Lines).Select(line => new Picture($"popit/bubble{line}-{isPopped}", 100, 100, k => Bubble(k, line, isPopped), overhang: 8))];
}

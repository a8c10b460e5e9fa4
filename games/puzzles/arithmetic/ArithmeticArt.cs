/*
 * Draws what the arithmetic game shows: tray, sign, score pot, bot, bee and slates. The Picture
 * members serve the sprites in the scene, while the methods that take an ArtKit draw straight into
 * the card and the tutorial. Both ways end in the same Slate routine, so a slate looks alike in
 * play and in the pictures.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.MathGame;

/// <summary>Things of a schoolroom in which a bee teaches. 100 art units are one of the world, but for figures.</summary>
internal static class ArithmeticArt
{
    /// <summary>World units of a slate with its frame.</summary>
    public const float SlateSize = 3.1f;
    private static readonly SKColor stone = Palette.Slate.Shade(.55f), wood = Palette.Tan;

    /// <summary>Lies between the two halves; its right end is free for the way out.</summary>
    public static readonly Picture Tray = new("arithmetic/tray", 1400, 60, k =>
    {
        // The shadow reaches down to 30 and the wood only to 18, so a dark strip of 12 units stays
        // visible below the tray.
        k.Fill(Shape.Box(0, 8, 1400, 44, 0), Palette.Ink.Alpha(.3f));
        k.Fill(Shape.Box(0, -2, 1400, 40, 0), wood);
        k.Fill(Shape.Box(0, 13, 1400, 10, 0), wood.Shade(.3f));
        foreach ((float x, float length, SKColor color) in new[] { (-360f, 90f, Palette.White), (-215f, 60f, Palette.Sun), (250f, 80f, Palette.Lime) })
            k.Fill(Shape.Box(x, -10, length, 18, 8), color);
        k.Fill(Shape.Box(20, -16, 150, 34, 10), Palette.Orange);
        k.Fill(Shape.Box(20, -2, 150, 12, 4), Palette.Cream);
    }, overhang: 10);

    /// <summary>
    /// At 100 units to one of the world, the picture is 7.2 wide and 2.7 high.
    /// </summary>
    public static readonly Picture Sign = new("arithmetic/sign", 720, 270, k => k.Figure(0, 0, 270, () =>
    {
        k.Body(Shape.Box(0, 0, 250, 90, 13), Palette.Sun.Mix(Palette.Orange, .25f), 5);
        k.Fill(Shape.Box(0, 0, 232, 73, 8), stone);
    }, reach: 150), overhang: 30);

    /// <summary>The number stands in the middle of its label.</summary>
    public static readonly Picture Pot = Picture.Figure("arithmetic/pot", k => k.At(0, -8, 100, () =>
    {
        k.Body(Shape.Twin(0, -26, 36, -26, 49, 8, 32, 42, 0, 45), Palette.Sun.Mix(Palette.Orange, .3f));
        k.Body(Shape.Box(0, -30, 80, 15, 7), Palette.Sun.Tint(.1f), 3);
        k.Fill(Shape.Circle(0, 9, 30), Palette.Cream);
    }));

    public static readonly Picture Bot = Picture.Figure("arithmetic/bot", k => k.Robot(Palette.Blue));

    public static Picture Bee(Mood mood) => Picture.Figure($"arithmetic/bee{mood}", k => k.Bee(mood));
    /// <summary>
    /// Side and look are both part of the name, as in slateROSSOWrong, because each of them changes
    /// the drawing.
    /// </summary>
    public static Picture Slate(Giocatore side, SlateLook look) => Picture.Figure($"arithmetic/slate{side}{look}", k => Slate(k, side, look));

    public static void Slate(ArtKit k, Giocatore side, SlateLook look)
    {
        SKPath frame = Shape.Box(0, 0, 98, 94, 15), plate = Shape.Box(0, 0, 78, 74, 7);
        k.Body(frame, side.ToColor(), 6);
        k.Fill(plate, look switch { SlateLook.Right => Palette.Green.Shade(.35f), SlateLook.Wrong => stone.Tint(.3f), _ => stone });
        // Only a wrong slate goes on to get cracks.
        if (look != SlateLook.Wrong) return;
        // Kept inside the plate, so that the cracks end at the frame.
        k.Inside(plate, () => k.Stroke(Shape.Svg("M-42 -22 L-16 -10 L-8 8 L12 14 L20 40 M-16 -10 L-4 -40 M12 14 L42 -4 M-8 8 L-30 40"), Palette.Ink, 7));
        k.Inside(plate, () => k.Stroke(Shape.Svg("M-42 -19 L-16 -7 L-8 11 L12 17 L20 43 M12 17 L42 -1"), Palette.White.Alpha(.35f), 2));
    }

    public static void Header(ArtKit k)
    {
        Number(k, -54, 2, 84, -9, Giocatore.ROSSO, "7");
        Number(k, 56, 2, 84, 9, Giocatore.BLU, "8");
        k.Figure(0, -24, 84, () => k.Bee(Mood.Cheeky));
        k.Figure(2, 20, 60, () =>
        {
            k.Body(Shape.Box(0, 0, 120, 52, 10), Palette.Sun.Mix(Palette.Orange, .25f), 4);
            k.Fill(Shape.Box(0, 0, 106, 39, 6), stone);
        });
        k.Text("3 + 4", 2, 20, 20, Palette.White, bold: true);
    }

    /// <summary>
    /// The number is half as large as its slate, 42 on one of 84, and gets the same turn so that
    /// both tilt together.
    /// </summary>
    public static void Number(ArtKit k, float x, float y, float size, float turn, Giocatore side, string number, SlateLook look = SlateLook.Blank)
    {
        k.Figure(x, y, size, () => Slate(k, side, look), turn);
        k.At(x, y, 100, () => k.Text(number, 0, 0, size * .5f, Palette.White, bold: true), turn);
    }
}

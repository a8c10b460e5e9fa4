/*
 * Draws the duel's pictures, each through a lambda over an art kit, with coordinates measured from
 * the picture's middle and y growing downwards. The scenery, the safe door and the extras are
 * static fields that GuardsTemplate hands to its renderers; the caught figure is a method because
 * its colour depends on the side. Shapes are painted from back to front, so the order of the calls
 * inside a lambda is part of the drawing. GuardsTemplate sets the size in the yard, so a changed
 * outline must be checked against the colliders there.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.GuardieLadri;

internal static class GuardsArt
{
    /// <summary>
    /// Static fields are set in the order they are written, so these stand before the pictures
    /// whose lambdas read them.
    /// </summary>
    private static readonly SKColor leaf = Palette.Felt.Mix(Palette.Night, .12f), skin = Palette.Hex(0xFFC59A);

    /// <summary>The torch's light: bright where it leaves, gone at its end.</summary>
    public static readonly Picture Beam = new("guards/beam", 600, 800, k =>
    {
        // The gradient starts at the torch, (0, 400), and fades to nothing 800 units away, at y
        // -400 on the axis. The outline runs on to -420, so the light ends softly and not at an
        // edge. 282 sideways over 820 is about 19 degrees from the axis, the number in
        // GuardsTemplate.BeamAngle: change both together.
        using var light = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(0, 400), 800, [Palette.Sun.Tint(.5f).Alpha(.95f), Palette.Sun.Tint(.25f).Alpha(.6f), Palette.Sun.Alpha(0)],
                [0, .55f, 1], SKShaderTileMode.Clamp),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14),
        };
        k.Canvas.DrawPath(Shape.Svg("M-14 400 L-282 -420 H282 L14 400Z"), light);
    });
    public static readonly Picture Tree = Picture.Figure("guards/tree", k =>
    {
        SKPath crown = Shape.Circle(0, 0, 33);
        // Lobes of radius 16 set 31 from the middle reach 47, level with Barrel's rim, so one size
        // factor fits both in the yard. They are joined first, so Body gets the crown as a single
        // shape.
        for (int i = 0; i < 8; i++) crown = crown.Plus(Shape.Circle(0, -31, 16).Turn(i * 45 + 12));
        k.Body(crown, leaf, 6);
        foreach ((float x, float y) in new[] { (-14f, -16f), (14f, -8f), (-6f, 12f), (20f, 16f), (-24f, 6f) })
            k.Stroke(Shape.Svg("M-7 0 Q0 -8 7 0").Move(x, y), leaf.Tint(.22f), 3.4f);
    });
    public static readonly Picture Barrel = Picture.Figure("guards/barrel", k =>
    {
        k.Body(Shape.Circle(0, 0, 47), Palette.Coal, 5);
        k.Body(Shape.Circle(0, 0, 39), Palette.Brown, 4);
        // Each line is a chord of a circle of radius 37, so it ends inside the lid of 39: 74 long
        // at x 0, about 62 at x 20.
        foreach (float x in new[] { -20f, 0, 20 }) k.Fill(Shape.Box(x, 0, 3, MathF.Sqrt(37 * 37 - x * x) * 2, 1), Palette.Brown.Shade(.3f));
    });
    public static readonly Picture Pot = Picture.Figure("guards/pot", k =>
    {
        k.Body(Shape.Circle(0, 0, 46), Palette.Clay, 5);
        k.Fill(Shape.Circle(0, 0, 35), Palette.Brown.Shade(.4f));
    });
    public static readonly Picture Leaves = Picture.Figure("guards/leaves", k =>
    {
        // 7f keeps the angle fractional, about 51.4 degrees a leaf; whole-number division would
        // space the ring unevenly.
        for (int i = 0; i < 7; i++) k.Body(Shape.Blob(0, 2, 12, -22, 0, -50, -12, -22).Turn(i * 360 / 7f), i % 2 == 0 ? Palette.Green : Palette.Green.Shade(.18f), 3);
        k.Fill(Shape.Circle(0, 0, 7), Palette.Lime);
    }, spins: true);
    public static readonly Picture Shadow = new("guards/shadow", 100, 100, k => k.Fill(Shape.Circle(0, 0, 47), Palette.Ink));
    /// <summary>Lies under a figure in its side's colour, whatever it plays.</summary>
    public static readonly Picture Spot = new("guards/spot", 100, 100, k => k.Fill(Shape.Circle(0, 0, 47), Palette.White));
    public static readonly Picture Coin = Picture.Figure("guards/coin", k => k.Coin());
    public static readonly Picture Note = Picture.Figure("guards/note", k => k.Note());
    public static readonly Picture Sweat = Picture.Figure("guards/sweat", k => k.Body(Shape.Twin(0, -40, 14, -10, 20, 14, 0, 34), Palette.Frost, 6), spins: true);

    /// <summary>The door of a safe in its wall. Closed, it is so large that only its middle is in view.</summary>
    public static readonly Picture Cover = new("guards/cover", 400, 400, k =>
    {
        SKColor wall = Palette.Plum.Shade(.2f), door = Palette.Steel;
        k.Fill(Shape.Circle(0, 0, 200), wall);
        // Bricks of 41 by 18 on a grid of 44 by 21 leave joints of 3. The remainder keeps the sign
        // of i, so odd rows shift 22 left above the middle and 22 right below it, half a brick
        // either way. Within cuts them at radius 194 and leaves a plain rim of 6.
        for (int i = -8; i <= 8; i++)
            for (int j = -3; j <= 3; j++) k.Fill(Shape.Box(j * 44 + i % 2 * 22, i * 21, 41, 18, 3).Within(Shape.Circle(0, 0, 194)), wall.Tint(.07f));
        k.Fill(Shape.Circle(0, 0, 89), Palette.Ink);
        k.Fill(Shape.Circle(0, 0, 87), door.Shade(.25f));
        // Moved up by 1.5, this disc leaves more of the dark one showing below. The inner disc
        // moves down and shows it above, so the door looks raised and its middle sunken.
        k.Fill(Shape.Circle(0, -1.5f, 84), door);
        k.Fill(Shape.Circle(0, 0, 64), door.Shade(.25f));
        k.Fill(Shape.Circle(0, 1.5f, 62), door.Tint(.2f));
        for (int i = 0; i < 12; i++) k.Fill(Shape.Circle(0, -74, 4).Turn(i * 30 + 15), door.Shade(.35f));
        // Rim, spokes and knobs become one path, so the shadow 3 lower and the outline follow the
        // whole wheel. The fill comes after the stroke and covers its inner half.
        SKPath wheel = Shape.Ring(0, 0, 45, 37);
        for (int i = 0; i < 5; i++) wheel = wheel.Plus(Shape.Limb(4, 0, 0, 0, -52).Turn(i * 72)).Plus(Shape.Circle(0, -54, 6).Turn(i * 72));
        k.Fill(wheel.Move(0, 3), door.Shade(.3f));
        k.Stroke(wheel, Palette.Ink, 3);
        k.Fill(wheel, Palette.Sun);
    });

    /// <summary>Paving by moonlight.</summary>
    public static readonly SKColor Ground = Palette.Night.Mix(Palette.Slate, .55f);

    /// <summary>Where the money goes.</summary>
    public static readonly Picture Sign = Picture.Figure("guards/sign", k =>
    {
        SKColor pig = Palette.Pink;
        // Ears and feet come before the body, which covers their inner ends.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Blob(s * 18, -28, s * 34, -44, s * 36, -22), pig.Shade(.08f), 2);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(s * 22, 38, 15, 16, 5), pig.Shade(.12f), 2);
        k.Body(Shape.Oval(0, 4, 46, 36), pig, 6);
        k.Fill(Shape.Box(0, -25, 26, 6, 3), Palette.Ink);
        k.Fill(Shape.Oval(0, 8, 33, 21), Palette.Cream);
    });

    /// <summary>A clock without hands: a number does.</summary>
    public static readonly Picture Clock = Picture.Figure("guards/clock", k =>
    {
        k.Body(Shape.Circle(0, 0, 47), Palette.Steel, 5);
        k.Fill(Shape.Circle(0, 0, 38), Palette.Cream);
        for (int i = 0; i < 12; i++) k.Fill(Shape.Limb(3, 0, -35, 0, -32).Turn(i * 30), Palette.Slate);
    });

    /// <summary>The white frame of an instant photograph, nearly as large as the field is wide.</summary>
    public static readonly Picture Photo = new("guards/photo", 560, 640, k =>
    {
        // The hole is cut out, not painted, so what lies behind the photo stays visible. It sits
        // 32 above the middle: the border is 42 at the top and 106 at the bottom, where the
        // scribble goes.
        SKPath frame = Shape.Box(0, 0, 560, 640, 14).Minus(Shape.Box(0, -32, 488, 492, 6));
        k.Shadow(frame, 14);
        k.Body(frame, Palette.White, 4, line: 3);
        k.Stroke(Shape.Svg("M-150 262 Q-120 238 -96 262 T-40 262 T16 258 T72 264 L150 252"), Palette.Slate, 7);
    }, overhang: 40);

    /// <summary>Caught.</summary>
    public static Picture HandsUp(Giocatore side) => Picture.Figure($"guards/caught-{side}", k =>
    {
        // s mirrors one arm into two. The runner is drawn last, over their inner ends.
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Limb(13, s * 26, 6, s * 40, -12, s * 34, -38), side.ToColor().Shade(.1f), 2);
            k.Body(Shape.Circle(s * 34, -42, 9), skin, 2);
        }
        k.Runner(Outfit.Thief, side.ToColor(), 0, Mood.Shocked);
    }, spins: true);
}

/*
 * Draws what is seen in the underwater duel, partly as ready pictures and partly as drawing
 * methods on ArtKit. The pictures go to the template, which hangs them on game objects; the
 * methods also serve the tutorial, so both show the same shapes. A diver exists in two forms: body
 * and tail as separate pictures, so that the game can swing the tail by itself, and Diver, which
 * puts them together for a still image. Shapes are laid out around (0, 0) with y growing
 * downwards, and later calls paint over earlier ones.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Sottacqua;

internal static class UnderwaterArt
{
    public static readonly Picture Bubble = new("underwater/bubble", 100, 100, k =>
    {
        k.Fill(Shape.Circle(0, 0, 45), Palette.White.Alpha(.28f));
        k.Stroke(Shape.Circle(0, 0, 44), Palette.White.Alpha(.9f), 6);
        k.Fill(Shape.Oval(-16, -18, 11, 8).Turn(-35, -16, -18), Palette.White);
    }, overhang: 4);
    public static readonly Picture Jaws = Picture.Figure("underwater/piranha", k => k.Piranha());
    public static readonly Picture Patch = Picture.Figure("underwater/plaster", k => k.Plaster(), spins: true);

    /// <summary>Clams tell the lives.</summary>
    public static readonly Picture Clam = Picture.Figure("underwater/clam", k =>
    {
        k.Body(Shape.Svg("M-46 6 Q-46 -44 0 -46 Q46 -44 46 6 Q40 44 0 46 Q-40 44 -46 6Z"), Palette.Tan, 8);
        // The grooves fan out from the hinge: for x = 26 the line starts at 10.4 near the bottom
        // and ends at 28.6 near the top.
        foreach (int x in new[] { -26, 0, 26 }) k.Stroke(Shape.Svg($"M{x * .4f} 44 Q{x} 10 {x * 1.1f} -40"), Palette.Tan.Shade(.16f), 4);
        k.Fill(Shape.Circle(0, -2, 30), Palette.Cream);
    });

    /// <summary>Dark rocks on both sides with weeds on them, seen from far away.</summary>
    public static readonly Picture Rocks = new("underwater/rocks", 1400, 1300, k =>
    {
        foreach (int s in new[] { -1, 1 })
        {
            // The two sides are shifted against each other by 280 in all, so that the rocks do not
            // stand as mirror images.
            float shift = s > 0 ? 140 : -140;
            k.Fill(Shape.Oval(s * 660, shift - 190, 210, 260).Plus(Shape.Oval(s * 640, shift + 190, 170, 240)), Palette.Night.Alpha(.15f));
            k.Fill(Shape.Oval(s * 690, shift - 100, 170, 190).Plus(Shape.Oval(s * 680, shift + 280, 130, 180)), Palette.Night.Alpha(.18f));
            // A negative s mirrors the weed. Scaling comes before moving, so the foot at (0, 0)
            // stays where Move puts it, whatever the size.
            foreach ((int x, int y, float size) in new[] { (455, -70, 1f), (390, -40, .7f), (520, 250, 1.15f) })
                k.Fill(Shape.Limb(20, 0, 0, 20, -60, -14, -120, 18, -180, 0, -240).Scale(s * size, size).Move(s * x, shift + y + 110), Palette.Felt.Alpha(.5f));
        }
    });

    /// <summary>Small fry on its way home.</summary>
    public static readonly Picture Shoal = new("underwater/shoal", 420, 240, k =>
    {
        // The tail triangle spreads out to the left of the oval, so the shoal swims to the right.
        foreach ((int x, int y) in new[] { (-150, 10), (-70, -50), (-60, 50), (30, 0), (100, -64), (130, 54) })
            k.Fill(Shape.Oval(x, y, 30, 15).Plus(Shape.Poly(3, x - 24, y, x - 50, y - 17, x - 50, y + 17)), Palette.White);
    });

    /// <summary>The sun, from below.</summary>
    public static readonly Picture Light = new("underwater/light", 1125, 1100, k =>
    {
        // A ray is twice as wide at the bottom as at the top, and lean shifts its lower end. The
        // first one runs from -465 to -375 at the top and from -660 to -480 at the bottom.
        foreach ((int top, int width, int lean) in new[] { (-420, 90, -150), (-190, 150, -60), (120, 110, 60), (380, 170, 170) })
        {
            // The white has faded out at 480, above the picture's lower edge at 550, so the rays
            // end without a visible cut.
            using var fade = new SKPaint { IsAntialias = true,
                Shader = SKShader.CreateLinearGradient(new(0, -550), new(0, 480), [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp) };
            k.Canvas.DrawPath(Shape.Poly(0, top - width / 2, -550, top + width / 2, -550, top + width + lean, 550, top - width + lean, 550), fade);
        }
    });

    /// <summary>
    /// Three colours, turned by 0, 40 and 80 degrees. The index is part of the picture's name and
    /// keeps the three apart.
    /// </summary>
    private static readonly Picture[] corals = [.. new[] { Palette.Pink, Palette.Pink.Mix(Palette.Orange, .4f),
        Palette.Pink.Mix(Palette.Grape, .25f) }.Select((color, i) => Picture.Figure($"underwater/coral {i}", k => k.Coral(color, i * 40)))];
    /// <summary>
    /// Tail uses the side's number as an index here, so the values of Giocatore have to run from 0
    /// without gaps.
    /// </summary>
    private static readonly Picture[] tails = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"underwater/tail {side}", k => k.DiverTail(side), spins: true))];

    /// <summary>
    /// Takes numbers from 0 up and wraps round after three: 7 gives the coral at index 1. A
    /// negative number would fall outside the array.
    /// </summary>
    public static Picture Coral(int number) => corals[number % corals.Length];
    public static Picture Body(Giocatore side, Mood mood) => Picture.Figure($"underwater/body {side} {mood}", k => k.DiverBody(side, mood), spins: true);
    public static Picture Tail(Giocatore side) => tails[(int)side];

    /// <summary>A fish from above, its nose up.</summary>
    public static void Diver(this ArtKit k, Giocatore side, Mood mood = Mood.Happy, bool plaster = false)
    {
        // Save and Restore enclose each half, so that the shift and scale of the tail do not carry
        // over to the body. The tail comes first, because the body has to cover the joint.
        k.Canvas.Save();
        k.Canvas.Translate(0, 42);
        k.Canvas.Scale(.6f);
        k.DiverTail(side);
        // Drawn in the tail's own space, so the plaster shrinks and moves with the tail.
        if (plaster) k.Plaster();
        k.Canvas.Restore();
        k.Canvas.Save();
        k.Canvas.Translate(0, -8);
        k.Canvas.Scale(.92f);
        k.DiverBody(side, mood);
        k.Canvas.Restore();
    }

    public static void Piranha(this ArtKit k)
    {
        SKColor skin = Palette.Slate;
        // Fins come before the round body, which hides their roots.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Blob(s * 36, -6, s * 52, -18, s * 50, 14, s * 38, 16), skin.Shade(.15f), 3);
        k.Body(Shape.Poly(6, -12, -36, 0, -54, 14, -36), skin.Shade(.15f), 3);
        k.Body(Shape.Circle(0, 0, 42), skin, 8);
        k.Eyes(0, -14, 34, Mood.Angry, 0, .3f, skin);
        k.Body(Shape.Svg("M-30 10 Q0 2 30 10 Q28 36 0 36 Q-28 36 -30 10Z"), Palette.Hex(0x8E1F45), 0);
        // Five upper teeth, their roots lower towards the corners as the lip curves: 7 in the
        // middle, 9.4 at the ends. The four lower ones, for i from -2 to 1, stand in the gaps, the
        // first at -14.5 between upper teeth at -22 and -11.
        for (int i = -2; i <= 2; i++)
        {
            k.Fill(Shape.Poly(1, i * 11 - 5.5f, 7 + i * i * .6f, i * 11 + 5.5f, 7 + i * i * .6f, i * 11, 20), Palette.White);
            if (i < 2) k.Fill(Shape.Poly(1, i * 10 + 1, 35 - i * i, i * 10 + 10, 35 - i * i, i * 10 + 5.5f, 24), Palette.White);
        }
    }

    public static void Coral(this ArtKit k, SKColor color, float turn = 0)
    {
        SKPath arms = Shape.Circle(0, 0, 24);
        for (int i = 0; i < 7; i++)
        {
            SKPath arm = Shape.Limb(15, 0, 0, 4, -24, 0, -40).Plus(Shape.Limb(11, 3, -22, 15, -34)).Plus(Shape.Circle(0, -41, 9));
            // The arms are merged into one path before Body draws it, so the outline runs round
            // the whole coral and not across its middle.
            arms = arms.Plus(arm.Turn(i * 360 / 7f + turn));
        }
        k.Body(arms, color, 6);
        // The same angle as for the arms puts a light dot on the tip of each.
        for (int i = 0; i < 7; i++) k.Fill(Shape.Circle(0, -40, 4).Turn(i * 360 / 7f + turn), color.Tint(.45f));
        foreach ((int x, int y) in new[] { (-8, -6), (9, -2), (-1, 10) }) k.Fill(Shape.Circle(x, y, 4), color.Shade(.2f));
    }

    private static void DiverBody(this ArtKit k, Giocatore side, Mood mood = Mood.Happy)
    {
        SKColor team = side.ToColor();
        bool isRed = side == Giocatore.ROSSO;
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Blob(s * 22, -4, s * 48, 10, s * 42, 30, s * 22, 20), team.Shade(.12f), 3);
        k.Body(isRed ? Shape.Twin(0, -46, 24, -36, 32, -8, 22, 26, 0, 46) : Shape.Twin(0, -42, 30, -34, 35, -4, 20, 28, 0, 44), team, 7);
        // Red wears two stripes, the other side one. The middle of a stripe is 5 higher than its
        // ends, so it points to the nose.
        foreach (int y in isRed ? new[] { 8, 24 } : [16]) k.Fill(Shape.Limb(7, -19, y + 5, 0, y, 19, y + 5), Palette.White.Alpha(.9f));
        if (isRed)
        {
            // A diving mask with its snorkel.
            k.Body(Shape.Limb(7, 27, -16, 36, -2, 34, 14), Palette.Lime, 2);
            k.Body(Shape.Box(0, -20, 52, 28, 13), Palette.Lime, 3);
        }
        // The eyes come last, since they have to lie on top of the mask.
        k.Eyes(0, -20, 24, mood, 0, -.4f, team);
    }

    private static void DiverTail(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        // Both tails begin at y = -44, where they join the body. Red's is forked, with its notch
        // at y = 18; the other is a closed fan.
        k.Body(side == Giocatore.ROSSO ? Shape.Svg("M-8 -44 H8 Q14 0 40 36 Q12 28 0 18 Q-12 28 -40 36 Q-14 0 -8 -44Z")
            : Shape.Svg("M-8 -44 H8 Q20 -14 34 14 Q28 44 0 42 Q-28 44 -34 14 Q-20 -14 -8 -44Z"), team.Shade(.1f), 5);
    }

    private static void Plaster(this ArtKit k)
    {
        foreach (int turn in new[] { -45, 45 }) k.Body(Shape.Box(0, 0, 76, 24, 11).Turn(turn), Palette.Tan, 3);
        // The pad covers the place where the two strips cross.
        k.Fill(Shape.Box(0, 0, 17, 17, 4).Turn(45), Palette.Cream);
    }
}

/*
 * Draws everything that is seen of the snake duel with vector shapes. The field's pictures are
 * fixed, while Head, Tongue and Joint make one for a side and a mood or pattern, under a name
 * built from the same values. They hand the drawing to SnakeHead and SnakeJoint, which the
 * tutorial calls directly too, so a change there shows in the game and in its explanation. Within
 * a drawing, later shapes cover earlier ones, so the order of calls matters.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Snake;

/// <summary>Toy snakes of wooden beads. Red is round-headed and striped, blue has a horn and spots.</summary>
internal static class SnakesArt
{
    public static readonly Picture Smoke = new("snakes/smoke", 100, 100, k => k.Fill(Shape.Circle(0, 0, 46), Palette.White));

    /// <summary>A lawn with tufts and daisies. At its edges arrows tell that the way goes on.</summary>
    public static readonly Picture Lawn = new("snakes/lawn", 1080, 1920, k =>
    {
        SKColor blade = Palette.Mint.Shade(.17f);
        foreach ((float x, float y) in new[] { (-330f, -610f), (250f, -430f), (-120f, -250f), (380f, -60f), (-400f, 110f),
            (90f, 230f), (-250f, 470f), (330f, 520f), (20f, 720f), (60f, -760f) })
        {
            k.Stroke(Shape.Svg("M-18 10 Q-14 -6 -22 -18 M-4 10 V-26 M10 10 Q8 -6 20 -16").Move(x, y), blade, 8);
            k.At(x + 52, y + 14, 34, () =>
            {
                // Six petals, 60 degrees apart, fill the circle. The yellow middle comes after
                // them and covers their inner ends.
                for (int i = 0; i < 6; i++) k.Fill(Shape.Oval(0, -28, 13, 19).Turn(i * 60), Palette.White.Alpha(.7f));
                k.Fill(Shape.Circle(0, 0, 15), Palette.Sun.Alpha(.6f));
            });
        }
        // The chevrons point right when not turned, so 180 points left and -90 up. The outer ones
        // at 735 lie about 8.2 units from the middle once the lawn is scaled by 12 / 10.8, just
        // short of the hedge, which begins at 8.8.
        foreach ((float x, float y, float turn) in new[] { (500f, -300f, 0f), (500f, 300f, 0f), (-500f, -300f, 180f), (-500f, 300f, 180f), (0f, -735f, -90f), (0f, 735f, 90f) })
            k.Stroke(Shape.Svg("M-20 -26 L4 0 L-20 26 M4 -26 L28 0 L4 26").Turn(turn).Move(x, y), Palette.White.Alpha(.65f), 11);
    });

    /// <summary>What both ends of the lawn vanish under. Its lower edge is the one that is seen in the field.</summary>
    public static readonly Picture Hedge = new("snakes/hedge", 1800, 300, k =>
    {
        SKColor leaf = Palette.Hex(0x3F9A57);
        SKPath bushes = Shape.Box(0, -30, 1800, 240, 0);
        // Circles of radius 48 stand 80 apart, so neighbours overlap by 16 and the scalloped edge
        // has no gaps.
        for (int x = -880; x <= 880; x += 80) bushes = bushes.Plus(Shape.Circle(x, 90, 48));
        // The same outline, 14 lower and drawn first, so that only a rim of shadow shows under the
        // leaves.
        k.Fill(bushes.Move(0, 14), Palette.Mint.Shade(.3f).Alpha(.6f));
        k.Fill(bushes, leaf);
        // Begins 20 to the right of the first scallop, so that the arc at x - 20 lands on its
        // centre: -860 - 20 = -880.
        for (int x = -860; x <= 880; x += 80)
        {
            k.Stroke(Shape.Svg("M-24 0 Q0 24 24 0").Move(x - 20, 98), leaf.Shade(.18f), 8);
            k.Stroke(Shape.Svg("M-18 0 Q0 18 18 0").Move(x + 20, 36), leaf.Shade(.12f), 8);
            k.Fill(Shape.Oval(x, 62, 12, 7), leaf.Tint(.22f));
        }
    });

    /// <summary>A snake charmer's basket, for a side's points.</summary>
    public static readonly Picture Basket = new("snakes/basket", 100, 100, k =>
    {
        k.Shadow(Shape.Circle(0, 0, 46), 4, .28f);
        k.Body(Shape.Circle(0, 0, 47), Palette.Tan, 4);
        // 24 strands at 15 degrees make the full circle, and even and odd ones differ in shade to
        // look woven.
        for (int i = 0; i < 24; i++) k.Fill(Shape.Limb(5, 0, -45, 0, -37).Turn(i * 15), Palette.Tan.Shade(i % 2 == 0 ? .3f : .12f));
        k.Fill(Shape.Circle(0, 0, 34), Palette.Cream);
    }, overhang: 12);

    public static Picture Head(Giocatore side, Mood mood) => Figure(side, $"{mood}", k => k.SnakeHead(side, mood));
    /// <summary>
    /// A whole head with its tongue out, not a tongue alone, so it can take the place of the normal
    /// head picture.
    /// </summary>
    public static Picture Tongue(Giocatore side) => Figure(side, "tongue", k => k.SnakeHead(side, Mood.Happy, true));
    public static Picture Joint(Giocatore side, bool isPlain) => Picture.Figure($"snakes/joint-{side}-{isPlain}", k => k.SnakeJoint(side, isPlain));

    public static void SnakeJoint(this ArtKit k, Giocatore side, bool isPlain)
    {
        SKColor c = side.ToColor();
        // Red's patterned joint is cream with a touch of red, its plain one fully red. Blue keeps
        // its colour in both and differs by the spots below.
        k.Body(Shape.Circle(0, 0, 46), side == Giocatore.ROSSO && !isPlain ? Palette.Cream.Mix(c, .12f) : c, 8);
        if (side == Giocatore.BLU && !isPlain)
            foreach ((float x, float y, float r) in new[] { (-15f, -13f, 10f), (17f, -3f, 8f), (-5f, 17f, 9f) }) k.Fill(Shape.Circle(x, y, r), Palette.Aqua.Tint(.4f));
        k.Fill(Shape.Oval(-15, -27, 9, 5).Turn(-28, -15, -27), Palette.White.Alpha(.55f));
    }

    /// <summary>Looks up the screen.</summary>
    public static void SnakeHead(this ArtKit k, Giocatore side, Mood mood, bool tongue = false)
    {
        SKColor c = side.ToColor();
        // Drawn before the head, which then covers the root: the tongue starts at -36, while the
        // heads reach up to -44 and -48.
        if (tongue)
            k.Body(Shape.Limb(6, 0, -36, 0, -60).Plus(Shape.Limb(5, 0, -58, -8, -68)).Plus(Shape.Limb(5, 0, -58, 8, -68)), Palette.Pink.Mix(Palette.Red, .3f), 1);
        if (side == Giocatore.ROSSO)
        {
            k.Body(Shape.Twin(0, -44, 28, -38, 42, -10, 36, 24, 18, 41, 0, 44), c);
            foreach (int y in new[] { 16, 30 }) k.Fill(Shape.Limb(6, -22, y + 3, 0, y - 3, 22, y + 3), Palette.Cream.Mix(c, .12f));
        }
        else
        {
            k.Body(Shape.Twin(0, -48, 18, -43, 27, -24, 42, -2, 32, 28, 14, 42, 0, 44), c);
            foreach ((float x, float y, float r) in new[] { (-16f, 22f, 6f), (15f, 26f, 7f), (0f, 34f, 4f) }) k.Fill(Shape.Circle(x, y, r), Palette.Aqua.Tint(.4f));
            k.Body(Shape.Poly(4, -9, 14, 9, 14, 0, -14), Palette.Sun, 3);
        }
        // The sign mirrors one nostril and one cheek to both sides.
        foreach (int s in new[] { -1, 1 })
        {
            k.Fill(Shape.Circle(s * 6, -37, 2.2f), c.Shade(.6f));
            k.Fill(Shape.Oval(s * 31, 8, 5, 4), Palette.Pink.Alpha(.8f));
        }
        k.Eyes(0, -13, 34, mood, 0, -.4f, c);
    }

    private static Picture Figure(Giocatore side, string name, Action<ArtKit> draw) => Picture.Figure($"snakes/{side}-{name}", draw, spins: true);
}

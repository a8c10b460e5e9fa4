/*
 * Supplies the pictures of boots, gloves, feet, hair, tassels, caps, mouths and balls that the
 * builders hang on a tube man or use elsewhere. Pictures that differ by side, mood or arena carry
 * that value in their name, so each variant has a name of its own. DrawHair and DrawBall are apart
 * from their pictures because TubeManScenes draws them straight into its cards.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>All of a tube man that does not bend.</summary>
internal static class TubeManArt
{
    /// <summary>Half the round foot's share of its picture.</summary>
    public const float FootPart = .94f;
    public static readonly SKColor Ink = Palette.Ink;

    /// <summary>A boot too big for anybody, seen from its left: it points to the right.</summary>
    public static readonly Picture Boot = Picture.Figure("onebutton/boot", static k => k.Boot(), spins: true);
    public static readonly Picture Glove = Picture.Figure("onebutton/glove", k =>
    {
        // Thumb and palm are joined before they are drawn, so one outline runs round both. The
        // cuff comes after and lies over the palm's lower end.
        k.Body(Shape.Limb(22, -26, 8, -38, -8).Plus(Shape.Oval(0, -8, 30, 32)), Palette.Cream, 5);
        k.Body(Shape.Box(0, 30, 44, 20, 7), Palette.Orange, 3);
    }, spins: true);

    public static SKColor Shirt(Giocatore side) => side.ToColor();

    /// <summary>
    /// The circle of 47 in a picture of 100 is what FootPart states as .94; change both together,
    /// or the drawn foot no longer fits its collider. The stripe is cut to the circle, and shows
    /// how the foot turns.
    /// </summary>
    public static Picture Foot(Giocatore side) => Picture.Figure($"onebutton/foot-{side}", k =>
    {
        SKPath foot = Shape.Circle(0, 0, 47);
        k.Body(foot, Palette.Coal, 7);
        k.Fill(Shape.Box(0, -18, 100, 20, 0).Within(foot), side.ToColor());
        k.Fill(Shape.Oval(-18, 14, 10, 6).Turn(-30, -18, 14), Palette.White.Alpha(.35f));
    }, spins: true);

    /// <summary>Strips that stand up from the top: red's in a crest, blue's to all sides.</summary>
    public static Picture Hair(Giocatore side) => Picture.Figure($"onebutton/hair-{side}", k => DrawHair(k, side), spins: true);

    /// <summary>
    /// Each strip is turned about (0, 50), the bottom of the picture, where TubeManTemplate puts
    /// the pivot. So the strips spread from one root however far they lean. Red's are longer, 62
    /// against 50.
    /// </summary>
    public static void DrawHair(ArtKit k, Giocatore side)
    {
        float[] leans = side == Giocatore.ROSSO ? [-16, 0, 16] : [-58, -24, 24, 58];
        float length = side == Giocatore.ROSSO ? 62 : 50;
        foreach (float lean in leans) k.Body(Shape.Limb(17, 0, 46, 0, 46 - length).Turn(lean, 0, 50), Palette.Orange, 3);
    }

    /// <summary>
    /// Three strips from one root at (0, 30), the outer two leaning by 34 degrees.
    /// </summary>
    public static Picture Tassels(Giocatore side) => Picture.Figure($"onebutton/tassels-{side}", k =>
    {
        foreach (float lean in (float[])[-34, 0, 34]) k.Body(Shape.Limb(20, 0, 30, 0, -28).Turn(lean, 0, 30), side.ToColor().Tint(.2f), 3);
    }, spins: true);

    /// <summary>
    /// The peak points to the right and is drawn first, so the crown overlaps it; for a man who
    /// faces left the sprite is flipped.
    /// </summary>
    public static Picture Cap(Giocatore side) => Picture.Figure($"onebutton/cap-{side}", k =>
    {
        k.Body(Shape.Box(26, 16, 56, 13, 6), Palette.Cream.Shade(.12f), 2);
        k.Body(Shape.Twin(0, -26, 26, -18, 36, 6, 34, 20, 0, 22), Palette.Cream, 4);
        k.Body(Shape.Circle(0, -26, 6), side.ToColor(), 2);
    }, spins: true);

    public static Picture Mouth(Mood mood) => new($"onebutton/mouth-{mood}", 100, 100, k => k.Mouth(0, 0, 74, mood), overhang: 8);

    public static Picture Ball(OneButtonFootballMode mode) => Picture.Figure($"onebutton/ball-{mode}", k => DrawBall(k, mode), spins: true);

    /// <summary>
    /// The cube is the default, so it also stands for a value outside the enum.
    /// </summary>
    public static void DrawBall(ArtKit k, OneButtonFootballMode mode)
    {
        switch (mode)
        {
            case OneButtonFootballMode.BASKET: k.Basketball(); break;
            case OneButtonFootballMode.FOOTBALL: DrawEgg(k); break;
            case OneButtonFootballMode.SOCCER: k.Football(); break;
            case OneButtonFootballMode.VOLLEY: k.BeachBall(); break;
            default: DrawCube(k); break;
        }
    }

    /// <summary>A leather egg that flies where it wants.</summary>
    private static void DrawEgg(ArtKit k)
    {
        SKPath egg = Shape.Blob(-47, 0, -26, -24, 0, -31, 26, -24, 47, 0, 26, 24, 0, 31, -26, 24);
        k.Body(egg, Palette.Brown.Tint(.12f), 6, .4f);
        // The bands are 70 high, more than the egg's 62, and are cut to its outline so that their
        // ends follow the curve.
        foreach (float x in (float[])[-29, 29]) k.Fill(Shape.Box(x, 0, 7, 70, 0).Within(egg), Palette.Cream);
        k.Stroke(Shape.Svg("M-15 -6 H15 M-10 -12 V0 M0 -12 V0 M10 -12 V0"), Palette.Cream, 4);
    }

    /// <summary>A cube that would rather not be kicked.</summary>
    private static void DrawCube(ArtKit k)
    {
        k.Body(Shape.Box(0, 0, 88, 88, 16), Palette.Sun, 8);
        k.Face(0, -6, 34, Mood.Shocked, lid: Palette.Sun);
    }
}

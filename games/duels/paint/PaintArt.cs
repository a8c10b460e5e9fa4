/*
 * Draws the painting duel's pictures in code: power-ups, clock, rollers, painters, score trays and
 * floor. The static fields wrap drawing functions in Picture objects, one for each side where the
 * sides differ, and the small lookup methods pick from those arrays by the number of the side.
 * Floor builds its picture on request, because its size comes from the level. The ArtKit
 * extensions hold the shapes themselves, so the same roller, painter and power-up serve both as
 * game sprites and, through ToyRoller and DrawPowerUp, in the tutorial.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Pittura;

internal static class PaintArt
{
    /// <summary>
    /// Drawing units for one world unit: a floor of 10.5 by 16.6 is drawn as 1050 by 1660.
    /// </summary>
    private const float Unit = 100;
    private static readonly SKColor sheet = Palette.Lilac.Tint(.38f);

    public static readonly Picture Shadow = new("paint/shadow", 100, 100, k => k.Fill(Shape.Box(0, 0, 92, 70, 26), Palette.Ink));
    public static readonly Picture Drop = new("paint/drop", 100, 100, k => k.Fill(Shape.Circle(0, 0, 46), Palette.White));
    /// <summary>
    /// The order follows the enum's values, which start at 0 without gaps, so a kind cast to int
    /// finds its own picture.
    /// </summary>
    public static readonly Picture[] PowerUps = [.. Enum.GetValues<TipoPowerUp>().Select(kind => Picture.Figure($"paint/power-up {kind}", k => k.DrawPowerUp(kind)))];

    /// <summary>A kitchen clock without hands, for the seconds.</summary>
    public static readonly Picture Clock = Picture.Figure("paint/clock", k =>
    {
        // The two bells at x -26 and 26 come before the body, which then covers their lower parts.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 26, -34, 12), Palette.Orange, 2);
        k.Body(Shape.Circle(0, 3, 42), Palette.Orange, 5);
        k.Fill(Shape.Circle(0, 3, 33), Palette.Cream);
    });

    /// <summary>
    /// This array and the three after it are indexed by (int)side, which holds only while the
    /// values of Giocatore count up from 0.
    /// </summary>
    private static readonly Picture[] frames = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"paint/roller {side}", k => k.Roller(side), spins: true))];
    private static readonly Picture[] heads = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"paint/painter {side}", k => k.Painter(side)))];
    private static readonly Picture[] trays = [.. Enum.GetValues<Giocatore>()
        .Select(side => new Picture($"paint/tray {side}", 320, 100, k => k.Figure(0, 0, 100, () => k.Tray(side), reach: 180), overhang: 40))];
    private static readonly Picture[] tufts = [.. Enum.GetValues<Giocatore>().Select(side => new Picture($"paint/tuft {side}", 84, 8, k =>
    {
        // Five tufts at x -36, -18, 0, 18 and 36, each 10 wide, so they reach from -41 to 41 and
        // fit the width of 84.
        for (int x = -36; x <= 36; x += 18) k.Fill(Shape.Box(x, 0, 10, 8, 4), side.ToColor().Tint(.4f));
    }))];

    public static Picture Frame(Giocatore side) => frames[(int)side];
    public static Picture Head(Giocatore side) => heads[(int)side];
    public static Picture TrayOf(Giocatore side) => trays[(int)side];
    public static Picture Tuft(Giocatore side) => tufts[(int)side];

    /// <summary>Bare boards between dust sheets.</summary>
    /// <param name="size">Of the boards, in world units.</param>
    public static Picture Floor(Vector2 size)
    {
        (float w, float h) = (size.X * Unit, size.Y * Unit);
        return new("paint/floor", w, h, k =>
        {
            // The sheets' edges are as wavy as cloth that was thrown there.
            foreach (int s in new[] { -1, 1 })
            {
                // The sign s mirrors one path to the top and bottom edges. With h = 1660 the wavy
                // inner edge runs 780 to 808 from the middle, under the boards that end at 830, so
                // no gap shows. The outer edge is at 1050, within the overhang of 230.
                SKPath cloth = Shape.Svg($"M{-w} {s * (h / 2 - 26)} Q{-w / 3} {s * (h / 2 - 50)} 0 {s * (h / 2 - 22)} T{w} {s * (h / 2 - 30)} V{s * (h / 2 + 220)} H{-w}Z");
                k.Fill(cloth, sheet);
                for (int x = -480; x < 560; x += 210) k.Stroke(Shape.Svg($"M{x} {s * (h / 2 + 44)} q30 {s * 40} 14 {s * 130}"), sheet.Shade(.1f), 9);
            }
            // From here each layer is smaller than the one before and covers its middle: the
            // shadow, then a rim 8 units wide, then the boards.
            k.Fill(Shape.Box(0, 9, w + 24, h + 24, 24), Palette.Ink.Alpha(.22f));
            k.Fill(Shape.Box(0, 0, w + 16, h + 16, 20), Palette.Tan.Shade(.2f));
            k.Fill(Shape.Box(0, 0, w, h, 10), Palette.Cream);
            SKColor seam = Palette.Cream.Shade(.1f);
            // Five long seams make six boards. With w = 1050 each is 175 wide, and the first seam
            // is at x -350.
            for (int i = 1; i < 6; i++)
            {
                float x = -w / 2 + i * w / 6;
                k.Stroke(Shape.Svg($"M{x} {-h / 2} V{h / 2}"), seam, 5);
            }
            for (int i = 0; i < 6; i++)
            {
                // i * 5 % 6 gives 0, 5, 4, 3, 2, 1, so the cross seams lie at .22, .77, .66, .55,
                // .44 and .33 of the height and no two neighbouring boards end level.
                float x = -w / 2 + i * w / 6, y = -h / 2 + h * (.22f + i * 5 % 6 * .11f);
                k.Stroke(Shape.Svg($"M{x} {y} H{x + w / 6}"), seam, 5);
            }
        }, overhang: 230);
    }

    /// <summary>Seen from above: the wet sleeve in front, the grip behind.</summary>
    public static void Roller(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        // The same path is stroked twice, 11 wide in ink and then 6 wide in steel, which leaves an
        // outline of 2.5 on both sides.
        k.Stroke(Shape.Svg("M48 -26 V2 Q48 10 40 10 H0 V22"), Palette.Ink, 11);
        k.Stroke(Shape.Svg("M48 -26 V2 Q48 10 40 10 H0 V22"), Palette.Steel, 6);
        k.Body(side == Giocatore.ROSSO ? Shape.Twin(0, 18, 8, 20, 7, 32, 9, 46, 0, 50) : Shape.Box(0, 34, 16, 32, 6), side == Giocatore.ROSSO ? Palette.Orange : Palette.Aqua, 2);
        // The sleeve's middle is 26 of 100 units ahead of the centre. SleevePlace in PaintTemplate
        // repeats this as .26 to put the moving tufts on it, so change both together.
        k.Body(Shape.Box(0, -26, 92, 36, 13), team, 6);
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Box(s * 42, -26, 5, 26, 2), team.Shade(.3f));
    }

    /// <summary>Red wears a hat folded from newspaper, blue a cap.</summary>
    public static void Painter(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        k.Body(Shape.Circle(0, 8, 38), team.Tint(.14f), 6);
        if (side == Giocatore.ROSSO)
        {
            k.Body(Shape.Poly(4, -44, -12, 0, -50, 44, -12), Palette.White, 3);
            k.Body(Shape.Box(0, -13, 88, 14, 4), Palette.Cream, 2);
            // The second bar sits a little higher than the first, at y -27.2 against -23.
            foreach (int x in new[] { -10, 4 }) k.Fill(Shape.Box(x, -26 - x * .3f, 11, 3, 1), Palette.Steel);
            return;
        }
        k.Body(Shape.Svg("M-36 -8 Q-36 -42 0 -42 Q36 -42 36 -8Z"), Palette.White, 4);
        k.Body(Shape.Box(-6, -9, 88, 11, 5), Palette.Sun.Tint(.1f), 2);
        k.Fill(Shape.Circle(0, -42, 6), Palette.Sun);
    }

    /// <summary>
    /// Only the roller gets the turn. The painter is drawn on top at 56 units with no turn, so the
    /// face stays upright whatever way the roller points.
    /// </summary>
    public static void ToyRoller(this ArtKit k, Giocatore side, float turn, Mood mood = Mood.Cheeky)
    {
        k.At(0, 0, 100, () => k.Roller(side), turn);
        k.At(0, 0, 56, () =>
        {
            k.Painter(side);
            // The last colour repeats the face's tint of .14 from Painter, so the eyes match the
            // skin around them.
            k.Eyes(0, 12, 32, mood, 0, 0, side.ToColor().Tint(.14f));
        });
    }

    public static void DrawPowerUp(this ArtKit k, TipoPowerUp kind)
    {
        // The bomb has a figure of its own and leaves early, without the round badge that the
        // other kinds share.
        if (kind == TipoPowerUp.Bomba)
        {
            k.Bomb(Mood.Cheeky);
            return;
        }
        k.Body(Shape.Circle(0, 0, 45), Palette.Sun, 6);
        k.Fill(Shape.Circle(0, -2, 34), Palette.Cream);
        // Haste gets a bolt. What is left is growth: one arrow turned to 45, 135, 225 and 315
        // degrees, pointing outwards to the four corners.
        if (kind == TipoPowerUp.Velocita) k.Icon(Glyph.Bolt, 0, -2, 56, Palette.Orange.Shade(.12f), false);
        else
            for (int turn = 45; turn < 360; turn += 90)
                k.Fill(Shape.Poly(2, 0, -33, 12, -18, 5, -18, 5, -5, -5, -5, -5, -18, -12, -18).Turn(turn).Move(0, -2), Palette.Green.Shade(.15f));
    }

    private static void Tray(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        k.Body(Shape.Box(0, 0, 300, 94, 22), Palette.Steel, 7);
        k.Fill(Shape.Box(0, -2, 272, 68, 14), team);
        // The cream panel is narrower than the team colour but slightly taller, so the colour
        // shows only as a strip 23 wide at the left and right.
        k.Fill(Shape.Box(0, -2, 226, 72, 16), Palette.Cream);
        // The sign for parts of a hundred.
        k.Stroke(Shape.Svg("M67 14 L89 -20"), team.Shade(.1f), 7);
        // The two rings of the percent sign, at (66, -13) and (90, 7), on either side of the
        // slash.
        foreach (int s in new[] { -1, 1 }) k.Stroke(Shape.Circle(78 + s * 12, -3 + s * 10, 6), team.Shade(.1f), 5.5f);
    }
}

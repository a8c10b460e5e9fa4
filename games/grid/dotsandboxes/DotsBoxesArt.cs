/*
 * Draws the match of dots and boxes: the sheet with its dots, the pencils, the line and the
 * scribbled faces. The controller lays lines and faces over the sheet, so Cell and the template's
 * Boxes and Sink have to agree with the places it uses. Header and the pictures share the Pencil
 * and Scribble methods, which keeps the card like the game.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>A sheet of squared paper in a ring binder, two pencils, and what they scribble. One world unit is 100 art units.</summary>
internal static class DotsBoxesArt
{
    public const float Cell = 152, Width = 960, Height = 980;
    /// <summary>
    /// Half the width of the whole grid; taking it off centres the dots on x = 0.
    /// </summary>
    private const float Half = Cell * DotsBoxesTemplate.Boxes / 2;

    public static readonly Picture Paper = new("dotsandboxes/paper", Width, Height, k =>
    {
        SKPath sheet = Shape.Box(0, 0, Width, Height, 36);
        k.Shadow(sheet.Move(0, 12), 26, .32f);
        // The sheets below.
        foreach (int depth in new[] { 22, 11 })
        {
            // The deeper sheet, at 22, is drawn before the one at 11, which then covers most of
            // it.
            k.Stroke(sheet.Move(0, depth), Palette.Ink, 12);
            k.Fill(sheet.Move(0, depth), Palette.Paper.Shade(.2f));
        }
        k.Stroke(sheet, Palette.Ink, 12);
        k.Fill(sheet, Palette.White.Mix(Palette.Cream, .45f));
        k.Inside(sheet, () =>
        {
            SKColor line = Palette.Lagoon.Alpha(.2f);
            // Three squares to a cell, about 50.7 apart. The run is longer than the sheet, and
            // Inside keeps the lines within its round corners.
            for (float at = -Width; at <= Width; at += Cell / 3)
            {
                k.Fill(Shape.Box(at + Cell / 2, 0, 3, Height, 0), line);
                k.Fill(Shape.Box(0, at + Cell / 2 + DotsBoxesTemplate.Sink * 100, Width, 3, 0), line);
            }
        });
        // Nine rings from x = -400 to 400. They reach up to -510, past the sheet's edge at -490,
        // which is why the picture needs its overhang.
        for (int i = 0; i < 9; i++) Ring(k, (i - 4) * 100, -Height / 2 + 24);
        // A row of boxes needs one dot more than it has boxes, hence the <=. Sink is in world
        // units, so it is multiplied by 100 here.
        for (int x = 0; x <= DotsBoxesTemplate.Boxes; x++)
            for (int y = 0; y <= DotsBoxesTemplate.Boxes; y++)
                k.Fill(Shape.Circle(x * Cell - Half, y * Cell - Half + DotsBoxesTemplate.Sink * 100, 13), Palette.Ink);
    }, overhang: 80);

    /// <summary>From dot to dot, a little unsteady; white, to be painted.</summary>
    public static readonly Picture Line = new("dotsandboxes/line", Cell, 20, k =>
        k.Stroke(Shape.Svg("M-74 2 Q-40 -5 -8 1 T74 -1"), Palette.White, 14), overhang: 8);

    public static Picture Pencil(Player player) => Picture.Figure($"dotsandboxes/pencil-{player}", k => k.Pencil(player.ToColor()));

    /// <summary>A box filled in a hurry, that looks back.</summary>
    public static Picture Face(Player player, Mood mood) => new($"dotsandboxes/{player}-{mood}", 100, 100, k => k.Scribble(player, mood), overhang: 10);

    public static void Header(ArtKit k)
    {
        k.Figure(0, 8, 112, () => k.Body(Shape.Box(0, 0, 96, 78, 7), Palette.Cream, 4));
        k.At(-25, 8, 50, () => k.Scribble(Player.RED, Mood.Joy));
        k.At(27, 8, 50, () => k.Scribble(Player.BLUE, Mood.Shocked));
        k.Figure(62, -16, 66, () => k.Pencil(Palette.Blue));
        k.Figure(-60, -14, 66, () => k.Pencil(Palette.Red), flip: true);
    }

    /// <summary>Its point is at the lower left.</summary>
    public static void Pencil(this ArtKit k, SKColor color) => k.At(0, 0, 100, () =>
    {
        k.Body(Shape.Box(0, -40, 24, 18, 8), Palette.Pink, 2);
        k.Body(Shape.Box(0, -29, 25, 9, 2), Palette.Steel, 2);
        k.Body(Shape.Box(0, 0, 25, 52, 2), color, 3);
        k.Fill(Shape.Box(-4, 0, 6, 50, 1), color.Tint(.4f));
        // The tip at (0, 53) comes to about (-35, 39) through the turn of 42 degrees, and so to
        // the lower left.
        k.Body(Shape.Poly(1, -12.5f, 25, 12.5f, 25, 0, 53), Palette.Tan, 2);
        k.Fill(Shape.Poly(1, -4.6f, 43, 4.6f, 43, 0, 53), color.Shade(.3f));
    }, turn: 42);

    public static void Scribble(this ArtKit k, Player player, Mood mood)
    {
        SKColor team = player.ToColor();
        // The pale fill goes under the strokes, so the gaps in the scribble are tinted too.
        k.Fill(Shape.Box(0, 0, 86, 86, 14), team.Alpha(.35f));
        k.Stroke(Shape.Svg("M-38 -24 L-22 -40 L-39 -4 L2 -41 L-39 18 L24 -41 L-38 38 L40 -36 L-18 40 L40 -14 L4 40 L40 8 L24 40 L40 28"), team, 9);
        k.Face(0, -3, 46, mood, lid: team);
    }

    private static void Ring(ArtKit k, float x, float y)
    {
        k.Fill(Shape.Circle(x, y + 12, 13), Palette.Ink);
        // The steel line is half as wide as the ink line below it, which leaves a dark rim of 6 on
        // either side.
        k.Stroke(Shape.Limb(1, x, y + 10, x, y - 44), Palette.Ink, 24);
        k.Stroke(Shape.Limb(1, x, y + 10, x, y - 44), Palette.Steel, 12);
    }
}

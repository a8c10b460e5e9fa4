/*
 * Draws the bowl and the tops as named pictures. A top is split into disc, handle and rings, so
 * that its parts can be shown and turned separately, while DrawTop joins disc, eyes and handle for
 * a still image. The bowl's radius comes from SpinningTopsTemplate.Rim, so the picture follows the
 * measure given there. Shapes are painted from back to front, and several of them rely on being
 * partly covered by the next.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.SpinningTops;

/// <summary>A steel bowl on a table, a star and a flower that turn in it.</summary>
internal static class SpinningTopsArt
{
    /// <summary>Art units in one world unit: the bowl is drawn for a screen 1080 wide.</summary>
    public const float Unit = 190;
    /// <summary>
    /// The radius of the hole in art units; the steel rim is drawn outside it.
    /// </summary>
    private const float Bowl = SpinningTopsTemplate.Rim * Unit;

    /// <summary>The part of the bowl's width inside its striped edge.</summary>
    private const float Safe = .86f;
    private static readonly SKColor steel = Palette.Steel, enamel = Palette.Sand.Mix(Palette.Cream, .3f);

    /// <summary>
    /// The picture reaches 60 beyond the hole on each side: 44 for the steel, 9 for the outer half
    /// of its ink line, and a little room.
    /// </summary>
    public static readonly Picture Dish = new("spinningtops/bowl", Bowl * 2 + 120, Bowl * 2 + 120, DrawBowl, overhang: 60);
    public static readonly Picture Shadow = new("spinningtops/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 42), 7, .5f), overhang: 24);
    /// <summary>
    /// The highlight lies off the middle, so the handle can be seen to turn.
    /// </summary>
    public static readonly Picture Handle = Picture.Figure("spinningtops/handle", k =>
    {
        k.Body(Shape.Circle(0, 0, 44), Palette.Tan, 8);
        k.Fill(Shape.Circle(-8, -10, 17), Palette.Tan.Tint(.5f));
    }, spins: true);
    public static readonly Picture Streak = new("spinningtops/spark", 100, 22, k => k.Fill(Shape.Limb(14, -40, 0, 40, 0), Palette.Sun), overhang: 4);

    /// <summary>
    /// The side is part of the name, which keeps the two discs apart as pictures.
    /// </summary>
    public static Picture Disc(Giocatore side) => Picture.Figure($"spinningtops/disc-{side}", k => DrawDisc(k, side), spins: true);

    /// <summary>What is left of a face at full speed.</summary>
    public static Picture Rings(Giocatore side) => new($"spinningtops/rings-{side}", 100, 100, k =>
    {
        // Only circles around one middle, so the picture looks the same at every angle and shows
        // no points or petals.
        SKColor c = side.ToColor();
        k.Fill(Shape.Circle(0, 0, 47), c.Shade(.12f));
        k.Stroke(Shape.Circle(0, 0, 42), c.Tint(.3f), 5);
        k.Stroke(Shape.Circle(0, 0, 27), Palette.White.Alpha(.85f), 11);
        // Drawn on the white ring of the same radius: 4 on 11 leaves 3.5 of white on either side.
        k.Stroke(Shape.Circle(0, 0, 27), Palette.Ink.Alpha(.8f), 4);
        k.Stroke(Shape.Circle(0, 0, 16), c.Shade(.3f), 4);
    }, overhang: 2);

    /// <summary>A saucer for a side's points.</summary>
    public static Picture Saucer(Giocatore side) => Picture.Figure($"spinningtops/saucer-{side}", k =>
    {
        k.Body(Shape.Circle(0, 0, 47), side.ToColor(), 6);
        k.Body(Shape.Circle(0, -1, 37), Palette.Cream, 3);
        k.Stroke(Shape.Circle(0, -1, 31), Palette.Cream.Shade(.14f), 2.5f);
    });

    /// <summary>Toys that have the next turn.</summary>
    public static Picture Guest(bool isHippo, Mood mood) => Picture.Figure($"spinningtops/guest-{isHippo}-{mood}", k =>
    {
        // The hippo gets the mood twice, once as a flag that is true for Joy alone; the cat takes
        // only the mood.
        if (isHippo) k.Hippo(Palette.Aqua, mood == Mood.Joy, mood);
        else k.Cat(mood: mood);
    });

    /// <summary>
    /// The handle comes last and sits above the eyes at y = -20, since in the middle it would cover
    /// them.
    /// </summary>
    public static void DrawTop(ArtKit k, Giocatore side, Mood mood)
    {
        DrawDisc(k, side);
        k.Eyes(0, 3, 34, mood, lid: side.ToColor());
        k.Body(Shape.Circle(0, -20, 9), Palette.Tan, 3);
    }

    private static void DrawDisc(ArtKit k, Giocatore side)
    {
        SKColor c = side.ToColor();
        // The sides differ in outline as well as in colour: red is a star, the other a flower.
        if (side == Giocatore.ROSSO) k.Body(Shape.Star(0, 0, 49, .74f, 7, 6), c, 7);
        else
        {
            SKPath flower = Shape.Circle(0, 0, 36);
            // Eight petals, 45 degrees apart, reach 34 + 14 = 48 from the middle, close to the
            // star's 49. They are joined to one path first, so that the outline runs around the
            // whole flower and not around each petal.
            for (int i = 0; i < 8; i++) flower = flower.Plus(Shape.Circle(0, -34, 14).Turn(i * 45));
            k.Body(flower, c, 7);
        }
        k.Stroke(Shape.Circle(0, 0, 33), c.Shade(.25f), 3);
        k.Fill(Shape.Circle(0, 0, 31), c.Tint(.1f));
    }

    private static void DrawBowl(ArtKit k)
    {
        // The rim is 44 wide, from the hole to the outer circle.
        SKPath outer = Shape.Circle(0, 0, Bowl + 44), hole = Shape.Circle(0, 0, Bowl);
        k.Shadow(outer.Move(0, 12), 46, .5f);
        k.Stroke(outer, Palette.Ink, 18);
        // The same circle 16 lower and darker: the lighter one drawn over it leaves a crescent
        // that looks like the bowl's thickness.
        k.Fill(outer.Move(0, 16), steel.Shade(.5f));
        k.Fill(outer, steel.Tint(.45f));
        k.Stroke(Shape.Circle(0, 0, Bowl + 20), steel.Shade(.2f), 6);
        // Twenty-four studs, 15 degrees apart, along the middle of the 44 wide rim.
        for (int i = 0; i < 24; i++) k.Fill(Shape.Circle(0, -Bowl - 22, 9).Turn(i * 15), steel.Shade(.35f));
        // Has to come before the enamel, whose largest disc covers the inner part of the stripes.
        DrawEdge(k);
        float[] parts = [Safe, .62f, .42f, .2f];
        // Each disc is smaller, 3 lower and lighter than the last, with shades of .15, .1, .05 and
        // 0, which makes the bowl look hollow.
        for (int i = 0; i < parts.Length; i++) k.Fill(Shape.Circle(0, i * 3, Bowl * parts[i]), enamel.Shade(.15f - i * .05f));
        // Clipped to the hole, because the fans reach 1.2 times its radius. Each fan is three
        // triangles of shrinking width laid over each other, so the light is strongest along its
        // middle.
        k.Inside(hole, () =>
        {
            // Light lies across the enamel in two fans.
            foreach (float turn in (float[])[-38, 142])
                for (int i = 0; i < 3; i++) k.Fill(Shape.Poly(0, 0, 0, -90 + i * 24, -Bowl * 1.2f, 90 - i * 24, -Bowl * 1.2f).Turn(turn), Palette.White.Alpha(.12f));
            // Moved up by 12, the ring falls outside the hole at the top and covers the last 23
            // units at the bottom, as a soft shade.
            k.Stroke(Shape.Circle(0, -12, Bowl + 6), Palette.Ink.Alpha(.25f), 34);
        });
        k.Fill(Shape.Star(0, 0, 62), Palette.Orange.Alpha(.75f));
    }

    /// <summary>Stripes warn of the rim.</summary>
    private static void DrawEdge(ArtKit k)
    {
        const int stripes = 32;
        k.Fill(Shape.Circle(0, 0, Bowl), Palette.Cream);
        // The triangles end at 1.1 times the radius, so their straight outer sides lie beyond the
        // clip and the edge stays round. The half width is that of one stripe of 11.25 degrees at
        // this distance.
        float reach = Bowl * 1.1f, half = reach * MathF.Tan(MathF.PI / stripes / 2);
        k.Inside(Shape.Circle(0, 0, Bowl), () =>
        {
            for (int i = 0; i < stripes; i++)
                k.Fill(Shape.Poly(0, 0, 0, -half * 2, -reach, half * 2, -reach).Turn(i * 360f / stripes), i % 2 == 0 ? Palette.Orange : Palette.Cream);
        });
        // Ten wider than the enamel that DrawBowl lays over it next, so a thin dark ring is left
        // between stripes and enamel.
        k.Fill(Shape.Circle(0, 0, Bowl * Safe + 10), Palette.Orange.Shade(.4f));
    }
}

/*
 * Draws what the diamond duel shows: gem, stand, case, beams with their lamps, score sack, gloved
 * hands and the header. Each picture is a static field holding its drawing steps, so the scene and
 * the tutorial share one look. Within a picture later steps cover earlier ones, and their order
 * must be kept.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Hands;
using SkiaSharp;

namespace Harrowmint.Doravix.Diamante;

internal static class DiamondArt
{
    /// <summary>
    /// These colours stand above the pictures because static fields are set in textual order, and
    /// the pictures' drawing steps read them.
    /// </summary>
    private static readonly SKColor glove = Palette.Cream, ice = Palette.Aqua.Tint(.25f), beam = Palette.Lime;

    public static readonly Picture Diamond = Picture.Figure("diamond/gem", k => k.Gem(ice), spins: true);

    /// <summary>A marble stand with a velvet cushion.</summary>
    public static readonly Picture Stand = Picture.Figure("diamond/stand", k =>
    {
        k.Body(Shape.Box(0, 0, 98, 98, 14), Palette.Cream, 6);
        k.Stroke(Shape.Box(0, 0, 80, 80, 8), Palette.Tan, 2.5f);
        k.Body(Shape.Twin(0, -26, 22, -30, 33, -31, 29, 0, 33, 31, 22, 30, 0, 26), Palette.Grape, 6);
        // The four studs sit at 33 and 31 from the middle, which are the corner points of the
        // cushion's outline.
        foreach (int x in new[] { -1, 1 })
            foreach (int y in new[] { -1, 1 }) k.Body(Shape.Circle(x * 33, y * 31, 4.5f), Palette.Sun, 1);
    });

    /// <summary>Glass, seen from above.</summary>
    public static readonly Picture Case = new("diamond/case", 100, 100, k =>
    {
        SKPath box = Shape.Box(0, 0, 98, 98, 12);
        k.Fill(box, Palette.Frost.Alpha(.3f));
        // The two slanting bands of shine run out to 60, past the glass edge at 49, and are cut
        // off by the box.
        k.Inside(box, () =>
        {
            k.Fill(Shape.Poly(0, -60, 20, 20, -60, 44, -60, -60, 44), Palette.White.Alpha(.38f));
            k.Fill(Shape.Poly(0, -60, 62, 62, -60, 72, -60, -60, 72), Palette.White.Alpha(.38f));
        });
        k.Stroke(box, Palette.Ink, 9);
        k.Stroke(box, Palette.Frost, 5);
        k.Stroke(Shape.Box(0, 0, 80, 80, 6), Palette.White.Alpha(.55f), 2);
        k.Figure(0, 0, 100, () => k.Body(Shape.Box(-44, 0, 12, 26, 5), Palette.Steel, 2));
    }, 10);

    public static readonly Picture Beam = new("diamond/beam", 200, 10, k =>
    {
        k.Fill(Shape.Box(0, 0, 200, 9, 4), beam.Alpha(.35f));
        k.Fill(Shape.Box(0, 0, 200, 3.5f, 1.5f), beam.Tint(.5f));
    });

    /// <summary>Sends out an alarm beam.</summary>
    public static readonly Picture Lamp = Picture.Figure("diamond/lamp", k =>
    {
        k.Body(Shape.Box(-6, 0, 70, 76, 14), Palette.Steel, 7);
        // The lens reaches to 44 on the right, beyond the housing's 29. The lamp therefore points
        // right, and has to be flipped for the other wall.
        k.Body(Shape.Circle(22, 0, 22), beam, 4, gloss: .6f);
    });

    /// <summary>What the points are kept in.</summary>
    public static readonly Picture Sack = Picture.Figure("diamond/sack", k =>
    {
        // The middle is that of the label, where the points stand.
        k.Canvas.Translate(0, -10);
        k.Body(Shape.Poly(5, -20, -46, -7, -40, 0, -47, 8, -40, 21, -46, 13, -26, -13, -26), Palette.Tan, 3);
        k.Body(Shape.Twin(0, -28, 16, -28, 40, 2, 42, 32, 24, 45, 0, 46), Palette.Tan, 7);
        k.Body(Shape.Limb(7, -15, -27, 0, -24, 15, -27), Palette.Brown, 1);
        // The label's 10 and the canvas shift of -10 cancel out, so move both together or the
        // points will stand beside the label.
        k.Fill(Shape.Oval(0, 10, 29, 26), Palette.Cream);
    });

    public static Picture Hand(Giocatore side, HandPose pose) => HandArt.Hand(side, pose, glove);

    public static void Header(ArtKit k)
    {
        k.Burst(0, -10, 36, Palette.Sun);
        k.Figure(-52, 12, 84, () => k.Hand(HandPose.Grab, Palette.Red, glove), 48);
        k.Figure(52, 12, 84, () => k.Hand(HandPose.Grab, Palette.Blue, glove), -48);
        // Gem and eyes are painted last, so they lie over the fingers of both hands.
        k.Figure(0, -14, 62, () =>
        {
            k.Gem(ice);
            k.Eyes(0, -8, 24, Mood.Shocked, 0, .5f, ice);
        });
    }
}

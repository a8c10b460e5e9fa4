/*
 * Paints plant icons, one per method, by sending shapes and colours to the kit passed in.
 * Coordinates centre on the origin with y growing downwards, and the shapes reach about 50 units
 * either way. Later calls paint over earlier ones, so the order of statements decides which joins
 * and cut ends stay hidden. Repeated parts come from turning, mirroring or shifting one shape in a
 * loop, and the leaf colour and the sides list are shared across the class.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Clover(ArtKit k)
    {
        k.Body(Shape.Limb(8, 0, 0, 6, 28, 22, 44), leaf.Shade(.2f), 1);
        for (int i = 0; i < 4; i++)
        {
            // Turning happens about the origin, so it must come before the move: the hearts fan
            // out at 45, 135, 225 and 315 degrees, then shift up 4 together. Moving first would
            // swing that offset round as well.
            k.Body(Shape.Heart(0, -23, 19.5f).Turn(i * 90 + 45).Move(0, -4), leaf);
            k.Stroke(Shape.Limb(.1f, 0, -8, 0, -20).Turn(i * 90 + 45).Move(0, -4), leaf.Tint(.5f), 4);
        }
    }

    public static void Tulip(ArtKit k)
    {
        k.Body(Shape.Limb(8, 0, 0, 0, 46), leaf, 1);
        foreach (int s in sides) k.Body(Shape.Svg("M0 46 Q6 16 34 10 Q34 38 0 46Z").Scale(s, 1), leaf, 2);
        k.Body(Shape.Twin(0, -46, 12, -34, 14, 4, 0, 14), Pink.Shade(.2f));
        foreach (int s in sides) k.Body(Shape.Svg("M0 16 Q-4 -14 28 -44 Q44 8 14 16Z").Scale(s, 1), Pink, 4);
    }

    public static void Cactus(ArtKit k)
    {
        SKColor c = Hex(0x3FB36A);
        k.Body(Shape.Limb(16, -10, 8, -34, 8, -34, -16), c, 3);
        k.Body(Shape.Limb(16, 10, -2, 34, -2, 34, -24), c, 3);
        // The trunk goes on after both arms, covering their inner ends at x -10 and 10.
        k.Body(Shape.Limb(30, 0, -27, 0, 22), c, 4);
        k.Stroke(Shape.Svg("M-5 -22 V-12 M6 -8 V2 M-5 6 V14"), c.Tint(.6f), 4);
        k.Body(Shape.Star(0, -42, 11, .6f, 6, 3), Pink, 1);
        // The pot hides the foot of the trunk, and the rim below then hides the pot's top edge.
        k.Body(Shape.Svg("M-24 24 H24 L18 46 H-18Z"), Hex(0xE08A54), 3);
        k.Body(Shape.Box(0, 25, 56, 11, 4), Hex(0xE08A54).Tint(.15f), 2);
    }

    public static void Acorn(ArtKit k)
    {
        k.Body(Shape.Limb(8, 0, -30, 2, -38, 8, -45), Brown.Shade(.2f), 1);
        k.Body(Shape.Twin(0, -12, 26, -12, 30, 6, 16, 34, 0, 47), Hex(0xD08A48));
        k.Shine(-14, 12, 5, 11, 16);
        SKPath cap = Shape.Twin(0, -36, 24, -32, 39, -12, 32, -1, 0, 0);
        k.Body(cap, Brown.Shade(.12f));
        // Lines have no area to clip, so Thick turns them into bands before Within trims them to
        // the cap.
        k.Fill(Shape.Svg("M-24 -30 L14 10 M-4 -36 L34 2 M24 -30 L-14 10 M4 -36 L-34 2").Thick(3.4f).Within(cap), Brown.Shade(.42f));
    }

    public static void Toadstool(ArtKit k)
    {
        k.Body(Shape.Svg("M-13 0 H13 L18 38 Q0 50 -18 38Z"), Cream, 4);
        SKPath cap = Shape.Svg("M-47 8 C-46 -56 46 -56 47 8 Q0 22 -47 8Z");
        k.Body(cap, Red, 6);
        foreach ((int x, int y, int r) in new[] { (-25, -8, 8), (2, -25, 9), (27, -6, 7), (2, 4, 6) }) k.Fill(Shape.Circle(x, y, r), White);
    }

    public static void Sunflower(ArtKit k)
    {
        k.Body(Shape.Limb(8, 0, 10, 0, 47), leaf, 1);
        k.Leaf(0, 44, 30, 10); k.Leaf(0, 44, 30, -100);
        // Twelve petals at 30 degree steps close the circle. The move puts their hub at (0, -10),
        // where the seed disc below is centred and covers their inner ends.
        for (int i = 0; i < 12; i++) k.Body(Shape.Oval(0, -26, 8, 14).Turn(i * 30).Move(0, -10), Sun, 2);
        k.Body(Shape.Circle(0, -10, 18), Hex(0x7A4526), 3);
        k.Eyes(0, -13, 14, Mood.Joy);
        foreach (int s in sides) k.Stroke(Shape.Svg("M-5 -4 Q0 1 5 -4"), Cream, 2.6f);
    }

    public static void Palm(ArtKit k)
    {
        k.Body(Shape.Blob(-34, 38, 0, 30, 34, 38, 22, 47, -22, 47), Hex(0xF6D48E), 3);
        k.Body(Shape.Limb(11, 6, 38, -2, 12, 2, -18), Brown.Tint(.1f), 2);
        // Turn comes before the mirroring, so a side of -1 gives an exact reflection of the tilted
        // frond. The last move then hangs it at the crown, near the top of the trunk.
        foreach ((int turn, int side) in new[] { (30, 1), (-8, 1), (30, -1), (-8, -1) })
            k.Body(Shape.Svg("M0 0 Q16 -22 46 -4 Q38 2 36 8 Q24 0 0 4Z").Turn(turn).Scale(side, 1).Move(2, -22), leaf, 3);
        k.Body(Shape.Svg("M-6 0 Q-12 -22 2 -28 Q14 -20 6 0Z").Move(2, -20), leaf.Tint(.15f), 3);
        k.Ball(-4, -14, 6, Brown); k.Ball(8, -13, 6, Brown);
    }

    public static void PineCone(ArtKit k)
    {
        SKColor c = Hex(0x7C4C42);
        k.Body(Shape.Limb(8, 0, -36, 4, -48), c.Shade(.2f), 1);
        k.Leaf(4, -38, 32, 10);
        // Rows run from the bottom up, so upper scales overlap lower ones. The offset centres a
        // row whatever its count: 3 scales at width 19 land on -19, 0 and 19, and 2 at width 17 on
        // -8.5 and 8.5.
        foreach ((int y, int count, int width) in new[] { (38, 1, 0), (24, 2, 17), (8, 2, 23), (-8, 3, 19), (-22, 2, 22) })
            for (int i = 0; i < count; i++)
                k.Body(Shape.Twin(0, -15, 13, -8, 12, 5, 0, 12).Move((i - (count - 1) / 2f) * width, y), y % 16 == 8 ? c.Tint(.14f) : c, 3);
        k.Body(Shape.Oval(0, -31, 17, 10), c, 3);
    }

    public static void Fern(ArtKit k)
    {
        SKColor c = Hex(0x35A861);
        // Going up, the fronds shorten and lighten: the tip factor runs 46, 39, 32, 25, 18 while
        // the height steps from 30 to -30. The midrib is stroked last to cover where the pairs
        // meet.
        for (int i = 0; i < 5; i++)
            foreach (int s in sides)
                k.Body(Shape.Blob(0, 4, s * 14, -8, s * (46 - i * 7), -14, s * (30 - i * 5), 3).Move(0, 30 - i * 15), c.Tint(i * .06f), 2);
        k.Body(Shape.Blob(-6, -34, 0, -50, 6, -34, 0, -26), c.Tint(.3f), 2);
        k.Stroke(Shape.Limb(.1f, 0, 49, 0, -34), c.Shade(.35f), 5);
    }

    public static void MapleLeaf(ArtKit k)
    {
        k.Body(Shape.Limb(7, 0, 20, 3, 48), Brown, 1);
        SKPath half = Shape.Poly(2, 0, -49, 10, -30, 20, -35, 18, -14, 30, -26, 34, -17, 48, -19, 40, 2, 46, 8, 24, 24, 26, 32, 0, 28);
        // The halves only touch along x = 0, so a strip 4 wide bridges the seam and makes one
        // silhouette.
        k.Body(half.Plus(half.Mirror()).Plus(Shape.Box(0, 0, 4, 56, 0)), Hex(0xF2452F), 4);
        k.Stroke(Shape.Svg("M0 28 V-28 M0 22 L28 -8 M0 22 L-28 -8"), Hex(0xA82A2A), 3.6f);
    }

    public static void Blueberries(ArtKit k)
    {
        SKColor c = Hex(0x3F6BE8);
        k.Leaf(2, -14, 42, -6); k.Leaf(-2, -14, 42, -112);
        foreach ((int x, int y) in new[] { (-21, 4), (21, 4), (0, 25) })
        {
            k.Ball(x, y, 21, c);
            k.Fill(Shape.Star(x + 3, y - 1, 9, .5f, 5, 1), c.Shade(.55f));
        }
    }
}

/*
 * Paints icons of animals, and a nest with eggs, around the point 0, 0 within about 50 units to
 * each side. The methods share no changing state and can be called in any order, but inside each
 * one the order of calls is the depth: ears, legs and tails come first so that head or body hides
 * their inner ends, and eyes and noses come late. Paired parts are written once and mirrored by a
 * loop over sides. IconSets uses the method's name as the key of an icon and in the name of its
 * picture, so renaming a method that lies in a set changes both.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    /// <summary>
    /// This method is no extension method, so k.Frog() reaches the drawing of that name on the kit
    /// and doesn't call itself. The same holds for the bee and the snail.
    /// </summary>
    public static void Frog(ArtKit k) => k.Frog();
    public static void Bee(ArtKit k) => k.Bee();

    public static void Butterfly(ArtKit k)
    {
        foreach (int s in sides)
        {
            k.Body(Shape.Blob(s * 3, 2, s * 16, 10, s * 36, 14, s * 34, 36, s * 16, 40, s * 5, 20), Grape.Shade(.14f));
            k.Body(Shape.Blob(s * 3, 4, s * 10, -22, s * 32, -42, s * 48, -26, s * 42, 4, s * 18, 12), Grape);
            // The angle is multiplied by s as well as the place, or both spots would lean the same
            // way. The last two arguments make the spot turn about its own centre, so it stays on
            // its wing.
            k.Fill(Shape.Oval(s * 31, -18, 8, 10).Turn(s * 30, s * 31, -18), Pink.Tint(.2f));
            k.Fill(Shape.Circle(s * 22, 26, 5.5f), Pink.Tint(.2f));
            // The limb itself is next to nothing, .1 thick; the stroke of 3.4 gives the feeler its
            // width.
            k.Stroke(Shape.Limb(.1f, s * 2, -24, s * 8, -38), Ink, 3.4f);
        }
        k.Body(Shape.Limb(11, 0, -20, 0, 28), Coal, 2);
    }

    public static void Pig(ArtKit k)
    {
        foreach (int s in sides) k.Body(Shape.Poly(6, s * 10, -28, s * 40, -46, s * 42, -8), Pink.Shade(.14f));
        k.Body(Shape.Twin(0, -36, 26, -32, 44, 4, 30, 36, 0, 41), Pink);
        // The lids have the colour of the skin around them, so a change of one needs a change of
        // the other.
        k.Eyes(0, -9, 38, Mood.Happy, lid: Pink);
        k.Body(Shape.Oval(0, 14, 19, 14), Pink.Tint(.25f), 3);
        k.Fill(Shape.Oval(-7, 14, 4, 6).Plus(Shape.Oval(7, 14, 4, 6)), Hex(0xA83D6B));
    }

    public static void Fox(ArtKit k)
    {
        SKColor c = Hex(0xF5822A);
        foreach (int s in sides)
        {
            k.Body(Shape.Poly(5, s * 6, -22, s * 36, -49, s * 42, -2), c);
            k.Fill(Shape.Poly(3, s * 20, -22, s * 33, -36, s * 35, -12), Coal);
        }
        k.Body(Shape.Twin(0, -28, 26, -24, 46, 8, 20, 30, 0, 45), c);
        // The cheek is drawn for the right side and mirrored by Scale(s, 1). Both start 2 units
        // from the middle, and the nose painted later covers the upper part of the gap.
        foreach (int s in sides) k.Fill(Shape.Svg("M2 42 Q4 16 40 8 Q36 20 22 28 Q10 36 2 42Z").Scale(s, 1), Cream);
        k.Eyes(0, -2, 32, Mood.Cheeky, lid: c);
        k.Fill(Shape.Oval(0, 36, 8, 6.5f), Ink);
    }

    public static void Teddy(ArtKit k)
    {
        SKColor c = Hex(0xB97745), light = Hex(0xF0C795);
        // Ears, arms and legs all come before the trunk and the head, which hide the places where
        // they are joined. The head in turn follows the trunk and covers its upper end.
        foreach (int s in sides)
        {
            k.Body(Shape.Circle(s * 24, -36, 11), c);
            k.Fill(Shape.Circle(s * 24, -35, 5.5f), light);
            k.Body(Shape.Limb(17, s * 20, 12, s * 36, 16), c, 3);
            k.Body(Shape.Circle(s * 24, 36, 13), c);
            k.Fill(Shape.Circle(s * 24, 36, 7), light);
        }
        k.Body(Shape.Oval(0, 24, 25, 23), c);
        k.Fill(Shape.Oval(0, 26, 14, 13), light);
        k.Body(Shape.Twin(0, -42, 22, -38, 33, -16, 20, 6, 0, 9), c);
        k.Fill(Shape.Oval(0, -5, 14, 10), light);
        k.Eyes(0, -19, 24, Mood.Happy, lid: c);
        k.Fill(Shape.Oval(0, -9, 5.5f, 4), Ink);
    }

    public static void Turtle(ArtKit k)
    {
        SKColor body = Hex(0xA6D86A);
        k.Body(Shape.Blob(16, 16, 24, -6, 38, -14, 49, -2, 44, 14, 32, 28), body);
        foreach (int x in new[] { -24, 12 }) k.Body(Shape.Limb(16, x, 24, x + 1, 38), body, 3);
        k.Body(Shape.Poly(3, -36, 18, -49, 26, -34, 30), body, 2);
        SKPath shell = Shape.Svg("M-42 24 C-44 -48 28 -50 30 24 Q-6 34 -42 24Z");
        k.Body(shell, Aqua);
        // The plates are cut to the shell so that none can stick out when one is moved; the rim
        // painted next covers the shell's lower edge.
        foreach ((int x, int y) in new[] { (-7, -12), (-27, 8), (13, 8) }) k.Fill(Shape.Star(x, y, 11, .87f, 6, 2).Within(shell), Aqua.Shade(.3f));
        k.Body(Shape.Limb(10, -40, 24, -6, 31, 29, 24), Aqua.Tint(.35f), 2);
        k.Eye(38, -3, 6.5f, lookX: .3f);
    }

    public static void Swan(ArtKit k)
    {
        k.Body(Shape.Limb(15, 22, 14, 38, -4, 10, -18, 16, -40, 28, -33), White, 3);
        k.Body(Shape.Poly(3, 30, -40, 49, -28, 30, -24), Orange, 2);
        k.Body(Shape.Blob(-48, -12, -26, -8, 6, -4, 32, 6, 30, 32, 0, 42, -30, 34), White);
        // The wing is a slightly darker white, as pure white would merge with the body under it.
        k.Body(Shape.Blob(-42, -18, -14, -12, 14, 2, 6, 22, -20, 20), White.Shade(.06f), 4);
        k.Fill(Shape.Circle(23, -36, 3.6f), Ink);
    }

    public static void Owl(ArtKit k)
    {
        SKColor c = Hex(0x8A72D0);
        foreach (int s in sides) k.Body(Shape.Limb(7, s * 9, 38, s * 11, 46), Orange, 1);
        k.Body(Shape.Twin(0, -32, 16, -34, 33, -48, 34, -20, 36, 18, 22, 41, 0, 43), c);
        k.Fill(Shape.Twin(0, 6, 16, 4, 20, 24, 0, 38), Hex(0xE9DDF8));
        k.Stroke(Shape.Svg("M-10 14 L-6 18 L-2 14 M2 14 L6 18 L10 14 M-4 24 L0 28 L4 24"), c, 3.4f);
        foreach (int s in sides) k.Body(Shape.Blob(s * 34, -8, s * 42, 14, s * 32, 34, s * 24, 12), c.Shade(.18f), 3);
        // The discs have radius 17 but lie only 14 from the middle, so they overlap there by 6
        // units. The beak, painted last, covers the lower notch between them.
        foreach (int s in sides) k.Fill(Shape.Circle(s * 14, -14, 17), Hex(0xE9DDF8));
        k.Eyes(0, -14, 28, Mood.Happy, lid: c);
        k.Body(Shape.Poly(2, -6, -6, 6, -6, 0, 7), Orange, 1);
    }

    public static void Hedgehog(ArtKit k)
    {
        SKColor spines = Hex(0x7A5140);
        foreach (int x in new[] { -18, 12 }) k.Body(Shape.Oval(x, 36, 9, 7), Tan, 2);
        // Along the back the points alternate between the tip of a spine and the dent after it:
        // -49, 16 is a tip, -41, 12 a dent, -46, -4 the next tip. Another spine therefore needs a
        // pair of points. The face comes afterwards and covers the front of this shape.
        k.Body(Shape.Poly(3, -42, 30, -49, 16, -41, 12, -46, -4, -36, -6, -37, -22, -25, -20, -20, -36, -9, -28, 2, -40, 8, -28, 22, -32, 20,
            -18, 32, -14, 22, 36, -30, 36), spines, 5);
        k.Body(Shape.Blob(12, -8, 28, -4, 34, 12, 49, 20, 40, 34, 14, 36, 4, 14), Hex(0xF6D3A4), 4);
        k.Stroke(Shape.Svg("M-28 0 L-22 6 M-12 -12 L-6 -6 M-26 20 L-20 26 M-8 8 L-2 14"), spines.Tint(.35f), 4);
        k.Fill(Shape.Circle(47, 20, 5), Ink);
        k.Eye(26, 10, 6, lookX: .3f);
    }

    public static void Squirrel(ArtKit k)
    {
        SKColor c = Hex(0xD9572B);
        k.Body(Shape.Blob(-10, 38, -40, 40, -48, 10, -34, -16, -44, -34, -24, -48, -4, -34, -4, -8, -14, 8), c.Tint(.1f), 5);
        k.Body(Shape.Blob(4, -8, 22, -4, 28, 20, 26, 42, -12, 44, -14, 18), c);
        k.Fill(Shape.Blob(14, 4, 24, 8, 24, 32, 12, 36, 6, 18), Cream);
        k.Body(Shape.Poly(3, 8, -24, 8, -46, 22, -32), c, 2);
        k.Body(Shape.Blob(2, -18, 14, -33, 34, -28, 46, -12, 30, 0, 8, 0), c);
        k.Eye(26, -18, 6, lookX: .3f);
        k.Fill(Shape.Circle(45, -12, 3.6f), Ink);
        k.Body(Shape.Oval(35, 16, 9, 10), Hex(0xF2B04C), 3);
        // The arm has to come after the nut, whose left part it crosses, so that the squirrel
        // seems to hold it.
        k.Body(Shape.Limb(8, 14, 12, 28, 18), c, 1);
    }

    public static void Bear(ArtKit k)
    {
        SKColor c = Hex(0x7B4B32);
        foreach (int s in sides) { k.Body(Shape.Circle(s * 30, -30, 14), c); k.Fill(Shape.Circle(s * 30, -28, 7), Tan); }
        k.Body(Shape.Twin(0, -36, 28, -32, 45, 4, 32, 36, 0, 42), c);
        k.Fill(Shape.Oval(0, 18, 21, 17), Tan);
        k.Eyes(0, -8, 34, Mood.Sleepy, lid: c);
        k.Fill(Shape.Oval(0, 10, 8, 6), Ink);
        k.Stroke(Shape.Svg("M0 14 V20 M-8 23 Q0 29 8 23"), Ink, 3.4f);
    }

    public static void Beetle(ArtKit k)
    {
        foreach (int s in sides)
        {
            // The legs start 12 units apart at the body but end 17 apart, so they fan out: the
            // first goes from y 2 to -4, the last from 26 to 30. The wing cases painted later hide
            // the inner ends.
            for (int i = 0; i < 3; i++) k.Body(Shape.Limb(6, s * 20, 2 + i * 12, s * 42, -4 + i * 17), Coal, 1);
            k.Stroke(Shape.Limb(.1f, s * 7, -34, s * 16, -46), Coal, 5);
        }
        k.Body(Shape.Twin(0, -38, 17, -34, 19, -18, 0, -12), Coal);
        k.Body(Shape.Twin(0, -20, 26, -14, 32, 14, 20, 40, 0, 45), Hex(0x1FB5A2));
        k.Stroke(Shape.Svg("M0 -16 V43"), Coal, 5);
        k.Shine(-15, -2, 5, 11, 14);
        k.Eyes(0, -27, 15, Mood.Happy);
    }

    public static void Snail(ArtKit k) => k.Snail(Hex(0xFF6FA8));

    public static void Nest(ArtKit k)
    {
        // The middle egg is last in the list and so lies in front of the other two. The nest
        // follows and covers the lower ends of all three.
        foreach ((int x, int y, int turn) in new[] { (-19, -12, -14), (19, -12, 14), (0, -17, 0) })
            k.Body(Shape.Oval(x, y, 14, 18).Turn(turn, x, y), Hex(0x7CCBEA), 4);
        SKPath nest = Shape.Svg("M-48 -4 Q0 10 48 -4 Q44 42 0 42 Q-44 42 -48 -4Z");
        k.Body(nest, Hex(0xC99A55), 5);
        // Thick turns the lines into an area, which Within can then cut to the nest; several twigs
        // would otherwise stick out at the edge.
        k.Fill(Shape.Svg("M-44 8 L-14 18 M-8 10 L30 14 M-32 24 L8 28 M14 22 L42 12 M-14 36 L24 34 M-36 4 L-22 30").Thick(4)
            .Within(nest), Hex(0x8A5F2C));
    }
}

/*
 * Paints valuables and what goes with them: crown, trophy, coin, banknote, gem, knife and chest.
 * Each method stacks its parts from back to front, so that a band, collar or lock covers the joint
 * between the parts beneath it. Crown also serves as headgear for the king, who places it through
 * At, so a change to its outline shows there too.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Cast
{
    public static void Crown(this ArtKit k)
    {
        k.Body(Shape.Svg("M-42 -18 L-21 2 L0 -32 L21 2 L42 -18 L33 30 H-33Z"), Sun, 5);
        k.Ball(-42, -20, 7, Sun); k.Ball(42, -20, 7, Sun); k.Ball(0, -35, 8, Sun);
        k.Body(Shape.Box(0, 30, 72, 15, 6), Sun.Tint(.1f));
        k.Ball(0, 12, 7, Grape); k.Ball(-20, 15, 5, Aqua); k.Ball(20, 15, 5, Aqua);
    }

    public static void Trophy(this ArtKit k, Glyph mark = Glyph.Star)
    {
        // The handles come first because their inner ends, at x 24 and 18, have to vanish behind
        // the cup.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Limb(7, s * 24, -32, s * 52, -34, s * 42, -4, s * 18, -2), Sun.Shade(.08f), 2);
        k.Body(Shape.Box(0, 20, 12, 24, 3), Sun.Shade(.1f));
        k.Body(Shape.Svg("M-30 -44 H30 Q31 12 0 14 Q-31 12 -30 -44Z"), Sun, 6);
        k.Fill(Shape.Svg("M-24 -38 H-15 Q-16 -10 -9 4 Q-23 -4 -24 -38Z"), White.Alpha(.6f));
        k.Body(Shape.Box(0, -43, 66, 9, 4.5f), Sun.Tint(.15f), 2);
        k.Icon(mark, 2, -18, 27, Sun.Shade(.42f), false);
        k.Body(Shape.Box(0, 30, 32, 8, 4), Sun);
        k.Body(Shape.Box(0, 40, 50, 15, 5), Brown);
        k.Fill(Shape.Box(0, 39, 24, 6, 2), Sun.Tint(.3f));
    }

    public static void Coin(this ArtKit k, Glyph mark = Glyph.Star)
    {
        k.Body(Shape.Circle(0, 0, 45), Sun, 6);
        k.Stroke(Shape.Circle(0, -2, 33), Sun.Shade(.22f), 4);
        k.Icon(mark, 0, -2, 48, Sun.Shade(.3f), false);
        k.Fill(Shape.Limb(5, -29, -20, -20, -29), White.Alpha(.8f));
    }

    /// <summary>A banknote with somebody on it who feels what happens to it. Half is -1 or 1 for the torn left or right part.</summary>
    /// <param name="head">Degrees by which the head is turned, for notes that stand on their short side.</param>
    public static void Note(this ArtKit k, Mood mood = Mood.Happy, int half = 0, float head = 0)
    {
        SKColor paper = Hex(0x8FD694);
        SKPath all = Shape.Box(0, 0, 96, 56, 6), tear = Shape.Svg("M-60 -60 H4 V-30 L-6 -19 L6 -8 L-6 4 L6 15 L-4 30 V60 H-60Z");
        // Both halves are cut with the same jagged path, one keeping what lies within it and the
        // other what lies outside, so their edges fit together. The sign of half alone decides:
        // below zero is left, above zero is right.
        SKPath part = half switch { 0 => all, < 0 => all.Within(tear), _ => all.Minus(tear) };
        k.Body(part, paper, 4);
        // Taking the smaller box from the larger leaves a frame 4 units wide, (84 - 76) / 2, which
        // is then cut to the part that remains.
        k.Fill(Shape.Box(0, -1, 84, 42, 4).Minus(Shape.Box(0, -1, 76, 34, 3)).Within(part), paper.Shade(.32f));
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Circle(s * 31, -1, 7).Within(part), Sun);
        // The tear runs through the middle of the portrait, so the face has to be cut to the same
        // part. Only eyes and mouth lie in the inner At, which is why head turns them and neither
        // the paper nor the oval.
        k.Inside(part, () =>
        {
            k.Body(Shape.Oval(0, -1, 21, 23), Cream, 0);
            k.At(0, 0, 100, () =>
            {
                k.Eyes(0, -5, 17, mood, lid: Cream);
                k.Mouth(0, 10, 12, mood);
            }, head);
        });
    }

    public static void Gem(this ArtKit k, SKColor color)
    {
        k.Body(Shape.Poly(4, -26, -34, 26, -34, 45, -10, 0, 42, -45, -10), color, 0);
        // The facets end 3 to 4 units inside the outline and leave a rim of plain colour. Upper
        // right and lower left get no facet of their own, so the light seems to come from the
        // upper left.
        k.Fill(Shape.Poly(0, -20, -10, 0, -32, 20, -10), color.Tint(.5f));
        k.Fill(Shape.Poly(0, -40, -10, -24, -31, 0, -32, -20, -10), color.Tint(.25f));
        k.Fill(Shape.Poly(0, 20, -10, 41, -10, 0, 39), color.Shade(.3f));
        k.Fill(Shape.Poly(0, -20, -10, 20, -10, 0, 39), color.Shade(.1f));
    }

    public static void Knife(this ArtKit k, SKColor? grip = null)
    {
        k.Body(Shape.Svg("M-9 10 V-30 Q-8 -46 9 -50 V10Z"), Steel.Tint(.35f), 0);
        k.Fill(Shape.Svg("M3 10 V-46 L9 -50 V10Z"), Steel.Shade(.12f));
        k.Body(Shape.Box(0, 11, 28, 8, 4), Sun, 2);
        k.Body(Shape.Box(0, 31, 16, 34, 7), grip ?? Brown);
        k.Fill(Shape.Circle(0, 24, 2.4f).Plus(Shape.Circle(0, 37, 2.4f)), Sun);
    }

    public static void Chest(this ArtKit k)
    {
        k.Body(Shape.Svg("M-42 -8 Q-42 -36 -22 -36 H22 Q42 -36 42 -8Z"), Brown.Tint(.08f));
        k.Body(Shape.Box(0, 16, 84, 46, 6), Brown);
        // The strap is described for the right side only; Scale(-1, 1) mirrors it to the left.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Svg("M22 -36 Q35 -36 35 -8 V38 H23 V-8 Q23 -30 18 -36Z").Scale(s, 1), Sun, 1);
        k.Body(Shape.Box(0, -7, 88, 9, 3), Sun, 2);
        k.Body(Shape.Box(0, 0, 20, 24, 6), Sun.Tint(.15f));
        k.Fill(Shape.Circle(0, -2, 4).Plus(Shape.Box(0, 4, 3.6f, 10, 1.8f)), Ink);
    }
}

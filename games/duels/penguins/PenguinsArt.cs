/*
 * Paints the penguin duel's pictures from vector shapes: the rink with its whale, the hole,
 * igloos, snow heaps, seals, fish and penguins. Scenery sits in static fields, each a Picture with
 * a callback that paints it, while figures are asked for by a key built from their arguments.
 * PenguinAbove paints a penguin in the mood and pose it is given; Look, Slide, Chew and Paddle
 * reach it through Penguin, and the tutorial calls it directly. Within a callback a later shape
 * covers an earlier one, so the order of calls matters. Bank is shared with the template, which
 * places the walls by it.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Pinguini;

/// <summary>An ice floe from above. Penguins look up the screen: red has a bobble hat, blue has ear muffs.</summary>
internal static class PenguinsArt
{
    /// <summary>
    /// Stands above the pictures because static fields are set from top to bottom, and slides
    /// further down refers to it through PenguinAbove. In Seal a parameter of the same name hides
    /// it.
    /// </summary>
    private static readonly SKColor coat = Palette.Hex(0x454A7E);

    public static readonly Picture Hole = new("penguins/hole", 100, 100, k =>
    {
        SKPath edge = Shape.Blob(2, -48, 32, -39, 48, -12, 42, 22, 20, 45, -14, 47, -42, 30, -49, -4, -34, -38);
        k.Fill(edge, Palette.White);
        // The two darker copies shrink and also move down by 2 and 6, so more of the wall shows at
        // the far edge than at the near one, which gives the hole its depth.
        k.Fill(edge.Scale(.88f).Move(0, 2), Palette.Lagoon.Shade(.5f));
        k.Fill(edge.Scale(.8f).Move(0, 6), Palette.Lagoon.Shade(.2f));
        k.Stroke(Shape.Svg("M-20 8 Q-10 1 0 8 T20 8 M-6 24 Q2 18 10 24"), Palette.Lagoon.Tint(.4f), 3);
    }, overhang: 6);

    /// <summary>Snow that lies around the ice, with room for every screen, and skaters' scratches.</summary>
    public static readonly Picture Rink = new("penguins/rink", 1400, 2400, k =>
    {
        // Whale and scratches come before the snow, which then covers whatever reaches past the
        // edge of the ice.
        DrawWhale(k);
        foreach ((float x, float y, float turn, float size) in new[]
            { (-250f, -620f, 20f, 1.2f), (260f, -380f, -35f, 1), (-300f, -120f, 60f, .9f), (290f, 260f, 10f, 1.3f), (-180f, 480f, -50f, 1.1f), (200f, 700f, 30f, 1),
                (60f, -800f, -10f, .8f) })
            k.Stroke(Shape.Svg("M-90 0 Q0 -34 90 4 M-60 26 Q10 0 74 28").Scale(size).Turn(turn).Move(x, y), Palette.White.Alpha(.75f), 5);
        // A full sheet with a rounded opening cut out of it. With Bank at 34 the opening is 1080 -
        // 68 = 1012 wide and 1920 - 68 = 1852 high.
        SKPath snow = Shape.Box(0, 0, 1400, 2400, 0).Minus(Shape.Box(0, 0, 1080 - 2 * Bank, 1920 - 2 * Bank, 90));
        // The same ring, 10 lower and painted first, shows below the white one as its shadow on
        // the ice.
        k.Fill(snow.Move(0, 10), Palette.Frost.Shade(.22f).Alpha(.6f));
        k.Fill(snow, Palette.White);
        k.Stroke(Shape.Box(0, 0, 1080 - 2 * Bank + 26, 1920 - 2 * Bank + 26, 100), Palette.Frost.Tint(.4f), 7);
    });

    /// <summary>An igloo, with a side's points on its roof.</summary>
    public static readonly Picture Igloo = new("penguins/igloo", 100, 100, k =>
    {
        SKPath dome = Shape.Circle(0, 0, 46);
        k.Shadow(dome, 5, .28f);
        k.Body(dome.Plus(Shape.Box(0, -44, 30, 26, 8)), Palette.Frost.Tint(.35f), 6);
        // Ten joints, 36 degrees apart, run from the inner ring at 33 out to 44. The extra 18
        // degrees put the entrance at the top midway between two of them, at 342 and 18.
        for (int i = 0; i < 10; i++) k.Stroke(Shape.Limb(1, 0, -33, 0, -44).Turn(i * 36 + 18), Palette.Frost.Shade(.2f), 2);
        k.Stroke(Shape.Circle(0, 0, 33), Palette.Frost.Shade(.2f), 2.4f);
        k.Fill(Shape.Circle(0, 0, 31), Palette.White);
    }, overhang: 14);

    /// <summary>A heap of snow.</summary>
    public static readonly Picture Heap = new("penguins/heap", 100, 100, k =>
    {
        SKPath snow = Shape.Blob(0, -45, 32, -36, 45, -6, 38, 28, 8, 44, -28, 38, -46, 6, -36, -34);
        k.Shadow(snow, 5, .2f);
        k.Body(snow, Palette.White, 6);
        k.Stroke(Shape.Svg("M-22 14 Q-4 26 16 16 M-16 -14 Q-4 -8 6 -14"), Palette.Frost.Shade(.1f), 4);
    }, overhang: 14);

    /// <summary>Thickness of the snow at the screen's edge, in units of the screen.</summary>
    public const float Bank = 34;

    /// <summary>
    /// Built once, as a sliding penguin asks for its picture in each frame. Slide uses the side's
    /// number as an index, so the values of Giocatore must run from 0 without gaps.
    /// </summary>
    private static readonly Picture[] slides =
        [.. Enum.GetValues<Giocatore>().Select(side => Penguin(side, "slide", k => k.PenguinAbove(side, Mood.Joy, wings: -1)))];

    /// <summary>A seal that has come up to watch, in one of several coats.</summary>
    public static Picture Seal(int coat, Mood mood) => Picture.Figure($"penguins/seal-{coat % 2}-{mood}", k =>
    {
        // The key holds coat % 2 too, so 0 and 2 share a picture, as do 1 and 3. Whatever changes
        // the drawing must also be in the key.
        SKColor fur = coat % 2 == 0 ? Palette.Steel.Mix(Palette.Slate, .45f) : Palette.Tan.Shade(.1f);
        k.Body(Shape.Oval(0, 34, 45, 14), Palette.Lagoon.Shade(.25f), 3);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Blob(s * 20, 18, s * 40, 20, s * 47, 32, s * 26, 34), fur.Shade(.1f), 3);
        k.Body(Shape.Twin(0, -40, 24, -34, 32, -8, 30, 34, 0, 38), fur);
        k.Body(Shape.Oval(-9, 5, 12, 10).Plus(Shape.Oval(9, 5, 12, 10)), Palette.Cream, 3);
        k.Fill(Shape.Oval(0, -3, 6, 4.5f), Palette.Ink);
        k.Eyes(0, -15, 30, mood, 0, 0, fur);
    });

    public static Picture Look(Giocatore side, Mood mood) => Penguin(side, $"{mood}", k => k.PenguinAbove(side, mood));
    public static Picture Slide(Giocatore side) => slides[(int)side];
    public static Picture Chew(Giocatore side) => Penguin(side, "chew", k => k.PenguinAbove(side, Mood.Joy, fish: true));
    /// <summary>
    /// The two wing positions, 1 and -.4, are swapped by the falling penguin to make it flap.
    /// </summary>
    public static Picture Paddle(Giocatore side, bool isUp) => Penguin(side, $"paddle-{isUp}", k => k.PenguinAbove(side, Mood.Shocked, wings: isUp ? 1 : -.4f));
    public static Picture Fish(bool isAfraid) => Picture.Figure($"penguins/fish-{isAfraid}", k => k.Fish(null, isAfraid ? Mood.Shocked : Mood.Sad), spins: true);

    /// <param name="wings">1 spread forwards, -1 laid back.</param>
    public static void PenguinAbove(this ArtKit k, Giocatore side, Mood mood, float wings = 0, bool fish = false)
    {
        SKColor team = side.ToColor();
        foreach (int s in new[] { -1, 1 })
        {
            // Wings laid back mean a belly slide, so the feet trail further behind, at 47 instead
            // of 40.
            k.Body(Shape.Oval(s * 13, wings < 0 ? 47 : 40, 9, 11), Palette.Orange, 2);
            // The wing turns about the shoulder at (s * 20, 4), and s mirrors it for the other
            // side. At wings -.4 the right one turns .4 * 38 = 15.2 degrees back, at 1 it turns 46
            // forwards, and at 0 it stays as drawn.
            k.Body(Shape.Blob(s * 18, -6, s * 36, 4, s * 47, 18, s * 40, 26, s * 22, 18).Turn(s * (wings < 0 ? 38 : -46) * MathF.Abs(wings), s * 20, 4), coat.Shade(.1f), 3);
        }
        k.Body(Shape.Twin(0, -26, 20, -20, 31, 8, 24, 36, 0, 45), coat);
        // A knitted jumper, and a scarf with one long end.
        SKPath jumper = Shape.Twin(0, -14, 21, -10, 30, 10, 25, 31, 0, 36);
        k.Body(jumper, team, 4);
        // The bands are drawn from -40 to 40, wider than the jumper, and cut to its outline.
        foreach (int y in new[] { 8, 20 }) k.Fill(Shape.Limb(4, -40, y, 0, y + 5, 40, y).Within(jumper), Palette.White.Alpha(.85f));
        k.Body(Shape.Limb(13, -22, -9, 0, 1, 22, -9), team.Shade(.18f), 3);
        // The fish goes in before beak and head, so that they overlap it and it looks held.
        if (fish) k.At(0, -54, 40, () => k.Fish(), -90);
        k.Body(Shape.Poly(4, -8, -40, 8, -40, 0, -58), Palette.Orange, 2);
        // Covers the base of the beak, of which only the part beyond the head stays visible.
        k.Body(Shape.Twin(0, -47, 17, -42, 24, -25, 16, -9, 0, -5), coat);
        k.Fill(Shape.Twin(0, -44, 13, -40, 18, -29, 10, -23, 0, -27), Palette.Cream);
        // Hat or muffs tell the sides apart by shape, not by colour alone.
        if (side == Giocatore.ROSSO)
        {
            k.Body(Shape.Twin(0, -25, 15, -23, 20, -14, 12, -5, 0, -3), team, 3);
            k.Body(Shape.Circle(0, -12, 7), Palette.White, 2);
        }
        else
        {
            k.Stroke(Shape.Svg("M-22 -20 Q0 -12 22 -20"), team, 5);
            foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 23, -23, 8), team.Tint(.15f), 3);
        }
        k.Eyes(0, -33, 19, mood, 0, -.3f, Palette.Cream);
    }

    /// <summary>Something huge sleeps under the ice.</summary>
    private static void DrawWhale(ArtKit k)
    {
        SKColor deep = Palette.Frost.Mix(Palette.Lagoon, .34f);
        k.At(20, 0, 100, () =>
        {
            SKPath whale = Shape.Twin(0, -620, 150, -560, 225, -330, 210, -20, 110, 280, 45, 470, 40, 540, 0, 560)
                .Plus(Shape.Blob(180, -180, 330, -60, 390, 90, 250, 40, 170, -40)).Plus(Shape.Blob(-180, -180, -330, -60, -390, 90, -250, 40, -170, -40))
                .Plus(Shape.Blob(0, 520, 90, 560, 230, 640, 120, 680, 0, 620, -120, 680, -230, 640, -90, 560));
            k.Fill(whale, deep);
            // A smaller, lighter copy makes the back look round; cutting it to the outline keeps
            // it from spilling over where the body narrows.
            k.Fill(whale.Scale(.86f, .92f).Move(0, -14).Within(whale), deep.Tint(.12f));
            foreach (int s in new[] { -1, 1 }) k.Stroke(Shape.Svg($"M{s * 150} -395 q{s * 22} 22 {s * 44} 0"), deep.Shade(.28f), 9);
        }, turn: 14);
    }

    /// <summary>
    /// Side and name together make the key, so a new pose needs a name that no other pose uses.
    /// </summary>
    private static Picture Penguin(Giocatore side, string name, Action<ArtKit> draw) => Picture.Figure($"penguins/{side}-{name}", draw, spins: true);
}

/*
 * Draws the hands, the sore marks, the things on the table and the header of the slapping game in
 * code. Balloon and Hand make a picture for one side, and both ask Ring about the ring, so a hand
 * does not gain or lose it when it swells. The other pictures are static fields, set once with the
 * class. SlapHandsTemplate places them on the table.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Hands;
using SkiaSharp;

namespace Harrowmint.Doravix.RedHands;

internal static class SlapHandsArt
{
    /// <summary>
    /// Static fields are set in the order in which they are written, so skin has to stand before
    /// sore, which is mixed from it.
    /// </summary>
    private static readonly SKColor skin = Palette.Hex(0xFFC59A), sore = skin.Mix(Palette.Red, .4f), coffee = Palette.Brown.Shade(.25f);

    /// <summary>A hand that has just been hit swells like a balloon.</summary>
    public static Picture Balloon(Giocatore side) =>
        Picture.Figure($"slaphands/balloon-{side}", k => k.Hand(HandPose.Flat, side.ToColor(), sore, Ring(side), 1.42f, 1.18f), spins: true);

    public static Picture Hand(Giocatore side, HandPose pose) => HandArt.Hand(side, pose, ring: Ring(side));

    /// <summary>The print of five fingers.</summary>
    public static readonly Picture RedSpot = new("slaphands/spot", 100, 100, k =>
    {
        SKPath print = Shape.Oval(0, 16, 26, 24).Plus(Shape.Limb(13, 24, 16, 42, 0));
        // Each finger starts nearer the middle than it ends, from -16.8 to -21 for the first, so
        // the four spread. All go into one path that is filled once; filled singly, the
        // transparent red would darken where they overlap.
        foreach ((float x, float top) in new[] { (-21f, -20f), (-7f, -32f), (8f, -31f), (21f, -20f) }) print = print.Plus(Shape.Limb(11, x * .8f, 6, x, top));
        k.Fill(print, Palette.Red.Alpha(.42f));
    }, 10);

    public static readonly Picture Arrow = Picture.Figure("slaphands/arrow", k =>
        k.Body(Shape.Poly(7, 0, -44, 42, 4, 19, 4, 19, 42, -19, 42, -19, 4, -42, 4), Palette.White, 6), spins: true);

    /// <summary>What the points stand on.</summary>
    public static readonly Picture Napkin = Picture.Figure("slaphands/napkin", k =>
    {
        k.Body(Shape.Box(0, 0, 88, 88, 8), Palette.White, 3);
        k.Stroke(Shape.Box(0, 0, 72, 72, 5), Palette.Aqua.Alpha(.6f), 4);
    }, turn: 7);

    /// <summary>Coffee with a heart of milk.</summary>
    public static readonly Picture Cup = Picture.Figure("slaphands/cup", k =>
    {
        k.Body(Shape.Circle(0, 0, 48), Palette.Cream, 4);
        k.Stroke(Shape.Circle(0, 0, 39), Palette.Tan, 2);
        k.Body(Shape.Limb(9, 18, 12, 38, 24), Palette.Aqua, 2);
        k.Body(Shape.Circle(0, 0, 29), Palette.Aqua, 4);
        k.Fill(Shape.Circle(0, 0, 23), coffee);
        k.Fill(Shape.Heart(0, 1, 12), Palette.Tan);
    });

    public static readonly Picture Donut = Picture.Figure("slaphands/donut", k =>
    {
        k.Body(Shape.Circle(0, 0, 48), Palette.Cream, 4);
        k.Stroke(Shape.Circle(0, 0, 41), Palette.Tan, 2);
        k.At(0, 0, 66, () => k.Donut());
    });

    public static void Header(ArtKit k)
    {
        k.Burst(8, -22, 40, Palette.Sun);
        // The same swelling as in Balloon, 1.42 and 1.18: change both together.
        k.Figure(40, 8, 92, () => k.Hand(HandPose.Flat, Palette.Blue, sore, true, 1.42f, 1.18f), 22);
        k.Figure(-34, -2, 92, () => k.Hand(HandPose.Flat, Palette.Red), 40);
    }

    private static bool Ring(Giocatore side) => side == Giocatore.BLU;
}

/*
 * Draws an egg from vector shapes, with three dots, a zigzag band and a cheeky look, and keeps it
 * as one shared picture for the card of the coming game.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>The next game, as far as anybody can tell.</summary>
internal static class ComingArt
{
    public static readonly Picture Egg = Picture.Figure("opinion/egg", static k =>
    {
        // The outline reaches from -44 to 46 around the origin. Dots, band and eyes have fixed
        // places of their own, so another outline does not move them along.
        k.Body(Shape.Svg("M0 -44 C24 -44 38 -8 36 14 C34 36 18 46 0 46 C-18 46 -34 36 -36 14 C-38 -8 -24 -44 0 -44 Z"), Palette.Cream, 6);
        k.Fill(Shape.Circle(-19, -13, 5), Palette.Sun);
        k.Fill(Shape.Circle(21, 26, 6), Palette.Aqua);
        k.Fill(Shape.Circle(-20, 29, 4), Palette.Pink);
        k.Stroke(Shape.Svg("M-31 -14 L-18 -22 L-8 -11 L4 -22 L14 -12 L30 -18"), Palette.Ink, 3.4f);
        k.Eyes(0, 6, 26, Mood.Cheeky);
    });
}

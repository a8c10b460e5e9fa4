/*
 * Builds the picture for a kind of light, which Lights puts on its sprites. The switch picks the
 * drawing, and Plate gives four kinds a ground that is round or square; Barred and Danger ignore
 * isRound.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Doravix.Games.Tabletop;

/// <summary>Lights as large as the place that they lie on: 100 units.</summary>
internal static class LightArt
{
    /// <summary>
    /// Both arguments go into the name, so different drawings do not share one.
    /// </summary>
    public static Picture Of(Light light, bool isRound) => new($"tabletop/{light}-{isRound}", 100, 100, k =>
    {
        switch (light)
        {
            case Light.Last:
                k.Fill(Plate(96), Palette.Lagoon.Alpha(.5f));
                break;
            case Light.Must:
                k.Fill(Plate(96), Palette.Sun.Alpha(.5f));
                k.Stroke(Plate(90), Palette.Sun, 8);
                break;
            case Light.Goal:
                k.Fill(Plate(96), Palette.Sun.Alpha(.3f));
                k.Figure(0, 0, 42, () => k.Body(Shape.Circle(0, 0, 46), Palette.Sun, 8));
                break;
            case Light.Prize:
                k.Fill(Plate(96), Palette.Sun.Alpha(.5f));
                k.Figure(0, 0, 70, () => k.Body(Shape.Star(0, 0, 48), Palette.Sun, 6));
                break;
            case Light.Barred:
                k.Figure(0, 0, 40, () => k.Body(Shape.Limb(24, -28, -28, 28, 28).Plus(Shape.Limb(24, 28, -28, -28, 28)), Palette.Slate, 6));
                break;
            case Light.Danger:
                // The larger star goes first: the smaller one then covers its middle and leaves an
                // orange rim.
                k.Fill(Shape.Star(0, 0, 62, .74f, 12), Palette.Orange);
                k.Fill(Shape.Star(0, 0, 48, .74f, 12), Palette.Sun);
                break;
        }

        // The side is the full width in both shapes: 96 gives a circle of radius 48.
        SKPath Plate(float side) => isRound ? Shape.Circle(0, 0, side / 2) : Shape.Box(0, 0, side, side, 14);
    }, overhang: 10);
}

/*
 * Draws the header card and three tutorial steps: a thief runs for a coin, the light catches him,
 * and a barrel shelters him. Both the header and the steps take their beam from Light and paint it
 * first, so the figures stand on top of it.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class GuardsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-48, 8, 62, () => k.Runner(Outfit.Thief, Palette.Red, 1), 55);
            k.Figure(-8, -28, 28, () => k.Coin());
            k.Steer(26, 12);
        },
        k =>
        {
            Light(k, -34, 0);
            k.Figure(-50, 0, 66, () => k.Runner(Outfit.Guard, Palette.Blue, .5f, Mood.Angry), 90);
            k.Figure(44, 4, 58, () => k.Runner(Outfit.Thief, Palette.Red, .5f, Mood.Shocked), 90);
        },
        k =>
        {
            Light(k, -44, 0);
            k.Figure(-58, 0, 56, () => k.Runner(Outfit.Guard, Palette.Blue, .5f, Mood.Angry), 90);
            // The shadow is a wedge in the night colour painted over the beam. It starts behind
            // the barrel and ends at x 90, past the beam's end at 76, so no light shows beyond it;
            // the barrel and the thief must be drawn after it.
            k.Fill(Shape.Svg("M8 -20 L90 -46 V46 L8 20Z"), Palette.Night);
            k.Figure(8, 0, 46, () => k.Body(Shape.Circle(0, 0, 46), Palette.Brown, 6));
            k.Figure(52, 0, 52, () => k.Runner(Outfit.Thief, Palette.Red, 0, Mood.Joy), 90);
        },
    ];

    public static void Header(ArtKit k)
    {
        Light(k, -40, 6, 1.2f);
        k.Figure(-50, -4, 100, () => k.Runner(Outfit.Guard, Palette.Blue, .6f, Mood.Angry), 74);
        k.Figure(48, -4, 100, () => k.Runner(Outfit.Thief, Palette.Red, -.6f, Mood.Shocked), 66);
        k.Figure(2, 28, 26, () => k.Coin());
    }

    /// <summary>
    /// Scaling comes before moving, so (x, y) stays the point of the torch: size 1.2 makes the beam
    /// 144 long and leaves its start in place.
    /// </summary>
    private static void Light(ArtKit k, float x, float y, float size = 1) =>
        k.Fill(Shape.Svg("M0 -4 L120 -44 V44 L0 4Z").Scale(size).Move(x, y), Palette.Sun.Tint(.4f).Alpha(.45f));
}

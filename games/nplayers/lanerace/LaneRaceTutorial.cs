/*
 * Paints the game's card and its three tutorial steps with the same van, car and scenery art as
 * the race. Each picture starts with Road, which covers what lies below it, and then adds things
 * from far to near.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using SkiaSharp;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class LaneRaceTutorial
{
    /// <summary>
    /// In order: swerve past a slow car, jump over one, reach the finish.
    /// </summary>
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Road(k, 0);
            Car(k, 0, -12, 30, Palette.Green, Mood.Sleepy);
            Van(k, 34, 18, 54, Giocatore.ROSSO, Mood.Happy);
            k.Arrow(2, 32, 22, 32, Palette.Cream);
        },
        k =>
        {
            Road(k, 0);
            Car(k, 0, 28, 46, Palette.Orange, Mood.Shocked);
            // Calls DrawVan directly, since the Van helper has no way to ask for the flying pose.
            k.Figure(0, -18, 56, () => k.DrawVan(Giocatore.ROSSO, Mood.Joy, flies: true));
            k.Arrow(42, 26, 42, -8, Palette.Cream);
        },
        k =>
        {
            Road(k, 0);
            k.At(0, -18, 14, () => SceneryArt.Finish.Look.At(0).Draw(k));
            Van(k, 0, 24, 50, Giocatore.ROSSO, Mood.Joy);
        },
    ];

    public static void Header(ArtKit k)
    {
        Road(k, 0);
        k.At(-76, -12, 34, () => SceneryArt.Cactus(k));
        k.At(80, -8, 40, () => SceneryArt.Cactus(k));
        // The blue van is painted after this car and right above it, at the same x, so it reads as
        // jumping over it.
        Car(k, 44, 30, 62, Palette.Green, Mood.Shocked);
        k.Figure(44, -26, 76, () => k.DrawVan(Giocatore.BLU, Mood.Joy, flies: true), 7);
        Van(k, -34, 14, 96, Giocatore.ROSSO, Mood.Cheeky);
    }

    private static void Road(ArtKit k, float x)
    {
        // Half the road's width grows from 10 at the top to 84 at the bottom.
        k.Fill(Shape.Poly(0, x - 10, -24, x + 10, -24, x + 84, 56, x - 84, 56), LaneRaceArt.Asphalt);
        // Dashes are worked out for the right side around 0, then mirrored by side and moved to x.
        foreach (int side in new[] { -1, 1 })
            foreach ((float top, float bottom) in new[] { (-18f, -9f), (4f, 22f) })
                k.Fill(Shape.Poly(0, Lane(top) - 1, top, Lane(top) + 1, top, Lane(bottom) + 2, bottom, Lane(bottom) - 2, bottom).Scale(side, 1).Move(x, 0), Palette.Cream);

        // A third of the road's half width at height y, which makes three equal lanes: 10 / 3 at
        // -24 and 84 / 3 = 28 at 56. The slope .925 is (84 - 10) / 80 and must follow the
        // trapezoid above.
        static float Lane(float y) => (10 + (y + 24) * .925f) / 3;
    }

    private static void Van(ArtKit k, float x, float y, float size, Giocatore side, Mood mood) => k.Figure(x, y, size, () => k.DrawVan(side, mood));
    private static void Car(ArtKit k, float x, float y, float size, SKColor color, Mood mood) => k.Figure(x, y, size, () => k.DrawCar(color, mood));
}

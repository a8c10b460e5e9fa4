/*
 * Paints the cars of the traffic and prepares their pictures for three moods. One table pairs each
 * body colour with the load on its roof, and both the list of colours and the looks are derived
 * from it, so a new kind of car needs just a new entry there. Look wraps DrawCar in a picture, and
 * DrawCar finds the load again by colour.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Sunday drivers. Each colour carries something else on its roof.</summary>
internal static class TrafficArt
{
    /// <summary>
    /// Has to stay above Colors and Looks, which read it while the class is initialised. Colours
    /// must differ, since ToDictionary throws on a duplicate key.
    /// </summary>
    private static readonly (SKColor Color, Action<ArtKit> Load)[] cars =
    [
        (Palette.Green, static k =>
        {
            k.Body(Shape.Box(-8, -34, 38, 18, 4), Palette.Brown, 3);
            k.Body(Shape.Box(20, -31, 16, 12, 3), Palette.Pink, 2);
        }),
        (Palette.Orange, static k =>
        {
            k.Body(Shape.Limb(12, -24, -31, 24, -31), Palette.Lime, 3);
            k.Body(Shape.Circle(-27, -31, 8), Palette.Cream, 2);
        }),
        (Palette.Grape, static k =>
        {
            k.Body(Shape.Poly(2, -13, -24, 13, -24, 17, -38, -17, -38), Palette.Tan, 2);
            k.Body(Shape.Circle(-7, -42, 8).Plus(Shape.Circle(7, -42, 8)).Plus(Shape.Circle(0, -48, 8)), Palette.Pink, 3);
        }),
        (Palette.Tan, static k =>
        {
            k.Body(Shape.Ring(0, -34, 14, 6), Palette.Lime, 2);
            k.Body(Shape.Box(0, -27, 44, 5, 2), Palette.Coal, 1);
        }),
    ];

    public static IReadOnlyList<SKColor> Colors { get; } = [.. cars.Select(car => car.Color)];

    public static IReadOnlyDictionary<SKColor, TrafficLook> Looks { get; } =
        cars.ToDictionary(car => car.Color, car => new TrafficLook(Look(car.Color, Mood.Sleepy), Look(car.Color, Mood.Shocked), Look(car.Color, Mood.Dizzy)));

    public static void DrawCar(this ArtKit k, SKColor color, Mood mood)
    {
        // Wheels and load come before the body, which hides the upper part of the wheels and the
        // lower edge of the load.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(s * 27, 41, 16, 17, 5), Palette.Coal, 3);
        // First throws for a colour that is not in the table, so callers should take theirs from
        // Colors.
        cars.First(car => car.Color == color).Load(k);
        k.Body(Shape.Twin(0, -26, 20, -25, 28, -14, 32, 2, 42, 8, 43, 30, 36, 38, 0, 38), color, 6);
        k.Body(Shape.Twin(0, -19, 17, -18, 23, -8, 25, 2, 0, 4), Palette.Frost, 2);
        k.Eyes(0, -7, 19, mood, 0, mood == Mood.Shocked ? -1 : 0, Palette.Frost);
        k.Fill(Shape.Box(0, 22, 26, 11, 3), Palette.Cream);
        foreach (int s in new[] { -1, 1 }) k.Ball(s * 31, 18, 5.5f, Palette.Sun, .4f);
        k.Body(Shape.Box(0, 34, 80, 7, 3.5f), Palette.Steel, 2);
    }

    private static ApproachingPicture Look(SKColor color, Mood mood) =>
        new($"lanerace/traffic/{color}/{mood}", 100, 100, k => k.Figure(0, 0, 100, () => k.DrawCar(color, mood)), overhang: 20);
}

/*
 * Draws the pictures that explain the traffic duel. Steps holds one drawing action for each step
 * and Header draws the card; nothing is painted until a caller hands over an ArtKit. Later shapes
 * cover earlier ones, so each picture begins with its background, often the shared Lines.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Traffico;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class TrafficTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Lines(k);
            k.Figure(-66, -10, 74, () => k.Traveller(Palette.Green));
            k.Figure(-32, 10, 54, () => k.Car(Giocatore.ROSSO, Mood.Shocked), 24);
            k.Steer(24, 8);
        },
        k =>
        {
            // The sand comes first because the two boxes overlap; the lagoon then covers part of
            // it and leaves a strip of beach.
            k.Fill(Shape.Box(70, 0, 90, 140, 0), Palette.Sand);
            k.Fill(Shape.Box(98, 0, 70, 140, 0), Palette.Lagoon);
            k.Figure(46, 4, 62, () => k.Car(Giocatore.BLU, Mood.Shocked), 40);
            k.Figure(-16, 2, 62, () => k.Car(Giocatore.ROSSO, Mood.Joy), 14);
        },
        k =>
        {
            Lines(k);
            k.Figure(0, 8, 72, () => k.Car(Giocatore.ROSSO, Mood.Dizzy), -14);
            foreach ((int x, int y, int size) in new[] { (-10, -28, 18), (6, -40, 26), (-30, -38, 14) }) k.Fill(Shape.Circle(x, y, size / 2f), Palette.White.Alpha(.7f));
        },
    ];

    public static void Header(ArtKit k)
    {
        Lines(k);
        k.Figure(0, -14, 112, () => k.Traveller(Palette.Orange, 62));
        k.Figure(-58, 10, 100, () => k.Car(Giocatore.ROSSO, Mood.Shocked), -16);
        k.Figure(58, 8, 100, () => k.Car(Giocatore.BLU), 14);
    }

    private static void Lines(ArtKit k)
    {
        // Dashes 26 long at steps of 46 leave gaps of 20, and the two columns mark off three
        // lanes.
        SKColor dash = Palette.Slate.Tint(.4f);
        foreach (int x in new[] { -30, 30 })
            foreach (int y in new[] { -40, 6, 52 }) k.Fill(Shape.Box(x, y, 4, 26, 2), dash);
    }
}

/*
 * Draws the knife game's card and its tutorial steps on an ArtKit. Steps holds delegates, so a
 * step is drawn only when it is called; they and Header share the helpers Trunk and Knife. Later
 * shapes cover earlier ones, so the order of calls decides whether a knife looks stuck or loose.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.KnifeTrunk;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class KnivesTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Trunk(k, -12, -14, 56, Mood.Shocked);
            Knife(k, -12, 33, 34, 0, Palette.Red);
            k.Tap(36, 26, 40);
        },
        k =>
        {
            Knife(k, -30, 18, 44, 45, Palette.Red);
            Knife(k, 30, 18, 44, -45, Palette.Blue);
            Trunk(k, 0, -10, 62, Mood.Sad);
            k.Figure(56, -26, 26, () => k.Body(Shape.Star(0, 0, 46), Palette.Sun));
        },
        k =>
        {
            Knife(k, 0, 24, 44, 0, Palette.Blue);
            Trunk(k, 0, -16, 60, Mood.Joy);
            k.Burst(16, 26, 13, Palette.Sun);
            // Drawn after the trunk, unlike the blue knife, so it lies in front and seems knocked
            // away.
            Knife(k, 38, 24, 44, 60, Palette.Red);
        },
    ];

    public static void Header(ArtKit k)
    {
        Knife(k, -58, 12, 92, 62, Palette.Red);
        Knife(k, 58, -14, 92, -104, Palette.Blue);
        Trunk(k, 0, 0, 100, Mood.Shocked);
    }

    private static void Trunk(ArtKit k, float x, float y, float size, Mood mood)
    {
        k.Figure(x, y, size, () => k.DrawTrunk(0));
        // FacePart also sizes the face in the game, so both trunks keep the same proportions.
        k.At(x, y, size * KnivesArt.FacePart, () => k.Face(0, -5, 40, mood, lid: Palette.Tan));
    }

    private static void Knife(ArtKit k, float x, float y, float size, float turn, SkiaSharp.SKColor grip) => k.Figure(x, y, size, () => k.Knife(grip), turn);
}

/*
 * Draws the three help pictures: one tile among others is tapped, three alike burst, and a rack
 * full of different tiles ends in a dizzy face.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.TapMatch;

/// <summary>The game in three pictures.</summary>
internal static class TapMatchTutorial
{
    private static IReadOnlyList<Picture> Icons => IconSets.TapMatch[0];

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Lay(k, -32, -8, 34, 3);
            Lay(k, 32, -8, 34, 13);
            // Icon 10 is the one tapped here and the one that comes three times in the next
            // picture.
            Lay(k, 0, -8, 34, 10);
            k.Tap(4, 0, 36);
        },
        k =>
        {
            for (int i = -1; i <= 1; i++) Lay(k, i * 34, 14, 33, 10);
            k.Burst(0, -28, 17, Palette.Sun);
        },
        k =>
        {
            k.At(0, 8, 13.5f, () => TapMatchArt.Rack.Draw(k));
            // Icons 1 to 7, one for each slot, so no two match.
            for (int i = -3; i <= 3; i++) Lay(k, i * TapMatchArt.SlotStep * .135f, 7, 17.5f, 4 + i);
            k.Figure(0, -22, 44, () => TapMatchArt.DrawFace(k, Mood.Dizzy));
        },
    ];

    private static void Lay(ArtKit k, float x, float y, float size, int icon) => k.At(x, y, size, () => TapMatchArt.Tile(k, Icons[icon]));
}

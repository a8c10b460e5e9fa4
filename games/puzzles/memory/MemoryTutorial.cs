/*
 * Draws the three help pictures, each with six cards laid out by Cards: a tap that turns one up, a
 * pair that earns a point, and two unlike cards after which the turn passes.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Memory;

internal static class MemoryTutorial
{
    private const float Size = 42, Step = 46;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Cards(k, null, Icons.Teapot, null, null, null, null);
            k.Tap(4, -14, 30);
        },
        k =>
        {
            Cards(k, null, Icons.Crab, null, null, null, Icons.Crab);
            k.Title("+1", -Step, 0, 40, Palette.Sun);
        },
        k =>
        {
            Cards(k, Icons.Banana, null, null, null, Icons.Whale, null);
            k.Figure(Step, 0, 44, () => k.Icon(Glyph.Swap, 0, 0, 100));
        },
    ];

    /// <param name="icons">Two rows of three; nothing lies on its face.</param>
    private static void Cards(ArtKit k, params Action<ArtKit>?[] icons)
    {
        // Index 5 gives column 5 % 3 - 1 = 1 and row 5 / 3 - .5 = .5, so it is drawn at (46, 23).
        foreach ((int i, Action<ArtKit>? icon) in icons.Index())
            k.Figure((i % 3 - 1) * Step, (i / 3 - .5f) * Step, Size, () =>
            {
                if (icon is null) MemoryArt.BackFace(k);
                else MemoryArt.FrontFace(k, icon);
            });
    }
}

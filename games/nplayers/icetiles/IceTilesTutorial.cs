/*
 * Draws the card and the three tutorial steps from the game's own Tile and Skater, so they follow
 * changes to that art. Row lays out the slabs by their states, and the figures are placed over
 * them by hand.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class IceTilesTutorial
{
    private const float TileSize = 40;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Row(k, 26, 0, 0, 0, 0);
            k.Figure(-20, 4, 56, () => k.Skater(Player.RED, Mood.Happy));
            k.Arrow(14, 6, 46, 6, Palette.Sun);
        },
        k => Row(k, 8, 0, 1, 2, 3),
        k =>
        {
            Row(k, 28, 0, 3, 0, 1);
            k.Figure(-22, -6, 56, () => k.Skater(Player.BLUE, Mood.Shocked), 9);
            k.Figure(40, 6, 54, () => k.Skater(Player.RED, Mood.Joy));
        },
    ];

    public static void Header(ArtKit k)
    {
        Row(k, -6, 1, 3, 0, 0, 2);
        Row(k, 34, 0, 0, 3, 1, 0);
        k.Figure(-46, -4, 94, () => k.Skater(Player.RED, Mood.Cheeky));
        k.Figure(44, -10, 90, () => k.Skater(Player.BLUE, Mood.Shocked), 8);
    }

    /// <summary>
    /// Centres the row on x = 0: four slabs stand at -60, -20, 20 and 60, five from -80 to 80.
    /// Figures have to be moved if the number of states changes.
    /// </summary>
    private static void Row(ArtKit k, float y, params int[] states)
    {
        for (int i = 0; i < states.Length; i++)
        {
            // A copy for this turn of the loop. The lambda would otherwise share i, and would read
            // a later value if it ran after the loop had moved on.
            int state = states[i];
            k.At((i - (states.Length - 1) / 2f) * TileSize, y, TileSize, () => k.Tile(state));
        }
    }
}

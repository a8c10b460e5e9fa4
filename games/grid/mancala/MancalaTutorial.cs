/*
 * Draws the tutorial's four pictures, each a delegate in Steps that paints one position with Canoe
 * and lays arrows, a tap or a frame over it. Canoe paints the boat, the store and six pits, and
 * leaves the marbles to Heap.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Mancala;

/// <summary>The game in four pictures: red's row on the left, its store below.</summary>
internal static class MancalaTutorial
{
    private const float Row = 21, Side = 19;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Canoe(k, 0, 3, 1, 2, 2, 1, 0);
            k.Arrow(-Side - 20, -Row, -Side - 20, Row * 1.2f, width: 4);
            k.Tap(-Side, -Row, 30);
        },
        k =>
        {
            Canoe(k, 3, 1, 0, 0, 2, 1, 1);
            k.Arrow(-Side - 20, 0, -14, Row * 2 - 2, width: 4);
        },
        k =>
        {
            Canoe(k, 1, 2, 0, 1, 1, 4, 1);
            k.Stroke(Shape.Box(0, -3, 66, 21, 10), Palette.Sun, 4);
            k.Arrow(0, 3, 0, Row * 1.6f, width: 4);
        },
        k => Canoe(k, 9, 0, 0, 0, 0, 0, 0),
    ];

    /// <param name="store">Red's marbles, then those of its row from above, then blue's row.</param>
    private static void Canoe(ArtKit k, int store, params int[] pits)
    {
        // Here y grows downwards, so red's store at Row * 2 - 1 = 41 is at the bottom.
        k.Figure(0, 0, 100, () =>
        {
            k.Body(Shape.Box(0, 9, 76, 92, 18), Palette.Brown.Tint(.14f), 5);
            k.Fill(Shape.Box(0, Row * 2 - 1, 66, 18, 9), Palette.Red);
        });
        k.Fill(Shape.Box(0, Row * 2 - 1, 58, 12, 6), Palette.Brown.Shade(.36f));
        Heap(k, 0, Row * 2 - 1, store, 9);
        // The first three pits fill the left column from above, the next three the right: i = 4
        // gives x = 19 and y = (1 - 1) * 21 - 3 = -3. Exactly six counts are needed.
        for (int i = 0; i < 6; i++)
        {
            (float x, float y) = (i < 3 ? -Side : Side, (i % 3 - 1) * Row - 3);
            k.Fill(Shape.Circle(x, y, 9.5f), Palette.Brown.Shade(.36f));
            Heap(k, x, y, pits[i], 2);
        }
    }

    private static void Heap(ArtKit k, float x, float y, int count, int columns)
    {
        for (int i = 0; i < count; i++)
        {
            // Five marbles in two columns make (5 + 1) / 2 = 3 rows; the last row holds min(2, 5 -
            // 4) = 1, which is centred. The copy in marble keeps each closure's own index, as a
            // for loop's variable is shared.
            int rows = (count + columns - 1) / columns, inRow = Math.Min(columns, count - i / columns * columns), marble = i;
            k.Figure(x + (i % columns - (inRow - 1) / 2f) * 7, y + (i / columns - (rows - 1) / 2f) * 7, 7.5f, () => k.Marble(marble % 2 == 0 ? Palette.Green : Palette.Orange));
        }
    }
}

/*
 * Draws the steps of the tutorial, one delegate for each picture, which does its work when it is
 * called with a kit. Every step paints the water first, because it would cover whatever was drawn
 * before it. Positions are counted from the middle of the picture, mostly in multiples of Cell.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>The game in four pictures.</summary>
internal static class SeaBattleTutorial
{
    private const float Cell = 19;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Water(k);
            Boat(k, 3, -Cell, -Cell);
            Boat(k, 2, Cell * .5f, Cell);
            k.Arrow(-Cell * 2, Cell * 1.4f, -Cell * .6f, Cell * 1.1f, width: 4);
            k.Tap(Cell, Cell * 1.2f, 32);
        },
        k =>
        {
            Water(k);
            k.Figure(0, 0, Cell * 3, () => k.Boat(Player.RED, 3, Mood.Happy), 90, spins: true, line: 2);
            k.Stroke(Shape.Svg("M26 -16 Q40 4 22 20"), Palette.Sun, 5);
            k.Tap(8, 10, 32);
        },
        k =>
        {
            Water(k);
            Mark(k, -1, 0, true);
            Mark(k, 0, 0, true);
            Mark(k, 1, -1, false);
            Mark(k, -2, 1, false);
            // Lies in column 1, the next cell in line with the two hits at columns -1 and 0.
            k.Tap(Cell + 3, 6, 32);
        },
        k =>
        {
            Water(k);
            k.Figure(-Cell, 0, Cell * 3, () => k.Boat(Player.BLUE, 3, Mood.Dizzy), spins: true, line: 2);
            // The boat is three cells long with its middle at column -1, so columns -2 to 0 cover
            // it whole; the marks come after it to lie on top.
            for (int i = -2; i <= 0; i++) Mark(k, i, 0, true);
        },
    ];

    private static void Water(ArtKit k)
    {
        k.Fill(Shape.Box(0, 0, Cell * 5, Cell * 4, 8), Palette.Lagoon);
        // Ten tinted squares turn the 5 by 4 box into a checkerboard. i % 5 is the column, i / 5
        // chooses the pair of rows, and odd columns are shifted by one row: i = 6 gives column -1
        // and row 2 - 1.5 + 1 = 1.5.
        for (int i = 0; i < 10; i++) k.Fill(Shape.Box((i % 5 - 2) * Cell, (i / 5 * 2 - 1.5f + i % 5 % 2) * Cell, Cell, Cell, 0), Palette.Lagoon.Tint(.15f));
    }

    private static void Boat(ArtKit k, int size, float x, float y) => k.Figure(x, y, Cell * size, () => k.Boat(Player.RED, size, Mood.Happy), spins: true, line: 2);

    private static void Mark(ArtKit k, int column, int row, bool isHit)
    {
        if (isHit) k.Figure(column * Cell, row * Cell, Cell * .9f, () => k.Fill(Shape.Star(0, 0, 50, .66f, 9, 3), Palette.Orange));
        else k.Fill(Shape.Circle(column * Cell, row * Cell, 4), Palette.White);
    }
}

/*
 * Draws the three tutorial steps from the same grains as the board: feeding a piece, its burst
 * into four neighbours, and the capture of a rival's piece. Each step is a function that paints on
 * the ArtKit it is given.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Collapse;

internal static class ChainReactionTutorial
{
    private const float Cell = 31;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // The hollows are 40.3 wide, so the first ends at -24.9 and the second begins at -6.2;
            // the arrow from -23 to -9 fits between.
            Row(k, -45, 0, 1);
            k.Arrow(-23, 0, -9, 0, width: 4);
            Row(k, 14, 0, 2);
            k.Tap(-42, 6, 28);
            k.Figure(54, 0, 44, () => ChainReactionArt.Grain(k, Player.RED, 3));
        },
        k =>
        {
            k.Burst(0, 0, 20, Palette.Sun);
            // The middle gets no hollow or grain, as a burst leaves its own space empty.
            foreach ((int x, int y) in new[] { (-1, 0), (1, 0), (0, -1), (0, 1) })
            {
                Hollow(k, x * Cell, y * Cell);
                k.Figure(x * Cell, y * Cell, Cell, () => ChainReactionArt.Grain(k, Player.RED, 1));
            }
        },
        k =>
        {
            // Blue with two turns into red with three, because a capture changes the owner and
            // adds a grain.
            k.Figure(-48, 0, 58, () => ChainReactionArt.Grain(k, Player.BLUE, 2));
            k.Arrow(-16, 0, 14, 0, width: 6);
            k.Figure(48, 0, 66, () => ChainReactionArt.Grain(k, Player.RED, 3));
        },
    ];

    private static void Row(ArtKit k, float x, float y, int number)
    {
        Hollow(k, x, y, 1.3f);
        k.Figure(x, y, Cell * 1.3f, () => ChainReactionArt.Grain(k, Player.RED, number));
    }

    private static void Hollow(ArtKit k, float x, float y, float size = 1) => k.Fill(Shape.Circle(x, y, Cell * size * .5f), Palette.Tan.Tint(.35f));
}

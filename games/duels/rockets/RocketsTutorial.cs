/*
 * Draws the header of the game's card and four tutorial steps: tapping at the wheel, hitting a
 * window, a dragon in a rocket's way, and a rocket at the gong. Each step is a delegate that draws
 * on the ArtKit it is given, and nothing is drawn until it is called. Within a picture later calls
 * cover earlier ones.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Fireworks;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class RocketsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-16, 20, 48, () => k.FireWheel(Palette.Red));
            k.Trail(14, -26, -6, 6, 16, Palette.Sun);
            k.Figure(18, -30, 42, () => k.Rocket(Palette.Red), 28);
            k.Tap(46, 24, 38);
        },
        k =>
        {
            k.Figure(24, 6, 70, () => k.Neighbour(1));
            k.Burst(-26, -20, 22, Palette.Red);
        },
        k =>
        {
            // The body goes first and from back to front, so that the head covers its near end.
            k.Figure(-48, 10, 42, () => k.DragonBody(Palette.Red, 0));
            k.Figure(-24, 6, 42, () => k.DragonBody(Palette.Red, 1));
            Head(k, 10, 2, 62);
            k.Figure(58, -12, 40, () => k.Rocket(Palette.Blue), -120);
        },
        k =>
        {
            k.Figure(28, 0, 60, k.DrawGong);
            k.Trail(-26, 4, -68, 26, 16, Palette.Sun);
            k.Figure(-22, 2, 46, () => k.Rocket(Palette.Red), 68);
        },
    ];

    public static void Header(ArtKit k)
    {
        // The house wall comes before the neighbour, who would otherwise vanish behind it.
        k.Figure(62, 0, 120, () => k.Body(Shape.Box(6, 0, 84, 110, 8), Palette.Blue, 4));
        k.Figure(56, -6, 80, () => k.Neighbour(0));
        k.Trail(-10, -18, -70, 26, 26, Palette.Sun);
        k.Figure(-22, -6, 100, () => k.Rocket(Palette.Red), 54);
        k.Figure(-70, 22, 62, () => k.FireWheel(Palette.Red));
    }

    private static void Head(ArtKit k, float x, float y, float size) => k.Figure(x, y, size, () =>
    {
        // The jaw is drawn before the head and turned by 16 degrees, so the head hides its upper
        // edge, as the drawing orders do in the game.
        k.At(-6, 12, 100, () => k.DragonJaw(Palette.Red), 16);
        k.DragonHead(Palette.Red);
    });
}

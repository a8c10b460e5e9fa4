/*
 * Draws the tutorial out of the game's own art, so the pictures follow when TugOfWarArt changes.
 * Header and the three steps are drawing routines that run only when somebody hands them an
 * ArtKit; Hippo, Rope and DrawFlag are the pieces they share.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.PullTheRope;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class TugOfWarTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Hippo(k, -16, 8, 70, Player.RED, Mood.Angry);
            k.Tap(42, 8, 44);
        },
        k =>
        {
            Rope(k, 0, 0, 100);
            k.Figure(0, -8, 50, () => DrawFlag(k));
            k.Arrow(-36, -24, -36, 24, Palette.Red);
            k.Arrow(-56, -24, -56, 24, Palette.Red);
        },
        k =>
        {
            k.At(0, 16, 44, () => TugOfWarArt.Mud.Draw(k));
            k.At(0, 4, 66, () => TugOfWarArt.Peek(Player.BLUE).Draw(k));
        },
    ];

    public static void Header(ArtKit k)
    {
        k.At(0, 42, 66, () => TugOfWarArt.Mud.Draw(k));
        k.At(0, -16, 20, () => TugOfWarArt.Rope.Draw(k), 90);
        k.Figure(0, -16, 34, () => DrawFlag(k), 90);
        k.Figure(-54, 4, 96, () => TugOfWarArt.DrawHippo(k, Player.RED, Mood.Angry, pullsUp: false), -10);
        k.Figure(54, 6, 92, () => TugOfWarArt.DrawHippo(k, Player.BLUE, Mood.Shocked, pullsUp: false), -8);
    }

    private static void Hippo(ArtKit k, float x, float y, float size, Player player, Mood mood)
    {
        // The rope goes first, so that the hippo covers it. The box cuts it off beyond 49 units
        // above and below the middle. For y 8 and size 70 its centre lies at 8 - 42 = -34.
        k.Inside(Shape.Box(x, 0, 40, 98, 0), () => Rope(k, x, y - size * .6f, 60));
        k.Figure(x, y, size, () => TugOfWarArt.DrawHippo(k, player, mood, pullsUp: true));
    }

    /// <summary>
    /// The picture's size is a sixth of the length: 60 gives 10.
    /// </summary>
    private static void Rope(ArtKit k, float x, float y, float length) => k.At(x, y, length / 6, () => TugOfWarArt.Rope.Draw(k));

    private static void DrawFlag(ArtKit k) => k.Body(Shape.Poly(5, -14, -17, 78, -34, 62, -6, 80, 20, -14, 17), Palette.Sun);
}

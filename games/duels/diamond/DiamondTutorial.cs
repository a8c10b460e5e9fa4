/*
 * Explains the duel in three drawn steps: wait while the glass is on, tap when it has gone aside,
 * and get stuck on it when too early.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Diamante;

internal static class DiamondTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Show(k, DiamondArt.Stand, 0, 0, 76);
            Show(k, DiamondArt.Diamond, 0, 0, 38);
            Show(k, DiamondArt.Case, 0, 0, 80);
            Hand(k, -62, HandPose.Grab);
        },
        k =>
        {
            Show(k, DiamondArt.Stand, 0, 0, 76);
            Show(k, DiamondArt.Diamond, 0, 0, 38);
            Show(k, DiamondArt.Case, 62, 0, 80);
            Hand(k, -30, HandPose.Grab);
            k.Tap(-46, 16, 40);
        },
        k =>
        {
            // Stand, gem and case all move 12 to the right to leave room for the hand flat against
            // the glass.
            Show(k, DiamondArt.Stand, 12, 0, 76);
            Show(k, DiamondArt.Diamond, 12, 0, 38);
            Show(k, DiamondArt.Case, 12, 0, 80);
            k.Burst(0, 0, 34, Palette.Cream);
            Hand(k, -10, HandPose.Flat);
        },
    ];

    private static void Show(ArtKit k, Picture picture, float x, float y, float size) => k.At(x, y, size, () => picture.Draw(k));
    /// <summary>
    /// Turned by 90, as the tutorial shows the hand coming from the left.
    /// </summary>
    private static void Hand(ArtKit k, float x, HandPose pose) => k.Figure(x, 0, 62, () => k.Hand(pose, Palette.Red, Palette.Cream), 90);
}

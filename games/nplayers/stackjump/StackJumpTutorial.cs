/*
 * Paints the game's header and three explaining steps, all composed from the two helpers Bird and
 * Brick. A picture is a function that draws on the ArtKit it is given, so nothing is painted until
 * somebody calls it. Poses and faces follow from the mood that is passed in.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using SkiaSharp;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class StackJumpTutorial
{
    private static readonly Vector2 size = new(2.8f, .7f);

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Brick(k, -12, 36, Palette.Red);
            Bird(k, -12, -16, 56, Palette.Red, Mood.Joy);
            Brick(k, 66, 20, Palette.Tan, Mood.Cheeky);
            k.Tap(-62, 4, 44);
        },
        k =>
        {
            Brick(k, 0, 40, Palette.Red);
            Brick(k, 0, 22, Palette.Red);
            Bird(k, 0, -14, 58, Palette.Red, Mood.Joy);
        },
        k =>
        {
            Brick(k, 10, 36, Palette.Red);
            Brick(k, 20, 16, Palette.Tan, Mood.Joy);
            k.Burst(-20, 6, 20, Palette.Sun);
            Bird(k, -46, -14, 60, Palette.Red, Mood.Dizzy, -32);
        },
    ];

    public static void Header(ArtKit k)
    {
        Brick(k, 56, 44, Palette.Blue);
        Bird(k, 54, -4, 84, Palette.Blue, Mood.Shocked);
        Bird(k, -38, -16, 88, Palette.Red, Mood.Joy);
        Brick(k, -34, 37, Palette.Sun, Mood.Cheeky);
    }

    private static void Bird(ArtKit k, float x, float y, float size, SKColor c, Mood mood, float turn = 0) => k.Figure(x, y, size, () =>
    {
        // Joy lifts the wings and nothing else, Dizzy lifts them and also sets open and a spread
        // of 9, and Shocked leaves all three at rest.
        k.Wings(c, raised: mood is Mood.Joy or Mood.Dizzy);
        k.Bird(c, mood, open: mood == Mood.Dizzy, spread: mood == Mood.Dizzy ? 9 : 0);
    }, turn);

    private static void Brick(ArtKit k, float x, float y, SKColor c, Mood? mood = null) => k.Figure(x, y, 90, () =>
    {
        BrickArt.Block(k, size, c, 0);
        // Without a mood the brick stays blank, as the red and blue ones do.
        if (mood is { } feeling) BrickArt.Face(k, feeling);
    }, line: 2.4f);
}

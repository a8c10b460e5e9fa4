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
            k.Figure(-46, -14, 60, () => k.Bird(Palette.Red, Mood.Dizzy, open: true, spread: 9), -32);
        },
    ];

    public static void Header(ArtKit k)
    {
        Brick(k, -38, 40, Palette.Red);
        Brick(k, 44, 42, Palette.Blue);
        Bird(k, -38, -6, 84, Palette.Red, Mood.Joy);
        Bird(k, 44, -2, 76, Palette.Blue, Mood.Shocked);
    }

    private static void Bird(ArtKit k, float x, float y, float size, SKColor c, Mood mood) => k.Figure(x, y, size, () => k.Bird(c, mood));

    private static void Brick(ArtKit k, float x, float y, SKColor c, Mood? mood = null) => k.Figure(x, y, 90, () =>
    {
        BrickArt.Block(k, size, c, 0);
        if (mood is { } feeling) BrickArt.Face(k, feeling);
    }, line: 2.4f);
}

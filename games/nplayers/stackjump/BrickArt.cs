using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Bricks have faces: they know very well what they are up to.</summary>
internal static class BrickArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 100;

    // A figure is drawn in a box of 100 units, and a brick is longer than high.
    private const float Box = 300, Scale = Unit * 100 / Box;

    /// <summary>All that happens to bricks of this size in a player's lane.</summary>
    public static IEnumerable<Picture> All(Vector2 size, Player player) =>
        [Won(size, player), Free(size, Mood.Cheeky, gold: true), .. new[] { Mood.Cheeky, Mood.Sleepy, Mood.Joy }.Select(mood => Free(size, mood, gold: false))];

    /// <summary>A brick that belongs to nobody.</summary>
    public static Picture Free(Vector2 size, Mood mood, bool gold) => Brick($"{mood}-{(gold ? "gold" : "clay")}", size, k =>
    {
        Block(k, size, gold ? Palette.Sun : mood == Mood.Sleepy ? Palette.Tan.Shade(.16f) : Palette.Tan, gold ? .5f : 0);
        Face(k, mood);
    });

    /// <summary>A brick that counted.</summary>
    public static Picture Won(Vector2 size, Player player) => Brick($"won-{player}", size, k =>
    {
        Block(k, size, BirdArt.ColorOf(player), 0);
        k.Body(Shape.Star(0, 0, 7.6f), Palette.Sun, 1.4f, line: .8f);
    });

    public static void Block(ArtKit k, Vector2 size, SKColor c, float gloss)
    {
        (float w, float h) = (size.X * Scale, size.Y * Scale);
        k.Body(Shape.Box(0, 0, w, h, 5), c, 3, gloss);
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Box(s * (w / 2 - 10), 0, 3, h - 8, 1.5f), c.Shade(.22f));
    }

    public static void Face(ArtKit k, Mood mood)
    {
        k.Eyes(0, -1.6f, 15, mood, 0, .2f, Palette.Tan);
        if (mood != Mood.Sleepy) k.Mouth(0, 5.6f, 7, mood);
    }

    private static Picture Brick(string name, Vector2 size, Action<ArtKit> draw) =>
        new(FormattableString.Invariant($"stackjump/brick-{name}-{size.X}x{size.Y}"), size.X * Unit, size.Y * Unit, k =>
            k.Figure(0, 0, Box, () => draw(k), line: 1.6f), overhang: 20);
}

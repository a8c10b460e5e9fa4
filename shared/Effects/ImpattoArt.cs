using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Shared.Osmerith;

/// <summary>
/// The parts of a burst, in units of 1/100 of its width. Each has a contour, a white body that takes the burst's colour, and a light on it.
/// Contours lie behind all bodies and lights before them, so that neighbours melt into one star.
/// </summary>
internal static class ImpattoArt
{
    private const float ShardWidth = 26, ShardHeight = 52, CoreWidth = 26;

    /// <summary>The middle, which even a burst of few shards has.</summary>
    private static readonly Picture[] core = Layers("core", CoreWidth, CoreWidth, Shape.Circle(0, 0, 11), Shape.Circle(0, 0, 9.5f), Shape.Circle(0, 0, 8));

    /// <summary>A spike that points up and begins at the lower edge of its box, which is the burst's middle.</summary>
    private static readonly Picture[] shard = Layers("shard", ShardWidth, ShardHeight, Kite(50, 10), Kite(38, 7.6f), Kite(28, 6.2f));

    private static readonly Picture splinter = Picture.Figure("impact/splinter", k => k.Fill(Shape.Poly(5, -6, -44, 36, -20, 18, 42, -32, 16), Palette.White), spins: true);
    private static readonly Picture glow = new("impact/glow", 100, 100, k => k.Glow(0, 0, 50, Palette.White, .6f));

    public static IEnumerable<Picture> All => [.. core, .. shard, splinter, glow];

    /// <summary>Each of these gives the renderer that takes the burst's colour.</summary>
    public static SpriteRenderer Core(GameObject on) => Show(on, core, new(.5f));
    public static SpriteRenderer Spike(GameObject on) => Show(on, shard, new(.5f, 0));
    public static SpriteRenderer Splinter(GameObject on) => on.Add(new SpriteRenderer { Picture = splinter, Size = Impatto.Width * .13f, Order = -1 });
    public static SpriteRenderer Glow(GameObject on) => on.Add(new SpriteRenderer { Picture = glow, Size = Impatto.Width * 1.5f, Order = -2 });

    private static SpriteRenderer Show(GameObject on, Picture[] layers, Vector2 pivot)
    {
        for (int i = 0; i < layers.Length; i++) on.Add(new SpriteRenderer { Picture = layers[i], Size = Impatto.Width, Pivot = pivot, Order = i });
        return (SpriteRenderer)on.Components[^2];
    }

    private static Picture[] Layers(string name, float width, float height, SKPath outline, SKPath halo, SKPath heart)
    {
        // Shards stand on the burst's middle, the core lies around it.
        float down = height > width ? height / 2 : 0;
        return
        [
            Layer("contour", k => k.Fill(outline.Plus(outline.Thick(5.2f)), Palette.Ink)),
            Layer("body", k => k.Fill(outline, Palette.White)),
            Layer("light", k =>
            {
                k.Fill(halo, Palette.White.Alpha(.6f));
                k.Fill(heart, Palette.White);
            }),
        ];

        Picture Layer(string layer, Action<ArtKit> draw) => new($"impact/{name}-{layer}", width, height, k => k.At(0, down, 100, () => draw(k)), overhang: 8);
    }

    private static SKPath Kite(float length, float halfWidth) => Shape.Poly(1, 0, 1, halfWidth, -length * .48f, 0, -length, -halfWidth, -length * .48f);
}

using Doravix.Engine;
using Harrowmint.Doravix.Model;
using SkiaSharp;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>A round bird in its player's colour, seen from the front. Feet stand on the lower edge of its box.</summary>
internal static class BirdArt
{
    /// <summary>Height of the feet's soles in the art, from the middle down.</summary>
    public const float Soles = 47;

    public static readonly Picture Feather = Picture.Figure("stackjump/feather", k =>
    {
        k.Body(Shape.Blob(-34, 4, -10, -17, 26, -13, 42, 0, 26, 13, -10, 17), Palette.Cream, 6);
        k.Stroke(Shape.Svg("M-44 2 Q0 -3 28 0"), Palette.Tan.Shade(.2f), 5);
    }, spins: true);

    /// <summary>All that a bird of this player can look like.</summary>
    public static IEnumerable<Picture> All(Player player) =>
        [Flying(player), Wing(player), Hit(player), .. new[] { Mood.Happy, Mood.Shocked, Mood.Joy, Mood.Sad }.Select(mood => Standing(player, mood))];

    /// <summary>Wings at its sides, eyes to the right.</summary>
    public static Picture Standing(Player player, Mood mood) => Picture.Figure($"stackjump/standing-{player}-{mood}", k =>
    {
        SKColor c = ColorOf(player);
        k.Wings(c, raised: false);
        k.Bird(c, mood, .8f, mood == Mood.Joy);
    });

    /// <summary>Without its wings, which flap on their own.</summary>
    public static Picture Flying(Player player) => Picture.Figure($"stackjump/flying-{player}", k => k.Bird(ColorOf(player), Mood.Happy, 0, open: true));

    /// <summary>The right wing, which hangs on the left end of its box.</summary>
    public static Picture Wing(Player player) => Picture.Figure($"stackjump/wing-{player}", k =>
        k.Body(Shape.Blob(-40, -8, -12, -26, 26, -30, 44, -18, 34, -2, 22, 8, 4, 18, -30, 16), ColorOf(player).Shade(.14f), 6));

    /// <summary>Sees stars, wings and feet everywhere.</summary>
    public static Picture Hit(Player player) => Picture.Figure($"stackjump/hit-{player}", k =>
    {
        SKColor c = ColorOf(player);
        k.Wings(c, raised: true);
        k.Bird(c, Mood.Dizzy, 0, open: true, spread: 9);
    }, spins: true);

    public static void Wings(this ArtKit k, SKColor c, bool raised)
    {
        foreach (int s in new[] { -1, 1 })
        {
            SKPath wing = raised
                ? Shape.Blob(s * 24, -14, s * 42, -36, s * 52, -30, s * 50, -12, s * 34, 6)
                : Shape.Blob(s * 33, -6, s * 46, 4, s * 44, 20, s * 32, 24);
            k.Body(wing, c.Shade(.14f), 3);
        }
    }

    public static void Bird(this ArtKit k, SKColor c, Mood mood, float look = 0, bool open = false, float spread = 0)
    {
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Limb(5, s * 10, 30, s * (12 + spread), 42), Palette.Orange, 1);
            k.Body(Shape.Limb(6, s * (7 + spread), 44, s * (19 + spread), 44), Palette.Orange, 1);
        }
        k.Body(Shape.Limb(8, 1, -32, -2, -43, -10, -46).Plus(Shape.Limb(8, 1, -32, 5, -42, 12, -43)), c.Shade(.1f), 2);
        k.Body(Shape.Twin(0, -38, 27, -30, 39, 4, 28, 34, 0, 40), c);
        k.Fill(Shape.Twin(0, 12, 18, 14, 23, 26, 12, 36, 0, 37), Palette.Cream);
        k.Face(0, -9, 30, mood, look, mouth: false, lid: c);
        if (open)
        {
            k.Body(Shape.Poly(3, -9, 6, 9, 6, 0, 17), Palette.Orange.Shade(.15f), 2);
            k.Body(Shape.Poly(3, -11, 2, 0, -7, 11, 2, 0, 7), Palette.Orange, 2);
        }
        else k.Body(Shape.Poly(3, -10 + look * 3, -3, 10 + look * 3, -3, look * 5, 9), Palette.Orange, 3);
    }

    public static SKColor ColorOf(Player player) => player.ToGiocatore().ToColor();
}

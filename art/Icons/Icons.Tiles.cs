using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

/// <summary>What happens to tiles. All of it is drawn over a tile whose face fills the box of 100 units.</summary>
public static partial class Icons
{
    /// <param name="awake">How far its lids are open, from 0 to 1: it spawns when they are up.</param>
    public static void Slime(ArtKit k, float awake)
    {
        k.Body(Shape.Blob(0, -40, 22, -34, 34, -10, 46, 22, 40, 40, 24, 36, 12, 46, -6, 40, -22, 46, -44, 38, -40, 14, -30, -18, -18, -36),
            Lime.Mix(Green, .25f), 7);
        k.Shine(-18, -22, 8, 5);
        k.Fill(Shape.Circle(30, 18, 5).Plus(Shape.Circle(-32, 22, 4)), Lime.Tint(.5f));
        Mood mood = awake <= 0 ? Mood.Sleepy : awake < 1 ? Mood.Angry : Mood.Shocked;
        k.Eyes(0, -4, 32, mood, lid: Lime);
        if (awake is > 0 and < 1)
            foreach (int s in sides) k.Fill(Shape.Box(s * 16, -20 - awake * 6, 27, 17 * (1 - awake), 3), Lime.Mix(Green, .4f));
        k.Mouth(0, 21, 18, awake >= 1 ? Mood.Joy : Mood.Cheeky);
    }

    /// <summary>Slime round the edge of an infected tile; the middle stays free for its icon.</summary>
    public static void SlimeRim(ArtKit k)
    {
        SKPath hole = Shape.Blob(-38, -26, -16, -31, 4, -36, 26, -28, 37, -34, 40, -8, 37, 16, 41, 36, 16, 40, -10, 37, -36, 41, -41, 14, -36, -6);
        k.Body(Shape.Box(0, 0, 100, 100, 15).Minus(hole), Lime.Mix(Green, .25f), 3);
        foreach ((int x, int y, int r) in new[] { (-36, -38, 4), (38, -42, 3), (44, 22, 3) }) k.Fill(Shape.Circle(x, y, r), White.Alpha(.6f));
    }

    /// <summary>One of the two caps that hold a frozen tile: side -1 sits on its left edge, 1 on its right.</summary>
    public static void IceCap(ArtKit k, int side)
    {
        SKColor ice = Hex(0x9FDDF5);
        SKPath cap = Shape.Poly(4, 52, -52, 22, -52, 30, -34, 20, -20, 32, -4, 23, 12, 33, 28, 24, 52, 52, 52).Scale(side, 1);
        k.Body(cap, ice, 4);
        k.Inside(cap, () =>
        {
            k.Fill(Shape.Poly(1, 38, -60, 46, -60, 34, 20, 26, 20).Scale(side, 1), White.Alpha(.65f));
            k.Fill(Shape.Poly(1, 48, -10, 54, -10, 44, 44, 38, 44).Scale(side, 1), White.Alpha(.5f));
        });
    }

    /// <param name="lit">How many of the eight lamps burn, one for each key that was found.</param>
    public static void ChestLock(ArtKit k, int lit)
    {
        k.Body(Shape.Box(0, 0, 98, 98, 15), Brown, 6);
        foreach (int y in new[] { -16, 16 }) k.Stroke(Shape.Limb(.1f, -42, y, 42, y), Brown.Shade(.35f), 4);
        k.Body(Shape.Circle(0, 0, 27), Sun, 4);
        k.Fill(Shape.Circle(0, -5, 9).Plus(Shape.Poly(2, -5, -2, 5, -2, 9, 17, -9, 17)), Ink);
        for (int i = 0; i < 8; i++)
        {
            (float x, float y) = ((float, float))(i switch
            {
                0 => (0, -38),
                1 => (34, -34),
                2 => (39, 0),
                3 => (34, 34),
                4 => (0, 38),
                5 => (-34, 34),
                6 => (-39, 0),
                _ => (-34, -34)
            });
            if (i < lit) k.Ball(x, y, 8, Lime);
            else k.Body(Shape.Circle(x, y, 7), Coal, 2);
        }
    }

    /// <summary>The mark of a tile that carries a key.</summary>
    public static void CornerKey(ArtKit k) => k.At(27, 27, 62, () => Key(k));

    /// <summary>It sleeps in a bubble under the tiles, wakes when nothing lies over it, and flies to its goal.</summary>
    public static void FloorStar(ArtKit k, bool awake)
    {
        if (!awake)
        {
            k.Body(Shape.Circle(0, 0, 47), Hex(0xA9B8EC), 5);
            k.At(0, 3, 66, () =>
            {
                k.Body(Shape.Star(0, 5, 55, .57f, 5, 7), Sun.Mix(Cream, .35f), 6);
                k.Eyes(0, 0, 27, Mood.Sleepy);
                k.Mouth(0, 17, 10, Mood.Sleepy);
            });
            k.Shine(-26, -27, 12, 6, -42);
            return;
        }
        k.Body(Shape.Star(0, 5, 55, .57f, 5, 7), Sun, 6);
        k.Eyes(0, 0, 25, Mood.Joy);
        k.Mouth(0, 15, 15, Mood.Joy);
    }

    public static void Fog(ArtKit k)
    {
        SKPath cloud = Shape.Circle(-26, 12, 24).Plus(Shape.Circle(25, 12, 25)).Plus(Shape.Circle(-4, -10, 30)).Plus(Shape.Box(0, 22, 60, 28, 14));
        k.Body(cloud, Hex(0xDDE3F5), 7);
        k.Face(0, 2, 28, Mood.Sleepy);
    }

    /// <summary>Goes with every other tile.</summary>
    public static void Wildcard(ArtKit k)
    {
        SKPath all = Shape.Circle(0, 0, 46), slice = Shape.Svg("M0 0 L-16 -60 H19Z");
        SKColor[] colors = [Red, Orange, Sun, Green, Aqua, Blue, Grape, Pink];
        k.Body(all, White, 5);
        for (int i = 0; i < 8; i++) k.Fill(slice.Scale(1.4f, 1.2f).Turn(i * 45).Within(all), colors[i]);
        k.Fill(all.Minus(Shape.Circle(0, -5, 44)), Ink.Alpha(.2f));
        k.Body(Shape.Circle(0, 0, 30), Cream, 4);
        k.Eyes(0, -6, 22, Mood.Cheeky, lid: Cream);
        k.Mouth(0, 11, 24, Mood.Joy);
    }
}

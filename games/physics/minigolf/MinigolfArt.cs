/*
 * Draws the minigolf's table and the things on it as pictures for sprites, and paints the same
 * parts again for the header and the tutorial. Track, fence, mill and obstacles are laid out at
 * Unit art units to a world unit, on the measures in MinigolfTable, so that they agree with the
 * colliders. Ball, cap, hole and flag are figures about a middle at 0, 0, sized by whoever shows
 * them. The public Draw methods paint into the kit they are given, so several can be stacked in
 * one figure.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using SkiaSharp;
using static Harrowmint.Doravix.Minigolf.MinigolfTable;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>A lawn between building blocks and cardboard tubes.</summary>
internal static class MinigolfArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 62;

    /// <summary>Part of a figure's size that half a ball takes.</summary>
    public const float Radius = .46f;

    /// <summary>Length and width of the mill's sails.</summary>
    public static readonly Vector2 Sail = new(12, 1.1f);
    /// <summary>
    /// World units for each stud along a brick; DrawBrick gets its grid of studs from it.
    /// </summary>
    private const float Stud = 1.4f;
    /// <summary>
    /// The fence takes these in turn and starts over after the last.
    /// </summary>
    private static readonly SKColor[] bricks = [Palette.Orange, Palette.Grape, Palette.Aqua, Palette.Sun.Shade(.05f), Palette.Green];

    /// <summary>Where flowers grow, and how large; the same again from the other end.</summary>
    private static readonly (float X, float Y, float Size)[] meadow =
        [(-5.7f, 11.2f, 26), (5.5f, 9.4f, 20), (-3.6f, 7.2f, 18), (2.6f, 5.9f, 24), (-5.9f, 3.6f, 20), (5.9f, 2.6f, 17), (-1.2f, 3.1f, 16)];

    /// <summary>
    /// Outline of the short grass in world units. The second seven points are the first seven with
    /// both signs turned, so the lawn looks the same from either end; change points in such pairs.
    /// </summary>
    private static readonly (float X, float Y)[] fairway =
        [(-3, -12.3f), (3.2f, -12.2f), (5, -9.4f), (3.4f, -5.4f), (4.6f, 0), (5.2f, 5), (4.6f, 10), (3, 12.3f), (-3.2f, 12.2f), (-5, 9.4f), (-3.4f, 5.4f),
            (-4.6f, 0), (-5.2f, -5), (-4.6f, -10)];

    /// <summary>
    /// Fence included, this is 16.2 by 27.6 world units, or about 1004 by 1711 art units.
    /// </summary>
    public static readonly Picture Track = new("minigolf/track", (HalfWidth + Border) * 2 * Unit, (HalfHeight + Border) * 2 * Unit, DrawTrack, overhang: 40);
    public static readonly Picture Fence = new("minigolf/fence", (HalfWidth + Border) * 2 * Unit, (HalfHeight + Border) * 2 * Unit, DrawFence, overhang: 40);
    public static readonly Picture Ball = Picture.Figure("minigolf/ball", DrawBall, spins: true);
    public static readonly Picture Hole = Picture.Figure("minigolf/hole", DrawHole, spins: true);
    public static readonly Picture Shadow = new("minigolf/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 46), 6, .45f), overhang: 20);
    public static readonly Picture Leaf = Picture.Figure("minigolf/leaf", k => k.Body(Shape.Blob(0, -40, 24, -10, 0, 40, -24, -10), Palette.Orange), spins: true);
    public static readonly Picture Mill = new("minigolf/mill", Sail.X * Unit, Sail.X * Unit, k => k.Toy(Sail.X * Unit, () =>
    {
        // The picture is a square as wide as the sails are long, 12 * 62 = 744, so there is room
        // for them at any angle. The template's collider takes its size from Sail too.
        k.Body(Shape.Box(0, 0, Sail.X * Unit, Sail.Y * Unit, 14), Palette.Sun.Shade(.05f), 8);
        k.Body(Shape.Circle(0, 0, Sail.Y * Unit * .7f), Palette.Orange, 8);
    }, spins: true), overhang: 14);

    /// <summary>Stands behind the hole, its foot in the lower left corner.</summary>
    public static readonly Picture Flag = Picture.Figure("minigolf/flag", k =>
    {
        // Y runs downwards in the drawings: the pole's foot is at 44, its tip at -42.
        k.Body(Shape.Limb(6, -36, 44, -36, -42), Palette.White, 2);
        k.Body(Shape.Poly(5, -33, -44, 42, -24, -33, -2), Palette.Orange, 6);
        k.Fill(Shape.Star(-14, -23, 9), Palette.White);
    });

    public static Picture Snail(Giocatore side, Mood mood) => Picture.Figure($"minigolf/snail-{side}-{mood}", k => k.Snail(side.ToColor(), mood));

    /// <summary>
    /// The lines in DrawCap fit a ball of radius 46, so the cap's sprite must have the ball's size
    /// and place.
    /// </summary>
    public static Picture Cap(Giocatore side) => Picture.Figure($"minigolf/cap-{side}", k => DrawCap(k, side), spins: true);

    /// <summary>
    /// A piece without a colour is a tube, drawn as a circle from its width alone; one with a
    /// colour is a brick.
    /// </summary>
    public static Picture Obstacle(Piece piece)
    {
        (float w, float h) = (piece.Size.X * Unit, piece.Size.Y * Unit);
        // The name holds size, colour and angle, so that pieces differing in these do not share
        // one. Sizes are rounded to whole art units, and the invariant culture keeps the name
        // alike on all systems.
        return new(FormattableString.Invariant($"minigolf/piece-{w:0}x{h:0}-{piece.Color}-{piece.Angle}"), w, h, k => k.Toy(MathF.Max(w, h), () =>
        {
            if (piece.Color is { } color) DrawBrick(k, 0, 0, piece.Size, color);
            else DrawTube(k, w / 2);
        }, spins: piece.Angle != 0), overhang: 24);
    }

    public static void Header(ArtKit k)
    {
        // Painted from back to front: hole, brick, then the ball that overlaps them.
        k.Figure(52, 22, 70, () =>
        {
            DrawHole(k);
            k.Eyes(0, -4, 48, Mood.Shocked, -.8f, -.5f, Palette.Ink);
        });
        k.Figure(-60, 26, 50, () => DrawBrick(k, 0, 0, new(1.9f, 1), Palette.Orange));
        k.Figure(-22, -8, 92, () =>
        {
            DrawBall(k);
            DrawCap(k, Giocatore.ROSSO);
            k.Face(0, 18, 36, Mood.Cheeky, .6f, .3f);
        });
    }

    public static void DrawBall(ArtKit k)
    {
        k.Ball(0, 0, 46, Palette.White, .4f);
        // Twelve dimples, 30 degrees apart. Their outer edge lies at 34 + 3.4 = 37.4, well inside
        // the ball's 46.
        for (int i = 0; i < 12; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 12);
            k.Fill(Shape.Circle(cos * 34, sin * 34, 3.4f), Palette.Steel.Alpha(.75f));
        }
    }

    /// <summary>On a ball of the same place and size.</summary>
    public static void DrawCap(ArtKit k, Giocatore side)
    {
        SKColor color = side.ToColor();
        SKPath dome = Shape.Svg("M-40 -13 C-42 -62 42 -62 40 -13 Q0 -22 -40 -13Z");
        k.Body(dome, color, 6);
        // The blue cap alone has a white stripe, cut to the dome so that it does not stick out
        // over the edge.
        if (side == Giocatore.BLU) k.Fill(Shape.Box(0, -34, 13, 44, 0).Within(dome), Palette.White.Alpha(.85f));
        // The brim comes after dome and stripe, because it covers their lower ends.
        k.Body(Shape.Svg("M-43 -12 Q0 -30 43 -12 Q48 -3 38 -4 Q0 -14 -38 -4 Q-48 -3 -43 -12Z"), color.Shade(.2f), 4);
        k.Body(Shape.Circle(0, -50, 6), Palette.White, 2);
    }

    public static void DrawHole(ArtKit k)
    {
        k.Fill(Shape.Circle(0, 0, 50), Palette.Meadow.Shade(.4f));
        // Moved down by 2, the dark circle leaves a rim of 7 at the top and 3 at the bottom, which
        // gives the hole depth.
        k.Fill(Shape.Circle(0, 2, 45), Palette.Ink);
    }

    public static void DrawBrick(ArtKit k, float x, float y, Vector2 size, SKColor color)
    {
        (float w, float h) = (size.X * Unit, size.Y * Unit);
        k.Body(Shape.Box(x, y, w, h, 12), color, 10);
        // Adding .3 before the cut gives one more stud once seven tenths of its room is there. A
        // brick of 8 by 1.4 gets 8 / 1.4 + .3 = 6.01, so 6 across, and 1.3, so 1 down. Thin bricks
        // such as the fence's, .9 wide, would come to 0 and are held at 1.
        int across = Math.Max(1, (int)(size.X / Stud + .3f)), down = Math.Max(1, (int)(size.Y / Stud + .3f));
        // Counts row by row: the remainder is the column, the quotient the row, each set in the
        // middle of its cell. The radius is .28 of the cell's shorter side, so neighbours stay
        // apart.
        for (int i = 0; i < across * down; i++)
            k.Body(Shape.Circle(x + ((i % across + .5f) / across - .5f) * w, y + ((i / across + .5f) / down - .5f) * h - 3, MathF.Min(h / down, w / across) * .28f),
                color.Tint(.12f), 5);
    }

    private static void DrawTube(ArtKit k, float r)
    {
        k.Body(Shape.Circle(0, 0, r), Palette.Tan, 9);
        k.Fill(Shape.Circle(0, 2, r * .66f), Palette.Brown.Shade(.3f));
        k.Fill(Shape.Circle(0, 8, r * .58f), Palette.Brown.Shade(.5f));
    }

    private static void DrawTrack(ArtKit k)
    {
        const float w = HalfWidth * Unit, h = HalfHeight * Unit, b = Border * Unit;
        // Half a border wider than the field on each side, so the grass runs on under the fence
        // and leaves no gap at its inner edge.
        SKPath lawn = Shape.Box(0, 0, w * 2 + b, h * 2 + b, 10);
        k.Shadow(Shape.Box(0, 0, (w + b) * 2, (h + b) * 2, 16), 14, .4f);
        k.Surface(lawn, Material.Grass);
        // Short grass from one end to the other, and shorter still round the holes.
        k.Fill(Shape.Blob([.. fairway.SelectMany(p => new[] { p.X * Unit, p.Y * Unit })]), Palette.Meadow.Tint(.3f).Alpha(.55f));
        foreach ((float x, float y, float size) in meadow)
        {
            // Each patch is drawn twice, the second time through the middle, so both players see
            // the same meadow.
            foreach (int s in new[] { -1, 1 }) DrawFlowers(k, s * x * Unit, s * y * Unit, size);
        }
        // Both ends get a ring, for ball and hole may lie at either. Its radius of 165 is about
        // 2.66 world units, wider than the hole's 1.64.
        foreach (int s in new[] { -1, 1 })
        {
            float y = s * Spot * Unit;
            k.Fill(Shape.Circle(0, y, 165), Palette.White.Alpha(.2f));
            k.Stroke(Shape.Circle(0, y, 165), Palette.White.Alpha(.4f), 6);
        }
        k.Stroke(Shape.Svg($"M{-w} 0 H{w}"), Palette.White.Alpha(.3f), 5);
    }

    /// <summary>Flat in the grass, so that nobody takes them for an obstacle.</summary>
    private static void DrawFlowers(ArtKit k, float x, float y, float size)
    {
        k.Fill(Shape.Circle(x, y, size * 2.6f), Palette.Meadow.Shade(.14f).Alpha(.5f));
        k.Fill(Shape.Circle(x + size * 1.9f, y + size * 1.2f, size * 1.9f), Palette.Meadow.Shade(.14f).Alpha(.5f));
        // Three flowers, 2.3 radians apart round the patch, the first one larger. Adding x to the
        // angle turns each patch differently without any chance, so the drawing comes out the same
        // each time.
        for (int flower = 0; flower < 3; flower++)
        {
            (float sin, float cos) = MathF.SinCos(flower * 2.3f + x);
            (float middleX, float middleY, float petal) = (x + cos * size * 1.7f, y + sin * size * 1.7f, size * (flower == 0 ? .42f : .3f));
            // The petals reuse sin and cos, so the flower's middle has to be worked out before
            // this loop.
            for (int i = 0; i < 5; i++)
            {
                (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
                k.Fill(Shape.Circle(middleX + sin * petal * 1.2f, middleY - cos * petal * 1.2f, petal), Palette.White.Alpha(.85f));
            }
            k.Fill(Shape.Circle(middleX, middleY, petal * .8f), Palette.Sun);
        }
    }

    /// <summary>Bricks all around, end to end.</summary>
    private static void DrawFence(ArtKit k)
    {
        const float w = HalfWidth * Unit, h = HalfHeight * Unit, b = Border * Unit;
        k.Toy((h + b) * 2, () =>
        {
            // Runs on through all 22 bricks, so that neighbours in a row differ in colour.
            int next = 0;
            const int wide = 4, high = 7;
            foreach (int s in new[] { -1, 1 })
            {
                // The long sides cover only the height of the field: seven bricks, each 25.8 / 7 =
                // 3.69 long.
                for (int i = 0; i < high; i++) DrawBrick(k, s * (w + b / 2), ((i + .5f) / high - .5f) * h * 2, new(Border, HalfHeight * 2 / high), bricks[next++ % bricks.Length]);
                // The short sides reach over the corners as well: four bricks, each 16.2 / 4 =
                // 4.05 long.
                for (int i = 0; i < wide; i++) DrawBrick(k, ((i + .5f) / wide - .5f) * (w + b) * 2, s * (h + b / 2), new((HalfWidth + Border) * 2 / wide, Border),
                    bricks[next++ % bricks.Length]);
            }
        });
    }
}

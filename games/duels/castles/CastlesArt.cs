/*
 * Draws the pictures of the castle duel in code, from shapes and palette colours. Most pictures
 * are static fields or tables made once, with one row for each side; walls, towers, whole teeth
 * and cannons are put together on request. The drawing methods on ArtKit stand apart from the
 * pictures, so that the same soldier, tower, cannon or ladle can be drawn inside another picture
 * too. The middle is at 0,0 and y grows downwards. What depends on the side takes its colour from
 * ToColor, and its direction from ToForward or a flip.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Bombarda;

internal static class CastlesArt
{
    /// <summary>Art units in one world unit, of what is as wide as the screen.</summary>
    public const float Unit = 96;
    /// <summary>
    /// Static fields are set from top to bottom, so what a later field reads at once has to stand
    /// above it, as headgear does above helmets.
    /// </summary>
    private static readonly SKColor stone = Palette.Cream.Shade(.08f), skin = Palette.Hex(0xFFC59A);

    /// <summary>Kitchen things, mostly.</summary>
    private static readonly Action<ArtKit, SKColor>[] headgear = [Saucepan, Colander, Bucket, Helm];
    /// <summary>
    /// Rows follow the order of the enum's values and are looked up by (int)side, so the values of
    /// Giocatore have to count up from 0 without gaps.
    /// </summary>
    private static readonly Picture[][] helmets = [.. Enum.GetValues<Giocatore>().Select(side =>
        headgear.Select((draw, i) => Picture.Figure($"castles/helmet-{side}-{i}", k => draw(k, side.ToColor()))).ToArray())];

    /// <summary>Held at 0,0.</summary>
    public static readonly Picture Ladle = Picture.Figure("castles/ladle", DrawLadle, spins: true);
    public static readonly Picture Ball = Picture.Figure("castles/ball", k => k.Ball(0, 0, 46, Palette.Coal), spins: true);
    /// <summary>
    /// Full ink; the sprites that use it make it faint through their alpha.
    /// </summary>
    public static readonly Picture Shadow = new("castles/shadow", 100, 100, k => k.Fill(Shape.Oval(0, 0, 46, 34), Palette.Ink));
    public static readonly Picture Crumb = Picture.Figure("castles/crumb", k => k.Body(Shape.Poly(8, -40, -18, 10, -38, 42, 0, 18, 34, -30, 28), stone, 6), spins: true);
    /// <summary>
    /// White, so that the emitter's start colour can give it the colour of a side.
    /// </summary>
    public static readonly Picture Dust = new("castles/dust", 100, 100, k => k.Fill(Shape.Circle(0, 0, 48), Palette.White));

    /// <summary>The round floor that the cannon turns on, and the rim that fills as it loads.</summary>
    public static readonly Picture Platform = Picture.Figure("castles/platform", k =>
    {
        k.Body(Shape.Circle(0, 0, 48), Palette.Brown, 4);
        k.Fill(Shape.Circle(0, 0, 34), Palette.Brown.Tint(.18f));
    }, spins: true);
    /// <summary>
    /// The ring from 33 to 46 covers the dark rim that Platform leaves around its floor of radius
    /// 34. Both have to be shown at the same size to match.
    /// </summary>
    public static readonly Picture Charge = new("castles/charge", 100, 100, k => k.Fill(Shape.Ring(0, 0, 46, 33), Palette.Sun));

    /// <summary>Where a ball will land.</summary>
    public static readonly Picture Mark = new("castles/mark", 100, 100, k =>
    {
        k.Fill(Shape.Circle(0, 0, 47), Palette.White.Alpha(.3f));
        k.Fill(Shape.Ring(0, 0, 49, 43), Palette.White);
        // One tick at the top, turned by 0, 90, 180 and 270 degrees.
        for (int i = 0; i < 4; i++) k.Fill(Shape.Box(0, -36, 6, 20, 3).Turn(i * 90), Palette.White);
    });
    public static readonly Picture Sign = Picture.Figure("castles/sign", k =>
    {
        k.Body(Shape.Heart(0, 2, 46), Palette.Cream, 5);
    });
    public static readonly Picture Flag = Picture.Figure("castles/flag", k =>
    {
        k.Body(Shape.Limb(6, -30, 48, -30, -46), Palette.Tan, 1);
        k.Body(Shape.Svg("M-28 -44 Q-8 -52 10 -42 T46 -42 L42 -20 L46 4 Q28 12 10 4 T-28 4Z"), Palette.White, 4);
        k.Face(10, -24, 20, Mood.Sad);
    });

    /// <summary>What its soldiers come out of.</summary>
    public static readonly Picture Throat = new("castles/throat", 8.9f * Unit, 1.9f * Unit, k =>
    {
        k.Fill(Shape.Box(0, 0, 8.9f * Unit, 1.9f * Unit, 80), Palette.Ink.Mix(Palette.Plum, .3f));
        k.Fill(Shape.Oval(0, 0, 190, 74), Palette.Pink.Mix(Palette.Red, .25f).Shade(.25f));
    });

    /// <summary>The wall behind the mouth: for red it lies below the battlements, for blue above them.</summary>
    public static Picture Wall(Giocatore side) => new($"castles/wall-{side}", 13 * Unit, 3 * Unit, k =>
    {
        // Mirrors the wall through the sign s. With s = 1 the edge towards the meadow is at -144
        // and sags to -96 in the middle, halfway to the curve's control point at -48; the far edge
        // is at 184. With s = -1 the signs turn.
        float s = side.ToForward(), half = 6.5f * Unit, edge = -1.5f * Unit * s;
        SKColor team = side.ToColor();
        SKPath wall = Shape.Svg($"M{-half} {edge} H-430 Q0 {edge + 96 * s} 430 {edge} H{half} V{-edge + 40 * s} H{-half}Z");
        k.Body(wall, team.Mix(stone, .12f), 10, line: 7);
        k.Inside(wall, () =>
        {
            // Picks every fourth brick and moves the pick by one column in each row: columns -6,
            // -2, 2, 6 in row 0 and -5, -1, 3, 7 in row 1. The 70 keeps the sum above zero; odd
            // rows also shift by 46, half the distance between bricks.
            for (int row = 0; row < 4; row++)
                for (int i = -7; i <= 7; i++)
                    if ((i * 5 + row * 3 + 70) % 4 == 0) k.Fill(Shape.Box(i * 92 + row % 2 * 46, edge + (70 + row * 62) * s, 74, 40, 10), team.Shade(.16f));
        });
    }, overhang: 30);

    /// <summary>
    /// Side, tower and mood are all in the name, so that no two different drawings share one.
    /// </summary>
    public static Picture Tower(Giocatore side, bool isLeft, Mood mood) => Picture.Figure($"castles/tower-{side}-{isLeft}-{mood}", k => k.Tower(side, isLeft, mood));
    public static Picture Tooth(Giocatore side) => Picture.Figure($"castles/tooth-{side}", k => k.Body(Tooth(side, -40, -44, 40, -44), stone, 7));

    public static Picture[] Helmets(Giocatore side) => helmets[(int)side];
    public static Picture[] Broken(Giocatore side) => broken[(int)side];
    /// <summary>
    /// Only the upper edge differs from a whole tooth; width and root stay the same, so a broken
    /// picture can replace it without moving the sprite.
    /// </summary>
    private static readonly Picture[][] broken = [.. Enum.GetValues<Giocatore>().Select(side => new[]
    {
        Picture.Figure($"castles/broken-{side}-0", k => k.Body(Tooth(side, -40, 8, -12, 20, 8, 4, 40, 16), stone.Shade(.06f), 6)),
        Picture.Figure($"castles/broken-{side}-1", k => k.Body(Tooth(side, -40, -38, -18, -10, 4, 2, 16, 22, 40, 14), stone.Shade(.06f), 6)),
        Picture.Figure($"castles/broken-{side}-2", k => k.Body(Tooth(side, -40, 24, -20, 12, 6, 20, 22, -12, 40, -30), stone.Shade(.06f), 6)),
    })];

    /// <summary>Seen from above, aiming up.</summary>
    public static Picture Cannon(Giocatore side) => Picture.Figure($"castles/cannon-{side}", k => k.CannonFromAbove(side.ToColor()), spins: true);
    /// <summary>
    /// Two moods are drawn: any mood but Shocked gives the angry picture in column 0.
    /// </summary>
    public static Picture Soldier(Giocatore side, Mood mood) => soldiers[(int)side, mood == Mood.Shocked ? 1 : 0];
    private static readonly Picture[,] soldiers = Soldiers();

    /// <summary>
    /// Leaves the head bare. In the game the helmet is a sprite of its own over the body; in a
    /// drawing, Wear puts it on afterwards.
    /// </summary>
    public static void Soldier(this ArtKit k, Giocatore side, Mood mood)
    {
        SKColor team = side.ToColor();
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Oval(s * 13, 43, 13, 7), Palette.Coal, 2);
        k.Body(Shape.Twin(0, 0, 27, 4, 35, 26, 27, 43, 0, 44), team);
        k.Body(Shape.Box(0, 33, 62, 6, 3), Palette.Brown, 1);
        k.Body(Shape.Circle(-33, 20, 8), skin, 2);
        k.Body(Shape.Oval(0, -13, 27, 24), skin);
        k.Face(0, -13, 22, mood, lid: skin);
        k.Fill(Shape.Limb(4, 0, -38, 4, -46, 9, -45), Palette.Brown);
    }

    /// <summary>Draws a soldier's helmet on the head.</summary>
    public static void Wear(ArtKit k, Giocatore side, int helmet) => headgear[helmet](k, side.ToColor());

    /// <summary>
    /// Body and battlements are alike for both sides and both towers; only the eye takes other
    /// numbers, so the tower is never flipped for blue.
    /// </summary>
    public static void Tower(this ArtKit k, Giocatore side, bool isLeft, Mood mood)
    {
        SKColor team = side.ToColor();
        k.Body(Shape.Box(0, 8, 76, 76, 22), team, 7);
        foreach (int i in new[] { -1, 0, 1 }) k.Body(Shape.Box(i * 30, -36, 23, 24, 5), stone, 3);
        k.Body(Shape.Box(0, -25, 88, 14, 6), stone, 3);
        k.Eye(0, 12, 24, mood, isLeft ? .5f : -.5f, side == Giocatore.ROSSO ? -.6f : .6f, isLeft ? -1 : 1, team);
    }

    /// <summary>
    /// Points up for either side: the template turns the whole cannon by 180 degrees for the side
    /// that aims down.
    /// </summary>
    public static void CannonFromAbove(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Circle(0, 42, 7), Palette.Coal, 2);
        k.Body(Shape.Twin(0, -42, 17, -42, 19, -20, 27, 14, 24, 34, 0, 40), Palette.Coal, 6, gloss: .2f);
        k.Body(Shape.Box(0, 12, 56, 12, 5), team, 3);
        k.Body(Shape.Box(0, -38, 44, 14, 6), team, 3);
        k.Fill(Shape.Oval(0, -44, 13, 4), Palette.Ink);
    }

    /// <summary>
    /// The handle begins near 0,0 and the bowl is at -36, so turning the picture about its middle
    /// swings the bowl around the hand.
    /// </summary>
    public static void DrawLadle(this ArtKit k)
    {
        k.Body(Shape.Limb(8, 0, 4, 0, -30), Palette.Tan, 1.5f);
        k.Body(Shape.Oval(0, -36, 13, 13), Palette.Tan, 3);
        k.Fill(Shape.Oval(0, -36, 7, 7), Palette.Tan.Shade(.3f));
    }

    // All sit on a head whose middle is at 0,-12 and whose brow is at -24.
    private static void Saucepan(ArtKit k, SKColor team)
    {
        // The handle comes first, so that the pan covers its inner end: it starts at 26, and the
        // pan is about 29 wide to each side at that height.
        k.Body(Shape.Limb(8, 26, -34, 48, -38), Palette.Coal, 2);
        k.Body(Shape.Poly(6, -27, -52, 27, -52, 30, -24, -30, -24), team, 5);
        k.Body(Shape.Box(0, -25, 64, 7, 3), Palette.Steel, 2);
    }

    private static void Colander(ArtKit k, SKColor team)
    {
        k.Body(Shape.Twin(0, -55, 20, -51, 31, -30, 30, -23, 0, -23), team, 5);
        foreach ((float x, float y) in new[] { (-16f, -33f), (0f, -34f), (16f, -33f), (-8f, -44f), (8f, -44f) }) k.Fill(Shape.Circle(x, y, 3.2f), Palette.Ink);
        k.Body(Shape.Box(0, -24, 68, 7, 3), Palette.Steel, 2);
    }

    private static void Bucket(ArtKit k, SKColor team)
    {
        k.Body(Shape.Poly(5, -20, -60, 20, -60, 30, -24, -30, -24), team, 5);
        // The band is as wide as the bucket at -40: the side runs from 20 at -60 to 30 at -24,
        // which gives 20 + 10 * 20 / 36, about 25.6, to each side.
        k.Fill(Shape.Box(0, -40, 51, 6, 0), team.Shade(.3f));
        k.Stroke(Shape.Svg("M-28 -28 Q0 2 28 -28"), Palette.Coal, 3.4f);
    }

    private static void Helm(ArtKit k, SKColor team)
    {
        // The plume goes first, so that the dome hides its root.
        k.Body(Shape.Blob(-2, -48, 2, -64, 22, -64, 30, -50, 14, -50), Palette.Cream, 3);
        k.Body(Shape.Twin(0, -52, 20, -47, 31, -26, 30, -22, 0, -22), team, 5);
        k.Body(Shape.Box(0, -16, 9, 24, 4), Palette.Steel, 2);
    }

    /// <summary>Its root lies in the castle; the rest of the outline goes from left to right.</summary>
    private static SKPath Tooth(Giocatore side, params float[] top)
    {
        // The root closes the outline from right to left. The given points are pairs of x and y
        // and have to run from left to right, or the edges would cross.
        SKPath tooth = Shape.Poly(9, [.. top, 40, 48, -40, 48]);
        // Drawn for red, with the top at negative y; for blue the flip sends a top at -44 to 44,
        // so its teeth also point at the meadow.
        return side == Giocatore.ROSSO ? tooth : tooth.Scale(1, -1);
    }

    private static Picture[,] Soldiers()
    {
        var all = new Picture[2, 2];
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
            for (int i = 0; i < 2; i++)
            {
                // The columns have to agree with the lookup in Soldier: 0 is angry, 1 is shocked.
                // Since mood is declared inside the loop, each drawing keeps its own, while i
                // would be shared between them.
                Mood mood = i == 0 ? Mood.Angry : Mood.Shocked;
                all[(int)side, i] = Picture.Figure($"castles/soldier-{side}-{mood}", k => k.Soldier(side, mood));
            }
        return all;
    }
}

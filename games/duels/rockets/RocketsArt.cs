/*
 * Draws the pieces of the fireworks game from shapes in code. The Picture members pair a name with
 * a drawing, and the longer drawings are ArtKit extension methods, which take the side's colour or
 * an index. Whatever changes a drawing, such as side, mood or variant, is also part of its name,
 * so two different drawings don't share one. Shapes are painted in the order of the calls, each
 * over the ones before, and y grows downwards.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Fireworks;

internal static class RocketsArt
{
    /// <summary>Art units in one world unit, of what is as wide as the screen.</summary>
    public const float Unit = 96;

    /// <summary>World units between two windows, and the height of the houses.</summary>
    public const float WindowGap = 1.12f, HouseHeight = 3;
    /// <summary>
    /// Neighbour has one look for each remainder of its index by this number, so a new look needs a
    /// higher number and a new case.
    /// </summary>
    private const int Neighbours = 3;
    private static readonly SKColor skin = Palette.Hex(0xFFC59A);

    public static readonly Picture Gong = Picture.Figure("rockets/gong", DrawGong);
    public static readonly Picture Spark = Picture.Figure("rockets/spark", k => k.Fill(Shape.Star(0, 0, 48), Palette.White), spins: true);
    public static readonly Picture Light = new("rockets/light", 100, 100, k => k.Glow(0, 0, 50, Palette.White, .8f));
    public static readonly Picture Sign = Picture.Figure("rockets/sign", k =>
    {
        k.Body(Shape.Limb(5, 0, -48, 0, -36), Palette.Brown, 1);
        k.Body(Shape.Twin(0, -36, 30, -32, 44, 2, 30, 34, 0, 38), Palette.Cream, 5);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(0, 1 + s * 37, 44, 8, 3), Palette.Sun, 2);
    });

    public static readonly Picture Stars = new("rockets/stars", 1080, 1300, k =>
    {
        // Remainders scatter the stars, the same way each time: star 1 lands at -103, -337 with
        // size 13. x stays within -500 to 499 and y within -620 to 619, inside the picture's 1080
        // by 1300.
        for (int i = 0; i < 26; i++) k.Fill(Shape.Star(i * 397 % 1000 - 500, i * 283 % 1240 - 620, 9 + i % 3 * 4), Palette.Night.Tint(.16f));
    });

    /// <summary>It sleeps, too. Tone on tone, since it is only the ground.</summary>
    public static Picture Moon(Mood mood) => new($"rockets/moon-{mood}", 540, 540, k =>
    {
        k.Fill(Shape.Circle(0, 0, 250), Palette.Night.Tint(.16f));
        k.Fill(Shape.Circle(-110, 120, 40).Plus(Shape.Circle(150, -110, 30)).Plus(Shape.Circle(120, 150, 22)), Palette.Night.Tint(.1f));
        bool isAwake = mood != Mood.Sleepy;
        foreach (int s in new[] { -1, 1 })
        {
            k.Stroke(Shape.Svg(isAwake ? "M-34 4 H34" : "M-34 0 Q0 26 34 0").Move(s * 80, -20), Palette.Night, 12);
            if (isAwake) k.Fill(Shape.Circle(s * 80 - 6, -4, 17), Palette.Night);
        }
        // The awake mouth arches up in the middle, a frown; the sleeping one sags into a smile.
        k.Stroke(Shape.Svg(isAwake ? "M-26 8 Q0 -14 26 8" : "M-22 0 Q0 18 22 0").Move(0, 62), Palette.Night, 12);
    });

    public static Picture Rocket(Giocatore side) => Picture.Figure($"rockets/rocket-{side}", k => k.Rocket(side.ToColor()), spins: true);
    public static Picture Wheel(Giocatore side) => Picture.Figure($"rockets/wheel-{side}", k => k.FireWheel(side.ToColor()), spins: true);
    public static Picture DragonHead(Giocatore side) => Picture.Figure($"rockets/dragon-{side}", k => k.DragonHead(side.ToColor()));
    public static Picture DragonJaw(Giocatore side) => Picture.Figure($"rockets/jaw-{side}", k => k.DragonJaw(side.ToColor()));
    /// <summary>
    /// Only odd or even matters to the drawing, so each side needs just two of these.
    /// </summary>
    public static Picture DragonBody(Giocatore side, int segment) => Picture.Figure($"rockets/body-{side}-{segment % 2}", k => k.DragonBody(side.ToColor(), segment));

    /// <summary>The lit window of somebody who cannot sleep.</summary>
    public static Picture Neighbour(int index) => Picture.Figure($"rockets/neighbour-{index % Neighbours}", k => k.Neighbour(index));

    public static Picture Houses(Giocatore side) => new($"rockets/houses-{side}", 14 * Unit, HouseHeight * Unit, k =>
    {
        SKColor team = side.ToColor();
        // A house is 215.04 units wide, two windows. Seven of them make about 1505, more than the
        // 1344 of the picture, so the row reaches past both edges.
        const float Wide = 2 * WindowGap * Unit, Ground = HouseHeight * Unit / 2, Eaves = -28;
        for (int i = -3; i <= 3; i++)
        {
            float x = i * Wide;
            // i & 1 is 1 for negative odd numbers too, where i % 2 would give -1.
            SKColor wall = (i & 1) == 0 ? team : team.Mix(Palette.Plum, .28f), roof = Palette.Coal.Mix(Palette.Plum, (i & 1) == 0 ? .2f : .6f);
            if ((i & 1) != 0) k.Body(Shape.Box(x + 50, Eaves - 70, 30, 70, 5), Palette.Brown, 5, line: 6);
            // Runs from the eaves at -28 down to 164, so the rounded lower corners fall below the
            // ground line at 144.
            k.Body(Shape.Box(x, (Ground + Eaves) / 2 + 10, Wide - 4, Ground - Eaves + 20, 6), wall, 6, line: 6);
            // The remainder keeps its sign, so -2 has to stand beside 1, and -1 falls to the last
            // case with 2. From left to right the roofs then repeat without a break at zero:
            // steep, flat, pointed, steep, flat, pointed, steep.
            SKPath top = (i % 3) switch
            {
                0 => Shape.Poly(12, x - Wide * .56f, Eaves + 8, x - 20, Eaves - 104, x + 20, Eaves - 104, x + Wide * .56f, Eaves + 8),
                1 or -2 => Shape.Poly(16, x - Wide * .55f, Eaves + 8, x - Wide * .42f, Eaves - 66, x + Wide * .42f, Eaves - 66, x + Wide * .55f, Eaves + 8),
                _ => Shape.Poly(12, x - Wide * .56f, Eaves + 8, x, Eaves - 96, x + Wide * .56f, Eaves + 8),
            };
            k.Body(top, roof, 8, line: 6);
            foreach (int s in new[] { -1, 1 })
            {
                // Half a gap to either side of the middle puts all windows 107.52 units apart,
                // from one house to the next as well.
                float at = x + s * WindowGap * Unit / 2;
                k.Fill(Shape.Box(at, 52, 74, 82, 14), wall.Shade(.45f));
                k.Fill(Shape.Box(at, 52, 60, 68, 9), Palette.Night);
                k.Fill(Shape.Box(at, 52, 5, 68, 0).Plus(Shape.Box(at, 52, 60, 5, 0)), wall.Shade(.45f));
            }
        }
    }, overhang: 30);

    /// <summary>A wheel of paper vanes that fireworks drive.</summary>
    public static void FireWheel(this ArtKit k, SKColor team)
    {
        for (int i = 0; i < 8; i++) k.Body(Shape.Blob(0, -8, 10, -24, 32, -36, 20, -44, 2, -44, -6, -26).Turn(i * 45), i % 2 == 0 ? team : Palette.Cream, 3);
        k.Body(Shape.Ring(0, 0, 26, 20), Palette.Sun, 2);
        k.Body(Shape.Circle(0, 0, 12), team, 3);
    }

    /// <summary>Looks to the right; its jaw is a piece of its own.</summary>
    public static void DragonHead(this ArtKit k, SKColor team)
    {
        // The spikes fan out in steps of 30 degrees round -10, 0; the head painted after them
        // covers their roots.
        foreach (float turn in new[] { -70f, -40, -10, 20 }) k.Body(Shape.Blob(-22, -8, -40, -14, -50, 0, -40, 8, -22, 10).Turn(turn, -10, 0), Palette.Sun, 3);
        k.Body(Shape.Limb(9, -6, -26, -12, -40, -24, -46), Palette.Cream, 2);
        k.Body(Shape.Blob(-26, -16, -8, -32, 14, -26, 26, -14, 44, -14, 48, 0, 40, 8, 0, 10, -24, 12), team, 5);
        k.Fill(Shape.Circle(39, -7, 3.6f), Palette.Ink);
        // Four teeth, each 8 wide with 1 between them, from 6 to 41.
        for (int i = 0; i < 4; i++) k.Fill(Shape.Poly(1.5f, 6 + i * 9, 6, 14 + i * 9, 6, 10 + i * 9, 15), Palette.Cream);
        k.Eye(2, -17, 12, Mood.Cheeky, .5f, 0, 1, team);
        k.Body(Shape.Limb(6, -10, -34, 2, -38, 16, -33), Palette.Sun, 2);
    }

    /// <summary>Hangs at its left end, at 0,0.</summary>
    public static void DragonJaw(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Limb(7, 30, 8, 36, 16, 34, 26), Palette.Sun, 2);
        k.Body(Shape.Blob(-4, -4, 20, 0, 42, -4, 44, 6, 30, 13, 6, 11), team.Shade(.1f), 3);
        k.Fill(Shape.Limb(5, 8, 2, 34, 2), Palette.Pink);
    }

    /// <summary>A paper ring, and under it the legs of whoever carries it.</summary>
    public static void DragonBody(this ArtKit k, SKColor team, int segment)
    {
        // Even segments spread their legs and odd ones draw them in, so a row of them seems to
        // walk: a leg that starts at 7 ends at 12.4 or at 1.6.
        float step = segment % 2 == 0 ? 9 : -9;
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Limb(8, s * 7, 22, s * 7 + s * step * .6f, 40), Palette.Slate, 2);
            k.Body(Shape.Box(s * 7 + s * step * .8f + 3, 44, 15, 8, 4), Palette.White, 2);
        }
        k.Body(Shape.Blob(-8, -32, 8, -32, 0, -48), Palette.Sun, 3);
        k.Body(Shape.Oval(0, -4, 36, 32), segment % 2 == 0 ? team : team.Tint(.2f), 6);
        k.Fill(Shape.Box(0, 20, 50, 7, 3), Palette.Sun);
        k.Fill(Shape.Circle(0, -6, 9), Palette.Cream);
    }

    public static void DrawGong(this ArtKit k)
    {
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Limb(6, s * 28, -44, s * 24, -22), Palette.Grape, 1);
        k.Body(Shape.Box(0, -44, 76, 9, 4), Palette.Grape, 2);
        k.Body(Shape.Circle(0, 8, 38), Palette.Sun, 6);
        k.Stroke(Shape.Circle(0, 8, 27), Palette.Sun.Shade(.25f), 3);
        k.Body(Shape.Circle(0, 8, 11), Palette.Sun.Tint(.2f), 3);
    }

    public static void Neighbour(this ArtKit k, int index)
    {
        k.Body(Shape.Box(0, 0, 78, 86, 12), Palette.Sun, 3);
        k.Body(Shape.Circle(0, 4, 25), skin, 4);
        k.Face(0, 2, 22, index % Neighbours == 2 ? Mood.Sleepy : Mood.Angry, lid: skin);
        switch (index % Neighbours)
        {
            case 0:
                k.Body(Shape.Blob(-24, -12, -12, -30, 10, -34, 34, -22, 36, -6, 22, -12), Palette.Aqua, 3);
                k.Ball(36, -4, 7, Palette.White);
                break;
            case 1:
                // Tilted by 1.6 times x, from -33.6 to 30.4 degrees, so they follow the round of
                // the head.
                foreach ((float x, float y) in new[] { (-21f, -12f), (-10f, -23f), (5f, -25f), (19f, -16f) })
                    k.Body(Shape.Box(x, y, 13, 10, 4).Turn(x * 1.6f, x, y), Palette.Pink, 2);
                break;
            default:
                k.Body(Shape.Twin(0, -28, 16, -26, 27, -8, 14, -14, 0, -12), Palette.Brown, 3);
                break;
        }
        // Comes after the body and before the arm, so that the arm leans over it.
        k.Body(Shape.Box(0, 40, 92, 14, 5), Palette.Cream, 3);
        k.Body(Shape.Limb(11, 26, 40, 34, 24, 32, 14), skin, 2);
        k.Body(Shape.Circle(32, 10, 9), skin, 2);
    }
}

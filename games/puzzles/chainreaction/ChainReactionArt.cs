/*
 * Draws the game's pictures in code: the bag that serves as board, the hollow and its light, and
 * the grains of both colours. The picture fields pair a name with a drawing function, and Grains
 * makes one for each number up to CollapseBoardSpace.Full. Sprites take these from Grain(player,
 * number), while header and tutorial call the Grain that draws on an ArtKit. Here y grows
 * downwards, so Top is negative.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.Collapse;

/// <summary>Grains that swell until they pop, in hollows on the front of a paper bag. 100 art units are one of the world.</summary>
internal static class ChainReactionArt
{
    /// <summary>World units of a full grain.</summary>
    public const float GrainSize = 1.78f;
    private const float Width = 1060, Height = 1240, Top = -500, Bottom = 540, Contour = 12;
    private static readonly SKColor stripe = Palette.Orange.Tint(.25f), paper = Palette.Cream, husk = Palette.Hex(0xFFF6D8);

    public static readonly Picture Bag = new("chainreaction/bag", Width, Height, k =>
    {
        SKPath bag = Front();
        // Drawn before the bag, which then covers the lower part of the clumps. i % 3 lifts them
        // by 0, 26 or 52 and i % 2 switches the size between 190 and 164, so neighbours differ.
        for (int i = 0; i < 9; i++) k.Figure(-400 + i * 100, Top - 22 - i % 3 * 26, 190 - i % 2 * 26, () => Popcorn(k), i * 47);
        k.Shadow(bag, 20);
        // The fill comes afterwards and hides the inner half of the stroke, so 2 * Contour leaves
        // 12 units outside. The copy moved by 8 makes the lower edge heavier.
        k.Stroke(bag.Plus(bag.Move(0, 8)), Palette.Ink, 2 * Contour);
        k.Fill(bag, paper);
        k.Inside(bag, () =>
        {
            for (int i = -2; i <= 2; i++) k.Fill(Shape.Box(i * 200, 0, 100, Height, 0), stripe);
            k.Fill(Shape.Box(0, Bottom, Width, 60, 0), Palette.Ink.Alpha(.1f));
        });
    }, overhang: 70);

    public static readonly Picture Hole = new("chainreaction/hole", 200, 200, k =>
    {
        k.Fill(Shape.Circle(0, 0, 93), Palette.Brown.Alpha(.55f));
        // Smaller by 5 and lower by 5, it leaves a dark rim of 10 units at the top and none at the
        // bottom.
        k.Fill(Shape.Circle(0, 5, 88), Palette.Tan.Tint(.35f));
    });

    public static readonly Picture Light = new("chainreaction/light", 200, 200, k =>
    {
        // Wider than the hole's 93, so a rim shows when it is laid over the hole.
        k.Fill(Shape.Circle(0, 0, 99), Palette.Sun);
        k.Fill(Shape.Circle(0, 0, 84), Palette.Sun.Tint(.65f));
    });

    public static readonly Picture Crumb = Picture.Figure("chainreaction/crumb", Popcorn, spins: true);
    private static readonly Picture[] red = Grains(Player.RED), blue = Grains(Player.BLUE);
    public static IEnumerable<Picture> AllGrains => red.Concat(blue);

    /// <summary>
    /// The number must be from 1 to Full: it is an index after subtracting one, and 0 or 5 would
    /// throw.
    /// </summary>
    public static Picture Grain(Player player, int number) => (player == Player.RED ? red : blue)[number - 1];

    /// <param name="number">Of grains that it has eaten, 1 to 4.</param>
    public static void Grain(ArtKit k, Player player, int number)
    {
        SKColor color = player.ToColor();
        if (number == CollapseBoardSpace.Full)
        {
            Popcorn(k);
            k.Body(Shape.Oval(0, 14, 27, 22), color, 4);
            k.Eyes(0, 8, 28, Mood.Shocked, lid: color);
            return;
        }
        // The two colours also differ in outline. The scale is .66 for one grain, .82 for two and
        // .98 for three.
        SKPath skin = (player == Player.RED
            ? Shape.Twin(0, -48, 14, -32, 36, -2, 34, 30, 14, 45, 0, 46)
            : Shape.Twin(0, -33, 18, -46, 38, -32, 42, 4, 24, 38, 0, 46)).Scale(.5f + .16f * number);
        k.Body(skin, color, 6, .5f);
        float y = number == 3 ? 24 : 7;
        // Centres the row on x = 0: two spots lie at -9.5 and 9.5, three at -19, 0 and 19. Three
        // sit lower, at y 24, to leave room for the eyes.
        for (int i = 0; i < number; i++) k.Fill(Shape.Circle((i - (number - 1) / 2f) * 19, y, 7.5f), husk);
        if (number == 3) k.Eyes(0, -3, 34, Mood.Shocked, lid: color);
    }

    public static void Header(ArtKit k)
    {
        k.Burst(0, -10, 48, Palette.Sun);
        k.Figure(-54, -2, 92, () => Grain(k, Player.RED, 3), -10);
        k.Figure(56, 0, 88, () => Grain(k, Player.BLUE, 3), 12);
        k.Figure(0, -20, 70, () => Popcorn(k), 20);
        k.Figure(-22, -48, 30, () => Popcorn(k), 70);
        k.Figure(30, -46, 34, () => Popcorn(k), 140);
    }

    private static Picture[] Grains(Player player) =>
        [.. Enumerable.Range(1, CollapseBoardSpace.Full).Select(number => Picture.Figure($"chainreaction/{player}{number}", k => Grain(k, player, number)))];

    private static void Popcorn(ArtKit k)
    {
        SKPath cloud = Shape.Circle(0, 4, 26);
        foreach ((float x, float y, float r) in new[] { (-24f, -14f, 22f), (4f, -26f, 21f), (27f, -8f, 20f), (20f, 20f, 21f), (-9f, 26f, 20f), (-29f, 12f, 18f) })
            cloud = cloud.Plus(Shape.Circle(x, y, r));
        k.Body(cloud, husk, 7);
        k.Stroke(Shape.Svg("M-12 -18 Q-2 -8 -14 2 M14 -14 Q6 -2 18 6 M-8 18 Q4 12 8 22"), Palette.Sun.Shade(.12f), 4.5f);
    }

    /// <summary>Paper that was cut with pinking shears above and below.</summary>
    private static SKPath Front()
    {
        const int Teeth = 14;
        const float Half = 520, Low = 500, Depth = 34;
        List<float> edge = [];
        // Steps of 37.1 units from -520 to 520 give 14 teeth. The lower edge runs back from 500 to
        // -500, so that the outline closes without crossing itself.
        for (int i = 0; i <= 2 * Teeth; i++) edge.AddRange([-Half + i * Half / Teeth, Top + (i % 2 == 0 ? 0 : Depth)]);
        for (int i = 2 * Teeth; i >= 0; i--) edge.AddRange([-Low + i * Low / Teeth, Bottom + (i % 2 == 0 ? 0 : Depth)]);
        return Shape.Poly(6, [.. edge]);
    }
}

/*
 * Draws the board, the windmill and the sheep of mill from vector shapes. Grid places from
 * MillLayout are multiplied by Step, and Paths joins them into one outline that Board paints as
 * sand and also uses to keep pebbles on the paths. Later shapes cover earlier ones, so the order
 * of the drawing calls is part of each picture. The extension method Sheep draws the animal for
 * both the playing pieces and the header.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.Mill;

/// <summary>A pasture with sandy paths between hedges, sheep in jumpers, and a windmill.</summary>
internal static class MillArt
{
    /// <summary>Art units from one line of the grid to the next.</summary>
    public const float Step = 140;
    /// <summary>
    /// Side has to hold the bushes at the rim, which reach 484 + 40 = 524 from the middle. Path is
    /// a full width, Clearing a radius.
    /// </summary>
    private const float Side = 1060, Path = 50, Clearing = 46;
    /// <summary>
    /// Static fields are set in the order of the text, so the colours stand before the pictures
    /// whose drawing reads them.
    /// </summary>
    private static readonly SKColor grass = Palette.Meadow, hedge = Palette.Hex(0x3F9A57), sand = Palette.Hex(0xF3D79C);

    public static readonly Picture Board = new("mill/board", Side, Side, k =>
    {
        SKPath pasture = Shape.Box(0, 0, 980, 980, 90);
        for (int i = 0; i < 14; i++)
        {
            // Runs from -442 to 442, so the fourteen bushes of an edge lie evenly about its
            // middle.
            float along = (i - 6.5f) * 68;
            foreach (float edge in new[] { -484f, 484f }) pasture = pasture.Plus(Shape.Circle(along, edge, 40)).Plus(Shape.Circle(edge, along, 40));
        }
        k.Shadow(pasture, 26);
        k.Stroke(pasture, Palette.Ink, 14);
        k.Fill(pasture, hedge);
        k.Fill(Shape.Box(0, 0, 950, 950, 70), grass);

        SKPath paths = Paths();
        // The path rings lie at 1, 2 and 3 steps, so 2.5 and 1.5 put the hedges midway between
        // them.
        foreach (float ring in new[] { 2.5f, 1.5f }) Hedge(k, ring * Step, paths);
        // Painted before the sand and 5 lower, so that only a dark lower rim remains visible.
        k.Fill(paths.Move(0, 5), grass.Shade(.3f));
        k.Fill(paths, sand);
        // The fixed seed strews the same pebbles each time the board is drawn.
        Random pebbles = new(3);
        for (int i = 0; i < 90; i++)
        {
            (int x, int y) = MillLayout.Positions[pebbles.Next(MillLayout.PointCount)];
            // Up to half a step to either side of a point, along its row or its column. Where no
            // path runs that way the pebble is dropped, so fewer than 90 may appear.
            float shift = (pebbles.NextSingle() - .5f) * Step;
            (float px, float py) = pebbles.Next(2) == 0 ? (x * Step + shift, y * Step) : (x * Step, y * Step + shift);
            // The scatter of at most 13 keeps a pebble within the half width of 25 of a level
            // path.
            if (paths.Contains(px, py)) k.Fill(Shape.Oval(px, py + (pebbles.NextSingle() - .5f) * 26, 5, 3.4f), sand.Shade(.16f));
        }
        foreach ((int x, int y) in MillLayout.Positions) k.Stroke(Shape.Circle(x * Step, y * Step, Clearing - 8), sand.Shade(.14f), 4);
    }, overhang: 50);

    public static readonly Picture Tower = Picture.Figure("mill/tower", k =>
    {
        k.Body(Shape.Svg("M-19 -20 H19 L29 46 H-29Z"), Palette.Cream, 6);
        k.Fill(Shape.Svg("M-8 46 V30 A8 8 0 0 1 8 30 V46Z"), Palette.Brown);
        k.Fill(Shape.Box(0, 8, 10, 13, 3), Palette.Coal);
        k.Body(Shape.Svg("M-24 -16 Q-18 -44 0 -46 Q18 -44 24 -16Z"), Palette.Brown, 5);
    });

    public static readonly Picture Sails = Picture.Figure("mill/sails", k =>
    {
        for (int i = 0; i < 4; i++)
        {
            k.Body(Shape.Box(0, -26, 4, 46, 2).Turn(i * 90), Palette.Brown, 1);
            // The cloth spans x from 1 to 15 and so lies on one side of its arm, which gives the
            // sails a sense of turning.
            k.Body(Shape.Box(8, -30, 14, 32, 3).Turn(i * 90), Palette.Sun, 2);
        }
        k.Ball(0, 0, 7, Palette.Brown);
    }, spins: true);

    /// <summary>
    /// The name carries both player and mood, the two things on which the drawing depends.
    /// </summary>
    public static Picture Sheep(Player player, Mood mood) => Picture.Figure($"mill/{player}-{mood}", k => k.Sheep(player.ToColor(), mood));

    public static void Header(ArtKit k)
    {
        k.Figure(0, -8, 104, () =>
        {
            k.At(0, 6, 90, () =>
            {
                k.Body(Shape.Svg("M-19 -20 H19 L29 46 H-29Z"), Palette.Cream, 6);
                k.Body(Shape.Svg("M-24 -16 Q-18 -44 0 -46 Q18 -44 24 -16Z"), Palette.Brown, 5);
            });
            // The sails are turned about the origin first and only then raised to the hub at -16;
            // the other order would swing them around the wrong centre.
            for (int i = 0; i < 4; i++) k.Body(Shape.Box(8, -30, 14, 34, 3).Turn(i * 90 + 20).Move(0, -16), Palette.Sun, 2);
            k.Ball(0, -16, 7, Palette.Brown);
        });
        k.Figure(-50, 12, 76, () => k.Sheep(Palette.Red, Mood.Cheeky));
        k.Figure(50, 12, 76, () => k.Sheep(Palette.Blue, Mood.Shocked), flip: true);
    }

    /// <summary>From above and before, with wool that shows at the jumper's edges.</summary>
    public static void Sheep(this ArtKit k, SKColor team, Mood mood)
    {
        // The legs come first, so that wool and jumper cover their upper ends.
        foreach (int side in new[] { -1, 1 }) k.Body(Shape.Limb(10, side * 15, 26, side * 15, 42), Palette.Coal, 2);
        SKPath wool = Shape.Circle(0, 8, 30);
        // Ten tufts, 36 degrees apart, on an oval around (0, 8). They reach from about -26 to 42
        // in height, past the jumper's -16 to 36, so wool shows above and below it.
        for (int i = 0; i < 10; i++)
        {
            (float y, float x) = MathF.SinCos(i * MathF.Tau / 10);
            wool = wool.Plus(Shape.Circle(x * 28, 8 + y * 22, 13));
        }
        k.Body(wool, Palette.Cream, 5);
        k.Body(Shape.Box(0, 10, 82, 52, 22), team, 5);
        k.Stroke(Shape.Svg("M-39 14 Q0 25 39 14"), Palette.White, 5);
        // Multiplying by side mirrors place and tilt, each ear turning about its own centre. The
        // head is drawn next and covers their inner ends.
        foreach (int side in new[] { -1, 1 }) k.Body(Shape.Oval(side * 24, -18, 11, 6).Turn(side * 22, side * 24, -18), Palette.Tan.Shade(.15f), 2);
        k.Body(Shape.Oval(0, -12, 20, 22), Palette.Tan, 4);
        k.Body(Shape.Circle(-9, -32, 9).Plus(Shape.Circle(3, -36, 11)).Plus(Shape.Circle(13, -30, 8)), Palette.Cream, 2);
        k.Face(0, -14, 19, mood, lid: Palette.Tan);
    }

    private static SKPath Paths()
    {
        // A circle minus a larger one leaves nothing: an empty path to which the rest is added.
        SKPath paths = Shape.Circle(0, 0, 1).Minus(Shape.Circle(0, 0, 2));
        for (int ring = 1; ring <= 3; ring++)
        {
            // The middle line of ring 1, 2 or 3 has sides of 280, 560 or 840; the band reaches 25
            // to each side of it.
            float side = ring * 2 * Step;
            paths = paths.Plus(Shape.Box(0, 0, side + Path, side + Path, Path / 2).Minus(Shape.Box(0, 0, side - Path, side - Path, 8)));
        }
        // Each link is centred 280 from the middle and 280 long, so it runs from 140 to 420, from
        // the inner ring to the outer one, and leaves the centre free.
        foreach (int side in new[] { -1, 1 }) paths = paths.Plus(Shape.Box(0, side * 2 * Step, Path, 2 * Step, 0)).Plus(Shape.Box(side * 2 * Step, 0, 2 * Step, Path, 0));
        return MillLayout.Positions.Aggregate(paths, (all, place) => all.Plus(Shape.Circle(place.X * Step, place.Y * Step, Clearing)));
    }

    /// <summary>Clipped bushes in a square, with gaps where paths cross it.</summary>
    private static void Hedge(ArtKit k, float reach, SKPath paths)
    {
        // Half the width of an opening: 25 of path and 26 to spare, so the cuts are 102 wide.
        const float Width = 30, Gap = Path / 2 + 26;
        // A frame 30 wide around the line at reach. The cuts are 1000 long, more than the larger
        // hedge's 730, so they open all four sides.
        SKPath bushes = Shape.Box(0, 0, 2 * reach + Width, 2 * reach + Width, 22).Minus(Shape.Box(0, 0, 2 * reach - Width, 2 * reach - Width, 14))
            .Minus(Shape.Box(0, 0, 2 * Gap, 1000, 0)).Minus(Shape.Box(0, 0, 1000, 2 * Gap, 0));
        k.Fill(bushes.Move(0, 9), grass.Shade(.34f));
        k.Fill(bushes, hedge);
        // Only what also lies in the copy raised by 8 is lightened, which leaves the lower edge of
        // each bush dark.
        k.Fill(bushes.Within(bushes.Move(0, -8)).Move(0, -2), hedge.Tint(.16f));
    }
}

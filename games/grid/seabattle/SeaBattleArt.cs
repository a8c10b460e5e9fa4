/*
 * Draws the pictures of the game with vector shapes, measured from the middle of each picture,
 * with y growing downwards. Pictures that look the same for everyone are static fields; those that
 * depend on a player, a size or a mood come from methods, which write each of these arguments into
 * the picture's name. Longer drawings are extension methods on the art kit: the top view of a boat
 * serves its picture, the side view serves the header, and the pale duck serves the curtain.
 * Within a drawing, later shapes cover earlier ones, so the order of the calls matters.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>Bathroom battle: two basins, toy boats that are afraid of getting wet inside, and a cannon on a soap dish. 100 art units are a world unit.</summary>
internal static class SeaBattleArt
{
    /// <summary>
    /// The rim is added outside the waters on each side, so the pool keeps the exact size that the
    /// layout gives it and the cells stay in line with it.
    /// </summary>
    private const float Width = SeaLayout.Width * 100, Height = SeaLayout.Height * 100, Cell = SeaLayout.Cell * 100, Rim = 17;
    private static readonly SKColor water = Palette.Lagoon;

    public static readonly Picture Basin = new("seabattle/basin", Width + 2 * Rim, Height + 2 * Rim, k =>
    {
        SKPath tub = Shape.Box(0, 0, Width + 2 * Rim, Height + 2 * Rim, 34);
        k.Shadow(tub, 16);
        k.Stroke(tub, Palette.Ink, 12);
        k.Body(tub, Palette.White, 6);
        SKPath pool = Shape.Box(0, 0, Width, Height, 20);
        k.Fill(pool, water);
        k.Inside(pool, () =>
        {
            // A box is given by its middle, hence the half cell: column 0 begins at -Width / 2.
            // The squares fill the pool exactly as long as the layout's width and height are the
            // tuning's columns and rows times a cell.
            for (int x = 0; x < BattleshipTuning.Columns; x++)
                for (int y = 0; y < BattleshipTuning.Rows; y++)
                    if ((x + y) % 2 == 0) k.Fill(Shape.Box(x * Cell - Width / 2 + Cell / 2, y * Cell - Height / 2 + Cell / 2, Cell, Cell, 0), water.Tint(.12f));
            // The pool without its own copy 10 units lower leaves a thin strip along the upper
            // edge, the shade that the rim casts.
            k.Fill(pool.Minus(pool.Move(0, 10)), water.Shade(.3f));
        });
    }, overhang: 40);

    public static readonly Picture Towel = new("seabattle/towel", Width + 2 * Rim, Height + 2 * Rim, k =>
    {
        SKPath cloth = Shape.Box(0, 0, Width + 2 * Rim, Height + 2 * Rim, 24);
        k.Shadow(cloth, 14);
        k.Stroke(cloth, Palette.Ink, 12);
        k.Fill(cloth, Palette.Sun.Tint(.5f));
        k.Inside(cloth, () =>
        {
            // Three stripes on either side, 12 wide and 26 apart, so 14 units of cloth show
            // between them.
            for (int i = 0; i < 3; i++)
                foreach (int side in new[] { -1, 1 }) k.Fill(Shape.Box(side * (Width / 2 - 20 - i * 26), 0, 12, Height + 2 * Rim, 0), Palette.Orange.Tint(.25f));
        });
    }, overhang: 40);

    /// <summary>A plate over one cell, for any colour.</summary>
    public static readonly Picture Plate = new("seabattle/plate", Cell, Cell, k => k.Fill(Shape.Box(0, 0, Cell - 6, Cell - 6, 14), Palette.White));

    public static readonly Picture Crosshair = new("seabattle/crosshair", 100, 100, k => k.Figure(0, 0, 100, () =>
    {
        k.Fill(Shape.Ring(0, 0, 44, 34), Palette.Sun);
        // One tick reaches from -51 to -25 and so crosses the ring; quarter turns about the middle
        // make the other three.
        for (int i = 0; i < 4; i++) k.Fill(Shape.Box(0, -38, 9, 26, 4).Turn(i * 90), Palette.Sun);
    }), overhang: 14);

    public static readonly Picture Miss = new("seabattle/miss", 100, 100, k =>
    {
        k.Stroke(Shape.Circle(0, 0, 30), Palette.White.Alpha(.85f), 7);
        k.Fill(Shape.Circle(0, 0, 13), Palette.White);
    });

    public static readonly Picture Hit = new("seabattle/hit", 100, 100, k => k.Figure(0, 0, 92, () =>
    {
        k.Fill(Shape.Star(0, 0, 50, .66f, 9, 3), Palette.Orange);
        k.Fill(Shape.Star(0, 0, 34, .66f, 9, 2), Palette.Sun);
        k.Fill(Shape.Limb(9, -12, -12, 12, 12).Plus(Shape.Limb(9, 12, -12, -12, 12)), Palette.Ink);
    }), overhang: 14);

    public static readonly Picture Ball = Picture.Figure("seabattle/ball", k => k.Ball(0, 0, 46, Palette.Coal));

    public static readonly Picture Drop = new("seabattle/drop", 100, 100, k => k.Fill(Shape.Circle(0, 0, 44), Palette.White));

    /// <summary>A cake of soap, for a side's points.</summary>
    public static readonly Picture Soap = new("seabattle/soap", 130, 92, k => k.Figure(0, 0, 100, () =>
    {
        k.Body(Shape.Box(0, 0, 118, 78, 30), Palette.Pink.Tint(.35f), 8);
        // Shifted up by 2, it leaves 9 units of pink above and 13 below, which makes the cake look
        // thick.
        k.Fill(Shape.Box(0, -2, 96, 56, 22), Palette.Cream);
    }), overhang: 14);

    public static readonly Picture Dish = new("seabattle/dish", 150, 150, k => k.Figure(0, 0, 140, () =>
    {
        k.Body(Shape.Circle(0, 0, 48), Palette.Pink, 5);
        k.Body(Shape.Circle(0, 0, 36), Palette.White, 3);
    }), overhang: 16);

    /// <summary>It belongs to nobody, and watches.</summary>
    public static Picture Duckling(Mood mood) => Picture.Figure($"seabattle/duck {mood}", k =>
    {
        k.Body(Shape.Svg("M-44 4 Q-30 14 -14 6 H36 Q42 44 0 44 Q-40 44 -44 4Z"), Palette.Sun, 6);
        // The head reaches down to 14 and the body begins at about 6, so the head must come second
        // to hide the seam.
        k.Ball(8, -14, 28, Palette.Sun, 0);
        k.Eyes(10, -18, 20, mood, .3f, 0, Palette.Sun);
        k.Body(Shape.Oval(12, -1, 16, 7), Palette.Orange, 3);
    });

    /// <summary>Seen from above, aiming up.</summary>
    public static Picture Barrel(Player player) => Picture.Figure($"seabattle/barrel {player}", k =>
    {
        SKColor team = player.ToColor();
        k.Body(Shape.Svg("M-17 24 L-14 -40 H14 L17 24Z"), Palette.Coal, 5);
        k.Body(Shape.Box(0, -40, 38, 14, 6), team, 3);
        k.Body(Shape.Circle(0, 22, 26), team, 6);
        k.Eyes(0, 20, 22);
    }, spins: true);

    /// <summary>
    /// The figure is enlarged by the boat's size and the drawing is shrunk by it, so a cell stays
    /// 100 units long and outlines equally thick on all boats.
    /// </summary>
    public static Picture Boat(Player player, int size, Mood mood) =>
        new($"seabattle/boat {player} {size} {mood}", size * 100, 100, k =>
            k.Figure(0, 0, size * 100, () => k.Boat(player, size, mood), spins: true, line: 5f / size), overhang: 12);

    /// <summary>
    /// Each half is 7 world units wide and stops 3.45 from the middle, so the closed halves overlap
    /// by .1 and leave no gap.
    /// </summary>
    public static readonly Picture Curtain = new("seabattle/curtain", 700, 2400, k =>
    {
        SKPath cloth = Shape.Box(0, 0, 700, 2400, 0);
        k.Fill(cloth, Palette.Frost.Tint(.3f));
        for (int i = 0; i < 7; i++)
        {
            k.Fill(Shape.Box(i * 100 - 300, 0, 34, 2400, 0), Palette.Frost.Shade(.07f));
            for (int j = 0; j < 12; j++)
            {
                // Ducks sit on every other crossing of folds and rows, like the dark squares of a
                // chessboard.
                if ((i + j) % 2 == 0) k.At(i * 100 - 300, j * 200 - 1100, 62, () => k.Duck());
            }
        }
    }, overhang: 4);

    public static void Header(ArtKit k)
    {
        k.Figure(0, 36, 150, () => k.Fill(Shape.Box(0, 0, 130, 30, 10), water), line: 0);
        k.Figure(-30, 2, 104, () => k.SideBoat(Player.RED, Mood.Cheeky), -4);
        k.Figure(44, 16, 84, () => k.SideBoat(Player.BLUE, Mood.Shocked), 16, flip: true);
    }

    /// <summary>From above, its bow to the right. The box is as wide as the boat is long.</summary>
    public static void Boat(this ArtKit k, Player player, int size, Mood mood)
    {
        // Size must be at least 2. The cabin ends 124 units before the bow; a boat of two would
        // get only 42 units of cabin that way, so it has 62.
        float unit = 1f / size, bow = size * 50 - 7, cabin = size == 2 ? 62 : size * 100 - 158, line = 1.6f * unit;
        SKColor team = player.ToColor();
        k.Body(Hull(0), team, 5 * unit, line: line);
        k.Fill(Hull(11), Palette.Tan);
        k.Fill(Hull(11).Minus(Hull(11).Move(0, 5 * unit)), Palette.Tan.Shade(.25f));
        k.Body(Shape.Box((20 - bow + cabin / 2) * unit, 0, cabin * unit, 42 * unit, 11 * unit), Palette.White, 5 * unit, line: line);
        for (int i = 0; i < size - 1; i++)
        {
            // Each funnel stands in the middle of its equal share of the cabin. With size 3 the
            // cabin runs from -123 to 19, and the funnels stand at -87.5 and -16.5.
            float x = (20 - bow + cabin * (i + .5f) / (size - 1)) * unit;
            k.Body(Shape.Circle(x, 0, 17 * unit), team, 3 * unit, line: line);
            k.Fill(Shape.Circle(x, 0, 9 * unit), Palette.Ink);
        }
        foreach (int side in new[] { -1, 1 }) k.Eye((bow - 40) * unit, side * 15 * unit, 13 * unit, mood, .5f, 0, side, Palette.Tan);

        // The outline in units of 100 per cell, scaled only at the end. The inset pulls in bow,
        // stern and sides, so a smaller hull on top leaves a rim in the team's colour.
        SKPath Hull(float inset)
        {
            (float x, float y) = (bow - inset, 40 - inset);
            return Shape.Svg(
                $"M{12 - x} {-y} H{x - 66} Q{x - 16} {5 - y} {x} 0 Q{x - 16} {y - 5} {x - 66} {y} H{12 - x} Q{-x} {y} {-x} {y - 12} V{12 - y} Q{-x} {-y} {12 - x} {-y}Z")
                    .Scale(unit);
        }
    }

    public static void SideBoat(this ArtKit k, Player player, Mood mood)
    {
        SKColor team = player.ToColor();
        k.Body(Shape.Box(-14, -32, 15, 26, 4), team, 3);
        k.Fill(Shape.Box(-14, -36, 15, 6, 0), Palette.White);
        k.Body(Shape.Box(-6, -10, 46, 28, 8), Palette.Cream, 5);
        // The hull comes after the cabin, whose lower edge it meets at 4, and before the face,
        // which lies on it.
        k.Body(Shape.Svg("M-48 4 H50 Q44 40 20 42 H-26 Q-46 40 -48 4Z"), team, 7);
        k.Face(6, 16, 24, mood, lid: team);
    }

    private static void Duck(this ArtKit k)
    {
        SKColor pale = Palette.Sun.Tint(.25f);
        k.Fill(Shape.Svg("M-40 6 Q-20 16 -6 6 H34 Q36 38 0 38 Q-36 38 -40 6Z"), pale);
        k.Fill(Shape.Circle(16, -12, 20), pale);
        k.Fill(Shape.Oval(38, -8, 10, 6), Palette.Orange.Tint(.2f));
        k.Fill(Shape.Circle(20, -17, 4), Palette.Ink);
    }
}

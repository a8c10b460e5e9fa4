/*
 * Draws the mancala board, its marbles, rims and eyes from vector shapes. Positions and sizes that
 * the game also uses come from MancalaTemplate, so carved bowls follow the holes when the template
 * changes. Hollow gives the outline of a bowl both to the canoe and to the loose rims, which is
 * why a rim fits the edge beneath it. Each picture carries a name that includes whatever its
 * drawing depends on.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.Mancala;

/// <summary>A dugout canoe with a greedy head at each end, whose mouths are the stores. One world unit is 100 art units.</summary>
internal static class MancalaArt
{
    /// <summary>
    /// Half is half the canoe in art units: length times 100, divided by 2. Mouth is the straight
    /// half of a store, matching the line along which its marbles gather.
    /// </summary>
    private const float Half = MancalaTemplate.CanoeLength * 50, Waist = 355, Bow = 385, Mouth = MancalaTemplate.StoreReach * 100, MouthHeight = 64, PitWidth = 112, PitHeight = 66;
    private const float Head = Half - 128;
    /// <summary>
    /// Static initialisers run from top to bottom, so the colours stay above the pictures whose
    /// drawing reads them.
    /// </summary>
    private static readonly SKColor wood = Palette.Brown.Tint(.14f), bowl = Palette.Brown.Shade(.36f);
    private static readonly SKColor[] marbles = [Palette.Green, Palette.Orange, Palette.Grape];

    public static readonly Picture Canoe = new("mancala/canoe", 1040, 2 * Half, k =>
    {
        // The end piece is centred on the tip and 256 high, so its inner edge lies 128 inside the
        // hull, at -Head, where the cream band is drawn. What sticks out is cut off by Inside.
        SKPath hull = Hull(), end = Shape.Box(0, -Half, 900, 2 * (Half - Head), 0);
        // The paddles come first, so that the hull covers their inner parts.
        foreach (int side in new[] { -1, 1 }) Paddle(k, side);
        k.Shadow(hull, 26);
        k.Stroke(hull.Plus(hull.Move(0, 10)), Palette.Ink, 14);
        k.Fill(hull.Move(0, 10), wood.Shade(.5f));
        k.Body(hull, wood, 12);
        k.Inside(hull, () =>
        {
            foreach (float x in new[] { -290f, -130, 100, 276 }) k.Stroke(Shape.Svg($"M{x} -460 Q{x + 16} -200 {x - 6} 0 Q{x - 18} 220 {x + 8} 460"), wood.Shade(.12f), 5);
            k.Fill(end, Palette.Blue);
            k.Fill(end.Scale(1, -1), Palette.Red);
            foreach (int way in new[] { -1, 1 })
            {
                k.Fill(Shape.Box(0, way * Head, 900, 14, 0), Palette.Cream);
                k.Fill(Shape.Box(0, way * (Head - 24), 900, 8, 0), Palette.Cream);
            }
        });
        // The groove in which a handful is carried to the middle.
        k.Fill(Shape.Box(0, 0, 34, 830, 17), wood.Shade(.2f));
        // World y points up and art y down, hence the minus. The lighter fill is shifted down by
        // 12, which leaves a dark strip along the upper edge as depth.
        for (int hole = 0; hole < Board.Holes; hole++)
        {
            (float x, float y) = (MancalaTemplate.Middle(hole).X * 100, -MancalaTemplate.Middle(hole).Y * 100);
            SKPath carved = Hollow(hole).Move(x, y);
            k.Fill(carved, bowl);
            k.Fill(carved.Within(carved.Move(0, 12)), bowl.Tint(.12f));
        }
    }, overhang: 60);

    public static readonly Picture BallShadow = new("mancala/shadow", 100, 100, k => k.Fill(Shape.Circle(0, 6, 44), Palette.Ink.Alpha(.3f)), overhang: 10);

    /// <summary>Lies over a hole's edge, and takes any colour.</summary>
    public static readonly Picture PitRim = Rim(0), StoreRim = Rim(Board.RedStore);

    /// <summary>
    /// Kinds wrap round the three colours: kind 4 gives "mancala/ball1" in orange, the same name
    /// and drawing as kind 1. A kind must not be negative, as its remainder would be no valid
    /// index.
    /// </summary>
    public static Picture Ball(int kind) => Picture.Figure($"mancala/ball{kind % marbles.Length}", k => k.Marble(marbles[kind % marbles.Length]));

    /// <summary>Both eyes of a head, at the corners of its mouth.</summary>
    public static Picture Eyes(Player player, Mood mood) => new($"mancala/eyes {player} {mood}", 770, 130, k => k.CanoeEyes(player, mood), overhang: 20);

    public static void Header(ArtKit k)
    {
        k.Figure(0, 12, 104, () =>
        {
            k.Body(Shape.Svg("M-78 -8 Q-70 -34 -40 -32 H40 Q70 -34 78 -8 Q74 40 0 40 Q-74 40 -78 -8Z"), Palette.Red, 8);
            k.Fill(Shape.Box(0, -2, 84, 32, 16), bowl);
            k.Ball(-56, -30, 17, Palette.Red, 0);
            k.Ball(56, -30, 17, Palette.Red, 0);
            k.Eye(-56, -31, 13, Mood.Joy, side: -1, lid: Palette.Red);
            k.Eye(56, -31, 13, Mood.Joy, side: 1, lid: Palette.Red);
        });
        for (int i = 0; i < 3; i++)
        {
            // A lambda captures the loop variable itself, so the copy keeps each marble's own
            // colour even if the drawing runs after the loop.
            int marble = i;
            k.Figure(-27 + i * 27, -14 - i % 2 * 22, 30, () => k.Marble(marbles[marble]));
        }
    }

    public static void Marble(this ArtKit k, SKColor color)
    {
        k.Ball(0, 0, 45, color, 1);
        k.Stroke(Shape.Svg("M-22 18 Q-8 -4 6 8 Q18 18 27 -4"), color.Tint(.5f), 9);
    }

    private static void CanoeEyes(this ArtKit k, Player player, Mood mood)
    {
        SKColor team = player.ToColor();
        // The signs point inwards: -side towards the middle of the mouth, and up for red, whose
        // head is at the bottom, but down for blue.
        foreach (int side in new[] { -1, 1 })
            k.Figure(side * 322, 0, 100, () =>
            {
                k.Body(Shape.Circle(0, 0, 50), team, 6);
                k.Eye(0, 0, 36, mood, -side * .5f, player == Player.RED ? -.6f : .6f, side, team);
            });
    }

    /// <summary>
    /// Runs clockwise from the upper left and mirrors itself on both axes. The ends move with Half,
    /// while the control points at 300 stay where they are.
    /// </summary>
    private static SKPath Hull() => Shape.Svg(
        $"M-270 {-Half} H270 Q{Bow - 6} {-Half} {Bow} {-Half + 110} Q{Waist - 30} -300 {Waist} 0 Q{Waist - 30} 300 {Bow} {Half - 110}"
        + $" Q{Bow - 6} {Half} 270 {Half} H-270 Q{6 - Bow} {Half} {-Bow} {Half - 110}"
        + $" Q{30 - Waist} 300 {-Waist} 0 Q{30 - Waist} -300 {-Bow} {-Half + 110} Q{6 - Bow} {-Half} -270 {-Half}Z");

    private static void Paddle(ArtKit k, int side)
    {
        SKColor team = side < 0 ? Palette.Red : Palette.Blue;
        k.Figure(side * 430, side * -40, 520, () =>
        {
            k.Body(Shape.Box(0, 0, 5, 84, 2.5f), wood, 1, line: .4f);
            k.Body(Shape.Box(0, -43, 14, 5, 2.5f), wood, 1, line: .4f);
            k.Body(Shape.Svg("M-8 22 Q-9 14 0 13 Q9 14 8 22 L6.5 46 Q0 53 -6.5 46Z"), team, 1.6f, line: .4f);
            k.Stroke(Shape.Svg("M0 20 V44"), team.Shade(.25f), 1.2f);
        }, side * 5, line: 1.2f);
    }

    /// <summary>
    /// The corner radius is half the height, which makes both forms capsules. A pit is 224 by 132.
    /// </summary>
    private static SKPath Hollow(int hole) =>
        Board.IsStore(hole) ? Shape.Box(0, 0, 2 * (Mouth + MouthHeight), 2 * MouthHeight, MouthHeight) : Shape.Box(0, 0, 2 * PitWidth, 2 * PitHeight, PitHeight);

    /// <summary>
    /// Any pit index gives the same outline, so one rim serves all pits. Half of the 9 wide stroke
    /// falls outside the bounds, and the overhang makes room for it.
    /// </summary>
    private static Picture Rim(int hole)
    {
        SKPath edge = Hollow(hole);
        return new($"mancala/rim{hole}", edge.Bounds.Width, edge.Bounds.Height, k => k.Stroke(edge, Palette.White, 9), overhang: 12);
    }
}

/*
 * Draws the pieces of the board as separate pictures so that coins can fall between them: the back
 * and the beams lie behind, the front with its holes before. Sizes come from Cell and the
 * template's column and row counts, and Holes asks the template for the cell middles, so drawing
 * and falling coins share one grid. The coin drawing is an extension on the art kit, used by the
 * playing pieces, the header and the tutorial alike.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.FourInARow;

/// <summary>A grape frame on two feet, and coins with faces that sleep in its holes. One world unit is 100 art units.</summary>
internal static class FourInARowArt
{
    /// <summary>
    /// In art units: 7 × 130 = 910 wide and 6 × 130 = 780 high. The template divides Cell by 100
    /// for its world size, so a change here moves colliders and columns too.
    /// </summary>
    public const float Cell = 130, Width = Cell * FourInARowTemplate.Columns, Height = Cell * FourInARowTemplate.Rows;
    private const float Edge = 34, Hole = 53;
    private static readonly SKColor frame = Palette.Grape;

    /// <summary>What is seen through the holes.</summary>
    public static readonly Picture Back = new("fourinarow/back", Width, Height, k =>
        k.Fill(Shape.Box(0, 0, Width, Height, 30), frame.Shade(.75f)));

    /// <summary>The front with its holes, and the feet.</summary>
    public static readonly Picture Front = new("fourinarow/front", Width + 2 * Edge, Height + 2 * Edge, k =>
    {
        const float Contour = 14, Thickness = 12;
        // The rims are cut 6 units wider than the holes; the ring left between the two is filled
        // last as the inner edge of each hole.
        SKPath front = Shape.Box(0, 0, Width + 2 * Edge, Height + 2 * Edge, 64), rims = Holes(Hole + 6), all = front;
        SKPath[] feet = [.. new[] { -1, 1 }.Select(side => Shape.Box(side * (Width / 2 - 60), Height / 2 + 36, 190, 96, 36))];
        foreach (SKPath foot in feet) all = all.Plus(foot);
        // Only the parts of the feet that stick out beyond the front cast this shadow.
        k.Shadow(all.Minus(front), 24);
        // Nothing may show through the holes but the coins.
        SKPath outside = all.Plus(all.Move(0, Thickness));
        k.Stroke(outside.Minus(rims), Palette.Ink, Contour);
        // Painted from back to front: feet, then the lower edge of the front, then its face, which
        // covers the tops of the feet.
        foreach (SKPath foot in feet) k.Body(foot, frame.Shade(.3f), 14);
        k.Fill(front.Move(0, Thickness).Minus(rims), frame.Shade(.5f));
        k.Body(front.Minus(rims), frame, 10);
        k.Fill(rims.Minus(Holes(Hole)), frame.Shade(.45f));
    }, overhang: 120);

    /// <summary>Lies over one column, behind the coins.</summary>
    public static readonly Picture Beam = new("fourinarow/beam", Cell, Height, k => k.Fill(Shape.Box(0, 0, Cell, Height, 0), Palette.White));

    /// <summary>
    /// The round ends have radius 15, the same as the slice the template sets for this sprite;
    /// change them together.
    /// </summary>
    public static readonly Picture Line = new("fourinarow/line", 100, 30, k => k.Fill(Shape.Box(0, 0, 100, 30, 15), Palette.White), overhang: 4);

    /// <summary>
    /// The name carries both player and mood, so different faces do not share a picture name.
    /// </summary>
    public static Picture Coin(Player player, Mood mood) => Picture.Figure($"fourinarow/{player}-{mood}", k => k.Coin(player, mood));

    public static void Header(ArtKit k)
    {
        k.Figure(-34, 8, 88, () => k.Coin(Player.BLUE, Mood.Shocked), -10);
        k.Figure(30, -6, 98, () => k.Coin(Player.RED, Mood.Joy), 8);
    }

    /// <summary>Red's have round eyes, Blue's a moustache.</summary>
    public static void Coin(this ArtKit k, Player player, Mood mood)
    {
        SKColor team = player.ToColor();
        k.Body(Shape.Circle(0, 0, 46), team, 6);
        k.Stroke(Shape.Circle(0, -1, 38), team.Shade(.28f), 3);
        if (player == Player.RED) k.Face(0, -4, 34, mood, lid: team);
        else
        {
            k.Eyes(0, -9, 27, mood, lid: team);
            k.Fill(Shape.Svg("M0 7 Q-7 2 -13 7 Q-20 14 -27 7 Q-24 21 -11 19 Q-4 18 0 13 Q4 18 11 19 Q24 21 27 7 Q20 14 13 7 Q7 2 0 7Z"), Palette.Ink);
        }
    }

    /// <summary>
    /// Counts through the cells row by row: i = 9 is column 2, row 1, whose middle is (-1.3, 1.95)
    /// in the world and (-130, 195) here. Art runs downwards and the world upwards, but the grid is
    /// symmetric about its centre, so the set of holes is the same without turning the sign.
    /// </summary>
    private static SKPath Holes(float radius)
    {
        using var all = new SKPathBuilder();
        for (int i = 0; i < FourInARowTemplate.Columns * FourInARowTemplate.Rows; i++)
        {
            Vector3 middle = FourInARowTemplate.Middle(i % FourInARowTemplate.Columns, i / FourInARowTemplate.Columns) * 100;
            all.AddCircle(middle.X, middle.Y, radius);
        }
        return all.Detach();
    }
}

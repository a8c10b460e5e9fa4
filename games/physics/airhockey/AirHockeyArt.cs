/*
 * Draws the table, puck, mallets and shadow, and the card of the game. The measures of the table
 * come from AirHockeyTable times Unit, so the picture keeps to the walls that the physics uses.
 * DrawTable paints one half and one goal at the lower end and repeats both through Opposite for
 * blue. MalletRadius and PuckRadius let the template scale a figure until its drawn edge meets its
 * collider.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.AirHockey;

/// <summary>An ice-cold table, two mallets with eyes, and the star that both are after.</summary>
internal static class AirHockeyArt
{
    /// <summary>Art units in one world unit: the table is drawn for a screen 1080 wide.</summary>
    public const float Unit = 88;

    /// <summary>Parts of a figure's size: half the mallet and half the puck.</summary>
    public const float MalletRadius = .47f, PuckRadius = .46f;
    /// <summary>
    /// In art units the half width is 5.3 * 88 = 466.4 and the half height 9.85 * 88 = 866.8.
    /// Change the table in AirHockeyTable and not here, or picture and walls part.
    /// </summary>
    private const float Width = AirHockeyTable.HalfWidth * Unit, Height = AirHockeyTable.HalfHeight * Unit, Goal = AirHockeyTable.GoalHalfWidth * Unit;
    private const float Frame = AirHockeyTable.Frame * Unit, Corner = AirHockeyTable.Corner * Unit;

    public static readonly Picture Table = new("airhockey/table", (Width + Frame) * 2, (Height + Frame) * 2, DrawTable, overhang: 70);
    public static readonly Picture Puck = Picture.Figure("airhockey/puck", k => k.Puck(), spins: true);
    public static readonly Picture Shadow = new("airhockey/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 46), 6, .42f), overhang: 20);

    public static Picture Mallet(Giocatore side) => Picture.Figure($"airhockey/mallet-{side}", k => k.Mallet(side.ToColor()));

    public static void Header(ArtKit k)
    {
        k.Burst(0, -14, 38, Palette.Sun, 13);
        k.Figure(-50, 10, 84, () => k.Mallet(Palette.Red, Mood.Cheeky, .8f, -.6f));
        k.Figure(50, -10, 84, () => k.Mallet(Palette.Blue, Mood.Shocked, -.8f, .2f));
        k.Figure(0, -14, 36, () => k.Puck(), 14);
    }

    private static void DrawTable(ArtKit k)
    {
        SKRect outer = new(-Width - Frame, -Height - Frame, Width + Frame, Height + Frame);
        SKRect ice = k.Board(outer, Material.Metal, hole => k.Surface(hole, Material.Ice), Frame, Corner + Frame * .7f);
        SKPath rink = Shape.Box(ice, Corner);
        // The clip keeps halves, lines and skids inside the rounded rink. It has to be lifted
        // before the goals are drawn, since these reach beyond the edge.
        k.Canvas.Save();
        k.Canvas.ClipPath(rink, antialias: true);
        DrawHalf(k, rink, Palette.Red);
        k.Opposite(0, 0, () => DrawHalf(k, rink, Palette.Blue));
        // Painted after both halves, so that the line covers their seam. The purple band of 10 on
        // the white one of 26 leaves 8 units of white on each side.
        k.Fill(Shape.Box(0, 0, Width * 2, 26, 0), Palette.White);
        k.Fill(Shape.Box(0, 0, Width * 2, 10, 0), Palette.Grape);
        k.Fill(Shape.Circle(0, 0, 176), Palette.White.Alpha(.75f));
        k.Stroke(Shape.Circle(0, 0, 176), Palette.Grape, 10);
        k.Fill(Shape.Star(0, 0, 124), Palette.Grape.Alpha(.35f));
        foreach (string skid in new[] { "M-420 -330 Q-210 -250 -120 -390", "M100 550 Q260 350 420 470", "M-360 230 Q-210 180 -120 260", "M160 -710 Q320 -690 390 -530" })
            k.Stroke(Shape.Svg(skid), Palette.White.Alpha(.6f), 7);
        k.Canvas.Restore();
        DrawGoal(k, Palette.Red);
        k.Opposite(0, 0, () => DrawGoal(k, Palette.Blue));
    }

    /// <summary>The near half of the rink, in its player's colour.</summary>
    private static void DrawHalf(ArtKit k, SKPath rink, SKColor team)
    {
        k.Canvas.Save();
        // Without this cut, the fill and the outline of the whole rink would take this team's
        // colour, and the half drawn second would cover the first.
        k.Canvas.ClipRect(new(-Width, 0, Width, Height));
        k.Fill(rink, team.Tint(.82f).Alpha(.85f));
        k.Glow(0, Height, 620, team.Tint(.3f), .5f);
        k.Fill(Shape.Circle(0, Height, 270), Palette.White.Alpha(.4f));
        k.Stroke(Shape.Circle(0, Height, 270), team, 10);
        k.Stroke(rink, team, 34);
        k.Canvas.Restore();
    }

    private static void DrawGoal(ArtKit k, SKColor team)
    {
        // Begins 10 units inside the edge and ends 58 beyond it. The frame is only 46.6 deep, so
        // the goal sticks out by about 11 units, which the picture's overhang of 70 has to hold.
        var mouth = new SKRect(-Goal, Height - 10, Goal, Height + 58);
        SKPath slot = Shape.Box(mouth, 30);
        k.Stroke(slot, Palette.Ink, 16);
        k.Fill(slot, Palette.Ink.Mix(team, .3f));
        k.Canvas.Save();
        k.Canvas.ClipPath(slot, antialias: true);
        // The net is made of crosses 68 wide, one every 26 units. It starts 80 units to the left
        // of the mouth, so that the left end is as dense as the rest; the clip cuts off what is
        // too much.
        for (float x = mouth.Left - 80; x < mouth.Right; x += 26)
            k.Stroke(Shape.Svg("M0 0 l68 68 M68 0 l-68 68").Move(x, mouth.Top), Palette.White.Alpha(.35f), 4);
        k.Canvas.Restore();
        // Drawn last, over the ends of the net. Being 10 wide on a dark line of 16, it leaves a
        // dark rim of 3 units around the outside.
        k.Stroke(slot, team, 10);
    }
}

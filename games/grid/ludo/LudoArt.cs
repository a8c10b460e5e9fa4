/*
 * Draws the garden board, the beds with their blankets, the dice tray and the pawns. The garden
 * takes its places from LudoLayout and its colours and safe squares from a LudoBoard, so the
 * picture follows the rules instead of repeating them. Layout places are in world units with y
 * upwards, and are multiplied by 100 with y negated for drawing. Stone and Flower build the path,
 * while Sleeper draws the upright pawn for both the playing pieces and the header.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.Ludo;

/// <summary>A garden of stepping stones between two beds, and pawns that would rather sleep. One world unit is 100 art units.</summary>
internal static class LudoArt
{
    /// <summary>
    /// Stone is a diameter in world units, so half of it times 100 is the radius here.
    /// </summary>
    private const float Width = 1050, Height = 1190, Radius = LudoLayout.Stone * 50;
    /// <summary>
    /// Static fields are set from top to bottom; standing above the pictures, these colours are
    /// ready whenever a picture's drawing code runs.
    /// </summary>
    private static readonly SKColor lawn = Palette.Mint, stone = Palette.Cream;

    public static readonly Picture Garden = new("ludo/garden", Width, Height, k =>
    {
        // Adds a disc of radius 62 round each place of the loop to the lawn, so stones near the
        // edge have ground beneath them even where they reach beyond the box.
        SKPath ground = LudoLayout.Loop.Aggregate(Shape.Box(0, 0, 930, 1050, 150), (all, place) => all.Plus(Shape.Circle(place.X * 100, -place.Y * 100, 62)));
        k.Shadow(ground, 24);
        // Shadow, outline, lower edge, border and lawn are laid over one another in this order;
        // the edge shows only where the copy moved down by 9 sticks out.
        k.Stroke(ground.Plus(ground.Move(0, 9)), Palette.Ink, 13);
        k.Fill(ground.Move(0, 9), lawn.Shade(.45f));
        k.Fill(ground, lawn.Shade(.1f));
        k.Fill(Shape.Box(0, 0, 800, 925, 120), lawn);
        foreach (Player player in new[] { Player.RED, Player.BLUE })
        {
            SKColor team = player.ToColor();
            // The last step of the home path gets no stone.
            for (int i = 0; i < LudoBoard.HomeLength - 1; i++) Stone(k, LudoLayout.Home(player, i), team.Tint(.25f), team.Shade(.3f));
        }
        // This board is made only to be asked for the colour and safety of its squares; no match
        // is played on it.
        var board = new LudoBoard(Player.RED, Player.BLUE);
        foreach (Square square in board.Loop)
        {
            Vector2 place = LudoLayout.Loop[square.Index];
            // Only red and blue squares are coloured. Squares of another colour, or of none,
            // become null and fall back to plain stone below.
            SKColor? team = square.Colour is Player.RED or Player.BLUE ? square.Colour.Value.ToColor() : null;
            Stone(k, place, team?.Tint(.25f) ?? stone, team?.Shade(.3f) ?? stone.Shade(.3f));
            // Nobody is sent home from a flower.
            if (square.IsSafePlace) Flower(k, place.X * 100, -place.Y * 100, team is null ? Palette.Pink : Palette.White);
        }
        // Breakfast: what everybody gets up for.
        k.Figure(0, 0, 190, () =>
        {
            k.Body(Shape.Circle(0, 0, 48), Palette.White, 4);
            k.Stroke(Shape.Circle(0, 0, 39), Palette.Frost.Shade(.1f), 3);
            k.Body(Shape.Star(0, 0, 40, .8f, 9), Palette.Cream.Tint(.5f), 3);
            k.Ball(0, 0, 19, Palette.Sun);
        });
    }, overhang: 50);

    /// <summary>Covers sleepers up to their chins.</summary>
    public static Picture Blanket(Player player) => new($"ludo/blanket {player}", 350, 150, k => k.Figure(0, 0, 350, () =>
    {
        SKColor team = player.ToColor();
        k.Body(Shape.Box(0, 0, 97, 36, 6), team, 5);
        k.Fill(Shape.Box(0, -13, 95, 8, 3), Palette.Cream);
        // Eight spots in a zigzag: x goes from -42 to 42 in steps of 12, and y alternates between
        // 3 and 9. Red's are dots, the other side's stars.
        for (int i = 0; i < 8; i++) k.Fill(player == Player.RED ? Shape.Circle(i * 12 - 42, 3 + i % 2 * 6, 2.4f) : Shape.Star(i * 12 - 42, 3 + i % 2 * 6, 3.2f), team.Tint(.55f));
    }, line: 2), overhang: 30);

    public static readonly Picture Bed = new("ludo/bed", 370, 250, k => k.Figure(0, 0, 370, () =>
    {
        k.Body(Shape.Svg("M-50 -14 Q-50 -33 -32 -29 Q0 -38 32 -29 Q50 -33 50 -14 V32 H-50Z"), Palette.Brown.Tint(.1f), 4);
        k.Body(Shape.Box(0, 6, 92, 46, 5), Palette.Cream, 2);
        // Four pillows at -32.4, -10.8, 10.8 and 32.4; each is 20 wide, which leaves gaps of 1.6.
        for (int i = 0; i < 4; i++) k.Body(Shape.Box((i - 1.5f) * 21.6f, -9, 20, 16, 6), Palette.White, 2);
    }, line: 2), overhang: 40);

    public static readonly Picture Tray = new("ludo/tray", 250, 250, k =>
    {
        k.Figure(0, 0, 240, () => k.Body(Shape.Circle(0, 0, 48), Palette.Brown.Tint(.1f), 5), line: 2.4f);
        k.Fill(Shape.Circle(0, 0, 97), Palette.Felt);
        // Taking away the same disc moved down by 9 leaves a crescent along the upper rim, the
        // shade inside the tray.
        k.Fill(Shape.Circle(0, 0, 97).Minus(Shape.Circle(0, 9, 97)), Palette.Felt.Shade(.3f));
    }, overhang: 30);

    /// <summary>Lies round the tray of whoever has to throw.</summary>
    public static readonly Picture Ring = new("ludo/ring", 250, 250, k =>
    {
        // The band runs from 96 to 116, so it meets the glow of radius 97 without a gap. The
        // picture is as large as the tray's, and both use 97 for the inner disc; keep them in
        // step.
        k.Stroke(Shape.Circle(0, 0, 106), Palette.Sun, 20);
        k.Fill(Shape.Circle(0, 0, 97), Palette.Sun.Alpha(.25f));
    }, overhang: 20);

    /// <summary>
    /// Player and mood are both in the name, so the different faces are kept apart.
    /// </summary>
    public static Picture Pawn(Player player, Mood mood) => Picture.Figure($"ludo/{player}-{mood}", k => k.Sleeper(player, mood));

    /// <summary>Just stepped on.</summary>
    public static Picture Flat(Player player) => Picture.Figure($"ludo/{player}-flat", k =>
    {
        k.Body(Shape.Oval(0, 26, 48, 17), player.ToColor(), 5);
        k.Eyes(0, 24, 30, Mood.Dizzy);
    });

    public static void Header(ArtKit k)
    {
        // Repeats the shapes of Flat for a blue pawn; a change to the flattened look has to be
        // made in both.
        k.Figure(-46, 26, 60, () =>
        {
            k.Body(Shape.Oval(0, 26, 48, 17), Palette.Blue, 5);
            k.Eyes(0, 24, 30, Mood.Dizzy);
        });
        k.Figure(-8, -10, 104, () => k.Sleeper(Player.RED, Mood.Joy), -8);
        k.Figure(52, 12, 62, () => k.Die());
    }

    /// <summary>Red's have a nightcap, Blue's a sleeping mask.</summary>
    public static void Sleeper(this ArtKit k, Player player, Mood mood)
    {
        SKColor team = player.ToColor();
        k.Body(Shape.Svg("M-13 6 H13 Q16 28 32 38 Q34 47 24 47 H-24 Q-34 47 -32 38 Q-16 28 -13 6Z"), team, 6);
        k.Ball(0, -12, 32, team, 0);
        k.Face(0, -8, 25, mood, lid: team);
        if (player == Player.RED)
        {
            k.Body(Shape.Svg("M-27 -28 Q-16 -52 10 -49 Q34 -46 38 -22 Q28 -34 24 -29 Q0 -37 -27 -28Z"), Palette.Cream, 3);
            k.Ball(37, -19, 7, Palette.Sun, 0);
        }
        else
        {
            k.Body(Shape.Svg("M-29 -28 Q0 -40 29 -28 Q30 -38 22 -42 Q0 -50 -22 -42 Q-30 -38 -29 -28Z"), Palette.Night.Tint(.2f), 3);
            // One closed eye is drawn around x = 0 and moved 11 to either side.
            foreach (int side in new[] { -1, 1 }) k.Stroke(Shape.Svg("M-6 -38 Q0 -33 6 -38").Move(side * 11, 1), Palette.White, 2.5f);
        }
    }

    /// <summary>
    /// The side is a slightly larger disc 6 lower and has to be drawn first, so that only its lower
    /// rim shows under the top.
    /// </summary>
    private static void Stone(ArtKit k, Vector2 place, SKColor top, SKColor side)
    {
        (float x, float y) = (place.X * 100, -place.Y * 100);
        k.Fill(Shape.Circle(x, y + 6, Radius + 1), side);
        k.Fill(Shape.Circle(x, y, Radius), top);
    }

    private static void Flower(ArtKit k, float x, float y, SKColor petals)
    {
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5);
            k.Fill(Shape.Circle(x + sin * 13, y - cos * 13, 10), petals);
        }
        // Drawn last, so the heart covers the inner ends of the petals.
        k.Fill(Shape.Circle(x, y, 8), Palette.Sun);
    }
}

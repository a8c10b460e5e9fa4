/*
 * Draws the pictures of the five-dice game in code: the sheet and tray, the dice markers, the
 * cells in their looks and a sign for each category. Fixed pictures are shared fields, while those
 * that depend on a player, look, score or state come from methods that put these values into the
 * picture's name. Shapes are painted from back to front, so the order of the calls decides what
 * stays visible. Face is the common die, used by the header and by the signs.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.FiveDice;

/// <summary>A case with a lining, cells like sweets, and a sign for each category. One world unit is 100 art units.</summary>
internal static class FiveDiceArt
{
    public const float CellWidth = 142, CellHeight = 98;
    private const float SheetWidth = 1016, SheetHeight = 704, TrayHeight = 226;
    /// <summary>
    /// The stars stand 82 apart around x 254, from 90 to 418, so all of them stay in the right half
    /// of the sheet.
    /// </summary>
    private const int Stamps = 5;
    /// <summary>
    /// Static fields are set in the order of the text, so this stays above the pictures whose
    /// drawing reads it.
    /// </summary>
    private static readonly SKColor lining = Palette.Plum.Shade(.12f);

    public static readonly Picture Sheet = new("fivedice/sheet", SheetWidth, SheetHeight, k =>
    {
        SKPath board = Shape.Box(0, 0, SheetWidth, SheetHeight, 44);
        k.Shadow(board, 24);
        // The ink goes round the board and its copy 9 lower as one shape. The copy is then filled
        // darker and the board painted over it, which leaves the lower strip visible as the
        // thickness of the wood.
        k.Stroke(board.Plus(board.Move(0, 9)), Palette.Ink, 13);
        k.Fill(board.Move(0, 9), Palette.Brown.Shade(.4f));
        k.Body(board, Palette.Brown, 8);
        k.Fill(Shape.Box(0, 0, SheetWidth - 36, SheetHeight - 38, 28), lining.Shade(.3f));
        // The darker box below spans y -333 to 333 and this one -323 to 333, so a strip of 10
        // stays dark along the upper edge and the lining looks sunken.
        k.Fill(Shape.Box(0, 5, SheetWidth - 36, SheetHeight - 48, 26), lining);
        k.Stroke(Shape.Svg("M0 -300 V300"), lining.Shade(.25f), 6);
        // Stamped where a twelfth category would be.
        for (int i = 0; i < Stamps; i++) k.Fill(Shape.Star(254 + (i - (Stamps - 1) / 2f) * 82, 276, 25), lining.Shade(.16f));
    }, overhang: 60);

    /// <summary>Felt between wooden edges, on which the dice roll.</summary>
    public static readonly Picture Tray = new("fivedice/tray", SheetWidth, TrayHeight, k =>
    {
        SKPath board = Shape.Box(0, 0, SheetWidth, TrayHeight, 52);
        k.Shadow(board, 20);
        k.Stroke(board.Plus(board.Move(0, 9)), Palette.Ink, 13);
        k.Fill(board.Move(0, 9), Palette.Brown.Shade(.4f));
        k.Body(board, Palette.Brown, 8);
        k.Fill(Shape.Box(0, 0, SheetWidth - 36, TrayHeight - 36, 36), Palette.Felt.Shade(.35f));
        // Here the dark strip is 12 high: the box beneath starts at y -95 and the felt at -83, and
        // both end at 95.
        k.Surface(Shape.Box(0, 6, SheetWidth - 36, TrayHeight - 48, 34), Material.Felt);
    }, overhang: 60);

    /// <summary>Lies round a die that is kept.</summary>
    public static readonly Picture Held = new("fivedice/held", 170, 170, k =>
    {
        // Half of the stroke falls inside the box and is covered by the fill, so 5 units of ink
        // remain outside.
        k.Stroke(Shape.Box(0, 0, 154, 154, 34), Palette.Ink, 10);
        k.Fill(Shape.Box(0, 0, 154, 154, 34), Palette.Sun);
    }, overhang: 12);

    /// <summary>A place for a die that has not been thrown.</summary>
    public static readonly Picture Hollow = new("fivedice/hollow", 150, 150, k => k.Fill(Shape.Box(0, 0, 134, 134, 32), Palette.Ink.Alpha(.16f)));

    public static readonly Picture Star = Picture.Figure("fivedice/star", k => k.Body(Shape.Star(0, 0, 47), Palette.Sun, 6));

    /// <summary>A roll that is left, or used.</summary>
    public static Picture Chance(bool isLeft) =>
        Picture.Figure($"fivedice/chance {isLeft}", k => k.Body(Shape.Circle(0, 0, 42), isLeft ? Palette.Sun : Palette.Slate.Shade(.4f), 8));

    public static readonly Picture Bubble = new("fivedice/bubble", 940, 330, k =>
    {
        SKPath bubble = Shape.Box(0, 0, 940, 330, 60);
        k.Shadow(bubble, 20);
        k.Stroke(bubble, Palette.Ink, 14);
        k.Fill(bubble, Palette.White);
    }, overhang: 50);

    /// <summary>
    /// The name holds both the player and the look, so two different drawings never share one.
    /// </summary>
    public static Picture Cell(Player player, CellLook look) => new($"fivedice/cell {player} {look}", CellWidth, CellHeight, k =>
    {
        SKColor team = player.ToColor();
        SKPath box = Shape.Box(0, 0, CellWidth, CellHeight, 26);
        switch (look)
        {
            // Idle and Turn have no outline and differ only in how far the lining is mixed with
            // the team's colour.
            case CellLook.Idle:
                k.Fill(box, lining.Mix(team, .3f));
                break;
            case CellLook.Turn:
                k.Fill(box, lining.Mix(team, .62f));
                break;
            case CellLook.Written:
                k.Stroke(box, Palette.Ink, 9);
                k.Body(box, team, 7);
                break;
            case CellLook.Choice:
                k.Stroke(box, Palette.Ink, 9);
                k.Fill(box, Palette.Sun.Shade(.35f));
                // It is 8 shorter and sits 4 higher than the cell, so the darker fill shows as a
                // strip of 8 along the lower edge and the cell looks raised.
                k.Fill(Shape.Box(0, -4, CellWidth, CellHeight - 8, 24), Palette.Sun.Tint(.35f));
                break;
        }
    }, overhang: 8);

    public static Picture Sign(Score score) => new($"fivedice/sign {score}", 150, CellHeight, k => k.Sign(score), overhang: 16);

    public static void Header(ArtKit k)
    {
        k.Figure(-50, 8, 60, () => k.Face(5, false), -12);
        k.Figure(50, 8, 60, () => k.Face(5, false), 12);
        // Painted last, so the smiling die lies over the two tilted ones.
        k.Figure(0, -14, 84, () => k.Face(5, true));
    }

    /// <summary>A die from the front; a lucky one smiles.</summary>
    public static void Face(this ArtKit k, int value, bool smiles = false)
    {
        // A smile replaces the pips, so the value matters only for a die that does not smile.
        k.Body(Shape.Box(0, 0, 90, 90, 20), smiles ? Palette.Sun : Palette.White, 7);
        if (smiles) k.Face(0, -6, 36, Mood.Joy);
        else k.Pips(value);
    }

    private static void Sign(this ArtKit k, Score score)
    {
        switch (score)
        {
            // The number of the category plus one is the face, so 0 shows one pip. This holds only
            // while the face categories come first in Score, in order from 0.
            case <= Score.SIXES:
                k.Figure(0, 0, 92, () => k.Face((int)score + 1));
                break;
            case Score.EQUAL3:
                Dice(k, 46, (0, -25), (-26, 22), (26, 22));
                break;
            case Score.EQUAL4:
                Dice(k, 46, (-26, -25), (26, -25), (-26, 24), (26, 24));
                break;
            case Score.FULLHOUSE:
                k.Figure(0, 0, 108, () =>
                {
                    k.Body(Shape.Box(0, 14, 76, 54, 6), Palette.Cream, 4);
                    k.Body(Shape.Svg("M-50 -8 L-5 -45 Q0 -49 5 -45 L50 -8 Q52 -2 44 -2 H-44 Q-52 -2 -50 -8Z"), Palette.Orange, 5);
                    // The first three are circles in the upper row at x -20, 0 and 20, the other
                    // two squares below at -10 and 10: three of one kind and two of another.
                    for (int i = 0; i < 5; i++) k.Fill(i < 3 ? Shape.Circle(i * 20 - 20, 10, 7) : Shape.Box(i * 20 - 70, 29, 13, 13, 3), i < 3 ? Palette.Grape : Palette.Green);
                });
                break;
            case Score.STRAIGHT:
                k.Figure(0, 0, 112, () =>
                {
                    // The bars are 15 to 75 high. Each centre lies half a height above 38, so all
                    // of them stand on the same base.
                    for (int i = 0; i < 5; i++) k.Body(Shape.Box(i * 18 - 36, 38 - (i + 1) * 7.5f, 17, (i + 1) * 15, 4), i % 2 == 0 ? Palette.Green : Palette.Lime, 3);
                });
                break;
            // Any score without a case of its own ends here, so a category added to Score would
            // show this die until it gets one.
            default:
                k.Figure(0, 0, 104, () => k.Face(5, true));
                break;
        }
    }

    private static void Dice(ArtKit k, float size, params ReadOnlySpan<(float X, float Y)> places)
    {
        foreach ((float x, float y) in places) k.Figure(x, y, size, () => k.Body(Shape.Box(0, 0, 90, 90, 20), Palette.White, 7), line: 7);
        // The stars are painted after all the dice, so no die can cover the star of another.
        foreach ((float x, float y) in places) k.Fill(Shape.Star(x, y - 1, 12), Palette.Grape);
    }
}

/*
 * Draws the pictures of rock, paper, scissors: hands, buttons, mat, and what is left of a beaten
 * hand. PoseOf turns a figure into a pose for the hands as well as the buttons. Beaten chooses by
 * the loser's figure, and its last case would also take NONE, but RPSHand.Suffer returns before
 * asking for that. The cut paper hand and its cut-off fingers come from the same drawing, clipped
 * in two ways.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Hands;
using SkiaSharp;

namespace Harrowmint.Doravix.RockPaperScissors;

internal static class RockPaperScissorsArt
{
    /// <summary>
    /// The region above a jagged cut. Beaten keeps what lies outside it and Cutting what lies
    /// inside, so the two pieces fit together only as long as both use this one path.
    /// </summary>
    private static readonly SKPath fingers = Shape.Svg("M-90 -90 H90 V-14 L62 -4 L40 -16 L20 -3 L0 -15 L-20 -3 L-40 -16 L-62 -4 L-90 -14 Z");

    public static readonly Picture Question = Picture.Figure("rps/question", k => k.Title("?", 0, 0, 100, Palette.Sun), spins: true);
    public static readonly Picture Glint = Picture.Figure("rps/glint", k => k.Fill(Shape.Star(0, 0, 48, .24f, 4), Palette.White), spins: true);
    public static readonly Picture Mat = Picture.Figure("rps/mat", k =>
    {
        k.Body(Shape.Circle(0, 0, 48), Palette.Tan, 4);
        k.Stroke(Shape.Circle(0, 0, 40), Palette.Brown.Alpha(.5f), 2.5f);
        k.Fill(Shape.Circle(0, 0, 36), Palette.Cream);
    });

    /// <summary>
    /// NONE falls through to the fist, which is why a hand that has been reset swings as a fist and
    /// one without a choice still shows it.
    /// </summary>
    public static HandPose PoseOf(RPSType figure) => figure switch
    {
        RPSType.PAPER => HandPose.Flat,
        RPSType.SCISSOR => HandPose.Scissors,
        _ => HandPose.Fist,
    };

    public static Picture Hand(Giocatore side, HandPose pose) => HandArt.Hand(side, pose, ring: side == Giocatore.BLU);

    /// <summary>What becomes of a figure that has met its better.</summary>
    public static Picture Beaten(Giocatore side, RPSType figure) => figure switch
    {
        RPSType.ROCK => Part("wrapped", side, k => Wrapped(k, side)),
        RPSType.PAPER => Part("cut", side, k => k.Inside(Shape.Box(0, 0, 180, 180, 0).Minus(fingers), () => PaperHand(k, side))),
        _ => Part("flat", side, k => k.Hand(HandPose.Scissors, side.ToColor(), width: 1.4f, length: .5f)),
    };

    /// <summary>What the scissors have cut off a paper hand.</summary>
    public static Picture Cutting(Giocatore side) => Part("cutting", side, k => k.Inside(fingers, () => PaperHand(k, side)));

    public static Picture Button(Giocatore side, RPSType figure) => Picture.Figure($"rps/button-{side}-{figure}", k =>
    {
        k.Body(Shape.Circle(0, 0, 47), side.ToColor(), 8);
        SKPath face = Shape.Circle(0, -3, 38);
        k.Fill(face, Palette.Cream);
        // Clips the hand to the cream face, so it can't run over the coloured rim.
        k.Inside(face, () => k.Figure(0, 6, 62, () => k.Hand(PoseOf(figure), side.ToColor())));
    });

    /// <summary>Lies round the button that was pressed last.</summary>
    public static readonly Picture Highlight = new("rps/highlight", 100, 100, k => k.Stroke(Shape.Circle(0, 2, 50), Palette.Sun, 9), overhang: 20);

    public static void Header(ArtKit k)
    {
        k.Burst(0, -16, 36, Palette.Sun);
        k.Figure(-44, 2, 92, () => k.Hand(HandPose.Scissors, Palette.Red), 38);
        k.Figure(44, 2, 92, () => k.Hand(HandPose.Flat, Palette.Blue, ring: true), -38);
    }

    /// <summary>
    /// Name and side make up the id, as in rps/cut-BLU, so each drawing needs a name of its own.
    /// </summary>
    private static Picture Part(string name, Giocatore side, Action<ArtKit> draw) => Picture.Figure($"rps/{name}-{side}", draw, spins: true);

    private static void PaperHand(ArtKit k, Giocatore side) => k.Hand(HandPose.Flat, side.ToColor(), Palette.White);

    /// <summary>A fist as a present.</summary>
    private static void Wrapped(ArtKit k, Giocatore side)
    {
        // Only paper beats rock, so the ribbon wears the colour of the side that did the wrapping.
        SKColor paper = Palette.Lime, ribbon = side.Inverso().ToColor();
        k.Hand(HandPose.Fist, side.ToColor());
        SKPath parcel = Shape.Box(0, -6, 80, 66, 10);
        k.Body(parcel, paper, 5);
        // The ribbon's boxes are 4 longer than the parcel, 84 against 80 and 70 against 66.
        // Clipping trims them to its edge, round corners included.
        k.Inside(parcel, () =>
        {
            // Three rows of three dots around the parcel's centre at (0, -6). For i = 5 the column
            // is 2 and the row 1, which gives (26, -6).
            for (int i = 0; i < 9; i++) k.Fill(Shape.Circle(i % 3 * 26 - 26, i / 3 * 24 - 30, 4), Palette.White.Alpha(.7f));
            k.Fill(Shape.Box(0, -6, 12, 70, 0), ribbon);
            k.Fill(Shape.Box(0, -6, 84, 12, 0), ribbon);
        });
        // The sign mirrors one loop of the bow to the other side, and the knot drawn next covers
        // where they meet.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Blob(0, -6, s * 12, -22, s * 30, -20, s * 28, -2, s * 12, 2), ribbon, 3);
        k.Body(Shape.Circle(0, -7, 7), ribbon.Shade(.1f), 2);
    }
}

/*
 * Paints the pieces of board, dice and card games around the point 0, 0. Colours come from the
 * caller, and rims, grooves and sides are shades or tints of them, so a piece works in any team
 * colour. The chess pieces are built alike: a stem, then Foot over its lower end, then collar and
 * head; the horse brings its own base. Card takes its symbol from Mark, which gives a bare path
 * that can be filled at several sizes.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Cast
{
    /// <summary>
    /// Both bars are joined into one path before painting, so neither lies on top of the other at
    /// the crossing.
    /// </summary>
    public static void Cross(this ArtKit k, SKColor team) => k.Body(Shape.Limb(24, -28, -28, 28, 28).Plus(Shape.Limb(24, 28, -28, -28, 28)), team, 6);
    public static void Nought(this ArtKit k, SKColor team) => k.Body(Shape.Ring(0, 0, 45, 23), team, 6);

    public static void Draught(this ArtKit k, SKColor team, bool crowned = false)
    {
        k.Body(Shape.Circle(0, 0, 46), team, 8);
        k.Stroke(Shape.Circle(0, -3, 34), team.Shade(.3f), 4);
        // The same circle again, lighter, thinner and 1.4 units lower, makes the dark line look
        // like a groove with a lit edge.
        k.Stroke(Shape.Circle(0, -1.6f, 34), team.Tint(.4f), 1.6f);
        if (crowned) k.Icon(Glyph.Crown, 0, -3, 50, Sun);
        else { k.Stroke(Shape.Circle(0, -3, 19), team.Shade(.3f), 4); k.Stroke(Shape.Circle(0, -1.6f, 19), team.Tint(.4f), 1.6f); }
    }

    public static void Die(this ArtKit k, SKColor? face = null)
    {
        SKColor c = face ?? White, dot = face is null ? Ink : White;
        SKPath all = Shape.Poly(8, 0, -46, 42, -23, 42, 23, 0, 47, -42, 23, -42, -23);
        k.Body(all, c, 0);
        // The two side faces reach beyond the outline and are cut by the clip. Restore has to
        // follow, or everything painted later on this canvas would be cut to the die as well. The
        // top face needs no fill, as it keeps the plain colour of the body.
        k.Canvas.Save();
        k.Canvas.ClipPath(all, antialias: true);
        k.Fill(Shape.Poly(0, -50, -27, 0, 0, 0, 60, -50, 30), c.Shade(.1f));
        k.Fill(Shape.Poly(0, 50, -27, 0, 0, 0, 60, 50, 30), c.Shade(.26f));
        k.Stroke(Shape.Svg("M-38 -20 L0 0 L38 -20 M0 0 V42"), c.Tint(.7f), 3.4f);
        k.Canvas.Restore();
        k.Fill(Shape.Oval(0, -23, 8.5f, 5), face is null ? Red : White);
        SKPath pip = Shape.Oval(0, 0, 4.6f, 6.4f);
        // Here u runs along the left face from its outer edge to the middle edge and v runs down;
        // the formula slants both into the picture. With u = v = .5 it gives x -21 and y 11.5, the
        // centre of that face. The right face below starts from the middle edge instead. A pip is
        // turned while it still lies at 0, 0, since turning it after the move would swing it
        // around the die.
        foreach ((float u, float v) in new[] { (.27f, .27f), (.5f, .5f), (.73f, .73f) })
            k.Fill(pip.Turn(-18).Move(-42 + 42 * u, -23 + 23 * u + 46 * v), dot);
        foreach ((float u, float v) in new[] { (.27f, .27f), (.73f, .73f), (.27f, .73f), (.73f, .27f) })
            k.Fill(pip.Turn(18).Move(42 * u, -23 * u + 46 * v), dot);
    }

    /// <summary>What one side of a die shows, on a side of 100 units.</summary>
    public static void Pips(this ArtKit k, int value, float x = 0, float y = 0)
    {
        const float A = 23;
        // The tests add up for 1 to 6: 5 gets the middle dot, the first pair and the second pair,
        // while 6 gets both pairs and the two at the sides. A single dot is drawn larger.
        if (value % 2 == 1) Pip(0, 0);
        if (value > 1) { Pip(-A, -A); Pip(A, A); }
        if (value > 3) { Pip(A, -A); Pip(-A, A); }
        if (value == 6) { Pip(-A, 0); Pip(A, 0); }

        void Pip(float right, float down) => k.Fill(Shape.Circle(x + right, y + down, value == 1 ? 13 : 9.5f), Ink);
    }

    /// <summary>
    /// The stems end at y 32 and this begins at 20, so it must be painted after the stem to hide
    /// the lower end, and before a head that hangs over it, such as that of the fat king.
    /// </summary>
    private static void Foot(ArtKit k, SKColor c)
    {
        k.Body(Shape.Svg("M-13 20 H13 Q16 32 25 36 V44 H-25 V36 Q-16 32 -13 20Z"), c);
        k.Body(Shape.Box(0, 42, 60, 11, 5), c);
    }

    public static void Pawn(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Svg("M-9 -12 H9 Q10 14 18 32 H-18 Q-10 14 -9 -12Z"), team);
        Foot(k, team);
        k.Body(Shape.Box(0, -11, 34, 9, 4.5f), team);
        k.Ball(0, -28, 18, team, .6f);
    }

    public static void Queen(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Svg("M-10 -10 H10 Q11 14 18 32 H-18 Q-11 14 -10 -10Z"), team);
        Foot(k, team);
        k.Body(Shape.Svg("M-27 -36 L-13 -25 L0 -42 L13 -25 L27 -36 L16 -8 H-16Z"), Sun);
        k.Ball(-27, -37, 5, team); k.Ball(27, -37, 5, team); k.Ball(0, -43, 6, team);
        k.Body(Shape.Box(0, -7, 38, 8, 4), team);
    }

    /// <summary>The only piece with a face. The fat one is twice as proud; without its crown it is bald.</summary>
    public static void King(this ArtKit k, SKColor team, Mood? mood = null, float lookX = 0, float lookY = 0, bool fat = false, bool crowned = true)
    {
        k.Body(Shape.Svg("M-15 -10 H15 Q15 14 21 32 H-21 Q-15 14 -15 -10Z"), team);
        Foot(k, team);
        k.Body(fat ? Shape.Twin(0, -22, 28, -20, 38, 6, 32, 30, 0, 35) : Shape.Twin(0, -24, 20, -22, 25, -6, 19, 16, 0, 18), team.Tint(.04f));
        // Without the crown a bright spot takes its place on the bare head. The crown comes from
        // the Crown method of this class, set smaller and higher up.
        if (crowned) k.At(0, fat ? -29 : -30, fat ? 56 : 50, k.Crown);
        else k.Fill(Shape.Oval(-8, -16, 7, 3).Turn(-18, -8, -16), White.Alpha(.6f));
        // With no mood the king stays a plain piece without eyes and mouth.
        if (mood is not { } m) return;
        k.Eyes(0, fat ? -3 : -5, fat ? 25 : 20, m, lookX, lookY, team);
        k.Mouth(0, fat ? 13 : 9, 12, m);
    }

    public static void Rook(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Svg("M-15 -16 H15 Q15 14 21 32 H-21 Q-15 14 -15 -16Z"), team);
        Foot(k, team);
        k.Body(Shape.Poly(3, -27, -44, -14, -44, -14, -36, -6, -36, -6, -44, 6, -44, 6, -36, 14, -36, 14, -44, 27, -44, 24, -14, -24, -14), Cream);
        k.Body(Shape.Box(0, -13, 44, 9, 4), team);
        k.Fill(Shape.Limb(10, 0, 7, 0, 18), team.Shade(.5f));
    }

    public static void Bishop(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Svg("M-10 -4 H10 Q11 16 18 32 H-18 Q-11 16 -10 -4Z"), team);
        Foot(k, team);
        k.Body(Shape.Twin(0, -43, 12, -36, 23, -17, 16, -2, 0, 1), Cream);
        k.Fill(Shape.Limb(8, -3, -11, 9, -27), team);
        k.Ball(0, -43, 6, Sun);
        k.Body(Shape.Box(0, 0, 38, 8, 4), team);
    }

    public static void Horse(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Svg("M-16 32 Q-22 14 -6 0 L-10 -4 Q-22 6 -31 0 Q-37 -6 -28 -15 L-12 -34 L-7 -48 L2 -37 Q30 -32 28 4 Q27 22 22 32Z"), team);
        k.Body(Shape.Svg("M0 -46 Q34 -40 34 -8 Q35 8 28 20 Q20 16 20 4 Q20 -22 -2 -30Z"), Cream, 3);
        k.Fill(Shape.Circle(-9, -22, 4.4f), Ink); k.Fill(Shape.Circle(-10.4f, -23.6f, 1.5f), White);
        k.Stroke(Shape.Svg("M-27 -6 L-22 -8"), Ink, 2.6f);
        k.Body(Shape.Svg("M-20 28 H22 L27 40 H-26Z"), team);
        k.Body(Shape.Box(0, 42, 60, 11, 5), team);
    }

    /// <summary>The face of a playing card. Red suits are red for everybody.</summary>
    public static void Card(this ArtKit k, string rank, Suit suit)
    {
        SKColor color = suit is Suit.Hearts or Suit.Diamonds ? Red : Ink;
        // The path is centred on 0, 0, so scaling it to .3, about 12 units high, doesn't shift it
        // before the move into the corner. A suit not named in Mark's switch gets the spade.
        SKPath mark = suit.Mark();
        k.Body(Shape.Box(0, 0, 66, 92, 9), White, 4);
        k.Fill(mark.Move(4, 8), color);
        k.Text(rank, -19, -28, 25, color, maxWidth: 24, bold: true);
        k.Fill(mark.Scale(.3f).Move(-19, -10), color);
    }

    /// <summary>The sign of a suit, about 40 units high.</summary>
    public static SKPath Mark(this Suit suit) => suit switch
    {
        Suit.Hearts => Shape.Heart(0, 0, 17),
        Suit.Diamonds => Shape.Poly(2, 0, -22, 17, 0, 0, 22, -17, 0),
        Suit.Clubs => Shape.Circle(0, -10, 9.5f).Plus(Shape.Circle(-10, 5, 9.5f)).Plus(Shape.Circle(10, 5, 9.5f))
            .Plus(Shape.Svg("M0 -6 L4 4 Q3 17 8 21 H-8 Q-3 17 -4 4Z")),
        _ => Shape.Svg("M0 -20 C6 -8 19 -4 19 7 C19 17 7 18 3 11 Q3 18 8 21 H-8 Q-3 18 -3 11 C-7 18 -19 17 -19 7 C-19 -4 -6 -8 0 -20Z"),
    };
}

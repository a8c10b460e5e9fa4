/*
 * Paints vehicles and weapons for Cast, stacked from back to front like the animals. Tank and race
 * car are seen from above with the front at the top, ship and cannon from the side. Those with a
 * team wear its colour on chosen parts, in lighter and darker shades so that neighbouring parts
 * stay apart; the bomb has none.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Cast
{
    public static void Tank(this ArtKit k, SKColor team)
    {
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Box(s * 29, 6, 17, 78, 7), Coal);
            // The treads go from y -26 in steps of 9 to 37, eight on each track, and stay within
            // the track's ends at -33 and 45.
            for (int y = -26; y < 44; y += 9) k.Fill(Shape.Box(s * 29, y, 13, 3, 1), Coal.Shade(.45f));
        }
        k.Body(Shape.Box(0, 7, 46, 72, 9), team);
        k.Fill(Shape.Box(-11, 35, 12, 4, 2).Plus(Shape.Box(11, 35, 12, 4, 2)), team.Shade(.4f));
        // The barrel goes before the turret, whose circle covers the barrel's lower end at y -5.
        k.Body(Shape.Box(0, -26, 12, 42, 3), team.Shade(.14f));
        k.Body(Shape.Box(0, -44, 17, 9, 3), team.Shade(.14f));
        k.Body(Shape.Circle(0, 8, 19), team.Tint(.1f));
        k.Body(Shape.Circle(0, 10, 9), team.Shade(.1f), 2);
        k.Fill(Shape.Star(0, 10, 6), White);
    }

    public static void PirateShip(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Limb(4, 0, -46, 0, 18), Brown, 1);
        k.Body(Shape.Svg("M0 -50 Q8 -53 14 -49 T28 -49 L24 -43 L28 -36 Q20 -33 14 -36 T0 -36Z"), team, 2);
        k.Body(Shape.Svg("M-27 -33 Q0 -27 27 -33 Q34 -10 28 20 H-28 Q-34 -10 -27 -33Z"), Cream);
        k.Fill(Shape.Svg("M-28 -24 Q0 -18 28 -24 L29 -14 Q0 -8 -29 -14Z"), team);
        // The hull comes after mast and sail and hides the lower ends of both, at y 18 and 20.
        k.Body(Shape.Svg("M-47 2 Q-40 12 -20 12 H22 Q40 11 47 -2 Q48 30 30 42 Q0 48 -30 42 Q-47 30 -47 2Z"), Brown);
        k.Stroke(Shape.Svg("M-42 24 Q0 30 43 22"), Brown.Shade(.35f), 2.4f);
        // The dark circle is smaller by 2.4, which leaves a golden rim round each porthole.
        foreach (int x in new[] { -20, 2, 24 }) { k.Fill(Shape.Circle(x, 34, 6), Sun); k.Fill(Shape.Circle(x, 34, 3.6f), Ink); }
    }

    public static void RaceCar(this ArtKit k, SKColor team)
    {
        foreach (int s in new[] { -1, 1 }) { k.Body(Shape.Box(s * 22, -25, 11, 21, 4), Coal); k.Body(Shape.Box(s * 23, 27, 13, 24, 4), Coal); }
        k.Body(Shape.Box(0, -42, 46, 9, 4), team.Shade(.1f));
        // The body lies over the inner sides of the wheels and over part of the front wing, so it
        // has to follow them.
        k.Body(Shape.Twin(0, -46, 8, -42, 11, -14, 20, 6, 17, 34, 9, 44, 0, 45), team);
        k.Fill(Shape.Limb(5, 0, -42, 0, -18), White);
        k.Body(Shape.Box(0, 43, 50, 10, 4), team);
        k.Body(Shape.Oval(0, 6, 10, 15), Ink, 0);
        k.Ball(0, 8, 8, Sun);
    }

    public static void Rocket(this ArtKit k, SKColor team)
    {
        // The flame goes first; the hull and the dark nozzle drawn last cover its upper end.
        k.Body(Shape.Twin(0, 24, 11, 26, 9, 38, 0, 50), Sun, 0);
        k.Fill(Shape.Twin(0, 26, 5, 27, 5, 35, 0, 42), Cream);
        // The path describes the right fin only. Scaling x by s mirrors it for the left, as the
        // numbers inside the text can't be multiplied.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Svg("M14 4 Q34 12 31 36 Q24 27 13 27Z").Scale(s, 1), team);
        k.Body(Shape.Svg("M0 -48 Q21 -28 20 2 Q19 18 14 28 H-14 Q-19 18 -20 2 Q-21 -28 0 -48Z"), Cream);
        k.Fill(Shape.Svg("M0 -48 Q12 -37 17 -22 Q0 -16 -17 -22 Q-12 -37 0 -48Z"), team);
        k.Body(Shape.Circle(0, -4, 11), Steel, 2);
        k.Ball(0, -4, 7.5f, Aqua);
        k.Body(Shape.Box(0, 27, 26, 6, 3), Coal, 1);
    }

    public static void Cannon(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Poly(4, -44, 40, -26, 8, 8, 10, 24, 40), Brown);
        // The tube is laid out level along y 0 and only then turned and moved. Knob and bands
        // below repeat the same Turn and Move, in the same order; change one and they no longer
        // sit on the tube.
        SKPath tube = Shape.Svg("M-34 -15 Q-46 -13 -46 0 Q-46 13 -34 15 L34 11 V-11Z").Turn(-32).Move(0, -8);
        k.Body(Shape.Circle(-46, 0, 6).Turn(-32).Move(0, -8), Coal);
        k.Body(tube, Coal, gloss: .25f);
        k.Body(Shape.Box(-12, 0, 9, 31, 3).Turn(-32).Move(0, -8), team);
        k.Body(Shape.Box(35, 0, 11, 31, 4).Turn(-32).Move(0, -8), team);
        // The wheel comes last, in front of carriage and tube; rim, spokes and hub share the
        // centre -8,28.
        k.Body(Shape.Circle(-8, 28, 18), Tan);
        k.Fill(Shape.Circle(-8, 28, 12), Brown.Shade(.45f));
        k.Stroke(Shape.Svg("M-8 15 V41 M-21 28 H5 M-17 19 L1 37 M1 19 L-17 37"), Tan, 4);
        k.Body(Shape.Circle(-8, 28, 5), Sun, 1);
    }

    public static void Bomb(this ArtKit k, Mood? mood = null)
    {
        k.Body(Shape.Limb(4.5f, 16, -24, 24, -42, 36, -36), Tan, 1);
        k.Fill(Shape.Star(39, -35, 13, .5f, 8, 1), Orange);
        k.Fill(Shape.Star(39, -35, 7, .5f, 8, 1), Cream);
        k.Body(Shape.Box(15, -22, 20, 12, 3).Turn(30, 15, -22), Coal);
        // The ball covers the lower part of the neck, which in turn covers the start of the fuse.
        k.Ball(-3, 9, 36, Coal);
        // Without a mood it is a bomb with no face. The gaze is shifted by .2 and -.2, towards the
        // spark at the upper right.
        if (mood is { } m) k.Face(-1, 9, 27, m, .2f, -.2f, lid: Coal);
    }
}

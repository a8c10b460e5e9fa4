/*
 * Draws the rug, crayons, goals, ball and caps as vector pictures. The static fields pair a name
 * and a size with a draw method, while Cap and Goal build a picture for the side they are given.
 * The board is measured in art units, 60 to a world unit, straight from FlickFootballPitch, so the
 * drawings follow when the pitch changes. Caps are drawn around the origin within a radius of 49
 * units instead, and their world size is set where they are used. DrawCap also serves the header
 * and the tutorial.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using SkiaSharp;
using static Harrowmint.Mirvenza.FlickFootball.FlickFootballPitch;

namespace Harrowmint.Mirvenza.FlickFootball;

/// <summary>Bottle caps on a rug between crayons, with goals of bent wire.</summary>
internal static class FlickFootballArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 60;

    /// <summary>Part of a figure's size that half a disc takes.</summary>
    public const float Radius = .47f;
    private const int Crimps = 19;
    /// <summary>
    /// In art units W is 480, H is 756 and B is 42; the fringe ends 75 units beyond H.
    /// </summary>
    private const float Fringe = 1.25f, W = HalfWidth * Unit, H = HalfHeight * Unit, B = Border * Unit;
    /// <summary>
    /// Static fields are set in the order of the text, so these colours stand above the pictures
    /// whose draw methods read them.
    /// </summary>
    private static readonly SKColor wool = Palette.Lilac.Shade(.12f), thread = Palette.Cream.Alpha(.62f);
    private static readonly SKColor[] crayons = [Palette.Orange, Palette.Green, Palette.Sun.Shade(.05f), Palette.Aqua, Palette.Pink, Palette.Lime.Shade(.1f)];

    public static readonly Picture Rug = new("flickfootball/rug", (W + B) * 2, (H + Fringe * Unit) * 2, DrawRug, overhang: 50);
    public static readonly Picture Pencils = new("flickfootball/pencils", (W + B) * 2, (H + B) * 2, DrawPencils, overhang: 40);
    public static readonly Picture BallSkin = new("flickfootball/ball", 400, 200, DrawSkin);
    public static readonly Picture Shadow = new("flickfootball/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 46), 6, .45f), overhang: 20);
    public static readonly Picture Ring = new("flickfootball/ring", 100, 100, k => k.Stroke(Shape.Circle(0, 0, 45), Palette.White, 8), overhang: 6);
    public static readonly Picture Highlight = new("flickfootball/highlight", 100, 100, k =>
    {
        k.Glow(0, 0, 52, Palette.Sun, .9f);
        k.Stroke(Shape.Circle(0, 0, 40), Palette.Sun, 5);
    }, overhang: 10);
    public static readonly Picture Fluff = Picture.Figure("flickfootball/fluff", k => k.Fill(Shape.Limb(26, -26, 12, 0, -14, 26, 12), Palette.Cream), spins: true);
    public static readonly Picture Underside = Picture.Figure("flickfootball/underside", k =>
    {
        k.Body(Crown(), Palette.Steel, 9);
        k.Body(Shape.Circle(0, 0, 35), Palette.Tan, 4);
        foreach ((float x, float y) in new[] { (-14f, -9f), (9, -16), (16, 6), (-4, 14), (-18, 11), (2, -1) }) k.Fill(Shape.Circle(x, y, 3), Palette.Brown.Alpha(.6f));
    }, spins: true);

    /// <summary>
    /// Side and state are both part of the name, so the four faces have four different names.
    /// </summary>
    public static Picture Cap(Giocatore side, bool isAwake = false) => Picture.Figure($"flickfootball/cap-{side}-{isAwake}", k => DrawCap(k, side, isAwake), spins: true);

    /// <summary>Bent wire around a net that lies over the ball.</summary>
    public static Picture Goal(Giocatore side) => new($"flickfootball/goal-{side}", (GoalHalfWidth + GoalWire) * 2 * Unit, (GoalDepth + GoalWire * 2) * Unit, k =>
    {
        // The net comes first so that the wire covers the cut ends of its strands. DrawWire leaves
        // its open end at the top, which suits red's goal at the bottom of the rug; blue's wire
        // goes through Opposite.
        DrawNet(k);
        k.Toy(400, () =>
        {
            if (side == Giocatore.ROSSO) DrawWire(k, side.ToColor());
            else k.Opposite(0, 0, () => DrawWire(k, side.ToColor()));
        });
    }, overhang: 30);

    public static void Header(ArtKit k)
    {
        k.Figure(-48, 16, 74, () =>
        {
            DrawCap(k, Giocatore.ROSSO, isAwake: true);
            k.Eyes(0, -2, 36, Mood.Cheeky, .7f, -.4f, Palette.Red);
        }, -14);
        k.Figure(52, -8, 70, () =>
        {
            DrawCap(k, Giocatore.BLU, isAwake: true);
            k.Eyes(0, -2, 36, Mood.Shocked, -.8f, .3f, Palette.Blue);
        }, 12);
        k.Figure(8, -12, 52, k.Football, 12);
    }

    /// <summary>Red's caps bear a star, blue's a wave; not where there are eyes.</summary>
    public static void DrawCap(ArtKit k, Giocatore side, bool isAwake = false)
    {
        SKColor color = side.ToColor();
        k.Body(Crown(), color.Shade(.12f), 7);
        k.Body(Shape.Circle(0, 0, 37), color, 4);
        k.Stroke(Shape.Circle(0, 0, 31), color.Tint(.4f), 2.5f);
        if (isAwake) return;
        if (side == Giocatore.ROSSO) k.Fill(Shape.Star(0, 1, 21), Palette.Cream);
        else
        {
            foreach (int row in new[] { -1, 0, 1 }) k.Fill(Shape.Limb(6, -17, row * 12 + 2, -8, row * 12 - 3, 0, row * 12 + 1, 8, row * 12 + 4, 17, row * 12 - 2), Palette.Cream);
        }
    }

    /// <summary>The crinkled rim.</summary>
    private static SKPath Crown() => Shape.Star(0, 0, 49, .9f, Crimps, 3);

    /// <summary>
    /// Paints from the bottom up: shadow, fringe, wool, goal flaps, stripes, then the thread lines.
    /// The order matters, because each layer hides the edges of the one before.
    /// </summary>
    private static void DrawRug(ArtKit k)
    {
        float end = H + B * .6f;
        SKPath rug = Shape.Box(0, 0, (W + B * .55f) * 2, end * 2, 16);
        k.Shadow(rug, 12, .4f);
        foreach (int s in new[] { -1, 1 })
        {
            // Strands start 8 units inside the edge of the rug, so the wool filled in afterwards
            // covers their roots. The sine varies how far each tip leans, without any randomness.
            for (float x = -W; x <= W; x += 26)
                k.Fill(Shape.Limb(9, x, s * (end - 8), x + 3 * s, s * (end + 14), x + MathF.Sin(x) * 5, s * (H + Fringe * Unit)), Palette.Cream.Shade(.06f));
        }
        k.Fill(rug, wool);
        // A flap in each goal.
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Box(0, s * (H + GoalDepth * Unit / 2), GoalHalfWidth * 2 * Unit + 10, GoalDepth * Unit + 10, 14), wool.Shade(.3f));
        k.Inside(rug, () =>
        {
            // H / 5.5 is about 137 units, and band i reaches from i to i + 1 of those. Steps of
            // two leave every other band in plain wool. The last one runs past the rug, and Inside
            // cuts it off.
            for (int i = -5; i < 6; i += 2) k.Fill(Shape.Box(0, (i + .5f) * H / 5.5f, W * 3, H / 5.5f, 0), wool.Tint(.1f));
            // A woven border: zigzag between two lines.
            SKPath zigzag = Zigzag();
            k.Stroke(zigzag, Palette.Plum.Alpha(.5f), 9);
            k.Glow(0, 0, 700, Palette.White, .16f);
        });
        void Line(SKPath path) => k.Stroke(path, thread, 7);
        Line(Shape.Svg($"M{-W} 0 H{W}"));
        Line(Shape.Circle(0, 0, 2.9f * Unit));
        k.Fill(Shape.Circle(0, 0, 12), thread);
        // The box before each goal is 276 units to either side of the middle and reaches 204 units
        // into the field, from 756 to 552.
        foreach (int s in new[] { -1, 1 })
            Line(Shape.Svg($"M{-4.6f * Unit} {s * H} V{s * (H - 3.4f * Unit)} H{4.6f * Unit} V{s * H}"));
    }

    /// <summary>
    /// Two separate strokes, one down each long side, in 44 steps of about 33 units. Odd steps lie
    /// 20 units further in, at 434 instead of 454; 44 is even, so both strokes end on the outer
    /// line where they began.
    /// </summary>
    private static SKPath Zigzag()
    {
        const float x = W - 26, y = H - 26;
        var text = new System.Text.StringBuilder();
        foreach (int s in new[] { -1, 1 })
        {
            // Invariant keeps the decimal point whatever the culture of the machine; a decimal
            // comma would be read as a separator in path data.
            text.Append(FormattableString.Invariant($"M{s * x} {-y}"));
            for (int i = 1; i <= 44; i++) text.Append(FormattableString.Invariant($"L{s * (x - i % 2 * 20)} {-y + i * y * 2 / 44}"));
        }
        return Shape.Svg(text.ToString());
    }

    /// <summary>Crayons lie all around, but for the goals.</summary>
    private static void DrawPencils(ArtKit k) => k.Toy((H + B) * 2, () =>
    {
        int next = 0;
        // Each crayon beside a goal is 264 units long, from 258 to 522, which leaves 12 units
        // between it and the goal opening at 246.
        const float gap = GoalHalfWidth * Unit + 12, length = W + B - gap;
        foreach (int s in new[] { -1, 1 })
        {
            // Three crayons of 504 units, centred on -504, 0 and 504, fill the long side from -756
            // to 756 exactly. The colour counter runs on through both halves, so its remainder
            // starts the six colours again for the last four of the ten crayons.
            for (int i = 0; i < 3; i++) DrawCrayon(k, s * (W + B / 2), (i - 1) * H * 2 / 3, H * 2 / 3, 90 * s, crayons[next++ % crayons.Length]);
            // The tip points to the right when unturned, so the right-hand crayon is turned by 180
            // and both tips face the goal.
            foreach (int side in new[] { -1, 1 }) DrawCrayon(k, side * (gap + length / 2), s * (H + B / 2), length, side < 0 ? 0 : 180, crayons[next++ % crayons.Length]);
        }
    });

    private static void DrawCrayon(ArtKit k, float x, float y, float length, float turn, SKColor color)
    {
        // Two units are left free at each end and side, so that neighbours don't touch. The barrel
        // ends at l - 46, just where the cone begins. The innermost stripe is l * 2 - 220 long, so
        // a crayon has to be longer than 224; the shortest here is 264.
        float l = length / 2 - 2, r = B / 2 - 2;
        SKPath Place(SKPath path) => path.Turn(turn).Move(x, y);
        k.Body(Place(Shape.Poly(6, l, -5, l, 5, l - 46, r * .8f, l - 46, -r * .8f)), color, 4);
        k.Body(Place(Shape.Box(-23, 0, l * 2 - 46, r * 2, 9)), color.Tint(.05f), 7);
        k.Fill(Place(Shape.Box(-23, 0, l * 2 - 130, r * 1.25f, 5)), color.Shade(.2f));
        k.Fill(Place(Shape.Box(-23, 0, l * 2 - 220, r * .3f, 4)), color.Tint(.45f));
    }

    private static void DrawWire(ArtKit k, SKColor team)
    {
        // The path is the middle line of the wire, half its thickness outside the opening. At x =
        // 256.2 with a wire of 20.4, the inner edge falls on 246, which is GoalHalfWidth.
        const float x = (GoalHalfWidth + GoalWire / 2) * Unit, y = (GoalDepth + GoalWire) * Unit / 2;
        k.Body(Shape.Svg($"M{-x} {-y} V{y - 30} Q{-x} {y} {-x + 30} {y} H{x - 30} Q{x} {y} {x} {y - 30} V{-y}").Thick(GoalWire * Unit), team, 6);
    }

    private static void DrawNet(ArtKit k)
    {
        const float x = GoalHalfWidth * Unit, y = (GoalDepth + GoalWire) * Unit / 2;
        // Strands slant by their full height, about 170 units, so they have to start well outside
        // the frame to fill its corners. Within cuts away whatever sticks out.
        for (float i = -x * 2; i < x * 2; i += 34)
        {
            foreach (int s in new[] { -1, 1 })
                k.Stroke(Shape.Svg($"M{i} {-y} L{i + s * y * 2} {y}").Thick(4).Within(Shape.Box(0, 0, x * 2, y * 2 - 8, 0)), Palette.White.Alpha(.45f), 1);
        }
    }

    /// <summary>The twelve dark patches of a football, as they lie on a sheet that is wrapped around it.</summary>
    private static void DrawSkin(ArtKit k)
    {
        // Radius of a patch as a tangent, about 20 degrees on the ball. The patches nearest the
        // poles are centred some 32 degrees away from them, so it has to stay below about .61: an
        // outline around a pole would not close on the flat sheet.
        const float patch = .36f;
        k.Fill(Shape.Box(0, 0, 402, 202, 0), Palette.Cream);
        float golden = (1 + MathF.Sqrt(5)) / 2;
        foreach (int a in new[] { -1, 1 })
        {
            foreach (int b in new[] { -1, 1 })
            {
                // The signs and the golden ratio give the twelve corners of an icosahedron, which
                // are spread evenly over the ball.
                foreach (Vector3 middle in new[] { new Vector3(0, a, b * golden), new(a, b * golden, 0), new(b * golden, 0, a) }) DrawPatch(Vector3.Normalize(middle));
            }
        }

        void DrawPatch(Vector3 middle)
        {
            // Any vector that isn't parallel to the middle would do as a helper. Right and up then
            // span the plane that touches the ball there.
            Vector3 right = Vector3.Normalize(Vector3.Cross(middle, new(.3f, .2f, .9f))), up = Vector3.Cross(right, middle);
            float lastX = MathF.Atan2(middle.Z, middle.X);
            var points = new List<float>();
            for (int i = 0; i < 30; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 30);
                Vector3 place = Vector3.Normalize(middle + (right * cos + up * sin) * patch);
                float x = MathF.Atan2(place.Z, place.X);
                // Atan2 jumps by a full turn at the back of the ball. Adding whole turns keeps
                // each point within half a turn of the last: after 3.1, an angle of -3.1 becomes
                // 3.18, so the outline doesn't shoot across the sheet.
                lastX = x += MathF.Round((lastX - x) / MathF.Tau) * MathF.Tau;
                // A full turn maps to the 400 units of width and half a turn to the 200 of height.
                // The minus is there because y grows downwards on the picture.
                points.AddRange([x / MathF.Tau * 400, -MathF.Asin(place.Y) / MathF.PI * 200]);
            }
            // A patch on the seam sticks out at one side; the copies one sheet to the left and
            // right fill in the rest at the other.
            foreach (int turn in new[] { -400, 0, 400 }) k.Fill(Shape.Poly(0, [.. points]).Move(turn, 0), Palette.Coal);
        }
    }
}

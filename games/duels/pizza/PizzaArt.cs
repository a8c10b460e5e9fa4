/*
 * Draws the pizza game's pictures from shapes in code. Fixed pictures are static fields, while
 * those that vary by mood, side or kind come from methods that put the variant into the picture's
 * name. Topping, TableBell and Olive extend ArtKit with the drawings themselves, and the pictures
 * wrap them. Coordinates centre on zero with y growing downwards, and later shapes cover earlier
 * ones, so the order of calls within a drawing matters.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Pizza;

internal static class PizzaArt
{
    private static readonly SKColor dish = Palette.Cream, orange = Palette.Hex(0xFF8A2B), salami = Palette.Hex(0xF58CA8);

    public static readonly Picture Crust = Picture.Figure("pizza/crust", k => k.Body(Shape.Star(0, 0, 50, .95f, 14, 9), Palette.White, 5));
    public static readonly Picture Inner = new("pizza/inner", 100, 100, k =>
    {
        k.Fill(Shape.Star(0, 0, 43, .93f, 11, 9), Palette.White);
        foreach ((float x, float y, float r) in new[] { (0f, 0f, 4f), (-2f, -33f, 3f), (3f, 34f, 3.4f), (-34f, 2f, 3f), (34f, -3f, 3.6f), (9f, 8f, 2f), (-10f, 7f, 2.4f) })
            k.Fill(Shape.Circle(x, y, r), Palette.Tan.Shade(.12f).Alpha(.6f));
        // One ring in each quarter marks the four places. Centres 39 apart with a radius of 14.5
        // leave a gap of 10 between neighbours, and the rings reach about 42 from the middle, just
        // inside the 43 of the base.
        foreach (int x in new[] { -1, 1 })
            foreach (int y in new[] { -1, 1 })
                k.Stroke(Shape.Circle(x * 19.5f, y * 19.5f, 14.5f), Palette.Brown.Alpha(.28f), 1.6f);
    });

    public static readonly Picture Tray = new("pizza/tray", 1010, 500, k => k.Figure(0, 0, 1000, () =>
    {
        k.Body(Shape.Box(0, 0, 100, 48, 12), Palette.Tan.Shade(.12f), 2);
        k.Fill(Shape.Box(0, 0, 94, 42, 9), Palette.Tan);
        foreach (int y in new[] { -12, -1, 11 }) k.Stroke(Shape.Svg($"M-42 {y} Q-10 {y + 2} 40 {y - 1}"), Palette.Tan.Shade(.12f), .7f);
    }, line: .7f), overhang: 40);

    public static readonly Picture Sheet = new("pizza/sheet", 600, 600, k => k.Figure(0, 0, 600, () =>
    {
        // The lower edge zigzags between 46 and 50 like torn paper; the other three sides are
        // straight.
        k.Body(Shape.Poly(2, -46, -48, 46, -48, 48, 46, 36, 50, 24, 46, 12, 50, 0, 46, -12, 50, -24, 46, -36, 50, -48, 46), Palette.White, 1);
        k.Fill(Shape.Circle(0, 0, 42), Palette.Tan);
        k.Fill(Shape.Circle(0, 0, 37), Palette.Cream);
        k.Body(Shape.Box(0, -47, 26, 8, 3), Palette.Steel, 1.5f);
    }, line: 1.1f), overhang: 60);

    public static readonly Picture Bell = Picture.Figure("pizza/bell", k => k.TableBell());
    public static readonly Picture Glow = new("pizza/glow", 100, 100, k => k.Glow(0, 0, 78, Palette.Sun, .95f), overhang: 60);
    public static readonly Picture Tick = Picture.Figure("pizza/tick", k =>
    {
        k.Body(Shape.Circle(0, 0, 44), Palette.Green, 6);
        k.Stroke(Shape.Svg("M-20 2 L-5 18 L22 -15"), Palette.White, 12);
    });
    public static readonly Picture SickOlive = Picture.Figure("pizza/olive", k => k.Olive());

    /// <summary>Sits at the table with a napkin, and waits. So it is never empty.</summary>
    public static Picture Guest(Mood mood) => Picture.Figure($"pizza/guest-{mood}", k =>
    {
        // The same tone as in Olive, so the guest and the verdict on a wrong place look alike.
        // Change both together.
        SKColor skin = Palette.Lime.Shade(.35f);
        foreach (int s in new[] { -1, 1 })
        {
            // Handles on both sides, mirrored by s. The heads differ: a fork with three prongs on
            // the left, a knife blade on the right.
            k.Body(Shape.Limb(6, s * 41, 20, s * 41, -26), Palette.Steel, 2);
            k.Body(s < 0 ? Shape.Poly(2, -50, -46, -46, -46, -45, -34, -43, -34, -43, -48, -39, -48, -39, -34, -37, -34, -36, -46, -32, -46, -33, -22, -49, -22)
                : Shape.Blob(37, -20, 37, -48, 47, -38, 46, -20), Palette.Steel, 2);
        }
        k.Body(Shape.Oval(0, 0, 31, 42), skin, 6);
        k.Body(Shape.Circle(0, -34, 7), Palette.Orange, 2);
        k.Eyes(0, -11, 27, mood, 0, 0, skin);
        // Joy opens the mouth wider, 13 instead of 9. The height stays at 7, so the tongue below
        // fits in either case.
        k.Body(Shape.Oval(0, 11, mood == Mood.Joy ? 13 : 9, 7), Palette.Ink, 0);
        k.Fill(Shape.Oval(0, 14, 6, 3.5f), Palette.Pink);
        k.Body(Shape.Poly(5, -26, 21, 26, 21, 16, 41, 0, 48, -16, 41), Palette.White, 3);
        // Hands come last, so that they close over the handles.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 40, 12, 8), skin, 3);
    });

    public static readonly Picture BotHand = Picture.Figure("pizza/bot", k => k.Hand(HandPose.Grab, Palette.Blue, Palette.Steel), spins: true);

    /// <summary>What the points stand on: a price board.</summary>
    public static readonly Picture Sign = Picture.Figure("pizza/sign", k =>
    {
        k.Body(Shape.Box(0, 0, 92, 84, 14), Palette.Brown, 4);
        k.Fill(Shape.Box(0, 0, 76, 68, 8), Palette.Cream);
    });

    /// <summary>White, to be painted in a side's colour. Its handle points aside, away from the bowls.</summary>
    public static Picture Board(Giocatore side) => Picture.Figure($"pizza/board-{side}", k =>
    {
        // Its sign decides the side of the handle. The limb starts at 30, well within the disc of
        // radius 47, so the two merge into one outline before the hole is cut near the far end.
        float aside = side.ToForward();
        k.Body(Shape.Circle(0, 0, 47).Plus(Shape.Limb(15, aside * 30, 0, aside * 61, 0)).Minus(Shape.Circle(aside * 60, 0, 3.4f)), Palette.White, 4);
    });

    /// <summary>
    /// Serves the order sheet too, through ControllerPizza. The kind is part of the name, so two
    /// kinds never share one.
    /// </summary>
    public static Picture Ingredient(TipoIngredientePizza kind) => Picture.Figure($"pizza/{kind}", k => k.Topping(kind), spins: true);
    public static readonly Picture Shadow = new("pizza/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 38), 6, .4f), overhang: 40);

    /// <summary>A bowl full of one thing.</summary>
    public static Picture Bowl(TipoIngredientePizza kind) => Picture.Figure($"pizza/bowl-{kind}", k =>
    {
        k.Body(Shape.Circle(0, 0, 49), dish, 5);
        k.Fill(Shape.Circle(0, 0, 41), dish.Shade(.35f));
        // Three copies of the same topping, each turned differently, so that the heap does not
        // look stamped.
        foreach ((float x, float y, float turn) in new[] { (-13f, -14f, 20f), (15f, -10f, 140f), (-1f, 15f, 250f) }) k.At(x, y, 52, () => k.Topping(kind), turn);
    });

    public static void Topping(this ArtKit k, TipoIngredientePizza kind)
    {
        // Ingredient and Bowl both draw through here, so a change to a case shows in either. A
        // kind without a case, such as Nessuno, leaves the picture blank.
        switch (kind)
        {
            case TipoIngredientePizza.Pomodoro:
                k.Body(Shape.Circle(0, 0, 43), orange, 5);
                k.Fill(Shape.Circle(0, 0, 33), orange.Tint(.35f));
                // Five segments at steps of 72 degrees fill the circle, at 0, 72, 144, 216 and
                // 288. The seeds below use the same steps, so each sits on its segment.
                for (int i = 0; i < 5; i++) k.Fill(Shape.Oval(0, -19, 9.5f, 10).Turn(i * 72), orange.Shade(.18f));
                for (int i = 0; i < 5; i++) k.Fill(Shape.Oval(0, -20, 2.4f, 4.4f).Turn(i * 72), Palette.Cream);
                break;
            case TipoIngredientePizza.Mozzarella:
                k.Body(Shape.Blob(-6, -40, 24, -36, 42, -10, 36, 22, 10, 40, -24, 34, -42, 8, -32, -26), Palette.White, 8);
                k.Stroke(Shape.Svg("M-18 -12 Q-4 -22 10 -16 M-8 12 Q8 18 20 6"), Palette.Frost.Shade(.12f), 4.5f);
                break;
            case TipoIngredientePizza.Fungo:
                k.Body(Shape.Svg("M-12 -2 H12 Q11 20 17 36 Q0 46 -17 36 Q-11 20 -12 -2Z"), Palette.Cream, 3);
                // The cap follows the stem and hides its upper end; the lighter shape after it is
                // inset, which leaves a brown rim.
                k.Body(Shape.Svg("M-45 4 C-44 -52 44 -52 45 4 C40 18 20 10 12 4 H-12 C-20 10 -40 18 -45 4Z"), Palette.Brown, 5);
                k.Fill(Shape.Svg("M-34 0 C-30 -34 30 -34 34 0 C26 4 18 0 12 -4 H-12 C-18 0 -26 4 -34 0Z"), Palette.Tan);
                break;
            case TipoIngredientePizza.Acciuga:
                // The tail begins at 24 and the body ends at 32, so the body painted next covers
                // the joint.
                k.Body(Shape.Poly(3, 24, 0, 47, -19, 40, 0, 47, 19), Palette.Slate, 2);
                k.Body(Shape.Blob(-46, 0, -22, -17, 10, -14, 32, 0, 10, 14, -22, 17), Palette.Steel, 5);
                k.Stroke(Shape.Svg("M-20 -10 Q-14 0 -20 10 M-4 -5 L2 0 L-4 5 M10 -5 L16 0 L10 5"), Palette.Slate, 3.4f);
                k.Eye(-31, -3, 6.5f, Mood.Shocked);
                break;
            case TipoIngredientePizza.Basilico:
                // The upright leaf comes last and lies over the two at its sides.
                foreach (int turn in new[] { -58, 58, 0 })
                {
                    SKPath leaf = Shape.Svg("M0 14 C-30 2 -24 -36 0 -46 C24 -36 30 2 0 14Z").Move(0, 2);
                    // Leaf and vein must turn by the same angle about the same point. It lies at
                    // 18, near the foot of the leaf, so the three fan out from one stem.
                    k.Body(leaf.Turn(turn, 0, 18), Palette.Green, 4);
                    k.Stroke(Shape.Svg("M0 12 V-28").Turn(turn, 0, 18), Palette.Green.Shade(.35f), 3.4f);
                }
                break;
            case TipoIngredientePizza.Salame:
                k.Body(Shape.Circle(0, 0, 43), salami.Shade(.2f), 4);
                k.Fill(Shape.Circle(0, 0, 36), salami);
                // The spots stay within 30 of the middle, clear of the edge of the inner disc at
                // 36.
                foreach ((float x, float y, float r) in new[] { (-16f, -12f, 6f), (12f, -18f, 4.5f), (2f, 3f, 5.5f), (-12f, 17f, 4.5f), (20f, 8f, 6f), (9f, 24f, 4f) })
                    k.Fill(Shape.Circle(x, y, r), Palette.White);
                break;
        }
    }

    public static void TableBell(this ArtKit k)
    {
        k.Body(Shape.Box(0, 34, 92, 16, 8), Palette.Coal, 3);
        // The dome reaches down to 28 and the base begins at 26, so they overlap by 2 and no gap
        // shows. The stem of the button sinks into the dome's top in the same way.
        k.Body(Shape.Svg("M-40 28 C-40 -36 40 -36 40 28Z"), Palette.Sun, 7, .8f);
        k.Body(Shape.Box(0, -24, 9, 12, 2), Palette.Coal, 1);
        k.Body(Shape.Oval(0, -31, 13, 7), Palette.Orange, 2);
    }

    public static void Olive(this ArtKit k)
    {
        SKColor skin = Palette.Lime.Shade(.35f);
        k.Body(Shape.Oval(0, 0, 40, 45), skin, 7);
        k.Body(Shape.Circle(0, -34, 8), Palette.Orange, 2);
        k.Eyes(0, -8, 32, Mood.Sad, 0, 0, skin);
        // Mouth and tongue are a single path, so one outline runs round both: the upper lip bows
        // upwards, and the tongue hangs from the middle of the lower edge.
        k.Body(Shape.Svg("M-14 16 Q0 8 14 16 Q14 24 6 24 V34 Q0 42 -6 34 V24 Q-14 24 -14 16Z"), Palette.Pink, 2);
    }
}

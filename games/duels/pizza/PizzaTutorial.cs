/*
 * Draws the header card and the three tutorial steps with an ArtKit, as lambdas that paint when
 * called. The steps show the order, then a pizza with two toppings and a third on its way, then a
 * full pizza and the bell. Toppings reads the shared order array from its start, so the
 * half-filled pizza agrees with the order shown first.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pizza;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class PizzaTutorial
{
    /// <summary>
    /// Its four entries limit Pie and Toppings: a count above 4 would run past the end. The third
    /// entry is Basilico, the same topping that the second step drags.
    /// </summary>
    private static readonly TipoIngredientePizza[] order = [TipoIngredientePizza.Pomodoro, TipoIngredientePizza.Fungo, TipoIngredientePizza.Basilico, TipoIngredientePizza.Salame];

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(0, 0, 92, () => k.Body(Shape.Box(0, 0, 94, 96, 4), Palette.White, 2));
            k.Fill(Shape.Circle(0, 0, 40), Palette.Paper);
            Toppings(k, 0, 0, 92, order.Length);
        },
        k =>
        {
            Pie(k, -32, 0, 80, 2);
            k.Arrow(46, -24, -8, 16, Palette.Cream);
            k.Figure(46, -24, 34, () => k.Topping(TipoIngredientePizza.Basilico));
            k.Tap(44, -16, 34);
        },
        k =>
        {
            Pie(k, -34, 0, 80, 4);
            k.Figure(46, 4, 56, k.TableBell);
            k.Tap(46, -2, 40);
        },
    ];

    public static void Header(ArtKit k)
    {
        Pie(k, 0, 6, 108, 4);
        k.Figure(-64, 14, 56, () => k.Hand(HandPose.Grab, Palette.Red), turn: 62);
        k.Figure(64, 14, 56, () => k.Hand(HandPose.Grab, Palette.Blue), turn: -62);
        k.Figure(0, 6, 34, k.Olive);
    }

    /// <summary>
    /// The toppings come after the base, so they lie on it, and they scale with the same size.
    /// </summary>
    private static void Pie(ArtKit k, float x, float y, float size, int toppings)
    {
        k.Figure(x, y, size, () =>
        {
            k.Body(Shape.Star(0, 0, 50, .95f, 14, 9), Palette.Tan.Shade(.15f), 5);
            k.Fill(Shape.Star(0, 0, 42, .93f, 11, 9), Palette.Sun.Tint(.45f));
        });
        Toppings(k, x, y, size, toppings);
    }

    private static void Toppings(ArtKit k, float x, float y, float size, int count)
    {
        for (int i = 0; i < count; i++)
        {
            // The copy gives each lambda its own topping; the loop variable i is shared by all
            // passes.
            TipoIngredientePizza kind = order[i];
            // The index becomes a 2 by 2 grid: i % 2 picks the column, i / 2 the row, each turned
            // into -1 or 1. In a pie of size 80, i = 1 sits at (+16, -16) from its middle, 26.4
            // large and turned by 70.
            k.Figure(x + (i % 2 * 2 - 1) * size * .2f, y + (i / 2 * 2 - 1) * size * .2f, size * .33f, () => k.Topping(kind), turn: i * 70);
        }
    }
}

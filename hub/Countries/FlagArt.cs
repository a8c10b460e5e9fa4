/*
 * Turns a design string into a picture by splitting it at spaces and drawing one figure after
 * another, clipped to the cloth. Draw sends stripes and the union to methods of their own; the
 * other kinds become number lists, from which Paths makes outlines in flag units. Scaling, moving
 * and colouring happen in Draw's local Fill. Union calls Draw again with figures that are not
 * unions themselves, so the recursion ends there.
 */
using System.Globalization;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Packages.Countries;

/// <summary>
/// Draws flags from short descriptions: figures from back to front, each a letter for its kind, one for its colour, and numbers. The cloth is 60
/// units wide and 40 high around 0,0. "hKRY" are three stripes, "vG2R3" two columns of different width, "cR,0,0,12" is a disc.
/// </summary>
internal static class FlagArt
{
    public const float Width = 120, Height = 80;
    /// <summary>
    /// Half sizes are in flag units. Drawn at scale 2 they give exactly the 120 by 80 of the
    /// picture, so these numbers and the scale belong together.
    /// </summary>
    private const float HalfWidth = 30, HalfHeight = 20, Corner = 12, Contour = 9, CrossX = -9;

    public static Picture Picture(string code, string design) => new($"flag/{code}", Width, Height, k =>
    {
        SKPath cloth = Shape.Box(0, 0, Width, Height, Corner);
        k.Shadow(cloth, 6);
        // The contour comes before the cloth, which then covers the inner half of the line and
        // leaves 4.5 of the 9 visible outside.
        k.Stroke(cloth, Palette.Ink, Contour);
        k.Inside(cloth, () =>
        {
            // Exactly one space may stand between figures: two in a row give an empty figure, and
            // reading its first letter throws.
            foreach (string figure in design.Split(' ')) Draw(k, figure, 2, 0, 0);
            k.Fill(Shape.Box(new SKRect(-Width / 2, Height / 2 - 7, Width / 2, Height / 2), 0), Palette.Ink.Alpha(.16f));
            k.Fill(Shape.Box(new SKRect(-Width / 2, -Height / 2, Width / 2, -Height / 2 + 4), 0), Palette.White.Alpha(.35f));
        });
    }, 14, Draw);

    private static void Draw(ArtKit k, string figure, float scale, float x, float y)
    {
        switch (figure[0])
        {
            case 'h' or 'v': Stripes(figure[1..], figure[0] == 'v', Fill); return;
            case 'J': Union(k, scale, x, y); return;
            // A quarter flag at the upper left. At scale 2 its centre is -30,-20 and its size 60
            // by 40, so it covers -60 to 0 across and -40 to 0 down.
            case 'j': Union(k, scale / 2, x - HalfWidth / 2 * scale, y - HalfHeight / 2 * scale); return;
        }
        // "cR,0,0,12" gives 0, 0 and 12. The invariant culture keeps the point a decimal point in
        // every language.
        float[] n = [.. figure.Split(',').Skip(1).Select(text => float.Parse(text, CultureInfo.InvariantCulture))];
        foreach (SKPath path in Paths(figure[0], n)) Fill(figure[1], path);
        if (figure[0] == 'a') k.Stroke(Shield(n).Scale(scale).Move(x, y), Palette.White, scale);

        // Scaling comes before moving, because x and y are already in units of the picture and
        // must not be scaled again.
        void Fill(char color, SKPath path) => k.Fill(path.Scale(scale).Move(x, y), ColorOf(color));
    }

    /// <summary>
    /// The numbers are read by position, and a missing one throws unless its length is checked, as
    /// for the fourth of 'm' and 's'. "sW,0,0,4" is a star with 5 points, "sW,0,0,4,7" one with 7
    /// and the factor .58 instead of .42.
    /// </summary>
    private static IEnumerable<SKPath> Paths(char kind, float[] n) => kind switch
    {
        'a' => [Shield(n)],
        'b' => [Shape.Box(n[0], n[1], n[2], n[3], 0)],
        'c' => [Shape.Circle(n[0], n[1], n[2])],
        // The lower half of a disc.
        'd' => [Shape.Circle(n[0], n[1], n[2]).Minus(Shape.Box(n[0], n[1] - n[2], 4 * n[2], 2 * n[2], 0)).Turn(n[3], n[0], n[1])],
        'f' => [Shape.Box(0, 0, 2 * HalfWidth, 2 * HalfHeight, 0).Minus(Shape.Box(0, 0, 2 * (HalfWidth - n[0]), 2 * (HalfHeight - n[0]), 0))],
        'g' => Grid(n),
        'l' => [Shape.Limb(n[4], n[0], n[1], n[2], n[3])],
        // A moon that opens to the right.
        'm' => [Shape.Circle(n[0], n[1], n[2]).Minus(Shape.Circle(n[0] + n[2] * .35f, n[1], n[2] * .8f)).Turn(n.Length > 3 ? n[3] : 0, n[0], n[1])],
        'n' => Cross(CrossX, n[0]),
        '+' => Cross(0, n[0]),
        'o' => Enumerable.Range(0, (int)n[4]).Select(i => Shape.Star(n[0] + n[2] * MathF.Sin(i * MathF.Tau / n[4]), n[1] - n[2] * MathF.Cos(i * MathF.Tau / n[4]), n[3])),
        'p' => [Shape.Poly(0, n)],
        // Only the right half is told.
        'q' => [Shape.Poly(0, n).Plus(Shape.Poly(0, n).Mirror())],
        'r' => [Shape.Ring(n[0], n[1], n[2], n[3])],
        's' => [Shape.Star(n[0], n[1], n[2], n.Length > 3 && n[3] > 5 ? .58f : .42f, n.Length > 3 ? (int)n[3] : 5, 0)],
        't' => [Shape.Poly(0, -HalfWidth, -HalfHeight, -HalfWidth + n[0], 0, -HalfWidth, HalfHeight)],
        'X' =>
        [
            Shape.Limb(n[0], -HalfWidth - 5, -HalfHeight - 3.3f, HalfWidth + 5, HalfHeight + 3.3f),
            Shape.Limb(n[0], -HalfWidth - 5, HalfHeight + 3.3f, HalfWidth + 5, -HalfHeight - 3.3f),
        ],
        'z' => [Shape.Star(0, 0, n[1], .7f, (int)n[0], 0)],
        _ => throw new ArgumentException($"No flag has a figure '{kind}'."),
    };

    /// <summary>A number after a colour makes its stripe that much wider.</summary>
    private static void Stripes(string colors, bool stand, Action<char, SKPath> fill)
    {
        var stripes = new List<(char Color, int Weight)>();
        // A weight is one digit only. The colour is read before ++i steps on to its digit, and the
        // loop then goes on behind both.
        for (int i = 0; i < colors.Length; i++)
            stripes.Add(i + 1 < colors.Length && char.IsAsciiDigit(colors[i + 1]) ? (colors[i], colors[++i] - '0') : (colors[i], 1));
        // For "vG2R3" the unit is 60 / 5 = 12. G is filled from -30 to the right end, then R from
        // -6 over it, which leaves 24 and 36 visible.
        float length = stand ? 2 * HalfWidth : 2 * HalfHeight, at = -length / 2, unit = length / stripes.Sum(stripe => stripe.Weight);
        foreach ((char color, int weight) in stripes)
        {
            // Each reaches to the end, so that no seam shows between two of them.
            fill(color, Shape.Box(stand ? new SKRect(at, -HalfHeight, HalfWidth, HalfHeight) : new SKRect(-HalfWidth, at, HalfWidth, HalfHeight), 0));
            at += unit * weight;
        }
    }

    /// <summary>
    /// The clip is needed because the diagonals reach beyond the edges and would spill out of a
    /// quarter flag. White lies under red and is 5 wider each time, so a rim of 2.5 stays on both
    /// sides.
    /// </summary>
    private static void Union(ArtKit k, float scale, float x, float y) => k.Inside(Shape.Box(x, y, 2 * HalfWidth * scale, 2 * HalfHeight * scale, 0), () =>
    {
        foreach (string figure in new[] { "hN", "XW,8", "XR,3", "+W,13", "+R,8" }) Draw(k, figure, scale, x, y);
    });

    private static SKPath[] Cross(float x, float width) => [Shape.Box(0, 0, 2 * HalfWidth, width, 0), Shape.Box(x, 0, width, 2 * HalfHeight, 0)];

    /// <summary>
    /// Discs sit in the middle of their cells: with a width of 20 and 4 columns they stand at -7.5,
    /// -2.5, 2.5 and 7.5 from the centre.
    /// </summary>
    private static IEnumerable<SKPath> Grid(float[] n)
    {
        for (int column = 0; column < n[4]; column++)
            for (int row = 0; row < n[5]; row++)
                yield return Shape.Circle(n[0] + n[2] * ((column + .5f) / n[4] - .5f), n[1] + n[3] * ((row + .5f) / n[5] - .5f), n[6]);
    }

    /// <summary>
    /// The shape is described at size 1 and scaled by n[2], so the first argument is divided by it
    /// beforehand and comes out as 1 unit at any size. A size of 10 gives a shield 16 wide and 20
    /// high.
    /// </summary>
    private static SKPath Shield(float[] n) => Shape.Poly(1 / n[2], -.8f, -1, .8f, -1, .8f, .3f, 0, 1, -.8f, .3f).Scale(n[2]).Move(n[0], n[1]);

    /// <summary>
    /// An unknown letter throws, so a slip in a design stops the drawing instead of leaving a wrong
    /// colour.
    /// </summary>
    private static SKColor ColorOf(char letter) => Palette.Hex(letter switch
    {
        'R' => 0xE0343F,
        'M' => 0x94243F,
        'O' => 0xF68B2C,
        'Y' => 0xFFD034,
        'T' => 0x96602F,
        'G' => 0x22A05A,
        'D' => 0x0E6E4A,
        'A' => 0x1FAFC0,
        'S' => 0x5FB6F0,
        'B' => 0x2259BE,
        'N' => 0x1C2F78,
        'P' => 0x6A4BAE,
        'W' => 0xFFFFFF,
        'E' => 0xA9B4C9,
        'K' => 0x2A2338,
        _ => throw new ArgumentException($"No flag has a colour '{letter}'."),
    });
}

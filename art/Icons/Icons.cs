using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

/// <summary>
/// Small pictures for tiles and cards, each drawn once in a box of 100 units and known by its outline and colour at 60 pixels. They are
/// grouped in files by what they show; the sets say which of them a game uses together.
/// </summary>
public static partial class Icons
{
    private static readonly SKColor leaf = Hex(0x4FAE50), wood = Hex(0xC98747), bread = Hex(0xE9A753);
    private static readonly int[] sides = [-1, 1];

    /// <summary>Turns long things so that they lie across their box, where they find more room.</summary>
    private static void Turned(this ArtKit k, float degrees, Action draw, float size = 112) => k.At(0, 0, size, draw, degrees);

    private static void Leaf(this ArtKit k, float x, float y, float size, float turn, SKColor? color = null) =>
        k.Body(Shape.Svg("M0 0 C.1 -.55 .5 -.7 1 -.5 C.95 0 .55 .3 0 0Z").Scale(size).Turn(turn).Move(x, y), color ?? leaf, 2);

    private static void Shine(this ArtKit k, float x, float y, float width, float height, float turn = -28) =>
        k.Fill(Shape.Oval(x, y, width, height).Turn(turn, x, y), White.Alpha(.6f));
}

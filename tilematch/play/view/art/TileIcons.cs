/*
 * Builds the tile pictures from a number, which DrawShape splits into a shape and a colour. All
 * holds one figure for each number below Level.ICON_NUMBERS_COUNT, while Draw puts the same shape
 * into a drawing already under way.
 */
using SkiaSharp;

namespace Quillster.Mahjong.Game.View.Art;

/// <summary>The pictures on the tiles, by number.</summary>
internal static class TileIcons
{
    /// <summary>
    /// Order and length both matter: adding or moving a colour changes the look of existing
    /// numbers.
    /// </summary>
    private static readonly SKColor[] colors = [Palette.Red, Palette.Blue, Palette.Sun, Palette.Green, Palette.Orange, Palette.Pink, Palette.Grape];

    public static IReadOnlyList<Picture> All { get; } =
        [.. Enumerable.Range(0, Level.ICON_NUMBERS_COUNT).Select(number => Picture.Figure(FormattableString.Invariant($"mahjong/icon{number}"), k => DrawShape(k, number)))];

    public static void Draw(ArtKit k, int number) => k.Figure(0, 0, 100, () => DrawShape(k, number));

    private static void DrawShape(ArtKit k, int number)
    {
        // With seven colours, number 16 gives 16 / 7 = 2, a heart, and 16 % 7 = 2, the colour Sun.
        // Numbers from 35 on are rings, so from 42 on the pictures repeat.
        SKPath shape = (number / colors.Length) switch
        {
            0 => Shape.Circle(0, 0, 44),
            1 => Shape.Star(0, 0, 48),
            2 => Shape.Heart(0, 0, 42),
            3 => Shape.Box(0, 0, 78, 78, 14),
            4 => Shape.Poly(8, 0, -46, 46, 36, -46, 36),
            _ => Shape.Ring(0, 0, 46, 20),
        };
        k.Body(shape, colors[number % colors.Length]);
    }
}

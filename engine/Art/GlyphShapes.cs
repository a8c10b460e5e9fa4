/*
 * Turns each Glyph into one outline to be filled, and keeps it for later calls. Of looks in a
 * shared dictionary and runs Build on a miss. Build takes a solid shape, adds thick and thin pen
 * lines, takes the cut lines away and moves the result. The four tables of path data answer an
 * empty string for a glyph that has no part of that kind. The path that Of returns is the stored
 * one, so a caller must not change or dispose it.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Doravix.Engine;

/// <summary>
/// The outlines of the glyphs, written on a grid of 24 units: solid parts, then lines drawn with a round pen, then lines cut out.
/// </summary>
internal static class GlyphShapes
{
    /// <summary>
    /// Pen widths in grid units: Thick and Thin for the two line tables, Thin again for the cuts,
    /// Corner for the edge of the solids. Because of them the finished sign reaches a little past
    /// the coordinates written in the tables.
    /// </summary>
    private const float Thick = 4, Thin = 2.4f, Corner = 1.8f;
    /// <summary>
    /// Two threads that miss the same glyph may both run Build, but GetOrAdd keeps one result and
    /// returns it to both, so Build must depend on nothing but its argument.
    /// </summary>
    private static readonly ConcurrentDictionary<Glyph, SKPath> outlines = new();

    /// <summary>Centred on 0,0 and 24 units large.</summary>
    public static SKPath Of(Glyph glyph) => outlines.GetOrAdd(glyph, Build);

    private static SKPath Build(Glyph glyph)
    {
        // Three glyphs come from shape makers, the rest from Solid. Back and Close, for example,
        // have no solid part, and get their whole outline from the lines added below.
        SKPath shape = glyph switch
        {
            Glyph.Star => Shape.Star(12, 12.8f, 10, .54f, 5, 0),
            Glyph.Heart => Shape.Heart(12, 12.4f, 8.4f),
            Glyph.Gear => Gear(),
            _ => Shape.Svg(Solid(glyph)),
        };
        shape = shape.Plus(shape.Thick(Corner)); // a round pen around every solid softens its corners
        // Lines are added after the corner pen has gone round the solids; added earlier, they
        // would be widened by Corner as well.
        if (ThickLines(glyph) is { Length: > 0 } thick) shape = shape.Plus(Shape.Svg(thick).Thick(Thick));
        if (ThinLines(glyph) is { Length: > 0 } thin) shape = shape.Plus(Shape.Svg(thin).Thick(Thin));
        // Cuts follow all additions, since a line added later could fill them again.
        if (Cuts(glyph) is { Length: > 0 } cut) shape = shape.Minus(Shape.Svg(cut).Thick(Thin));
        // The hole is made here and not in Gear, because the corner pen would also run round its
        // edge and make it smaller.
        if (glyph == Glyph.Gear) shape = shape.Minus(Shape.Circle(12, 12, 3.2f));
        // The grid's middle, 12,12, goes to 0,0; the right eave of Home, at 21,11.2, ends up at
        // 9,-0.8.
        shape = shape.Move(-12, -12);
        _ = shape.Bounds; // worked out now, so that several threads may read the path
        return shape;
    }

    private static SKPath Gear()
    {
        SKPath all = Shape.Circle(12, 12, 6.6f);
        // The same upright tooth is turned about the hub's middle in steps of 45 degrees, from 0
        // to 315, and merged, so that the corner pen later meets one outline without inner edges.
        for (int i = 0; i < 8; i++) all = all.Plus(Shape.Box(12, 4.4f, 2.8f, 4, 0).Turn(i * 45, 12, 12));
        return all;
    }

    /// <summary>
    /// Closed outlines only: filling an open line would close it into an area, so open lines belong
    /// in the line tables. A full circle is written as two half arcs, because an arc that ends
    /// where it starts draws nothing: Timer goes from x 4.2 by 15.6 to 19.8 and back again. Sound
    /// and Mute share one speaker and differ only in ThinLines.
    /// </summary>
    private static string Solid(Glyph glyph) => glyph switch
    {
        Glyph.Home => "M12 3.5 L21 11.2 H18.6 V19.5 H5.4 V11.2 H3Z",
        Glyph.Play => "M8 5 L19 12 L8 19Z",
        Glyph.Pause => "M6.5 5.5h2.6v13H6.5Z M14.9 5.5h2.6v13H14.9Z",
        Glyph.Restart => "M18.9 3.6 V9.4 H13.1Z",
        Glyph.Undo => "M9.4 3.6 V12.8 L3.8 8.2Z",
        Glyph.Trophy => "M7 4.2 H17 V9.5 C17 13 15 15.2 12 15.2 C9 15.2 7 13 7 9.5Z M8.2 18.8 H15.8 V20 H8.2Z",
        Glyph.Crown => "M3.6 7.2 L8 11 L12 4.8 L16 11 L20.4 7.2 L18.8 15.6 H5.2Z M5.6 18.6 H18.4 V19.4 H5.6Z",
        Glyph.Lock => "M5.6 11.2 H18.4 V20 H5.6Z",
        Glyph.Cup => "M5 7 H16 V14 C16 17 14 18.6 10.5 18.6 C7 18.6 5 17 5 14Z",
        Glyph.Sound => "M3.6 9.4 H7 L12 5 V19 L7 14.6 H3.6Z",
        Glyph.Mute => "M3.6 9.4 H7 L12 5 V19 L7 14.6 H3.6Z",
        Glyph.Music => "M4.4 17.4 a2.6 2.2 0 1 0 5.2 0 a2.6 2.2 0 1 0 -5.2 0Z M14 15.4 a2.6 2.2 0 1 0 5.2 0 a2.6 2.2 0 1 0 -5.2 0Z",
        Glyph.Player => "M8 7.6 a4 4 0 1 0 8 0 a4 4 0 1 0 -8 0Z M4.6 20 C4.6 12.6 19.4 12.6 19.4 20Z",
        Glyph.Players =>
            "M4.6 8.4 a3.2 3.2 0 1 0 6.4 0 a3.2 3.2 0 1 0 -6.4 0Z M2.4 19 C2.4 12.4 13.2 12.4 13.2 19Z" +
            " M13.6 7.4 a2.8 2.8 0 1 0 5.6 0 a2.8 2.8 0 1 0 -5.6 0Z" +
            " M16.4 18.4 H21.6 C21.6 13.6 18.4 12.4 15 13.2 C16.2 14.8 16.6 16.4 16.4 18.4Z",
        Glyph.Bot => "M5 9 H19 V19.4 H5Z",
        Glyph.Shuffle => "M17.4 3.6 L21.8 7.2 L17.4 10.8Z M17.4 13.2 L21.8 16.8 L17.4 20.4Z",
        Glyph.Timer => "M4.2 13.4 a7.8 7.8 0 1 0 15.6 0 a7.8 7.8 0 1 0 -15.6 0Z",
        Glyph.Pad => "M7 6.6 H17 C21 6.6 22.6 17.8 19.6 18.2 C17.4 18.4 16.6 15 14.6 15 H9.4 C7.4 15 6.6 18.4 4.4 18.2 C1.4 17.8 3 6.6 7 6.6Z",
        Glyph.Mouse => "M6.2 9 C6.2 1.6 17.8 1.6 17.8 9 V14.6 C17.8 22.4 6.2 22.4 6.2 14.6Z",
        Glyph.Bolt => "M13.6 3 L5 13.4 H11 L10 21 L19 10.4 H13Z",
        Glyph.Exit => "M17 7 L22 12 L17 17Z",
        Glyph.Bulb =>
            "M5.6 9.6 C5.6 1.2 18.4 1.2 18.4 9.6 C18.4 12.6 15.6 13.8 15.4 16.4 H8.6 C8.4 13.8 5.6 12.6 5.6 9.6Z" +
            " M9.2 19.4 H14.8 V20.6 H9.2Z",
        Glyph.Grid => "M4.4 4.4h5.4v5.4H4.4Z M14.2 4.4h5.4v5.4H14.2Z M4.4 14.2h5.4v5.4H4.4Z M14.2 14.2h5.4v5.4H14.2Z",
        Glyph.Flag => "M7 4.4 C10 2.6 13 6.4 18.6 4.2 V13 C13 15.2 10 11.4 7 13.2Z",
        Glyph.Swap => "M16.6 3.4 L21.4 7.6 L16.6 11.8Z M7.4 12.2 L2.6 16.4 L7.4 20.6Z",
        Glyph.Chat => "M4 5 H20 V16 H12 L7 20.4 V16 H4Z",
        _ => "",
    };

    private static string ThickLines(Glyph glyph) => glyph switch
    {
        Glyph.Back => "M14.8 5 L7.8 12 L14.8 19",
        Glyph.Restart => "M17.6 8.2 A7 7 0 1 0 19 12.6",
        Glyph.Undo => "M9 8.2 H14.2 A5.2 5.2 0 0 1 14.2 18.6 H8",
        Glyph.Close => "M6.2 6.2 L17.8 17.8 M17.8 6.2 L6.2 17.8",
        Glyph.Check => "M4.8 12.8 L9.8 17.8 L19.2 7",
        Glyph.Plus => "M12 5 V19 M5 12 H19",
        Glyph.Minus => "M5 12 H19",
        Glyph.Search => "M4.8 10.4 a5.6 5.6 0 1 0 11.2 0 a5.6 5.6 0 1 0 -11.2 0 M14.6 14.6 L19.6 19.6",
        Glyph.Info => "M12 11.6 V18.6 M12 5.6 V5.7",
        _ => "",
    };

    /// <summary>
    /// Globe has no solid part; its circle, equator and two curves are thin lines, so that it stays
    /// open between them.
    /// </summary>
    private static string ThinLines(Glyph glyph) => glyph switch
    {
        Glyph.Trophy => "M6.8 6.2 H4 C4 9.5 5 11 7.4 11.4 M17.2 6.2 H20 C20 9.5 19 11 16.6 11.4 M12 15 V19",
        Glyph.Lock => "M8.2 11 V8 A3.8 3.8 0 0 1 15.8 8 V11",
        Glyph.Cup => "M16.4 9.4 H18 C20.6 9.4 20.6 14 18 14 H16.2 M8.4 2.6 V4 M12.6 2.6 V4",
        Glyph.Sound => "M15.6 9 Q17.6 12 15.6 15 M18.6 6.2 Q22.4 12 18.6 17.8",
        Glyph.Mute => "M16 9.4 L21 14.6 M21 9.4 L16 14.6",
        Glyph.Music => "M9.4 17 V6.4 L19 4.4 V15 M9.4 8 L19 6",
        Glyph.Globe => "M3.4 12 a8.6 8.6 0 1 0 17.2 0 a8.6 8.6 0 1 0 -17.2 0 M4 12 H20 M12 3.6 Q6.4 12 12 20.4 M12 3.6 Q17.6 12 12 20.4",
        Glyph.Bot => "M12 8.6 V5 M2.6 13 V15.6 M21.4 13 V15.6",
        Glyph.Shuffle =>
            "M3 7.2 H6.4 C11 7.2 11 16.8 15.6 16.8 H17.6 M3 16.8 H6.4 C8.2 16.8 9.2 15.4 10 13.8" +
            " M12 10.2 C12.8 8.6 13.8 7.2 15.6 7.2 H17.6",
        Glyph.Timer => "M10 2.8 H14 M19 5.6 L20 6.6",
        Glyph.Exit => "M12.6 4 H4.6 V20 H12.6 M10 12 H17.4",
        Glyph.Flag => "M6.4 4 V20.6",
        Glyph.Swap => "M4 7.6 H16.6 M20 16.4 H7.4",
        _ => "",
    };

    private static string Cuts(Glyph glyph) => glyph switch
    {
        Glyph.Home => "M12 19.8 V15.5",
        Glyph.Lock => "M12 14.8 V16.6",
        Glyph.Bot => "M9 13.6 V13.7 M15 13.6 V13.7",
        Glyph.Timer => "M12 13.4 V9.6 M12 13.4 H14.6",
        Glyph.Pad => "M8 9.2 V12.4 M6.4 10.8 H9.6 M15.8 10.8 V10.9",
        Glyph.Mouse => "M12 6.6 V9.4",
        Glyph.Chat => "M8.4 10.5 V10.6 M12 10.5 V10.6 M15.6 10.5 V10.6",
        _ => "",
    };
}

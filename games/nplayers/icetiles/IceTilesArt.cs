/*
 * Draws the ice, the penguins and the scenery as vector pictures. Tile draws one slab in one of
 * four states, and Tiles wraps it into the list that a slab steps through as it cracks. Skater
 * draws a penguin in a mood, and Look wraps that into a named picture. Both are extension methods
 * on ArtKit, so the tutorial can call them directly and shows the same art as the game; a change
 * to either shows in both places.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.BrokenTiles;

internal static class IceTilesArt
{
    private static readonly SKColor ice = Palette.Frost, deep = Palette.Plum.Shade(.42f), crack = Palette.Slate.Shade(.25f);

    // Every crack goes on where the one before it ended.
    private const string First = "M-47 -12 L-22 -4 L-8 -20 L10 -6 L4 12 M10 -6 L30 -16";
    /// <summary>
    /// Its strokes start at points of First, namely 4 12, -22 -4, 30 -16 and -8 -20, so a point
    /// moved there has to be moved here too. It is appended to First as text and therefore has to
    /// open with its own M.
    /// </summary>
    private const string Second = "M4 12 L-12 26 L-10 46 M4 12 L26 22 L47 16 M-22 -4 L-30 18 L-46 26 M30 -16 L28 -34 L40 -47 M-8 -20 L-14 -47";

    /// <summary>From whole to gone.</summary>
    public static IReadOnlyList<Picture> Tiles { get; } =
        [.. Enumerable.Range(0, 4).Select(state => new Picture($"icetiles/tile {state}", 100, 100, k => k.Tile(state), overhang: 12))];

    public static readonly Picture Chip = Picture.Figure("icetiles/chip", k => k.Fill(Shape.Poly(6, -40, -20, 30, -32, 44, 18, -14, 34), Palette.White), spins: true);
    public static readonly Picture Shadow = new("icetiles/shadow", 100, 100, k => k.Fill(Shape.Oval(0, 0, 40, 17), Palette.Ink.Alpha(.34f)));

    /// <summary>What the lantern lights, before the feet of whoever carries it.</summary>
    public static readonly Picture Light = new("icetiles/light", 200, 200, k => k.Glow(0, 0, 96, Palette.Sun.Tint(.2f), .75f));

    public static readonly Picture Floe = new("icetiles/floe", 190, 110, k =>
    {
        SKPath top = Shape.Poly(16, -88, -18, -50, -46, 34, -48, 86, -22, 74, 26, 10, 42, -72, 30);
        k.Fill(top.Move(0, 12), ice.Shade(.4f));
        k.Fill(top, ice.Tint(.2f));
    }, overhang: 16);

    public static readonly Picture Bank = new("icetiles/bank", 790, 1000, k =>
    {
        // The inner box is the 7 by 9 grid at 100 art units a cell, the size of one tile picture.
        // The outer one leaves a rim of 27 units on each side, so a grid of another size needs new
        // numbers here.
        SKPath outer = Shape.Box(0, 0, 754, 954, 52), inner = Shape.Box(0, 0, 700, 900, 14);
        k.Fill(Shape.Box(0, 14, 754, 954, 52), ice.Shade(.3f));
        k.Fill(outer, Palette.White);
        k.Fill(inner, Palette.Plum);
    }, overhang: 20);

    public static readonly Picture Iceberg = new("icetiles/iceberg", 100, 100, k => k.Berg());

    public static Picture Look(Player player, Mood mood) => Picture.Figure($"icetiles/penguin {player} {mood}", k => k.Skater(player, mood));

    public static void Tile(this ArtKit k, int state)
    {
        // The last state is a hole, dark water with a few scraps of ice at the edge. It returns
        // early because there is no slab left to shade or crack.
        if (state == 3)
        {
            k.Fill(Shape.Box(0, 1, 95, 95, 17), deep);
            k.Stroke(Shape.Svg("M-26 -14 Q-14 -22 -2 -14 T22 -14 M-14 12 Q-4 5 6 12 T28 12"), Palette.Lilac.Alpha(.35f), 3.5f);
            k.Fill(Shape.Poly(3, -37, 25, -22, 20, -18, 33, -32, 36).Plus(Shape.Poly(3, 22, -34, 34, -36, 33, -24)), ice.Shade(.12f));
            return;
        }
        // The top darkens from state to state, so the wear can be told by tone as well as by the
        // lines.
        SKColor top = state switch { 0 => ice.Tint(.3f), 1 => ice, _ => ice.Shade(.16f) };
        k.Fill(Shape.Box(0, 3, 96, 94, 17), ice.Shade(.45f));
        k.Fill(Shape.Box(0, -3, 96, 88, 17), top);
        if (state == 0)
        {
            k.Stroke(Shape.Svg("M-30 -18 L-14 -34 M-32 0 L2 -34"), Palette.White.Alpha(.9f), 6);
            return;
        }
        SKPath slab = Shape.Box(0, -3, 96, 88, 17);
        // Clipped to the slab's top, since the cracks run out to its edge and their thick strokes
        // would spill over it.
        k.Inside(slab, () =>
        {
            SKPath lines = Shape.Svg(state == 1 ? First : First + Second);
            // The white copy lies 3 units lower and is drawn first, so that it peeps out under the
            // dark line like a lit edge. State 1 has First alone at width 4, state 2 both sets and
            // thicker.
            k.Stroke(lines.Move(0, 3), Palette.White.Alpha(.9f), state == 1 ? 4 : 6);
            k.Stroke(lines, crack, state == 1 ? 4 : 7);
        });
    }

    /// <summary>Red wears a bobble hat, blue has warm ears.</summary>
    public static void Skater(this ArtKit k, Player player, Mood mood)
    {
        SKColor team = player.ToColor();
        k.At(0, 7, 86, () =>
        {
            k.Penguin(team, mood, cheers: mood is Mood.Joy or Mood.Shocked);
            if (player == Player.RED)
            {
                k.Body(Shape.Twin(0, -56, 14, -54, 24, -42, 27, -31, 0, -34), team);
                k.Body(Shape.Limb(9, -25, -31, 0, -35, 25, -31), Palette.Cream, 2);
                k.Body(Shape.Circle(0, -57, 8), Palette.Cream, 2);
                return;
            }
            k.Body(Shape.Svg("M-28 -22 Q-28 -54 0 -54 Q28 -54 28 -22").Thick(6), Palette.Cream, 1);
            foreach (int side in new[] { -1, 1 }) k.Body(Shape.Oval(side * 29, -20, 9, 12), team, 3);
        });
        // These are the same two moods that make the penguin cheer above, and they leave out the
        // hand lantern. Change both tests together.
        if (mood is Mood.Joy or Mood.Shocked) return;
        k.Stroke(Shape.Svg("M36 18 Q40 8 44 18"), Palette.Coal, 3);
        k.Body(Shape.Box(40, 29, 17, 22, 5), Palette.Sun, 2);
        k.Fill(Shape.Oval(40, 29, 4, 7), Palette.White);
    }

    private static void Berg(this ArtKit k)
    {
        k.Fill(Shape.Oval(0, 36, 48, 11), deep.Alpha(.6f));
        k.Fill(Shape.Poly(5, -44, 36, -30, -10, -12, -18, 4, -44, 22, -8, 42, 36), ice.Shade(.3f));
        k.Fill(Shape.Poly(5, -44, 34, -30, -10, -12, -18, 4, -44, 8, -4, -6, 12, -2, 34), ice.Tint(.15f));
    }
}

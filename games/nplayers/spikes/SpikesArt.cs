/*
 * Draws the pictures for the spikes match: static fields for those that come in one form,
 * functions for those that vary by player, side, mood or number. Each picture pairs a name with a
 * drawing function on an ArtKit, and the extension methods hold the larger shapes that these
 * functions call. Coordinates run from the middle of the canvas with y pointing down, so a nose at
 * -43 is at the top. Parts are painted in the order of the calls, later ones over earlier ones.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.SpikeAttacks;

internal static class SpikesArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 100;
    private static readonly SKColor[] papers = [Palette.Grape, Palette.Orange, Palette.Aqua, Palette.Pink];
    private static readonly SKColor hedge = Palette.Felt.Mix(Palette.Meadow, .25f);

    public static readonly Picture Shadow = new("spikes/shadow", 100, 100, k => k.Fill(Shape.Oval(0, 0, 38, 38), Palette.Ink.Alpha(.28f)));
    public static readonly Picture Tine = new("spikes/tine", 100, 100, k => k.Figure(0, 0, 100, k.Prong, spins: true, line: .75f), overhang: 4);
    public static readonly Picture Lamp = Picture.Figure("spikes/lamp", k => k.Lantern(isLit: false));
    /// <summary>
    /// Glow and lantern are both larger than the 100-unit canvas, so the overhang has to leave them
    /// room.
    /// </summary>
    public static readonly Picture LitLamp = new("spikes/lit lamp", 100, 100, k =>
    {
        k.Glow(0, 0, 120, Palette.Sun, .9f);
        k.Figure(0, 0, 116, () => k.Lantern(isLit: true));
    }, overhang: 80);

    /// <summary>Falls on the lawn where a fork is about to come out.</summary>
    public static readonly Picture Warning = new("spikes/warning", 1020, 130, k =>
    {
        // Seven arrowheads, 145 apart: the outermost middles lie at -435 and 435, and with 50 to
        // either side they reach 485, inside the half width of 510.
        for (int i = -3; i <= 3; i++) k.Fill(Shape.Poly(8, i * 145 - 50, 60, i * 145, -50, i * 145 + 50, 60), Palette.Sun.Tint(.25f).Alpha(.75f));
    });
    public static readonly Picture Crown = Picture.Figure("spikes/crown", k => k.Crown());
    public static readonly Picture Sweat = Picture.Figure(
        "spikes/sweat", k => k.Body(Shape.Svg("M0 -44 Q34 4 30 18 A30 30 0 0 1 -30 18 Q-34 4 0 -44Z"), Palette.Frost), spins: true);

    /// <summary>The hedge on one side. The lawn begins at its upper edge.</summary>
    public static readonly Picture Hedge = new("spikes/hedge", 1700, 800, k =>
    {
        // Dark bumps go behind the box and lighter ones in front, a little lower, which gives the
        // upper edge its depth. The highest point is -358 - 66 = -424, past the canvas edge at
        // -400, and needs the overhang of 30.
        for (int i = -4; i <= 4; i++) k.Fill(Shape.Circle(i * 113, -358, 66), hedge.Shade(.3f));
        k.Fill(Shape.Box(0, 20, 1700, 760, 0), hedge);
        for (int i = -5; i <= 5; i++) k.Fill(Shape.Circle(i * 113, -340, 62), hedge);
        // A fixed seed puts the 70 tufts in the same places each time the hedge is drawn.
        var random = new Random(5);
        for (int i = 0; i < 70; i++)
        {
            float x = random.Next(-830, 830), y = random.Next(-300, 390);
            k.Stroke(Shape.Svg($"M{x - 16} {y} Q{x} {y - 16} {x + 16} {y}"), hedge.Tint(.28f), 6);
        }
    }, overhang: 30);

    /// <summary>What there is to eat, and room for a plate on the left.</summary>
    public static readonly Picture Table = new("spikes/table", 1080, 300, k =>
    {
        // One outline serves three times: moved down by 16 as the shadow, then as the cloth, then
        // as the edge that clips the stripes.
        SKPath cloth = Shape.Box(0, 0, 1060, 280, 46);
        k.Fill(cloth.Move(0, 16), hedge.Shade(.35f));
        k.Fill(cloth, Palette.Cream);
        k.Inside(cloth, () =>
        {
            // Both sets of stripes are translucent, so the squares where they cross come out
            // stronger, as on a checked cloth. Those from -4 to 4 touch the cloth; the clip drops
            // the others.
            for (int i = -9; i <= 9; i++) k.Fill(Shape.Box(i * 120, 0, 60, 300, 0), Palette.Lilac.Alpha(.3f));
            for (int i = -1; i <= 1; i++) k.Fill(Shape.Box(0, i * 120, 1080, 60, 0), Palette.Lilac.Alpha(.3f));
        });
        k.Figure(-60, 6, 150, () => k.Donut(Palette.Pink));
        k.Figure(130, -4, 170, k.Pizza);
        k.Figure(330, 10, 170, k.Melon);
    }, overhang: 30);

    /// <summary>
    /// The remainder picks the paper and also goes into the name, so presents 0 and 4 share both.
    /// Numbers have to start from zero, since a negative remainder would fall outside the array.
    /// </summary>
    public static Picture Present(int number) => Picture.Figure($"spikes/present {number % papers.Length}", k => k.Present(papers[number % papers.Length]));
    /// <summary>
    /// The name holds both things the drawing depends on; without the mood, two different faces
    /// would go by one name.
    /// </summary>
    public static Picture Dog(Player player, Mood mood) => Picture.Figure($"spikes/dog {player} {mood}", k => k.BalloonDog(player, mood), spins: true);
    public static Picture Limp(Player player) => Picture.Figure($"spikes/limp {player}", k => k.LimpDog(player), spins: true);
    public static Picture Scrap(Player player) =>
        Picture.Figure($"spikes/scrap {player}", k => k.Fill(Shape.Blob(-40, -10, -6, -34, 36, -18, 22, 20, -18, 34), player.ToColor()), spins: true);

    /// <summary>A paper plate with the lives on it.</summary>
    public static Picture Plate(Giocatore side) => new($"spikes/plate {side}", 200, 200, k => k.Figure(0, 0, 200, () =>
    {
        k.Body(Shape.Circle(0, 0, 47), side.ToColor().Tint(.15f), 3);
        k.Body(Shape.Circle(0, -1, 37), Palette.Cream, 2);
    }), overhang: 30);

    /// <summary>Seen from above, nose up. Red's ears are round, blue's are long.</summary>
    public static void BalloonDog(this ArtKit k, Player player, Mood mood)
    {
        SKColor c = player.ToColor();
        k.Body(Shape.Limb(7, 0, 32, 4, 43), c, 2);
        k.Body(Shape.Circle(5, 46, 4), c.Shade(.15f), 1);
        // side flips both the place and the turn: an oval at 17 turned by -18 gets its mirror
        // image at -17 turned by 18.
        foreach (int side in new[] { -1, 1 })
        {
            k.Body(Shape.Oval(side * 17, 30, 10, 13).Turn(side * -18, side * 17, 30), c.Shade(.1f), gloss: .5f);
            k.Body(Shape.Oval(side * 18, 1, 10, 13).Turn(side * 18, side * 18, 1), c.Shade(.1f), gloss: .5f);
        }
        k.Body(Shape.Oval(0, 16, 14, 20), c, gloss: .75f);
        foreach (int side in new[] { -1, 1 })
            k.Body(player == Player.RED ? Shape.Circle(side * 19, -17, 10) : Shape.Oval(side * 23, -12, 7, 17).Turn(side * -24, side * 23, -12), c.Shade(.08f), gloss: .5f);
        // Comes after the body and the ears, so that it covers the places where they join.
        k.Body(Shape.Oval(0, -25, 18, 17), c, gloss: .6f);
        k.Body(Shape.Circle(0, -43, 6), Palette.Ink.Tint(.15f), 1.5f);
        k.Eyes(0, -27, 21, mood, 0, -.5f, c);
    }

    /// <summary>What is left of it for a while.</summary>
    public static void LimpDog(this ArtKit k, Player player)
    {
        SKColor c = player.ToColor();
        // A shade darker than the dog, but still made from the player's colour, so one can tell
        // whose skin it is.
        k.Body(Shape.Blob(-8, -34, 14, -36, 22, -14, 40, -2, 34, 14, 20, 14, 26, 36, 8, 40, -2, 24, -24, 38, -34, 24, -20, 8, -40, -4, -34, -18, -18, -16), c.Shade(.14f), 3);
        k.Stroke(Shape.Svg("M-16 4 Q-4 10 4 2 M6 20 Q14 16 20 20 M-24 22 Q-18 20 -14 14"), c.Shade(.4f), 3);
        k.Eyes(2, -18, 24, Mood.Dizzy, lid: c);
    }

    public static void Present(this ArtKit k, SKColor paper)
    {
        k.Body(Shape.Box(0, 8, 86, 76, 8), paper.Shade(.12f), 10);
        // The strip runs from -6 to 46, down to the foot of the box. Its upper end disappears
        // under the lid, which reaches from -35 to 15 and is drawn next.
        k.Fill(Shape.Box(0, 20, 16, 52, 0), Palette.Cream.Shade(.08f));
        k.Body(Shape.Box(0, -10, 94, 50, 9), paper, 4);
        foreach ((float x, float y) in new[] { (-30f, -22f), (30f, -22f), (-30f, 4f), (30f, 4f) }) k.Fill(Shape.Circle(x, y, 4.5f), paper.Tint(.4f));
        k.Fill(Shape.Box(0, -10, 16, 48, 0).Plus(Shape.Box(0, -10, 92, 13, 0)), Palette.Cream);
        foreach (int side in new[] { -1, 1 }) k.Body(Shape.Oval(side * 14, -16, 15, 9).Turn(side * -24, side * 14, -16), Palette.Cream, 2);
        k.Body(Shape.Circle(0, -12, 7), Palette.Cream.Shade(.06f), 2);
    }

    public static void Prong(this ArtKit k)
    {
        // The tip at -50 and the flat foot at 50 fill the whole 100 units, at a width of only 5.2.
        k.Body(Shape.Svg("M-2.6 50 V-43 Q-1.6 -50 0 -50 Q1.6 -50 2.6 -43 V50Z"), Palette.Steel.Tint(.2f), 0);
        k.Fill(Shape.Box(-.8f, 3, .9f, 90, .4f), Palette.White.Alpha(.85f));
    }

    public static void Lantern(this ArtKit k, bool isLit)
    {
        SKColor glass = isLit ? Palette.Sun.Tint(.25f) : Palette.Slate.Tint(.1f);
        k.Body(Shape.Box(0, -35, 26, 12, 4), Palette.Coal, 2);
        k.Body(Shape.Oval(0, 2, 36, 33), glass, gloss: .5f);
        // Two ovals as high as the glass, with half widths of 14 and 27, look like wires bent
        // round it.
        foreach (float x in new[] { 14f, 27 }) k.Stroke(Shape.Oval(0, 2, x, 33), glass.Shade(.3f), 2.5f);
        k.Body(Shape.Box(0, 38, 26, 10, 4), Palette.Coal, 2);
    }
}

/*
 * Draws the pictures of the sword game from simple shapes, with y growing downwards. Fixed
 * pictures are static fields, while those that depend on a side, a mood or an index are made by
 * methods. Blade, hilt and broken pieces are drawn in the same coordinates, so they fit together
 * when shown at one size and pivot. DrawBlade, Hilt and Jug extend ArtKit, so that the tutorial
 * can draw the same things within its own scenes.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Spade;

internal static class SwordsArt
{
    /// <summary>
    /// Has to agree with the cuts in Piece: four cuts bound three pieces, and an index of 3 would
    /// read past the array.
    /// </summary>
    public const int Shards = 3;
    private static readonly SKColor clay = Palette.Orange.Mix(Palette.Brown, .45f);

    public static readonly Picture Blade = Picture.Figure("swords/blade", k => k.DrawBlade(), spins: true);
    /// <summary>
    /// One outline runs round blade and hilt together, so a see-through shadow has no darker patch
    /// where the two overlap.
    /// </summary>
    public static readonly Picture Shadow = new("swords/shadow", 100, 100, k =>
        k.Fill(Shape.Poly(5, 0, -49, 12, -34, 12, 14, 26, 16, 26, 26, 6, 28, 6, 49, -6, 49, -6, 28, -26, 26, -26, 16, -12, 14, -12, -34), Palette.Ink));
    public static readonly Picture Shard = Picture.Figure("swords/shard", k => k.Body(Shape.Poly(3, -30, -34, 26, -42, 34, 30, 4, 44, -34, 24), clay, 5), spins: true);

    /// <summary>A straw shield.</summary>
    public static readonly Picture Sign = Picture.Figure("swords/sign", k =>
    {
        k.Body(Shape.Circle(0, 0, 47), Palette.Tan, 5);
        k.Stroke(Shape.Circle(0, 0, 39), Palette.Brown.Tint(.2f), 3);
        k.Fill(Shape.Circle(0, 0, 33), Palette.Cream);
    });

    /// <summary>The court's round pavement: a sun of flagstones, worn in places.</summary>
    public static readonly Picture Court = new("swords/court", 1000, 1000, k =>
    {
        SKColor joint = Palette.Clay.Shade(.1f);
        k.Fill(Shape.Circle(0, 8, 488), joint.Shade(.12f));
        k.Fill(Shape.Circle(0, 0, 488), joint);
        for (int ring = 0; ring < 3; ring++)
        {
            // The rings have 12, 18 and 24 stones and start at 150, 262 and 374. Each is 100 deep,
            // which leaves joints of 12 between them.
            int stones = 12 + ring * 6;
            float from = 150 + ring * 112, to = from + 100, half = 180f / stones;
            for (int i = 0; i < stones; i++)
            {
                // Turns 4 units along the inner edge into degrees, about 1.5 in the first ring, to
                // be taken off both ends of a stone.
                float gap = 4 / from * 180 / MathF.PI;
                // The outer arc runs backwards, so that the outline goes round the stone without
                // crossing itself.
                SKPath stone = Shape.Poly(9, [.. Arc(from, -half + gap, half - gap), .. Arc(to, half - gap, -half + gap)]);
                // The middle ring is shifted by half a stone, so its joints don't continue those
                // of the first. The tint follows a fixed pattern instead of chance: the first ring
                // goes .1, .31, .24, .17 and repeats.
                k.Fill(stone.Turn((i + ring * .5f) * 2 * half), Palette.Clay.Tint(.1f + (i * 7 + ring * 3) % 4 * .07f));
            }
        }
        k.Fill(Shape.Circle(0, 0, 142), Palette.Clay.Tint(.14f));
        k.Fill(Shape.Star(0, 0, 132, .62f, 12, 6), Palette.Clay.Mix(Palette.Sun, .35f).Tint(.2f));
        k.Fill(Shape.Circle(0, 0, 62), Palette.Clay.Tint(.14f));

        // Five points from one end to the other, both included, given as x and y in turn.
        static float[] Arc(float radius, float from, float to) => [.. Enumerable.Range(0, 5).SelectMany(i =>
        {
            (float sin, float cos) = MathF.SinCos((from + (to - from) * i / 4) * MathF.PI / 180);
            return new[] { cos * radius, sin * radius };
        })];
    });

    /// <summary>A chick that watches the fight from under a saucepan.</summary>
    public static Picture Guest(int index, Mood mood) => Picture.Figure($"swords/guest-{index}-{mood}", k =>
    {
        // There are four colours, so index has to be from 0 to 3.
        k.Chick(new[] { Palette.Lime, Palette.Pink, Palette.Cream, Palette.Aqua }[index], mood);
        k.Body(Shape.Limb(7, 24, -27, 50, -32), Palette.Coal, 2);
        k.Body(Shape.Twin(0, -48, 22, -46, 27, -38, 29, -23, 0, -19), Palette.Steel, 4);
        k.Fill(Shape.Limb(4, -16, -40, -8, -43), Palette.White.Alpha(.7f));
    });

    public static Picture Hilt(Giocatore side) => Picture.Figure($"swords/hilt-{side}", k => k.Hilt(side.ToColor()), spins: true);
    public static Picture Piece(int index) => Picture.Figure($"swords/piece-{index}", k => k.Body(Piece(index, Steel()), Palette.Steel, 4), spins: true);
    public static Picture Jug(Giocatore side, Mood mood) => Picture.Figure($"swords/jug-{side}-{mood}", k => k.Jug(side.ToColor(), mood));

    /// <summary>Both parts share one box: the hilt fills its lower half, the blade its upper one.</summary>
    public static void DrawBlade(this ArtKit k)
    {
        k.Body(Steel(), Palette.Steel, 4);
        k.Fill(Shape.Limb(4, 0, -32, 0, 12), Palette.White.Alpha(.8f));
    }

    public static void Hilt(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Box(0, 35, 11, 26, 4), Palette.Brown, 2);
        foreach (float y in new[] { 30f, 38 }) k.Fill(Shape.Box(0, y, 11, 3, 0), Palette.Brown.Shade(.35f));
        k.Body(Shape.Circle(0, 48, 8), Palette.Sun, 2);
        // The guard comes last, to cover the foot of the blade and the top of the grip.
        k.Body(Shape.Blob(-32, 10, -18, 13, 0, 8, 18, 13, 32, 10, 33, 22, 16, 27, 0, 28, -16, 27, -33, 22), team, 4);
    }

    public static void Jug(this ArtKit k, SKColor team, Mood mood)
    {
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Limb(7, s * 17, -34, s * 40, -30, s * 34, -6), clay.Shade(.08f), 2);
        SKPath belly = Shape.Twin(0, -32, 17, -31, 36, -6, 34, 22, 19, 46, 0, 47);
        k.Body(belly, clay);
        // The bands are wider than the jug and are cut to its outline, so they follow its curve.
        k.Fill(Shape.Box(0, 31, 90, 15, 0).Within(belly), team);
        k.Fill(Shape.Box(0, -23, 90, 7, 0).Within(belly), team);
        k.Body(Shape.Box(0, -37, 46, 13, 6), clay.Tint(.12f), 3);
        k.Face(0, -5, 27, mood, lid: clay);
    }

    private static SKPath Steel() => Shape.Poly(4, 0, -50, 11, -36, 11, 16, -11, 16, -11, -36);

    private static SKPath Piece(int index, SKPath blade)
    {
        // The outer cuts lie beyond the tip at -50 and the foot at 16, so only those at -30 and -6
        // go through steel.
        float[] cuts = [-60, -30, -6, 30];
        (float top, float bottom) = (cuts[index], cuts[index + 1]);
        // Top and bottom edges use the same zigzag of +5, -4 and +4, so neighbouring pieces fit
        // without a gap until they fly apart.
        return blade.Within(Shape.Poly(1, -20, top + 5, 0, top - 4, 20, top + 4, 20, bottom + 4, 0, bottom - 4, -20, bottom + 5));
    }
}

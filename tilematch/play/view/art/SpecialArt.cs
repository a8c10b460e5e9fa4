/*
 * Makes the pictures and faces of special tiles, add-ons and floor items, and chooses among them
 * by the state a caller passes in. They are created once in static fields, so the choosing methods
 * hand out shared pictures and draw nothing anew. Mark draws in the tile's own proportions, Cover
 * stretches a square drawing to the tile, and Picture.Figure serves the free-standing ones. Where
 * a picture depends on a count, the order of its array must match the index worked out by the
 * method that reads it.
 */
using SkiaSharp;

namespace Quillster.Mahjong.Game.View.Art;

/// <summary>The tiles that are more than a picture on a slab, and the markers that any tile may carry.</summary>
internal static class SpecialArt
{
    private const float W = TileArt.Width, H = TileArt.Height;
    /// <summary>
    /// One picture for each count from 0 to MAX_REMAINING, both included, hence the + 1. The index
    /// is the number of lamps still lit.
    /// </summary>
    private static readonly Picture[] lamps = [.. Enumerable.Range(0, LockTile.MAX_REMAINING + 1).Select(DrawLamps)];
    /// <summary>
    /// Two pictures for each count: the sleepy rock at the even index, the free one at the odd.
    /// Index 7 is drawn with 7 / 2 = 3 remaining and free, which is where Rock(3, true) looks: 3 *
    /// 2 + 1.
    /// </summary>
    private static readonly Picture[] rocks = [.. Enumerable.Range(0, (MultiBlockingTile.MAX_REMAINING + 1) * 2).Select(i => DrawRock(i / 2, i % 2 == 1))];
    /// <summary>
    /// Ordered by shut eyes: 0, 1 and 2 lids give the first three, and the last is for one that is
    /// not awake. Viral uses lids as the index without clamping it, so an awake one needs a value
    /// from 0 to 3.
    /// </summary>
    private static readonly Picture[] virals = [DrawViral("ready", 1), DrawViral("waking", .6f), DrawViral("drowsy", .3f), DrawViral("asleep", 0)];
    private static readonly Picture[] wrappings = [DrawWrapping(2, Palette.Aqua), DrawWrapping(3, Palette.Orange)];
    private static readonly Picture iceLeft = Cover("ice left", k => Icons.IceCap(k, -1)), iceRight = Cover("ice right", k => Icons.IceCap(k, 1));
    private static readonly Picture fog = Picture.Figure("mahjong/fog", Icons.Fog), fogAwake = Picture.Figure("mahjong/fog awake", k =>
    {
        // The same cloud as the plain fog, with the star drawn afterwards so that it lies on top.
        Icons.Fog(k);
        k.Icon(Glyph.Star, 30, -26, 40, Palette.Lime);
    });
    private static readonly Picture plus = DrawBadge("plus", Palette.Green, Glyph.Plus), minus = DrawBadge("minus", Palette.Pink, Glyph.Minus);
    private static readonly Picture single = DrawSingle(false), singleFree = DrawSingle(true);
    private static readonly Picture star = DrawFloorStar(false), starAwake = DrawFloorStar(true), sleeper = DrawSleeper(false), sleeperAwake = DrawSleeper(true);
    private static readonly TileFaces changerUp = Faces("changer up", Palette.Mint.Tint(.3f)), changerDown = Faces("changer down", Palette.Rose.Tint(.3f));
    private static readonly TileFaces multi2 = Faces("multi 2", Palette.Aqua.Tint(.55f)), multi3 = Faces("multi 3", Palette.Orange.Tint(.55f));

    public static readonly TileFaces
        KeyFaces = Faces("key", Palette.Sand.Tint(.25f)),
        SpawnFaces = Faces("spawn", Palette.Plum.Tint(.45f)),
        ViralFaces = Faces("viral", Palette.Lime.Tint(.62f), Palette.Green),
        SingleFaces = Faces("single", Palette.Frost),
        LockFaces = Faces("lock", Palette.Brown, Palette.Brown.Shade(.4f)),
        BoosterFaces = Faces("booster", Palette.Sun.Tint(.15f), Palette.Orange),
        EnclosedFaces = Faces("enclosed", Palette.Tan.Tint(.2f)),
        WildcardFaces = TileFaces.Of(TileArt.Slab("wildcard", Palette.Cream, Palette.Grape, DrawWildcard));

    public static readonly Picture
        Floor = new("mahjong/floor", W, H, k => k.Fill(Shape.Box(0, 0, W - 16, H - 16, 16), Palette.White.Alpha(.07f))),
        Bubble = new("mahjong/bubble", 100, 100, k =>
        {
            k.Fill(Shape.Circle(0, 0, 48), Palette.Frost.Alpha(.22f));
            k.Stroke(Shape.Circle(0, 0, 46), Palette.White.Alpha(.85f), 5);
            k.Fill(Shape.Oval(-18, -22, 12, 7).Turn(-30, -18, -22), Palette.White.Alpha(.9f));
        }),
        Key = Picture.Figure("mahjong/key", Icons.Key),
        Fence = Mark("fence", k =>
        {
            // The posts come first, so that the two rails run across them.
            foreach (float x in new[] { -36f, -12, 12, 36 }) k.Body(Shape.Box(x, 0, 15, 96, 7), Palette.Brown, 3);
            k.Body(Shape.Box(0, -22, 92, 12, 5), Palette.Brown, 3);
            k.Body(Shape.Box(0, 24, 92, 12, 5), Palette.Brown, 3);
        }),
        Glue = Picture.Figure("mahjong/glue", k => k.Body(Shape.Blob(0, -44, 30, 4, 0, 40, -30, 4), Palette.Sun, gloss: .8f)),
        Footprint = Picture.Figure("mahjong/footprint", k => k.Body(
            Shape.Oval(0, 18, 20, 24).Plus(Shape.Oval(-26, -14, 10, 14)).Plus(Shape.Oval(0, -28, 10, 15)).Plus(Shape.Oval(26, -14, 10, 14)), Palette.Orange)),
        Clock = Picture.Figure("mahjong/clock", k =>
        {
            k.Body(Shape.Circle(0, 0, 44), Palette.Aqua);
            k.Fill(Shape.Circle(0, 0, 32), Palette.White);
            k.Stroke(Shape.Svg("M0 -22 L0 0 L15 8"), Palette.Ink, 8);
        }),
        SlimeRim = Cover("slime rim", Icons.SlimeRim),
        Sparkle = new("mahjong/sparkle", 100, 100, k => k.Fill(Shape.Star(0, 0, 48, .3f, 4), Palette.White), 4),
        Reach = Mark("reach", k =>
        {
            // The box is 6 units smaller than the tile on each side. Half of the 6-wide line falls
            // outside the box, which leaves 3 units to the tile's edge.
            SKPath box = Shape.Box(0, 0, W - 12, H - 12, 15);
            k.Fill(box, Palette.Lime.Alpha(.3f));
            k.Stroke(box, Palette.Lime, 6);
        }),
        LockLid = Mark("lid", k => k.Body(Shape.Box(0, -34, 82, 30, 10), Palette.Brown.Shade(.35f), 4)),
        LockOpen = TileArt.Slab("lock open", Palette.Brown, Palette.Brown.Shade(.4f), k => k.Glow(0, 0, 52, Palette.Sun, 1)),
        ViralShot = DrawViral("ready", 1);

    public static TileFaces ChangerFaces(bool gives) => gives ? changerUp : changerDown;
    public static Picture ChangerBadge(bool gives) => gives ? plus : minus;
    /// <summary>
    /// Anything up to 2 takes the two-solve look and anything above it the three-solve look.
    /// Wrapping splits at the same point, so faces and ribbons agree in colour; change both
    /// together.
    /// </summary>
    public static TileFaces MultiFaces(int solves) => solves > 2 ? multi3 : multi2;
    public static Picture Wrapping(int solves) => wrappings[solves > 2 ? 1 : 0];
    public static Picture IceCap(bool isLeft) => isLeft ? iceLeft : iceRight;
    public static Picture Fog(bool isActivated) => isActivated ? fogAwake : fog;
    public static Picture Single(bool isFree) => isFree ? singleFree : single;
    /// <summary>
    /// The clamp keeps the index inside the array: a negative count shows no lamp lit, and one
    /// above the maximum shows them all.
    /// </summary>
    public static Picture LockLamps(int remaining) => lamps[Math.Clamp(remaining, 0, LockTile.MAX_REMAINING)];
    /// <summary>
    /// The count is clamped before it is doubled, so the free flag can still pick the odd neighbour
    /// without leaving the array.
    /// </summary>
    public static Picture Rock(int remaining, bool isFree) => rocks[Math.Clamp(remaining, 0, MultiBlockingTile.MAX_REMAINING) * 2 + (isFree ? 1 : 0)];

    /// <summary>Who lies on the floor for a goal: a star for the first, a sleeper for the second.</summary>
    public static Picture FloorItem(int goal, bool isAwake) => goal == 0 ? isAwake ? starAwake : star : isAwake ? sleeperAwake : sleeper;

    /// <param name="lids">How many of its eyes are shut.</param>
    public static Picture Viral(int lids, bool isAwake) => isAwake ? virals[lids] : virals[3];

    /// <summary>
    /// Without a back colour, Slab falls back to TileArt.Back.
    /// </summary>
    private static TileFaces Faces(string name, SKColor color, SKColor? back = null) => TileFaces.Of(TileArt.Slab(name, color, back));

    /// <summary>Something as large as a tile, with a contour of its own.</summary>
    private static Picture Mark(string name, Action<ArtKit> draw) => new($"mahjong/{name}", W, H, k => k.Figure(0, 0, 100, () => draw(k), line: 3), 14);

    /// <summary>Drawn for a square tile, and made to fit ours.</summary>
    private static Picture Cover(string name, Action<ArtKit> draw) => new($"mahjong/{name}", W, H, k =>
    {
        // Scaling comes before the figure so that it applies to everything drawn. With a tile of
        // 96 by 116 the factors are .94 and 1.14, so a drawing of 100 by 100 becomes 94 by 114 and
        // leaves one unit free on each side.
        k.Canvas.Scale((W - 2) / 100, (H - 2) / 100);
        k.Figure(0, 0, 100, () => draw(k), line: 2.6f, spins: true);
    }, 14);

    /// <summary>Ribbons round the edge, so that the picture stays in view.</summary>
    private static Picture DrawWrapping(int solves, SKColor color) => Mark($"wrapping {solves}", k =>
    {
        k.Body(Shape.Box(-37, 0, 12, H - 8, 4), color, 3);
        k.Body(Shape.Box(0, -45, W - 8, 12, 4), color, 3);
        // Two solves get ribbons on the left and top only; a third adds the right and bottom, so
        // the count can be told from the shape as well as the colour.
        if (solves > 2)
        {
            k.Body(Shape.Box(37, 0, 12, H - 8, 4), color, 3);
            k.Body(Shape.Box(0, 45, W - 8, 12, 4), color, 3);
        }
        // Both loops of the bow are joined into one shape before they are moved to the corner, so
        // they are drawn as a single body. The knot follows and covers the place where they meet.
        k.Body(Shape.Heart(0, -3, 15).Turn(70, 0, 12).Plus(Shape.Heart(0, -3, 15).Turn(-160, 0, 12)).Move(-36, -54), color.Tint(.25f), 3);
        k.Body(Shape.Circle(-37, -44, 8), color.Tint(.4f), 2);
    });

    private static Picture DrawViral(string name, float awake) => Picture.Figure($"mahjong/viral {name}", k => Icons.Slime(k, awake));

    private static Picture DrawBadge(string name, SKColor color, Glyph glyph) => new($"mahjong/badge {name}", 100, 100, k => k.Badge(0, 0, 46, color, glyph), 12);

    private static Picture DrawSingle(bool isFree) => Picture.Figure($"mahjong/single {isFree}", k =>
    {
        // The inner edge of the polygon zigzags between x = -6 and x = 10, which gives the heart
        // its broken side. The only eye, at x = -18, lies to the left of that cut.
        k.Body(Shape.Heart(0, 4, 40).Minus(Shape.Poly(2, 2, -60, 30, -60, 30, 60, 0, 60, 10, 30, -6, 14, 8, -8, -6, -24)), isFree ? Palette.Pink : Palette.Steel);
        k.Eye(-18, -4, 11, isFree ? Mood.Joy : Mood.Sad, side: -1, lid: Palette.Steel);
    });

    /// <summary>
    /// ChestLock is given the count the other way round: with all lamps lit it gets 0, with none
    /// lit it gets MAX_REMAINING.
    /// </summary>
    private static Picture DrawLamps(int lit) => Cover($"lamps {lit}", k => Icons.ChestLock(k, LockTile.MAX_REMAINING - lit));

    private static Picture DrawRock(int remaining, bool isFree) => Picture.Figure($"mahjong/rock {remaining} {isFree}", k =>
    {
        // The rock shrinks with every step down: r is 43 with 5 remaining and 30 with none. All
        // corners and the face are multiples of r, so they shrink along with it.
        float r = 30 + 2.6f * remaining;
        k.Body(Shape.Poly(10, -r * .7f, -r, r * .5f, -r * 1.05f, r * 1.05f, -r * .2f, r * .9f, r * .8f, -r * .3f, r, -r * 1.08f, r * .3f), Palette.Slate);
        k.Face(0, -4, r * .7f, isFree ? Mood.Shocked : Mood.Sleepy, lid: Palette.Slate);
        // At zero the number is left out.
        if (remaining > 0) k.Title(FormattableString.Invariant($"{remaining}"), 28, 30, 34);
    });

    private static Picture DrawFloorStar(bool isAwake) => Picture.Figure($"mahjong/floor star {isAwake}", k => Icons.FloorStar(k, isAwake));

    /// <summary>A young bird; asleep it wears a nightcap, which tells it from everybody who only blinks.</summary>
    private static Picture DrawSleeper(bool isAwake) => Picture.Figure($"mahjong/sleeper {isAwake}", k =>
    {
        k.Chick(Palette.Aqua, isAwake ? Mood.Joy : Mood.Sleepy);
        // The awake bird is finished here; what follows is the nightcap with its brim and bobble.
        if (isAwake) return;
        k.Body(Shape.Blob(-27, -20, -16, -42, 8, -50, 34, -40, 46, -16, 38, -16, 27, -28, 24, -20), Palette.Grape);
        k.Body(Shape.Limb(11, -27, -19, 0, -25, 27, -19), Palette.White, 2);
        k.Body(Shape.Circle(42, -10, 8), Palette.White, 2);
    });

    /// <summary>
    /// The box of 86 keeps the drawing inside the slab's top, which is 93 units wide.
    /// </summary>
    private static void DrawWildcard(ArtKit k) => k.Figure(0, 0, 86, () => Icons.Wildcard(k));
}

/*
 * Holds the pictures of the knife game: trunks, the faces laid over them, knives, score marks, the
 * drum and the light on the floor. Fixed pictures are static fields, while those that depend on a
 * side or mood come from methods that put it into the picture's name, so different drawings keep
 * different names. Trunk faces go through Face, apart from the wood, so a face can change without
 * another trunk picture.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.KnifeTrunk;

internal static class KnivesArt
{
    /// <summary>Part of the trunk's picture that the face takes.</summary>
    public const float FacePart = .62f;

    /// <summary>Bark and wood of one trunk after another.</summary>
    private static readonly (SKColor Bark, SKColor Wood)[] kinds =
        [(Palette.Brown, Palette.Tan), (Palette.Cream.Shade(.12f), Palette.Paper), (Palette.Brown.Shade(.35f), Palette.Orange.Mix(Palette.Tan, .5f))];
    /// <summary>
    /// Reads kinds while the class initializes, so it has to stay below that field. Each drawing
    /// keeps its own index, which DrawTrunk uses to find its colours.
    /// </summary>
    private static readonly Picture[] trunks = [.. kinds.Select((kind, i) => Picture.Figure($"knives/trunk-{i}", k => DrawTrunk(k, i), spins: true))];

    public static readonly Picture Tongue = Face("tongue", k =>
    {
        k.Eyes(0, -8, 40, Mood.Joy);
        k.Body(Shape.Limb(19, 3, 19, 4, 34), Palette.Pink.Mix(Palette.Red, .35f), 3);
        // The mouth comes after the tongue so that its line covers the tongue's root.
        k.Stroke(Shape.Svg("M-17 14 Q0 26 17 12"), Palette.Ink, 4.5f);
        k.Stroke(Shape.Svg("M3 24 V35"), Palette.Red.Shade(.4f), 2);
    });

    /// <summary>Has had enough.</summary>
    public static readonly Picture Beaten = Look(Mood.Dizzy);
    public static readonly Picture Stuck = Picture.Figure("knives/stuck", k => k.Body(Shape.Star(0, 0, 46), Palette.Sun));
    /// <summary>
    /// Both bars are joined into one shape first, so the cross gets a single contour without lines
    /// where they meet.
    /// </summary>
    public static readonly Picture Missed = Picture.Figure("knives/missed", k => k.Body(Shape.Limb(20, -26, -26, 26, 26).Plus(Shape.Limb(20, 26, -26, -26, 26)), Palette.Slate));

    /// <summary>A circus drum, whose skin shows the points.</summary>
    public static readonly Picture Drum = Picture.Figure("knives/drum", k =>
    {
        k.Body(Shape.Circle(0, 0, 48), Palette.Sun, 5);
        k.Body(Shape.Circle(0, -1, 39), Palette.Cream, 3);
    });

    /// <summary>The light of the ring on the tent's floor.</summary>
    public static readonly Picture Ring = new("knives/ring", 1000, 1000, k =>
    {
        // The two fills overlap: the rim shows 16 % yellow, the inner 400 units about 29 % (1 -
        // .84 × .84).
        k.Fill(Shape.Circle(0, 0, 500), Palette.Sun.Alpha(.16f));
        k.Fill(Shape.Circle(0, 0, 400), Palette.Sun.Alpha(.16f));
    });

    /// <summary>
    /// Starts over after the last kind: with three kinds, round 3 shows trunk 0 again. The round
    /// must not be negative.
    /// </summary>
    public static Picture Trunk(int round) => trunks[round % trunks.Length];
    public static Picture Look(Mood mood) => Face($"{mood}", k => k.Face(0, -5, 40, mood, lid: Palette.Tan));

    /// <summary>Stares at the knife that comes.</summary>
    public static Picture Fear(Giocatore thrower) => Face($"fear-{thrower}", k => k.Face(0, -5, 40, Mood.Shocked, lookY: 1.2f * thrower.ToForward()));

    /// <summary>Points up. Nobody's is green.</summary>
    public static Picture Knife(Giocatore? side) => Picture.Figure($"knives/knife-{side}", k => k.Knife(side?.ToColor() ?? Palette.Green.Shade(.2f)), spins: true);
    public static Picture Dot(Giocatore side) => Picture.Figure($"knives/dot-{side}", k => k.Body(Shape.Circle(0, 0, 36), side.ToColor()));

    public static void DrawTrunk(this ArtKit k, int kind)
    {
        (SKColor bark, SKColor wood) = kinds[kind];
        // The knots sit 45 from the middle, so the largest, with radius 8, reaches 53 and stands 6
        // out of the rim. They join the rim before it is drawn, so that one contour runs round
        // them all.
        SKPath rim = Shape.Circle(0, 0, 47);
        // Knots, so that one sees it turn.
        foreach ((float angle, float size) in new[] { (20f, 7f), (95f, 5f), (170f, 8f), (250f, 6f), (310f, 5f) })
            rim = rim.Plus(Shape.Circle(0, -45, size).Turn(angle));
        k.Body(rim, bark);
        // Notches in the bark, one about every 15 degrees. The remainder by 7 shifts each by 0 to
        // 6 degrees, as 17 for the second and 34 for the third, which looks irregular but comes
        // out the same at each drawing. They end at 41, just outside the wood's radius of 39.
        for (int i = 0; i < 24; i++) k.Fill(Shape.Limb(2.4f, 0, -46, 0, -41).Turn(i * 15 + i * 37 % 7), bark.Shade(.25f));
        k.Fill(Shape.Circle(0, 0, 39), wood);
        k.Stroke(Shape.Circle(0, 0, 35), wood.Shade(.16f), 1.6f);
        // Three cracks, wide near the edge of the wood and pointed towards the middle.
        foreach (float angle in new[] { 45f, 160, 285 }) k.Fill(Shape.Poly(1, -2.4f, -38, 2.4f, -38, 0, -24).Turn(angle), wood.Shade(.3f));
    }

    /// <summary>Lies on the wood without a contour of its own.</summary>
    private static Picture Face(string name, Action<ArtKit> draw) => new($"knives/face-{name}", 100, 100, draw, overhang: 10);
}

/*
 * Draws the money duel's pictures. Most are built once as static fields and reused; bags are made
 * for each pair of side and mood. The engine calls a picture's lambda with an ArtKit, on which
 * shapes are laid from back to front, so the order of calls decides what covers what. Positive y
 * lies lower on the picture: a safe's feet are at 52 and its eyes at -22. The safe itself is a
 * method on ArtKit, so the sprites here and the tutorial's cards share one drawing.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Rubasoldi;

internal static class MoneyArt
{
    public static readonly Picture Coin = Picture.Figure("money/coin", k => k.Coin());
    public static readonly Picture Note = Standing("note", Mood.Happy);
    public static readonly Picture Scream = Standing("scream", Mood.Shocked);
    public static readonly Picture LowerHalf = Standing("lower half", Mood.Sad, -1);
    public static readonly Picture UpperHalf = Standing("upper half", Mood.Sad, 1);

    /// <summary>Both ends of a string are white, to be coloured.</summary>
    public static readonly Picture Hook = Picture.Figure("money/hook", k =>
    {
        // Shaft and claws are one path. Its shaft ends at y 44, and the white eye for the string
        // is laid over that end at y 36.
        SKPath claw = Shape.Svg("M0 44 V4 M-34 -14 Q-32 14 0 8 Q32 14 34 -14");
        k.Body(claw.Thick(17), Palette.White, 3);
        k.Body(Shape.Circle(0, 36, 11), Palette.White, 2);
    }, spins: true);
    public static readonly Picture Ring = Picture.Figure("money/ring", k => k.Body(Shape.Ring(0, 0, 45, 23), Palette.White, 4), spins: true);

    /// <summary>A plate for the points.</summary>
    public static readonly Picture Plate = Picture.Figure("money/plate", k =>
    {
        k.Body(Shape.Circle(0, 0, 48), Palette.Steel, 7);
        // Twelve marks, one every 30 degrees, so the fourth (i = 3) stands at 90. Each covers 34.5
        // to 43.5 from the middle, between the cream disc and the rim.
        for (int i = 0; i < 12; i++) k.Fill(Shape.Box(0, -39, 4, 9, 2).Turn(i * 30), Palette.Steel.Shade(.45f));
        k.Fill(Shape.Circle(0, -2, 32), Palette.Cream);
    });

    /// <summary>The bank's counter: a green mat with brass corners between two safes.</summary>
    public static readonly Picture Counter = new("money/counter", 1040, 1420, k =>
    {
        // The shadow has the size of the counter and lies 14 lower, so only a strip of it shows.
        // The overhang of 30 leaves room for that strip.
        k.Fill(Shape.Box(0, 14, 1040, 1420, 70), Palette.Ink.Alpha(.2f));
        k.Fill(Shape.Box(0, 0, 1040, 1420, 70), Palette.Brown.Tint(.12f));
        k.Fill(Shape.Box(0, 0, 976, 1356, 46), Palette.Mint.Shade(.1f));
        // Half of this line's width of 6 falls inward on each side, which leaves 904 by 1284
        // inside: just the box that clips the loops below.
        k.Stroke(Shape.Box(0, 0, 910, 1290, 30), Palette.Mint.Tint(.25f), 6);
        // The mat is a note itself, with the fine loops that nobody can copy.
        k.Inside(Shape.Box(0, 0, 904, 1284, 28), () =>
        {
            Rosette(k, 0, 0, 330, 18);
            // These four are centred on the corners of the 910 by 1290 line, so the clip cuts away
            // what would run over the frame.
            foreach (int s in new[] { -1, 1 })
                foreach (int end in new[] { -1, 1 }) Rosette(k, s * 455, end * 645, 230, 12);
        });
        // Covers the heart of the middle rosette, so that the star stands on plain green. It has
        // to come after the loops.
        k.Fill(Shape.Circle(0, 0, 168), Palette.Mint.Shade(.1f));
        k.Stroke(Shape.Circle(0, 0, 168), Palette.Mint.Tint(.3f), 7);
        k.Icon(Glyph.Star, 0, 0, 220, Palette.Mint.Tint(.3f), false);
        foreach (int x in new[] { -1, 1 })
            foreach (int y in new[] { -1, 1 }) k.Fill(Shape.Circle(x * 482, y * 672, 15), Palette.Sun.Shade(.1f));
    }, overhang: 30);

    /// <summary>
    /// One picture for each side, in the order of the enum's values. SafeOf uses the side as an
    /// index, so these values must run from 0 without gaps.
    /// </summary>
    private static readonly Picture[] safes = [.. Enum.GetValues<Giocatore>()
        .Select(side => new Picture($"money/safe {side}", 220, 120, k => k.Figure(0, 0, 100, () => k.Safe(side), reach: 150), overhang: 40))];

    private static void Rosette(ArtKit k, float x, float y, float reach, int loops)
    {
        // Each loop's centre lies half the reach from the origin. It is turned before it is moved,
        // since it must swing round the origin and not round the counter's middle; 18 loops stand
        // 20 degrees apart.
        for (int i = 0; i < loops; i++)
            k.Stroke(Shape.Oval(0, -reach / 2, reach * .26f, reach / 2).Turn(i * 360f / loops).Move(x, y), Palette.Mint.Tint(.22f), 6);
    }

    /// <summary>A bag that hopes to be filled.</summary>
    public static Picture Bag(Giocatore side, Mood mood) => Picture.Figure($"money/bag {side}-{mood}", k =>
    {
        // The eyelids get the same colour, so that a closing eye looks like part of the bag.
        SKColor cloth = Palette.Tan.Tint(.15f);
        k.Body(Shape.Blob(-8, -30, -26, -46, 0, -42, 26, -46, 8, -30), cloth, 4);
        k.Body(Shape.Twin(0, -28, 18, -26, 44, 12, 38, 46, 0, 48), cloth, 7);
        // The band in the side's colour is laid last of the three, over the gap between neck (-30)
        // and body (-28).
        k.Body(Shape.Box(0, -27, 42, 10, 5), side.ToColor(), 3);
        k.Face(0, 8, 32, mood, lid: cloth);
    });

    /// <summary>
    /// Turned upright because Trascinabile stretches a note along y only, and its collider is
    /// taller than wide. A half of 0 leaves the note whole.
    /// </summary>
    private static Picture Standing(string name, Mood mood, int half = 0) => Picture.Figure($"money/{name}", k => k.Note(mood, half, 90), turn: -90);

    public static Picture SafeOf(Giocatore side) => safes[(int)side];

    /// <summary>Red's has a wheel for a hat, blue's a row of rivets. The eyes come on top.</summary>
    public static void Safe(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(s * 68, 52, 32, 14, 5), Palette.Coal, 2);
        k.Body(Shape.Box(0, 0, 206, 100, side == Giocatore.ROSSO ? 30 : 14), team, 8);
        k.Fill(Shape.Box(0, -2, 178, 78, side == Giocatore.ROSSO ? 20 : 8), team.Shade(.2f));
        // Rivets at 92 and bars at 95 sit on the rim, between the panel's edge at 89 and the
        // body's at 103.
        if (side == Giocatore.BLU)
            foreach (int x in new[] { -92, 92 })
                foreach (int y in new[] { -38, 0, 36 }) k.Fill(Shape.Circle(x, y, 4), team.Tint(.4f));
        else
            foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Box(s * 95, 0, 7, 40, 3), team.Tint(.3f));
        SKPath mouth = Shape.Box(0, 18, 132, 38, 17);
        k.Body(mouth, Palette.Ink, 0);
        // The mouth's own shape is the clip. It ends at y 37, so only the upper part of the tongue
        // shows.
        k.Inside(mouth, () =>
        {
            k.Fill(Shape.Oval(0, 42, 34, 14), Palette.Pink);
            // Seven teeth from -54 to 54, each 14 wide with a gap of 4. They are centred on the
            // mouth's upper edge, so the clip leaves their lower halves.
            for (int x = -54; x <= 54; x += 18) k.Fill(Shape.Box(x, -1, 14, 14, 4), Palette.Steel.Tint(.5f));
        });
    }

    /// <summary>
    /// For still pictures such as the tutorial's. On the counter the eyes are a component of their
    /// own, so the safes' sprites are drawn without them.
    /// </summary>
    public static void SafeWithEyes(this ArtKit k, Giocatore side, Mood mood)
    {
        k.Safe(side);
        k.Eyes(0, -22, 44, mood, 0, 0, side.ToColor().Shade(.2f));
    }
}

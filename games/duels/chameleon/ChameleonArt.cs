/*
 * Paints the chameleons, the dragonfly and their surroundings from shapes in code. Pictures pair a
 * name with a drawing callback, and ChameleonBody and ChameleonHead serve both the single pictures
 * and Chameleon, which puts the two together for a card. The side chooses colour and markings, the
 * mouth chooses the face. Up the screen is negative y, loops over -1 and 1 mirror a part to left
 * and right, and whatever is drawn later covers what came before.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Camaleonti;

/// <summary>Seen from above: a chameleon looks up the screen from its branch. Red has spots and a crest, blue has stripes and three horns.</summary>
internal static class ChameleonArt
{
    public static readonly Picture Iris = Picture.Figure("chameleon/iris", k => k.Body(Shape.Circle(0, 0, 46), Palette.White, 6), spins: true);
    public static readonly Picture Pupil = new("chameleon/pupil", 100, 100, k =>
    {
        k.Fill(Shape.Circle(0, 0, 48), Palette.Ink);
        k.Fill(Shape.Circle(-14, -18, 14), Palette.White);
    });
    /// <summary>
    /// Tongue is initialised further down, and static initialisers run in the order of the text. It
    /// may be read only inside the callback; read directly here, it would still be the default
    /// colour.
    /// </summary>
    public static readonly Picture TongueTip = Picture.Figure("chameleon/tip", k => k.Body(Shape.Circle(0, 0, 44), Tongue, 9, gloss: .7f), spins: true);

    /// <summary>A branch that reaches over the whole width, with room for more.</summary>
    public static readonly Picture Branch = new("chameleon/branch", 1500, 130, k =>
    {
        k.Body(Shape.Limb(70, -760, 16, -300, -14, 260, 18, 760, -8), Palette.Brown, 12);
        // The remainder keeps the sign of x and so staggers the lines of the bark: the four lie at
        // 0, -10, 10 and 10.
        foreach (int x in new[] { -520, -330, 310, 470 }) k.Stroke(Shape.Svg("M-36 0 Q0 -9 36 2").Move(x, x % 4 * 5), Palette.Brown.Shade(.35f), 6);
    }, overhang: 20);

    /// <summary>Leaves that hang into the view from the sides.</summary>
    public static readonly Picture Jungle = new("chameleon/jungle", 1080, 1920, k =>
    {
        // Each middle lies beyond the half width of 540, so only a part of each leaf reaches into
        // the view.
        foreach ((float x, float y, float turn, float size) in new[]
        {
            (-560f, -520f, 64f, 5.4f), (-600, -180, 96, 4.6f), (-570, 260, 78, 5.2f), (560, -700, -110, 5), (590, -250, -72, 4.8f), (570, 160, -100, 5.6f), (600, 520, -70, 4.4f),
        })
            Leaf(k, x, y, turn, size, Palette.Felt.Tint(.16f));
    });

    /// <summary>What a side's lives stand on.</summary>
    public static readonly Picture Plate = Picture.Figure("chameleon/plate", k =>
    {
        k.Body(LeafShape.Scale(1.05f), Palette.Lime.Tint(.6f), 4);
    }, turn: 58);

    /// <summary>
    /// Every look that can be asked for, made up front: each side with three moods and the wings up
    /// or down. The side colours only one part, as the other is yellow for both.
    /// </summary>
    private static readonly Dictionary<(Giocatore Side, Mood Mood, bool IsUp), Picture> dragonflies = (
        from side in Enum.GetValues<Giocatore>() from mood in new[] { Mood.Happy, Mood.Joy, Mood.Shocked } from isUp in new[] { false, true } select (side, mood, isUp))
        .ToDictionary(look => look, look => Picture.Figure($"chameleon/dragonfly-{look.side}-{look.mood}-{look.isUp}",
            k => k.Dragonfly(Palette.Sun, look.side.ToColor(), look.isUp ? 1 : 0, look.mood), spins: true));

    /// <summary>
    /// Shared by the tongue's tip and the open mouth, so that the two match.
    /// </summary>
    public static SKColor Tongue { get; } = Palette.Pink.Mix(Palette.Red, .2f);

    public static IEnumerable<Picture> Dragonflies => dragonflies.Values;

    /// <summary>
    /// Built anew at each read, so Plate and Leaf both start from the plain outline, upright and
    /// centred near the origin.
    /// </summary>
    private static SKPath LeafShape => Shape.Blob(0, -48, 26, -22, 30, 10, 14, 36, 0, 46, -14, 36, -30, 10, -26, -22);

    /// <summary>
    /// The name holds whatever changes the drawing, here the side and for the head the mouth as
    /// well. A new variation has to go into the name too, or two drawings would share one.
    /// </summary>
    public static Picture Body(Giocatore side) => Picture.Figure($"chameleon/body-{side}", k => k.ChameleonBody(side), spins: true);
    public static Picture Head(Giocatore side, Mouth mouth) => Picture.Figure($"chameleon/head-{side}-{mouth}", k => k.ChameleonHead(side, mouth), spins: true);

    /// <summary>
    /// Throws for a mood outside the three in the table, such as Mood.Angry.
    /// </summary>
    public static Picture Dragonfly(Giocatore side, Mood mood, bool isUp) => dragonflies[(side, mood, isUp)];

    /// <summary>
    /// Tail and legs come first, so that the torso covers where they join; the markings go on top
    /// of it.
    /// </summary>
    public static void ChameleonBody(this ArtKit k, Giocatore side)
    {
        SKColor c = side.ToColor();
        // The tail, which curls back on itself at its end.
        k.Body(Shape.Limb(10, 3, 30, 12, 48, 36, 48, 47, 34, 38, 20, 25, 24, 27, 35, 34, 34), c.Shade(.08f), 3);
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Limb(10, s * 10, -14, s * 32, -18, s * 36, -4), c.Shade(.1f), 2);
            k.Body(Shape.Limb(9, s * 41, -8, s * 36, 0, s * 41, 8).Plus(Shape.Limb(9, s * 30, -6, s * 34, 0, s * 30, 9)), c.Tint(.08f), 2);
            k.Body(Shape.Limb(10, s * 12, 20, s * 28, 22, s * 26, 6), c.Shade(.1f), 2);
        }
        SKPath torso = Shape.Twin(0, -42, 16, -34, 24, -6, 20, 18, 9, 36, 0, 40);
        k.Body(torso, c);
        // Red's spots lie wholly on the back, while blue's stripes run from -30 to 30, wider than
        // the torso, and are cut to its outline.
        if (side == Giocatore.ROSSO)
            foreach ((float x, float y, float r) in new[] { (-12f, -14f, 5f), (12f, -8f, 6f), (-11f, 8f, 6f), (10f, 14f, 4.5f) })
                k.Fill(Shape.Circle(x, y, r), Palette.Sun.Mix(c, .25f));
        else
            foreach (float y in new[] { -22f, -6, 10, 25 }) k.Fill(Shape.Limb(5, -30, y + 8, 0, y, 30, y + 8).Within(torso), Palette.Aqua.Tint(.35f));
        // The ridge of the back: six triangles ten units apart, from a tip at y = -32 to one at
        // 18, all pointing towards the head.
        for (int i = 0; i < 6; i++) k.Fill(Shape.Poly(1.5f, -4, -24 + i * 10, 4, -24 + i * 10, 0, -32 + i * 10), c.Shade(.4f));
    }

    /// <summary>
    /// What sticks out of the head is drawn before the skull, which hides its roots; crest, cheeks,
    /// mouth and eyes follow on top.
    /// </summary>
    public static void ChameleonHead(this ArtKit k, Giocatore side, Mouth mouth)
    {
        SKColor c = side.ToColor();
        if (mouth == Mouth.Full)
        {
            // Its guest leaves by the tail and does not want to.
            foreach (int s in new[] { -1, 1 })
            {
                // Mirrored pairs of wings, spread by 66 and 34 degrees about a point inside the
                // mouth.
                k.Body(Shape.Oval(0, -30, 9, 28).Turn(s * 66, 0, -22).Move(s * 10, -10), Palette.Frost, gloss: .8f);
                k.Body(Shape.Oval(0, -30, 9, 28).Turn(s * 34, 0, -22).Move(s * 8, -16), Palette.Frost.Tint(.3f), gloss: .8f);
            }
            // The tail has the other side's colour, since the dragonfly that was caught belongs to
            // the opponent.
            k.Body(Shape.Limb(9, 0, -30, 4, -66), side.Inverso().ToColor(), 1);
            k.Body(Shape.Box(2, -55, 17, 11, 4), Palette.Sun, 2);
        }
        // The outer horns lean outwards: from x = 12 at the root to 15 at the tip. The middle one
        // stays upright.
        if (side == Giocatore.BLU)
            foreach ((float x, float top) in new[] { (-12f, -45f), (0f, -53f), (12f, -45f) }) k.Body(Shape.Limb(7, x, -28, x * 1.25f, top), Palette.Cream, 1);
        k.Body(Shape.Twin(0, -42, 15, -37, 26, -18, 29, 6, 18, 30, 7, 47, 0, 49), c);
        // Four plates down the neck, at y = 10 to 40, shrinking in half-width from 8 to 4.4 and
        // turning from yellow towards orange.
        if (side == Giocatore.ROSSO)
            for (int i = 0; i < 4; i++) k.Body(Shape.Oval(0, 10 + i * 10, 8 - i * 1.2f, 7), Palette.Sun.Mix(Palette.Orange, i * .25f), 2);
        if (mouth == Mouth.Full)
            foreach (int s in new[] { -1, 1 })
            {
                k.Body(Shape.Circle(s * 20, -20, 18), c.Tint(.08f), 4);
                k.Fill(Shape.Oval(s * 23, -22, 7, 5), Palette.Pink.Alpha(.8f));
            }
        // Only the open mouth shows the tongue; a full one gets the same closed line as a mouth at
        // rest, between its cheeks.
        if (mouth == Mouth.Open)
        {
            k.Fill(Shape.Oval(0, -32, 13, 10), Palette.Ink);
            k.Fill(Shape.Oval(0, -33, 8, 7), Tongue);
        }
        else k.Stroke(Shape.Svg("M-21 -14 Q-16 -34 0 -36 Q16 -34 21 -14"), c.Shade(.55f), 3);
        foreach (int s in new[] { -1, 1 })
        {
            k.Fill(Shape.Circle(s * 5, -28, 1.8f), c.Shade(.6f));
            // Only the socket. The eye itself is left out, so that it can be laid over the head
            // and look around; Chameleon adds a fixed one.
            k.Body(Shape.Circle(s * 25, 0, 19), c.Tint(.1f), 4);
        }
    }

    /// <summary>All of it, for a card: with eyes that look somewhere.</summary>
    public static void Chameleon(this ArtKit k, Giocatore side, Mouth mouth, float lookX, float lookY)
    {
        // Body before head, so that the head overlaps the shoulders.
        k.At(0, 26, 78, () => k.ChameleonBody(side));
        k.At(0, -14, 66, () =>
        {
            k.ChameleonHead(side, mouth);
            foreach (int s in new[] { -1, 1 })
            {
                k.Body(Shape.Circle(s * 25, 0, 14), Palette.White, 2);
                // The look is a direction of length 1 at most: the pupil then reaches 6 + 7 = 13
                // from the middle and stays within the white's 14. With 1 on both axes it would
                // stick out.
                k.Fill(Shape.Circle(s * 25 + lookX * 6, lookY * 6, 7), Palette.Ink);
            }
        });
    }

    /// <summary>
    /// Shape and vein go through the same scale, turn and move, in that order, so the leaf turns
    /// about its own middle and is then put in place. The vein's width grows with the leaf: 15 at
    /// size 5.
    /// </summary>
    private static void Leaf(ArtKit k, float x, float y, float turn, float size, SKColor color)
    {
        k.Fill(LeafShape.Scale(size).Turn(turn).Move(x, y), color);
        k.Stroke(Shape.Svg("M0 -40 V44").Scale(size).Turn(turn).Move(x, y), Palette.Felt, size * 3);
    }
}

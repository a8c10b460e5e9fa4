/*
 * Draws the pictures of the dance floor in code. The Picture members wrap ArtKit drawings under a
 * name, and DiscoTemplate shows them. The drawing methods are extensions on ArtKit, so
 * DiscoTutorial can paint the same figures without a Picture. Figures are drawn around 0, 0 and
 * get their size from whoever shows them, while the stage and the lights are drawn to scale with
 * Unit. What is painted later covers what came before.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.DiscoDance;

internal static class DiscoArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 100;

    /// <summary>Of the middles of the two lanes.</summary>
    public const float LanePlace = 3.45f;
    /// <summary>
    /// FloorWidth is four tiles of 115. Length is 20 world units, the height of the field in
    /// DiscoTemplate.
    /// </summary>
    private const float LaneWidth = 160, FloorWidth = 460, Tile = 115, Length = 2000;
    private static readonly SKColor[] lights = [Palette.Pink, Palette.Aqua, Palette.Grape];

    public static readonly Picture Stage = new("disco/stage", 1125, Length, k =>
    {
        k.Fill(Shape.Box(0, 0, FloorWidth, Length + 100, 0), Palette.Ink.Mix(Palette.Night, .3f));
        foreach (int side in new[] { -1, 1 })
        {
            // With side -1 the lane's middle is at -345, just where DiscoTemplate puts the left
            // speaker at -3.45. Its two edge lines then lie 80 to either side, at -425 and -265.
            float x = side * LanePlace * Unit;
            k.Fill(Shape.Box(x, 0, LaneWidth, Length + 100, 0), Palette.Ink);
            foreach (int edge in new[] { -1, 1 }) k.Fill(Shape.Box(x + edge * LaneWidth / 2, 0, 7, Length + 100, 0), Palette.Plum.Tint(.2f));
        }
    }, overhang: 60);

    public static readonly Picture Speaker = Picture.Figure("disco/speaker", k => k.DrawSpeaker());
    public static readonly Picture Cone = Picture.Figure("disco/cone", k => k.DrawCone(), spins: true);
    public static readonly Picture Ball = Picture.Figure("disco/ball", MirrorBall);
    public static readonly Picture Tomato = Picture.Figure("disco/tomato", k => k.GreenTomato(), spins: true);
    public static readonly Picture Splat = Picture.Figure("disco/splat", k => k.DrawSplat());

    /// <summary>What the points stand on.</summary>
    public static readonly Picture Record = Picture.Figure("disco/record", k =>
    {
        k.Body(Shape.Circle(0, 0, 48), Palette.Coal.Shade(.45f), 3);
        foreach (int r in new[] { 44, 40 }) k.Stroke(Shape.Circle(0, 0, r), Palette.Coal, 1.5f);
        k.Body(Shape.Circle(0, 0, 36), Palette.Cream, 2);
    });

    /// <summary>Every other tile of the dance floor.</summary>
    public static Picture Lights(bool odd) => new($"disco/lights-{odd}", FloorWidth, Length, k =>
    {
        // 460 / 115 gives 4 columns. 2000 / 115 is 17.4, cut to 17, and the extra row makes 18, or
        // 2070 units, so the tiles leave no gap at the ends.
        int columns = (int)(FloorWidth / Tile), rows = (int)(Length / Tile) + 1;
        // Tiles are centred on the middle: column 0 lies at -1.5 * 115 = -172.5. Only one parity
        // of row plus column is painted, so the odd and the even picture fill each other's gaps
        // and the controller can fade one against the other. Each square is 12 smaller than its
        // cell, which leaves a dark joint.
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
                if ((row + column) % 2 == (odd ? 1 : 0))
                    k.Fill(Shape.Box((column - (columns - 1) / 2f) * Tile, (row - (rows - 1) / 2f) * Tile, Tile - 12, Tile - 12, 16),
                        lights[(row * 2 + column) % 3].Mix(Palette.Night, .3f));
    }, overhang: 80);

    /// <summary>
    /// The side is part of the name, because the same code draws a different picture for each.
    /// </summary>
    public static Picture Note(Giocatore side) => Picture.Figure($"disco/note-{side}", k => k.DiscoNote(side));
    public static Picture Pad(Giocatore side) => Picture.Figure($"disco/pad-{side}", k => k.DancePad(side));
    public static Picture Dancer(Giocatore side, Mood mood) => Picture.Figure($"disco/{side}-{mood}", k => k.Dancer(side, mood));

    public static void DiscoNote(this ArtKit k, Giocatore side)
    {
        k.Body(Shape.Circle(0, 0, 44), side.ToColor(), 7, .5f);
        // Stems, beam and heads are joined into one path and filled once.
        SKPath sign = Shape.Limb(7, -11, 15, -11, -20).Plus(Shape.Limb(7, 17, 9, 17, -26)).Plus(Shape.Limb(11, -11, -18, 17, -24))
            .Plus(Shape.Oval(-18, 16, 11, 8.5f)).Plus(Shape.Oval(10, 10, 11, 8.5f));
        k.Fill(sign, Palette.White);
    }

    public static void DancePad(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        // The discs shrink from 49 to 31 and must be painted in that order, or a larger one would
        // hide the rest.
        k.Body(Shape.Circle(0, 0, 49), Palette.Coal, 5);
        k.Body(Shape.Ring(0, 0, 43, 32), team, 2);
        k.Fill(Shape.Circle(0, 0, 31), team.Shade(.55f));
        k.Stroke(Shape.Circle(0, 0, 19), team.Mix(Palette.White, .35f), 3);
    }

    /// <summary>Points at the ceiling: red with an afro, blue with a crest.</summary>
    public static void Dancer(this ArtKit k, Giocatore side, Mood mood)
    {
        bool isRed = side == Giocatore.ROSSO;
        SKColor team = side.ToColor();
        // The hair goes under the body, so only what stands out around the head is seen. Red's
        // headband comes after Sumo, because it must lie on the brow.
        if (isRed) k.Body(Shape.Star(0, -31, 36, .86f, 13, 7), Palette.Coal, 4);
        else k.Body(Shape.Blob(-8, -36, -14, -62, 2, -56, 12, -66, 14, -54, 24, -56, 12, -34), Palette.Orange, 4);
        k.Sumo(team, mood, raisesArm: true);
        if (isRed) k.Body(Shape.Limb(6, -24, -29, 0, -34, 24, -29), team, 2);
        foreach ((float x, float y) in new[] { (-24f, 28f), (-12f, 26f), (0f, 29f), (12f, 26f), (24f, 28f), (0f, 38f) })
            k.Fill(Shape.Star(x, y, 4.4f, .4f, 4, 0), Palette.White);
    }

    public static void DrawSpeaker(this ArtKit k)
    {
        // The cone is left out, since it is a picture of its own that Altoparlante makes jump.
        k.Body(Shape.Box(0, 0, 92, 98, 14), Palette.Plum, 6);
        k.Fill(Shape.Circle(0, 0, 41), Palette.Ink);
        foreach (int x in new[] { -1, 1 })
            foreach (int y in new[] { -1, 1 }) k.Fill(Shape.Circle(x * 37, y * 40, 3.4f), Palette.Steel);
    }

    public static void GreenTomato(this ArtKit k)
    {
        SKColor skin = Palette.Lime.Shade(.1f);
        k.Body(Shape.Twin(0, -28, 26, -34, 46, -4, 38, 28, 16, 40, 0, 38), skin, 7, .6f);
        k.Body(Shape.Star(0, -24, 26, .32f, 5, 3), Palette.Green.Shade(.3f), 2);
    }

    public static void DrawSplat(this ArtKit k)
    {
        k.Body(Shape.Blob(0, -34, 12, -20, 34, -26, 26, -6, 46, 8, 24, 14, 22, 40, 8, 24, -12, 44, -16, 20, -42, 18, -26, 0, -38, -22, -14, -20), Palette.Lime, 4, .4f);
        foreach ((float x, float y) in new[] { (-8f, -4f), (9f, 2f), (-2f, 12f), (4f, -12f) }) k.Fill(Shape.Oval(x, y, 3, 4), Palette.Cream);
    }

    public static void DrawCone(this ArtKit k)
    {
        k.Body(Shape.Circle(0, 0, 47), Palette.Coal, 4);
        k.Body(Shape.Circle(0, 0, 36), Palette.Steel.Shade(.4f), 4);
        k.Ball(0, 0, 15, Palette.Sun, .5f);
    }

    private static void MirrorBall(ArtKit k)
    {
        SKPath ball = Shape.Circle(0, 0, 46);
        k.Ball(0, 0, 46, Palette.Steel, 0);
        // Facets near the rim reach over the circle, so they are clipped to it.
        k.Inside(ball, () =>
        {
            for (int row = -4; row <= 4; row++)
                for (int column = -4; column <= 4; column++)
                {
                    // The sines crowd the facets towards the rim, as on a round ball. Row 4 gives
                    // y = sin(1.44) * 46 = 45.6, still within 46, so the root never gets a
                    // negative number. The ball is only 6 to each side there, and the columns
                    // close up with it.
                    float y = MathF.Sin(row * .36f) * 46, x = MathF.Sin(column * .36f) * MathF.Sqrt(46 * 46 - y * y);
                    // A remainder can be negative in C#, so 7 is added and the remainder taken
                    // again: row -4 and column -4 give -32, then -4, then 3, which is pink.
                    int kind = ((row * 5 + column * 3) % 7 + 7) % 7;
                    k.Fill(Shape.Box(x, y, 15 * MathF.Cos(column * .3f), 14 * MathF.Cos(row * .3f), 2),
                        kind == 0 ? Palette.White : kind == 3 ? Palette.Pink : kind == 5 ? Palette.Aqua : Palette.Steel.Tint(.25f));
                }
        });
    }
}

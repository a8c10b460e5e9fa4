/*
 * Draws the pictures of the pirate duel in code, from shapes around a middle point, with y running
 * downwards. Fixed pictures are static fields; those that depend on side, crew member or mood come
 * from methods that put these values into the picture's name as well. The template turns them into
 * sprites, where Size is the world length of 100 art units.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Pirati;

internal static class PiratesArt
{
    /// <summary>Art units in one world unit, of what is as wide as the screen.</summary>
    public const float Unit = 96;
    /// <summary>
    /// The template sets the crew out around index 1, and Pirate dresses them by index, so another
    /// number needs changes in both.
    /// </summary>
    public const int Crew = 3;
    /// <summary>
    /// World units: the hull is 1036.8 by 201.6 art units, slightly longer than the 10.7 between
    /// the walls.
    /// </summary>
    private const float Length = 10.8f, Height = 2.1f;
    private static readonly SKColor skin = Palette.Hex(0xFFC59A);

    public static readonly Picture Ball = Picture.Figure("pirates/ball", k => k.Ball(0, 0, 46, Palette.Coal), spins: true);
    public static readonly Picture Cannon = Picture.Figure("pirates/cannon", DrawCannon, spins: true);
    public static readonly Picture Hat = Picture.Figure("pirates/hat", k =>
    {
        // The pale foam is drawn first, so that the hat floats on top of it.
        k.Fill(Shape.Oval(0, 26, 48, 12), Palette.White.Alpha(.5f));
        Tricorne(k, Palette.Coal, 0, 14, 1.5f);
    });
    public static readonly Picture Hole = Picture.Figure("pirates/hole", k =>
    {
        k.Body(Shape.Star(0, 0, 46, .68f, 7, 4), Palette.Tan, 5);
        // Smaller than the tan star and turned by 20 degrees, so that a ragged rim of broken wood
        // stays visible around the dark.
        k.Fill(Shape.Star(0, 0, 31, .7f, 7, 3).Turn(20), Palette.Ink);
    });
    public static readonly Picture Drop = Picture.Figure("pirates/drop", k => k.Body(Shape.Circle(0, 0, 42), Palette.Frost, 8), spins: true);
    public static readonly Picture Bubble = new("pirates/bubble", 100, 100, k =>
    {
        k.Fill(Shape.Circle(0, 0, 46), Palette.White.Alpha(.35f));
        k.Stroke(Shape.Circle(0, 0, 42), Palette.White, 7);
    });

    /// <summary>A plank with the name of the ship, which is a number.</summary>
    public static readonly Picture Sign = Picture.Figure("pirates/sign", k =>
    {
        k.Body(Shape.Box(0, 0, 92, 58, 12), Palette.Brown.Tint(.1f), 4);
        k.Fill(Shape.Box(0, -1, 80, 46, 8), Palette.Cream);
    });

    /// <summary>Rocks that keep the balls in.</summary>
    public static readonly Picture Rocks = new("pirates/rocks", 90, 1500, k =>
    {
        // Nine rocks from y -660 to 660. The remainder varies their radius without chance, between
        // 58 and 75: 58, 73, 66, 59 and so on. As that is more than half of the picture's width of
        // 90, the overhang is needed to keep their sides.
        for (int i = 0; i < 9; i++)
        {
            float y = -660 + i * 165, r = 58 + i * 37 % 22;
            k.Fill(Shape.Oval(8, y + 12, r + 14, r + 4), Palette.Lagoon.Tint(.3f));
            k.Fill(Shape.Blob(-r, y, -r * .3f, y - r, r * .7f, y - r * .7f, r, y + r * .2f, r * .3f, y + r * .8f, -r * .7f, y + r * .7f), Palette.Slate.Mix(Palette.Lagoon, .25f));
            k.Fill(Shape.Oval(r * .1f, y - r * .4f, r * .5f, r * .25f), Palette.Slate.Mix(Palette.Lagoon, .25f).Tint(.2f));
        }
    }, overhang: 60);

    public static Picture Lid(Giocatore side) => Picture.Figure($"pirates/lid-{side}", k => k.Lid(side.ToColor()), spins: true);
    public static Picture Octopus(Mood mood) => Picture.Figure($"pirates/octopus-{mood}", k => k.Octopus(Palette.Grape, mood));
    public static Picture Pirate(Giocatore side, int index, Mood mood) => Picture.Figure($"pirates/pirate-{side}-{index}-{mood}", k => k.Pirate(side.ToColor(), index, mood));

    /// <summary>Long enough to be hit everywhere.</summary>
    public static Picture Hull(Giocatore side) => new($"pirates/hull-{side}", Length * Unit, Height * Unit, k =>
    {
        // Half the picture's length and height, 518.4 and 100.8: the outline is built from the
        // edges inwards, so it follows Length and Height.
        const float Half = Length * Unit / 2, Low = Height * Unit / 2;
        SKColor team = side.ToColor();
        k.Figure(0, 0, 100, () =>
        {
            SKPath hull = Shape.Blob(-Half + 6, -Low + 4, -Half * .9f, -Low + 30, 0, -Low + 40, Half * .9f, -Low + 30, Half - 6, -Low + 4, Half - 26, Low * .45f, Half * .8f,
                Low - 6, 0, Low, -Half * .8f, Low - 6, -Half + 26, Low * .45f);
            k.Body(hull, Palette.Brown, 8);
            // Wider than the hull on purpose; Within cuts the team's band to the outline.
            k.Fill(Shape.Box(0, -6, Half * 2.2f, 66, 0).Within(hull), team);
            for (int i = -2; i <= 2; i++) k.Fill(Shape.Box(i * 30, 62, Half * 1.5f, 4, 2).Within(hull), Palette.Brown.Shade(.3f));
            // Portholes at -1, 0 and 1 are left out because the score sign hangs in the middle. It
            // is 2 world units, or 192 art units, across, so a porthole at 108 would be partly
            // covered.
            foreach (int i in new[] { -4, -3, -2, 2, 3, 4 })
            {
                k.Fill(Shape.Circle(i * 108, -4, 24), Palette.Sun);
                k.Fill(Shape.Circle(i * 108, -4, 16), Palette.Ink);
            }
        }, line: 5, reach: Half + 30);
    }, overhang: 40);

    /// <summary>
    /// The mouth is at the top, because a ball leaves along the muzzle's Up. At the template's size
    /// of 1.7 it ends about .75 above the middle, just short of the muzzle mark at .8.
    /// </summary>
    public static void DrawCannon(this ArtKit k)
    {
        k.Body(Shape.Twin(0, -42, 15, -42, 17, -20, 23, 14, 21, 34, 0, 40), Palette.Coal, 6, gloss: .2f);
        k.Body(Shape.Box(0, -38, 40, 13, 6), Palette.Sun, 3);
        k.Fill(Shape.Oval(0, -44, 12, 4), Palette.Ink);
    }

    /// <summary>A saucepan lid with its back to the ship.</summary>
    public static void Lid(this ArtKit k, SKColor team)
    {
        // The knob points up, towards the enemy of the lower ship; the template turns the upper
        // ship's lid by 180 degrees.
        k.Body(Shape.Box(0, -21, 16, 12, 5), Palette.Coal, 2);
        k.Body(Shape.Blob(-46, 4, -34, -10, 0, -17, 34, -10, 46, 4, 0, 8), team, 4);
        // The rim sets the visible width: 99 units at size 2.7 are 1.34 to each side, close to the
        // 1.3 that the lid blocks with.
        k.Body(Shape.Box(0, 5, 99, 9, 4), Palette.Steel, 2);
    }

    /// <summary>Head and shoulders, to stand behind a rail.</summary>
    public static void Pirate(this ArtKit k, SKColor team, int index, Mood mood)
    {
        // Index 1 wears a dark coat and the tricorne, the others a coat and headscarf in the
        // team's colour, and index 0 an eyepatch too.
        k.Body(Shape.Twin(0, 12, 22, 14, 32, 34, 32, 50, 0, 50), index == 1 ? Palette.Coal : team);
        k.Body(Shape.Circle(0, -4, 27), skin);
        k.Face(0, -2, 24, mood, lid: skin);
        if (index == 1) Tricorne(k, Palette.Coal, 0, -18, 1);
        else
        {
            k.Body(Shape.Twin(0, -34, 18, -30, 28, -12, 0, -16), team, 3);
            k.Body(Shape.Blob(24, -14, 40, -18, 44, -6, 30, -8), team.Shade(.1f), 2);
            if (index == 0) k.Fill(Shape.Circle(13, -2, 11), Palette.Ink);
        }
    }

    /// <summary>
    /// A size of 1 draws the numbers below as they are; the floating hat uses 1.5.
    /// </summary>
    private static void Tricorne(ArtKit k, SKColor felt, float x, float y, float size) => k.At(x, y, size * 100, () =>
    {
        k.Body(Shape.Blob(-38, -8, -20, -16, 0, -34, 20, -16, 38, -8, 30, 4, 0, 0, -30, 4), felt, 3);
        k.Stroke(Shape.Svg("M-31 2 Q0 -4 31 2"), Palette.Sun, 4);
        k.Fill(Shape.Circle(0, -14, 7), Palette.White);
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Circle(s * 3, -15, 1.8f), Palette.Ink);
    });
}

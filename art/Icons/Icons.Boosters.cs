/*
 * Draws the helper animals of the tile game, one public method each, and dresses them by level. A
 * helper paints its animal through ArtKit, puts its tools before or after it so that they lie
 * behind or in front, and then hands over to Wear, which adds scarf, hat, medal or crown. Later
 * calls cover earlier ones, so Wear has to stay last. Nothing is kept between calls: the level
 * comes in as an argument each time.
 */
using Doravix.Engine;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

/// <summary>The helpers of the tile game. With each level, from 0 to 4, they own one thing more: scarf, hat, medal, crown.</summary>
public static partial class Icons
{
    /// <summary>Clears a row.</summary>
    public static void HorizontalCrab(ArtKit k, int level)
    {
        k.Stroke(Shape.Svg("M-50 -8 H-40 M-52 10 H-42"), White, 6);
        k.At(4, 2, 90, () => k.Crab(Red, Mood.Joy), 8);
        // Wear is called outside the crab's At block, so its numbers are in the whole icon's
        // coordinates: move the crab from x 4 and this 4 has to move too.
        Wear(k, level, 4, -30, 22);
    }

    /// <summary>Clears a column.</summary>
    public static void VerticalFrog(ArtKit k, int level)
    {
        foreach (int s in sides) k.Body(Shape.Limb(11, s * 12, 12, s * 30, 26, s * 18, 36, s * 28, 47), Green.Shade(.1f), 2);
        k.At(0, -6, 82, () => k.Frog(mood: Mood.Joy));
        Wear(k, level, 0, -36, 18);
    }

    /// <summary>Pulls what fits.</summary>
    public static void MagnetOctopus(ArtKit k, int level)
    {
        k.At(0, -4, 86, () => k.Octopus(Grape, Mood.Cheeky));
        k.At(0, 32, 42, () => Magnet(k));
        Wear(k, level, 0, -42, 15);
    }

    /// <summary>Lets two tiles change places.</summary>
    public static void SwitchGhost(ArtKit k, int level)
    {
        k.At(0, -4, 84, () => k.Ghost());
        k.Icon(Glyph.Swap, 0, 20, 46, Aqua.Shade(.15f), false);
        Wear(k, level, 0, -40, 14);
    }

    /// <summary>Glues what is broken.</summary>
    public static void FixerBee(ArtKit k, int level)
    {
        k.At(-4, -6, 88, () => k.Bee());
        k.At(28, 27, 52, () => Glue(k), 14);
        Wear(k, level, -2, -26, 6);
    }

    /// <summary>Bites through ice and locks.</summary>
    public static void BreakerHippo(ArtKit k, int level)
    {
        k.At(0, 2, 92, () => k.Hippo(open: true));
        Wear(k, level, 0, -36, 30);
    }

    /// <summary>Lets it rain.</summary>
    public static void RainPenguin(ArtKit k, int level)
    {
        k.At(0, -19, 84, () => Umbrella(k));
        k.At(0, 14, 70, () => k.Penguin(Aqua, Mood.Joy, true));
        Wear(k, level, 0, -18, 24);
    }

    /// <summary>Leaves footprints: more moves.</summary>
    public static void MovesChick(ArtKit k, int level)
    {
        // Turn comes before Move because it swings the print round the origin, where its lines
        // meet; turned afterwards, the print would leave its place at (x, y).
        foreach ((int x, int y, int turn) in new[] { (-40, 40, 30), (-22, 28, 50) })
            k.Fill(Shape.Svg("M0 0 V-12 M0 0 L-8 -9 M0 0 L8 -9").Thick(5).Turn(turn).Move(x, y), Orange);
        k.At(7, -4, 86, () => k.Chick(mood: Mood.Joy));
        Wear(k, level, 7, -36, 12);
    }

    /// <summary>Stops the clock.</summary>
    public static void TimeSnail(ArtKit k, int level)
    {
        k.Snail(Aqua);
        k.Body(Shape.Circle(-8, 2, 24), White, 3);
        k.Stroke(Shape.Svg("M-8 -11 V3 L2 9"), Ink, 5);
        Wear(k, level, -8, -30, 12);
    }

    /// <summary>Smashes one tile.</summary>
    public static void HammerRobot(ArtKit k, int level)
    {
        k.At(-6, 4, 88, () => k.Robot(Orange, Mood.Angry));
        k.At(30, 8, 62, () => Hammer(k), 18);
        Wear(k, level, -6, -30, 12);
    }

    /// <summary>Plays any part.</summary>
    public static void JokerCat(ArtKit k, int level)
    {
        k.At(0, 10, 84, () => k.Cat(mood: Mood.Cheeky));
        k.Body(Shape.Svg("M-26 -12 Q-50 -20 -46 -44 Q-24 -44 -8 -20Z"), Green, 3);
        k.Body(Shape.Svg("M26 -12 Q50 -20 46 -44 Q24 -44 8 -20Z"), Grape, 3);
        k.Body(Shape.Svg("M-20 -12 Q-14 -40 0 -50 Q14 -40 20 -12Z"), Pink, 3);
        k.Body(Shape.Box(0, -12, 62, 10, 5), Sun, 2);
        foreach ((int x, int y) in new[] { (-46, -42), (0, -47), (46, -42) }) k.Ball(x, y, 6, Sun);
        Wear(k, level, 0, -42, 33, hats: false);
    }

    /// <param name="top">Where the head ends.</param>
    /// <param name="neck">Where a scarf goes.</param>
    private static void Wear(ArtKit k, int level, float x, float top, float neck, bool hats = true)
    {
        // Clothes go by thresholds: 0 and below wear nothing, 1 adds the scarf, 2 the hat, 3 the
        // medal. From 4 the crown replaces the hat, so level 4 shows scarf, medal and crown.
        if (level >= 1)
        {
            // The hanging end goes first, so the loop hides its top.
            k.Body(Shape.Limb(9, x - 13, neck, x - 16, neck + 17), Orange.Shade(.12f), 2);
            k.Body(Shape.Limb(9, x - 22, neck - 2, x, neck + 4, x + 22, neck - 2), Orange, 2);
        }
        if (level >= 3)
        {
            k.Body(Shape.Poly(1, x + 7, neck + 3, x + 17, neck + 3, x + 12, neck + 12), Blue,
            1); k.Body(Shape.Circle(x + 12, neck + 15, 7), Sun, 2);
        }
        // Without hats the work ends here: JokerCat, which has a cap of its own, looks the same at
        // 1 and 2, and again at 3 and 4.
        if (!hats) return;
        if (level is 2 or 3)
        {
            // The three boxes are placed from top: with top at -30 the brim is centred at -30 and
            // the tall part at -38.
            k.Body(Shape.Box(x, top - 8, 22, 18, 3), Coal, 2);
            k.Body(Shape.Box(x, top, 36, 7, 3), Coal, 2);
            k.Fill(Shape.Box(x, top - 5, 22, 4, 0), Orange);
        }
        if (level >= 4) k.At(x, top - 6, 38, k.Crown);
    }
}

/*
 * Holds the scenes as drawing actions in three lists, from which the controller picks one at
 * random: Easy is cut 3 by 3, Medium 4 by 4 and Hard 5 by 5. An action paints from back to front,
 * first a background that covers the square, then large shapes, then icons and figures, so the
 * order of its calls decides what hides what. It runs anew for each drawing and must give the same
 * result every time, but for the mood. The mood reaches only the figures it is passed to; icons
 * look the same in all moods.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>
/// The pictures. The more tiles one is cut into, the more things are in it, so that every tile shows where it belongs.
/// </summary>
internal static class SlidingScenes
{
    /// <summary>
    /// The drawing actions read these when they run, not when the lists are built.
    /// </summary>
    private static readonly SKColor water = Palette.Hex(0x5CC8D8), grass = Palette.Meadow, sand = Palette.Sand, night = Palette.Hex(0x3B3F86);

    /// <summary>
    /// The tutorial takes the scene at index 3, so this list needs at least four, and another order
    /// changes what the tutorial shows. Each scene's name becomes part of the name of its pictures,
    /// so give a new one a name of its own.
    /// </summary>
    public static IReadOnlyList<SlidingScene> Easy { get; } =
    [
        new("pond", (k, mood) =>
        {
            Land(k, Palette.Hex(0xBFE8F2), water, -22);
            // Laid before the frog, so that he sits on top of it.
            Fill(k, Palette.Lime, Shape.Oval(2, 33, 40, 13));
            Icon(k, "SunFace", -34, -35, 26);
            Icon(k, "Tulip", -38, -2, 30);
            Icon(k, "Toadstool", 38, -14, 28);
            Figure(k, 2, 14, 62, () => k.Frog(mood: mood));
            Figure(k, 26, -36, 34, () => k.Dragonfly(), turn: -20);
            Icon(k, "Fish", -39, 38, 21);
            Icon(k, "Duck", 40, 40, 22);
        }),
        new("floe", (k, mood) =>
        {
            Land(k, Palette.Hex(0xCFE0FA), Palette.Hex(0x4E9FD6), 10);
            Fill(k, Palette.White, Shape.Poly(3, -50, 12, -34, -18, -18, 4, -8, 12), Shape.Poly(3, 14, 12, 34, -28, 52, 12));
            Fill(k, Palette.White, Shape.Oval(0, 30, 44, 13));
            Icon(k, "Moon", 2, -36, 22);
            Figure(k, -20, 7, 54, () => k.Penguin(Palette.Red, mood, cheers: true));
            Figure(k, 22, 9, 48, () => k.Penguin(Palette.Blue, mood));
            Icon(k, "Fish", 34, 42, 19, 12);
            Icon(k, "Star", -38, -38, 15);
            Icon(k, "Whale", -35, 42, 20);
        }),
        new("space", (k, mood) =>
        {
            // The box of 102 reaches 51 each way, one unit past the edge of the square, so that no
            // bare rim is left. DrawIn cuts off what sticks out.
            Fill(k, night, Shape.Box(0, 0, 102, 102, 0));
            Stars(k);
            // The middle lies at 78, far below the square, and the radius is 50, so only a cap
            // from y = 28 down is seen, as ground to stand on.
            Fill(k, Palette.Grape, Shape.Circle(-2, 78, 50));
            Icon(k, "RingedPlanet", -32, -30, 34);
            Icon(k, "Comet", 32, 5, 25);
            Icon(k, "Moon", 36, 37, 23);
            Figure(k, 10, -23, 44, () => k.Rocket(Palette.Orange), turn: 28);
            Figure(k, -12, 23, 46, () => k.Robot(Palette.Aqua, mood));
            Icon(k, "Alien", -41, 6, 19);
            Icon(k, "Star", 40, -40, 14);
        }),
        new("reef", (k, mood) =>
        {
            Land(k, Palette.Hex(0x3EA6C9), sand, 28, clouds: false);
            // Each weed is given by its x and its height. It is rooted at y = 36, within the sand
            // that begins at 28, and bends on its way up: (42, 46) goes from 42,36 over 46,13 to
            // 40,-10.
            foreach ((float x, float height) in new[] { (-44f, 40f), (-36, 24), (42, 46), (34, 28) })
                k.Body(Shape.Limb(6, x, 36, x + 4, 36 - height / 2, x - 2, 36 - height), Palette.Green, 2);
            Figure(k, 0, -4, 60, () => k.Octopus(Palette.Pink, mood));
            Figure(k, -33, -34, 27, () => k.Fish(Palette.Orange, mood));
            Figure(k, 33, -28, 23, () => k.Fish(Palette.Sun, mood), flip: true);
            Icon(k, "Chest", 26, 33, 28);
            Icon(k, "Shell", -31, 38, 20);
            Icon(k, "Starfish", -2, 42, 15);
            Bubbles(k, (14, -42, 3), (19, -35, 2), (-12, -44, 2.4f));
        }),
        new("birthday", (k, mood) =>
        {
            Land(k, Palette.Rose, Palette.Hex(0xB874D6), 20, clouds: false);
            Icon(k, "Balloon", -38, -28, 30);
            Icon(k, "Balloon", 38, -34, 26, 12);
            Figure(k, -23, 4, 46, () => k.Cat(Palette.Orange, mood));
            Figure(k, 25, 3, 42, () => k.Chick(mood: mood));
            // After the cat and the chick, so that it stands in front of them.
            Icon(k, "Cake", 0, 27, 44);
            Icon(k, "Candyfloss", 2, -30, 24);
            Icon(k, "Trumpet", 39, 37, 21, -18);
            Icon(k, "Cupcake", -37, 37, 22);
        }),
    ];

    public static IReadOnlyList<SlidingScene> Medium { get; } =
    [
        new("beach", (k, mood) =>
        {
            Land(k, Palette.Hex(0xA9E2EF), water, -16);
            // Covers the lower part of the water that Land has just laid, and so makes the shore
            // in front.
            Fill(k, sand, Shape.Oval(0, 46, 86, 38));
            Icon(k, "SunFace", -38, -38, 19);
            Icon(k, "SailingBoat", 4, -22, 25);
            Icon(k, "Gull", 30, -40, 17);
            Icon(k, "Palm", 38, -8, 37);
            Icon(k, "Parasol", -32, 2, 36, -10);
            Figure(k, 4, 17, 38, () => k.Crab(Palette.Red, mood));
            Icon(k, "Sandcastle", 34, 29, 27);
            Icon(k, "BeachBall", -10, 40, 16);
            Icon(k, "Bucket", -37, 37, 19);
            Icon(k, "Starfish", 13, 42, 12);
        }),
        new("garden", (k, mood) =>
        {
            Land(k, Palette.Hex(0xC8EBF0), grass, -8);
            Fill(k, grass.Tint(.2f), Shape.Oval(-30, 0, 34, 12), Shape.Oval(38, 4, 30, 14));
            Icon(k, "Sunflower", -37, -16, 33);
            Icon(k, "Butterfly", -8, -35, 20, 15);
            Figure(k, 20, -34, 21, () => k.Bee(mood));
            Icon(k, "HotAirBalloon", 41, -36, 18);
            Icon(k, "Tulip", 39, -4, 26);
            Icon(k, "Hedgehog", 5, -2, 33);
            Icon(k, "Pumpkin", -30, 24, 28);
            Icon(k, "Snail", 26, 26, 26);
            Icon(k, "Toadstool", 0, 31, 18);
            Icon(k, "WateringCan", 12, 43, 14);
            Icon(k, "Carrot", -41, 43, 14, 20);
            Icon(k, "Apple", 42, 43, 13);
        }),
        new("band", (k, mood) =>
        {
            Land(k, Palette.Plum, Palette.Brown, 16, clouds: false);
            k.Glow(0, -10, 56, Palette.Sun, .55f);
            // One shape for each side, the second mirroring the first with the sign of x turned
            // round. Change both together.
            Fill(k, Palette.Orange, Shape.Poly(4, -52, -52, -34, -52, -40, 14, -52, 20), Shape.Poly(4, 52, -52, 34, -52, 40, 14, 52, 20));
            Icon(k, "MusicNote", -19, -38, 16);
            Icon(k, "MusicNote", 21, -36, 18, 15);
            Icon(k, "Star", 1, -41, 12);
            // Hippo is given no mood here, so the mood becomes its open flag, which is true for
            // Joy alone.
            Figure(k, 0, -9, 38, () => k.Hippo(open: mood == Mood.Joy));
            Icon(k, "Drum", 0, 14, 26);
            Figure(k, -29, 8, 35, () => k.Cat(mood: mood));
            Icon(k, "Guitar", -23, 23, 25, 30);
            Figure(k, 30, 8, 34, () => k.Chick(mood: mood));
            Icon(k, "Trumpet", 27, 27, 21);
            Icon(k, "Amplifier", -40, 39, 20);
            Icon(k, "Microphone", 5, 39, 18, 12);
            Icon(k, "Maracas", 42, 41, 15);
        }),
        new("castle", (k, mood) =>
        {
            Land(k, Palette.Lilac, grass, 12);
            Fill(k, Palette.Plum.Tint(.2f), Shape.Poly(6, -60, 14, -36, -26, -12, 14), Shape.Poly(6, 8, 14, 34, -22, 62, 14));
            Icon(k, "Castle", 0, -14, 50);
            Icon(k, "Dragon", -34, -33, 30);
            Icon(k, "Moon", 38, -38, 18);
            Figure(k, -27, 19, 36, () => k.Knight(Palette.Red));
            Icon(k, "Unicorn", 28, 15, 34);
            Figure(k, 2, 30, 26, () => k.Chest());
            Icon(k, "Sword", -8, 44, 13, 60);
            Icon(k, "Crown", 40, 41, 16);
            Icon(k, "Shield", -42, 42, 14);
            Icon(k, "Potion", 23, 42, 13);
            // The only one here that is told the mood, so without it the castle would look the
            // same when the puzzle is solved.
            Figure(k, 36, -12, 16, () => k.Ghost(mood: mood));
        }),
        new("camp", (k, mood) =>
        {
            Land(k, night, Palette.Hex(0x3C7E6C), 8, clouds: false);
            Stars(k);
            // After the stars, which are strewn down to y = 11, so that the hills hide those
            // behind them.
            Fill(k, Palette.Hex(0x2B5A5C), Shape.Poly(4, -58, 10, -42, -32, -26, 10), Shape.Poly(4, -32, 10, -20, -20, -8, 10), Shape.Poly(4, 22, 10, 38, -34, 54, 10));
            Icon(k, "Moon", 0, -36, 20);
            Icon(k, "Owl", -38, -14, 22);
            Icon(k, "Tent", 22, 2, 42);
            k.Glow(-12, 22, 30, Palette.Orange, .6f);
            Icon(k, "Campfire", -12, 22, 27);
            Icon(k, "Bear", -35, 14, 28);
            Icon(k, "Lantern", 42, 22, 18);
            Icon(k, "Backpack", 15, 34, 22);
            Icon(k, "Log", -33, 41, 22);
            Icon(k, "Marshmallow", -8, 43, 12);
            Icon(k, "Compass", 38, 43, 14);
            Figure(k, 40, -36, 15, () => k.Bee(mood));
        }),
    ];

    public static IReadOnlyList<SlidingScene> Hard { get; } =
    [
        Shelves("toys", Palette.Hex(0xF6C7A0), Palette.Brown,
            ["Teddy", "Kite", "Robot", "SpinningTop", "Rocket", "Duck", "Blocks", "Car", "DollsHouse", "YoYo", "RockingHorse", "Balloon", "Bus", "JigsawPiece", "Plane",
            "Football"]),
        Shelves("bakery", Palette.Hex(0xBDE5D4), Palette.Hex(0xC27B4B),
            ["Croissant", "Cake", "Donut", "Pretzel", "Cupcake", "Waffle", "Muffin", "GingerbreadMan", "Pie", "Macaron", "Pancakes", "Cookie", "IceCream", "Lollipop", "Toast",
            "Jelly"]),
        new("harbour", (k, mood) =>
        {
            Land(k, Palette.Hex(0xBCE6F2), water, -8);
            // The quay covers the water from y = 29 down, and the three thin boxes on it are the
            // gaps between four planks.
            Fill(k, Palette.Hex(0xD9A267), Shape.Box(0, 44, 104, 30, 0));
            Fill(k, Palette.Hex(0xB98050), Shape.Box(-26, 44, 1.6f, 30, 0), Shape.Box(0, 44, 1.6f, 30, 0), Shape.Box(26, 44, 1.6f, 30, 0));
            Icon(k, "Lighthouse", -40, -22, 38);
            Icon(k, "SunFace", 41, -40, 17);
            Icon(k, "Plane", -10, -40, 19, -8);
            Icon(k, "HotAirBalloon", 18, -35, 21);
            Figure(k, 8, -6, 40, () => k.PirateShip(Palette.Red));
            Icon(k, "SailingBoat", 40, -13, 21);
            Icon(k, "Whale", -24, 9, 21);
            Icon(k, "Anchor", -42, 17, 16, 12);
            Figure(k, 33, 13, 22, () => k.Octopus(Palette.Grape, mood));
            Icon(k, "Suitcase", -38, 37, 19);
            Figure(k, -16, 34, 27, () => k.Penguin(Palette.Blue, mood));
            Icon(k, "Chest", 8, 38, 20);
            Icon(k, "Gull", 26, 35, 17);
            Icon(k, "Globe", 43, 39, 15);
            Icon(k, "Fish", 5, 19, 12);
        }),
        new("town", (k, mood) =>
        {
            Land(k, Palette.Hex(0xF4CFE0), Palette.Steel.Shade(.15f), 12);
            (float X, float Width, float Height, SKColor Color)[] houses =
                [(-42, 19, 44, Palette.Orange), (-22, 18, 30, Palette.Aqua), (-2, 20, 52, Palette.Grape), (19, 19, 36, Palette.Lime), (41, 20, 48, Palette.Pink)];
            foreach ((float x, float width, float height, SKColor color) in houses)
            {
                k.Body(Shape.Box(x, 13 - height / 2, width, height, 2), color, 2);
                // Rows of two windows, the first 5 units below the roof and the next ones 9 apart,
                // ending before y = 8 to keep clear of the foot. The house of height 30 gets rows
                // at -12, -3 and 6.
                for (float y = 18 - height; y < 8; y += 9)
                    foreach (float side in new[] { -.25f, .25f }) k.Fill(Shape.Box(x + side * width, y, 4.4f, 5, 1), Palette.Cream);
            }
            // Marks on the road, between the traffic in front of the houses and the nearer row at
            // y = 37.
            Fill(k, Palette.Cream, Shape.Box(-36, 28, 14, 2, 1), Shape.Box(-8, 28, 14, 2, 1), Shape.Box(20, 28, 14, 2, 1), Shape.Box(46, 28, 14, 2, 1));
            Icon(k, "Helicopter", -18, -37, 22);
            Icon(k, "Comet", 24, -40, 16);
            Icon(k, "TrafficLight", -44, 11, 19);
            Icon(k, "Bus", -22, 14, 27);
            Icon(k, "Taxi", 9, 16, 23);
            Icon(k, "Bicycle", 38, 15, 22);
            Icon(k, "Scooter", -37, 37, 20);
            Figure(k, -10, 37, 24, () => k.RaceCar(Palette.Red));
            Figure(k, 14, 37, 23, () => k.Cat(mood: mood));
            Icon(k, "Signpost", 40, 37, 22);
        }),
        new("orchard", (k, mood) =>
        {
            Land(k, Palette.Hex(0xFBE3A8), grass, -20);
            Fill(k, grass.Tint(.2f), Shape.Oval(-28, -14, 40, 13), Shape.Oval(40, -12, 32, 12));
            string[] fruit = ["Apple", "Pear", "Cherries", "Lemon", "Plum", "Strawberry", "Pineapple", "Grapes", "Banana", "Melon", "OrangeHalf", "Blueberries"];
            // Four to a row, with every second one 4 units higher and the turn going round through
            // -9, 0 and 9. Fruit 5 comes to x = -12.5, y = 4 + 18 - 4 = 18, turned by 9. Twelve
            // fill three rows; a fourth would be centred beyond the lower edge.
            for (int i = 0; i < fruit.Length; i++) Icon(k, fruit[i], (i % 4 - 1.5f) * 25, 4 + i / 4 * 18 - i % 2 * 4, 20, i % 3 * 9 - 9);
            Icon(k, "SunFace", 38, -38, 20);
            Figure(k, -36, -22, 28, () => k.Hippo(open: mood == Mood.Joy));
            Icon(k, "Squirrel", -10, -23, 24);
            Icon(k, "Ladder", 15, -24, 28, 10);
            Icon(k, "Nest", 39, -16, 18);
            Figure(k, -18, -42, 13, () => k.Bee(mood));
            Icon(k, "Butterfly", 4, -42, 12);
        }),
    ];

    /// <summary>Sixteen things in four rows, and two friends who want them all.</summary>
    private static SlidingScene Shelves(string name, SKColor wall, SKColor board, string[] things) => new(name, (k, mood) =>
    {
        Fill(k, wall, Shape.Box(0, 0, 102, 102, 0));
        // Stripes at -50, -25, 0, 25 and 50; the outer two are cut in half by the edge.
        for (int i = -4; i <= 4; i += 2) Fill(k, wall.Tint(.25f), Shape.Box(i * 12.5f, 0, 11, 102, 0));
        for (int row = 0; row < 4; row++)
        {
            // The feet of the rows come to -27, -2, 23 and 48. A thing is 21 high and centred 10.5
            // above, so it stands right on its board.
            float foot = -27 + row * 25;
            k.Body(Shape.Box(0, foot + 1.5f, 104, 4, 1), board, 1.4f);
            // Takes sixteen names, row by row. A shorter list fails only when the scene is drawn,
            // and names after the sixteenth are left out. Rows shift by one unit, left and right
            // in turn, so the things do not stand in exact columns.
            for (int column = 0; column < 4; column++) Icon(k, things[row * 4 + column], (column - 1.5f) * 25 + row % 2 * 2 - 1, foot - 10.5f, 21);
        }
        // Last, so that the cat stands in front of the lowest row. Nothing else on the shelves
        // changes with the mood.
        Figure(k, -2, 37, 22, () => k.Cat(Palette.Orange, mood));
    });

    /// <summary>
    /// Covers the whole square, so it has to be a scene's first call. The clouds have fixed places,
    /// whatever the horizon.
    /// </summary>
    private static void Land(ArtKit k, SKColor sky, SKColor ground, float horizon, bool clouds = true)
    {
        // The sky runs one unit below the horizon, so no seam opens where the ground begins.
        k.Ground(new(-51, -51, 51, horizon + 1), sky, Pattern.Plain);
        Fill(k, ground, Shape.Box(new SKRect(-51, horizon, 51, 51), 0));
        // Each darker layer starts a quarter further down and runs to the bottom, leaving a strip
        // of the one before. With the horizon at -22 they start at -3.75, 14.5 and 32.75.
        for (int i = 1; i <= 3; i++) Fill(k, ground.Shade(i * .07f), Shape.Box(new SKRect(-51, horizon + (51 - horizon) * i / 4, 51, 51), 0));
        if (!clouds) return;
        Cloud(k, -14, -26, 8);
        Cloud(k, 16, -44, 6);
    }

    /// <summary>
    /// The parts are joined into one shape before filling, because the white lets the sky through:
    /// filled one by one, they would show brighter where they overlap.
    /// </summary>
    private static void Cloud(ArtKit k, float x, float y, float r) =>
        Fill(k, Palette.White.Alpha(.75f), Shape.Circle(x - r, y, r * .7f).Plus(Shape.Circle(x, y - r * .4f, r)).Plus(Shape.Circle(x + r * 1.1f, y, r * .75f))
            .Plus(Shape.Box(x, y + r * .35f, r * 3, r * .75f, r * .3f)));

    private static void Stars(ArtKit k)
    {
        // The fixed seed puts the stars in the same places at each drawing, so that pictures of
        // one scene match. Another order of the calls to random gives another sky.
        var random = new Random(5);
        for (int i = 0; i < 46; i++) k.Fill(Shape.Star(random.Next(-49, 50), random.Next(-49, 12), .6f + random.NextSingle() * 1.2f, .5f, 4, .1f), Palette.Cream.Alpha(.9f));
    }

    private static void Bubbles(ArtKit k, params (float X, float Y, float R)[] bubbles)
    {
        foreach ((float x, float y, float r) in bubbles) k.Stroke(Shape.Circle(x, y, r), Palette.White.Alpha(.8f), .9f);
    }

    private static void Fill(ArtKit k, SKColor color, params ReadOnlySpan<SKPath> paths)
    {
        foreach (SKPath path in paths) k.Fill(path, color);
    }

    private static void Figure(ArtKit k, float x, float y, float size, Action draw, float turn = 0, bool flip = false) => k.Figure(x, y, size, draw, turn, flip: flip);
    /// <summary>
    /// The name is looked up when the scene is drawn, so a misspelt one goes unnoticed while the
    /// lists are built.
    /// </summary>
    private static void Icon(ArtKit k, string name, float x, float y, float size, float turn = 0) => k.At(x, y, size, () => IconSets.ByName[name].Draw(k), turn);
}

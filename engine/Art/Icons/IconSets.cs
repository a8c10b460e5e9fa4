/*
 * Builds the fixed lists of pictures for the boards: 42 for Mahjong, eight chapters for TapMatch,
 * and All with Mahjong at index 0 and the chapters after it, nine sets together. Set makes the
 * pictures from methods of Icons and keeps their order. The lists are made once, when the class is
 * initialised, and initialisers run from top to bottom. All reads the other two, so it must stay
 * below them: placed higher, it would spread a TapMatch that is still null, and the class would
 * fail to initialise.
 */
namespace Doravix.Engine;

/// <summary>Which icons lie on one board together. Each icon is known by the name of its drawing.</summary>
public static class IconSets
{
    /// <summary>Every stretch from the start is a mixture of colours.</summary>
    public static IReadOnlyList<Picture> Mahjong { get; } = Set(
        Icons.Apple, Icons.Whale, Icons.Star, Icons.Frog, Icons.Carrot, Icons.Donut, Icons.Grapes, Icons.Gem, Icons.Acorn, Icons.Ghost,
        Icons.Mitten, Icons.Umbrella, Icons.Banana, Icons.Clover, Icons.Fish, Icons.Tulip, Icons.Butterfly, Icons.Teapot, Icons.Guitar, Icons.FriedEgg,
        Icons.Crab, Icons.Anchor, Icons.Bee, Icons.Cactus, Icons.Pumpkin, Icons.Pig, Icons.WitchHat, Icons.Turtle, Icons.Boot, Icons.Swan,
        Icons.Heart, Icons.Feather, Icons.Key, Icons.Pear, Icons.Fox, Icons.IceLolly, Icons.Octopus, Icons.BowTie, Icons.Teddy, Icons.Die,
        Icons.Bomb, Icons.Horseshoe);

    /// <summary>Twenty for each chapter of the tap game.</summary>
    public static IReadOnlyList<IReadOnlyList<Picture>> TapMatch { get; } =
    [
        // Breakfast
        Set(Icons.Toast, Icons.FriedEgg, Icons.Croissant, Icons.Pancakes, Icons.MilkBottle, Icons.Teapot, Icons.JamJar, Icons.HoneyPot, Icons.Banana, Icons.OrangeHalf,
            Icons.Strawberry, Icons.CerealBowl, Icons.Waffle, Icons.Sausage, Icons.Cheese, Icons.Butter, Icons.Avocado, Icons.Muffin, Icons.CocoaCup, Icons.Pretzel),
        // Garden
        Set(Icons.Apple, Icons.Pear, Icons.Cherries, Icons.Grapes, Icons.Lemon, Icons.Plum, Icons.Carrot, Icons.PeaPod, Icons.Pumpkin, Icons.Toadstool,
            Icons.Radish, Icons.Corn, Icons.Aubergine, Icons.Tomato, Icons.Broccoli, Icons.Pepper, Icons.Pineapple, Icons.Melon, Icons.Leek, Icons.Sunflower),
        // Toy shelf
        Set(Icons.Teddy, Icons.Ball, Icons.Kite, Icons.Robot, Icons.Drum, Icons.YoYo, Icons.SpinningTop, Icons.Blocks, Icons.Engine, Icons.DollsHouse,
            Icons.Rocket, Icons.Xylophone, Icons.Duck, Icons.Car, Icons.Die, Icons.Balloon, Icons.JigsawPiece, Icons.RockingHorse, Icons.Whistle, Icons.MarbleBag),
        // Seaside
        Set(Icons.Crab, Icons.Starfish, Icons.Shell, Icons.Bucket, Icons.Parasol, Icons.Sandcastle, Icons.IceLolly, Icons.Sunglasses, Icons.FlipFlop, Icons.Lighthouse,
            Icons.SailingBoat, Icons.Anchor, Icons.BeachBall, Icons.Gull, Icons.Palm, Icons.Coconut, Icons.Fish, Icons.Octopus, Icons.SwimRing, Icons.Surfboard),
        // Forest
        Set(Icons.Fox, Icons.Owl, Icons.Hedgehog, Icons.PineCone, Icons.Toadstool, Icons.Tent, Icons.Campfire, Icons.Acorn, Icons.Fern, Icons.Snail,
            Icons.Squirrel, Icons.Log, Icons.MapleLeaf, Icons.Bear, Icons.Backpack, Icons.Lantern, Icons.Compass, Icons.Beetle, Icons.Nest, Icons.Blueberries),
        // Band
        Set(Icons.Guitar, Icons.Drum, Icons.Trumpet, Icons.Keyboard, Icons.Violin, Icons.Maracas, Icons.Harp, Icons.Accordion, Icons.Bell, Icons.Microphone,
            Icons.Headphones, Icons.Record, Icons.Metronome, Icons.Triangle, Icons.Saxophone, Icons.Tambourine, Icons.Flute, Icons.Xylophone, Icons.MusicNote, Icons.Amplifier),
        // Sports bag
        Set(Icons.Football, Icons.Basketball, Icons.TennisRacket, Icons.Paddle, Icons.Shuttlecock, Icons.Pin, Icons.BoxingGlove, Icons.Dumbbell, Icons.Medal, Icons.Trophy,
            Icons.Whistle, Icons.Skateboard, Icons.RollerSkate, Icons.Helmet, Icons.HockeyStick, Icons.GolfFlag, Icons.Dartboard, Icons.Stopwatch, Icons.Trainer, Icons.Flippers),
        // Wardrobe
        Set(Icons.Sock, Icons.TopHat, Icons.Mitten, Icons.Scarf, Icons.Umbrella, Icons.Boot, Icons.BowTie, Icons.Dress, Icons.Jumper, Icons.Cap,
            Icons.Glasses, Icons.Handbag, Icons.GemRing, Icons.Button, Icons.Crown, Icons.Jeans, Icons.Watch, Icons.Feather, Icons.Fan, Icons.Slipper),
    ];

    /// <summary>Every set, in the order in which the games show them.</summary>
    public static IReadOnlyList<IReadOnlyList<Picture>> All { get; } = [Mahjong, .. TapMatch];

    /// <summary>
    /// The name is read from the method behind each delegate, so Icons.Apple becomes icon/Apple,
    /// and renaming a method in Icons renames its picture. Pass named methods only, as a lambda has
    /// a generated name that doesn't tell which drawing it is. An icon that stands in several sets,
    /// as Drum does in the toy shelf and the band, goes through here once for each and gets the
    /// same name each time. The drawing is only handed on here, not run.
    /// </summary>
    private static Picture[] Set(params Action<ArtKit>[] icons) => [.. icons.Select(icon => Picture.Figure($"icon/{icon.Method.Name}", icon))];
}

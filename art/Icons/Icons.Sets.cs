/*
 * Lists which icons go together, as arrays of drawing methods that a caller can run against a kit.
 * One property gives a single flat set and the other gives themed groups. The entries are method
 * groups converted to delegates, so nothing is painted until one is invoked, and a renamed or
 * removed icon method stops these lists compiling.
 */
using Doravix.Engine;

namespace Doravix.Art;

public static partial class Icons
{
    /// <summary>
    /// Holds 42 different icons in a fixed order. The body is an expression, so every read builds a
    /// new array: a caller that needs the same instance should keep it, and changing a returned
    /// array does not affect later reads. Since entries carry no name or id, position is what tells
    /// them apart.
    /// </summary>
    internal static Action<ArtKit>[] OfMahjong =>
    [
        Apple, Whale, Star, Frog, Carrot, Donut, Grapes, Gem, Acorn, Ghost,
        Mitten, Umbrella, Banana, Clover, Fish, Tulip, Butterfly, Teapot, Guitar, FriedEgg,
        Crab, Anchor, Bee, Cactus, Pumpkin, Pig, WitchHat, Turtle, Boot, Swan,
        Heart, Feather, Key, Pear, Fox, IceLolly, Octopus, BowTie, Teddy, Die,
        Bomb, Horseshoe,
    ];

    /// <summary>
    /// There are 13 groups of 20 icons, with no icon repeated inside a group. Different groups may
    /// share one: Toadstool is under both Garden and Forest, and Compass under Forest and Journey.
    /// Keep a new group at 20 distinct entries to match the others. The theme names exist only as
    /// comments, so code can reach a group by index alone, and inserting one in the middle shifts
    /// those after it. Reads build fresh arrays here too.
    /// </summary>
    internal static Action<ArtKit>[][] OfTapMatch =>
    [
        // Breakfast
        [
            Toast, FriedEgg, Croissant, Pancakes, MilkBottle, Teapot, JamJar, HoneyPot, Banana, OrangeHalf,
            Strawberry, CerealBowl, Waffle, Sausage, Cheese, Butter, Avocado, Muffin, CocoaCup, Pretzel,
        ],
        // Garden
        [
            Apple, Pear, Cherries, Grapes, Lemon, Plum, Carrot, PeaPod, Pumpkin, Toadstool,
            Radish, Corn, Aubergine, Tomato, Broccoli, Pepper, Pineapple, Melon, Leek, Sunflower,
        ],
        // Toy shelf
        [
            Teddy, Ball, Kite, Robot, Drum, YoYo, SpinningTop, Blocks, Engine, DollsHouse,
            Rocket, Xylophone, Duck, Car, Die, Balloon, JigsawPiece, RockingHorse, Whistle, MarbleBag,
        ],
        // Seaside
        [
            Crab, Starfish, Shell, Bucket, Parasol, Sandcastle, IceLolly, Sunglasses, FlipFlop, Lighthouse,
            SailingBoat, Anchor, BeachBall, Gull, Palm, Coconut, Fish, Octopus, SwimRing, Surfboard,
        ],
        // Forest
        [
            Fox, Owl, Hedgehog, PineCone, Toadstool, Tent, Campfire, Acorn, Fern, Snail,
            Squirrel, Log, MapleLeaf, Bear, Backpack, Lantern, Compass, Beetle, Nest, Blueberries,
        ],
        // Band
        [
            Guitar, Drum, Trumpet, Keyboard, Violin, Maracas, Harp, Accordion, Bell, Microphone,
            Headphones, Record, Metronome, Triangle, Saxophone, Tambourine, Flute, Xylophone, MusicNote, Amplifier,
        ],
        // Sports bag
        [
            Football, Basketball, TennisRacket, Paddle, Shuttlecock, Pin, BoxingGlove, Dumbbell, Medal, Trophy,
            Whistle, Skateboard, RollerSkate, Helmet, HockeyStick, GolfFlag, Dartboard, Stopwatch, Trainer, Flippers,
        ],
        // Wardrobe
        [
            Sock, TopHat, Mitten, Scarf, Umbrella, Boot, BowTie, Dress, Jumper, Cap,
            Glasses, Handbag, GemRing, Button, Crown, Jeans, Watch, Feather, Fan, Slipper,
        ],
        // Sweet shop
        [
            Donut, Lollipop, CandyCane, Cupcake, IceCream, Macaron, Chocolate, Jelly, GingerbreadMan, Cookie,
            LiquoriceWheel, Candyfloss, Pie, Popcorn, Marshmallow, Bonbon, ToffeeApple, Cake, GumBall, JellyBear,
        ],
        // Tool shed
        [
            Hammer, Saw, Screwdriver, Spanner, PaintPot, Brush, Bolt, TapeMeasure, Drill, Ladder,
            WateringCan, Spade, Rake, Wheelbarrow, Bucket, Torch, Padlock, Key, Glue, Magnet,
        ],
        // Fairy tale
        [
            Castle, Dragon, Crown, Wand, Frog, Potion, Sword, Shield, Mirror, Unicorn,
            SpinningWheel, Chest, WitchHat, Goblet, Scroll, Ghost, Harp, GlassSlipper, Beanstalk, Owl,
        ],
        // Journey
        [
            Bus, Engine, Plane, HotAirBalloon, Suitcase, Map, Camera, Passport, Taxi, Bicycle,
            Scooter, TrafficLight, Globe, Ship, Helicopter, Signpost, Ticket, Tower, Compass, Postcard,
        ],
        // Space
        [
            Rocket, Saucer, RingedPlanet, Moon, Comet, Astronaut, Telescope, Satellite, Star, Alien,
            SunFace, Globe, Robot, Rover, BlackHole, Meteor, Dish, RayGun, Lander, Galaxy,
        ],
    ];
}

using Quillster.Mahjong.Map.Model;

namespace Doravix.TileLevels;

/// <summary>A stretch of the map with a character of its own.</summary>
/// <param name="Silhouettes">What its boards show.</param>
/// <param name="Step">How its boards are built, if there is room: a letter of <see cref="Relief"/>.</param>
/// <param name="Plan">
/// What each of its levels is about besides the tiles: * stars below them, o slimes that make the board grow, 8 both. Every fifth level is the peak
/// of a wave; whatever is new comes right after one.
/// </param>
internal sealed record Land(string Silhouettes, char Step, string Plan)
{
    private static readonly Land[] all =
    [
        // First steps: small boards, and the first stars.
        new("Diamond, Plus, Ring, Arrow, Parasol, Goblet, Window, Face, Chevron, Moon, Dumbbell, Tent, Paper Boat, Cross, Heart, Star, Fish, Gem", 'h', "..........*....*...."),
        // The garden.
        new("Tulip, Flower, Mushroom, Butterfly, Fir Tree, Rabbit, Sun, House, Turtle, Heart, Vase, Cactus, Wreath, Parasol, Tent, Arrow, Diamond", 'h', "...*....*....*....*."),
        // The treasury, where stars lie behind walls.
        new("Crown, Gem, Trophy, Castle, Gate, Padlock, Vase, Star, Spade, Hourglass, Bell, Heart, Courtyard", 'r', "*.*..*.*..*.*..*.*.."),
        // The desert, where the slimes live.
        new("Cactus, Pyramid, Sun, Skull, Serpent, Stairs, Lightning, Cat, Hourglass, Turtle, Gate, Balloon, Padlock", 'n', "o..o..o.*o..o..o.*.o"),
        // The sea: wide and calm.
        new("Anchor, Fish, Crab, Turtle, Sailboat, Lighthouse, Serpent, Skull, Sun, Star, Lightning, Wreath, Bell", 'h', "..*..o..*...o..*..o."),
        // The city at night, with towers and next to nothing else.
        new("Rocket, Airplane, Balloon, Star, Robot, House, Castle, Gate, Lighthouse, Stairs, Bell, Cat, Padlock", '=', ".....*.........*...."),
        // The jungle: slimes everywhere.
        new("Butterfly, Flower, Mushroom, Rabbit, Cat, Serpent, Turtle, Pyramid, Tulip, Fir Tree, Cactus, Crab, Fish", 'n', "o.o..o.o..o.o..o.o.o"),
        // The fair, where slimes sit on the stars.
        new("Robot, Rocket, Airplane, Balloon, Sailboat, Trophy, Crown, Heart, Spade, Gem, Bell, Star, Hourglass", 'r', "*..8.*..8.*..8.*..8."),
        // The mountains: all that was learnt, on the largest boards.
        new("Castle, Crown, Pyramid, Trophy, Courtyard, Anchor, Skull, Lightning, Stairs, Vase, Wreath, Gate, Spade, Gem", '=', "*o.8.*o.8.*o.8.*o.8."),
    ];

    private readonly HashSet<string> silhouettes = [.. Silhouettes.Split(", ")];

    public static Land Of(int number) => all[(number - 1) / MapModel.LEVELS_PER_LAND];

    /// <summary>Where the level lies in its land, from 0.</summary>
    public static int PlaceOf(int number) => (number - 1) % MapModel.LEVELS_PER_LAND;

    public static bool HasStars(int number) => Of(number).Plan[PlaceOf(number)] is '*' or '8';
    public static bool HasSlimes(int number) => Of(number).Plan[PlaceOf(number)] is 'o' or '8';

    public bool Shows(Silhouette silhouette) => silhouettes.Contains(silhouette.Name);
}

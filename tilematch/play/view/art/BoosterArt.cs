/*
 * Supplies the boosters' pictures and keeps icon tiles from looking like the level's own booster.
 * Animals are made when first asked for and kept, while the bombs are made for all booster names
 * when the class is initialized. Both go through Draw, which picks the figure by name; a bomb
 * shows it as at level 1.
 */
using SkiaSharp;

namespace Quillster.Mahjong.Game.View.Art;

/// <summary>The boosters' animals, and the bombs that they throw.</summary>
internal static class BoosterArt
{
    /// <summary>
    /// The level is part of the key because it changes what is drawn. Reads and writes both happen
    /// under the drawing lock.
    /// </summary>
    private static readonly Dictionary<(BoosterName, int), Picture> animals = [];
    private static readonly Dictionary<BoosterName, Picture> bombs = Enum.GetValues<BoosterName>().ToDictionary(name => name, DrawBomb);
    private static readonly Lock drawing = new();

    /// <summary>Icons that show the same animal, and what lies there in its place.</summary>
    private static readonly Dictionary<BoosterName, (Picture Same, Picture Instead)> twins = new()
    {
        [BoosterName.Horizontal] = Twin("Crab", "Toadstool"),
        [BoosterName.Vertical] = Twin("Frog", "PeaPod"),
        [BoosterName.Magnet] = Twin("Octopus", "Aubergine"),
        [BoosterName.Switch] = Twin("Ghost", "MilkBottle"),
        [BoosterName.Fixer] = Twin("Bee", "Sunflower"),
    };

    /// <param name="level">The booster's level: whoever has risen wears it.</param>
    public static Picture Animal(BoosterName name, int level = 1)
    {
        // Lookup and insertion share one lock, so two threads asking for the same animal get the
        // same picture and the dictionary is not changed by both at once.
        lock (drawing)
        {
            if (!animals.TryGetValue((name, level), out Picture? picture))
                animals[(name, level)] = picture = Picture.Figure($"mahjong/animal {name} {level}", k => Draw(k, name, level));
            return picture;
        }
    }

    public static Picture Bomb(BoosterName name) => bombs[name];

    /// <summary>What an icon tile shows. Nobody may take it for a tile of the level's own booster, with which it makes no pair.</summary>
    public static Picture Icon(int number, Booster? booster)
    {
        // With the Magnet booster, a number that stands for the Octopus gives the Aubergine, and
        // other numbers keep their icon. A booster without an entry in twins, such as Rain, or no
        // booster at all, changes nothing.
        Picture icon = IconSets.Mahjong[number];
        return booster is not null && twins.TryGetValue(booster.name, out var twin) && icon == twin.Same ? twin.Instead : icon;
    }

    private static (Picture Same, Picture Instead) Twin(string same, string instead) => (IconSets.ByName[same], IconSets.ByName[instead]);

    private static Picture DrawBomb(BoosterName name) => Picture.Figure($"mahjong/bomb {name}", k =>
    {
        // The order is the layering: the animal goes on the ball, and the cap and spark come last
        // so that they lie over both.
        k.Body(Shape.Circle(0, 4, 42), ColorOf(name), gloss: .7f);
        k.At(0, 4, 62, () => Draw(k, name, 1));
        k.Body(Shape.Box(14, -40, 20, 13, 4).Turn(20, 14, -40), Palette.Coal, 2);
        k.Fill(Shape.Star(26, -50, 13, .5f, 7), Palette.Sun);
    });

    /// <summary>
    /// Colours the ball of a bomb. A name not listed turns pink here and becomes the cat in Draw,
    /// so a new booster needs an entry in both.
    /// </summary>
    private static SKColor ColorOf(BoosterName name) => name switch
    {
        BoosterName.Horizontal or BoosterName.Horizontal2 => Palette.Orange,
        BoosterName.Vertical or BoosterName.Vertical2 => Palette.Meadow,
        BoosterName.Magnet => Palette.Grape,
        BoosterName.Switch => Palette.Lilac,
        BoosterName.Fixer => Palette.Sand,
        BoosterName.Breaker => Palette.Slate,
        BoosterName.Rain => Palette.Aqua,
        BoosterName.Moves => Palette.Tan,
        BoosterName.Time => Palette.Mint,
        BoosterName.Hammer => Palette.Steel,
        _ => Palette.Pink,
    };

    /// <summary>
    /// The figures take the number of levels above the first, so level 3 is passed on as 2.
    /// </summary>
    private static void Draw(ArtKit k, BoosterName name, int level)
    {
        Action<ArtKit, int> draw = name switch
        {
            BoosterName.Horizontal or BoosterName.Horizontal2 => Icons.HorizontalCrab,
            BoosterName.Vertical or BoosterName.Vertical2 => Icons.VerticalFrog,
            BoosterName.Magnet => Icons.MagnetOctopus,
            BoosterName.Switch => Icons.SwitchGhost,
            BoosterName.Fixer => Icons.FixerBee,
            BoosterName.Breaker => Icons.BreakerHippo,
            BoosterName.Rain => Icons.RainPenguin,
            BoosterName.Moves => Icons.MovesChick,
            BoosterName.Time => Icons.TimeSnail,
            BoosterName.Hammer => Icons.HammerRobot,
            _ => Icons.JokerCat,
        };
        // The first level comes as nature made it.
        draw(k, level - 1);
    }
}

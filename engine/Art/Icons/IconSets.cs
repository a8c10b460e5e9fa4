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

    /// <summary>Every set, in the order in which the games show them.</summary>
    public static IReadOnlyList<IReadOnlyList<Picture>> All { get; } = [Mahjong];

    private static Picture[] Set(params Action<ArtKit>[] icons) => [.. icons.Select(icon => Picture.Figure($"icon/{icon.Method.Name}", icon))];
}

/*
 * Keeps one table that ties each letter to a class name and a constructor, and Find serves the
 * lookups in both directions. AddOn.CopyTo and AddOn.shortType come here with the name of the
 * runtime class, so a new kind needs its row before it can be copied or give its letter.
 */
namespace Quillster.Mahjong.Game.Model.AddOns;

/// <summary>Makes add-ons by class name or by the letter that level files use.</summary>
public static class AddOnFactory
{
    /// <summary>
    /// Case matters: "f" is fog and "F" is the fixer. The first match wins, so letters must stay
    /// unique.
    /// </summary>
    private static readonly (string ShortType, string Type, Func<Tile, AddOn> Create)[] KINDS =
    [
        ("e", nameof(EnclosedAddOn), tile => new EnclosedAddOn(tile)),
        ("f", nameof(FogAddOn), tile => new FogAddOn(tile)),
        ("F", nameof(FixerAddOn), tile => new FixerAddOn(tile)),
        ("m", nameof(MoveAddOn), tile => new MoveAddOn(tile)),
        ("t", nameof(TimeAddOn), tile => new TimeAddOn(tile)),
        ("v", nameof(ViralAddOn), tile => new ViralAddOn(tile)),
    ];

    /// <summary>
    /// Throws for an unknown name, and also when the add-on's constructor finds the tile
    /// incompatible.
    /// </summary>
    public static AddOn NewInstance(string name, Tile tile) => Find(kind => kind.Type == name, name).Create(tile);

    public static AddOn NewInstanceByShortType(string shortType, Tile tile) => Find(kind => kind.ShortType == shortType, shortType).Create(tile);

    public static string GetShortType(AddOn addOn) => Find(kind => kind.Type == addOn.GetType().Name, addOn.GetType().Name).ShortType;

    private static (string ShortType, string Type, Func<Tile, AddOn> Create) Find(
        Predicate<(string ShortType, string Type, Func<Tile, AddOn> Create)> matches, string wanted)
    {
        int index = Array.FindIndex(KINDS, matches);
        return index >= 0 ? KINDS[index] : throw new ArgumentException("Unknown short type: " + wanted);
    }
}

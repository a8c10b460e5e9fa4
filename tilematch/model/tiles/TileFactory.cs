/*
 * Creates tiles from a class name or a short type, and maps a tile back to its short type. One
 * table feeds three dictionaries, which the static initialisers build once and which are only read
 * afterwards. A short type is first turned into a class name and then takes the same path as
 * creation by name. Unknown input ends in an ArgumentException in either direction.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Makes tiles by class name or by the letter that level files use.</summary>
public static class TileFactory
{
    /// <summary>
    /// Static fields initialise in textual order, so this table must stay above the dictionaries
    /// built from it. Class names must be unique, and so must the short types that are not null,
    /// because ToDictionary throws on a duplicate and the class could then not be used. Case
    /// counts: "m" is MultiTile, "M" is Multi3Tile.
    /// </summary>
    private static readonly (string? ShortType, string Type, Func<Tile> Create)[] KINDS =
    [
        ("b", nameof(BreakerBoosterTile), () => new BreakerBoosterTile()),
        ("B", nameof(MagnetBoosterTile), () => new MagnetBoosterTile()),
        ("c", nameof(MovesBoosterTile), () => new MovesBoosterTile()),
        ("C", nameof(MovesChangerTile), () => new MovesChangerTile()),
        ("F", nameof(FloorTile), () => new FloorTile()),
        ("g", nameof(Floor2Tile), () => new Floor2Tile()),
        ("h", nameof(HorizontalBoosterTile), () => new HorizontalBoosterTile()),
        ("H", nameof(Horizontal2BoosterTile), () => new Horizontal2BoosterTile()),
        ("i", nameof(IceTile), () => new IceTile()),
        ("k", nameof(KeyTile), () => new KeyTile()),
        ("l", nameof(LockTile), () => new LockTile()),
        ("m", nameof(MultiTile), () => new MultiTile()),
        ("M", nameof(Multi3Tile), () => new Multi3Tile()),
        ("n", nameof(MultiBlockingTile), () => new MultiBlockingTile()),
        ("r", nameof(RainBoosterTile), () => new RainBoosterTile()),
        ("s", nameof(StandardTile), () => new StandardTile()),
        ("S", nameof(SwitchBoosterTile), () => new SwitchBoosterTile()),
        ("v", nameof(VerticalBoosterTile), () => new VerticalBoosterTile()),
        ("V", nameof(Vertical2BoosterTile), () => new Vertical2BoosterTile()),
        ("w", nameof(ViralSpawnTile), () => new ViralSpawnTile()),
        ("z", nameof(SingleTile), () => new SingleTile()),
        (null, nameof(FixerBoosterTile), () => new FixerBoosterTile()),
        (null, nameof(TimeBoosterTile), () => new TimeBoosterTile()),
        (null, nameof(GhostTile), () => new GhostTile()),
        (null, nameof(PreviewTile), () => new PreviewTile()),
        (null, nameof(WildcardTile), () => new WildcardTile()),
        (null, nameof(BreakerBombTile), () => new BreakerBombTile()),
        (null, nameof(FixerBombTile), () => new FixerBombTile()),
        (null, nameof(HammerBombTile), () => new HammerBombTile()),
        (null, nameof(HorizontalBombTile), () => new HorizontalBombTile()),
        (null, nameof(Horizontal2BombTile), () => new Horizontal2BombTile()),
        (null, nameof(JokerBombTile), () => new JokerBombTile()),
        (null, nameof(MagnetBombTile), () => new MagnetBombTile()),
        (null, nameof(MovesBombTile), () => new MovesBombTile()),
        (null, nameof(RainBombTile), () => new RainBombTile()),
        (null, nameof(SwitchBombTile), () => new SwitchBombTile()),
        (null, nameof(TimeBombTile), () => new TimeBombTile()),
        (null, nameof(VerticalBombTile), () => new VerticalBombTile()),
        (null, nameof(Vertical2BombTile), () => new Vertical2BombTile()),
    ];

    /// <summary>
    /// Stores delegates, not tiles, so each creation yields a fresh instance. Tile.CreatePartner
    /// looks up its runtime class name through NewInstance, so a kind without a row cannot get a
    /// partner.
    /// </summary>
    private static readonly Dictionary<string, Func<Tile>> constructors = KINDS.ToDictionary(kind => kind.Type, kind => kind.Create);

    /// <summary>
    /// Rows with a null short type are left out, since a dictionary key cannot be null; GhostTile,
    /// for one, can be made by class name only.
    /// </summary>
    private static readonly Dictionary<string, string> typesByShortType =
        KINDS.Where(kind => kind.ShortType is not null).ToDictionary(kind => kind.ShortType!, kind => kind.Type);

    /// <summary>
    /// Inverts the map above and so has to be initialised after it.
    /// </summary>
    private static readonly Dictionary<string, string> shortTypesByType = typesByShortType.ToDictionary(pair => pair.Value, pair => pair.Key);

    /// <summary>A new tile of the class with this simple name.</summary>
    public static Tile NewInstance(string name) =>
        constructors.TryGetValue(name, out Func<Tile>? create) ? create() : throw new ArgumentException("Unknown tile type: " + name);

    public static Tile NewInstanceByShortType(string shortType) =>
        typesByShortType.TryGetValue(shortType, out string? type)
            ? NewInstance(type)
            : throw new ArgumentException("Unknown shortType: " + shortType);

    /// <summary>
    /// Goes by the runtime class, so a Floor2Tile gives "g" although it derives from FloorTile,
    /// which has "F". A GhostTile throws, as its row has no short type.
    /// </summary>
    public static string GetShortType(Tile tile) =>
        shortTypesByType.TryGetValue(tile.GetType().Name, out string? shortType)
            ? shortType
            : throw new ArgumentException("Unknown short type: " + tile.GetType().Name);
}

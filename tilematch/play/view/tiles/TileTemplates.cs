/*
 * Turns a tile of the model into a game object on the board, with a child called Body that carries
 * what is drawn. Create sets up both objects and Build picks the view for the tile's type and
 * fills its renderers through the small helpers below. WithParts also enters extra renderers in
 * the view's parts, which TileView shades together with the slab. Create does not call Initialize,
 * and until that is done the view neither hears its tile's events nor has its place.
 */
namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>Builds the view of each kind of tile: a body that moves on its place, a slab, and what lies on it.</summary>
internal static class TileTemplates
{
    private const float IconSize = 76;
    /// <summary>
    /// The key and the moves badge share this place, measured from the middle of the body.
    /// </summary>
    private static readonly Vector2 corner = new(28, 36);

    public static TileView Create(Tile tile, GameObject board)
    {
        // Kept inactive until the body and the view are attached, so that nothing on it starts
        // half built. A tile without a name lends the object its type's name.
        var thing = new GameObject(tile.name ?? tile.GetType().Name, board, active: false);
        GameObject body = thing.Child("Body");
        // Starts switched off, since a tile at rest needs no frames; the first Play or change of
        // IsLifted switches it on.
        TileBody moves = body.Add(new TileBody { Enabled = false });
        TileView view = thing.Add(Build(tile, moves));
        thing.SetActive(true);
        return view;
    }

    private static TileView Build(Tile tile, TileBody body)
    {
        GameObject slab = body.GameObject;
        // The first arm that fits wins, so narrow types stand before wide ones. KeyTile, IceTile,
        // MovesChangerTile and MultiTile are icon tiles too and must come before IconTile, which
        // would otherwise claim them. A subtype without an arm takes its base's view, as
        // JokerBombTile does with BombTile, and a kind that fits nowhere throws. Where faces is
        // left out, the view keeps TileFaces.Plain; where tileSet is null, TileView draws and
        // shades no slab.
        return tile switch
        {
            FloorTile => new StarFloorTileView(tile, body)
            {
                tileSet = null,
                backgroundChild = Part(slab, "Background", SpecialArt.Floor, Vector2.Zero, 100),
                itemChild = Part(slab, "Item", null, Vector2.Zero, 64),
                bubbleChild = Part(slab, "Bubble", SpecialArt.Bubble, Vector2.Zero, 90),
            },
            KeyTile => WithParts(
                new KeyTileView(tile, body) { tileSet = Slab(slab), icon = Icon(slab), keyIconChild = Part(slab, "Key", SpecialArt.Key, corner, 42) }, v => [v.keyIconChild]),
            IceTile => WithParts(
                new IceTileView(tile, body)
                {
                    tileSet = Slab(slab),
                    icon = Icon(slab),
                    leftIce = Part(slab, "Left ice", SpecialArt.IceCap(isLeft: true), Vector2.Zero, 100),
                    rightIce = Part(slab, "Right ice", SpecialArt.IceCap(isLeft: false), Vector2.Zero, 100),
                }, v => [v.leftIce, v.rightIce]),
            MovesChangerTile => WithParts(
                new MovesChangerTileView(tile, body) { tileSet = Slab(slab), icon = Icon(slab), movesModifierChild = Part(slab, "Moves", null, corner, 42) },
                v => [v.movesModifierChild]),
            MultiTile => WithParts(
                new MultiTileView(tile, body) { tileSet = Slab(slab), icon = Icon(slab), blockedIconChild = Part(slab, "Wrapping", null, Vector2.Zero, 100) },
                v => [v.blockedIconChild]),
            IconTile => new StandardTileView(tile, body) { tileSet = Slab(slab), icon = Icon(slab) },
            ViralSpawnTile => new ViralSpawnTileView(tile, body) { tileSet = Slab(slab), faces = SpecialArt.SpawnFaces, icon = Icon(slab, 84) },
            SingleTile => WithParts(
                new SingleTileView(tile, body)
                {
                    tileSet = Slab(slab),
                    faces = SpecialArt.SingleFaces,
                    icon = Icon(slab),
                    sparcleChild = Part(slab, "Sparkle", SpecialArt.Sparkle, new(-28, 38), 34),
                    counterChild = Counter(slab),
                }, v => [v.sparcleChild]),
            LockTile => WithParts(
                new LockTileView(tile, body)
                {
                    tileSet = Slab(slab),
                    faces = SpecialArt.LockFaces,
                    lamps = Part(slab, "Lamps", null, Vector2.Zero, 100),
                    blockedChild = Part(slab, "Lid", SpecialArt.LockLid, Vector2.Zero, 100),
                }, v => [v.lamps, v.blockedChild]),
            MultiBlockingTile => WithParts(new MultiBlockingTileView(tile, body) { tileSet = Slab(slab), rock = Part(slab, "Rock", null, Vector2.Zero, 92) }, v => [v.rock]),
            BoosterTile booster => new BoosterTileView(tile, body)
            {
                tileSet = Slab(slab),
                faces = SpecialArt.BoosterFaces,
                icon = Part(slab, "Animal", BoosterArt.Animal(booster.boosterName), new(0, 2), 84),
            },
            BombTile bomb => new BombTileView(tile, body) { tileSet = null, icon = Part(slab, "Bomb", BoosterArt.Bomb(bomb.boosterName), Vector2.Zero, 104) },
            GhostTile => new GhostTileView(tile, body) { tileSet = Part(slab, "Item", SpecialArt.Reach, Vector2.Zero, 100) },
            PreviewTile => new PreviewTileView(tile, body) { tileSet = Part(slab, "Item", SpecialArt.Reach, Vector2.Zero, 100) },
            WildcardTile => new WildcardTileView(tile, body) { tileSet = Slab(slab), faces = SpecialArt.WildcardFaces },
            _ => throw new ArgumentException($"Nothing shows a {tile.GetType().Name}."),
        };
    }

    /// <summary>
    /// The parts come through a function because they are made in the view's own initializer and
    /// can be read only afterwards. T keeps the exact type, so the function can name members such
    /// as keyIconChild. A renderer left out of the list, like the counter of a single tile, keeps
    /// its colour when the tile falls into shade.
    /// </summary>
    private static T WithParts<T>(T view, Func<T, SpriteRenderer[]> parts) where T : TileView
    {
        view.parts.AddRange(parts(view));
        return view;
    }

    /// <summary>
    /// Sits on the body itself and gets no picture, because TileView.PerformUpdate takes one from
    /// faces. Ghost and preview tiles use Part with a fixed picture instead: their PerformUpdate is
    /// empty and would never set one.
    /// </summary>
    private static SpriteRenderer Slab(GameObject body) => body.Add(new SpriteRenderer { Size = 100 });

    private static SpriteRenderer Icon(GameObject body, float size = IconSize) => Part(body, "Icon", null, new(-1, 1), size);

    /// <summary>
    /// The place is relative to the body, so the part follows its lift and its clips. A null
    /// picture is for a view that chooses it while redrawing, as LockTileView does for its lamps.
    /// </summary>
    private static SpriteRenderer Part(GameObject body, string name, Picture? picture, Vector2 place, float size)
    {
        GameObject part = body.Child(name);
        part.Transform.LocalPosition = new(place, 0);
        return part.Add(new SpriteRenderer { Picture = picture, Size = size });
    }

    /// <summary>
    /// Starts disabled; SingleTileView shows it at a redraw if the countdown is above zero and the
    /// tile is not fully covered.
    /// </summary>
    private static TextRenderer Counter(GameObject body)
    {
        GameObject part = body.Child("Counter");
        part.Transform.LocalPosition = new(24, -30, 0);
        return part.Add(new TextRenderer { Style = TextStyle.Title, Size = 44, Color = Palette.White, Enabled = false });
    }
}

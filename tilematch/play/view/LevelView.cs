namespace Quillster.Mahjong.Game.View;

/// <summary>
/// The board: a view for each tile of the level, and the way from a touch to a move. The parts of this class tell how the board is laid out
/// and built up, how it hears touches and gives hints, and how a level runs from its start to its end.
/// </summary>
public sealed partial class LevelView : SingletonBaseView<LevelView>
{
    /// <summary>Small boards come closer, up to this.</summary>
    private const float LargestScale = 1.45f;
    private readonly Dictionary<Tile, TileView> tileViews = [];
    private List<TileView> changed = [], redrawn = [];
    private Vector2 offset;

    /// <summary>Added to every layer's number; not 0 only while the board builds up.</summary>
    private int layerOffset;

    public int tileWidth { get; init; } = 96;
    public int tileHeight { get; init; } = 116;

    /// <summary>How much further left and up each layer lies.</summary>
    public int layerShiftX { get; init; } = -9;
    public int layerShiftY { get; init; } = -10;

    /// <summary>What is shown and hidden with the board.</summary>
    public required GameObject canvasGameAndUi { get; init; }
    public required CoroutineQueueComponent coroutineQueueComponent { get; init; }

    public Level? level { get; private set; }

    /// <summary>Off while a reshuffle tries out boards that nobody should see.</summary>
    public bool performTileViewUpdate { get; set; } = true;

    /// <summary>Blocked tiles lie in the shade. Not against the clock.</summary>
    public bool dimBlockedTiles { get; private set; }

    /// <summary>Where a tile stands that has this cell and layer.</summary>
    public Vector3 CalculatePosition(int x, int y, int layerIndex)
    {
        int above = layerIndex + layerOffset - 1;
        return new(
            offset.X + x * tileWidth / 2 + tileWidth / 2 + layerShiftX * above,
            offset.Y - tileHeight / 2 - y * tileHeight / 2 - layerShiftY * above,
            -(layerIndex + 1) - .03f * (x + y));
    }

    public TileView? FindTileView(Tile? tile) => tile is not null && tileViews.TryGetValue(tile, out TileView? view) ? view.OrNone() : null;

    public TileView? GetTileViewAtPosition(int anchorX, int anchorY) => FindTileView(level?.GetTileAtPosition(anchorX, anchorY));

    /// <summary>The tile's view on its place, made if it has none.</summary>
    public TileView AddTileView(Tile tile)
    {
        if (FindTileView(tile) is not { } view)
        {
            tileViews[tile] = view = TileTemplates.Create(tile, GameObject);
            view.Initialize();
        }
        view.UpdatePosition();
        return view;
    }

    /// <summary>Brings a tile's view in line with whether it is still on the board.</summary>
    public TileView? UpdateTileView(Tile tile)
    {
        if (!tile.removed) return AddTileView(tile);
        TileView? view = FindTileView(tile);
        view?.DestroyView();
        return view;
    }

    /// <summary>Every tile shows again what the free-tile rule says.</summary>
    public void ResetShowAsBlocked()
    {
        if (level is null) return;
        foreach (Tile tile in level.remainingTiles)
            if (FindTileView(tile) is { } view)
            {
                view.updateShowAsBlockedOnUpdate = true;
                view.OnUpdated();
            }
    }

    /// <summary>The last lock is open: keys that are left are of no use.</summary>
    public void MakeKeysDisappearIfRequired()
    {
        foreach (Tile tile in level?.remainingTiles.ToArray() ?? [])
            if (FindTileView(tile) is KeyTileView view) view.MakeKeyDisappearIfRequired(true);
    }

    public void SetVisible(bool visible) => canvasGameAndUi.SetActive(visible);

    /// <summary>The tile no longer finds this view, which may still play its end.</summary>
    internal void Forget(TileView view)
    {
        if (tileViews.TryGetValue(view.tile, out TileView? known) && known == view) tileViews.Remove(view.tile);
    }

    /// <summary>Redraws a view in the next frame, once, however often its tile changes until then.</summary>
    internal void RedrawLater(TileView view) => changed.Add(view);

    protected override void Created()
    {
        base.Created();
        Subscribe();
    }

    protected override void Frame()
    {
        (changed, redrawn) = (redrawn, changed);
        foreach (TileView view in redrawn) view.Redraw();
        redrawn.Clear();
        ProcessTouchInput();
        UpdateHint();
        UpdateViralSpawnHint();
        CheckTimeOver();
    }

    /// <summary>Puts the middle of the board on the view's origin.</summary>
    private void CalculatePositionsOffset()
    {
        (layerOffset, offset) = (0, Vector2.Zero);
        Bounds board = Bounds.Empty;
        foreach (Tile tile in level!.allTiles) board = board.Include(CalculatePosition(tile.x, tile.y, tile.layer!.index).AsVector2());
        offset = -board.Center;
        Vector2 room = new(Level.WIDTH * tileWidth, Level.HEIGHT * tileHeight), size = board.Size + new Vector2(tileWidth, tileHeight);
        Transform.LocalScale = new(Math.Clamp(MathF.Min(room.X / size.X, room.Y / size.Y), 1, LargestScale));
    }

    private void OnTileReplaced(Level level, Tile oldTile, Tile newTile)
    {
        if (level != this.level) return;
        UpdateTileView(oldTile);
        UpdateTileView(newTile);
    }
}

using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Harrowmint.Doravix.TapMatch.Levels.View;

/// <summary>Shows a level as one tile view for each tile of its board.</summary>
public abstract class LevelViewBase : Component
{
    private readonly Dictionary<string, TileView> tileViews = new(StringComparer.Ordinal);

    /// <summary>Half-cells are counted from a corner of the playfield, places on the screen from its middle.</summary>
    private static readonly Vector2 center = new(Level.WIDTH / 2f, Level.HEIGHT / 2f);

    public Level? level { get; private set; }

    /// <summary>Brings the middle of the board to the middle of the view.</summary>
    public Vector2 offset { get; private set; }

    /// <summary>Width and height of the whole board in tiles.</summary>
    public Vector2 boardSize { get; private set; }

    /// <summary>Parent of all tile views on the board.</summary>
    public required GameObject contentChild { get; init; }

    /// <summary>Tiles in it stand before the shade of a lesson.</summary>
    public required GameObject HighlightChild { get; init; }

    public TileSetView tileSetView { get; set; } = null!;

    public virtual void Initialize(Level level)
    {
        if (this.level is not null) throw new InvalidOperationException("level already active!");
        ClearLevel();
        this.level = level;
        CalculatePositionsOffset(level);
    }

    public virtual void ClearLevel()
    {
        DeleteAllTileViews();
        level = null;
    }

    public void DeleteAllTileViews()
    {
        foreach (TileView view in tileViews.Values) view.GameObject.Destroy();
        tileViews.Clear();
    }

    public TileView? FindTileView(Tile tile) => tileViews.GetValueOrDefault(tile.name);

    /// <summary>The tile's view, made if there is none yet, at its place.</summary>
    public TileView AddTileView(Tile tile)
    {
        if (!tileViews.TryGetValue(tile.name, out TileView? view))
            tileViews[tile.name] = view = TileView.Create(contentChild, (LevelView)this, tile, tileSetView.GetTile(tile.iconNumber));
        view.UpdatePosition();
        return view;
    }

    public virtual IEnumerator AddTileViewsCo(bool animate)
    {
        foreach (Tile tile in level!.allTiles) AddTileView(tile);
        yield break;
    }

    /// <summary>Each higher layer lies in front, and within a layer what is further right or down.</summary>
    public Vector3 CalculateTileViewPosition(int x, int y, int layerIndex) =>
        new(new Vector2(x, y) / Level.TILE_SIZE - center + offset, -(layerIndex + 1) - .05f * (x - y));

    /// <summary>A place in the content's space in half-cells; the middle of a tile is at its x + 1 and y + 1.</summary>
    public Vector2 ToHalfCells(Vector2 place) => (place - offset + center) * Level.TILE_SIZE + Vector2.One;

    public void Highlight(Tile tile) => FindTileView(tile)?.Transform.SetParent(HighlightChild.Transform);

    /// <summary>The view leaves the board for the stack.</summary>
    internal void Release(TileView view) => tileViews.Remove(view.tile.name);

    /// <summary>The view comes back from the stack.</summary>
    internal void Accept(TileView view)
    {
        tileViews[view.tile.name] = view;
        view.Transform.SetParent(contentChild.Transform);
    }

    private void CalculatePositionsOffset(Level level)
    {
        if (level.allTiles.Count == 0) return;
        (Vector2 low, Vector2 high) = (new(float.MaxValue), new(float.MinValue));
        foreach (Tile tile in level.allTiles)
        {
            Vector2 place = new Vector2(tile.x, tile.y) / Level.TILE_SIZE - center;
            (low, high) = (Vector2.Min(low, place), Vector2.Max(high, place));
        }
        (offset, boardSize) = (-(low + high) / 2, high - low + Vector2.One);
    }
}

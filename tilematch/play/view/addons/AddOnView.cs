namespace Quillster.Mahjong.Game.View.AddOns;

/// <summary>The look of a marker on a tile, and its part in the tile's solve.</summary>
public class AddOnView : BaseView
{
    public TileView? tileView { get; private set; }

    /// <summary>What is seen of the marker itself.</summary>
    public SpriteRenderer? iconChild { get; init; }

    protected Tile? tile => tileView?.tile;

    public void Initialize(TileView tileView)
    {
        this.tileView = tileView;
        if (iconChild is not null) tileView.parts.Add(iconChild);
        Attach();
    }

    /// <summary>Takes the marker off its tile.</summary>
    public void Detach()
    {
        if (tileView is null) return;
        OnDetach(tileView);
        if (iconChild is not null) tileView.parts.Remove(iconChild);
        tileView = null;
        GameObject.Destroy();
    }

    /// <summary>Draws the marker as the tile stands.</summary>
    public virtual void PerformUpdate()
    {
        if (iconChild is not null) iconChild.Enabled = tile?.isFullyCovered == false;
    }

    /// <summary>True if the marker takes over how its tile leaves.</summary>
    public virtual bool PerformSolved(Tile causer) => false;

    public virtual void DestroyVisibleChildren()
    {
        if (iconChild is not null) iconChild.Enabled = false;
    }

    protected virtual void Attach() { }

    /// <summary>Puts back what the marker changed.</summary>
    protected virtual void OnDetach(TileView tileView) => tileView.ResetOriginalTileSprites();
}

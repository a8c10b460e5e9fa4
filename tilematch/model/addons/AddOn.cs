namespace Quillster.Mahjong.Game.Model.AddOns;

/// <summary>A marker that one tile carries on top of its kind.</summary>
public abstract class AddOn
{
    protected AddOn(Tile tile)
    {
        if (!IsCompatibleWith(tile))
            throw new ArgumentException($"{GetType().Name} is not compatible with {tile?.GetType().Name}");
        this.tile = tile;
    }

    public Tile tile { get; }

    public string shortType => AddOnFactory.GetShortType(this);

    public abstract bool IsCompatibleWith(Tile? tile);

    /// <summary>Runs when the carrying tile is solved for good.</summary>
    public virtual void SolveSpecial(Tile causer)
    {
    }

    /// <summary>Puts a new add-on of the same kind on another tile.</summary>
    public virtual void CopyTo(Tile otherTile)
    {
        if (otherTile.addOn is not null)
            throw new InvalidOperationException($"{otherTile} already has an add-on: {otherTile.addOn}");
        otherTile.AddAddOn(AddOnFactory.NewInstance(GetType().Name, otherTile));
    }
}

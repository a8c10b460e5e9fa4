namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A tile that can never be selected, whatever the free-tile rule says.</summary>
public abstract class BlockingTile : Tile
{
    /// <summary>What the free-tile rule says.</summary>
    public bool originalIsAccessible { get; private set; }

    public override bool WillSolve(Tile? tile) => false;

    protected override void ComputeIsAccessible()
    {
        base.ComputeIsAccessible();
        originalIsAccessible = LastAccessible;
        isAccessible = false;
        if (originalIsAccessible)
            TriggerUpdated();
    }
}

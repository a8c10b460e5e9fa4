namespace Quillster.Mahjong.Game.Model.AddOns;

/// <summary>Hides the tile until it is free after a move.</summary>
public sealed class FogAddOn(Tile carrier) : AddOn(carrier)
{
    public override bool IsCompatibleWith(Tile? tile) => tile is BoosterTile or SingleTile or StandardTile or KeyTile;

    public void OnMove(Level.MoveReason moveReason)
    {
        if (!tile.isAccessible || tile.addOn != this)
            return;
        tile.RemoveAddOn<FogAddOn>();
        tile.TriggerUpdated();
    }
}

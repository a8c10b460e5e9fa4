namespace Quillster.Mahjong.Game.Model.AddOns;

/// <summary>Gives extra time when its tile is solved.</summary>
public sealed class TimeAddOn(Tile carrier) : AddOn(carrier)
{
    public override bool IsCompatibleWith(Tile? tile) => tile is StandardTile;
}

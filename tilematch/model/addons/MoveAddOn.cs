namespace Quillster.Mahjong.Game.Model.AddOns;

/// <summary>Gives an extra move when its tile is solved.</summary>
public sealed class MoveAddOn : AddOn
{
    public MoveAddOn(Tile tile) : base(tile)
    {
        if (tile is MovesChangerTile movesChanger)
            movesChanger.movesModifier = 0;
    }

    public override bool IsCompatibleWith(Tile? tile) => tile is StandardTile or MovesChangerTile;
}

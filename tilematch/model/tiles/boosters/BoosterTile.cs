namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A pair tile that carries a booster instead of an icon: solving the pair fires the booster's bomb.</summary>
public abstract class BoosterTile : PairTile
{
    public const string TYPE_SUFFIX = "BoosterTile";

    /// <summary>The class is named after its booster.</summary>
    public BoosterName boosterName => EnumUtil.Parse<BoosterName>(GetType().Name[..^TYPE_SUFFIX.Length]);

    /// <summary>Only the very same kind matches: a kind and the one derived from it do not.</summary>
    public override bool WillSolve(Tile? tile) => tile?.GetType() == GetType();
}

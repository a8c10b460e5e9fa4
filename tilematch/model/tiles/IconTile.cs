using System.Globalization;

namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A pair tile that matches by its icon.</summary>
public abstract class IconTile : PairTile
{
    internal const string PAIR_ID_PREFIX = "IconTile/";

    private static readonly string[] PAIR_IDS =
        [.. Enumerable.Range(0, Level.ICON_NUMBERS_COUNT).Select(icon => PAIR_ID_PREFIX + icon.ToString(CultureInfo.InvariantCulture))];

    /// <summary>The icon, or -1 while the tile has none.</summary>
    public int iconNumber { get; set; } = -1;

    /// <summary>Keeps the icon when the board gets new ones.</summary>
    public bool fixedIconNumber { get; set; }

    public override string pairId => iconNumber < 0 ? PAIR_ID_PREFIX + "-1" : PAIR_IDS[iconNumber];

    /// <summary>A special tile that has lost what made it special becomes a plain one.</summary>
    public virtual bool canBeConvertedToStandardTile => false;

    public override bool WillSolve(Tile? tile) => tile is IconTile other && other.iconNumber == iconNumber;

    public override Tile CreatePartner(bool reset)
    {
        var partner = (IconTile)base.CreatePartner(reset);
        partner.iconNumber = iconNumber;
        return partner;
    }

    public void ReplaceWithStandardTile()
    {
        var standardTile = new StandardTile { level = level, iconNumber = iconNumber };
        addOn?.CopyTo(standardTile);
        standardTile.ReplaceAtPosition(this, true);
        ModelLog.Debug($"Replaced {this} with new standard tile {standardTile}");
    }
}

using System.Globalization;

namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A pair tile that gives or takes moves; every pair solve turns one into the other.</summary>
public sealed class MovesChangerTile : IconTile
{
    /// <summary>Moves given when the tile is solved; negative: moves taken.</summary>
    public int movesModifier { get; set; } = 1;

    public string movesModifierString => movesModifier.ToString("+0;-0;0", CultureInfo.InvariantCulture);

    public override bool canBeConvertedToStandardTile => movesModifier == 0;

    public void FlipMovesModifier()
    {
        movesModifier = -movesModifier;
        TriggerUpdated();
    }

    public override void OnMove(Level.MoveReason moveReason)
    {
        base.OnMove(moveReason);
        if (moveReason == Level.MoveReason.SolvePair)
            FlipMovesModifier();
    }

    public override Tile CreatePartner(bool reset)
    {
        var partner = (MovesChangerTile)base.CreatePartner(reset);
        partner.movesModifier = reset ? 0 : movesModifier;
        return partner;
    }
}

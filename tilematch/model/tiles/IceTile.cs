namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A pair tile that needs both sides open, unless the ice on a side has been broken.</summary>
public sealed class IceTile : IconTile
{
    private bool isManuallyUnblockedLeft;
    private bool isManuallyUnblockedRight;

    /// <summary>Free but for one side.</summary>
    public bool isPartlyAccessible { get; private set; }

    public int blockCounter => (isBlockedLeft ? 1 : 0) + (isBlockedRight ? 1 : 0);

    public bool isBlockedOnBothSides => isBlockedLeft && isBlockedRight;

    public override bool canBeConvertedToStandardTile => blockCounter == 0 && isFullyVisible;

    public override void Validate()
    {
        bool wasPartlyAccessible = isPartlyAccessible;
        base.Validate();
        if (isPartlyAccessible != wasPartlyAccessible)
            TriggerUpdated();
    }

    /// <summary>Breaks the ice on both sides; an uncovered tile is free at once.</summary>
    public void Unblock()
    {
        isManuallyUnblockedLeft = true;
        isManuallyUnblockedRight = true;
        layer?.valid = false;
        level.Validate();
    }

    /// <summary>Breaks the ice on one blocked side; the next validation takes note of it.</summary>
    public void DecreaseBlockCounter()
    {
        if (isBlockedLeft && !isManuallyUnblockedLeft)
            isManuallyUnblockedLeft = true;
        else if (isBlockedRight && !isManuallyUnblockedRight)
            isManuallyUnblockedRight = true;
        else
            throw new InvalidOperationException("blockedCounter already 0!");
    }

    public override Tile CreatePartner(bool reset)
    {
        var partner = (IceTile)base.CreatePartner(reset);
        partner.isManuallyUnblockedLeft = reset;
        partner.isManuallyUnblockedRight = reset;
        return partner;
    }

    protected override void ComputeIsAccessible()
    {
        base.ComputeIsAccessible();
        isBlockedLeft &= !isManuallyUnblockedLeft;
        isBlockedRight &= !isManuallyUnblockedRight;
        isAccessible = LastFullyVisible && blockCounter == 0;
        isPartlyAccessible = LastFullyVisible && blockCounter == 1;
    }
}

using Harrowmint.Shared.Ads;

namespace Harrowmint.Doravix;

/// <summary>Lets the house's products take turns.</summary>
public sealed class HouseAdRotation
{
    private int currentIndex;

    /// <param name="withLostrava">Whether the third product takes part; it then comes first.</param>
    public HouseCard Next(bool withLostrava)
    {
        currentIndex = currentIndex == 0 && withLostrava ? 2 : currentIndex + 1;
        return (currentIndex % (withLostrava ? 3 : 2)) switch
        {
            0 => HouseCards.Pelloran,
            1 => HouseCards.Mirvenza,
            _ => HouseCards.Lostrava,
        };
    }
}

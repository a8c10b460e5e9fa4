using Doravix.Engine;

namespace Harrowmint.Shared.Ads;

/// <summary>For each placement of the program the unit that the advertising service knows it by. Filled at the start.</summary>
public sealed class AdUnits
{
    public static AdUnits instance => World.Nearest!.Service<AdUnits>();

    public Dictionary<string, string> Banners { get; } = new(StringComparer.Ordinal);
    public Dictionary<string, string> Interstitials { get; } = new(StringComparer.Ordinal);
    public Dictionary<string, string> RewardedAds { get; } = new(StringComparer.Ordinal);
}

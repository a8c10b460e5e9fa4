namespace Harrowmint.Shared.Ads;

/// <summary>Where advertisements may come from. So far there is a way to one of them.</summary>
public enum Provider { AdMob, Applovin, Third }

namespace Harrowmint.Doravix;

/// <summary>Knows when the next card between two matches may come. All times are seconds of real time since the program started.</summary>
public sealed class AdPacing
{
    /// <summary>Between two cards of the house that stand in for something else.</summary>
    public const float HOUSE_AD_INTERSTITIAL_INTERVAL = 300;

    /// <summary>How long people are left alone by those when they come.</summary>
    public const float HOUSE_AD_INTERSTITIAL_DELAY_AFTER_START = 120;

    private const float UsualInterval = 90;
    private double lastInterstitialAt, lastInterstitialHouseAdAt;

    /// <summary>Seconds between two cards. Nothing or less means the usual time.</summary>
    public float interstitialsInterval { get; set => field = value > 0 ? value : UsualInterval; } = UsualInterval;

    /// <summary>People have come. From their second visit on, the first match may already be followed by a card.</summary>
    public void SessionStarted(int sessionsCount, double now)
    {
        lastInterstitialHouseAdAt = now - HOUSE_AD_INTERSTITIAL_INTERVAL + HOUSE_AD_INTERSTITIAL_DELAY_AFTER_START;
        if (sessionsCount > 1) lastInterstitialAt = now - interstitialsInterval;
    }

    public bool IsInterstitialDue(double now) => now - lastInterstitialAt >= interstitialsInterval;
    public void InterstitialShown(double now) => lastInterstitialAt = now;

    /// <summary>Whether a card of the house may stand in. If so, it counts as shown.</summary>
    public bool TakeHouseAd(double now)
    {
        if (now - lastInterstitialHouseAdAt <= HOUSE_AD_INTERSTITIAL_INTERVAL) return false;
        lastInterstitialHouseAdAt = now;
        return true;
    }
}

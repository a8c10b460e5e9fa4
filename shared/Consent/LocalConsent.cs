namespace Harrowmint.Shared.Ads.AdMob;

/// <summary>Nothing leaves this machine, so there is nothing to consent to.</summary>
public sealed class LocalConsent : IConsentClient
{
    public ConsentStatus Status => ConsentStatus.NotRequired;
    public bool CanRequestAds => true;

    public void UpdateInformation(Action<string?> callback) => callback(null);
    public void ShowFormIfRequired(Action<string?> callback) => callback(null);
    public void ShowPrivacyOptions(Action<string?> callback) => callback(null);
}

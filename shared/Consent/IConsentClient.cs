namespace Harrowmint.Shared.Ads.AdMob;

/// <summary>A service that knows where consent to advertising is needed, asks for it and keeps the answer. It calls back with null, or with what went wrong.</summary>
public interface IConsentClient
{
    ConsentStatus Status { get; }
    bool CanRequestAds { get; }

    void UpdateInformation(Action<string?> callback);

    /// <summary>Calls back when the person is done with the form, or at once if none is needed.</summary>
    void ShowFormIfRequired(Action<string?> callback);
    void ShowPrivacyOptions(Action<string?> callback);
}

namespace Harrowmint.Shared.Ads;

/// <summary>Does the loading when its <see cref="AdsLoader"/> finds that it is time.</summary>
public interface IAdsLoaderWorker
{
    /// <summary>There is something to load now.</summary>
    bool WillLoadAd();

    /// <summary>Starts one load and tells for which placement, or null if it started none.</summary>
    string? LoadAd();
}

namespace Harrowmint.Shared.Ads;

/// <summary>Advertisements that take the whole screen.</summary>
public interface IFullScreenAd
{
    /// <summary>It is loading and must not be disturbed.</summary>
    bool blocksLoading { get; }
    bool showing { get; }

    void Initialize();
    bool IsReady(string placement);

    /// <summary>Calls back exactly once, on the main thread: true after the advertisement was shown and closed.</summary>
    void Show(string placement, Action<bool, string?> callback);
}

/// <summary>An advertisement between two matches.</summary>
public interface IInterstitial : IFullScreenAd
{
    /// <summary>One was wanted, but none was there.</summary>
    void TrackNotReady(string placement);
}

/// <summary>An advertisement that somebody watches for a reward.</summary>
public interface IRewardedAd : IFullScreenAd;

/*
 * Loads and shows full-screen advertisements for the placements that a derived class supplies.
 * Initialize creates an AdsLoader once the service is ready; the loader asks WillLoadAd and LoadAd
 * for work and is told how each load and show went. Show keeps the caller's callback until a
 * Hidden or DisplayFailed event, or an early refusal, answers it. Events from the service pass
 * through OnHappened to Handle on the main thread, where they are matched to a placement by unit
 * id.
 */
using Doravix.Engine;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Ads.Applovin;

/// <summary>Full-screen advertisements of one kind, from the service to the facade. Whatever the service reports goes on on the main thread.</summary>
public abstract class ApplovinAdBase : IFullScreenAd, IAdsLoaderWorker
{
    private const float InitialLoadDelay = 5;
    private readonly Clock clock = World.Current.Clock;
    /// <summary>
    /// What the service said about the last loaded advertisement of each placement. Written on
    /// Loaded and read by Show.
    /// </summary>
    private readonly Dictionary<string, string> loadedAdInfosByPlacement = new(StringComparer.Ordinal);
    private readonly IFullScreenAdUnits client;
    private readonly string adType, adTypeShown;
    /// <summary>
    /// Null until the service is ready. Until then Show refuses and Handle passes nothing on.
    /// </summary>
    private AdsLoader? adsLoader;
    /// <summary>
    /// Set from Show until its answer. While it is set, Missing reports nothing, so no load starts
    /// behind a showing advertisement.
    /// </summary>
    private Action<bool, string?>? callback;
    private double showAt;

    /// <param name="client">The kind's part of the service.</param>
    /// <param name="adType">Its name in the records.</param>
    /// <param name="adTypeShown">Its name in the list of what was shown last.</param>
    private protected ApplovinAdBase(IFullScreenAdUnits client, string adType, string adTypeShown)
    {
        (this.client, this.adType, this.adTypeShown) = (client, adType, adTypeShown);
        client.Happened += OnHappened;
    }

    public bool blocksLoading => adsLoader is { blocksLoading: true };
    public bool showing => false;

    private protected abstract IReadOnlyDictionary<string, string> AdUnitsByPlacement { get; }

    public void Initialize() => ApplovinWrapper.instance.Initialize(() =>
    {
        IAdMediation service = ApplovinWrapper.instance.client;
        adsLoader = new(service.Name, adType, this, InitialLoadDelay, canLoadInBackground: true, service.NeedsConnection);
    });

    public bool IsReady(string placement) => client.IsReady(AdUnitsByPlacement[placement]);

    public virtual bool WillLoadAd() => Missing is not null;

    public string? LoadAd()
    {
        if (Missing is not { } placement) return null;
        // Comes before the load, so that the request already goes out under the person's present
        // choice.
        ApplovinWrapper.instance.UpdateUserConsent();
        client.Load(AdUnitsByPlacement[placement]);
        return placement;
    }

    public void Show(string placement, Action<bool, string?> callback)
    {
        if (this.callback is not null)
            Log.Error(FormattableString.Invariant($"{GetType().Name}: callback still set. last call to Show was {clock.UnscaledTime - showAt} seconds ago"));
        (showAt, this.callback) = (clock.UnscaledTime, callback);
        // The callback is stored before this check because FireCallback answers through the field,
        // also when nothing can be shown.
        if (adsLoader is null || !IsReady(placement))
        {
            FireCallback(false);
            return;
        }
        adsLoader.NotifyAdShow(showAt);
        if (loadedAdInfosByPlacement.TryGetValue(placement, out string? info)) AdsManager.instance.NotifyAdShow(adTypeShown, info);
        else Log.Error($"{GetType().Name}.Show - loadedAdInfosByPlacement missing item for placement:'{placement}'");
        client.Show(AdUnitsByPlacement[placement]);
    }

    /// <summary>The first placement for which nothing is loaded. None counts while something shows.</summary>
    private string? Missing
    {
        get
        {
            // With two placements of which only the second has nothing loaded, the second is
            // returned; with both ready the result is null and no load is due.
            if (callback is not null) return null;
            foreach ((string placement, string adUnitId) in AdUnitsByPlacement)
                if (!client.IsReady(adUnitId)) return placement;
            return null;
        }
    }

    private void OnHappened(AdEvent what)
    {
        // Taken before the change of thread, so the loader gets the time of the event and not the
        // later one of its handling.
        double now = clock.UnscaledTime;
        ThreadUtil.RunOnMainThread(() => Handle(what, now));
    }

    private void Handle(AdEvent what, double now)
    {
        // Without a match, FirstOrDefault gives an empty pair whose key is null, which the next
        // check relies on.
        string? placement = AdUnitsByPlacement.FirstOrDefault(unit => unit.Value == what.AdUnitId).Key;
        if (placement is null || adsLoader is null)
        {
            Log.Warning("Cannot find placement for sender!");
            // Even an event that fits no placement ends the show, or whoever called Show would go
            // on waiting.
            if (what.Kind is AdEventKind.Hidden or AdEventKind.DisplayFailed) FireCallback(false);
            return;
        }
        // Clicked has no case here and changes nothing.
        switch (what.Kind)
        {
            case AdEventKind.Loaded:
                loadedAdInfosByPlacement[placement] = what.Text;
                Log.Info($"{GetType().Name} loaded ad info: {what.Text}");
                adsLoader.NotifyAdLoaded(placement, now);
                break;
            case AdEventKind.LoadFailed: adsLoader.NotifyAdFailedToLoad(placement, now, what.Text); break;
            case AdEventKind.Displayed: adsLoader.NotifyAdOpening(placement, now); break;
            case AdEventKind.Hidden:
                // The loader hears of the end before the caller does, so its records are up to
                // date if the callback asks for the next advertisement.
                adsLoader.NotifyAdImpression(placement, now);
                FireCallback(true);
                break;
            case AdEventKind.DisplayFailed:
                adsLoader.NotifyAdShowFailed(placement, what.Text);
                FireCallback(false);
                break;
        }
    }

    private void FireCallback(bool success)
    {
        if (callback is not { } waiting)
        {
            Log.Error("ApplovinAdBase callback already fired!");
            return;
        }
        // Cleared before the call, because the waiting code may call Show again at once. Clearing
        // afterwards would wipe out the new callback.
        callback = null;
        waiting(success, null);
    }
}

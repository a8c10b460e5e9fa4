/*
 * Shows and hides the service's banners and reports how much room they take. Initialize starts a
 * polling coroutine once the service is ready, and Poll creates a holder and a banner for each
 * placement as soon as banners are allowed. Until then the other methods find no holder and do
 * nothing. Afterwards Poll measures the active banners again and again, and their holders tell
 * listeners of each new height.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Ads.Applovin;

/// <summary>Banners from the service. They come into being when banners are allowed for the first time.</summary>
public sealed class ApplovinBanner : IBanner
{
    /// <summary>
    /// In real seconds, so a game that stands still does not hold up the polling.
    /// </summary>
    private const float FirstPoll = 2, PollInterval = .5f;
    private static readonly Color backgroundColor = new(.2f, .2f, .2f);
    private readonly Dictionary<string, AdHolder> adHoldersByPlacement = new(StringComparer.Ordinal);
    private readonly ApplovinWrapper wrapper = ApplovinWrapper.instance;

    public bool blocksLoading => false;

    public void Initialize() => wrapper.Initialize(() => ThreadUtil.StartCoroutine(PollCo()));

    public void Show(string placement)
    {
        wrapper.UpdateUserConsent();
        if (!adHoldersByPlacement.TryGetValue(placement, out AdHolder? holder)) return;
        wrapper.client.ShowBanner(holder.AdUnitId);
        // Measure tells the listeners itself when the height is new. FireHeight covers the other
        // case, so they hear exactly one call per Show.
        holder.IsActive = true;
        // Whoever makes room for it should not have to do so twice.
        if (!holder.Measure(wrapper.client)) holder.FireHeight();
    }

    public void Hide(string placement)
    {
        if (!adHoldersByPlacement.TryGetValue(placement, out AdHolder? holder)) return;
        wrapper.client.HideBanner(holder.AdUnitId);
        // Ends the measuring in Poll. The last height is kept, and listeners are not called.
        holder.IsActive = false;
    }

    public bool IsActive(string placement) => adHoldersByPlacement.TryGetValue(placement, out AdHolder? holder) && holder.IsActive;

    public void AddHeightListener(string placement, Action<float> listener)
    {
        // A listener for a placement without a holder is not remembered, so it has to be added
        // after the banners were created.
        if (!adHoldersByPlacement.TryGetValue(placement, out AdHolder? holder)) return;
        holder.HeightChanged += listener;
        // The newcomer learns the present height at once, but the listeners already there are
        // called again too and have to bear a repeated value.
        holder.FireHeight();
    }

    public void RemoveHeightListener(string placement, Action<float> listener)
    {
        if (adHoldersByPlacement.TryGetValue(placement, out AdHolder? holder)) holder.HeightChanged -= listener;
    }

    private IEnumerator PollCo()
    {
        yield return Wait.RealSeconds(FirstPoll);
        while (true)
        {
            DelegateUtil.Invoke(Poll);
            yield return Wait.RealSeconds(PollInterval);
        }
    }

    private void Poll()
    {
        // The count keeps creation to a single round. Banners being disallowed later does not
        // remove the holders that exist.
        if (!AdsManager.instance.disableBannersAndInterstitials && adHoldersByPlacement.Count == 0)
            foreach ((string placement, string adUnitId) in AdUnits.instance.Banners)
            {
                adHoldersByPlacement[placement] = new(adUnitId);
                wrapper.client.CreateBanner(adUnitId, backgroundColor);
            }
        foreach (AdHolder holder in adHoldersByPlacement.Values)
            if (holder.IsActive) holder.Measure(wrapper.client);
    }

    private sealed class AdHolder(string adUnitId)
    {
        /// <summary>
        /// 0 until the first measurement, and that is what a listener added earlier hears.
        /// </summary>
        private float height;

        public event Action<float>? HeightChanged;

        public string AdUnitId => adUnitId;
        public bool IsActive { get; set; }

        public void FireHeight() => DelegateUtil.Invoke(HeightChanged, call => call(height));

        /// <summary>Tells the height if it is a new one.</summary>
        public bool Measure(IAdMediation client)
        {
            // The banner's own height plus the lower margin of the safe area: 130 and 40 give 170,
            // the whole strip that the layout has to leave free.
            float now = client.GetBannerHeight(adUnitId) + ScreenUtil.safeArea.Min.Y;
            if (now == height) return false;
            height = now;
            FireHeight();
            return true;
        }
    }
}

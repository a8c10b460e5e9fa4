using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Models;
using Harrowmint.Doravix.Trackings;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Osmerith;
using Harrowmint.Shared.Trackings;

namespace Harrowmint.Doravix.Loader;

/// <summary>Starts this program: its models, its two questions of a first start, its advertising, and then the hub.</summary>
public sealed class DoravixLoaderView : OsmerithLoaderView, ILoaderCover
{
    public static new DoravixLoaderView instance => (DoravixLoaderView)Shared.Loader.LoaderView.instance!;

    /// <summary>Holds the menus of the start, under the cover.</summary>
    public required UiBox Pages { get; init; }

    public void OpenMenuWebViewTerms() => Read("terms");
    public void OpenMenuWebViewPrivacyPolicy() => Read("privacy");

    protected override void RegisterSingletons(Container container)
    {
        base.RegisterSingletons(container);
        HubModels.Register(container);
    }

    protected override void ApplyLanguage()
    {
        base.ApplyLanguage();
        Language.Recall(World);
    }

    // Most starts never show these menus, so they are built when they are needed.
    protected override IEnumerator OpenAndWaitForConsentPopupCo() => Show(StartTemplate.BuildStart(Pages));
    protected override IEnumerator OpenAndWaitForTargetedAdsPopupCo() => Show(StartTemplate.BuildTargetedAds(Pages));

    protected override void InitializeTracking() => SharedTracking.Initialize(static () => new DoravixLogstashTracking(), static () => new SessionTracking());

    protected override void InitializeAdsManager()
    {
        // Nobody sees advertising before they were asked what they think of the program.
        AdsManager.instance.disableBannersAndInterstitials = RateApp.instance.askedCount == 0;
        AdPlacements.Register(AdUnits.instance);
        AdsManager.instance.Initialize(Provider.Applovin);
    }

    protected override IEnumerator WaitForMainViewCo()
    {
        yield return Wait.Until(static () => Controller.IsCreato);
        Controller hub = Controller.Instance!;
        (hub.cover, hub.tracking) = (this, Tracking.instance);
        yield return hub.InitializeCo();
    }

    private void Read(string name) => MenuWebView.Create(Pages, name).Entra();

    private static IEnumerator Show(StartMenu menu)
    {
        menu.Open();
        yield return Wait.While(() => menu.GameObject.IsActive);
        menu.GameObject.Destroy();
    }
}

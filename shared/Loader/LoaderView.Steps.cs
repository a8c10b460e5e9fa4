/*
 * Runs the start as one coroutine, LoadCo, which takes each step in turn through the two Step
 * methods and notes its time. Steps hand results on through fields: the consent popup sets
 * wasConsentAsked for the tracking event, the country request fills countryCode for the choice of
 * targeted ads, and the consent form decides canRequestAds for the start of advertising. Moving a
 * step before the one that fills its field makes it work with the default. Waits for services have
 * limits, after which the start goes on with what it has.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Ads.AdMob;
using Harrowmint.Shared.Ads.Applovin;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Notifications;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Loader;

// The steps of the start, in their order. Limits are seconds of real time.
public abstract partial class LoaderView
{
    private const float ServiceLimit = 10, CountryLimit = 10, AdServiceLimit = 12, AdSetUpLimit = 2;

    /// <summary>Where the law wants people to be asked, though no consent service does it.</summary>
    private static readonly string[] countriesThatAsk = ["BR", "CA", "CH"];

    /// <summary>
    /// Both stay false until their step has run, so advertising stays off if ShowCMPIfRequiredCo
    /// fails before it sets canRequestAds.
    /// </summary>
    private bool wasConsentAsked, canRequestAds;
    private double countryAskedAt;
    /// <summary>
    /// Null until the request answers; an answer without a country is stored as an empty text,
    /// which ends the wait too.
    /// </summary>
    private string? countryCode;

    private IEnumerator LoadCo()
    {
        yield return Step("scene_loader", FindSceneLoaderCo());
        yield return Step("init_before_consent", InitializeBeforeConsentCo());
        yield return Step("consent_popup", AskForConsentCo(), store: false);
        // Asked well before it is needed, so that the answer can arrive while the next steps run.
        Step("detect_country_code", DetectCountry);
        yield return Step("tracking_auth", AskForTrackingCo(), store: false);
        Step("init_tracking", InitializeTracking);
        Step("track_start_consent", TrackStartConsent);
        Step("request_local_notif_permission", AskForNotifications, store: false);
        yield return Step("init_firebase", InitializeFirebaseCo());
        yield return Step("ump_done", ShowCMPIfRequiredCo());
        yield return Step("wait_for_country_code", AskForTargetedAdsCo());
        yield return Step("init_ads", StartAdsCo());
        Step("scene_loader_load", () => SceneLoader.instance!.Load());
        yield return Step("scene_loader_load_wait", WaitForScenesCo());
        yield return Step("wait_main_view", WaitForMainViewCo());
        LogTime("MainView ready");
        // This only queues the fade, so OnLoadCoComplete is called without waiting for the cover
        // to go.
        FadeOutCover();
        OnLoadCoComplete();
    }

    private IEnumerator Step(string key, IEnumerator work, bool store = true)
    {
        yield return CoroutineUtil.Try(work);
        timer.NoteTime(key, store);
    }

    /// <summary>
    /// Invoke catches and logs what the work throws, so the time is noted and the next step runs
    /// even after a failure.
    /// </summary>
    private void Step(string key, Action work, bool store = true)
    {
        DelegateUtil.Invoke(work);
        timer.NoteTime(key, store);
    }

    /// <summary>
    /// Initialize wakes the sleeping objects of the scenes already there, ahead of the consent
    /// steps; the other scenes are loaded only near the end.
    /// </summary>
    private static IEnumerator FindSceneLoaderCo()
    {
        yield return Wait.Until(static () => SceneLoader.instance is not null);
        SceneLoader.instance!.Initialize();
        LogTime("SceneLoader initialized");
    }

    private IEnumerator AskForConsentCo()
    {
        if (User.instance.startConsentGiven) yield break;
        // Set before the popup opens and left false for someone who agreed in an earlier start, so
        // that TrackStartConsent reports only a start that asked.
        wasConsentAsked = true;
        yield return OpenAndWaitForConsentPopupCo();
        User.instance.AppInstalled();
    }

    private void DetectCountry()
    {
        countryAskedAt = World.Clock.UnscaledTime;
        ApplicationUtil.DetectCountryCode(code => countryCode = code ?? "");
    }

    private static IEnumerator AskForTrackingCo()
    {
        yield return AdsManager.instance.RequestTrackingAuthorizationCo();
        LogTime($"trackingAuthorized={AdsManager.instance.trackingAuthorized}");
    }

    private void TrackStartConsent()
    {
        if (wasConsentAsked) SharedTracking.instance.TrackStartConsent(AdsManager.instance.trackingAuthorized);
    }

    private static void AskForNotifications()
    {
        LocalNotificationsManager.instance.AskForPermission();
        LogTime("LocalNotificationsManager asked for permission");
    }

    private IEnumerator InitializeFirebaseCo()
    {
        RemoteConfigBase settings = Container.instance.GetInstance<RemoteConfigBase>();
        bool hasFailed = false;
        FirebaseWrapper.instance.Initialize(success =>
        {
            hasFailed = !success;
            if (!success) return;
            settings.Initialize();
            Run(settings.TrackInitializationDelay());
        });
        // Failure and a pending retry end the wait as well as success: with success == false,
        // hasFailed ends it without using up the 10 seconds.
        var wait = new WaitUntilWithTimeout(ServiceLimit, () => hasFailed || settings.initialized || settings.retryingInitialize);
        yield return wait;
        string end = settings.initialized ? "Settings ready" : hasFailed ? "There are no services" : "Settings are tried again later";
        LogTime(wait.timedOut ? "The settings did not arrive in time" : end);
    }

    private IEnumerator ShowCMPIfRequiredCo()
    {
        UMPManager consent = UMPManager.instance;
        // Without a form to show, ads may be requested; with one, the answer is no until the
        // form's step has ended and the manager is asked.
        canRequestAds = true;
        if (consent.showUMP)
        {
            canRequestAds = false;
            LogTime("Showing UMP");
            yield return CoroutineUtil.Try(consent.ShowOnStartCo(timer.NoteTime));
            LogTime("UMP finished");
            canRequestAds = consent.canRequestAds;
        }
        LogTime($"Consent canRequestAds: {canRequestAds}");
    }

    private IEnumerator AskForTargetedAdsCo()
    {
        User user = User.instance;
        LogTime($"UMP consentNotRequired={UMPManager.instance.consentNotRequired}, user.targetedAds={user.targetedAdsNull}");
        if (!UMPManager.instance.consentNotRequired || user.targetedAdsNull is not null) yield break;
        // The limit counts from the request, not from here: asked at second 3, the wait ends by
        // second 13, and at second 15 there is none.
        yield return Wait.Until(() => countryCode is not null || World.Clock.UnscaledTime >= countryAskedAt + CountryLimit);
        // Null after a timeout, an empty text and "US" are all not in the list, so targeted ads
        // are switched on and saved without a popup; "BR" opens it. Case counts.
        if (!countriesThatAsk.Contains(countryCode))
        {
            user.targetedAds = true;
            user.Save();
            yield break;
        }
        yield return OpenAndWaitForTargetedAdsPopupCo();
        // The popup is written by a subclass, which must store the choice before it ends, since
        // the next line reports it.
        if (user.targetedAdsNull is null) Log.Error(GetType().Name + " does not set User.targetedAds in OpenAndWaitForTargetedAdsPopupCo");
        SharedTracking.instance.TrackTargetedAdsOnInstall(user.targetedAds);
    }

    private IEnumerator StartAdsCo()
    {
        if (!canRequestAds)
        {
            Log.Info("User did not consent to showing ads - Ads disabled!");
            yield break;
        }
        // In parallel, this step ends at once, and its noted time leaves out the set-up that still
        // runs.
        if (InitializeAdsInParallel()) Run(InitializeAdsCo());
        else yield return InitializeAdsCo();
        LogTime("Ads initialization ended");
    }

    private IEnumerator InitializeAdsCo()
    {
        bool isSetUp = false;
        ApplovinWrapper.instance.Initialize(() =>
        {
            InitializeAdsManager();
            isSetUp = true;
        });
        // Two waits in a row, at most 12 + 2 = 14 seconds: the second, for the callback, begins
        // only if the service is ready. If InitializeAdsManager throws, isSetUp stays false and
        // the warning is logged.
        yield return new WaitUntilWithTimeout(AdServiceLimit, static () => ApplovinWrapper.instance.ready);
        if (ApplovinWrapper.instance.ready) yield return new WaitUntilWithTimeout(AdSetUpLimit, () => isSetUp);
        if (!isSetUp) Log.Warning("LoaderView: Advertising was not ready in time");
    }

    private static IEnumerator WaitForScenesCo()
    {
        // Load has already started its routine in the step before, so isLoading covers that load
        // from the first check.
        yield return Wait.While(static () => SceneLoader.instance!.isLoading);
        LogTime("Initial scenes loaded");
    }
}

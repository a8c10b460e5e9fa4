/*
 * Leads the settings from the stored values to those of the server, one state after another.
 * Initialize waits for FirebaseWrapper, whose answer either starts FetchCo or ends in Failed.
 * FetchCo asks the server for as long as CheckFetchResultCo hands back the state Fetch; a
 * successful fetch goes through ActivateCo to Initialized. Until RetrieveValues has run, the
 * properties hold what Load read.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Models;

// The way from the start of the program to the server's values.
public abstract partial class RemoteConfigBase
{
    /// <summary>
    /// Seconds.
    /// </summary>
    private const float LongestTrackedDelay = 60, PendingDelay = 3, RetryDelay = 30;
    private readonly StateMachine<State> stateMachine = new(State.Blank);
    private double initializeStartedAt;

    private enum State { Blank, WaitForFirebase, EnsureInit, Fetch, FetchRetry, CheckFetchResult, Activate, RetrieveValues, Initialized, Failed }

    public bool initialized => stateMachine.IsIn(State.Initialized);

    /// <summary>A fetch has failed, and another will follow later.</summary>
    public bool retryingInitialize => stateMachine.IsIn(State.FetchRetry);

    /// <summary>Seconds that it took to get ready.</summary>
    public float initializationDelay { get; private set; }

    public void Initialize()
    {
        // The transition succeeds only from Blank, so a second call is refused, even after Failed.
        if (!stateMachine.Transition(State.Blank, State.WaitForFirebase))
        {
            Log.Error("Initialize already started!");
            return;
        }
        // Taken before the wait for FirebaseWrapper, so initializationDelay includes that wait and
        // all retries.
        initializeStartedAt = world.Clock.UnscaledTime;
        FirebaseWrapper.instance.Initialize(OnFirebaseReady);
    }

    /// <summary>Ends when the settings are there, or after some seconds of real time.</summary>
    public IEnumerator WaitForInitializedCo(float timeout)
    {
        // Ends either way, so the caller has to look at initialized afterwards. Fetching goes on
        // after a timeout.
        yield return new WaitUntilWithTimeout(timeout, () => initialized);
        if (!initialized) Log.Warning(FormattableString.Invariant($"RemoteConfigModel not initialized after {timeout}s"));
    }

    public IEnumerator TrackInitializationDelay()
    {
        yield return WaitForInitializedCo(LongestTrackedDelay);
        // A start that takes longer than LongestTrackedDelay is not tracked at all.
        if (initialized) SharedTracking.instance.TrackRemoteConfigDelay(initializationDelay);
    }

    private void OnFirebaseReady(bool success)
    {
        if (success) ThreadUtil.StartCoroutine(FetchCo());
        else
        {
            stateMachine.Transition(State.WaitForFirebase, State.Failed);
            Log.Error("The remote configuration needs a service that is not available.");
        }
    }

    private IEnumerator FetchCo()
    {
        stateMachine.Transition(State.WaitForFirebase, State.EnsureInit);
        Analytics.CollectAnalytics();
        // SetUserProperty refuses values until FirebaseWrapper is ready, which holds here because
        // FetchCo starts only on success.
        SetUserProperty("first_app_version", User.instance.firstAppVersion);
        yield return Settings.Prepare().Logged();
        stateMachine.Transition(State.EnsureInit, State.Fetch);
        while (stateMachine.IsIn(State.Fetch))
        {
            yield return Settings.Fetch().Logged();
            yield return CheckFetchResultCo();
        }
    }

    /// <summary>Ends in the state Fetch if the server is to be asked again.</summary>
    private IEnumerator CheckFetchResultCo()
    {
        stateMachine.Transition(State.Fetch, State.CheckFetchResult);
        while (Settings.LastFetch.Outcome == FetchOutcome.Pending)
        {
            // Goes back to Fetch while waiting, so retryingInitialize stays false. No new fetch is
            // sent; after the pause LastFetch is just read again.
            stateMachine.Transition(State.CheckFetchResult, State.Fetch);
            yield return Wait.RealSeconds(PendingDelay);
            stateMachine.Transition(State.Fetch, State.CheckFetchResult);
        }
        FetchResult result = Settings.LastFetch;
        if (result.Outcome == FetchOutcome.Succeeded) yield return ActivateCo();
        else if (result.Outcome is FetchOutcome.Failed or FetchOutcome.Throttled)
        {
            stateMachine.Transition(State.CheckFetchResult, State.FetchRetry);
            // Waits at least RetryDelay, and longer if the server demands it: 12 throttled seconds
            // give 30, 90 give 90.
            yield return Wait.RealSeconds(MathF.Max(RetryDelay, result.ThrottledSeconds));
            stateMachine.Transition(State.FetchRetry, State.Fetch);
        }
    }

    private IEnumerator ActivateCo()
    {
        stateMachine.Transition(State.CheckFetchResult, State.Activate);
        yield return Settings.Activate().Logged();
        stateMachine.Transition(State.Activate, State.RetrieveValues);
        // The values are taken over and saved before Initialized is set, so whoever waits for
        // initialized reads the new ones, and the next run's Load begins with them.
        RetrieveValues();
        Save();
        stateMachine.Transition(State.RetrieveValues, State.Initialized);
        initializationDelay = (float)(world.Clock.UnscaledTime - initializeStartedAt);
    }
}

/*
 * Subscribes to the hub's events and to the log, and gives each a handler that builds an ordered
 * set of fields. The Track overloads lead to the one that takes a whole document; it moves to the
 * main thread, lets PopulateFields add details about the user and session, and hands the result to
 * MetricsSender. Initialize has to run first, because documents are dropped while there is no
 * sender. Subclasses can change the added details and the setup.
 */
using System.Runtime.InteropServices;
using Doravix.Engine;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;
using Fields = System.Collections.Generic.OrderedDictionary<string, object?>;

namespace Harrowmint.Shared.Trackings;

/// <summary>
/// Turns every event, and every error of the log, into a small JSON document and sends it to a server. Without an address it does nothing.
/// </summary>
public class SharedLogstashTracking(string targetUrl) : ITracking
{
    private readonly World world = World.Current;
    private MetricsSender? sender;

    public virtual bool trackIfSandboxBroken => false;

    public virtual void Initialize()
    {
        if (targetUrl == "") return;
        // Created before the subscriptions, since Track drops what arrives while sender is null.
        sender = new GameObject("_LogstashTrackingSender") { Scene = "" }.Add(new MetricsSender(targetUrl));
        LogWatch.Start("_LogstashTrackingLog", OnLogged);

        SharedTracking hub = SharedTracking.instance;
        hub.OnStartConsent += attAuthorized => Track("start_consent", ("att_authorized", Number(attAuthorized)));
        hub.OnStartSession += () => Track("start_session");
        hub.OnTargetedAdsOnInstall += targetedAds => Track("targeted_ads_on_install", ("targeted_ads", Number(targetedAds)));
        hub.OnNotificationClick += key => Track("notification_click", ("key", key));
        hub.OnAdRequest += (network, adType, placement) => TrackAd("ad_request", network, adType, placement);
        hub.OnAdNotReady += (network, adType, placement) => TrackAd("ad_not_ready", network, adType, placement);
        hub.OnAdOpenDelay += (network, adType, placement, delay) => TrackAd("ad_open_delay", network, adType, placement, ("delay", delay));
        hub.OnAdLoaded += (network, adType, placement, timeSinceStartup, loadDuration) =>
            TrackAd("ad_loaded", network, adType, placement, ("time_since_startup", timeSinceStartup), ("load_duration", loadDuration));
        hub.OnAdImpression += (network, adType, placement) => TrackAd("ad_impression", network, adType, placement);
        hub.OnAdFailedToLoad += (network, adType, placement, error) => TrackAd("ad_failed_to_load", network, adType, placement, ("error", error));
        hub.OnAdFailedToShow += (network, adType, placement, error) => TrackAd("ad_failed_to_show", network, adType, placement, ("error", error));
        // Spelt as the server knows it.
        hub.OnFirebaseInstallState += (state, initializeCount) => Track("firebase_install_state", ("state", state), ("initialze_count", initializeCount));
        hub.OnRating += stars => Track("rating", ("stars", stars));
        hub.OnRemoteConfigDelay += delay => Track("remote_config_delay", ("delay", delay));
        hub.OnShare += () => Track("share");
        hub.OnToastShow += (gameId, toastKey, totalShows) => Track("toast_show", ("level_name", gameId), ("toast_key", toastKey), ("total_shows", totalShows));
    }

    /// <summary>A document with what all have in common. Its values are texts, ints and floats; their order is kept.</summary>
    public static Fields GetFields(string action) => new() { ["action"] = action, ["env"] = "live", ["os"] = "Android" };

    /// <summary>Completes and sends a document. May be called from any thread.</summary>
    public void Track(Fields fields)
    {
        if (sender is null) return;
        // The sender's queue has no lock, and the details are read here as well. The document is
        // completed later, perhaps after Track has returned, so the caller should not reuse or
        // change it.
        ThreadUtil.RunOnMainThread(() =>
        {
            PopulateFields(fields);
            sender.Send(fields);
        });
    }

    /// <summary>Describes the person, if they belong to the sample.</summary>
    protected virtual void PopulateFields(Fields fields)
    {
        var config = Container.instance.GetInstance<RemoteConfigBase>();
        User user = User.instance;
        int sampling = config.trackingsLogstashSampling;
        // About one user in sampling belongs: 1 takes everybody, 0 nobody. With 10, a hash of -30
        // is in and 7 is out. Those outside still have their document sent, without the fields
        // below. The cast to long avoids the overflow that int.MinValue % -1 raises.
        if (sampling == 0 || (long)Hash(user.id) % sampling != 0) return;
        fields["sampling"] = sampling;
        if (config.testGroup != "") fields["test_group"] = config.testGroup;
        fields["os_v"] = RuntimeInformation.OSDescription;
        fields["user"] = user.id;
        fields["v"] = world.Service<AppInfo>().Version;
        if (SessionTracking.instance is not { } session) return;
        fields["sessions_count"] = session.sessionsCount;
        // Counts from the launch of the program, so it can differ from sessionLength when a
        // session outlasts a restart or a new one starts after a long pause.
        fields["session_time"] = session.activeSecondsSinceStartup;
    }

    /// <summary>The same number for a text on every machine and in every version.</summary>
    internal static int Hash(string text)
    {
        // Characters at even and odd places feed two separate sums, joined at the end; overflow
        // wraps on purpose. For "a", even becomes 177573 ^ 97 = 177604, odd stays 5381, and the
        // result is 372029373. string.GetHashCode would not do, as it differs between runs.
        // Changing a constant here would change who is in the sample.
        int even = 5381, odd = 5381;
        // A zero character ends the text, so what follows it has no influence.
        for (int i = 0; i < text.Length && text[i] != 0; i++)
            if (i % 2 == 0) even = unchecked(even * 33) ^ text[i];
            else odd = unchecked(odd * 33) ^ text[i];
        return unchecked(even + odd * 1566083941);
    }

    /// <summary>The same, with the document's own values in their order.</summary>
    protected void Track(string action, params ReadOnlySpan<(string Name, object? Value)> values)
    {
        Fields fields = GetFields(action);
        // A value named like a common field replaces it and keeps its place in the order.
        foreach ((string name, object? value) in values) fields[name] = value;
        Track(fields);
    }

    /// <summary>
    /// Extra values follow the three common ones, so an ad_open_delay ends with network, ad_type,
    /// placement, delay.
    /// </summary>
    private void TrackAd(string action, string network, string adType, string placement, params ReadOnlySpan<(string, object?)> more) =>
        Track(action, [("network", network), ("ad_type", adType), ("placement", placement), .. more]);

    private void OnLogged(LogLine line)
    {
        // The kind's name becomes the action. The line's own stack is preferred, then that of its
        // exception; with neither, the message is followed by an empty line.
        if (line.Kind >= LogKind.Error) Track(line.Kind.ToString(), ("stack", $"{line.Message}\n{line.Stack ?? line.Fault?.StackTrace}"));
    }

    /// <summary>
    /// MetricsSender cannot write a bool, so flags travel as 1 or 0.
    /// </summary>
    private static int Number(bool value) => value ? 1 : 0;
}

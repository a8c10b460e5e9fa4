/*
 * Settings pass through two stages. Fetch fills one dictionary, from the stored answer while that
 * is fresh and otherwise from the server, and LastFetch tells how it went. Activate then makes
 * that dictionary the one that Find reads, so new values stay out of sight until it is called.
 */
using System.Text.Json;
using Doravix.Engine;

namespace Harrowmint.Shared.Platforms;

/// <summary>Reads the settings from a JSON object on a web server. An answer serves for an hour. Without an address there are none, which is known at once.</summary>
public sealed class WebSettings : IRemoteSettings
{
    private const float TimeOut = 10;
    private const int TooManyRequests = 429;
    private const string AnswerPref = "remoteSettings", TimePref = "remoteSettingsTime";
    private readonly World world = World.Nearest!;
    private Dictionary<string, RemoteValue> fetched = [], active = [];

    public FetchResult LastFetch { get; private set; }

    public Task Prepare() => Task.CompletedTask;

    public async Task Fetch()
    {
        string address = world.Service<Platform>().Addresses.RemoteSettings;
        if (address == "")
        {
            LastFetch = new(FetchOutcome.Succeeded);
            return;
        }
        // TryRead also fills the fetched values, so a stored answer that cannot be read falls
        // through to the server.
        if (HasFreshAnswer && TryRead(world.Preferences.GetString(AnswerPref)))
        {
            LastFetch = new(FetchOutcome.Succeeded);
            return;
        }
        WebAnswer answer = await world.Service<WebRequests>().Get(address, TimeOut).ConfigureAwait(false);
        if (answer.Status == TooManyRequests) LastFetch = new(FetchOutcome.Throttled, answer.RetryAfter);
        else if (!answer.IsSuccess || !TryRead(answer.Text)) LastFetch = new(FetchOutcome.Failed);
        else
        {
            // Stored only once it has been read successfully, together with its time.
            world.Preferences.SetString(AnswerPref, answer.Text);
            world.Preferences.SetDouble(TimePref, Hours);
            LastFetch = new(FetchOutcome.Succeeded);
        }
    }

    public Task Activate()
    {
        // A later Fetch replaces the dictionary instead of changing it, so the active values stay
        // as they are.
        active = fetched;
        return Task.CompletedTask;
    }

    /// <summary>Since the beginning of the calendar.</summary>
    private double Hours => (world.Service<DeviceClock>().UtcNow - DateTime.MinValue).TotalHours;

    /// <summary>
    /// An answer stored at hour 100 is fresh at 100.5 but not at 101. A negative age, after the
    /// clock was set back, is not fresh either.
    /// </summary>
    private bool HasFreshAnswer => Hours - world.Preferences.GetDouble(TimePref) is >= 0 and < 1;

    public RemoteValue? Find(string key) => active.TryGetValue(key, out RemoteValue value) ? value : null;

    private bool TryRead(string text)
    {
        try
        {
            using var json = JsonDocument.Parse(text);
            if (json.RootElement.ValueKind != JsonValueKind.Object) return false;
            // Strings lose their quotes, 1.5 becomes "1.5" and true becomes "True". A duplicate
            // name throws ArgumentException, which leaves the earlier values in place.
            fetched = json.RootElement.EnumerateObject().ToDictionary(p => p.Name, p => new RemoteValue(p.Value.ToString()));
            return true;
        }
        catch (Exception fault) when (fault is JsonException or ArgumentException or InvalidOperationException)
        {
            return false;
        }
    }
}

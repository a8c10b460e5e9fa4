using System.Text.Json;
using Doravix.Engine;

namespace Harrowmint.Shared.Platforms;

/// <summary>Reads the settings from a JSON object on a web server. Without an address there are none, which is known at once.</summary>
public sealed class WebSettings : IRemoteSettings
{
    private const float TimeOut = 10;
    private const int TooManyRequests = 429;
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
        WebAnswer answer = await world.Service<WebRequests>().Get(address, TimeOut).ConfigureAwait(false);
        LastFetch = answer.Status == TooManyRequests ? new(FetchOutcome.Throttled, answer.RetryAfter) : new(answer.IsSuccess && TryRead(answer.Text) ? FetchOutcome.Succeeded : FetchOutcome.Failed);
    }

    public Task Activate()
    {
        active = fetched;
        return Task.CompletedTask;
    }

    public RemoteValue? Find(string key) => active.TryGetValue(key, out RemoteValue value) ? value : null;

    private bool TryRead(string text)
    {
        try
        {
            using var json = JsonDocument.Parse(text);
            if (json.RootElement.ValueKind != JsonValueKind.Object) return false;
            fetched = json.RootElement.EnumerateObject().ToDictionary(p => p.Name, p => new RemoteValue(p.Value.ToString()));
            return true;
        }
        catch (Exception fault) when (fault is JsonException or ArgumentException or InvalidOperationException)
        {
            return false;
        }
    }
}

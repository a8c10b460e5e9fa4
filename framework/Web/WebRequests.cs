using System.Net.Http.Headers;

/// <summary>
/// The way to web servers. A request never throws: its answer tells what happened. An empty address is a service that was never set up, so
/// nothing is sent.
/// </summary>
public sealed class WebRequests
{
    // All answers are short. A server that never stops talking is cut off.
    private const int LongestAnswer = 1 << 20;
    private static readonly HttpClient shared = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = LongestAnswer };
    private readonly HttpClient client;

    public WebRequests() => client = shared;

    /// <summary>Answers come from a handler instead of the network.</summary>
    public WebRequests(HttpMessageHandler handler) => client = new(handler);

    public Task<WebAnswer> Get(string url, float timeOutSeconds) => Send(HttpMethod.Get, url, timeOutSeconds);

    public async Task<WebAnswer> Send(HttpMethod method, string url, float timeOutSeconds, HttpContent? content = null)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out Uri? address) || address.Scheme is not ("http" or "https"))
            return new(false, url == "" ? "There is no address." : $"'{url}' is no web address.");
        using var limit = new CancellationTokenSource(TimeSpan.FromSeconds(timeOutSeconds));
        try
        {
            using var request = new HttpRequestMessage(method, address) { Content = content };
            using HttpResponseMessage response = await client.SendAsync(request, limit.Token).ConfigureAwait(false);
            string text = await response.Content.ReadAsStringAsync(limit.Token).ConfigureAwait(false);
            int status = (int)response.StatusCode;
            return response.IsSuccessStatusCode ? new(true, text, status) : new(false, $"{status} {response.ReasonPhrase}", status, Seconds(response.Headers.RetryAfter));
        }
        catch (OperationCanceledException) { return new(false, "The server did not answer in time."); }
        catch (Exception fault) when (fault is HttpRequestException or IOException or InvalidOperationException) { return new(false, fault.Message); }
    }

    /// <summary>Servers name a span or a moment.</summary>
    private static float Seconds(RetryConditionHeaderValue? wait) => (float)Math.Max((wait?.Delta ?? wait?.Date - DateTimeOffset.UtcNow)?.TotalSeconds ?? 0, 0);
}

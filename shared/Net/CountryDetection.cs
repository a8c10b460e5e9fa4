/*
 * Finds a country code with a single coroutine and shares the result. Callers that come before it
 * ends are gathered in one delegate and answered together; once it is done, the stored code is
 * handed over at once. A failed detection is kept as null and not tried again.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Shared.Utils;

/// <summary>Finds out once a run in which country the program runs.</summary>
internal sealed class CountryDetection
{
    private const float TimeOut = 10;
    private readonly World world = World.Current;
    private Action<string?>? countryCodeCallbacks;
    private Routine? detection;
    private string? countryCode;

    public void Ask(Action<string?> callback)
    {
        if (detection is { IsDone: true })
        {
            callback(countryCode);
            return;
        }
        countryCodeCallbacks += callback;
        // The routine is kept after it ends, so it starts once only, and IsDone tells whether
        // countryCode is final.
        detection ??= ThreadUtil.StartCoroutine(DetectCountryCodeCo());
    }

    private IEnumerator DetectCountryCodeCo()
    {
        // Whoever is answered may ask again.
        yield return null;
        double begin = world.Clock.UnscaledTime;
        Platform platform = world.Service<Platform>();
        // Without an address to ask, the device's own country is used and no request is sent.
        if (platform.Addresses.Country == "") countryCode = platform.Device.Country;
        else
        {
            Task<WebAnswer> answer = world.Service<WebRequests>().Get(platform.Addresses.Country, TimeOut);
            yield return answer;
            // Only status 200 with two leading ASCII letters after trimming counts: " IT" gives
            // "IT", while "<html>" gives null.
            countryCode = CodeIn(answer.Result);
        }
        double seconds = world.Clock.UnscaledTime - begin;
        Log.Info((countryCode is null ? "Could not detect country" : $"Detected country {countryCode}") + FormattableString.Invariant($" after {seconds:0.0}s"));
        DelegateUtil.Invoke(countryCodeCallbacks, call => call(countryCode));
    }

    /// <summary>The first two letters. A page of a hotel's network, say, does not begin with any.</summary>
    private static string? CodeIn(WebAnswer answer) =>
        answer.Status == 200 && answer.Text.Trim() is [var first, var second, ..] && char.IsAsciiLetter(first) && char.IsAsciiLetter(second) ? $"{first}{second}" : null;
}

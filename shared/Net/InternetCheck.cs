using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Shared.Utils;

/// <summary>Finds out for all who ask at about the same time whether the internet can be reached, and leaves the server in peace between.</summary>
internal sealed class InternetCheck
{
    private const float INTERNET_CONNECTION_CHECK_INTERVAL = 10, TimeOut = 10;
    private const int Ok = 200;
    private readonly World world = World.Current;
    private Action<bool>? checkInternetConnectionCallbacks;
    private Routine? running;
    private double nextInternetConnectionCheckAt;

    public void Ask(Action<bool> callback)
    {
        checkInternetConnectionCallbacks += callback;
        if (running is null or { IsDone: true }) running = ThreadUtil.StartCoroutine(CheckInternetConnectionCo());
    }

    private IEnumerator CheckInternetConnectionCo()
    {
        // Whoever asks in this frame gets the same answer.
        yield return null;
        Platform platform = world.Service<Platform>();
        string pingUrl = Container.instance.GetInstance<RemoteConfigBase>().pingUrl, url = pingUrl == "" ? platform.Addresses.InternetCheck : pingUrl;
        // Without a server to ask, being connected to anything has to do.
        bool isConnected = platform.Device.HasNetwork;
        if (url != "")
        {
            yield return Wait.Until(() => world.Clock.UnscaledTime >= nextInternetConnectionCheckAt);
            Task<WebAnswer> answer = world.Service<WebRequests>().Send(HttpMethod.Head, url, TimeOut);
            yield return answer;
            isConnected = answer.Result.Status == Ok;
            nextInternetConnectionCheckAt = world.Clock.UnscaledTime + INTERNET_CONNECTION_CHECK_INTERVAL;
        }
        Action<bool>? waiting = checkInternetConnectionCallbacks;
        checkInternetConnectionCallbacks = null;
        running = null;
        DelegateUtil.Invoke(waiting, call => call(isConnected));
    }
}

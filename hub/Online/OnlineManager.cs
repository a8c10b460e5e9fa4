using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Online;

/// <summary>
/// Tells whether world matches can be played: before one by asking a server, during one by looking whether the machine is still connected.
/// Where no server is set there is nothing to ask, and the answer is yes.
/// </summary>
public sealed class OnlineManager : SingletonBaseView<OnlineManager>
{
    private Routine? check;

    /// <summary>Seconds of game time between two looks.</summary>
    public float _checkInternetIntervalDuringGame { get; init; } = 2;

    public event Action<bool>? OnConnectionStatusBeforeGame;

    /// <summary>Raised during a match when the connection goes or comes back.</summary>
    public event Action<bool>? OnConnectionStatusDuringGame;

    private Platform Platform => World.Service<Platform>();
    private bool NeedsConnection => Platform.Addresses.InternetCheck != "" || Container.instance.GetInstance<RemoteConfigBase>().pingUrl != "";

    public void CheckConnectionBeforeGame(Action<bool>? callback = null)
    {
        if (NeedsConnection) ApplicationUtil.CheckInternetConnection(Answer);
        else Answer(true);

        void Answer(bool isConnected)
        {
            Log.Info(isConnected ? "ONLINE: Matchmaking available" : "OFFLINE: Can't start matchmaking");
            callback?.Invoke(isConnected);
            OnConnectionStatusBeforeGame?.Invoke(isConnected);
        }
    }

    /// <summary>Looks again and again, until the match is taken apart.</summary>
    public void StartCheckingConnectionDuringGame()
    {
        StopCheckingConnectionDuringGame();
        if (!NeedsConnection) return;
        Log.Debug("Start checking internet connection on game");
        check = Run(CheckCo());
    }

    public void StopCheckingConnectionDuringGame()
    {
        if (check is null) return;
        Log.Debug("Stop checking internet connection on game");
        check.Stop();
        check = null;
    }

    protected override void Created()
    {
        base.Created();
        Controller.Instance!.callbackScenaChiusa.AddRuntimeListener(StopCheckingConnectionDuringGame);
    }

    private IEnumerator CheckCo()
    {
        bool wasConnected = true;
        while (true)
        {
            // Whoever has won already need not hear of it.
            bool isConnected = Platform.Device.HasNetwork;
            if (Controller.Instance!.phase == MatchPhase.Playing && isConnected != wasConnected)
            {
                wasConnected = isConnected;
                OnConnectionStatusDuringGame?.Invoke(isConnected);
            }
            yield return Wait.Seconds(_checkInternetIntervalDuringGame);
        }
    }
}

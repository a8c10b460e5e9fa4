using Doravix.Engine;
using Harrowmint.Shared.Ads.AdMob;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Ads.Applovin;

/// <summary>Starts the advertising service once, whoever asks first, and tells it what the person has chosen.</summary>
public sealed class ApplovinWrapper
{
    private readonly StateMachine<State> stateMachine = new(State.Blank);
    private bool? targetedAds;

    /// <summary>Raised once, on the main thread.</summary>
    private event Action? OnReady;

    private enum State { Blank, WaitForFirebase, WaitForApplovin, Ready }

    public static ApplovinWrapper instance => World.Nearest!.Service<ApplovinWrapper>();

    public IAdMediation client { get; } = World.Nearest!.Service<Platform>().AdMediation;
    public bool ready => stateMachine.IsIn(State.Ready);

    /// <summary>Calls back as soon as the service works; never if it does not.</summary>
    public void Initialize(Action callback)
    {
        if (ready)
        {
            callback();
            return;
        }
        OnReady += callback;
        if (!stateMachine.IsIn(State.Blank) || !stateMachine.Transition(State.Blank, State.WaitForFirebase)) return;
        FirebaseWrapper.instance.Initialize(_ => Connect());
    }

    /// <summary>Hands the choice on when it is new, unless the consent service takes care of that.</summary>
    public void UpdateUserConsent()
    {
        bool choice = User.instance.targetedAds;
        if (UMPManager.instance.umpApplies || targetedAds == choice) return;
        targetedAds = choice;
        client.SetUserConsent(choice);
        Log.Info($"Applovin user consent: {choice}");
    }

    private void Connect()
    {
        if (!stateMachine.Transition(State.WaitForFirebase, State.WaitForApplovin)) return;
        UpdateUserConsent();
        client.Initialized += OnInitialized;
        client.Initialize();
    }

    private void OnInitialized(bool success)
    {
        if (!success) Log.Error("ApplovinWrapper failed to initialize");
        else ThreadUtil.RunOnMainThread(() =>
        {
            if (!stateMachine.Transition(State.WaitForApplovin, State.Ready)) return;
            DelegateUtil.Invoke(OnReady);
            OnReady = null;
        });
    }
}

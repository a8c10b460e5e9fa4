/*
 * Brings the analytics service up and tells the callers of Initialize how it went. The first call
 * starts StartCo, which checks the dependencies, has them repaired if that fails, and checks
 * again; calls made meanwhile only join the waiting callbacks in OnReady. The state machine ends
 * in Ready or Failed, and nothing here leads out of either. TriggerReady then opens the crash log,
 * answers those who wait and starts the coroutines that report the outcome.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Models;

/// <summary>Starts the service for figures and crash reports, tells who waits for it, and passes the log on to it.</summary>
public sealed class FirebaseWrapper : ModelBase
{
    private const float LongestWaitForTracking = 300;
    private readonly World world = World.Nearest!;
    private readonly StateMachine<State> stateMachine = new(State.Blank);
    private readonly CrashLog crashLog;

    /// <summary>
    /// The log is created here because Client reads the field world, which a field initializer
    /// could not do.
    /// </summary>
    public FirebaseWrapper() : base(null) => crashLog = new(Client, world.Service<DeviceClock>());

    private enum State { Blank, Checking, Fixing, Checking2, Ready, Failed }

    private event Action<bool>? OnReady;

    public static FirebaseWrapper instance => World.Nearest!.Service<FirebaseWrapper>();

    public bool ready => stateMachine.IsIn(State.Ready);
    /// <summary>
    /// True in Checking, Fixing and Checking2; Initialize relies on it to start no second StartCo.
    /// </summary>
    public bool initializing => !stateMachine.IsIn(State.Blank, State.Ready, State.Failed);

    /// <summary>How often a start was begun on this machine.</summary>
    public int initializeCount { get; private set; }

    private IAnalyticsClient Client => world.Service<Platform>().Analytics;

    /// <summary>From now on nothing that is logged is lost, though the service is not there yet.</summary>
    public void EarlyInitializeLog() => LogWatch.Start("CrashLog", crashLog.Add);

    /// <summary>Answers, once, whether the service is ready: at once if that is known, else as soon as it is.</summary>
    public void Initialize(Action<bool>? callback)
    {
        // After Failed the answer is false at once; no new start is tried.
        if (stateMachine.IsIn(State.Ready, State.Failed))
        {
            callback?.Invoke(ready);
            return;
        }
        // Joined before StartCo begins, so that TriggerReady finds it however early the answer
        // comes. A null callback adds nothing.
        OnReady += callback;
        if (!initializing) ThreadUtil.StartCoroutine(StartCo());
    }

    public override void Load() => initializeCount = GetPrefInt(nameof(initializeCount), 0);

    public override void Save()
    {
        SetPrefInt(nameof(initializeCount), initializeCount);
        base.Save();
    }

    private IEnumerator StartCo()
    {
        stateMachine.Transition(State.Blank, State.Checking);
        // The stored count has to be read before it is raised: 4 becomes 5. Saving ahead of the
        // check makes a start count even if it never finishes.
        Load();
        initializeCount++;
        Save();
        Log.Info("FirebaseWrapper: CheckDependencies ");
        Task<string?> check = Client.CheckDependencies();
        yield return check;
        if (Problem(check) is null)
        {
            stateMachine.Transition(State.Checking, State.Ready);
            TriggerReady(true, "OK");
            yield break;
        }
        stateMachine.Transition(State.Checking, State.Fixing);
        Log.Info("FirebaseWrapper: FixDepenencies");
        // How the repair went is not looked at here; the second check alone decides.
        yield return Client.FixDependencies().Logged();
        stateMachine.Transition(State.Fixing, State.Checking2);
        Log.Info("FirebaseWrapper: CheckDependencies  again");
        check = Client.CheckDependencies();
        yield return check;
        string? problem = Problem(check);
        stateMachine.Transition(State.Checking2, problem is null ? State.Ready : State.Failed);
        if (problem is not null) Log.Error($"FirebaseWrapper: Could not resolve all dependencies: {problem}");
        TriggerReady(problem is null, problem is null ? "Fixed" : "Failed");
    }

    /// <summary>
    /// Null means that all is well. A failed task gives the message of its innermost exception; a
    /// cancelled one has no exception and gives "no answer".
    /// </summary>
    private static string? Problem(Task<string?> check) => check.IsCompletedSuccessfully ? check.Result : check.Exception?.GetBaseException().Message ?? "no answer";

    private void TriggerReady(bool success, string trackingKey)
    {
        // Opened before the callbacks run, so the kept lines go out ahead of what those log. On
        // failure the kept lines are dropped.
        crashLog.Open(success);
        Log.Info($"FirebaseWrapper ready: {trackingKey}");
        // Emptied before the calls, so nobody is answered twice. The state is already final, so a
        // callback that calls Initialize again is answered directly.
        Action<bool>? waiting = OnReady;
        OnReady = null;
        DelegateUtil.Invoke(waiting, call => call(success));
        ThreadUtil.StartCoroutine(TrackCo(trackingKey));
        if (success) ThreadUtil.StartCoroutine(LogInstallationCo());
    }

    private IEnumerator TrackCo(string trackingKey)
    {
        yield return SharedTracking.WaitForInitializedCo(LongestWaitForTracking);
        SharedTracking.instance.TrackFirebaseInstallState(trackingKey, initializeCount);
    }

    private IEnumerator LogInstallationCo()
    {
        Task<string> id = Client.GetInstallationId();
        yield return id;
        // Result would throw for a failed or cancelled task, so success is asked first.
        Log.Info(id.IsCompletedSuccessfully ? $"FirebaseWrapper: Installation {id.Result}" : "FirebaseWrapper: The installation has no id.");
    }
}

using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Shared.Utils;

/// <summary>The way back to the main thread, delayed calls in real time, and a host for routines that outlive scenes.</summary>
public static class ThreadUtil
{
    public const int MAX_ACTIONS_PER_UPDATE = 16, ACTIONS_ERROR_THRESHOLD = 128;

    public static bool isApplicationPaused => Mailbox?.IsPaused ?? false;
    public static Thread? mainThread => Mailbox?.MainThread;
    public static bool runningOnMainThread => Thread.CurrentThread == mainThread;

    /// <summary>Whether what other threads leave here will be read.</summary>
    internal static bool HasPump => Mailbox?.Pump.Exists() == true;

    private static Mailbox? Mailbox => World.Nearest?.Service<Mailbox>();
    private static ThreadPump Pump => Mailbox?.Pump.OrNone() ?? throw new InvalidOperationException("Not initialized!");

    public static void Initialize()
    {
        Mailbox mailbox = World.Current.Service<Mailbox>();
        if (mailbox.Pump.Exists()) throw new InvalidOperationException("Already initialized!");
        mailbox.Pump = new GameObject("ThreadUtil") { Scene = "" }.Add<ThreadPump>();
    }

    /// <summary>Runs the action at once on the main thread; from any other it waits for the pump.</summary>
    public static void RunOnMainThread(Action action)
    {
        Require(action);
        if (runningOnMainThread) Invoke(action);
        else (Mailbox ?? throw new InvalidOperationException("Not initialized!")).Post(action);
    }

    /// <summary>Starts a thread of its own for the action; nobody waits for it.</summary>
    public static void Run(string threadName, Action action) => new Thread(() => Invoke(action)) { Name = threadName, IsBackground = true }.Start();

    public static Routine StartCoroutine(IEnumerator actionCo) => Pump.Run(actionCo);

    /// <summary>Runs the action on the main thread after some seconds of real time. May be called from any thread.</summary>
    public static void CallLater(float seconds, Action action, Action<Routine>? callback = null) => RunOnMainThread(() =>
    {
        Routine handle = CallLater(Pump, seconds, action);
        callback?.Invoke(handle);
    });

    /// <summary>The same on a host component, with which it ends.</summary>
    public static Routine CallLater(Component host, float seconds, Action action)
    {
        Require(action);
        return host.Run(CallLaterCo(seconds, action));
    }

    public static IEnumerator CallLaterCo(float seconds, Action action)
    {
        if (seconds > 0) yield return Wait.RealSeconds(seconds);
        Invoke(action);
    }

    internal static void Invoke(Action action)
    {
        try { action(); }
        catch (Exception fault) { Log.Exception(fault); }
    }

    private static void Require(Action? action)
    {
        if (action is null) throw new ArgumentNullException(nameof(action), "cannot run null!");
    }
}

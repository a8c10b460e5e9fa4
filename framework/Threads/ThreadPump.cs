using Doravix.Engine;

namespace Harrowmint.Shared.Utils;

/// <summary>Empties the mailbox on the main thread, a bounded number of actions a frame so that a burst cannot stall it.</summary>
public sealed class ThreadPump : Component
{
    private bool errorLogged;

    protected override void Started() => World.Service<Mailbox>().MainThread = Thread.CurrentThread;
    protected override void Paused(bool paused) => World.Service<Mailbox>().IsPaused = paused;

    protected override void Frame()
    {
        Mailbox mailbox = World.Service<Mailbox>();
        bool exceeded = false;
        for (int i = 1; i < ThreadUtil.MAX_ACTIONS_PER_UPDATE && mailbox.TryTake(out Action? action, out int waiting); i++)
        {
            exceeded |= waiting > ThreadUtil.ACTIONS_ERROR_THRESHOLD;
            ThreadUtil.Invoke(action);
        }
        if (!exceeded || errorLogged) return;
        errorLogged = true;
        Log.Error($"ACTIONS_ERROR_THRESHOLD of {ThreadUtil.ACTIONS_ERROR_THRESHOLD} exceeded!");
    }
}

/*
 * Keeps a world's running components in one list per callback and takes them through created,
 * enabled, started, disabled and destroyed. Refresh compares what a component should be with what
 * was last applied, then adds it to the lists or removes it; those not yet started also queue for
 * StartNew. In World.Step, StartNew comes first, then PhysicsStep as often as the clock asks,
 * Frame, LateFrame and finally Sweep. Sweep empties what Bury and BuryLater collected and closes
 * gaps in the lists, so it must not run during a pass.
 */
namespace Doravix.Engine;

/// <summary>Calls the components of a world in their order and carries out what may only happen between frames.</summary>
internal sealed class Loop(World world)
{
    private readonly PassList<Component> frame = new(), late = new(), physics = new(), all = new();
    private readonly List<Component> starting = [], batch = [];
    private readonly List<object> graves = [];
    private readonly List<(GameObject Object, double At)> doomed = [];

    /// <summary>Brings a component in line with what it should be: created, enabled, disabled.</summary>
    public void Refresh(Component c)
    {
        bool run = c.IsRunning;
        if (c.GameObject.IsActive && !c.WasCreated && c.IsAlive)
        {
            // Set before the call, so a Refresh from within Created does not create it twice.
            c.WasCreated = true;
            Guard(c, static c => c.Created());
            // Created may have switched the component on or off, so the state is read again.
            run = c.IsRunning;
        }
        // A disabled component keeps its routines; an inactive object does not.
        if (!c.GameObject.IsActive || !c.IsAlive) world.Routines.StopAll(c);
        if (run == c.IsListening) return;
        c.IsListening = run;
        if (run)
        {
            Callbacks has = CallbackTable.Of(c.GetType());
            all.Add(c);
            if ((has & Callbacks.Frame) != 0) frame.Add(c);
            if ((has & Callbacks.LateFrame) != 0) late.Add(c);
            if ((has & Callbacks.PhysicsStep) != 0) physics.Add(c);
            Guard(c, static c => c.OnEnabled());
            // Switching off and on again neither starts a component twice nor queues it twice.
            if (c.WasStarted || c.IsStarting) return;
            c.IsStarting = true;
            starting.Add(c);
        }
        else
        {
            all.Remove(c);
            frame.Remove(c);
            late.Remove(c);
            physics.Remove(c);
            Guard(c, static c => c.OnDisabled());
        }
    }

    /// <summary>Starts whatever became active since the last call, by start order, and what those starts bring along.</summary>
    public void StartNew()
    {
        while (starting.Count > 0)
        {
            // Started may enable further components; they land in the emptied queue and form the
            // next batch, leaving this walk undisturbed.
            batch.Clear();
            batch.AddRange(starting);
            starting.Clear();
            batch.SortStably(static c => c.StartOrder);
            foreach (Component c in batch)
            {
                c.IsStarting = false;
                // One switched off while waiting is skipped, and with IsStarting cleared it can
                // queue again when enabled.
                if (!c.IsRunning || c.WasStarted) continue;
                c.WasStarted = true;
                Guard(c, static c => c.Started());
            }
        }
    }

    public void Frame() => Pass(frame, static c => c.Frame());
    public void LateFrame() => Pass(late, static c => c.LateFrame());
    public void PhysicsStep() => Pass(physics, static c => c.PhysicsStep());
    public void Pause(bool paused)
    {
        // Unlike Pass, this also reaches components that are enabled but not yet started.
        for (int i = 0, end = all.End; i < end; i++)
            if (all[i] is { } c) Guard(c, paused ? static c => c.Paused(true) : static c => c.Paused(false));
    }

    public void Bury(object grave) => graves.Add(grave);
    public void BuryLater(GameObject thing, float seconds) => doomed.Add((thing, world.Clock.Time + seconds));

    /// <summary>Takes apart what was destroyed during the frame, and what that destroys in turn.</summary>
    public void Sweep()
    {
        // Backwards, because RemoveAt shifts only places already visited.
        for (int i = doomed.Count - 1; i >= 0; i--)
            if (doomed[i].At <= world.Clock.Time || !doomed[i].Object.IsAlive)
            {
                doomed[i].Object.Destroy();
                doomed.RemoveAt(i);
            }
        // Count is read on each turn, so graves added while taking others apart are handled in
        // this same sweep.
        for (int i = 0; i < graves.Count; i++)
        {
            if (graves[i] is GameObject thing) thing.TakeApart();
            else if (graves[i] is Component part)
            {
                End(part);
                part.GameObject.Forget(part);
            }
        }
        graves.Clear();
        frame.Tidy();
        late.Tidy();
        physics.Tidy();
        all.Tidy();
    }

    internal void End(Component c)
    {
        c.IsAlive = false;
        if (c.IsListening) Refresh(c);
        else world.Routines.StopAll(c);
        // Destroyed answers Created: without the one the other is not called, and clearing the
        // flag prevents a second call.
        if (!c.WasCreated) return;
        c.WasCreated = false;
        Guard(c, static c => c.Destroyed());
    }

    private static void Pass(PassList<Component> list, Action<Component> call)
    {
        // The end is fixed beforehand: with 5 places, a component added meanwhile at place 5 waits
        // for the next pass.
        for (int i = 0, end = list.End; i < end; i++)
            if (list[i] is { IsAlive: true, WasStarted: true } c) Guard(c, call);
    }

    /// <summary>One component's fault must not stop the others.</summary>
    private static void Guard(Component c, Action<Component> call)
    {
        try { call(c); }
        catch (Exception fault) { EngineLog.Exception(fault, c.ToString()); }
    }
}

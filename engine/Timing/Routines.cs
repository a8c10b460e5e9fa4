using System.Collections;

namespace Doravix.Engine;

/// <summary>The timed routines of a world. They go on after the frame callbacks and before the late ones.</summary>
public sealed class Routines
{
    private readonly Clock clock;
    private readonly List<Routine> running = [];

    internal Routines(Clock clock) => this.clock = clock;

    public int Count => running.Count;

    /// <summary>Starts a routine; its first step runs inside this call. An inactive owner runs nothing.</summary>
    public Routine Start(Component owner, IEnumerator body)
    {
        var routine = new Routine(owner, body);
        if (!owner.IsAlive || owner.GameObject is not { IsActive: true })
        {
            EngineLog.Warning($"{owner} is not active and cannot run a routine.");
            routine.Stop();
            return routine;
        }
        routine.Resume(clock);
        // Its first step may have switched the object off, which stops only the routines that are on the list.
        if (owner.GameObject is { IsActive: false }) routine.Stop();
        if (routine.IsDone) return routine;
        running.Add(routine);
        owner.RoutineCount++;
        return routine;
    }

    public void StopAll(Component owner)
    {
        for (int i = 0, left = owner.RoutineCount; left > 0 && i < running.Count; i++)
        {
            if (running[i].Owner != owner) continue;
            running[i].Stop();
            left--;
        }
    }

    internal void Resume()
    {
        // What starts during the pass has had its first step already.
        for (int i = 0, end = running.Count; i < end; i++) running[i].Resume(clock);
        running.RemoveAll(static routine =>
        {
            if (routine.IsDone) routine.Owner.RoutineCount--;
            return routine.IsDone;
        });
    }
}

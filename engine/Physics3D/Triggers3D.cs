using System.Numerics;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Doravix.Engine;

/// <summary>Follows what is inside the colliders that are not solid, and tells the components after the step. The solver leaves them out.</summary>
internal sealed class Triggers3D
{
    /// <summary>How often the way of a fast thing is looked at in a step.</summary>
    private const int MostLooks = 30;
    private readonly List<Stay> all = [];
    private readonly List<(Stage Stage, Stay Stay)> news = [];

    /// <summary>The collider left.</summary>
    public void Forget(Collider3D collider)
    {
        foreach (Stay stay in all)
            if (stay.Area == collider || stay.Guest == collider) stay.IsGone = true;
    }

    public void Find(List<Solid3D> solids)
    {
        foreach (Stay stay in all) stay.Lasts = false;
        foreach (Solid3D solid in solids)
            foreach (Collider3D area in solid.Colliders)
                if (!area.IsSolid) Find(area, solids);
    }

    public void Tell()
    {
        foreach (Stay stay in all)
        {
            stay.Lasts &= !stay.IsGone;
            news.Add((!stay.Lasts ? Stage.Exit : stay.IsTold ? Stage.Stay : Stage.Enter, stay));
        }
        all.RemoveAll(static stay => !stay.Lasts);
        foreach ((Stage stage, Stay stay) in news)
        {
            // Whoever heard of an earlier item may have removed one of the two.
            if (stage == Stage.Exit ? !stay.IsTold : stay.IsGone) continue;
            stay.IsTold = stage != Stage.Exit;
            Tell(stage, stay.Area, stay.Guest, stay.AreaBody);
            Tell(stage, stay.Guest, stay.Area, stay.GuestBody);
        }
        news.Clear();
    }

    private void Find(Collider3D area, List<Solid3D> solids)
    {
        bool isHeard = Hears(area);
        foreach (Solid3D solid in solids)
        {
            if (solid == area.Solid) continue;
            foreach (Collider3D guest in solid.Colliders)
            {
                if (!(isHeard || Hears(guest)) || !Meet(area, guest)) continue;
                if (Known(area, guest) is { } known) known.Lasts = true;
                else all.Add(new(area, guest, area.Solid!.Owner, solid.Owner));
            }
        }
    }

    private Stay? Known(Collider3D area, Collider3D guest)
    {
        // Of two areas each finds the other.
        foreach (Stay stay in all)
            if (!stay.IsGone && ((stay.Area == area && stay.Guest == guest) || (stay.Area == guest && stay.Guest == area))) return stay;
        return null;
    }

    /// <summary>Whether the two overlap, or did somewhere on their way since the last step.</summary>
    private static bool Meet(Collider3D area, Collider3D guest)
    {
        (JitterShape a, JitterShape b) = (area.Shape!, guest.Shape!);
        Vector3 way = guest.Solid!.LastMove - area.Solid!.LastMove;
        JBoundingBox room = a.WorldBoundingBox, box = b.WorldBoundingBox;
        Vector3 low = Vector3.Min(box.Min, (Vector3)box.Min - way), high = Vector3.Max(box.Max, (Vector3)box.Max - way);
        if (Vector3.GreaterThanAny(room.Min, high) || Vector3.GreaterThanAny(low, room.Max)) return false;
        JitterBody own = a.RigidBody!, other = b.RigidBody!;
        int looks = 1 + (int)MathF.Min(way.Length() / MathF.Max(area.Thickness + guest.Thickness, 1e-3f), MostLooks);
        for (int i = 0; i < looks; i++)
            if (NarrowPhase.Overlap(a, b, own.Orientation, other.Orientation, own.Position, (Vector3)other.Position - way * ((float)i / looks))) return true;
        return false;
    }

    private static bool Hears(Collider3D collider) =>
        collider.GameObject.Get<ITriggers3D>() is not null || collider.Solid!.Owner?.GameObject.Get<ITriggers3D>() is not null;

    private static void Tell(Stage stage, Collider3D own, Collider3D other, Body3D? body)
    {
        Tell(stage, own, other, own.GameObject);
        if (body is not null && body.GameObject != own.GameObject) Tell(stage, own, other, body.GameObject);
    }

    private static void Tell(Stage stage, Collider3D own, Collider3D other, GameObject to)
    {
        for (int i = 0; i < to.Components.Count; i++)
        {
            if (to.Components[i] is not ITriggers3D listener || !to.Components[i].IsAlive || stage != Stage.Exit && !to.IsActive) continue;
            try
            {
                if (stage == Stage.Enter) listener.TriggerEnter(own, other);
                else if (stage == Stage.Stay) listener.TriggerStay(own, other);
                else listener.TriggerExit(own, other);
            }
            catch (Exception fault) { EngineLog.Exception(fault, to.Components[i].ToString()); }
        }
    }

    private sealed record Stay(Collider3D Area, Collider3D Guest, Body3D? AreaBody, Body3D? GuestBody)
    {
        public bool Lasts { get; set; } = true;
        public bool IsGone { get; set; }
        public bool IsTold { get; set; }
    }
}

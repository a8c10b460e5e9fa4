using System.Numerics;
using Doravix.Engine;

/// <summary>Among flat objects that lie over each other, a finger touches the one that people see.</summary>
internal sealed class FrontFigure
{
    private readonly List<Collider2D> here = [];

    /// <summary>Whether no other touchable object covers this one at a point.</summary>
    public bool Is(Touchable own, Vector2 point)
    {
        own.World.Physics2D.OverlapPoint(point, here, own.layerMask);
        bool isFree = true;
        foreach (Collider2D other in here)
            isFree &= other.GameObject == own.GameObject || other.GameObject.Get<Touchable>() is not { IsRunning: true } || !Covers(other.GameObject, own.GameObject);
        // What was touched last must not keep a closed game in memory.
        here.Clear();
        return isFree;
    }

    private static bool Covers(GameObject upper, GameObject lower)
    {
        int order = Order(upper) - Order(lower);
        if (order != 0) return order > 0;
        float nearer = lower.Transform.Position.Z - upper.Transform.Position.Z;
        return nearer != 0 ? nearer > 0 : IsLater(upper.Transform, lower.Transform);
    }

    /// <summary>The draw order of an object: that of the outermost group it is sorted with, or that of its own visual.</summary>
    private static int Order(GameObject thing)
    {
        SortingGroup? group = null;
        for (GameObject? o = thing; o is not null; o = o.Parent) group = o.Get<SortingGroup>() ?? group;
        return group?.Order ?? thing.GetInChildren<Visual>()?.Order ?? 0;
    }

    /// <summary>Whether something stands further down in the tree of objects, and so is drawn later.</summary>
    private static bool IsLater(Transform one, Transform other)
    {
        int depth = Depth(one), otherDepth = Depth(other);
        if (depth != otherDepth)
        {
            Transform upper = depth > otherDepth ? one : other, lower = depth > otherDepth ? other : one;
            for (int i = Math.Abs(depth - otherDepth); i > 0; i--) upper = upper.Parent!;
            if (upper == lower) return depth > otherDepth;
            (one, other) = depth > otherDepth ? (upper, lower) : (lower, upper);
        }
        while (one.Parent != other.Parent) (one, other) = (one.Parent!, other.Parent!);
        return one.SiblingIndex > other.SiblingIndex;
    }

    private static int Depth(Transform t)
    {
        int depth = 0;
        for (Transform? above = t.Parent; above is not null; above = above.Parent) depth++;
        return depth;
    }
}

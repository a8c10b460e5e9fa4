using System.Numerics;
using Doravix.Engine;

/// <summary>All that one tween tints or fades, each from a start of its own.</summary>
internal sealed class TintTargets
{
    private readonly List<ITinted> targets = [];
    private readonly Color[] starts;

    /// <param name="own">The one visual that was named, if any.</param>
    /// <param name="tree">An object whose whole subtree takes part, if asked for.</param>
    /// <param name="start">The given start, applied at once to everything.</param>
    public TintTargets(ITinted? own, GameObject? tree, Vector4? start, bool alphaOnly)
    {
        if (own is not null) targets.Add(own);
        if (tree is not null) Collect(tree, own);
        starts = new Color[targets.Count];
        for (int i = 0; i < starts.Length; i++)
        {
            starts[i] = targets[i].Color;
            if (start is not { } given) continue;
            starts[i] = alphaOnly ? starts[i].WithAlpha(given.X) : Color.From(given);
            targets[i].Color = starts[i];
        }
    }

    public Color? First => starts.Length > 0 ? starts[0] : null;

    public void Tint(Color target, float f)
    {
        for (int i = 0; i < starts.Length; i++) targets[i].Color = Color.Lerp(starts[i], target, f);
    }

    public void Fade(float alpha, float f)
    {
        // Only the alpha is ours: another tween may colour the same thing meanwhile.
        for (int i = 0; i < starts.Length; i++) targets[i].Color = targets[i].Color.WithAlpha(starts[i].A + (alpha - starts[i].A) * f);
    }

    private void Collect(GameObject from, ITinted? except)
    {
        foreach (Component part in from.Components)
            if (part is ITinted look && part.IsAlive && look != except) targets.Add(look);
        // The pieces below a label take their colours from it.
        if (from.Get<Label>() is not null) return;
        for (int i = 0; i < from.Transform.ChildCount; i++) Collect(from.Transform.Child(i).GameObject, except);
    }
}

using System.Runtime.InteropServices;

namespace Doravix.Engine;

/// <summary>The order in which the visuals of a world are drawn, rebuilt only after something was added, removed or moved in the tree.</summary>
internal sealed class VisualOrder(World world)
{
    private readonly List<Camera> cameras = [];
    private readonly Dictionary<GameObject, DrawList> scopes = [];
    private readonly DrawList main = new();
    private readonly SectionPool sections = new();
    private bool stale = true;
    private int seeds;

    /// <summary>A source of chance for effects of its own, so that a match's chance does not depend on what is shown.</summary>
    public int NextSeed() => seeds++;

    public void Rearrange() => stale = true;

    /// <summary>Running cameras, the first to draw first.</summary>
    public ReadOnlySpan<Camera> Cameras => CollectionsMarshal.AsSpan(cameras);
    public DrawList ListOf(Camera camera) => camera.Scope is { } scope && scopes.TryGetValue(scope, out DrawList? own) ? own : main;

    public void Add(Camera camera)
    {
        cameras.Add(camera);
        stale = true;
    }

    public void Remove(Camera camera)
    {
        cameras.Remove(camera);
        if (camera.Scope is { } scope) scopes.Remove(scope);
        stale = true;
    }

    /// <summary>Brings everything up to date. Costs next to nothing while the tree stays as it is.</summary>
    public void Arrange()
    {
        if (!stale && !sections.DepthsChanged()) return;
        stale = false;
        cameras.SortStably(static camera => camera.Depth);
        sections.Clear();
        main.Clear();
        foreach (Camera camera in cameras)
            if (camera.Scope is { } scope) (CollectionsMarshal.GetValueRefOrAddDefault(scopes, scope, out _) ??= new()).Clear();
        Section top = sections.Take(false);
        foreach (GameObject root in world.Roots) Collect(root, main, top, DrawGroup.None);
        top.Flatten(main);
    }

    private void Collect(GameObject thing, DrawList list, Section section, int group)
    {
        if (!thing.IsActive) return;
        DrawList? own = scopes.Count > 0 && scopes.TryGetValue(thing, out DrawList? scoped) ? scoped : null;
        if (own is not null) (list, section, group) = (own, sections.Take(false), DrawGroup.None);
        IReadOnlyList<Component> parts = thing.Components;
        for (int i = 0; i < parts.Count; i++)
            switch (parts[i])
            {
                case SortingGroup { IsRunning: true } sorting:
                    section = section.Add(sorting.Order, sections.Take(sorting.SortsByDepth), thing.Transform);
                    break;
                case CanvasGroup { IsRunning: true } fader: group = list.AddGroup(new(group, fader, null)); break;
                case Mask { IsRunning: true } mask: group = list.AddGroup(new(group, null, mask)); break;
            }
        for (int i = 0; i < parts.Count; i++)
            if (parts[i] is Visual { IsRunning: true } visual) section.Add(visual, group);
        for (int i = 0; i < thing.Transform.ChildCount; i++) Collect(thing.Transform.Child(i).GameObject, list, section, group);
        if (own is not null) section.Flatten(own);
    }
}

using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.View.ScrollSnap;

/// <summary>Lets the content of its object's scroll view glide to the nearest page when the finger lets go.</summary>
public abstract class ScrollSnapBase : Component
{
    private const float GlideSeconds = .3f;
    private Tween? glide;
    private bool wasDragged;

    /// <summary>Raised with the page that was chosen by a drag.</summary>
    public event Action<int>? OnSelect;

    /// <summary>Where the content lies, in its parent's space, while each page is in place.</summary>
    public required IReadOnlyList<Vector3> scrollPositions { get; init; }

    /// <summary>How many seconds a throw is looked ahead.</summary>
    public float velocityFactorOnDragEnd { get; init; } = .2f;

    protected ScrollView scrollRect { get; private set; } = null!;
    private Transform Content => scrollRect.Content.Transform;

    /// <summary>Puts a page in place at once.</summary>
    public void SetScrollIndex(int index) => Content.LocalPosition = scrollPositions[index];

    public Tween TweenToScrollIndex(int index, float duration)
    {
        // Its own movement would fight the glide.
        scrollRect.Inertia = false;
        scrollRect.StopMovement();
        VelmaroTween.Cancella(glide);
        return glide = TweenToTargetPosition(scrollPositions[index], duration).SetIgnoreTimeScale(true);
    }

    /// <summary>The page nearest to a place of the content, of equally near ones the first; -1 without pages.</summary>
    public int FindClosestIndex(Vector3 start)
    {
        int closest = -1;
        for (int i = 0; i < scrollPositions.Count; i++)
            if (closest < 0 || Vector3.DistanceSquared(scrollPositions[i], start) < Vector3.DistanceSquared(scrollPositions[closest], start)) closest = i;
        return closest;
    }

    protected abstract bool ValidateScrollView();
    protected abstract Tween TweenToTargetPosition(Vector3 targetPosition, float duration);

    protected override void Created()
    {
        scrollRect = Get<ScrollView>()!;
        if (scrollRect is null || !ValidateScrollView()) throw new InvalidOperationException($"{Name} has an invalid scroll view: {scrollRect}");
    }

    protected override void Frame()
    {
        if (scrollRect.IsDragged) OnDrag();
        else if (wasDragged) OnEndDrag();
        wasDragged = scrollRect.IsDragged;
    }

    /// <summary>The finger always wins over a glide.</summary>
    private void OnDrag()
    {
        scrollRect.Inertia = true;
        VelmaroTween.Cancella(glide);
        glide = null;
    }

    private void OnEndDrag()
    {
        int index = FindClosestIndex(Content.LocalPosition + new Vector3(scrollRect.Velocity, 0) * velocityFactorOnDragEnd);
        if (index < 0) return;
        TweenToScrollIndex(index, GlideSeconds);
        OnSelect?.Invoke(index);
    }
}

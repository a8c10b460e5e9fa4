using System.Numerics;

namespace Doravix.Engine;

/// <summary>One finger's business with one element of the interface, from its press to its end.</summary>
internal sealed class Press
{
    private readonly Finger finger;
    private readonly UiBox box;
    private bool hasLeft, isDragging, isKept;

    /// <summary>What the finger scrolls.</summary>
    private ScrollView? list;

    private delegate void Call(IPointerTarget target, in PointerEvent e);

    public Press(Finger finger, UiBox box)
    {
        (this.finger, this.box) = (finger, box);
        Tell(static (IPointerTarget t, in PointerEvent e) => t.PointerDown(e));
        ScrollView.At(box)?.Hold();
    }

    /// <summary>Tells the element what the finger did since the last frame. False when that was the end.</summary>
    public bool Follow()
    {
        if (finger.Phase == FingerPhase.Cancelled || finger.IsLate || !UserInterface.Reacts(box))
        {
            Leave();
            End(clicks: false);
            return false;
        }
        if (finger.Delta != Vector2.Zero) Move();
        if (finger.IsDown) return true;
        End(clicks: list is null && box.IsUnder(finger.Position));
        return false;
    }

    private void Move()
    {
        float allowance = box.World.Screen.DragDistance;
        if (!isDragging && Vector2.DistanceSquared(finger.Start, finger.Position) > allowance * allowance)
        {
            (isDragging, isKept) = (true, IsDragKept());
            Tell(static (IPointerTarget t, in PointerEvent e) => t.BeginDrag(e));
        }
        // Thumbs move in a bow, and may begin across the list. A newer one leads it until it is lifted.
        if (isDragging && !isKept && list is null or { IsDragged: false })
        {
            list ??= ScrollView.At(box, finger.Position - finger.Start);
            list?.TakeOver(finger);
        }
        if (isDragging) Tell(static (IPointerTarget t, in PointerEvent e) => t.Drag(e));
        if (!box.IsUnder(finger.Position)) Leave();
    }

    private void Leave()
    {
        if (hasLeft) return;
        hasLeft = true;
        Tell(static (IPointerTarget t, in PointerEvent e) => t.PointerExit(e), evenIfDisabled: true);
    }

    private void End(bool clicks)
    {
        Tell(static (IPointerTarget t, in PointerEvent e) => t.PointerUp(e), evenIfDisabled: true);
        if (clicks) Tell(static (IPointerTarget t, in PointerEvent e) => t.PointerClick(e));
        if (isDragging) Tell(static (IPointerTarget t, in PointerEvent e) => t.EndDrag(e), evenIfDisabled: true);
    }

    private bool IsDragKept()
    {
        foreach (Component part in box.GameObject.Components)
            if (part is IPointerTarget { KeepsDrag: true } && part.IsRunning) return true;
        return false;
    }

    private void Tell(Call call, bool evenIfDisabled = false)
    {
        var e = new PointerEvent(finger, box);
        // A listener may add or remove components: count anew each time.
        for (int i = 0; i < box.GameObject.Components.Count; i++)
            if (box.GameObject.Components[i] is { IsAlive: true } part and IPointerTarget target && (evenIfDisabled || part.IsRunning))
                try { call(target, e); }
                catch (Exception fault) { EngineLog.Exception(fault, part.ToString()); }
    }
}

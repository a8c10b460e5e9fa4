using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// A component that reacts to presses on its object's <see cref="UiBox"/>. Every press that came down ends with <see cref="PointerUp"/>;
/// one that was taken away (lost focus, hidden element) leaves with <see cref="PointerExit"/> first and clicks nothing.
/// </summary>
public interface IPointerTarget
{
    /// <summary>Drags that begin here belong to this component alone. Otherwise a scroll view around it follows them too, and no click comes.</summary>
    bool KeepsDrag => false;

    /// <summary>People at the keyboard can choose it and press it.</summary>
    bool TakesKeys => false;

    /// <summary>Was chosen by keys, and a direction key goes down. True if that changed something here, instead of leading on.</summary>
    bool Steer(Vector2 way) => false;

    void PointerDown(in PointerEvent e) { }

    /// <summary>The finger left the box while down.</summary>
    void PointerExit(in PointerEvent e) { }
    void PointerUp(in PointerEvent e) { }

    /// <summary>Lifted over the box, after <see cref="PointerUp"/>.</summary>
    void PointerClick(in PointerEvent e) { }
    void BeginDrag(in PointerEvent e) { }
    void Drag(in PointerEvent e) { }
    void EndDrag(in PointerEvent e) { }
}

/*
 * Keeps a grip in step with a ScrollView in both directions. LateFrame reads the view and anchors
 * the grip, while a press or drag only sets the view's position, and the next LateFrame moves the
 * grip.
 */
using System.Numerics;

namespace Doravix.Engine;

/// <summary>Shows beside a list which part of it is visible, and moves it when dragged. Upright; the grip is a child of the object.</summary>
public sealed class ScrollBar : Component, IPointerTarget
{
    private const float SmallestGrip = .08f;
    /// <summary>
    /// Outside the clamped range, so the first LateFrame always places the grip.
    /// </summary>
    private float share = -1, top;

    public required ScrollView View { get; init; }
    public required UiBox Grip { get; init; }

    public bool KeepsDrag => true;

    public void PointerDown(in PointerEvent e) => MoveTo(e);
    public void Drag(in PointerEvent e) => MoveTo(e);

    protected internal override void LateFrame()
    {
        (float now, float at) = (Math.Clamp(View.VisibleShare.Y, SmallestGrip, 1), Math.Clamp(View.NormalizedPosition.Y, 0, 1));
        if (now == share && at == top) return;
        (share, top) = (now, at);
        Grip.GameObject.SetActive(share < 1);
        float low = (1 - share) * top;
        (Grip.AnchorMin, Grip.AnchorMax, Grip.Size) = (new(0, low), new(1, low + share), Vector2.Zero);
    }

    private void MoveTo(in PointerEvent e)
    {
        UiBox rail = GameObject.Need<UiBox>();
        if (share >= 1 || rail.ToLocal(e.Position) is not { } at) return;
        float place = (at.Y - rail.Area.Min.Y) / rail.Extent.Y;
        // Centres the grip under the finger, undoing the sum in LateFrame: place .3 with share .2
        // gives .2 / .8 = .25.
        View.NormalizedPosition = View.NormalizedPosition with { Y = Math.Clamp((place - share / 2) / (1 - share), 0, 1) };
    }
}

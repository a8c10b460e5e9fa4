/*
 * Swaps the picture on Face as Press reports a finger's steps on the element, and falls back to Up
 * on exit, release or disabling.
 */
namespace Doravix.Engine;

/// <summary>Shows another picture while the element is held down.</summary>
public sealed class PressLook : Component, IPointerTarget
{
    public required Image Face { get; init; }
    public required Picture Up { get; set; }
    public required Picture Down { get; set; }

    public void PointerDown(in PointerEvent e) => Face.Picture = Down;
    /// <summary>
    /// Press sends PointerDown once, so sliding back on keeps Up.
    /// </summary>
    public void PointerExit(in PointerEvent e) => Face.Picture = Up;
    public void PointerUp(in PointerEvent e) => Face.Picture = Up;

    protected internal override void Created()
    {
        Face.Picture = Up;
        World.Pictures.Warm([Down], 100);
    }

    protected internal override void OnDisabled() => Face.Picture = Up;
}

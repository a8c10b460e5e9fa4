using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared;

/// <summary>Keeps a box of the interface in the part of the screen that nothing covers. Its parent has to fill the screen.</summary>
public sealed class KeepInSafeArea : Component
{
    private UiBox box = null!;
    private (Bounds Area, Vector2 Screen) last;

    protected override void Created() => box = GameObject.Need<UiBox>();
    protected override void Started() => CheckSafeArea();
    protected override void Frame() => CheckSafeArea();

    private void CheckSafeArea()
    {
        (Bounds Area, Vector2 Screen) now = (ScreenUtil.safeArea, World.Screen.Size);
        if (now == last) return;
        last = now;
        (box.AnchorMin, box.AnchorMax) = (now.Area.Min / now.Screen, now.Area.Max / now.Screen);
    }
}

using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>Shrinks a box that is higher than its parent's until it fits.</summary>
internal sealed class FitHeight : Component
{
    private UiBox own = null!, around = null!;

    protected override void Created()
    {
        (own, around) = (GameObject.Need<UiBox>(), GameObject.Parent!.Need<UiBox>());
        around.Resized += Fit;
        Fit();
    }

    protected override void Destroyed() => around.Resized -= Fit;

    private void Fit() => Transform.LocalScale = new Vector3(MathF.Min(1, around.Extent.Y / own.Extent.Y));
}

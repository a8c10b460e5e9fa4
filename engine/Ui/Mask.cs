namespace Doravix.Engine;

/// <summary>Shows and lets press only what lies within its object's <see cref="UiBox"/>.</summary>
public sealed class Mask : Component
{
    protected internal override void OnEnabled() => World.Visuals.Rearrange();
    protected internal override void OnDisabled() => World.Visuals.Rearrange();
}

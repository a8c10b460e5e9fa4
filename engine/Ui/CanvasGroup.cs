namespace Doravix.Engine;

/// <summary>Fades everything below its object as one, and can keep presses away from it. Groups inside groups multiply.</summary>
public sealed class CanvasGroup : Component, ITinted
{
    public float Alpha { get; set; } = 1;

    /// <summary>Without it, elements below take presses but do not react.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Without it, presses pass through to what lies behind.</summary>
    public bool BlocksRays { get; set; } = true;

    /// <summary>A group has no colour of its own, so only the alpha counts.</summary>
    Color ITinted.Color { get => Color.White.WithAlpha(Alpha); set => Alpha = value.A; }

    protected internal override void OnEnabled() => World.Visuals.Rearrange();
    protected internal override void OnDisabled() => World.Visuals.Rearrange();
}

namespace Doravix.Engine;

/// <summary>Everything below this object is sorted as one piece against the rest of the scene.</summary>
public sealed class SortingGroup : Component
{
    /// <summary>Among equal orders, what lies further away (greater z) is drawn first.</summary>
    public bool SortsByDepth { get; init; }

    public int Order
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (GameObject is not null) World.Visuals.Rearrange();
        }
    }

    protected internal override void OnEnabled() => World.Visuals.Rearrange();
    protected internal override void OnDisabled() => World.Visuals.Rearrange();
}

namespace Doravix.Engine;

/// <summary>The order in which the visuals of a world are drawn, rebuilt only after something was added, removed or moved in the tree.</summary>
internal sealed class VisualOrder
{
    public bool IsStale { get; private set; } = true;

    public void Rearrange() => IsStale = true;
}

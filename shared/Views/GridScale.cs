using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Makes the square cells of a grid fill its width.</summary>
public sealed class GridScale : Component
{
    private UiBox box = null!;
    private GridLayout grid = null!;

    /// <summary>The object with the grid.</summary>
    public required GameObject container { get; init; }

    /// <summary>In a row.</summary>
    public int cellCount { get; init; } = 3;

    protected override void Created() => (box, grid) = (container.Need<UiBox>(), container.Need<GridLayout>());
    protected override void Frame() => grid.Cell = new Vector2(box.Extent.X / cellCount);
}

using Doravix.Engine;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>A title and a number on the panel.</summary>
public sealed record ScoreSlot(UiBox Box, Label Title, Label Score)
{
    /// <param name="shift">From -1, below the panel, over 0 in its middle to 1, above.</param>
    /// <param name="open">From 0, squashed flat, to 1.</param>
    public void Place(float shift, float open)
    {
        Box.Offset = new(0, shift * Box.Extent.Y / 2);
        Box.Transform.LocalScale = new(1, open, 1);
    }
}

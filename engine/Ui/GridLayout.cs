using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Puts the active children's boxes into rows, from the upper left, in the order of the children. Looks each frame for what changed, and
/// moves only that.
/// </summary>
public sealed class GridLayout : Component
{
    private readonly List<(UiBox Box, Vector2 Size)> placed = [], present = [];
    private (Vector2, Vector2, Vector2, int, Vector2) rules;
    private UiBox Box => field ??= GameObject.Need<UiBox>();

    /// <summary>Width and height of the children; a zero leaves that side to each child.</summary>
    public Vector2 Cell { get; set; }
    public Vector2 Spacing { get; set; }

    /// <summary>Free room at each side, left and right, above and below.</summary>
    public Vector2 Padding { get; set; }

    /// <summary>Children in a row; 0 takes as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>Makes the own box as high as its rows need.</summary>
    public bool FitsHeight { get; init; } = true;

    protected internal override void OnEnabled() => Arrange();
    protected internal override void LateFrame() => Arrange();

    /// <summary>Places the children at once, for whoever needs their places before the frame ends.</summary>
    public void Arrange()
    {
        present.Clear();
        for (int i = 0; i < Transform.ChildCount; i++)
            if (Transform.Child(i).GameObject is { IsAlive: true, ActiveSelf: true } child && child.Get<UiBox>() is { } inner) present.Add((inner, inner.Size));
        (Vector2, Vector2, Vector2, int, Vector2) now = (Cell, Spacing, Padding, Columns, Box.Extent);
        if (now == rules && System.Runtime.InteropServices.CollectionsMarshal.AsSpan(present)
            .SequenceEqual(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(placed))) return;
        Place();
        placed.Clear();
        foreach ((UiBox inner, _) in present) placed.Add((inner, inner.Size));
        rules = now with { Item5 = Box.Extent };
    }

    private void Place()
    {
        Vector2 at = Padding;
        float right = Box.Extent.X - Padding.X, rowHeight = 0;
        int inRow = 0;
        foreach ((UiBox inner, Vector2 own) in present)
        {
            var size = new Vector2(Cell.X > 0 ? Cell.X : own.X, Cell.Y > 0 ? Cell.Y : own.Y);
            bool isFull = Columns > 0 ? inRow == Columns : inRow > 0 && at.X + size.X > right + .5f;
            if (isFull) (at, rowHeight, inRow) = (new(Padding.X, at.Y + rowHeight + Spacing.Y), 0, 0);
            inner.Anchor = new(0, 1);
            inner.Size = size;
            inner.Offset = new(at.X + size.X * inner.Pivot.X, -at.Y - size.Y * (1 - inner.Pivot.Y));
            at.X += size.X + Spacing.X;
            rowHeight = MathF.Max(rowHeight, size.Y);
            inRow++;
        }
        if (FitsHeight) Box.Size = Box.Size with { Y = at.Y + rowHeight + Padding.Y };
    }
}

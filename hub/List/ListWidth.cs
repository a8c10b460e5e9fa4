using Doravix.Engine;
using Harrowmint.Doravix.Menus;

namespace Harrowmint.Doravix;

/// <summary>Gives the list as many columns as the window has room for, and keeps them in its middle.</summary>
internal sealed class ListWidth : Component
{
    public const float Margin = 40, Gap = 28;
    private const int Fewest = 2;

    /// <summary>The list's window.</summary>
    public required UiBox Around { get; init; }
    public required IReadOnlyList<GridLayout> Cards { get; init; }

    /// <summary>Hears how wide the columns are together.</summary>
    public required Action<float> Changed { get; init; }

    protected override void Created()
    {
        Around.Resized += Fit;
        Fit();
    }

    protected override void Destroyed() => Around.Resized -= Fit;

    private void Fit()
    {
        float room = Around.Extent.X, step = GamePictures.CardSize.X + Gap;
        int columns = Math.Max(Fewest, (int)((room - 2 * Margin + Gap) / step));
        float width = columns * step - Gap;
        GridLayout rows = GameObject.Need<GridLayout>();
        rows.Padding = rows.Padding with { X = (room - width) / 2 };
        foreach (GridLayout grid in Cards) grid.Columns = columns;
        for (int i = 0; i < Transform.ChildCount; i++)
            if (Transform.Child(i).GameObject.Get<UiBox>() is { } row) row.Size = new(width, row.Size.Y);
        foreach (GridLayout grid in Cards) grid.Arrange();
        rows.Arrange();
        Changed(width);
    }
}

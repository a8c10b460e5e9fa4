using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>A row of dots that tells how many pages there are, and which one is open.</summary>
public sealed class StepMarks : Component
{
    private const float Distance = 54;

    /// <summary>As many as there can be pages.</summary>
    public required IReadOnlyList<Image> Dots { get; init; }

    public void Show(int current, int count)
    {
        for (int i = 0; i < Dots.Count; i++)
        {
            Dots[i].GameObject.SetActive(i < count);
            Dots[i].Color = i == current ? Palette.Sun : Color.White.WithAlpha(.55f);
            Dots[i].Get<UiBox>()!.Offset = new((i - (count - 1) / 2f) * Distance, 0);
        }
    }
}

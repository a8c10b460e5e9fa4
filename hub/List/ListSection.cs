using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>A part of the list: some cards under a heading, which is there only while there are cards.</summary>
public sealed class ListSection
{
    public required GameObject Heading { get; init; }
    public required GridLayout Cards { get; init; }

    /// <summary>Puts cards in, in this order.</summary>
    public void Fill(IEnumerable<BottoneGioco> buttons, bool areFavourites)
    {
        foreach (BottoneGioco button in buttons)
        {
            button.favoriteBadge.SetActive(areFavourites);
            button.Transform.SetParent(Cards.Transform, keepWorldPose: false);
            button.Transform.SetAsLastSibling();
        }
    }

    public void ShowIfFilled()
    {
        bool isFilled = Cards.Transform.ChildCount > 0;
        Heading.SetActive(isFilled);
        Cards.GameObject.SetActive(isFilled);
    }
}

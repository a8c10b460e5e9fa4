namespace Harrowmint.Doravix.Solitaire;

/// <summary>Cards that lie on each other, the lowest first.</summary>
public abstract class Pile
{
    public List<CardInfo> cards { get; } = [];

    /// <summary>The card on top.</summary>
    public CardInfo? GetPileEnd() => cards.Count > 0 ? cards[^1] : null;

    /// <summary>Whether a card, or a run that begins with it, may be put here.</summary>
    public abstract bool CanPlaceHere(CardInfo info);

    /// <summary>Takes the card into the hand, with what lies on it. None when it cannot be taken.</summary>
    public abstract List<CardInfo> Grab(CardInfo info);

    /// <summary>Puts cards down, also those that were grabbed here and found no other place.</summary>
    public virtual void Insert(IEnumerable<CardInfo> moved) => cards.AddRange(moved);
}

namespace Harrowmint.Doravix.Solitaire;

/// <summary>A foundation: one suit, from the ace up.</summary>
public sealed class TargetPile(Suit suit) : Pile
{
    public Suit suit { get; } = suit;

    public override bool CanPlaceHere(CardInfo info) =>
        info.suit == suit && info.number == (GetPileEnd()?.number + 1 ?? CardInfo.ACE);

    /// <summary>Only the top card can be taken.</summary>
    public override List<CardInfo> Grab(CardInfo info)
    {
        if (info != GetPileEnd())
            return [];
        cards.RemoveAt(cards.Count - 1);
        return [info];
    }
}

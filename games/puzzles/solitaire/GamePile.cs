namespace Harrowmint.Doravix.Solitaire;

/// <summary>A column of the table. Runs go down by one and change colour.</summary>
public sealed class GamePile : Pile
{
    /// <summary>Cards at the bottom that lie face down.</summary>
    public int hiddenCount { get; private set; }

    /// <summary>Lays out a new column with only its end face up.</summary>
    public void Setup(IEnumerable<CardInfo> initialCards)
    {
        cards.Clear();
        cards.AddRange(initialCards);
        hiddenCount = Math.Max(0, cards.Count - 1);
    }

    public override bool CanPlaceHere(CardInfo info) => GetPileEnd() is { } end
        ? end.number == info.number + 1 && CardInfo.OppositeSuit(end.suit, info.suit)
        : info.number == CardInfo.KING;

    public override List<CardInfo> Grab(CardInfo info)
    {
        int index = cards.IndexOf(info);
        if (index < hiddenCount)
            return [];
        List<CardInfo> run = cards[index..];
        cards.RemoveRange(index, run.Count);
        return run;
    }

    /// <summary>Turns the end card up. None when it already lies face up.</summary>
    public CardInfo? TryRevealPileEnd()
    {
        if (cards.Count == 0 || hiddenCount < cards.Count)
            return null;
        hiddenCount--;
        return cards[^1];
    }
}

using System.Numerics;

namespace Harrowmint.Doravix.Memory;

/// <summary>
/// Has seen every card that was turned, but is not always attentive. Then it only knows the last few, and looks for the others right beside
/// where they lie, as people do.
/// </summary>
/// <param name="difficulty">The share of all tries, from 0 to 1, in which it is attentive.</param>
public sealed class MemoryBot(Vector2 difficulty, Random random)
{
    /// <summary>Cards that nobody forgets so soon: those of the last try.</summary>
    private const int Fresh = 2;

    // The last one seen is the last in the list.
    private readonly List<MemoryCard> memorizedCards = [];

    public void AddCard(MemoryCard card)
    {
        memorizedCards.Remove(card);
        memorizedCards.Add(card);
    }

    public void AddAllCards(IEnumerable<MemoryCard> cards)
    {
        foreach (MemoryCard card in cards) AddCard(card);
    }

    public void RemoveAll(IEnumerable<MemoryCard> cards)
    {
        foreach (MemoryCard card in cards) memorizedCards.Remove(card);
    }

    /// <summary>Two cards that it knows to be alike; none if it knows no such pair.</summary>
    public List<MemoryCard> GetMemorizedPair() => FindPair(memorizedCards);

    public MemoryCard? SearchMatchingCard(MemoryCard card) => memorizedCards.Find(card.Matches);

    /// <summary>The two cards that it turns next.</summary>
    /// <param name="cards">All that lie on the table.</param>
    public List<MemoryCard> GetBotCards(IReadOnlyList<MemoryCard> cards)
    {
        float attention = random.NextSingle();
        bool isAttentive = attention >= difficulty.X && attention <= difficulty.Y;
        List<MemoryCard> known = isAttentive ? memorizedCards : memorizedCards[Math.Max(0, memorizedCards.Count - Fresh)..];
        List<MemoryCard> pair = FindPair(known);
        if (pair.Count == 0)
        {
            MemoryCard first = cards[random.Next(cards.Count)];
            MemoryCard[] others = [.. cards.Where(card => card != first)];
            MemoryCard second = known.Find(first.Matches) ?? (SearchMatchingCard(first) is { } forgotten ? Beside(forgotten, others) : others[random.Next(others.Length)]);
            pair = [first, second];
        }
        AddAllCards(pair);
        return pair;
    }

    private static List<MemoryCard> FindPair(List<MemoryCard> known)
    {
        foreach (MemoryCard card in known)
            if (known.Find(card.Matches) is { } partner) return [card, partner];
        return [];
    }

    private static MemoryCard Beside(MemoryCard card, MemoryCard[] others) =>
        others.Where(other => other != card).MinBy(other => Vector2.DistanceSquared(other.originalPosition, card.originalPosition)) ?? card;
}

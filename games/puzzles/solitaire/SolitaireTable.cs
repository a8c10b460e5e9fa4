using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Solitaire;

/// <summary>Where the piles stand, and how their cards lie. Places are in the world.</summary>
public sealed class SolitaireTable : Component
{
    /// <summary>Orders of drawing.</summary>
    private const int StockOrder = 10, ColumnOrder = 10, WasteOrder = 100, HomeOrder = 100;
    private readonly Dictionary<CardInfo, CardView> cardObjects = [];
    private readonly Dictionary<Pile, SpriteRenderer> slots = [];

    public required IReadOnlyList<GamePile> gamePiles { get; init; }
    public required IReadOnlyList<TargetPile> targetPiles { get; init; }
    public required BigPile bigPile { get; init; }

    /// <summary>The fan's places, the playable card's first.</summary>
    public required IReadOnlyList<Vector2> cardPositions { get; init; }

    /// <summary>From a card of a column to the next, face up or down.</summary>
    public required float verticalDistance { get; init; }
    public required float hiddenDistance { get; init; }

    /// <summary>From a column's first card to its last one at most: longer columns lie closer.</summary>
    public required float columnLength { get; init; }

    public CardView[] Cards { get; private set; } = [];
    public CardView this[CardInfo card] => cardObjects[card];
    public Pile[] Piles { get; private set; } = [];

    public void AddSlot(Pile pile, Vector2 place, Picture picture)
    {
        GameObject slot = GameObject.Child("Slot");
        slot.Transform.LocalPosition = new(place, 0);
        slots[pile] = slot.Add(new SpriteRenderer { Picture = picture, Size = 100 });
        Piles = [.. slots.Keys];
    }

    public Vector2 PlaceOf(Pile pile) => slots[pile].Transform.Position2;

    /// <summary>The whole deck lies face down on the stock.</summary>
    public void LayDeck()
    {
        foreach (Suit suit in Enum.GetValues<Suit>())
            for (int number = CardInfo.ACE; number <= CardInfo.KING; number++)
            {
                var card = new CardInfo(number, suit);
                cardObjects[card] = CardView.Create(GameObject, card, PlaceOf(bigPile), StockOrder);
            }
        Cards = [.. cardObjects.Values];
    }

    /// <summary>Where the next card of a pile would lie.</summary>
    public Vector2 NextPlace(Pile pile) => pile is GamePile column ? PlaceInColumn(column, column.cards.Count) : PlaceOf(pile);

    /// <summary>Sends every card of a pile to its place.</summary>
    /// <param name="delay">Seconds until a card leaves, by its number in the pile.</param>
    public void Arrange(Pile pile, Func<int, float>? delay = null, Action? landed = null)
    {
        for (int i = 0; i < pile.cards.Count; i++)
        {
            CardView card = cardObjects[pile.cards[i]];
            card.Pile = pile;
            bool isLast = i == pile.cards.Count - 1;
            float wait = delay?.Invoke(i) ?? 0;
            switch (pile)
            {
                case GamePile column: card.Go(PlaceInColumn(column, i), ColumnOrder + 3 * i, i >= column.hiddenCount, delay: wait, landed: isLast ? landed : null); break;
                case BigPile: ArrangeDrawn(card, i); break;
                default: card.Go(PlaceOf(pile), HomeOrder + i, true, isCovered: i < pile.cards.Count - 2, landed: isLast ? landed : null); break;
            }
        }
    }

    /// <summary>Shows that something may be put there.</summary>
    public void Highlight(Pile pile, bool state)
    {
        if (pile.GetPileEnd() is { } end) cardObjects[end].Highlight(state);
        slots[pile].Color = state ? Palette.Sun : Color.White;
    }

    private void ArrangeDrawn(CardView card, int index)
    {
        (int first, int last) = bigPile.window;
        if (index > last) card.Go(PlaceOf(bigPile), StockOrder + bigPile.cards.Count - index, false, isCovered: index > last + 2);
        else if (index < first) card.Go(cardPositions[^1], WasteOrder, true, isCovered: true);
        else card.Go(cardPositions[last - index], WasteOrder + 3 + 3 * (index - first), true);
    }

    private Vector2 PlaceInColumn(GamePile column, int index)
    {
        float length = DepthOf(Math.Max(index, column.cards.Count - 1));
        return PlaceOf(column) - new Vector2(0, DepthOf(index) * MathF.Min(1, columnLength / length));

        float DepthOf(int card)
        {
            int hidden = Math.Min(card, column.hiddenCount);
            return hidden * hiddenDistance + (card - hidden) * verticalDistance;
        }
    }
}

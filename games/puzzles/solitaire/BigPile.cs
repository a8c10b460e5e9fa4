namespace Harrowmint.Doravix.Solitaire;

/// <summary>
/// The stock and the waste in one list: the cards up to the window's end have been drawn, and those inside the window
/// form the visible fan.
/// </summary>
public sealed class BigPile : Pile
{
    private const int FanSize = 3;

    private static readonly (int x, int y) nothingDrawn = (-1, -1);

    /// <summary>First and last index of the fan; its last card is on top and can be played.</summary>
    public (int x, int y) window { get; private set; } = nothingDrawn;

    public bool isEverythingDrawn => window.y == cards.Count - 1;

    /// <summary>The card that can be played.</summary>
    public CardInfo? top => window.y < window.x || window.y < 0 ? null : cards[window.y];

    /// <summary>The visible waste cards, the playable one last.</summary>
    public List<CardInfo> fan => window.y < window.x || window.y < 0 ? [] : cards[window.x..(window.y + 1)];

    public void Setup(IEnumerable<CardInfo> initialCards)
    {
        cards.Clear();
        cards.AddRange(initialCards);
        window = nothingDrawn;
    }

    public override bool CanPlaceHere(CardInfo info) => false;

    /// <summary>Turns up to <paramref name="count"/> cards over onto the waste.</summary>
    public void Draw(int count) => MoveWindow(Math.Min(window.y + count, cards.Count - 1));

    /// <summary>Turns the waste back into the stock. The cards keep their order.</summary>
    public void Recycle() => window = nothingDrawn;

    /// <summary>Takes the top card of the waste.</summary>
    public override List<CardInfo> Grab(CardInfo info)
    {
        if (top != info)
            return [];
        cards.RemoveAt(window.y);
        window = (window.x, window.y - 1);
        return [info];
    }

    /// <summary>Puts a grabbed card back on top of the waste.</summary>
    public override void Insert(IEnumerable<CardInfo> moved)
    {
        foreach (CardInfo card in moved)
        {
            cards.Insert(window.y + 1, card);
            MoveWindow(window.y + 1);
        }
    }

    /// <summary>The grabbed card has found another place: the fan shows one more card from behind.</summary>
    public void UpdateAfterRemoval() => window = (Math.Max(window.x - 1, 0), window.y);

    private void MoveWindow(int end) => window = (Math.Max(Math.Max(window.x, end - FanSize + 1), 0), end);
}

using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Solitaire;

/// <summary>Cards that a finger has taken from a pile, and what it may do with them.</summary>
public sealed class CardHand
{
    private const double TapSeconds = .2;

    /// <summary>Units of the screen.</summary>
    private const float TapDistance = 50;
    private readonly SolitaireTable table;
    private readonly Finger finger;
    private readonly Vector2 offset;
    private readonly double begin;
    private readonly CardView[] cards;

    /// <param name="at">Where the finger is in the world.</param>
    public CardHand(SolitaireTable table, Finger finger, Vector2 at, Pile from, List<CardInfo> taken)
    {
        (this.table, this.finger, From, Taken) = (table, finger, from, taken);
        cards = [.. taken.Select(card => table[card])];
        offset = cards[0].Transform.Position2 - at;
        begin = table.World.Clock.UnscaledTime;
        foreach (CardView card in cards)
        {
            card.Pile = null;
            card.Lift();
        }
    }

    public Pile From { get; }
    public IReadOnlyList<CardInfo> Taken { get; }
    public CardInfo First => Taken[0];

    /// <summary>The pile on which the cards would land now.</summary>
    public Pile? Target { get; private set; }
    public bool IsReleased => !finger.IsDown;

    /// <summary>The finger was taken away: that means nothing.</summary>
    public bool IsCancelled => finger.Phase == FingerPhase.Cancelled;
    public bool IsTap => table.World.Clock.UnscaledTime - begin < TapSeconds && Vector2.Distance(finger.Start, finger.Position) < TapDistance;

    public bool IsDoubledBy(Finger next) => finger.IsDoubledBy(next);

    /// <summary>Where the finger has to be so that the first card is at a place.</summary>
    public Vector2 FingerFor(Vector2 place) => place - offset;

    /// <summary>The cards go where the finger is.</summary>
    /// <param name="find">The pile onto which the first card would drop at a place of the world.</param>
    public void Follow(Func<CardHand, Vector2, Pile?> find)
    {
        Vector2 at = Camera.Main(table.World)!.ToWorld(finger.Position).AsVector2();
        for (int i = 0; i < cards.Length; i++) cards[i].Carry(at + offset - new Vector2(0, i * table.verticalDistance), i);
        Pile? found = find(this, at + offset);
        if (found == Target) return;
        Show(false);
        Target = found;
        Show(true);
    }

    public void PutDown()
    {
        Show(false);
        foreach (CardView card in cards) card.PutDown();
    }

    private void Show(bool state)
    {
        if (Target is not null) table.Highlight(Target, state);
    }
}

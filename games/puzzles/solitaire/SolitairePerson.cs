using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Solitaire;

/// <summary>Taps what helps, or else draws. It leaves when the stock has gone round without any use.</summary>
internal sealed class SolitairePerson : ScriptedPerson
{
    private const int Patience = 3;
    private SolitaireController game = null!;
    private int vainRounds;

    protected override (float Low, float High) Pace => (.25f, .5f);

    protected override void Created() => game = GameObject.Need<SolitaireController>();

    protected override void Act()
    {
        if (!game.canTap || game.Hand is not null) return;
        BigPile stock = game.table.bigPile;
        if (game.table.Cards.FirstOrDefault(IsUseful) is { } card)
        {
            vainRounds = 0;
            // The strip that no other card covers.
            Tap(card.Transform.Position2 + new Vector2(0, SolitaireArt.Height / 2 - 20));
            return;
        }
        if (stock.isEverythingDrawn && ++vainRounds > Patience) GiveUp();
        else if (stock.cards.Count > 0) Tap(game.table.PlaceOf(stock));
    }

    private bool IsUseful(CardView card)
    {
        if (!game.CanTake(card) || card.Pile is TargetPile) return false;
        int index = card.Pile!.cards.IndexOf(card.Info), count = card.Pile is GamePile ? card.Pile.cards.Count - index : 1;
        if (game.GetFirstAvailablePosition(card.Info, card.Pile, count) is not { } target) return false;
        // A run that moves has to uncover something.
        return target is TargetPile || card.Pile is BigPile || (card.Pile is GamePile { hiddenCount: > 0 } column && index == column.hiddenCount);
    }
}

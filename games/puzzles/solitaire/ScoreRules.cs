namespace Harrowmint.Doravix.Solitaire;

/// <summary>What moves are worth. The score never falls below 0.</summary>
/// <param name="reachGamePile">A card goes from the waste to a column.</param>
/// <param name="reachTargetPile">A card reaches a foundation; taking it back to a column costs the same.</param>
/// <param name="revealCard">For each visible waste card that a recycle turns down.</param>
/// <param name="resetBigPile">For the recycle itself.</param>
public sealed record ScoreRules(int reachGamePile, int reachTargetPile, int revealCard, int resetBigPile)
{
    public int AfterMove(int score, Pile from, Pile to) => Add(score, (from, to) switch
    {
        (BigPile, GamePile) => reachGamePile,
        (TargetPile, GamePile) => -reachTargetPile,
        (not TargetPile, TargetPile) => reachTargetPile,
        _ => 0,
    });

    public int AfterRecycle(int score, int visibleCards)
    {
        for (int card = 0; card < visibleCards; card++)
            score = Add(score, revealCard);
        return Add(score, resetBigPile);
    }

    private static int Add(int score, int value) => Math.Max(score + value, 0);
}

namespace Doravix.Games.Board;

/// <summary>How long somebody plays on while a match leads nowhere.</summary>
/// <param name="most">Own moves without anything new.</param>
internal sealed class Patience(int most)
{
    private int before, quietMoves;

    /// <summary>To be asked once a move.</summary>
    /// <param name="state">A number that changes whenever the match gets on, such as that of the pieces.</param>
    public bool EndsAt(int state)
    {
        quietMoves = state == before ? quietMoves + 1 : 0;
        before = state;
        return quietMoves > most;
    }
}

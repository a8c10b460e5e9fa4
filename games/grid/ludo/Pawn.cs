namespace Harrowmint.NPlayers.Ludo;

/// <summary>A pawn, on a square or locked in its spawn.</summary>
public sealed class Pawn(Player player)
{
    public Player Player => player;

    public Square? Square { get; private set; }

    public bool IsLocked => Square is null;

    internal void Stand(Square? square)
    {
        Square?.Remove(this);
        Square = square;
        square?.Add(this);
    }
}

namespace Doravix.Games.Board;

/// <summary>The direction in which a side moves: 1 for red, -1 for blue.</summary>
public static class DirectionExtensions
{
    public static int Direction(this Player player) => player == Player.RED ? 1 : -1;

    public static int Direction(this Giocatore side) => side == Giocatore.ROSSO ? 1 : -1;
}

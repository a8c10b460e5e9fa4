namespace Doravix.Games.Board;

public static class SeatExtensions
{
    public static Seat Opponent(this Seat seat) => seat switch
    {
        Seat.Red => Seat.Blue,
        Seat.Blue => Seat.Red,
        _ => throw new ArgumentException("Nobody has no opponent.", nameof(seat)),
    };

    /// <summary>The direction in which a side moves: 1 for red, -1 for blue.</summary>
    public static int Direction(this Seat seat) => seat == Seat.Red ? 1 : -1;
}

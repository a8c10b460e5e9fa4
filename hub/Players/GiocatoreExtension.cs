using Doravix.Engine;
using Harrowmint.Shared.NPlayers;

public static class GiocatoreExtension
{
    public static Player ToPlayer(this Giocatore giocatore) => giocatore == Giocatore.ROSSO ? Player.RED : Player.BLUE;

    /// <summary>Where this side sits, as the input knows it.</summary>
    public static Seat ToSeat(this Giocatore giocatore) => giocatore == Giocatore.ROSSO ? Seat.Red : Seat.Blue;
}

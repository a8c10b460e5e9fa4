using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.NPlayers;
using SkiaSharp;

public static class GiocatoreExtension
{
    public static Player ToPlayer(this Giocatore giocatore) => giocatore == Giocatore.ROSSO ? Player.RED : Player.BLUE;

    /// <summary>Where this side sits, as the input knows it.</summary>
    public static Seat ToSeat(this Giocatore giocatore) => giocatore == Giocatore.ROSSO ? Seat.Red : Seat.Blue;

    /// <summary>What a side's things are painted with.</summary>
    public static SKColor ToColor(this Giocatore giocatore) => giocatore == Giocatore.ROSSO ? Palette.Red : Palette.Blue;

    /// <summary>Up the screen for red, which sits at the lower edge, and down for blue: 1 or -1.</summary>
    public static float ToForward(this Giocatore giocatore) => giocatore == Giocatore.ROSSO ? 1 : -1;

    /// <summary>Degrees by which all is turned that this side reads.</summary>
    public static float ToReadingAngle(this Giocatore giocatore) => Facing.AngleOf(giocatore);

    /// <summary>The bot, which is always blue, plays this side: for what is built before the level begins, which then knows it by itself.</summary>
    public static bool IsBots(this Giocatore giocatore) => giocatore == Giocatore.BLU && MatchController.Instance is { CPU: true };
}

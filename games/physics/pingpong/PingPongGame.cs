/*
 * Describes the game in one entry: scene builder, tutorial, look and bot.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.PingPong;

public static class PingPongGame
{
    /// <summary>
    /// Mint, Rays and SeatStyle.Ground stand again in PingPongTemplate.Build, so a change belongs
    /// in both.
    /// </summary>
    public static readonly Gioco Gioco = new()
    {
        id = "25_PINGPONG",
        template = PingPongTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = PingPongArt.Header,
        tutorial = PingPongTutorial.Steps,
        coloreSfondoGioco = Palette.Mint,
        backgroundPattern = Pattern.Rays,
        keys = GameKeys.Directions,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new PingPongPerson(),
    };
}

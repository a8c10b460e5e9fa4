/*
 * Ties the board, header, tutorial and try-out player together in one description of the game;
 * persona is a function, so each call makes a new person with its own state.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.Mirvenza.FlickFootball;

public static class FlickFootballGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "27_FLICKFOOTBALL",
        template = FlickFootballTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = FlickFootballArt.Header,
        tutorial = FlickFootballTutorial.Steps,
        coloreSfondoGioco = Palette.Clay,
        backgroundPattern = Pattern.Stripes,
        seats = SeatStyle.Ground,
        musica = Music.Stadium,
        persona = () => new FlickFootballPerson(),
    };
}

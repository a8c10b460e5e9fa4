/*
 * Describes mancala to the engine in one static object, whose delegates build the scene through
 * MancalaTemplate and make a new MancalaPerson at each call.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Mancala;

public static class MancalaGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "9_MANCALA",
        template = MancalaTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = MancalaArt.Header,
        tutorial = MancalaTutorial.Steps,
        coloreSfondoGioco = Palette.Clay,
        backgroundPattern = Pattern.Waves,
        seats = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new MancalaPerson(),
    };
}

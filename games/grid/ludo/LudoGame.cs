/*
 * Holds the descriptor through which ludo hands over its scene builder, header, tutorial, look and
 * music, with a factory that makes a new LudoPerson at each call.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Ludo;

public static class LudoGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "8_LUDO",
        template = LudoTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = LudoArt.Header,
        tutorial = LudoTutorial.Steps,
        coloreSfondoGioco = Palette.Mint,
        backgroundPattern = Pattern.Shapes,
        seats = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new LudoPerson(),
    };
}

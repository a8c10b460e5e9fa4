/*
 * Describes backgammon in one object: the template that builds it, its header, tutorial, look and
 * music, and a factory for the scripted person who can play it.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Backgammon;

public static class BackgammonGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "4_BACKGAMMON",
        template = BackgammonTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = BackgammonArt.Header,
        tutorial = BackgammonTutorial.Steps,
        coloreSfondoGioco = Palette.Sand,
        backgroundPattern = Pattern.Dots,
        seats = SeatStyle.Bars,
        musica = Music.Salon,
        persona = () => new BackgammonPerson(),
    };
}

/*
 * Describes the bubble game in one static Gioco: what builds, draws and teaches it, and how to
 * make its scripted person. The controller also takes its closing shout from it.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.PopIt;

public static class PopItGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "80_POPIT",
        template = PopItTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = PopItArt.Header,
        tutorial = PopItTutorial.Steps,
        coloreSfondoGioco = Palette.Frost,
        backgroundPattern = Pattern.Dots,
        seats = SeatStyle.Ground,
        showsPlayers = true,
        musica = Music.Calm,
        persona = () => new PopItPerson(),
    };
}

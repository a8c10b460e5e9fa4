/*
 * Describes the game to the engine in one shared Gioco: the template builds the table, persona
 * makes a new scripted player per call, and FiveDiceHelp reads its category texts through it.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.FiveDice;

public static class FiveDiceGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "7_FIVEDICE",
        template = FiveDiceTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = FiveDiceArt.Header,
        tutorial = FiveDiceTutorial.Steps,
        coloreSfondoGioco = Palette.Plum,
        backgroundPattern = Pattern.Dots,
        seats = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new FiveDicePerson(),
    };
}

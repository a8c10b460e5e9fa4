/*
 * Describes the sea battle to the engine in one static Gioco, whose template and persona are
 * delegates, so the table and the scripted person are made only when these are called.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Battleship;

public static class SeaBattleGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "6_SEABATTLE",
        template = SeaBattleTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = SeaBattleArt.Header,
        tutorial = SeaBattleTutorial.Steps,
        coloreSfondoGioco = Palette.Frost,
        backgroundPattern = Pattern.Checks,
        seats = SeatStyle.Ground,
        musica = Music.Calm,
        persona = () => new SeaBattlePerson(),
    };
}

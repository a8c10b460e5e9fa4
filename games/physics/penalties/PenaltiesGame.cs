/*
 * Describes the penalty game to the engine in one object, from its template and keys to its music;
 * template, header and persona are passed as functions, to be called when needed.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Rigori;

public static class PenaltiesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "19_PENALTIES",
        template = PenaltiesTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = PenaltiesArt.Header,
        tutorial = PenaltiesTutorial.Steps,
        coloreSfondoGioco = Palette.Night,
        backgroundPattern = Pattern.Rays,
        seats = SeatStyle.Ground,
        musica = Music.Stadium,
        persona = () => new PenaltiesPerson(),
    };
}

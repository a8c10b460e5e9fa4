/*
 * Gathers the settings of archery in one static Gioco; builder, header and scripted person go in
 * as delegates, so filling it in builds no level yet.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

public static class ArcheryGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "26_ARCHERY",
        template = ArcheryTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = ArcheryArt.Header,
        tutorial = ArcheryTutorial.Steps,
        coloreSfondoGioco = Palette.Meadow,
        backgroundPattern = Pattern.Waves,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new ArcheryPerson(),
    };
}

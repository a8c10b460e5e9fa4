/*
 * Describes the memory game to the engine: MemoryTemplate builds the table, MemoryArt and
 * MemoryTutorial draw header and help, and persona makes a new MemoryPerson at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Memory;

public static class MemoryGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "81_MEMORY",
        template = MemoryTemplate.Build,
        supportsOnlineMode = true,
        immagineHeader = MemoryArt.Header,
        tutorial = MemoryTutorial.Steps,
        coloreSfondoGioco = Palette.Mint,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new MemoryPerson(),
    };
}

/*
 * Declares the game's entry for the engine: Build lays out the match, DungBeetlesTutorial supplies
 * header and steps, and persona makes a new DungBeetlesPerson at each call, so none shares state.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

public static class DungBeetlesGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "22_DUNGBEETLES",
        template = DungBeetlesTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Directions,
        immagineHeader = DungBeetlesTutorial.Header,
        tutorial = DungBeetlesTutorial.Steps,
        coloreSfondoGioco = Palette.Clay,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Ground,
        musica = Music.Fair,
        persona = () => new DungBeetlesPerson(),
    };
}

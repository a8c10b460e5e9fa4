/*
 * Describes the duel to the engine: which builder puts up the scene, which steps teach it, how it
 * looks and sounds, and how to make a fresh scripted player for it.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.HammerHit;

public static class HighStrikerGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "54_HIGHSTRIKER",
        template = HighStrikerTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Button,
        immagineHeader = HighStrikerArt.Header,
        tutorial = HighStrikerTutorial.Steps,
        coloreSfondoGioco = Palette.Night,
        backgroundPattern = Pattern.Stripes,
        seats = SeatStyle.Ground,
        turnSignInMiddle = true,
        musica = Music.Fair,
        persona = () => new HighStrikerPerson(),
    };
}

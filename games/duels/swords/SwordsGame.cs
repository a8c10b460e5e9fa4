/*
 * Describes the sword game in one shared record: its builder, controls, looks, music and tutorial,
 * and a factory that makes a new scripted person at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Spade;

public static class SwordsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "42_SWORDS",
        template = SwordsTemplate.Build,
        supportsOnlineMode = true,
        keys = GameKeys.Pointer,
        immagineHeader = SwordsTutorial.Header,
        tutorial = SwordsTutorial.Steps,
        coloreSfondoGioco = Palette.Clay,
        backgroundPattern = Pattern.Rays,
        seats = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new SwordsPerson(),
    };
}

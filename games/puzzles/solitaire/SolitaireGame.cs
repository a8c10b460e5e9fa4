/*
 * Describes solitaire to the engine in one static object that ties together its template, art,
 * tutorial and settings; persona is a function that makes a new SolitairePerson per call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Solitaire;

public static class SolitaireGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "79_SOLITAIRE",
        template = SolitaireTemplate.Build,
        immagineHeader = SolitaireArt.Header,
        tutorial = SolitaireTutorial.Steps,
        coloreSfondoGioco = Palette.Felt,
        backgroundPattern = Pattern.Plain,
        seats = SeatStyle.Edge,
        musica = Music.Calm,
        isSingle = true,
        excludeFromTournament = true,
        persona = () => new SolitairePerson(),
    };
}

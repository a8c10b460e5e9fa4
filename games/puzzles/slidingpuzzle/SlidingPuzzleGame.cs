/*
 * Describes the game to the engine as one entry of settings, which names the builder of its scene,
 * its art and tutorial, and a factory that makes a new SlidingPuzzlePerson on each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.SlidingPuzzle;

public static class SlidingPuzzleGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "78_SLIDINGPUZZLE",
        template = SlidingPuzzleTemplate.Build,
        immagineHeader = SlidingPuzzleArt.Header,
        tutorial = SlidingPuzzleTutorial.Steps,
        coloreSfondoGioco = Palette.Rose,
        backgroundPattern = Pattern.Shapes,
        seats = SeatStyle.Edge,
        musica = Music.Calm,
        isSingle = true,
        countSign = Picture.Glyph(Glyph.Swap),
        excludeFromTournament = true,
        persona = () => new SlidingPuzzlePerson(),
    };
}

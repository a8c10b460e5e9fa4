/*
 * Describes the puzzle to the engine in one static entry, which names the builder of the scene,
 * the tutorial, the header and the scripted player, and through which GameOverView looks up its
 * texts.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.BlockPuzzle;

public static class BlockPuzzleGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "62_BLOCKPUZZLE",
        template = BlockPuzzleTemplate.Build,
        immagineHeader = BlockPuzzleArt.Header,
        tutorial = BlockPuzzleTutorial.Steps,
        coloreSfondoGioco = Palette.Slate,
        backgroundPattern = Pattern.Dots,
        seats = SeatStyle.Edge,
        musica = Music.Calm,
        isSingle = true,
        excludeFromTournament = true,
        persona = () => new BlockPuzzlePerson(),
    };
}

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
        tramaSfondoGioco = Pattern.Dots,
        postazioni = SeatStyle.Edge,
        musica = Music.Calm,
        isSingle = true,
        excludeFromTournament = true,
        persona = () => new BlockPuzzlePerson(),
    };
}

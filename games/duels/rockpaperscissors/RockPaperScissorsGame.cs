using Doravix.Engine;

namespace Harrowmint.Doravix.RockPaperScissors;

public static class RockPaperScissorsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "52_ROCKPAPERSCISSORS",
        template = RockPaperScissorsTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Three,
        immagineHeader = RockPaperScissorsArt.Header,
        tutorial = RockPaperScissorsTutorial.Steps,
        coloreSfondoGioco = Palette.Felt,
        tramaSfondoGioco = Pattern.Rays,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new RockPaperScissorsPerson(),
    };
}

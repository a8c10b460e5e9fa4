using Doravix.Engine;

namespace Harrowmint.Doravix.PullTheRope;

public static class TugOfWarGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "75_TUGOFWAR",
        template = TugOfWarTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Button,
        immagineHeader = TugOfWarTutorial.Header,
        tutorial = TugOfWarTutorial.Steps,
        coloreSfondoGioco = Palette.Meadow,
        tramaSfondoGioco = Pattern.Rays,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new TugOfWarPerson(),
    };
}

using Doravix.Engine;

namespace Harrowmint.Doravix.Tank;

public static class TanksGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "48_TANKS",
        template = TanksTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.TwoSticks,
        immagineHeader = TanksTutorial.Header,
        tutorial = TanksTutorial.Steps,
        coloreSfondoGioco = Palette.Sand,
        tramaSfondoGioco = Pattern.Plain,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new TanksPerson(),
    };
}

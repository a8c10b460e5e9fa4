using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

public static class GuardsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "44_GUARDS",
        template = GuardsTemplate.Build,
        supportsOnlineMode = true,
        tasti = GameKeys.Directions,
        immagineHeader = GuardsTutorial.Header,
        tutorial = GuardsTutorial.Steps,
        coloreSfondoGioco = GuardsArt.Ground,
        tramaSfondoGioco = Pattern.Checks,
        postazioni = SeatStyle.Ground,
        musica = Music.Duel,
        persona = () => new GuardsPerson(),
    };
}

using Doravix.Engine;

namespace Harrowmint.Doravix.Dama;

public static class DraughtsGame
{
    public static readonly Gioco Gioco = new()
    {
        id = "3_DRAUGHTS",
        template = DamaTemplate.Build,
        immagineHeader = DamaArt.Header,
        tutorial = DamaTutorial.Steps,
        coloreSfondoGioco = Palette.Clay,
        tramaSfondoGioco = Pattern.Checks,
        postazioni = SeatStyle.Bars,
        musica = Music.Calm,
        persona = () => new DamaPerson(),
    };
}

/*
 * Runs an endless coroutine on the hub that steps through a table of endings. For each row, Show
 * first sets the bot flag, the selected game and the scores, and only then activates the victory
 * screen, before it waits in real time.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Utils;

namespace Doravix.Lab.Gallery;

/// <summary>How matches end, four seconds each: red, blue and nobody between two people, then person and bot, then for one's country, then alone.</summary>
internal sealed class ResultsPage : IGalleryPage
{
    private const float Seconds = 4;

    public string Name => "results";

    public void Build(World world)
    {
        ThreadUtil.Initialize();
        Controller hub = HubTemplate.Create();
        hub.Run(Show(hub));
    }

    private static IEnumerator Show(Controller hub)
    {
        var alone = new Gioco { id = "0_ALONE", isSingle = true, immagineHeader = static _ => { }, coloreSfondoGioco = Palette.Sand };
        (Giocatore? Winner, bool Bot, bool Online)[] ends =
        [
            (Giocatore.ROSSO, false, false), (Giocatore.BLU, false, false), (null, false, false),
            (Giocatore.ROSSO, true, false), (Giocatore.BLU, true, false), (null, true, false),
            (Giocatore.ROSSO, true, true), (Giocatore.BLU, true, true),
            (Giocatore.ROSSO, true, false), (null, true, false),
        ];
        // The loop has no end condition: after index 9 the remainder brings it back to 0.
        for (int i = 0; ; i = (i + 1) % ends.Length)
        {
            (Giocatore? winner, bool bot, bool online) = ends[i];
            hub.SetCPU(bot);
            // Rows 8 and 9 hold the same values as rows 3 and 5, so only the index marks them as
            // solo; rows inserted earlier would shift this limit.
            hub.giocoSelezionato = i > 7 ? alone : null;
            hub.PuntoSingle(i > 7 ? 1240 : 0, false);
            // Red wins 3 to 1, blue wins 3 to 2, and a draw is 3 to 3.
            hub.Punto(Giocatore.ROSSO, winner == Giocatore.BLU ? 2 : 3, false);
            hub.Punto(Giocatore.BLU, winner == Giocatore.ROSSO ? 1 : 3, false);
            hub.victoryScreen.Activate(winner, online);
            yield return Wait.RealSeconds(Seconds);
        }
    }
}

/*
 * Keeps the waiting arrows of a bow and moves them to the string. RiempiFaretra sets up as many as
 * munizioni says, then runs its callback, for which the controller passes SpawnaFreccia. Each
 * nocking takes one arrow out of the quiver and, after a cooldown, a flying one from the other
 * pool. SvuotaFaretra breaks both routines off, so the next round can fill again.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

// The quiver, from which one arrow after the other is nocked.
public sealed partial class ArcoArchery
{
    private const float FillSeconds = .3f;
    private readonly List<GameObject> listaFrecceFaretra = [];
    private bool isSpawnandoFreccia, isRiempendoFaretra;

    /// <summary>Arrows for the bow, and those that stand in the quiver.</summary>
    public required PoolSystem poolFrecce { get; init; }
    public required PoolSystem poolFrecceFaretra { get; init; }

    /// <summary>Where a single arrow stands.</summary>
    public required Transform containerFrecceFaretra { get; init; }
    public required Transform posizionePrimaFreccia { get; init; }
    public required Transform posizioneUltimaFreccia { get; init; }

    public void RiempiFaretra(Action callback)
    {
        if (!isRiempendoFaretra) Run(FillQuiverCo(callback));
    }

    /// <summary>Takes all arrows away that were not shot.</summary>
    public void SvuotaFaretra()
    {
        StopAllRoutines();
        // A stopped routine never reaches the line that clears its flag. Left true, these would
        // make the next RiempiFaretra or SpawnaFreccia do nothing.
        isSpawnandoFreccia = isRiempendoFaretra = false;
        foreach (GameObject arrow in listaFrecceFaretra) arrow.Scompari();
        listaFrecceFaretra.Clear();
        if (frecciaIncoccata is { } nocked)
        {
            // The nocked arrow hangs on the bow and would go on turning with it, so it returns to
            // its pool's parent.
            nocked.Transform.SetParent(poolFrecce.Transform);
            nocked.GameObject.SetActive(false);
        }
        frecciaIncoccata = null;
    }

    /// <summary>Nocks the next arrow.</summary>
    public void SpawnaFreccia()
    {
        if (!isSpawnandoFreccia) Run(SpawnArrowCo());
    }

    private IEnumerator FillQuiverCo(Action callback)
    {
        isRiempendoFaretra = true;
        // A single arrow has a place of its own, because the division below would be 0 / 0 for it.
        if (munizioni == 1) CreaFrecciaFaretra(containerFrecceFaretra.Position, containerFrecceFaretra.Rotation);
        else
        {
            for (int i = 0; i < munizioni; i++)
            {
                // Runs from 0 at the first place to 1 at the last: with 5 arrows, the second gets
                // 1 / 4 = .25.
                float part = i / (munizioni - 1f);
                CreaFrecciaFaretra(
                    Vector3.Lerp(posizionePrimaFreccia.Position, posizioneUltimaFreccia.Position, part),
                        Quaternion.Slerp(posizionePrimaFreccia.Rotation, posizioneUltimaFreccia.Rotation, part));
                yield return null;
            }
        }
        yield return Wait.Seconds(FillSeconds);
        isRiempendoFaretra = false;
        // The bot's pause starts anew with each full quiver, so it does not shoot the moment its
        // first arrow is nocked.
        timerCooldownCPU = tempoCooldownCPU;
        callback();
    }

    private void CreaFrecciaFaretra(Vector3 position, Quaternion rotation)
    {
        if (poolFrecceFaretra.Instantiate(position, rotation) is not { } arrow) return;
        arrow.Appari();
        listaFrecceFaretra.Add(arrow);
    }

    private IEnumerator SpawnArrowCo()
    {
        if (listaFrecceFaretra.Count == 0) yield break;
        isSpawnandoFreccia = true;
        listaFrecceFaretra[^1].Scompari();
        listaFrecceFaretra.RemoveAt(listaFrecceFaretra.Count - 1);
        yield return Wait.Seconds(secondiCooldown);
        isSpawnandoFreccia = false;
        if (poolFrecce.Instantiate(arco.Position, arco.Rotation) is not { } arrow) yield break;
        frecciaIncoccata = arrow.Need<FrecciaArchery>();
        arrow.Transform.SetParent(arco);
        frecciaIncoccata.Nock();
        // A finger may have kept the string drawn during the cooldown. The new arrow then takes
        // its place at that draw, not at rest.
        Draw(dito is null ? 0 : caricamento);
    }
}

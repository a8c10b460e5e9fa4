using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.Osmerith;

/// <summary>
/// Shows the bursts of impacts, for all games. Size 1 is <see cref="Impatto.Width"/> units of the world: a good hit is about a seventh
/// of the view's width.
/// </summary>
public sealed class VFXManager : SingletonIstanziabile<VFXManager>
{
    private const float UsualSize = 200;
    private static readonly Color coloreNero = new(0, 0, 0);
    private PoolSystem pool = null!;

    /// <param name="asseUp">Where the burst faces.</param>
    /// <param name="asseForward">Where its first shard points: for bursts to one side, away from what was hit.</param>
    /// <param name="colore">Black for neither player.</param>
    public void Esplosione(TipoImpatto tipo, Vector3 posizione, Vector3 asseUp, Vector3 asseForward, Color colore, float dimensione = 1, int orderLayer = 10)
    {
        if (pool.Instantiate(posizione, Rotations.Look(asseUp, asseForward)) is not { } burst) return;
        burst.Transform.LocalScale = new(dimensione);
        Impatto impact = burst.Need<Impatto>();
        impact.SetSortingLayer(orderLayer);
        impact.tipoImpatto = tipo;
        impact.CambiaColore(colore);
        impact.Play();
    }

    /// <summary>A burst in the plane of the screen, tilted by chance.</summary>
    public void EsplosioneFrontView(TipoImpatto tipo, Vector3 posizione, Color colore, float dimensione = 1, int orderLayer = 100) =>
        Esplosione(tipo, posizione, Vector3.UnitZ, Tilted(Vector3.UnitY), colore, dimensione, orderLayer);

    /// <summary>A burst that lies on the ground of a scene with depth.</summary>
    public void EsplosioneTopView(TipoImpatto tipo, Vector3 posizione, float dimensione = 1, int orderLayer = 100) =>
        Esplosione(tipo, posizione, Vector3.UnitY, Tilted(Vector3.UnitZ), coloreNero, dimensione, orderLayer);

    /// <summary>One small black burst, always the same, to measure by.</summary>
    public void ImpattoScenaPerformance() => Esplosione(TipoImpatto.Direzione, new(0, -3, 11), -Vector3.UnitZ, Vector3.UnitY, coloreNero, .3f, -1);

    /// <summary>Ends all bursts: when a game closes.</summary>
    public void ResettaEsplosioni() => pool.DisattivaTutti();

    protected override void Created()
    {
        base.Created();
        pool = GameObject.Add(new PoolSystem { modello = Impatto.Build, numeroOggetti = 6, onStart = false });
        pool.Inizializza();
        // Whether there is a window to draw for shows with the first frame.
        this.InvokeNextFrame(() => World.Pictures.Warm(ImpattoArt.All, UsualSize, forGood: true));
    }

    private Vector3 Tilted(Vector3 asse) => Vector3.Normalize(asse + World.Random.Between(-1, 1) * Vector3.UnitX);
}

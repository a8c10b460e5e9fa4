/*
 * Prepares a pooled stretch of the underwater way for use and clears it away afterwards.
 * InizializzaBlocco is called once the stretch stands in its place; from then on Frame compares
 * bubbles and stretch with the edge of the view and switches off what has fallen behind.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Sottacqua;

/// <summary>A stretch of the way. Its bubbles burst when the view leaves them behind, and it is used again later.</summary>
public sealed class BloccoOstacoliSottacqua : Component
{
    private const float Burst = 4, Distant = 40, BurstSize = .8f, BurstVolume = .6f;
    private const int BurstOrder = 100;
    private Transform? posizioneBordoSinistro;

    /// <summary>Bubbles, and where they belong in the stretch.</summary>
    public required (Body2D Bubble, Vector2 Place)[] bolle { get; init; }
    public required IReadOnlyList<Muovi> piranhas { get; init; }

    public void InizializzaBlocco(Transform posizioneBordoSinistro)
    {
        this.posizioneBordoSinistro = posizioneBordoSinistro;
        // A random offset for each keeps the piranhas from moving in step.
        foreach (Muovi each in piranhas) each.offsetAnimazione = World.Random.NextSingle();
        foreach ((Body2D bubble, Vector2 place) in bolle)
        {
            bubble.GameObject.SetActive(true);
            // Bubbles drift as bodies, so each is put back from its stored place, and its old
            // speed is cleared below.
            bubble.Position = Transform.ToWorld(new(place, 0)).AsVector2();
            bubble.Velocity = Vector2.Zero;
        }
    }

    protected override void Frame()
    {
        if (posizioneBordoSinistro is null) return;
        float edge = posizioneBordoSinistro.Position.X;
        foreach ((Body2D bubble, _) in bolle)
        {
            // A bubble already burst is skipped, so it pops only once; with the edge at 10 it
            // bursts at x = 14 or less.
            if (!bubble.GameObject.ActiveSelf || bubble.Transform.Position.X > edge + Burst) continue;
            VFXManager.Instance.EsplosioneFrontView(TipoImpatto.RadialePiccolo, bubble.Transform.Position, new(0, 0, 0), BurstSize, BurstOrder);
            Sounds.Pop.Play(1, .15f, BurstVolume);
            bubble.GameObject.SetActive(false);
        }
        if (Transform.Position.X < edge - Distant) GameObject.SetActive(false);
    }
}

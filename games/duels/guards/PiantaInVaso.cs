/*
 * Turns a quick brush past into one sway of the pendulum and one rustle. Each frame compares a
 * person's touch with the one remembered from the frame before, so that standing in reach doesn't
 * sound again. A pendulum that is still swinging keeps both quiet.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>A potted plant that rustles when somebody brushes past: it gives a thief away.</summary>
public sealed class PiantaInVaso : Component
{
    private const float Vicino = .75f, Veloce = .8f;
    /// <summary>
    /// Indexed like persone, so that list may hold two people at most.
    /// </summary>
    private readonly bool[] erano = new bool[2];

    public required Pendolo pendolo { get; init; }
    public required float raggio { get; init; }
    public required IReadOnlyList<Personaggio> persone { get; init; }

    protected override void Frame()
    {
        for (int i = 0; i < persone.Count; i++)
        {
            bool touches = Vector2.Distance(persone[i].Transform.Position2, Transform.Position2) < raggio + Vicino && persone[i].velocitaAttuale > Veloce;
            if (touches && !erano[i] && !pendolo.isPlaying)
            {
                pendolo.PlayOneShot();
                GuardsSounds.Rustle.Play(1, .1f);
            }
            erano[i] = touches;
        }
    }
}

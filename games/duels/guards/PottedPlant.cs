/*
 * Sways and rustles once when somebody comes into reach at speed. A touch is the distance and the
 * speed together, so slowing down inside the reach and speeding up again counts as a new one. The
 * memory is updated even when a swinging pendulum mutes the touch.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>A potted plant that rustles when somebody brushes past: it gives a thief away.</summary>
public sealed class PottedPlant : Component
{
    private const float Near = .75f, Fast = .8f;
    /// <summary>
    /// Shares its index with people, which may therefore hold two at most.
    /// </summary>
    private readonly bool[] wereInside = new bool[2];

    public required Pendolo pendolo { get; init; }
    public required float raggio { get; init; }
    public required IReadOnlyList<Personaggio> people { get; init; }

    protected override void Frame()
    {
        for (int i = 0; i < people.Count; i++)
        {
            bool touches = Vector2.Distance(people[i].Transform.Position2, Transform.Position2) < raggio + Near && people[i].velocitaAttuale > Fast;
            if (touches && !wereInside[i] && !pendolo.isPlaying)
            {
                pendolo.PlayOneShot();
                GuardsSounds.Rustle.Play(1, .1f);
            }
            wereInside[i] = touches;
        }
    }
}

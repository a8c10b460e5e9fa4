using System.Numerics;
using Doravix.Engine;

/// <summary>A place that shakes every <see cref="Shaker"/> near it which uses volumes.</summary>
public sealed class VolumeShaker : Component
{
    /// <summary>From 0 to 1.</summary>
    public float intensitaAlCentro { get; set; } = .5f;

    /// <summary>What is left of the intensity, from the centre (0) to the radius (1).</summary>
    public Curve curvaFalloff { get; init; } = CurvaAnimazione.LogaritmicaInversa();
    public float raggio { get; set; } = 10;

    internal static float IntensityAt(World world, Vector3 posizione)
    {
        float sum = 0;
        foreach (VolumeShaker volume in world.Service<List<VolumeShaker>>())
        {
            float distance = Vector3.Distance(volume.Transform.Position, posizione);
            if (distance <= volume.raggio) sum += volume.curvaFalloff.At(distance / volume.raggio) * volume.intensitaAlCentro;
        }
        return sum;
    }

    protected override void OnEnabled() => World.Service<List<VolumeShaker>>().Add(this);
    protected override void OnDisabled() => World.Service<List<VolumeShaker>>().Remove(this);
}

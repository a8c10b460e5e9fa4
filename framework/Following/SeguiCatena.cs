using System.Numerics;
using Doravix.Engine;

/// <summary>Is drawn along behind a target like a link of a chain.</summary>
public sealed class SeguiCatena : Component
{
    public required Transform target { get; set; }
    public float velocitaFollow { get; set; } = 20;
    public float distanzaMinima { get; set; } = 1;

    protected override void Frame()
    {
        Vector3 now = Transform.Position, way = target.Position - now;
        float length = way.Length();
        if (length <= 1e-5f) return;
        Transform.Position = now + way * ((length - distanzaMinima) / length * Math.Clamp(World.Clock.DeltaTime * velocitaFollow, 0, 1));
    }
}

using System.Numerics;
using Doravix.Engine;

/// <summary>Keeps its object between two corners of the world. An axis without a limit is free.</summary>
public sealed class LimitaPosizione : Component
{
    public Vector3 minLimit { get; set; } = new(float.NegativeInfinity);
    public Vector3 maxLimit { get; set; } = new(float.PositiveInfinity);

    public bool isAttivo { get; set; } = true;
    public TipoUpdate tipoUpdate { get; set; } = TipoUpdate.LateFrame;

    public void Limita()
    {
        Vector3 now = Transform.Position, inside = Vector3.Max(Vector3.Min(now, maxLimit), minLimit);
        // A body must only be put elsewhere where it has to.
        if (inside != now) Transform.Position = inside;
    }

    protected override void Frame() => Limita(TipoUpdate.Frame);
    protected override void LateFrame() => Limita(TipoUpdate.LateFrame);
    protected override void PhysicsStep() => Limita(TipoUpdate.PhysicsStep);

    private void Limita(TipoUpdate now)
    {
        if (isAttivo && tipoUpdate == now) Limita();
    }
}

using System.Numerics;
using Doravix.Engine;

/// <summary>
/// Goes the way that its target went, some time later: the body of a snake. The way is recorded in frames, which are shorter than physics
/// steps, so that it moves as smoothly as the target.
/// </summary>
public sealed class SeguiCatenaFisso : Component
{
    private readonly Queue<Vector3> pastPositions = [];
    private Vector3 last;

    public required Transform target { get; set; }

    /// <summary>How far it lags behind, in physics steps. Until that much of the way is known it stands still.</summary>
    public int frameDiDistacco { get; set; } = 30;
    public bool attivo { get; set; } = true;

    /// <summary>Forgets the way: for a target that was put elsewhere.</summary>
    public void SvuotaLista() => pastPositions.Clear();

    protected override void LateFrame()
    {
        if (!attivo || World.Clock.DeltaTime <= 0) return;
        pastPositions.Enqueue(target.Position);
        // The wanted moment may lie between two frames.
        float lag = MathF.Round(frameDiDistacco * World.Clock.PhysicsStep / Clock.FrameLength, 3);
        int kept = (int)MathF.Ceiling(lag);
        if (pastPositions.Count <= kept) return;
        while (pastPositions.Count > kept) last = pastPositions.Dequeue();
        Transform.Position = pastPositions.TryPeek(out Vector3 next) ? Vector3.Lerp(next, last, lag - kept + 1) : last;
    }
}

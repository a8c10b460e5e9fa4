using System.Numerics;
using Doravix.Engine;

/// <summary>
/// Goes the way that its target went, some time later: the body of a snake. The way is recorded in frames, which are shorter than physics
/// steps, so that it moves as smoothly as the target.
/// </summary>
public sealed class SeguiCatenaFisso : Component
{
    private readonly Queue<Vector3> posizioniPassate = [];
    private Vector3 ultima;

    public required Transform target { get; set; }

    /// <summary>How far it lags behind, in physics steps. Until that much of the way is known it stands still.</summary>
    public int frameDiDistacco { get; set; } = 30;
    public bool attivo { get; set; } = true;

    /// <summary>Forgets the way: for a target that was put elsewhere.</summary>
    public void SvuotaLista() => posizioniPassate.Clear();

    protected override void LateFrame()
    {
        if (!attivo || World.Clock.DeltaTime <= 0) return;
        posizioniPassate.Enqueue(target.Position);
        // The wanted moment may lie between two frames.
        float lag = MathF.Round(frameDiDistacco * World.Clock.PhysicsStep / Clock.FrameLength, 3);
        int kept = (int)MathF.Ceiling(lag);
        if (posizioniPassate.Count <= kept) return;
        while (posizioniPassate.Count > kept) ultima = posizioniPassate.Dequeue();
        Transform.Position = posizioniPassate.TryPeek(out Vector3 next) ? Vector3.Lerp(next, ultima, lag - kept + 1) : ultima;
    }
}

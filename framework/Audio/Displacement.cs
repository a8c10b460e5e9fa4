using System.Numerics;
using Doravix.Engine;

/// <summary>How far something moved from one frame to the next. A sound follows one frame late whether it moved at all.</summary>
internal struct Displacement
{
    private const float Still = 1e-10f;
    private Vector3 oldPosizione;
    private bool fermo, knowsPlace;

    /// <summary>The way since the last call, or null while the object rests.</summary>
    public float? Measure(Transform target)
    {
        Vector3 posizione = target.Position;
        if (!knowsPlace) (oldPosizione, fermo, knowsPlace) = (posizione, true, true);
        float way = Vector3.Distance(posizione, oldPosizione);
        bool rested = fermo;
        (fermo, oldPosizione) = (way * way < Still, posizione);
        return rested ? null : way;
    }
}

namespace Harrowmint.Doravix.Shots;

/// <summary>Of several fingers on a thing, the one that came down or moved last leads it: whoever changes hands, or rests one there, goes on playing.</summary>
public struct LeadingFinger
{
    private Tocco? finger;
    private double acted;

    public readonly bool IsThere => finger is { isFinished: false };
    public readonly bool Is(Tocco tocco) => tocco == finger;

    /// <summary>Takes the lead, unless another one has it.</summary>
    public bool Take(Tocco tocco)
    {
        double acts = tocco.IsStill ? tocco.tempoInizioTocco : tocco.manager.World.Clock.UnscaledTime;
        if (Is(tocco)) acts = Math.Max(acts, acted);
        else if (IsThere && acts <= acted) return false;
        (finger, acted) = (tocco, acts);
        return true;
    }
}

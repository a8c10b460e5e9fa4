namespace Harrowmint.Doravix.Shots;

/// <summary>Of several fingers on a thing, the newest leads it: whoever changes hands, or rests one there, goes on playing.</summary>
public static class LeadingFinger
{
    /// <summary>Takes the lead, unless a newer finger is there.</summary>
    public static bool Leads(this Tocco tocco, ref Tocco? leader)
    {
        if (leader is { isFinished: false, isOnObject: true } && leader != tocco && leader.tempoInizioTocco >= tocco.tempoInizioTocco) return false;
        leader = tocco;
        return true;
    }
}

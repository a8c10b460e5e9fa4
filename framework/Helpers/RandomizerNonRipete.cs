using Doravix.Engine;

/// <summary>Draws whole numbers so that each comes once before any comes again, and none comes twice in a row.</summary>
public sealed class RandomizerNonRipete
{
    private readonly int minimo;
    private readonly bool[] estratti;
    private int? ultimo;

    /// <param name="minimo">The smallest number.</param>
    /// <param name="massimo">The first number that is never drawn.</param>
    public RandomizerNonRipete(int minimo, int massimo)
    {
        ArgumentOutOfRangeException.ThrowIfLessThanOrEqual(massimo, minimo);
        this.minimo = minimo;
        estratti = new bool[massimo - minimo];
    }

    /// <summary>All numbers have been drawn at least once.</summary>
    public bool haEstrattoTuttiAlmenoUnaVolta { get; private set; }

    public int Estrai()
    {
        int free = estratti.Count(static drawn => !drawn), last = ultimo is { } number ? number - minimo : -1;
        // The last number is free again after a full round. It may follow itself only if no other is left.
        bool skipLast = last >= 0 && !estratti[last] && free > 1;
        int place = World.Current.Random.Next(skipLast ? free - 1 : free), index = -1;
        do
        {
            index++;
            if (!estratti[index] && !(skipLast && index == last)) place--;
        }
        while (place >= 0);
        ultimo = index + minimo;
        SetNumeroComeGiaEstratto(index);
        return index + minimo;
    }

    /// <summary>Leaves a number, counted from the smallest, out of the present round.</summary>
    public void SetNumeroComeGiaEstratto(int indiceDaSegnare)
    {
        estratti[indiceDaSegnare] = true;
        if (estratti.Contains(false)) return;
        ResettaNumeriEstratti();
        haEstrattoTuttiAlmenoUnaVolta = true;
    }

    /// <summary>Begins a new round.</summary>
    public void ResettaNumeriEstratti() => Array.Clear(estratti);
}

using Doravix.Engine;

/// <summary>Draws whole numbers so that each comes once before any comes again, and none comes twice in a row.</summary>
public sealed class RandomizerNonRipete
{
    private int minimo;
    private bool[] extracted = [];
    private int? previous;

    /// <param name="minimo">The smallest number.</param>
    /// <param name="massimo">The first number that is never drawn.</param>
    public RandomizerNonRipete(int minimo, int massimo) => AggiornaLimiti(minimo, massimo);

    /// <summary>Begins a new round with other numbers.</summary>
    public void AggiornaLimiti(int minimo, int massimo)
    {
        ArgumentOutOfRangeException.ThrowIfLessThanOrEqual(massimo, minimo);
        this.minimo = minimo;
        extracted = new bool[massimo - minimo];
    }

    /// <summary>All numbers have been drawn at least once.</summary>
    public bool haEstrattoTuttiAlmenoUnaVolta { get; private set; }

    public int GetNumeroEstrazioniEffettuate { get; private set; }
    public int GetUltimoNumeroEstratto => previous ?? 0;

    public int Estrai()
    {
        int free = extracted.Count(static drawn => !drawn), last = previous is { } number && number - minimo < extracted.Length ? number - minimo : -1;
        // The last number is free again after a full round. It may follow itself only if no other is left.
        bool skipLast = last >= 0 && !extracted[last] && free > 1;
        int place = World.Current.Random.Next(skipLast ? free - 1 : free), index = -1;
        do
        {
            index++;
            if (!extracted[index] && !(skipLast && index == last)) place--;
        }
        while (place >= 0);
        previous = index + minimo;
        GetNumeroEstrazioniEffettuate++;
        SetNumeroComeGiaEstratto(index);
        return index + minimo;
    }

    /// <summary>Leaves a number, counted from the smallest, out of the present round.</summary>
    public void SetNumeroComeGiaEstratto(int indiceDaSegnare)
    {
        extracted[indiceDaSegnare] = true;
        if (extracted.Contains(false)) return;
        ResettaNumeriEstratti();
        haEstrattoTuttiAlmenoUnaVolta = true;
    }

    /// <summary>Begins a new round.</summary>
    public void ResettaNumeriEstratti() => Array.Clear(extracted);
}

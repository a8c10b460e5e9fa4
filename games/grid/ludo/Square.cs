namespace Harrowmint.NPlayers.Ludo;

/// <summary>One square of the track, linked to the next.</summary>
public sealed class Square(int index)
{
    private readonly List<Pawn> pawns = [];

    /// <summary>Place in its loop or home column.</summary>
    public int Index => index;

    /// <summary>The colour of a start square or home column.</summary>
    public Player? Colour { get; internal init; }

    /// <summary>No capture happens here.</summary>
    public bool IsSafePlace { get; internal init; }

    /// <summary>The pawns standing here, in the order of their arrival.</summary>
    public IReadOnlyList<Pawn> Pawns => pawns;

    /// <summary>The next square of the loop or home column; none after a final square.</summary>
    public Square? Next { get; internal set; }

    /// <summary>Where one colour turns off: the first square of its home column.</summary>
    public Square? NextColored { get; internal set; }

    public bool IsFinal => Next is null;

    internal void Add(Pawn pawn) => pawns.Add(pawn);

    internal void Remove(Pawn pawn) => pawns.Remove(pawn);
}

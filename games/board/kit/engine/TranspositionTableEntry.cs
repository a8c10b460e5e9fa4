namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>What is known of a position that was searched: its type in bits 0-2, depth in 3-7, score above.</summary>
public readonly record struct TranspositionTableEntry(ulong ZobristHash, ulong Data)
{
    public const int EntryTypeExactValue = 1;
    public const int EntryTypeLowerBound = 2;
    public const int EntryTypeUpperBound = 3;

    private const int DepthShift = 3;
    private const int ScoreShift = 8;

    public TranspositionTableEntry(ulong zobristHash, int score, int depthSearched, int entryType)
        : this(zobristHash, (ulong)(uint)score << ScoreShift | (uint)depthSearched << DepthShift | (uint)entryType)
    {
    }

    /// <summary>Whether anything is known: every stored entry has a type.</summary>
    public bool IsValid => Data != 0;

    public int EntryType => (int)(Data & 7);

    public int DepthSearched => (int)(Data >> DepthShift & 31);

    public int Score => (int)(Data >> ScoreShift);
}

namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>
/// Remembers searched positions for all search threads at once, without locks: the key is stored mixed with
/// the data, so an entry torn by two writers fits no position and counts as a miss.
/// </summary>
public sealed class TranspositionTable
{
    private const int TableSize = 4_200_000;

    private readonly TranspositionTableEntry[] entries = new TranspositionTableEntry[TableSize];

    public void Add(TranspositionTableEntry entry) =>
        entries[entry.ZobristHash % TableSize] = entry with { ZobristHash = entry.ZobristHash ^ entry.Data };

    /// <summary>The entry of a position, or an invalid one.</summary>
    public TranspositionTableEntry Retrieve(ulong hash)
    {
        TranspositionTableEntry entry = entries[hash % TableSize];
        return (entry.ZobristHash ^ entry.Data) == hash ? entry with { ZobristHash = hash } : default;
    }
}

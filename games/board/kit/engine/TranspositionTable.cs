namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>
/// Remembers the positions that one worker has searched. Shared tables would answer by what the other threads happened to find first, and a
/// match could never be played again.
/// </summary>
internal sealed class TranspositionTable
{
    private const int Size = 1 << 14;
    private readonly TranspositionTableEntry[] entries = new TranspositionTableEntry[Size];

    public void Clear() => entries.AsSpan().Clear();
    public void Add(TranspositionTableEntry entry) => entries[entry.ZobristHash % Size] = entry;

    /// <summary>The entry of a position, or an invalid one.</summary>
    public TranspositionTableEntry Retrieve(ulong hash) => entries[hash % Size] is var entry && entry.ZobristHash == hash ? entry : default;
}

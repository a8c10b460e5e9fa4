namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>The board of 9 × 9 slots. Full columns, rows and boxes are cleared.</summary>
public sealed class BlockBoard
{
    public const int Size = 9;
    private const int BoxSize = 3;
    private readonly Slot[,] slots = new Slot[Size, Size];

    /// <param name="blocked">Slots that stay closed for the whole game.</param>
    public BlockBoard(IEnumerable<(int x, int y)>? blocked = null)
    {
        for (int x = 0; x < Size; x++)
            for (int y = 0; y < Size; y++) slots[x, y] = new(x, y);
        foreach ((int x, int y) in blocked ?? []) slots[x, y].SetBlocked();
    }

    public Slot this[int x, int y] => slots[x, y];
    public Slot[,] GetSlots() => slots;

    /// <summary>The piece finds room somewhere.</summary>
    public bool Fits(Piece piece) => slots.Cast<Slot>().Any(slot => Fits(piece, slot));

    /// <summary>What would happen if the piece's pivot were dropped on the slot; none when it does not fit there.</summary>
    public Drop? CheckPiece(Slot slot, Piece piece)
    {
        if (!Fits(piece, slot)) return null;
        List<Slot> covered = piece.positions.Select(offset => slots[slot.position.x + offset.x, slot.position.y + offset.y]).ToList();
        HashSet<Slot> cleared = [];
        foreach ((int x, int y) in covered.Select(tile => tile.position))
        {
            CheckCombo(x, 0, 1, Size);
            CheckCombo(0, y, Size, 1);
            CheckCombo(x / BoxSize * BoxSize, y / BoxSize * BoxSize, BoxSize, BoxSize);
        }
        return new(covered, cleared);

        void CheckCombo(int left, int bottom, int width, int height)
        {
            for (int x = left; x < left + width; x++)
                for (int y = bottom; y < bottom + height; y++)
                    if (slots[x, y].IsFree() && !covered.Contains(slots[x, y])) return;
            cleared.UnionWith(GetArea(left, bottom, width, height));
        }
    }

    /// <summary>
    /// Drops the piece; none, and no change, when it does not fit. The completed slots stay filled until they are cleared,
    /// so that they can burst one after the other.
    /// </summary>
    public Drop? Place(Slot slot, Piece piece)
    {
        Drop? drop = CheckPiece(slot, piece);
        foreach (Slot covered in drop?.covered ?? []) covered.SetOccupied(true);
        return drop;
    }

    public static void Clear(IEnumerable<Slot> slots)
    {
        foreach (Slot slot in slots) slot.SetOccupied(false);
    }

    /// <summary>The piece finds room with its pivot on this slot.</summary>
    public bool Fits(Piece piece, Slot slot)
    {
        for (int i = 0; i < piece.positions.Count; i++)
        {
            (int offsetX, int offsetY) = piece.positions[i];
            (int x, int y) = (slot.position.x + offsetX, slot.position.y + offsetY);
            if ((uint)x >= Size || (uint)y >= Size || !slots[x, y].IsFree()) return false;
        }
        return true;
    }

    private List<Slot> GetArea(int left, int bottom, int width, int height)
    {
        List<Slot> area = new(Size);
        for (int x = left; x < left + width; x++)
            for (int y = bottom; y < bottom + height; y++) area.Add(slots[x, y]);
        return area;
    }
}

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>The board of 9 × 9 slots. Full columns, rows and boxes are cleared.</summary>
public sealed class BlockBoard
{
    public const int SIZE = 9;

    private const int BOX_SIZE = 3;

    private readonly Slot[,] slots = new Slot[SIZE, SIZE];

    /// <param name="blocked">Slots that stay closed for the whole game.</param>
    public BlockBoard(IEnumerable<(int x, int y)>? blocked = null)
    {
        for (var x = 0; x < SIZE; x++)
        {
            for (var y = 0; y < SIZE; y++)
                slots[x, y] = new(x, y);
        }

        foreach (var (x, y) in blocked ?? [])
            slots[x, y].SetBlocked();
    }

    public Slot this[int x, int y] => slots[x, y];

    public Slot[,] GetSlots() => slots;

    /// <summary>The piece finds room somewhere.</summary>
    public bool Fits(Piece piece) => slots.Cast<Slot>().Any(slot => Fits(piece, slot));

    /// <summary>What would happen if the piece's pivot were dropped on the slot; none when it does not fit there.</summary>
    public Drop? CheckPiece(Slot slot, Piece piece)
    {
        if (!Fits(piece, slot))
            return null;

        var covered = piece.positions.Select(offset => slots[slot.position.x + offset.x, slot.position.y + offset.y]).ToList();
        HashSet<Slot> cleared = [];
        foreach (var (x, y) in covered.Select(tile => tile.position))
        {
            CheckCombo(x, 0, 1, SIZE);
            CheckCombo(0, y, SIZE, 1);
            CheckCombo(x / BOX_SIZE * BOX_SIZE, y / BOX_SIZE * BOX_SIZE, BOX_SIZE, BOX_SIZE);
        }

        return new(covered, cleared);

        void CheckCombo(int left, int bottom, int width, int height)
        {
            var unit = GetArea(left, bottom, width, height);
            if (unit.TrueForAll(other => !other.IsFree() || covered.Contains(other)))
                cleared.UnionWith(unit);
        }
    }

    /// <summary>
    /// Drops the piece; none, and no change, when it does not fit. The completed slots stay filled until they are cleared,
    /// so that they can burst one after the other.
    /// </summary>
    public Drop? Place(Slot slot, Piece piece)
    {
        var drop = CheckPiece(slot, piece);
        foreach (var covered in drop?.covered ?? [])
            covered.SetOccupied(true);
        return drop;
    }

    public static void Clear(IEnumerable<Slot> slots)
    {
        foreach (var slot in slots)
            slot.SetOccupied(false);
    }

    /// <summary>The piece finds room with its pivot on this slot.</summary>
    public bool Fits(Piece piece, Slot slot)
    {
        for (var i = 0; i < piece.positions.Count; i++)
        {
            var (offsetX, offsetY) = piece.positions[i];
            var (x, y) = (slot.position.x + offsetX, slot.position.y + offsetY);
            if ((uint)x >= SIZE || (uint)y >= SIZE || !slots[x, y].IsFree())
                return false;
        }

        return true;
    }

    private List<Slot> GetArea(int left, int bottom, int width, int height)
    {
        List<Slot> area = new(SIZE);
        for (var x = left; x < left + width; x++)
        {
            for (var y = bottom; y < bottom + height; y++)
                area.Add(slots[x, y]);
        }

        return area;
    }
}

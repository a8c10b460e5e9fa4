using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>The tray with its tiles.</summary>
public sealed class SlidingPuzzleLayoutOrganizer : Component
{
    private const float Joint = 5;
    private readonly List<SlidingPuzzleButton> pieces = [];
    private int size;

    /// <summary>Width of the whole picture.</summary>
    public required float Side { get; init; }

    private float Pitch => Side / size;

    /// <summary>Cuts the picture and lays it out solved, without its last tile.</summary>
    public void Organize(SlidingScene scene, int fieldSize)
    {
        size = fieldSize;
        var sliced = new SlicedImage(scene, Side, size);
        for (int tile = 0; tile < size * size - 1; tile++) pieces.Add(SlidingPuzzleButton.Create(GameObject, sliced.Tile(tile, Pitch - Joint), PlaceOf(tile)));
    }

    public SlidingPuzzleButton this[int tile] => pieces[tile];

    /// <summary>The middle of a cell, seen from the tray.</summary>
    public Vector2 PlaceOf(int cell) => new Vector2(cell % size - (size - 1) / 2f, (size - 1) / 2f - cell / size) * Pitch;
    public Vector2 InWorld(int cell) => Transform.ToWorld(new(PlaceOf(cell), 0)).AsVector2();

    /// <summary>The cell at a place of the world.</summary>
    public int? CellAt(Vector2 world)
    {
        Vector2 at = Transform.ToLocal(new(world, 0)).AsVector2() / Pitch + new Vector2(size / 2f);
        (int column, int row) = ((int)MathF.Floor(at.X), size - 1 - (int)MathF.Floor(at.Y));
        return (uint)column < size && (uint)row < size ? row * size + column : null;
    }
}

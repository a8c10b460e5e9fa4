using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>The tray with its 81 places.</summary>
public sealed class BoardView : Component
{
    private readonly SlotView[,] slots = new SlotView[BlockBoard.Size, BlockBoard.Size];

    /// <summary>From one cell to the next.</summary>
    public required float Pitch { get; init; }

    /// <summary>Width of a cell.</summary>
    public required float Scale { get; init; }
    public required ParticleEmitter Drops { get; init; }

    public void Setup(BlockBoard board)
    {
        foreach (Slot slot in board.GetSlots())
            slots[slot.position.x, slot.position.y] =
                SlotView.Create(GameObject, slot, new Vector2(slot.position.x - BlockBoard.Size / 2, slot.position.y - BlockBoard.Size / 2) * Pitch);
    }

    /// <summary>The middle of a cell in the world.</summary>
    public Vector2 PlaceOf(Slot slot) => ViewOf(slot).Transform.Position2;

    /// <summary>The cell under a place of the world, if that is near enough to its middle.</summary>
    public (int x, int y)? GetClosestSlot(Vector2 place)
    {
        Vector2 local = Transform.ToLocal(new(place, 0)).AsVector2();
        Vector2 cell = Vector2.Clamp(Vector2.Round(local / Pitch), new(-(BlockBoard.Size / 2)), new(BlockBoard.Size / 2));
        Vector2 way = Vector2.Abs(local - cell * Pitch);
        return MathF.Max(way.X, way.Y) > Scale ? null : ((int)cell.X + BlockBoard.Size / 2, (int)cell.Y + BlockBoard.Size / 2);
    }

    /// <summary>Shows what a drop would cover and clear.</summary>
    public void Highlight(Drop drop, int flavour)
    {
        foreach (Slot slot in drop.covered) ViewOf(slot).ShowGhost(flavour);
        foreach (Slot slot in drop.cleared) ViewOf(slot).SetScoreHighlight(true);
    }

    public void ClearHighlight(Drop drop)
    {
        foreach (Slot slot in drop.covered) ViewOf(slot).HideGhost();
        foreach (Slot slot in drop.cleared) ViewOf(slot).SetScoreHighlight(false);
    }

    public void Fill(Drop drop, int flavour)
    {
        foreach (Slot slot in drop.covered) ViewOf(slot).Fill(flavour);
    }

    public void Wobble(IEnumerable<Slot> cleared, float seconds)
    {
        foreach (Slot slot in cleared) ViewOf(slot).Wobble(seconds);
    }

    /// <summary>What lies there melts.</summary>
    public void Pop(Slot slot)
    {
        if (slot.isBlocked) return;
        SlotView view = ViewOf(slot);
        Drops.Transform.Position = view.Transform.Position;
        Drops.StartColor = BlockPuzzleArt.Flavours[view.Flavour];
        Drops.Play();
        view.Melt();
    }

    private SlotView ViewOf(Slot slot) => slots[slot.position.x, slot.position.y];
}

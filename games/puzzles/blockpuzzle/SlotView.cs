/*
 * Shows one board cell with three sprites: a faint ghost of a jelly that would lie there, the
 * jelly that does, and a copy that melts away. The methods only draw; whether the cell is filled
 * or blocked is read from the Slot and never changed here. Fill clears the ghost and sets the
 * jelly, SetScoreHighlight and Wobble work on that jelly, and Melt passes its picture on to the
 * melting sprite.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>What lies in a cell of the tray, or would lie there.</summary>
public sealed class SlotView : Component, IChangesPictures
{
    private const float FadeSeconds = .09f, GhostAlpha = .5f, MeltSeconds = .26f;
    private const int GhostOrder = 5, JellyOrder = 6, MeltingOrder = 7;
    private SpriteRenderer ghost = null!, jelly = null!, melting = null!;

    public required Slot Slot { get; init; }
    public int Flavour { get; private set; }

    /// <summary>
    /// Only the cell at (0, 0) answers, for the whole board, since the cells draw from the same
    /// pictures. Flavours run from 0 to Stale - 1.
    /// </summary>
    IEnumerable<(SpriteRenderer Sprite, Picture Picture)> IChangesPictures.PicturesToCome =>
        Slot.position != (0, 0) ? [] : Enumerable.Range(0, BlockPuzzleArt.Stale)
            .SelectMany(flavour => new[] { (jelly, BlockPuzzleArt.Jelly(flavour)), (jelly, BlockPuzzleArt.Jelly(flavour, isLit: true)) });

    internal static SlotView Create(GameObject tray, Slot slot, Vector2 place)
    {
        GameObject thing = tray.Child("Slot");
        thing.Transform.LocalPosition = new(place, 0);
        var view = new SlotView
        {
            Slot = slot,
            ghost = thing.Child("Ghost").Add(new SpriteRenderer { Size = 100, Order = GhostOrder, Color = Color.Clear, Enabled = false }),
            jelly = thing.Child("Jelly").Add(new SpriteRenderer { Size = 100, Order = JellyOrder, Enabled = false }),
            melting = thing.Child("Melting").Add(new SpriteRenderer { Size = 100, Order = MeltingOrder, Enabled = false }),
        };
        // Read once, so a slot must be blocked before its view is made.
        if (slot.isBlocked) (view.jelly.Picture, view.jelly.Enabled) = (BlockPuzzleArt.Peg, true);
        return thing.Add(view);
    }

    public void ShowGhost(int flavour)
    {
        (ghost.Picture, ghost.Enabled) = (BlockPuzzleArt.Jelly(flavour), true);
        VelmaroTween.Alpha(ghost, GhostAlpha, FadeSeconds).SetCancellaTweenSimili(true);
    }

    public void HideGhost() => VelmaroTween.Alpha(ghost, 0, FadeSeconds).SetCancellaTweenSimili(true).SetOnComplete(() => ghost.Enabled = false);

    /// <summary>It would be cleared.</summary>
    public void SetScoreHighlight(bool state)
    {
        // Flavour remembers what Fill put here, so the plain picture can be restored.
        if (!Slot.isBlocked && !Slot.isFree) jelly.Picture = BlockPuzzleArt.Jelly(Flavour, isLit: state);
    }

    public void Fill(int flavour)
    {
        Flavour = flavour;
        // Stops a fade still running, which would go on changing the ghost after it is reset.
        VelmaroTween.Cancella(ghost.GameObject);
        ghost.Enabled = false;
        ghost.Color = Color.Clear;
        (jelly.Picture, jelly.Enabled) = (BlockPuzzleArt.Jelly(flavour), true);
        Scale(jelly, new(1.16f, .84f, 1), Vector3.One, .2f, CurvaAnimazione.BackOut());
    }

    public void Wobble(float seconds)
    {
        if (Slot.isBlocked) return;
        jelly.Picture = BlockPuzzleArt.Jelly(Flavour, isLit: true);
        // The spring of Fill may still be running and would set the same scale.
        VelmaroTween.Cancella(jelly.GameObject);
        VelmaroTween.Valore(jelly.GameObject, 0, 1, seconds).SetOnUpdate((float t) =>
        {
            // One and a half waves: at t = 1/6 the jelly is 1.1 wide and .9 high, and at t = 1 it
            // is back at 1.
            float sway = MathF.Sin(t * MathF.Tau * 1.5f) * .1f;
            jelly.Transform.LocalScale = new(1 + sway, 1 - sway, 1);
        });
    }

    /// <summary>
    /// The melting copy has a sprite of its own, so the cell can be filled again before it is gone.
    /// It takes over the jelly's picture, lit or not.
    /// </summary>
    public void Melt()
    {
        jelly.Enabled = false;
        VelmaroTween.Cancella(jelly.GameObject);
        // A wobble cut short leaves an odd scale behind.
        jelly.Transform.LocalScale = Vector3.One;
        (melting.Picture, melting.Enabled) = (jelly.Picture, true);
        Scale(melting, Vector3.One, new(1.25f, 0, 1), MeltSeconds, CurvaAnimazione.BackIn()).SetOnComplete(() => melting.Enabled = false);
    }

    private static Tween Scale(SpriteRenderer sprite, Vector3 from, Vector3 to, float seconds, Curve curve)
    {
        VelmaroTween.Cancella(sprite.GameObject);
        return VelmaroTween.Scala(sprite.GameObject, to, seconds).SetFrom(from).SetCurvaAnimazione(curve);
    }
}

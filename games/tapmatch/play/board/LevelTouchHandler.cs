using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Shared;

namespace Harrowmint.Doravix.TapMatch.Levels.View;

/// <summary>Any number of fingers at once: each takes the free tile that it goes down on, and sends it to the stack when it is lifted there.</summary>
internal sealed class LevelTouchHandler(LevelView levelView)
{
    /// <summary>Half-cells by which a finger may miss a tile.</summary>
    private const float ALLOWED_ERROR = .6f;
    private readonly Dictionary<int, Tile> touches = [];

    /// <summary>The last one that has sent a tile away.</summary>
    private Finger? sender;

    public void Process()
    {
        if (levelView.inputBlocked)
        {
            touches.Clear();
            return;
        }
        foreach (Finger finger in levelView.World.Input.Fingers)
            switch (finger.Phase)
            {
                case FingerPhase.Began:
                    if (!finger.IsOnInterface) OnStart(finger);
                    break;
                case FingerPhase.Ended:
                    if (touches.Remove(finger.Id, out Tile? tile)) OnReleased(tile, finger);
                    break;
                case FingerPhase.Cancelled:
                    if (touches.Remove(finger.Id, out Tile? left)) LetGo(left);
                    break;
            }
    }

    private void OnStart(Finger finger)
    {
        if (touches.Remove(finger.Id, out Tile? old))
        {
            Log.Warning(FormattableString.Invariant($"touch already exists for fingerId {finger.Id} cancelling"));
            LetGo(old);
        }
        if (sender?.IsDoubledBy(finger) == true || FindClosestAccessibleTile(finger.Position) is not { } tile || levelView.whitelistedTiles?.Contains(tile) == false) return;
        if (levelView.FindTileView(tile) is not { } view)
        {
            Log.Error("OnStart: Cannot find tileView for tile!");
            return;
        }
        // The later of two fingers on one tile has it.
        foreach ((int other, Tile held) in touches)
            if (held == tile)
            {
                touches.Remove(other);
                break;
            }
        view.Play(TileClips.Active);
        levelView.PlaySelectedSound();
        touches[finger.Id] = tile;
    }

    private void OnReleased(Tile tile, Finger finger)
    {
        // Another finger may have filled the stack in this very frame.
        if (FindClosestAccessibleTile(finger.Position) == tile && !levelView.level!.stack.isFull)
        {
            sender = finger;
            levelView.levelStackController.PerformStacked(tile, false, 0);
        }
        else LetGo(tile);
    }

    private void LetGo(Tile tile) => levelView.FindTileView(tile)?.Play(TileClips.Inactive);

    private Tile? FindClosestAccessibleTile(Vector2 screen)
    {
        Vector2 at = levelView.ToHalfCells(levelView.contentChild.Transform.ToLocal(levelView.Eye.ToWorld(screen)).AsVector2());
        (Tile? found, float least) = (null, ALLOWED_ERROR);
        foreach (Tile tile in levelView.level!.accessibleTiles)
        {
            Vector2 low = new(tile.x, tile.y), gap = Vector2.Max(Vector2.Zero, Vector2.Max(low - at, at - low - new Vector2(Level.TILE_SIZE)));
            if (gap.X + gap.Y < least) (found, least) = (tile, gap.X + gap.Y);
        }
        return found;
    }
}

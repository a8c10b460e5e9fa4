namespace Quillster.Mahjong.Game.View;

// Touches, and what keeps them from the board.
public sealed partial class LevelView
{
    // From the middle outwards, in parts of a tile.
    private static readonly Vector2[] touchPlaces =
        [.. from x in Enumerable.Range(-4, 9) from y in Enumerable.Range(-4, 9) orderby x * x + y * y select new Vector2(x, y) * .12f];
    private Finger? lastTouch;
    private int inputBlockedCounter, generation;
    private HashSet<string>? activeTileNames;

    /// <summary>Bonus moves that are won but still fly to the counter.</summary>
    public int queuedBonusMovesCount { get; set; }

    /// <summary>A bomb waits for its target.</summary>
    public bool bombModeActive { get; private set; }

    public bool inputBlocked => IsOutOfLimits || MahjongController.instance is not { canTap: true } || inputBlockedCounter > 0;

    private bool IsOutOfLimits => level is not null && !bombModeActive && level.mode switch
    {
        Level.Mode.Time => level.timeOver,
        Level.Mode.Moves => level.remainingMovesCount + queuedBonusMovesCount <= 0,
        _ => false,
    };

    /// <summary>Keeps touches away until the result is disposed. Blocks add up.</summary>
    public InputBlock BlockInput()
    {
        inputBlockedCounter++;
        ModelLog.Debug($"BlockInput new value: {inputBlockedCounter}");
        return new(this, generation);
    }

    /// <summary>Only these tiles take touches from now on; all of them again with none.</summary>
    public void SetActiveTileNames(params IEnumerable<string> names) => activeTileNames = [.. names];
    public void ResetActiveTileNames() => activeTileNames = null;

    public void ActivateBombMode()
    {
        ModelLog.Debug("ActivateBombMode ok");
        bombModeActive = true;
        level?.ClearSelectedTile();
        // The bomb may take one of the two.
        PostponeHint(hides: true);
    }

    public void DeactivateBombMode()
    {
        ModelLog.Debug("DeactivateBombMode ok");
        bombModeActive = false;
    }

    /// <summary>True if the touch was none of the tile's business.</summary>
    public bool HandleTileViewClick(TileView tileView)
    {
        AnimationsView.instance?.StopAnimation(AnimationName.GameStartGoal);
        if (inputBlocked) return true;
        if (activeTileNames is not null && !activeTileNames.Contains(tileView.tile.name!)) return true;
        if (!bombModeActive) return false;
        ControllerSingletons.Instance<BombController>().HandleTileViewClick(tileView);
        return true;
    }

    /// <summary>Plays on by itself for whoever wants to see what comes: throws the bomb that waits, or takes the best pair.</summary>
    public void FakeSolve()
    {
        if (inputBlocked || !levelRunning) return;
        if (bombModeActive)
        {
            LevelBottomPanelView.instance?.ActivateButtonPressed();
            return;
        }
        level!.ClearSelectedTile();
        foreach (Tile tile in level.levelHint.GetBestSolvablePair() ?? []) tile.FlipSelected();
    }

    /// <summary>Where on the board to touch a tile: high piles may hide its middle. None if nothing of it can be touched.</summary>
    public Vector2? FindTouchPoint(TileView view)
    {
        foreach (Vector2 place in touchPlaces)
        {
            Vector2 point = view.Transform.LocalPosition.AsVector2() + place * new Vector2(tileWidth, tileHeight);
            if (FindAt(point) == view) return point;
        }
        return null;
    }

    internal void UnblockInput(int generation)
    {
        if (generation != this.generation) return;
        inputBlockedCounter--;
        ModelLog.Debug($"UnblockInput new value: {inputBlockedCounter}");
    }

    private void ForgetInputBlocks()
    {
        inputBlockedCounter = 0;
        generation++;
    }

    private void ProcessTouchInput()
    {
        foreach (Finger finger in World.Input.Fingers)
        {
            if (finger.Phase != FingerPhase.Began || finger.IsOnInterface) continue;
            AnimationsView.instance?.StopAnimation(AnimationName.GameStartGoal);
            // The second half of a double tap would put the tile back, or take the one that lay beneath.
            if (inputBlocked || !levelRunning || lastTouch?.IsDoubledBy(finger) == true) continue;
            TileView? touched = FindTouched(finger.Position);
            if (touched is not null) lastTouch = finger;
            touched?.OnTouch();
            if (touched is null || hintPair?.Contains(touched.tile) != true) PostponeHint(hides: true);
        }
    }

    /// <summary>The topmost tile under a point of the screen.</summary>
    private TileView? FindTouched(Vector2 screen)
    {
        return Camera.Main(World) is { } camera ? FindAt(Transform.ToLocal(camera.ToWorld(screen)).AsVector2()) : null;
    }

    private TileView? FindAt(Vector2 point)
    {
        TileView? found = null;
        foreach (Tile tile in level!.remainingTiles)
            if (FindTileView(tile) is { } view && view.Covers(point) && (found is null || tile.layer!.index > found.tile.layer!.index)) found = view;
        return found;
    }
}

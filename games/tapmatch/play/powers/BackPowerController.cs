/*
 * Undoes the last stacking in two parts. PerformBack changes the model and hands the view from
 * stack to board at once; ReturnCo then flies it home over several frames and only at the end puts
 * the tile back into its layer. ReturningCount covers the time between.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View;

namespace Harrowmint.Doravix.TapMatch.Levels.Controllers;

/// <summary>Takes the tile that was stacked last back to its place on the board.</summary>
public sealed class BackPowerController(LevelView levelView)
{
    private static readonly Curve ease = CurvaAnimazione.Smooth();

    /// <summary>False while a tile still flies to its place, which is the one that is meant, and if all are matched.</summary>
    public bool PerformBack()
    {
        Level level = levelView.level!;
        // The flight test comes first, since RemoveLastEntry already changes the stack.
        if (level.stack.tiles.Any(static tile => tile is { stacking: true, solved: false }) || level.stack.RemoveLastEntry() is not { } entry) return false;
        entry.tile.stacking = true;
        LevelStackController stack = levelView.levelStackController;
        stack.levelStackView.ShowMood(level.stack.unmatchedCount);
        stack.UpdateTilePositions();
        TileView view = stack.levelStackView.GetTileView(entry.tile)!;
        // Ends a slide to a slot, which would pull against the flight.
        view.Grasp();
        stack.levelStackView.Release(view);
        // Makes the board's content the parent, so that the flight's start and target are in the
        // same space.
        levelView.Accept(view);
        levelView.ReturningCount++;
        levelView.StartFinishableCoroutine(ReturnCo(view, entry.originalLayerIndex));
        return true;
    }

    private IEnumerator ReturnCo(TileView view, int layerIndex)
    {
        Tile tile = view.tile;
        (Transform thing, Clock clock) = (view.Transform, levelView.World.Clock);
        (Vector3 start, float size) = (thing.LocalPosition, thing.LocalScale.X);
        Vector3 target = levelView.CalculateTileViewPosition(tile.x, tile.y, layerIndex);
        // Beyond the top layer: with 3 layers the index is 4, which gives a Z of -5 before the
        // small share of x and y.
        float inFront = levelView.CalculateTileViewPosition(tile.x, tile.y, levelView.level!.layers.Count + 1).Z;
        float seconds = Vector2.Distance(start.AsVector2(), target.AsVector2()) * LevelStackController.DISTANCE_DURATION_FACTOR;
        // If the way is zero the loop is skipped, so nothing is divided by zero seconds.
        for (double began = clock.Time; clock.Time < began + seconds;)
        {
            float way = ease.At((float)(clock.Time - began) / seconds);
            thing.LocalPosition = Vector3.Lerp(start, target, way) with { Z = inFront };
            thing.LocalScale = new(float.Lerp(size, 1, way));
            yield return null;
        }
        thing.LocalScale = Vector3.One;
        // Must come before UpdatePosition, which reads the tile's layer.
        tile.PutBack(layerIndex);
        tile.stacking = false;
        levelView.ReturningCount--;
        view.performUpdate = true;
        view.UpdatePosition();
        tile.TriggerUpdated();
    }
}

/*
 * Moves the floor's stars to new places and shows each move. RespawnAllCo lets
 * LevelFloorTilesSpawner change the level first and then pairs the old and new lists by index: a
 * pair gets a flying bubble, a leftover old tile is hidden, a leftover new one appears. It ends
 * after MoveSeconds, the time a bubble flies.
 */
namespace Quillster.Mahjong.Game.Controller;

/// <summary>After a bomb, the stars that still sleep on the floor move house in their bubbles.</summary>
public sealed class FloorTilesSpawnerController : BaseController
{
    private const float MoveSeconds = 1.5f;

    public IEnumerator RespawnAllCo(Level level)
    {
        new LevelFloorTilesSpawner(level).RespawnAll(out List<FloorTile> old, out List<FloorTile?> made);
        if (old.Count == 0 && made.Count == 0) yield break;
        // With 3 old and 5 new tiles, 0 to 2 fly while 3 and 4 only appear. A null in made counts
        // as no new tile.
        for (int i = 0; i < Math.Max(old.Count, made.Count); i++)
        {
            FloorTile? from = i < old.Count ? old[i] : null, to = i < made.Count ? made[i] : null;
            if (from is not null && to is not null) Run(AnimateOldToNew(from, to, MoveSeconds));
            else if (from is not null) HideOldFloorTile(from);
            else if (to is not null) ShowNewFloorTile(to);
        }
        yield return Wait.Seconds(MoveSeconds);
    }

    private static void ShowNewFloorTile(FloorTile tile) => CreateNewFloorTileView(tile).PlayAppearAnimation();

    private static StarFloorTileView CreateNewFloorTileView(FloorTile tile)
    {
        (tile.blocked, tile.solved) = (true, false);
        Level.Validate();
        tile.TriggerUpdated();
        return (StarFloorTileView)LevelView.UpdateTileView(tile)!;
    }

    private static void HideOldFloorTile(FloorTile tile)
    {
        tile.TriggerUpdated();
        LevelView.UpdateTileView(tile);
    }

    private static IEnumerator AnimateOldToNew(FloorTile oldTile, FloorTile newTile, float seconds)
    {
        var old = TileView.FindByTile(oldTile) as StarFloorTileView;
        StarFloorTileView view = CreateNewFloorTileView(newTile);
        // Copied before the old tile is hidden, because hiding updates the view that the copy is
        // made from.
        GameObject? bubble = old is null ? null : Flight.Copy(old.bubbleChild, LevelView);
        HideOldFloorTile(oldTile);
        if (bubble is not null)
        {
            // The new view stays empty until the bubble arrives; otherwise the star would be seen
            // at both places.
            view.performUpdate = false;
            (view.itemChild.Enabled, view.bubbleChild.Enabled) = (false, false);
            Flight.To(bubble.Need<SpriteRenderer>(), view.targetPosition with { Z = -90 }, seconds, 40, Ease.InOut);
            yield return Wait.Seconds(seconds);
        }
        view.performUpdate = true;
        newTile.TriggerUpdated();
        yield return null;
        bubble?.Destroy();
    }
}

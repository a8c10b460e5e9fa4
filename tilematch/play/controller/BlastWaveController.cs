/*
 * Makes the tiles of one layer give way to a blast: AnimateCo starts two tweens for each near
 * tile, out and back, then waits half a second until they are over. Animate runs the same for
 * callers that do not wait.
 */
namespace Quillster.Mahjong.Game.Controller;

/// <summary>Pushes the tiles around a place outward and back.</summary>
public sealed class BlastWaveController : BaseController
{
    /// <summary>Squared distance in cells up to which it is felt.</summary>
    private const int Reach = 16;
    private const float Strength = 30, OutSeconds = .03125f, BackSeconds = .46875f;

    public void Animate(int x, int y, int layerIndex) => Run(AnimateCo(x, y, layerIndex));

    public IEnumerator AnimateCo(int x, int y, int layerIndex)
    {
        if (LevelView.level is not { } level) yield break;
        foreach (Tile tile in level.layers[layerIndex].allTiles)
        {
            var way = new Vector2(tile.x - x, y - tile.y);
            if (tile.removed || way == Vector2.Zero || way.LengthSquared() > Reach || TileView.FindByTile(tile) is not { } view) continue;
            // The push is Strength divided by the distance: 30 at one cell, 15 at two and 7.5 at
            // four, where Reach ends. The check above keeps out the centre, whose zero length
            // cannot divide.
            Vector3 away = view.targetPosition + new Vector3(way / way.LengthSquared() * Strength, 0);
            VelmaroTween.Muovi(view.GameObject, away, OutSeconds).SetLocalCoordinate(true).SetCurvaAnimazione(Ease.Out);
            VelmaroTween.Muovi(view.GameObject, view.targetPosition, BackSeconds).SetFrom(away).SetLocalCoordinate(true).SetCurvaAnimazione(Ease.InOut).SetDelay(OutSeconds);
        }
        yield return Wait.Seconds(OutSeconds + BackSeconds);
    }
}

/*
 * Breaks the affected tiles one after another, each hit announced by a fireball from the bomb's
 * place. OnExplodeCo runs within the base class's routine, which blocks input and finishes the
 * bomb afterwards. It waits for FireballAnimationCo before each Break, so the damage follows the
 * picture, and uses up the bomb last.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

/// <summary>The hippo spits fire at whatever is stubborn: ice, wrappings, blocked floor.</summary>
public sealed class BreakerBombTileController : BombTileController
{
    public float totalAnimationDuration { get; init; } = 1.8f;

    protected override IEnumerator OnExplodeCo(BombTarget bombTarget)
    {
        var breaker = (BreakerBombTile)bombTarget.bombTile;
        // Taken before the first hit, because PlaceOf looks for the tile under the bomb, which a
        // hit may remove.
        Vector3 anchor = PlaceOf(bombTarget);
        // Six tiles get .3 seconds per fireball; repeated hits add to the total.
        float seconds = totalAnimationDuration / Math.Max(1, bombTarget.affectedTiles.Count);
        PlayAt(bombTarget, Effects.Explosion);
        TileView.FindByTile(bombTarget.bombTile)?.DestroyView();
        for (int i = 0; i < bombTarget.affectedTiles.Count; i++)
        {
            Tile tile = bombTarget.affectedTiles[i];
            // Only these two kinds take several hits, and one hit if no count is given.
            int hits = tile is MultiTile or IceTile ? i < bombTarget.affectedCounts.Count ? bombTarget.affectedCounts[i] : 1 : 1;
            for (int hit = 0; hit < hits && !tile.removed; hit++)
            {
                yield return FireballAnimationCo(anchor, tile, seconds);
                breaker.Break(tile);
            }
        }
        SolveBomb(bombTarget);
    }

    private static IEnumerator FireballAnimationCo(Vector3 start, Tile tile, float seconds)
    {
        // A tile without a view is broken at once, without a fireball.
        if (TileView.FindByTile(tile) is not { } view) yield break;
        GameObject ball = Effects.Fireball.Create(LevelView.GameObject);
        SortingLayers.Set(ball, SortingLayers.LEVEL_EFFECTS);
        ball.Transform.LocalPosition = start with { Z = -100 };
        MahjongSounds.Fire.Play();
        Flight.To(ball.Need<SpriteRenderer>(), view.targetPosition with { Z = -100 }, seconds, 50, Ease.Out);
        yield return Wait.Seconds(seconds);
        ball.Destroy();
        if (view.Exists()) view.PlayAnimation(Effects.Dust, 1);
    }
}

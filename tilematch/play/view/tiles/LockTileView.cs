/*
 * Draws a lock from the solves it still requires and from whether a key can reach it. Redraws set
 * the lid and the lamps, while PerformSolved answers a fallen count with a toy and, at zero,
 * starts the coroutine that opens the chest and destroys the view. From then on the destroying
 * flag turns further solves away.
 */
namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A chest with a lamp for each key that it still wants. When the last one has gone out, it opens and leaves.</summary>
public sealed class LockTileView(Tile tile, TileBody body) : TileView(tile, body)
{
    private const float OpensFor = 1, ToySize = 72, ToySeconds = 1, ToyLeaps = 500;
    private bool destroying, wasAccessible;
    private int previousRequiredSolveCount;

    /// <summary>The lid, shut while no key can get in.</summary>
    public required SpriteRenderer blockedChild { get; init; }
    public required SpriteRenderer lamps { get; init; }

    private LockTile lockTile => (LockTile)tile;

    protected override Effect solveAnimation => Effects.Sparkle;

    /// <summary>
    /// Runs before the first redraw, so a lock that starts out accessible does not play the hint as
    /// if it had just come free.
    /// </summary>
    protected override void AfterInitialize() => (previousRequiredSolveCount, wasAccessible) = (tile.requiredSolveCount, lockTile.originalIsAccessible);

    protected override string GetBlockedHint() => "blocking";

    protected override void PerformUpdate()
    {
        base.PerformUpdate();
        // OpenCo has hidden the lid and the lamps, and a redraw during its wait must not bring
        // them back.
        if (destroying) return;
        bool accessible = lockTile.originalIsAccessible;
        blockedChild.Enabled = !accessible && !tile.isFullyCovered;
        lamps.Enabled = accessible;
        lamps.Picture = SpecialArt.LockLamps(tile.requiredSolveCount);
        if (accessible && !wasAccessible) Play(Clip.StandardTileHint);
        wasAccessible = accessible;
    }

    protected override void PerformSolved(Tile causer)
    {
        if (destroying) return;
        if (tile.requiredSolveCount < previousRequiredSolveCount)
        {
            previousRequiredSolveCount = tile.requiredSolveCount;
            PlayAnimation(solveAnimation, 2);
            Play(Clip.StandardTileHint);
            MahjongSounds.Key.Play();
            FreeToy();
        }
        if (tile.requiredSolveCount > 0) return;
        destroying = true;
        levelView.StartFinishableCoroutine(OpenCo());
    }

    /// <summary>Each key lets one of the toys in the chest out, which leaps away to one side.</summary>
    private void FreeToy()
    {
        GameObject toy = Flight.Copy(lamps, levelView);
        SpriteRenderer sprite = toy.Need<SpriteRenderer>();
        (sprite.Picture, sprite.Size) = (IconSets.Mahjong[tile.requiredSolveCount], ToySize);
        // Just the sign of the random number counts, so the toy lands 500 to the left or to the
        // right, never in between.
        float way = Between(-1, 1) < 0 ? -ToyLeaps : ToyLeaps;
        Flight.To(sprite, toy.Transform.LocalPosition + new Vector3(way, Between(50, 100), 0), ToySeconds, 160, Ease.In);
        // The fade waits .5 s and lasts .5 s, so it ends as the flight does and the toy is
        // destroyed unseen.
        VelmaroTween.Alpha(sprite, 0, ToySeconds / 2).SetDelay(ToySeconds / 2);
        toy.Destroy(ToySeconds);
    }

    private IEnumerator OpenCo()
    {
        SetSortingLayer(SortingLayers.LEVEL_ELEVATED);
        (blockedChild.Enabled, lamps.Enabled) = (false, false);
        if (tileSet is not null) tileSet.Picture = SpecialArt.LockOpen;
        Play(Clip.StandardTileHint);
        MahjongSounds.ChestOpens.Play();
        yield return Wait.Seconds(OpensFor);
        levelView.MakeKeysDisappearIfRequired();
        PlayAnimation(Effects.TileSolved, 2);
        DestroyView();
    }
}

/*
 * Replaces tiles by single ones and shows it with orbs. SingleTilesInitializer picks the
 * replacers, then the shared routine matches them with orbs, FlyCo lets each orb hover and rush,
 * and Land makes the replacement on arrival. The routine uses up the caller's list of activators:
 * started orbs are taken out, the rest are destroyed. Input stays blocked until the last flight
 * has ended, and only then is the level told through TilesSolved.
 */
namespace Quillster.Mahjong.Game.Controller;

/// <summary>
/// Tiles that lost their partners are told so by orbs: one rises from each tile that was taken off, hovers, and flies to the tile that
/// becomes single.
/// </summary>
public sealed class SingleTilesController : BaseController
{
    private const float HoverSeconds = .55f, MoreForEach = .12f, RushSeconds = .4f;

    /// <summary>
    /// A tile without a view gets no orb, so the list may be shorter than the tiles given.
    /// </summary>
    public List<SingleTileActivatorView> SpawnSingleTileActivators(IEnumerable<Tile> tiles) =>
        [.. tiles.Select(TileView.FindByTile).OfType<TileView>().Select(view => SingleTileActivatorView.Create(LevelView.GameObject, view))];

    /// <summary>Chooses at once who becomes single, and returns the routine that shows it.</summary>
    public IEnumerator AnimateSingleTileActivatorsCo(List<SingleTileActivatorView> activators, IEnumerable<Tile> lowPrioTiles)
    {
        var initializer = new SingleTilesInitializer(Level, lowPrioTiles);
        List<TileReplacer> replacers = initializer.SpawnSingleTiles();
        // Integer division rounds the surplus down to whole pairs: 7 orbs and 2 replacers give 5 /
        // 2 * 2 = 4 more, and the seventh orb is destroyed unused.
        int countDelta = (activators.Count - replacers.Count) / 2 * 2;
        // Every orb without a lonely tile splits half a pair.
        if (countDelta > 0) replacers.AddRange(initializer.SpawnRandomSingleTiles(countDelta, [.. replacers.Select(replacer => replacer.existingTile!)]));
        return AnimateSingleTileActivatorsCo(activators, replacers, manualMode: false);
    }

    /// <summary>Splits as many pairs as the orbs, an even number, ask for.</summary>
    public IEnumerator AnimateRandomSingleTileActivatorsCo(List<SingleTileActivatorView> activators)
    {
        List<TileReplacer> replacers = new SingleTilesInitializer(Level, []).SpawnRandomSingleTiles(activators.Count, []);
        // Each orb is given the tile it will replace, because manual mode finds its orb by that
        // very tile. Zip stops at the shorter list.
        foreach ((SingleTileActivatorView activator, TileReplacer replacer) in activators.Zip(replacers)) activator.tile = replacer.existingTile!;
        return AnimateSingleTileActivatorsCo(activators, replacers, manualMode: true);
    }

    /// <param name="manualMode">The orbs carry the very tiles that are replaced, not their former partners.</param>
    public IEnumerator AnimateSingleTileActivatorsCo(List<SingleTileActivatorView> activators, List<TileReplacer> tileReplacers, bool manualMode)
    {
        using InputBlock block = LevelView.BlockInput();
        if (activators.Count > 0) MahjongSounds.OrbsRise.Play();
        var unmatched = new Queue<TileReplacer>();
        // The first goes up and down and tells when all have landed; the second only goes up and
        // sets the hover time, .55 seconds for the first orb, .67 for the second, .79 for the
        // third.
        int running = 0, started = 0;
        // Matching orbs are given out first, so that a replacer without a match cannot take an orb
        // that belongs to another. Those without one queue for the leftovers.
        foreach (TileReplacer replacer in tileReplacers)
            if (FindActivatorByTile(activators, replacer.existingTile!, manualMode) is { } activator) Start(activator, replacer);
            else unmatched.Enqueue(replacer);
        // A tile without a view offers no place to fly to, so it is replaced at once and the orb
        // is kept for the next in the queue.
        while (activators.Count > 0 && unmatched.TryDequeue(out TileReplacer? replacer))
            if (TileView.FindByTile(replacer.existingTile) is null) ReplaceTile(replacer);
            else Start(activators[0], replacer);
        foreach (SingleTileActivatorView unused in activators) unused.GameObject.Destroy();
        activators.Clear();
        // The orbs have run out, so the remaining tiles change without one.
        foreach (TileReplacer replacer in unmatched) ReplaceTile(replacer);
        while (running > 0) yield return null;
        Level.TilesSolved(Level.MoveReason.NoMove);

        void Start(SingleTileActivatorView activator, TileReplacer replacer)
        {
            activators.Remove(activator);
            running++;
            LevelView.Run(FlyCo(activator, replacer, started++, () => running--));
        }
    }

    /// <summary>
    /// Without manual mode an orb fits if its tile would have made a match with this one. A tile
    /// without a view finds no orb and ends up in the queue.
    /// </summary>
    private static SingleTileActivatorView? FindActivatorByTile(List<SingleTileActivatorView> activators, Tile tile, bool manualMode) =>
        TileView.FindByTile(tile) is null ? null : activators.Find(activator => manualMode ? activator.tile == tile : tile.WillSolve(activator.tile));

    private IEnumerator FlyCo(SingleTileActivatorView activator, TileReplacer replacer, int order, Action onLanded)
    {
        try
        {
            yield return activator.HoverCo(HoverSeconds + MoreForEach * order);
            MahjongSounds.OrbsGo.Play(volume: .7f);
            // The view may have gone while the orb hovered; then it lands without the rush.
            if (TileView.FindByTile(replacer.existingTile) is { } goal) yield return activator.RushCo(goal.targetPosition, RushSeconds);
            Land(replacer);
            activator.GameObject.Destroy();
        }
        finally
        {
            // Must run even if the flight fails, or the caller would wait forever with input
            // blocked.
            onLanded();
        }
    }

    private void Land(TileReplacer replacer)
    {
        Tile existing = replacer.existingTile!;
        // The tile may have been taken off since the replacer was chosen; then nothing is left to
        // replace.
        if (existing.removed) return;
        if (Level.collectingOrbs)
        {
            Level.collectedOrbs++;
            TileView.FindByTile(existing)?.PlayAnimation(Effects.Sparkle, 2);
        }
        TileView.FindByTile(existing)?.GiveMovesBonusOnSolve(force: true);
        // The key is settled while its tile is still in place, before the replacement.
        if (existing is KeyTile key)
        {
            ControllerSingletons.Instance<KeyTileController>().Solve(key);
            key.RemoveKey();
        }
        ReplaceTile(replacer);
        Tile made = replacer.newTile;
        TileView.FindByTile(made)?.PlayAnimation(Effects.Shock, 1);
        ControllerSingletons.Instance<BlastWaveController>().Animate(made.x, made.y, made.layer!.index);
    }

    private static void ReplaceTile(TileReplacer replacer)
    {
        // The enclosure passes to the new tile unless that one brings an add-on of its own.
        if (replacer.existingTile!.addOn is EnclosedAddOn enclosure && replacer.newTile.addOn is null) enclosure.CopyTo(replacer.newTile);
        replacer.Replace(true);
        replacer.newTile.level.Validate();
    }
}

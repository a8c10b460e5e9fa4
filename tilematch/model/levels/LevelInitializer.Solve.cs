/*
 * Plays a board to its end without a player. InitializeTiles repeats single steps, each of which
 * counts solves on free tiles and, for pairs, sets a shared partner id and a shared icon where
 * there are icons. A tile whose solves are all counted is marked removed, and the level is
 * validated after every step so that the next one sees the changed board. The marks stay
 * afterwards; ReInitialize and Initialize reset them.
 */
namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>The simulated solve, which makes pairs of tiles that are free at the same time.</summary>
public sealed partial class LevelInitializer
{
    // The free icon tiles of one step, kept apart by whether they have an icon; reused from step to step.
    private readonly List<IconTile> withoutIcon = [];
    private readonly List<IconTile> withIcon = [];
    private readonly List<IconTile> withIconOnce = [];
    private readonly List<IconTile> withIconRepeatedly = [];
    /// <summary>
    /// Working copies for one search: firsts is used up and seconds is shuffled, while the sorted
    /// lists stay intact for the next attempt.
    /// </summary>
    private readonly List<IconTile> firsts = [];
    private readonly List<IconTile> seconds = [];

    /// <summary>Plays the board to its end and returns how many tiles were left over.</summary>
    private int InitializeTiles(bool makeTilesCountEven, bool allowVisibleChanges)
    {
        // Must run before any icon is handed out, because GetTileIconNumber(-1) picks the icon
        // with the lowest count.
        InitializeIconNumberCounts();
        // The order is a priority: the first kind of step that succeeds ends the round. Each
        // success raises some tile's initializedCount, so the loop cannot run forever.
        while (level.accessibleTiles.Count > 0
            && (InitializeSingleTiles() || InitializeBoosterPair() || InitializeViralSpawnPair() || InitializeOneAccessibleTile(allowVisibleChanges)))
            level.Validate();

        List<Tile> leftOver = level.remainingTiles.FindAll(NeedsInitialization);
        // A single left-over tile that needs one solve goes to tilesToSolve, which ReInitialize
        // solves outright after the reset; the 0 keeps it from trying again. Three left-over tiles
        // would be returned as 3 instead.
        if (makeTilesCountEven && leftOver is [{ requiredSolveCount: 1 } uneven])
        {
            ModelLog.Warning(FormattableString.Invariant($"makeTilesCountEven: removing uneven remaing tile in level {level.number}"));
            tilesToSolve.Add(uneven);
            return 0;
        }
        GiveIconsInTwos(leftOver, allowVisibleChanges);
        return leftOver.Count;
    }

    private static bool NeedsInitialization(Tile tile) => tile.initializedCount < tile.requiredSolveCount;

    private void InitializeIconNumberCounts()
    {
        iconNumberCounts = new int[Level.ICON_NUMBERS_COUNT];
        foreach (Tile tile in level.remainingTiles)
        {
            // A tile that needs two solves takes part in two pairs, so its icon counts twice.
            if (tile is IconTile { iconNumber: >= 0 } iconTile)
                iconNumberCounts[iconTile.iconNumber] += tile.requiredSolveCount;
        }
    }

    /// <summary>Tiles that the solve cannot reach still get their icons pairwise.</summary>
    private void GiveIconsInTwos(List<Tile> tiles, bool allowVisibleChanges)
    {
        ListUtil.Shuffle(tiles);
        int partnerIcon = -1;
        foreach (IconTile tile in tiles.OfType<IconTile>())
        {
            if (tile.fixedIconNumber || (tile.iconNumber >= 0 && !allowVisibleChanges))
                continue;
            // With -1 the least used icon comes back, say 7; the next tile then asks for 7 and
            // partnerIcon returns to -1. Tiles skipped in between leave a begun pair open.
            tile.iconNumber = GetTileIconNumber(partnerIcon);
            partnerIcon = partnerIcon < 0 ? tile.iconNumber : -1;
            tile.TriggerUpdated();
        }
    }

    private bool InitializeSingleTiles()
    {
        bool any = false;
        foreach (Tile tile in level.remainingTiles)
        {
            if (tile is not SingleTile { originalIsAccessible: true })
                continue;
            InitializedTile(tile);
            any = true;
        }
        return any;
    }

    /// <summary>
    /// The order of the conditions matters: the queue is only read once a pair is due, and the
    /// booster only leaves it after both tiles are placed, so a failed attempt keeps it for a later
    /// step.
    /// </summary>
    private bool InitializeBoosterPair() =>
        boosterPairs.IsDue(level.remainingTiles.Count) && InitializeSpecialPair(boosterPairs, boostersToSpawn.Peek().spawnBoosterTileTypeName) && boostersToSpawn.TryDequeue(out _);

    private bool InitializeViralSpawnPair() => viralSpawnPairs.IsDue(level.remainingTiles.Count) && InitializeSpecialPair(viralSpawnPairs, nameof(ViralSpawnTile));

    /// <summary>Turns two free plain tiles into the special pair that is due.</summary>
    private bool InitializeSpecialPair(SpecialPairs pairs, string type)
    {
        List<Tile> candidates = level.accessibleTiles.FindAll(tile => tile is StandardTile { iconNumber: -1 });
        if (candidates.Count < 2)
            return false;

        int partnerId = level.GetNextPartnerId();
        for (int i = 0; i < 2; i++)
        {
            // Taking the old tile out of the candidates keeps the second round from replacing the
            // same one.
            Tile special = TileFactory.NewInstance(type), old = ListUtil.RemoveRandomItem(candidates);
            (special.level, special.partnerId) = (level, partnerId);
            if (special is BoosterTile && old.addOn is FogAddOn fog)
                fog.CopyTo(special);
            special.ReplaceAtPosition(old, false);
            InitializedTile(special);
        }
        pairs.Place();
        return true;
    }

    private bool InitializeOneAccessibleTile(bool allowVisibleChanges)
    {
        if (InitializeAccessiblePair<BoosterTile>() || InitializeAccessiblePair<ViralSpawnTile>() || InitializeBlocker())
            return true;

        SortAccessibleIconTiles();
        // Tiles that already have icons are matched first; a blank tile fits any icon and is spent
        // only when they find no match.
        if (InitializeIconTiles(withIconRepeatedly, withIconOnce)
            || InitializeIconTiles(withIconOnce, withIconOnce)
            || InitializeIconTiles(withIcon, withoutIcon)
            || InitializeIconTiles(withoutIcon, withoutIcon))
            return true;
        if (allowVisibleChanges
            && (InitializeIconTiles(withIconRepeatedly, withIconOnce, true) || InitializeIconTiles(withIconOnce, withIconOnce, true)))
            return true;

        ModelLog.Debug("CANNOT FIND PAIR");
        return false;
    }

    private bool InitializeAccessiblePair<T>() where T : PairTile
    {
        List<Tile> accessible = level.accessibleTiles;
        for (int i = 0; i < accessible.Count; i++)
        {
            if (accessible[i] is not T tile)
                continue;
            // Searching from i + 1 tries each pair once and never a tile with itself. For the last
            // tile the start equals Count, which FindIndex allows and answers with -1.
            int partner = accessible.FindIndex(i + 1, tile.WillSolve);
            if (partner >= 0)
            {
                MakePair(tile, accessible[partner]);
                return true;
            }
        }
        return false;
    }

    /// <summary>Works one solve off a free blocker; those that moves wear down come before locks.</summary>
    private bool InitializeBlocker()
    {
        Tile? blocker = null;
        foreach (Tile tile in level.remainingTiles)
        {
            if (tile is MultiBlockingTile { originalIsAccessible: true })
            {
                blocker = tile;
                break;
            }
            // Only the first lock is remembered, and the search goes on because a blocking tile
            // further along still takes precedence.
            if (blocker is null && tile is LockTile { canReceiveKeys: true })
                blocker = tile;
        }
        if (blocker is null)
            return false;
        InitializedTile(blocker);
        return true;
    }

    private void SortAccessibleIconTiles()
    {
        withIcon.Clear();
        withoutIcon.Clear();
        withIconOnce.Clear();
        withIconRepeatedly.Clear();
        foreach (Tile tile in level.accessibleTiles)
        {
            if (tile is not IconTile iconTile || !NeedsInitialization(tile))
                continue;
            if (iconTile.iconNumber < 0)
            {
                withoutIcon.Add(iconTile);
                continue;
            }
            withIcon.Add(iconTile);
            (tile.requiredSolveCount > 1 ? withIconRepeatedly : withIconOnce).Add(iconTile);
        }
    }

    /// <summary>
    /// Makes a pair of one tile from each list. Tiles with icons only match the same icon, unless
    /// <paramref name="forceIconOverride"/> lets the first one's icon win.
    /// </summary>
    private bool InitializeIconTiles(List<IconTile> iconTiles, List<IconTile> iconTileCandidates, bool forceIconOverride = false)
    {
        if (iconTiles.Count == 0 || iconTileCandidates.Count == 0)
            return false;
        firsts.Clear();
        firsts.AddRange(iconTiles);
        seconds.Clear();
        seconds.AddRange(iconTileCandidates);
        ListUtil.Shuffle(seconds);

        Random random = Random;
        // The index comes from about the front quarter: with 10 tiles left it is 0 to 2, with 3
        // left it is 0. Each round drops one tile, so all get their turn until a pair is found.
        while (firsts.Count > 0)
        {
            // Tiles that came early in the level's order are preferred.
            int index = random.Next(firsts.Count / 4 + 1);
            IconTile first = firsts[index];
            firsts.RemoveAt(index);
            foreach (IconTile second in seconds)
            {
                if (second == first || !ShareIcon(first, second, forceIconOverride))
                    continue;
                MakePair(first, second);
                return true;
            }
        }
        return false;
    }

    /// <summary>
    /// A result of false leaves both icons as they were, so the caller can go on to the next
    /// candidate.
    /// </summary>
    private bool ShareIcon(IconTile first, IconTile second, bool forceIconOverride)
    {
        // For two blank tiles the first gets the least used icon, say 4, and the second then asks
        // for 4, which raises that count by two.
        if (first.iconNumber < 0)
            first.iconNumber = GetTileIconNumber(second.iconNumber);
        if (second.iconNumber < 0)
        {
            second.iconNumber = GetTileIconNumber(first.iconNumber);
        }
        else if (second.iconNumber != first.iconNumber)
        {
            if (!forceIconOverride || second.fixedIconNumber)
                return false;
            ModelLog.Debug($"Init forceIconOverride: {first} overwrites {second}");
            second.iconNumber = GetTileIconNumber(first.iconNumber);
            second.TriggerUpdated();
        }
        return true;
    }

    private void MakePair(Tile first, Tile second)
    {
        // A tile with several solves gets a new id with each pair and ends up with the last one.
        first.partnerId = second.partnerId = level.GetNextPartnerId();
        InitializedTile(first);
        InitializedTile(second);
    }

    /// <summary>Notes one solve of the tile; the last one takes it off the simulated board. The caller validates the level.</summary>
    private static void InitializedTile(Tile tile)
    {
        if (!NeedsInitialization(tile))
            throw new InvalidOperationException("Tile initialized too often!");
        tile.initializedCount++;
        // With requiredSolveCount 2 the first call leaves the tile on the board and the second
        // marks it removed.
        if (!NeedsInitialization(tile))
            tile.removed = true;
    }
}

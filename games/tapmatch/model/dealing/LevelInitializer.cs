using System.Globalization;
using Harrowmint.Shared;

namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>
/// Deals icons so that the level can be cleared. Tiles get their icons from the bottom up, out of a virtual stack that
/// holds the icons still owed to the board. Read backwards, the dealing order is therefore a solution: every tapped
/// tile is free, and the real stack never holds more than the virtual one did.
/// </summary>
public abstract class LevelInitializer
{
    private readonly TileSet tileSet;
    private readonly Random random;
    private readonly TripleOrder triples;
    private readonly List<int> stackIconNumbers = [];
    private readonly List<Tile> dealt = [];
    private readonly List<TilePlacement> bestPlacements = [];

    /// <summary>The board's tiles that have an icon, by that icon.</summary>
    private readonly Dictionary<int, List<Tile>> tilesByIcon = [];

    private int maxStackSize;

    /// <summary>Entries at the front of the virtual stack that stand for tiles lying in the real one.</summary>
    private int blockedStackCount;

    private Level level = null!;

    protected LevelInitializer(TileSet tileSet, Random random)
    {
        this.tileSet = tileSet;
        this.random = random;
        triples = new(tileSet, random);
    }

    /// <summary>The tiles of the last deal, first dealt first. Tapped from last to first they clear the board.</summary>
    public IReadOnlyList<Tile> dealtTiles => dealt;

    /// <summary>Deals every tile that has no icon yet.</summary>
    public void Initialize(Level level)
    {
        this.level = level;
        var iconsCount = level.levelJson.iconsCount;
        if (iconsCount > tileSet.totalIconsCount)
        {
            Log.Error($"{level.path} requires {iconsCount} icons but tile set has only {tileSet.totalIconsCount}");
            iconsCount = tileSet.totalIconsCount;
        }

        CheckFixedIcons();
        maxStackSize = GetAdjustedMaxStackSize(level.levelJson.initializeStackSize);
        ResetState();
        triples.Draw(level.allTiles, iconsCount);

        foreach (var tile in level.allTiles.Where(tile => tile.iconNumber != 0))
            GetTilesWithIcon(tile.iconNumber).Add(tile);
        var tiles = level.allTiles.Where(tile => tile.iconNumber == 0).Select(tile => new UndealtTile(tile)).ToList();
        while (tiles.Count > 0)
            InitializeNextTile(tiles, false);

        if (stackIconNumbers.Count > 0)
            throw new InvalidOperationException("Stack isn't empty after initialize: " + ToText(stackIconNumbers));
    }

    /// <summary>Deals the board's icons again. Icons that lie in the stack keep their partners on the board.</summary>
    public void Reshuffle()
    {
        ResetState();
        triples.Regroup(level.allTiles);
        foreach (var tile in level.allTiles)
            tile.ClearIcon();

        var tiles = level.allTiles.Select(tile => new UndealtTile(tile)).ToList();
        while (triples.remainingCount > 0 || stackIconNumbers.Count > 0)
            InitializeNextTile(tiles, false);

        var stacked = level.stack.tiles.Where(tile => !tile.solved).Select(tile => tile.iconNumber).ToList();
        // What is dealt last is tapped first: an icon that needs only one more tile makes room for the others.
        foreach (var group in stacked.GroupBy(iconNumber => iconNumber).OrderBy(group => group.Count()))
        {
            triples.Append(group.Key);
            blockedStackCount += group.Count();
            do
                InitializeNextTile(tiles, true);
            while (blockedStackCount < stackIconNumbers.Count);
        }

        while (tiles.Count > 0)
            InitializeNextTile(tiles, true);

        if (!stacked.Order().SequenceEqual(stackIconNumbers.Order()))
        {
            throw new InvalidOperationException(
                $"Stack isn't same as before reshuffle: {ToText(stacked)} vs. {ToText(stackIconNumbers)}");
        }
    }

    /// <summary>The virtual stack's capacity when a level file asks for <paramref name="maxStackSize"/>.</summary>
    protected abstract int GetAdjustedMaxStackSize(int maxStackSize);

    private static string ToText(List<int> iconNumbers) =>
        "[ " + string.Concat(iconNumbers.Select(icon => icon.ToString(CultureInfo.InvariantCulture) + " ")) + "]";

    /// <summary>An icon that the level file fixes has to exist and to come in threes, or the board can never be cleared.</summary>
    private void CheckFixedIcons()
    {
        foreach (var group in level.allTiles.Where(tile => tile.iconNumber != 0).GroupBy(tile => tile.iconNumber))
        {
            if (!tileSet.Contains(group.Key))
                throw new InvalidOperationException($"No icon {group.Key} in tile set");
            if (group.Count() % TripleOrder.TRIPLE != 0)
                throw new InvalidOperationException($"Icon {group.Key} is fixed on {group.Count()} tiles, which make no triples");
        }
    }

    private void ResetState()
    {
        stackIconNumbers.Clear();
        dealt.Clear();
        tilesByIcon.Clear();
        blockedStackCount = 0;
    }

    private void InitializeNextTile(List<UndealtTile> tiles, bool allowStackOverProvision)
    {
        FillStack(allowStackOverProvision);
        if (blockedStackCount >= stackIconNumbers.Count)
            throw new InvalidOperationException($"All tiles are blocked: {blockedStackCount}");

        var (target, stackIndex) = ChoosePlacement(tiles);
        target.tile.iconNumber = stackIconNumbers[stackIndex];
        target.tile.ComputeBlockedIconNumbers(target.below);
        stackIconNumbers.RemoveAt(stackIndex);
        tiles.Remove(target);
        dealt.Add(target.tile);
        GetTilesWithIcon(target.tile.iconNumber).Add(target.tile);
    }

    private List<Tile> GetTilesWithIcon(int iconNumber)
    {
        if (!tilesByIcon.TryGetValue(iconNumber, out var tiles))
            tilesByIcon[iconNumber] = tiles = [];
        return tiles;
    }

    private void FillStack(bool allowStackOverProvision)
    {
        // Fewer icons are open at once near the end of the deal, which makes the first taps of a level easy.
        var limit = Math.Min(maxStackSize, (triples.remainingCount / 2) + TripleOrder.TRIPLE);
        while (triples.remainingCount > 0
            && (allowStackOverProvision || stackIconNumbers.Count + TripleOrder.TRIPLE <= limit))
        {
            var iconNumber = triples.TakeNext();
            stackIconNumbers.AddRange([iconNumber, iconNumber, iconNumber]);
        }
    }

    /// <summary>One of the placements with the highest score. An icon that is owed twice counts twice.</summary>
    private TilePlacement ChoosePlacement(List<UndealtTile> tiles)
    {
        var ready = tiles.FindAll(tile => tile.isReady);
        var bestScore = int.MinValue;
        bestPlacements.Clear();
        for (var stackIndex = blockedStackCount; stackIndex < stackIconNumbers.Count; stackIndex++)
        {
            var iconNumber = stackIconNumbers[stackIndex];
            var rarity = GetRarityScore(iconNumber);
            var sameIcon = GetTilesWithIcon(iconNumber);
            foreach (var target in ready)
            {
                var score = rarity + GetSpreadScore(target, iconNumber, sameIcon);
                if (score < bestScore)
                    continue;
                if (score > bestScore)
                    bestPlacements.Clear();
                bestScore = score;
                bestPlacements.Add(new(target, stackIndex));
            }
        }

        if (bestPlacements.Count == 0)
            throw new InvalidOperationException("tilePlacements empty in level " + level.path);
        return bestPlacements[random.Next(bestPlacements.Count)];
    }

    /// <summary>An icon with a single triple starts as early as possible and ends as late as possible.</summary>
    private int GetRarityScore(int iconNumber)
    {
        if (!triples.IsSingle(iconNumber))
            return 0;
        return stackIconNumbers.Count(icon => icon == iconNumber) switch
        {
            1 => -300,
            2 => 5,
            3 => 300,
            var count => throw new InvalidOperationException($"Cannot happen! {count}"),
        };
    }

    /// <summary>Equal icons should neither lie on each other nor side by side in a row or column.</summary>
    private static int GetSpreadScore(UndealtTile target, int iconNumber, List<Tile> sameIcon)
    {
        var score = 0;
        foreach (var tile in target.below)
        {
            if (tile.iconNumber == iconNumber)
                score -= 150;
            if (tile.blockedIconNumbers.Contains(iconNumber))
                score += 50;
        }

        foreach (var tile in sameIcon)
        {
            if (tile.layer != target.tile.layer)
                continue;
            score -= 20 * Math.Max(0, 2 - Math.Abs(tile.x - target.tile.x));
            score -= 20 * Math.Max(0, 2 - Math.Abs(tile.y - target.tile.y));
        }

        return score;
    }
}

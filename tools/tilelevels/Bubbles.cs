using Quillster.Mahjong.Game.Model.Boosters;
using Quillster.Mahjong.Game.Model.Levels;
using Quillster.Mahjong.Game.Model.Tiles;

namespace Doravix.TileLevels;

/// <summary>What sleeps on the floor until a bomb wakes it. Only the Breaker's levels have any, since its bombs look for them first.</summary>
/// <param name="Sleepers">They have to be woken.</param>
/// <param name="Stars">They do not count before a bomb has woken them, and move house after each.</param>
internal sealed record Bubbles(IReadOnlyList<TileSpot> Sleepers, IReadOnlyList<TileSpot> Stars)
{
    private const int FirstLevelOfTwo = 90;
    private const int FirstLevelOfThree = 130;
    private const int StarsCount = 2;

    private const int TrialGames = 24;
    private const int FinalGames = 100;

    /// <summary>So many of the earliest places beneath tiles may be left out.</summary>
    private const int MaxSkipped = 6;

    /// <summary>Tiles that begin within so many cells count as being around a gap.</summary>
    private const int Reach = Level.TILE_SIZE + 1;

    /// <summary>Two bubbles lie at least so many cells apart.</summary>
    private const int Distance = 5;

    /// <summary>
    /// One sleeper always lies in the open beside the tiles, so that everybody sees what the level is about. The others lie beneath
    /// tiles where a player without a plan still wins: a bomb that comes before they are uncovered is lost for them.
    /// </summary>
    public static LevelDesign AddTo(LevelDesign design, int number, string resources)
    {
        int sleepers = number < FirstLevelOfTwo ? 1 : number < FirstLevelOfThree ? 2 : 3;
        bool hasStars = Land.HasStars(number);
        int stars = hasStars && sleepers > 1 ? StarsCount : 0;
        List<TileSpot> open = FindOpen(design), covered = FindCovered(design, number);
        for (int hidden = sleepers - 1; hidden >= 0; hidden--)
        {
            for (int skipped = 0; skipped < MaxSkipped; skipped++)
            {
                List<TileSpot> places = ChooseApart([], open, sleepers - hidden);
                ChooseApart(places, covered[skipped..], sleepers + stars);
                LevelDesign tried = design with { Bubbles = new(places[..sleepers], places[sleepers..]) };
                if (LevelMeter.Measure(tried.ToJson(BoosterName.Breaker, false, hasStars), number, FinalGames, resources).IsFairFor(number))
                    return tried;
            }
        }
        // Bombs leave tiles without partners. Fewer icons make up for that.
        return AddTo(design with { Settings = design.Settings with { Icons = design.Settings.Icons - 1 } }, number, resources);
    }

    /// <summary>Adds places that lie apart from each other until there are so many.</summary>
    private static List<TileSpot> ChooseApart(List<TileSpot> chosen, List<TileSpot> places, int count)
    {
        foreach (TileSpot place in places)
        {
            if (chosen.Count < count && chosen.TrueForAll(other => Math.Abs(other.X - place.X) + Math.Abs(other.Y - place.Y) >= Distance))
                chosen.Add(place);
        }
        return chosen;
    }

    /// <summary>Gaps beside the tiles: those first that nothing hides, and of these the ones with most tiles around them.</summary>
    private static List<TileSpot> FindOpen(LevelDesign design)
    {
        IEnumerable<TileSpot> all =
            from y in Enumerable.Range(0, (Level.HEIGHT - 1) * Level.TILE_SIZE + 1)
            from x in Enumerable.Range(0, (Level.WIDTH - 1) * Level.TILE_SIZE + 1)
            select new TileSpot(x, y);
        return [.. all.Where(spot => !design.Layers.Any(layer => layer.Any(spot.Overlaps)))
            .OrderByDescending(spot => IsInView(spot, design))
            .ThenByDescending(spot => design.Layers[0].Count(tile => Math.Abs(tile.X - spot.X) <= Reach && Math.Abs(tile.Y - spot.Y) <= Reach))];
    }

    /// <summary>Tiles of upper layers are drawn further to the left and up, over what lies there.</summary>
    private static bool IsInView(TileSpot spot, LevelDesign design) =>
        !design.Layers.Skip(1).Any(layer => layer.Any(tile => tile.Overlaps(spot with { X = spot.X + 1 }) || tile.Overlaps(spot with { Y = spot.Y + 1 })));

    /// <summary>The places beneath tiles, by how many moves it usually takes until they lie open.</summary>
    private static List<TileSpot> FindCovered(LevelDesign design, int number)
    {
        var moves = design.Layers[0].ToDictionary(spot => spot, _ => 0);
        for (int game = 0; game < TrialGames; game++)
        {
            using var host = SilentServices.CreateHost(game);
            var level = new Level(Level.MAP_GROUP, number, design.ToJson(BoosterName.None, false));
            level.Initialize();
            var player = new SimplePlayer(level, new Random(game));
            while (level.remainingTiles.Count > 0 && player.PlayMove())
            {
                foreach (FloorTile place in level.allFloorTiles)
                    moves[new(place.x, place.y)] += place.isFullyVisible ? 0 : 1;
            }
        }
        return [.. design.Layers[0].OrderBy(spot => moves[spot])];
    }
}

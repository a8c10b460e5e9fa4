using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.TapLevels;

/// <summary>Chooses the level for every place in the game: right difficulty, right size, and a figure not seen lately.</summary>
internal sealed class Designer(IReadOnlyList<Figure> figures, int seed)
{
    /// <summary>The first lesson looks for tiles with this icon.</summary>
    public const int LessonIcon = 1;

    private const int FiguresPerLevel = 10;
    private const int DraftsPerFigure = 3;
    private const int Deals = 15;
    private const int MinIcons = 4;

    private readonly Dictionary<Figure, int> lastUses = figures.ToDictionary(figure => figure, _ => 0);
    private readonly HashSet<string> shapes = [];

    /// <summary>
    /// The first lesson points at three equal tiles and accepts no others, so these lie open and have a fixed icon.
    /// </summary>
    public Draft DesignFirstLevel()
    {
        var figure = figures.Single(figure => figure.Name == "Bar");
        var middle = figure.Spots.Single(spot => spot is { AcrossFromMiddle: 0, UpFromMiddle: 0 });
        List<Spot> top = [.. new[] { -2, 0, 2 }.Select(shift => new Spot(middle.X + shift, middle.Y + 1))];
        return new(figure, "lesson", [[.. figure.Spots], top], MinIcons)
        {
            FixedIcons = top.ToDictionary(spot => (1, spot), _ => LessonIcon),
        };
    }

    public Draft Design(int levelNumber, Chapter chapter, int position)
    {
        Random random = new((seed * 1_000_003) + levelNumber);
        var wish = Wish.For(levelNumber, chapter, position, random);
        var best = figures.Where(figure => Suits(figure, wish))
            .OrderBy(figure => lastUses[figure]).ThenBy(_ => random.Next()).Take(FiguresPerLevel)
            .SelectMany(figure => Enumerable.Repeat(figure, DraftsPerFigure))
            .Select(figure => (figure, random: new Random(random.Next()))).ToArray()
            .AsParallel().AsOrdered().Select(choice => Draw(choice.figure, wish, choice.random))
            .OfType<Rated>().ToArray()
            .Where(rated => !shapes.Contains(rated.Draft.Shape))
            .MinBy(rated => rated.Cost) ?? throw new InvalidOperationException($"No draft for level {levelNumber}");

        shapes.Add(best.Draft.Shape);
        lastUses[best.Draft.Figure] = levelNumber;
        return best.Draft;
    }

    /// <summary>The figure leaves room for further storeys without becoming a tower.</summary>
    private static bool Suits(Figure figure, Wish wish) =>
        figure.Spots.Count > wish.Tiles * 0.3 && figure.Spots.Count < wish.Tiles * 0.8;

    private Rated? Draw(Figure figure, Wish wish, Random random)
    {
        if (new Architect(figures, random).TryDraw(figure, wish.Tiles, wish.Storeys, wish.Icons) is not { } draft)
            return null;

        // More icons make a level harder, so the right number can be found by halving.
        var (low, high) = (MinIcons, Math.Max(MinIcons, Math.Min(wish.Icons, draft.TilesCount / 3)));
        Rated? best = null;
        while (low <= high)
        {
            var icons = (low + high) / 2;
            var tried = draft with { IconsCount = icons };
            var loss = Measure.LossRate(tried.ToJson(), Deals);
            var cost = (2 * Math.Abs(loss - wish.Loss))
                + (0.5 * Math.Abs(draft.TilesCount - wish.Tiles) / wish.Tiles)
                + (0.05 * Math.Abs(draft.Storeys.Count - wish.Storeys));
            if (loss < 1 && (best == null || cost < best.Cost))
                best = new(tried, cost);
            if (loss < wish.Loss)
                low = icons + 1;
            else
                high = icons - 1;
        }

        return best;
    }

    private sealed record Rated(Draft Draft, double Cost);
}

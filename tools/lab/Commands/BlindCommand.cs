/*
 * Plays games for two with fixed or random key patterns that ignore the screen, and reports
 * patterns that win too often and matches that never end. For each game Judge finds the keys that
 * matter, builds patterns from them and lets Try play every pattern against Medium and Hard. Match
 * runs a single match in its own world and gives back its End, which Try adds up into a Result.
 * With --difficulty, ShowBeginners prints scores of three patterns instead and judges nothing.
 */
using System.Globalization;
using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>Does somebody who never looks at the screen win? Then those who look have no game.</summary>
internal sealed class BlindCommand : ICommand
{
    private const double TooLong = 240, Look = 30;
    private const float Slowness = 3;

    /// <summary>Seconds without a point after which a match stands still, and in which one falls when somebody plays again.</summary>
    private const double Still = 60, Resumes = 45;

    /// <summary>Matches on medium that tell whether a pattern is worth more of them.</summary>
    private const int FirstMatches = 4;

    /// <summary>Matches that tell a pattern that wins from one that was lucky.</summary>
    private const int SureMatches = 60;

    public string Name => "blind";
    public string Usage => "blind [PART OF AN ID] [--seeds 12 --threads 3 --rhythm 0.37,0.8 --all --difficulty easy|medium|hard|online]";
    public string Summary =>
        "taps real keys blindly against the bot: which patterns win more than half against Medium or 35 % against Hard, and where nothing ever ends;"
        + " with --difficulty what a beginner scores in the first half minute";

    public int Run(Arguments arguments)
    {
        string part = arguments.Plain(0) ?? "";
        int seeds = arguments.Number("seeds", 12);
        // Invariant culture, since the comma separates the rhythms and the point belongs to the
        // number: "0.37,0.8" gives two.
        double[] rhythms = [.. arguments.Text("rhythm", "").Split(',', StringSplitOptions.RemoveEmptyEntries).Select(word => double.Parse(word, CultureInfo.InvariantCulture))];
        var games = Playables.All.Where(game => game.Modes.Contains(PlayMode.Two) && game.Id.Contains(part, StringComparison.OrdinalIgnoreCase)).ToArray();
        if (games.Length == 0) throw new ArgumentException($"There is no game for two with '{part}' in its id.");

        var options = new ParallelOptions { MaxDegreeOfParallelism = arguments.Number("threads", 3) };
        bool isFine = true;
        using var faults = new FaultCount();
        // Showing beginners leaves isFine alone, so in that mode only counted errors can make the
        // exit code 1.
        foreach (IPlayable game in games)
            if (arguments.Has("difficulty")) ShowBeginners(game, arguments.Choice("difficulty", BotLevel.Easy), seeds, options);
            else isFine &= Judge(game, rhythms, seeds, options, showsAll: arguments.Has("all"));
        return isFine && faults.Errors == 0 ? 0 : 1;
    }

    /// <summary>Tries all patterns on a game. False if one of them is worth more than looking.</summary>
    private static bool Judge(IPlayable game, double[] rhythms, int seeds, ParallelOptions options, bool showsAll)
    {
        BlindPattern[] patterns = [.. BlindPattern.For(FindKeys(game), rhythms)];
        var results = new Result[patterns.Length];
        // Patterns run side by side, the matches of one pattern one after another. Each writes
        // only its own slot.
        Parallel.For(0, patterns.Length, options, i => results[i] = Try(game, patterns[i], seeds));
        // The patterns that do best against Hard come first, and Medium decides between equals.
        foreach (Result result in results.OrderByDescending(r => r.Hard).ThenByDescending(r => r.Medium))
            if (showsAll || result.IsFault) Console.WriteLine($"{game.Id}: {result}");
        bool isFine = !results.Any(result => result.IsFault);
        if (isFine) Console.WriteLine($"{game.Id}: fine, {patterns.Length} patterns");
        return isFine;
    }

    private static void ShowBeginners(IPlayable game, BotLevel level, int seeds, ParallelOptions options)
    {
        foreach (BlindPattern pattern in new[] { BlindPattern.Random, BlindPattern.Wander, BlindPattern.Beginner })
        {
            var ends = new End[seeds];
            Parallel.For(0, seeds, options, i => ends[i] = Match(game, level, pattern, i + 1));
            // Points are those after the first 30 seconds, but the share of wins is taken from the
            // whole match.
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{game.Id}: {pattern.Name} has {ends.Average(e => e.Red):0.0} : {ends.Average(e => e.Blue):0.0} after {Look} s, "
                + $"something in {100 * ends.Count(e => e.Red > 0) / seeds} %, and wins {100 * ends.Count(e => e.Winner == Seat.Red) / seeds} %"));
        }
    }

    /// <summary>
    /// Plays in stages to save time: four matches on Medium, then the rest and Hard only for a
    /// pattern that won at least one of them.
    /// </summary>
    private static Result Try(IPlayable game, BlindPattern pattern, int seeds)
    {
        (int wins, int endless) = Play(BotLevel.Medium, 1, FirstMatches);
        // The zero for Hard means here that Hard was not tried. Matches without an end still
        // count.
        if (wins == 0) return new(pattern.Name, 0, 0, endless);
        (int more, int moreEndless) = Play(BotLevel.Medium, FirstMatches + 1, seeds);
        (int hard, int hardEndless) = Play(BotLevel.Hard, 1, seeds);
        // The first matches had seeds 1 to 4 and the rest go on from 5, so none is counted twice.
        // Whole per cent, rounded down: 7 wins of 12 give 58.
        var result = new Result(pattern.Name, 100 * (wins + more) / seeds, 100 * hard / seeds, endless + moreEndless + hardEndless);
        // A suspicious result from few matches is thrown away and played again with 60. The second
        // call has seeds equal to SureMatches, so it cannot call itself once more.
        return result.WinsTooOften && seeds < SureMatches ? Try(game, pattern, SureMatches) : result;

        (int Wins, int Endless) Play(BotLevel level, int from, int to)
        {
            (int won, int open) = (0, 0);
            for (int seed = from; seed <= to; seed++)
            {
                End end = Match(game, level, pattern, seed);
                if (end.Winner == Seat.Red) won++;
                if (!end.HasEnded) open++;
            }
            return (won, open);
        }
    }

    /// <summary>
    /// Waits for the match to begin, then acts and steps frame by frame until it is over or 240
    /// seconds have passed. World and hands get the same seed.
    /// </summary>
    private static End Match(IPlayable game, BotLevel level, BlindPattern pattern, int seed)
    {
        var world = new World(seed);
        IMatch match = game.Start(world, PlayMode.Bot, level);
        // The beginner is the one pattern that also gets a player seated at Red, slowed by
        // Slowness.
        if (pattern == BlindPattern.Beginner) match.Seat(Seat.Red, seed, Slowness);
        HeadlessHost.Run(world, () => match.HasBegun || match.IsOver, TooLong);
        // Times below count from here, so a long introduction takes nothing from the match.
        double began = world.Clock.UnscaledTime;
        var hands = new BlindHands(world, pattern, seed);
        (int Red, int Blue) points = default, early = default;
        double lastPoint = 0;
        for (double now = 0; !match.IsOver && now < TooLong; now = world.Clock.UnscaledTime - began)
        {
            hands.Act(now);
            world.Step();
            // Notes when the score last changed, which tells a match that stands still from one
            // where points still fall.
            if (Points(match) != points) (points, lastPoint) = (Points(match), now);
            // Follows the score for 30 seconds and then keeps the last value from that time.
            if (now < Look) early = points;
        }
        // Where people move in turns, whoever does nothing is waited for.
        bool hasEnded = match.IsOver || match.HasTurns || (pattern.IsAbsent && lastPoint < TooLong - Still && GoesOn());
        var end = new End(match.Winner, hasEnded, early.Red, early.Blue);
        world.Close();
        return end;

        // A match that waits is no stalemate: it goes on as soon as somebody plays.
        bool GoesOn()
        {
            // The blind hands let go first, so that no key they hold disturbs the player who now
            // sits down.
            hands.LetGo();
            match.Seat(Seat.Red, seed);
            return HeadlessHost.Run(world, () => match.IsOver || Points(match) != points, Resumes);
        }
    }

    private static (int Red, int Blue) Points(IMatch match) => (match.PointsOf(Seat.Red), match.PointsOf(Seat.Blue));

    /// <summary>The keys that do something in the first seconds of a match.</summary>
    private static SortedSet<Key> FindKeys(IPlayable game)
    {
        // Watches a match in which nobody presses anything and gathers the keys from the controls
        // on Red's side. It looks again every frame, since controls may appear later. The set is
        // sorted, so the patterns built from it do not depend on the order of finding.
        var keys = new SortedSet<Key>();
        var world = new World(1);
        IMatch match = game.Start(world, PlayMode.Bot, BotLevel.Medium);
        HeadlessHost.Run(world, () => match.HasBegun || match.IsOver, TooLong);
        for (double end = world.Clock.UnscaledTime + Look; !match.IsOver && world.Clock.UnscaledTime < end; world.Step())
            foreach (SeatControl control in world.FindAll<SeatControl>())
            {
                if (control.Seat != Seat.Red) continue;
                // A stick gives only the ways, a button only its own key, and any other kind both.
                if (control.Kind != ControlKind.Button) keys.UnionWith(BlindPattern.Ways);
                if (control.Kind == ControlKind.Stick) continue;
                // Sideways is tested before up and down, so a way with both parts gives A or D. A
                // button without a way gives the space bar.
                keys.Add(control.Way switch { { X: < 0 } => Key.A, { X: > 0 } => Key.D, { Y: < 0 } => Key.S, { Y: > 0 } => Key.W, _ => Key.Space });
            }
        world.Close();
        return keys;
    }

    /// <param name="HasEnded">It did not run for ever.</param>
    /// <param name="Red">Points after the first seconds.</param>
    private readonly record struct End(Seat Winner, bool HasEnded, int Red, int Blue);

    /// <param name="Medium">Per cent of the matches that the pattern won.</param>
    /// <param name="Endless">Matches that still ran after four minutes.</param>
    private readonly record struct Result(string Pattern, int Medium, int Hard, int Endless)
    {
        /// <summary>
        /// Exactly 50 and 35 per cent are still allowed.
        /// </summary>
        public bool WinsTooOften => Medium > 50 || Hard > 35;
        public bool IsFault => WinsTooOften || Endless > 0;
        public override string ToString() => $"{Pattern} wins {Medium} % against Medium, {Hard} % against Hard{(Endless > 0 ? $"; {Endless} without an end" : "")}";
    }
}

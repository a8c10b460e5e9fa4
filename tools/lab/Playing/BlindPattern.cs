using Doravix.Engine;

namespace Doravix.Lab.Playing;

/// <summary>What somebody does who never looks at the screen.</summary>
/// <param name="Taps">Keys that are pressed for a moment in turn.</param>
/// <param name="Rhythm">Seconds from one tap to the next.</param>
/// <param name="Held">A key that is held all the time.</param>
internal sealed record BlindPattern(string Name, Key[] Taps, double Rhythm = 0, Key? Held = null)
{
    private const Key Action = Key.Space, Up = Key.W, Left = Key.A, Down = Key.S, Right = Key.D;

    /// <summary>Spread so that none is a multiple of another: whoever falls into step with a game does so at one of them.</summary>
    private static readonly double[] usual = [.17, .23, .31, .43, .59, .8, 1.1];

    public static readonly BlindPattern Nothing = new("nothing", []);

    /// <summary>Short presses of anything.</summary>
    public static readonly BlindPattern Random = new("random", []);

    /// <summary>Any direction for a second or so, with presses in between.</summary>
    public static readonly BlindPattern Wander = new("wander", []);

    /// <summary>Not blind, but new to the game: the game's person, at a third of its pace.</summary>
    public static readonly BlindPattern Beginner = new("beginner", []);

    public static readonly Key[] Ways = [Up, Left, Down, Right];

    /// <summary>Nobody there, or a thing that fell on the keyboard. A game may wait for such a person, but for no other.</summary>
    public bool IsAbsent => this == Nothing || Held == Action && Taps.Length == 0;

    /// <summary>All patterns that a game listens to.</summary>
    /// <param name="keys">Keys that do something there.</param>
    /// <param name="more">Further rhythms to try.</param>
    public static IEnumerable<BlindPattern> For(IReadOnlySet<Key> keys, IEnumerable<double> more)
    {
        double[] rhythms = [.. usual, .. more];
        yield return Nothing;
        yield return Random;
        yield return Wander;
        foreach (Key key in keys)
        {
            yield return new($"hold {key}", [], Held: key);
            foreach (double rhythm in rhythms) yield return Tap(rhythm, key);
        }
        if (keys.Contains(Left) && keys.Contains(Right))
            foreach (double rhythm in rhythms) yield return Tap(rhythm, Left, Right);
        if (keys.Contains(Up) && keys.Contains(Action)) yield return Tap(.3, Action) with { Name = $"hold {Up}, tap {Action}", Held = Up };
    }

    private static BlindPattern Tap(double rhythm, params Key[] keys) => new(FormattableString.Invariant($"tap {string.Join(" and ", keys)} every {rhythm} s"), keys, rhythm);
}

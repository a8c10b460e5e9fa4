
namespace Doravix.Bots;

/// <summary>Who holds a seat: the game's bot at a level, or a simple player that sees what lies before it, but no further.</summary>
public readonly record struct Contestant(Difficulty? Level)
{
    public static readonly Contestant SimplePlayer = new(null);

    public static implicit operator Contestant(Difficulty level) => new(level);
}

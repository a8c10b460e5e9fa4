namespace Doravix.TileLevels;

/// <summary>How a simple player fares in a level, on average.</summary>
/// <param name="Looks">The difficulty: how many free tiles the player has to look at from start to end.</param>
internal readonly record struct Measurement(double WinRate, double Reshuffles, double Looks)
{
    public const double MIN_WIN_RATE = 0.9;
    public const double MAX_RESHUFFLES = 2;

    public bool IsFair => WinRate >= MIN_WIN_RATE && Reshuffles <= MAX_RESHUFFLES;
}

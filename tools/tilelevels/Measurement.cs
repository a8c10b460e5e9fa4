namespace Doravix.TileLevels;

/// <summary>How a simple player fares in a level, on average.</summary>
/// <param name="Looks">The difficulty: how many free tiles the player has to look at from start to end.</param>
internal readonly record struct Measurement(double WinRate, double Reshuffles, double Looks)
{
    private const double MinWinRate = 0.9;
    private const double MaxReshuffles = 2;

    /// <summary>Who is still learning should not lose by bad luck.</summary>
    private const double MinWinRateOfBeginners = 0.97;
    private const int LastLevelOfBeginners = 30;

    /// <summary>Whether the level may have this number on the map.</summary>
    public bool IsFairFor(int number) =>
        WinRate >= (number <= LastLevelOfBeginners ? MinWinRateOfBeginners : MinWinRate) && Reshuffles <= MaxReshuffles;
}

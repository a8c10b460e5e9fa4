using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.TapLevels;

/// <summary>What a level should be like at its place in the game.</summary>
/// <param name="Tiles">About this many tiles.</param>
/// <param name="Storeys">At most this many.</param>
/// <param name="Icons">At most this many.</param>
/// <param name="Loss">Share of games that an ordinary player loses.</param>
internal sealed record Wish(int Tiles, int Storeys, int Icons, double Loss)
{
    /// <summary>Every so many levels comes an easier one.</summary>
    private const int BreatherInterval = 5;

    private const double GentleLoss = 0.02;

    /// <summary>The ramp rises over the whole game and, more steeply, over every chapter. The end of each one can be lost, that of the first too.</summary>
    public static Wish For(int levelNumber, Chapter chapter, int position, Random random)
    {
        var game = (levelNumber - 1) / (Chapter.totalLevelsCount - 1.0);
        var inChapter = (position - 1) / (chapter.levelsCount - 1.0);
        var isBreather = position % BreatherInterval == 1 && position > 1;

        var loss = Mix(Mix(0.02, 0.3, game), Mix(0.12, 0.75, Math.Sqrt(game)), inChapter) * (isBreather ? 0.4 : 1);
        var tiles = Mix(21, 135, Math.Pow(game, 0.6)) * Mix(0.85, 1.1, inChapter) * (isBreather ? 0.7 : 1);
        return new(
            (int)(tiles * Mix(0.85, 1.1, random.NextDouble())),
            3 + (int)(Math.Pow(game, 0.7) * Mix(2, 5.99, random.NextDouble())),
            (int)Mix(7, Level.ICON_NUMBERS_COUNT, Math.Pow(game, 0.4)),
            IsLesson(levelNumber) ? GentleLoss : loss);
    }

    /// <summary>The level introduces something and must not be a challenge itself.</summary>
    public static bool IsLesson(int levelNumber) => levelNumber is 1 or 5 or 9 or 12;

    private static double Mix(double from, double to, double share) => from + ((to - from) * share);
}

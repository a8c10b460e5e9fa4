using System.Numerics;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>The score of a game, and the highscores it has still to beat.</summary>
public sealed class ScoreKeeper
{
    private readonly Vector3 comboEquation;

    /// <summary>The bests at the start of the game, by <see cref="ScoreType"/>.</summary>
    private readonly int[] beginHighscores;

    /// <param name="comboEquation">Bonus for d cleared slots: X d² + Y d + Z.</param>
    /// <param name="today">Best score of the day.</param>
    /// <param name="week">Best score of the week.</param>
    /// <param name="month">Best score of the month.</param>
    /// <param name="allTime">Best score ever.</param>
    public ScoreKeeper(Vector3 comboEquation, int today, int week, int month, int allTime)
    {
        this.comboEquation = comboEquation;
        beginHighscores = [today, week, month, allTime];
        // A period whose best is also that of the next one, or that has none, gives way to the longer one.
        while (target < ScoreType.ALLTIME && (highscore == 0 || highscore == beginHighscores[(int)target + 1])) target++;
    }

    public int score { get; private set; }

    /// <summary>Drops in a row that cleared something.</summary>
    public int streak { get; private set; }

    public ScoreType target { get; private set; } = ScoreType.DAILY;

    /// <summary>What has to be beaten next.</summary>
    public int highscore => target == ScoreType.NEWRECORD ? score : beginHighscores[(int)target];

    /// <summary>Returns whether the target was beaten and has moved on.</summary>
    public bool AddScore(Drop drop)
    {
        streak = drop.cleared.Count == 0 ? 0 : streak + 1;
        float bonus = (comboEquation.X * drop.cleared.Count * drop.cleared.Count)
            + (comboEquation.Y * drop.cleared.Count) + comboEquation.Z;
        int oldHighscore = highscore;
        score += drop.remainingTilesCount + (streak * (int)MathF.Floor(bonus));
        if (target == ScoreType.NEWRECORD || score <= oldHighscore) return false;
        ChangeHighscore();
        return true;
    }

    /// <summary>The longest period whose best at the start of the game is beaten; none when not even today's is.</summary>
    public ScoreType? HasNewRecord()
    {
        int unbeaten = Array.FindIndex(beginHighscores, best => best >= score);
        return unbeaten switch
        {
            < 0 => ScoreType.ALLTIME,
            0 => null,
            _ => (ScoreType)(unbeaten - 1),
        };
    }

    private void ChangeHighscore()
    {
        int next = Array.FindIndex(beginHighscores, best => best >= score);
        target = next < 0 ? ScoreType.NEWRECORD : (ScoreType)Array.LastIndexOf(beginHighscores, beginHighscores[next]);
    }
}

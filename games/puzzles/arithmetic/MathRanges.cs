namespace Harrowmint.Doravix.MathGame;

/// <summary>How large the numbers of a level are.</summary>
/// <param name="Task">Smallest and largest number in sums and products.</param>
/// <param name="Division">Smallest number in divisions, and the first one that is too large.</param>
public readonly record struct MathRanges((int Low, int High) Task, (int Low, int High) Division)
{
    internal int Draw(Random random, bool divides) => divides ? random.Next(Division.Low, Division.High) : random.Next(Task.Low, Task.High + 1);
}

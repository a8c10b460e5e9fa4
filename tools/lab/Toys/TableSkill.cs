namespace Doravix.Lab.Toys;

/// <summary>How well somebody moves a mallet.</summary>
/// <param name="Speed">Units a second that the finger can go.</param>
/// <param name="Delay">Seconds between two looks at the table.</param>
/// <param name="Error">Units by which a stroke misses at most.</param>
internal readonly record struct TableSkill(float Speed, float Delay, float Error);

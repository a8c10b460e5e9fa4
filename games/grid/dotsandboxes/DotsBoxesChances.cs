namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>How attentive the opponent is: the chance of taking a box that lacks one side, and of not drawing the
/// third side of a box.</summary>
public readonly record struct DotsBoxesChances(float FindThreeLiner, float AvoidTwoLiner)
{
    private static readonly DotsBoxesChances weakestOnline = new(0.8f, 0.7f);
    private static readonly DotsBoxesChances strongestOnline = new(1, 1);

    /// <summary>The chances of a level; online they follow the strength, 0 to 1.</summary>
    public static DotsBoxesChances For(Difficulty difficulty, float strength) =>
        difficulty.Choose<DotsBoxesChances>(new(0.8f, 0.7f), new(0.9f, 0.85f), new(0.98f, 0.98f), Online(Math.Clamp(strength, 0, 1)));

    private static DotsBoxesChances Online(float strength) => new(
        float.Lerp(weakestOnline.FindThreeLiner, strongestOnline.FindThreeLiner, strength), float.Lerp(weakestOnline.AvoidTwoLiner, strongestOnline.AvoidTwoLiner, strength));
}

/*
 * Keeps a row of stars of which the first so many are lit. Reset lights three and has to come
 * before ShineCo, which counts on from those three without looking at what is lit. A tap only
 * raises Tapped; whoever listens runs ShineCo.
 */
using Doravix.Engine;

namespace Harrowmint.Shared.Popups;

/// <summary>Five stars to tap, of which some shine.</summary>
public sealed class RatingStars : Component
{
    private const int ShownAtFirst = 3;
    private const float PulseScale = 1.5f;

    /// <summary>The slots. Each has the full star as a child, "Star1_Full" and so on.</summary>
    public required IReadOnlyList<GameObject> stars { get; init; }
    public required Curve starAppearAnimationCurve { get; init; }

    // Seconds.
    public float starAppearDuration { get; init; } = .26f;
    public float starDisappearDuration { get; init; } = .2f;

    /// <summary>A star was tapped, counted from 1.</summary>
    public event Action<int>? Tapped;

    public void Reset()
    {
        for (int number = 1; number <= stars.Count; number++)
            if (number <= ShownAtFirst) ShowStar(number);
            else HideStar(number);
    }

    /// <summary>Lets so many stars shine, one after the other.</summary>
    /// <param name="delay">Seconds between two stars.</param>
    public System.Collections.IEnumerator ShineCo(int number, float delay)
    {
        if (number < 1 || number > stars.Count) throw new ArgumentOutOfRangeException(nameof(number), "Invalid star number: " + number);
        // For 1, star 3 and then 2 go out, each followed by the delay; from 3 upwards nothing goes
        // out.
        for (int i = ShownAtFirst; i > number; i--)
        {
            HideStar(i);
            yield return Wait.Seconds(delay);
        }
        // For 5, star 4 appears, the delay passes, and 5 ends the loop without another.
        for (int i = ShownAtFirst + 1; i <= number; i++)
        {
            ShowStar(i);
            if (i < number) yield return Wait.Seconds(delay);
        }
        // For 3 neither loop does anything, so this pulse is the only answer to the tap.
        if (number <= ShownAtFirst) VelmaroTween.Scala(GetFullStar(number), PulseScale, starAppearDuration).SetCurvaAnimazione(CurvaAnimazione.Pulse());
    }

    protected override void Created()
    {
        for (int i = 0; i < stars.Count; i++)
        {
            // Each listener needs its own copy; a captured i would be stars.Count by the time of a
            // tap.
            int number = i + 1;
            stars[i].Need<Bottone>().callback.onTap.AddRuntimeListener(() => Tapped?.Invoke(number));
        }
    }

    private GameObject GetFullStar(int number) => stars[number - 1].Find($"Star{number}_Full")!;

    private void ShowStar(int number) => Turn(number, 1, starAppearDuration, starAppearAnimationCurve);
    private void HideStar(int number) => Turn(number, 0, starDisappearDuration, CurvaAnimazione.BackOut());

    /// <summary>
    /// The size serves as scale and as alpha, so 0 both shrinks and hides.
    /// </summary>
    private void Turn(int number, float size, float seconds, Curve growth)
    {
        GameObject star = GetFullStar(number);
        VelmaroTween.Scala(star, size, seconds).SetCurvaAnimazione(growth);
        VelmaroTween.Alpha(star, size, seconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }
}

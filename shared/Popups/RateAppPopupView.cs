using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Osmerith;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Popups;

/// <summary>
/// Asks for a rating in stars. Three shine at first; the tapped one decides. Up to three mean that somebody is not happy, four only close the
/// popup, and five lead to the store and to a session without advertising.
/// </summary>
public sealed class RateAppPopupView : OsmerithPopupView
{
    private const int ShownAtFirst = 3;
    private const float PulseScale = 1.5f;
    private bool pressed;

    /// <summary>The slots of the stars. Each has the full star as a child, "Star1_Full" and so on.</summary>
    public required IReadOnlyList<GameObject> stars { get; init; }
    public required Curve starAppearAnimationCurve { get; init; }

    // Seconds.
    public float starAppearDuration { get; init; } = .26f;
    public float starDisappearDuration { get; init; } = .2f;

    /// <summary>Between two stars.</summary>
    public float starDelay { get; init; } = .25f;

    /// <summary>From the last star to the end.</summary>
    public float closeDelay { get; init; } = .8f;

    public override void Open()
    {
        Reset();
        base.Open();
        AdsManager.instance.disableBannersAndInterstitials = false;
    }

    /// <param name="number">From 1 to 5. Only the first tap counts.</param>
    public void StarPressed(int number)
    {
        if (pressed) return;
        pressed = true;
        Run(StarPressedCo(number));
    }

    public void YesPressed()
    {
        RateApp.instance.rated = true;
        RateApp.instance.Save();
        SessionTracking.instance?.ActivateNoAdsInSession();
        Close();
        ApplicationUtil.RequestStoreReview();
    }

    public void DislikePressed()
    {
        RateApp.instance.disliked = true;
        RateApp.instance.Save();
        Close();
    }

    public void LaterPressed() => Close();

    private void Reset()
    {
        pressed = false;
        for (int number = 1; number <= stars.Count; number++)
            if (number <= ShownAtFirst) ShowStar(number);
            else HideStar(number);
    }

    private IEnumerator StarPressedCo(int number)
    {
        if (number < 1 || number > stars.Count) throw new ArgumentOutOfRangeException(nameof(number), "Invalid star number: " + number);
        for (int i = ShownAtFirst; i > number; i--)
        {
            HideStar(i);
            yield return Wait.Seconds(starDelay);
        }
        for (int i = ShownAtFirst + 1; i <= number; i++)
        {
            ShowStar(i);
            if (i < number) yield return Wait.Seconds(starDelay);
        }
        if (number <= ShownAtFirst) PulseStar(number);
        yield return Wait.Seconds(closeDelay);
        // Somebody may have chosen to answer later meanwhile.
        if (!isOpen) yield break;
        if (number <= ShownAtFirst) DislikePressed();
        else if (number == stars.Count) YesPressed();
        else Close();
    }

    private GameObject GetFullStar(int number) => stars[number - 1].Find($"Star{number}_Full")!;

    private void ShowStar(int number)
    {
        GameObject star = GetFullStar(number);
        VelmaroTween.Scala(star, 1, starAppearDuration).SetCurvaAnimazione(starAppearAnimationCurve);
        VelmaroTween.Alpha(star, 1, starAppearDuration).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    private void HideStar(int number)
    {
        GameObject star = GetFullStar(number);
        VelmaroTween.Scala(star, 0, starDisappearDuration).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        VelmaroTween.Alpha(star, 0, starDisappearDuration).SetCurvaAnimazione(CurvaAnimazione.BackOut());
    }

    private void PulseStar(int number) => VelmaroTween.Scala(GetFullStar(number), PulseScale, starAppearDuration).SetCurvaAnimazione(CurvaAnimazione.Pulse());
}

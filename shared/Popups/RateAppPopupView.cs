using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Osmerith;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Popups;

/// <summary>
/// Asks for a rating in stars. Three shine at first; the tapped one decides. Up to three mean that somebody is not happy, four only close the
/// popup, and five lead to the store and to a session without advertising.
/// </summary>
public sealed class RateAppPopupView : OsmerithPopupView
{
    private const int MostForDislike = 3, Best = 5;
    private bool pressed;

    public required RatingStars Stars { get; init; }

    /// <summary>Seconds between two stars.</summary>
    public float starDelay { get; init; } = .25f;

    /// <summary>Seconds from the last star to the end.</summary>
    public float closeDelay { get; init; } = .8f;

    public override void Open()
    {
        pressed = false;
        Stars.Reset();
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
        RateApp.instance.Praise();
        Close();
        ApplicationUtil.RequestStoreReview();
    }

    public void DislikePressed()
    {
        RateApp.instance.Dislike();
        Close();
    }

    public void LaterPressed() => Close();

    private IEnumerator StarPressedCo(int number)
    {
        yield return Stars.ShineCo(number, starDelay);
        yield return Wait.Seconds(closeDelay);
        // Somebody may have chosen to answer later meanwhile.
        if (!isOpen) yield break;
        if (number <= MostForDislike) DislikePressed();
        else if (number == Best) YesPressed();
        else Close();
    }
}

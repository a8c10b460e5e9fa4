using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Popups;
using Harrowmint.Shared.Trackings;

namespace Harrowmint.Doravix.Menus;

/// <summary>Asks happy winners for stars. Up to two of them mean that somebody does not like the program, and five lead to where it can be praised.</summary>
public sealed class MenuRateAppV4 : MenuRateAppBase
{
    private const int MostForDislike = 2, Best = 5;
    private bool pressed;

    public required RatingStars Stars { get; init; }

    /// <summary>Seconds that the answer stays.</summary>
    public float closeDelay { get; init; } = .8f;

    /// <summary>Seconds between two stars.</summary>
    public float starDelay { get; init; } = .25f;

    public static MenuRateAppV4 Build(UiBox pages)
    {
        GameObject page = pages.GameObject.Child("Rating", active: false);
        page.Add(new CanvasGroup());
        MenuRateAppV4 menu = null!;
        RatingStars stars = RatingTemplate.Build(PopupsTemplate.AddShade(page), () => menu.Chiudi());
        stars.Tapped += number => menu.StarPressed(number);
        return page.Add(menu = new MenuRateAppV4 { Stars = stars, coversAll = false });
    }

    public override void Entra(Action? callback = null)
    {
        pressed = false;
        base.Entra(callback);
        Stars.Reset();
    }

    /// <summary>Only the first answer counts.</summary>
    public void StarPressed(int number)
    {
        if (pressed) return;
        pressed = true;
        SharedTracking.instance.TrackRating(number);
        Run(AnswerCo(number));
    }

    /// <summary>Somebody would rather not say.</summary>
    public override void Chiudi()
    {
        if (pressed) return;
        pressed = true;
        SharedTracking.instance.TrackRating(0);
        Esci();
    }

    private IEnumerator AnswerCo(int number)
    {
        yield return Stars.ShineCo(number, starDelay);
        yield return Wait.Seconds(closeDelay);
        if (number <= MostForDislike) DislikePressed();
        else if (number == Best) YesPressed();
        else LaterPressed();
    }
}

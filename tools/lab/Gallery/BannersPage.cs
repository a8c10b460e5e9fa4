/*
 * Shows the house's banners one at a time over a sand ground, in an endless coroutine that Build
 * starts once ThreadUtil is initialized. The card names serve as the banners' units: a first pass
 * creates a banner for each, then the loop shows one for a second and hides it before the next.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Utils;

namespace Doravix.Lab.Gallery;

/// <summary>The house's banners at the lower edge, one after the other.</summary>
internal sealed class BannersPage : IGalleryPage
{
    private const float Seconds = 1;

    public string Name => "banners";

    public void Build(World world)
    {
        ThreadUtil.Initialize();
        Canvas.Create("ground").Child("ground", new UiBox()).Span().GameObject.Add(new Image { Color = Palette.Sand });
        ThreadUtil.StartCoroutine(ShowCo(new HouseAds()));
    }

    private static IEnumerator ShowCo(HouseAds house)
    {
        string[] units = [.. HouseCards.All.Select(card => card.Name)];
        foreach (string unit in units) house.CreateBanner(unit, Palette.Coal);
        for (int i = 0; ; i++)
        {
            house.ShowBanner(units[i % units.Length]);
            yield return Wait.Seconds(Seconds);
            house.HideBanner(units[i % units.Length]);
        }
    }
}

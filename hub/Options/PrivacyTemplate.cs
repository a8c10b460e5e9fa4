using Doravix.Engine;
using Harrowmint.Doravix.Loader;
using Harrowmint.Shared.Ads.AdMob;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out what people can decide about advertising, with the ways to the terms and the privacy policy.</summary>
internal static class PrivacyTemplate
{
    /// <summary>Returns the program's own switch and the button of the consent service.</summary>
    public static (GameObject TargetedAds, GameObject ConsentForm) Build(UiBox column, UiBox box)
    {
        UiBox panel = MenuKit.Panel(column, box, Palette.Cream);
        UiBox own = panel.Child("own", new UiBox()).Span();
        MenuKit.Text(own, MenuKit.At(60, 36, 680, 72), MenuKit.Word("start.cardssuit"), 40, TextAlign.Left, bold: true);
        Toggle toggle = Widgets.Toggle(own, MenuKit.At(780, 38, 140, 68));
        toggle.GameObject.Add(new TargetedAdsButton { Toggle = toggle });
        toggle.Changed += static on => (on ? Sounds.ToggleOn : Sounds.ToggleOff).Play();
        UiBox service = panel.Child("service", new UiBox()).Span();
        UiButtons.Crea(service, MenuKit.At(190, 20, 600, 104), Palette.Slate, MenuKit.Caption("start.privacychoices"),
            onTap: static () => UMPManager.instance.ChangePrivacyOptions());
        MenuKit.Link(column, MenuKit.At(90, 1650, 430, 70), $"{MenuKit.Word("start.termsofuse")} ›", static () => DoravixLoaderView.instance.OpenMenuWebViewTerms());
        MenuKit.Link(column, MenuKit.At(560, 1650, 430, 70), $"{MenuKit.Word("start.privacy")} ›", static () => DoravixLoaderView.instance.OpenMenuWebViewPrivacyPolicy());
        return (own.GameObject, service.GameObject);
    }
}

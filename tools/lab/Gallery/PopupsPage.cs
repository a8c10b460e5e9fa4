/*
 * Opens the rating popup and then a toast as soon as the page is built, over a canvas whose two
 * buttons repeat them. Build initializes ThreadUtil and registers Ratings as the RateApp before it
 * creates the popup manager and opens anything.
 */
using Doravix.Engine;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Popups;
using Harrowmint.Shared.Utils;
using Harrowmint.Shared.Views;

namespace Doravix.Lab.Gallery;

/// <summary>The question for a rating, with a message over it. Behind them wait buttons that open them again.</summary>
internal sealed class PopupsPage : IGalleryPage
{
    public string Name => "popups";

    public void Build(World world)
    {
        ThreadUtil.Initialize();
        Container.instance.RegisterSingleton<RateApp, Ratings>();
        Canvas canvas = Canvas.Create("popups page");
        canvas.Child("ground", new UiBox()).Span().GameObject.Add(new Image { Color = Palette.Meadow });
        PopupManager popups = PopupsTemplate.Create();
        // A tap queues the popup, whereas Build's own call further down opens it directly.
        UiButtons.Crea(canvas, new() { Offset = new(0, 100), Size = new(500, 130) }, Palette.Green, "RATE", onTap: () => popups.QueuePopup<RateAppPopupView>());
        UiButtons.Crea(canvas, new() { Offset = new(0, -100), Size = new(500, 130) }, Palette.Orange, "TOAST", onTap: Toast);
        popups.OpenPopup<RateAppPopupView>();
        Toast();
    }

    private static void Toast() => ToastPopupView.ShowToast("Your game is saved. See you soon!");

    private sealed class Ratings : RateApp
    {
        /// <summary>
        /// Build and the RATE button request the popup without asking this method first.
        /// </summary>
        public override bool ShouldAskNow() => false;
    }
}

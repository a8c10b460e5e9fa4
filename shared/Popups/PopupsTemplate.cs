using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Shared.Popups;

/// <summary>Builds the popups that every part of the program may use, and their manager.</summary>
public static class PopupsTemplate
{
    private const int Order = 400;
    private const float SecondsToSee = .7f;

    /// <summary>They speak the present language; after a change of it, they are made anew.</summary>
    public static PopupManager Create()
    {
        PopupManager.instance?.GameObject.Destroy();
        Canvas canvas = new GameObject("Popups").Add(new Canvas { Order = Order, Spreads = true });
        canvas.GameObject.Scene = "";
        PopupManager manager = canvas.GameObject.Add(new PopupManager());
        Templates.Create("RateApp", BuildRateApp, canvas.GameObject, active: false);
        Templates.Create("Toast", BuildToast, canvas.GameObject, active: false);
        manager.Initialize();
        return manager;
    }

    /// <summary>Darkens the screen behind a popup and keeps presses from it. Returns the sheet for the popup's looks, which pops up.</summary>
    public static UiBox AddShade(GameObject popup)
    {
        UiBox shade = popup.Add(new UiBox { Blocks = true }).Span();
        popup.Add(new Image { Color = ((Color)Palette.Ink).WithAlpha(.6f) });
        popup.Add(Transitions.Fade(.2f));
        UiBox fit = shade.Child("Wrapper", new() { Size = Vector2.Zero });
        fit.GameObject.Add<KeepWhole>();
        UiBox sheet = fit.Child("sheet", new() { Size = Vector2.Zero });
        sheet.GameObject.Add(Transitions.Snap(onEnable: true));
        return sheet;
    }

    /// <summary>Shows a popup in the middle of a game. Its buttons take no press in the first moment: a quick one was still meant for the game.</summary>
    public static void OpenInGame(Transizione popup)
    {
        popup.Appari();
        List<Bottone> buttons = popup.GameObject.AllInChildren<Bottone>();
        buttons.ForEach(static button => button.DisattivaInterazione());
        VelmaroTween.DelayedCall(popup.GameObject, () => buttons.ForEach(static button => button.AttivaInterazione()), SecondsToSee);
    }

    private static void BuildRateApp(GameObject popup)
    {
        RateAppPopupView view = null!;
        RatingStars stars = RatingTemplate.Build(AddShade(popup), () => view.LaterPressed());
        stars.Tapped += number => view.StarPressed(number);
        popup.Add(view = new RateAppPopupView { Stars = stars });
    }

    private static void BuildToast(GameObject popup)
    {
        popup.Add(new UiBox { Anchor = new(.5f, 1), Offset = new(0, -190), Size = new(900, 170) });
        popup.Add(Transitions.Slide(new(0, 400, 0)));
        UiBox card = Widgets.Panel(popup.Need<UiBox>(), new() { Size = new(900, 170) }, Palette.Cream);
        Label text = card.Child("text", new() { Offset = new(70, 0), Size = new(690, 130) }).GameObject.Add(new Label { Size = 42, Style = TextStyle.Bold, Wraps = true });
        Figure(card, "bee", k => k.Bee(), new(-375, 16), 210);
        popup.Add(new ToastPopupView { text = text });
    }

    internal static void Figure(UiBox parent, string name, Action<ArtKit> draw, Vector2 place, float size)
    {
        GameObject figure = parent.Child(name, new() { Offset = place, Size = new(size) }).GameObject;
        figure.Add(new Image { Picture = Picture.Figure("popup/" + name, draw) });
        // No two of them breathe as one.
        figure.Add(new Breath { Lead = place.X });
    }
}

using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Shared.Popups;

/// <summary>Builds the popups that every part of the program may use, and their manager.</summary>
public static class PopupsTemplate
{
    private const int Order = 400;
    private const float CardWidth = 940, CardHeight = 800, StarSize = 164, ButtonHeight = 124;
    private static readonly Curve overshoot = new(new(0, 0, 3, 3), new(.62f, 1.12f), new(1, 1));

    /// <summary>They speak the present language; after a change of it, they are made anew.</summary>
    public static PopupManager Create()
    {
        PopupManager.instance?.GameObject.Destroy();
        Canvas canvas = Canvas.Create("Popups", order: Order);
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
        popup.Add(Transizioni.Dissolvenza(.2f));
        UiBox fit = shade.Child("Wrapper", new() { Size = Vector2.Zero });
        fit.GameObject.Add<KeepWhole>();
        UiBox sheet = fit.Child("sheet", new() { Size = Vector2.Zero });
        sheet.GameObject.Add(Transizioni.Scatto(onEnable: true));
        return sheet;
    }

    private static void BuildRateApp(GameObject popup)
    {
        UiBox sheet = AddShade(popup);
        Figure(sheet, "red", k => k.Penguin(Palette.Red, Mood.Joy, cheers: true), new(-215, 480), 420);
        Figure(sheet, "blue", k => k.Penguin(Palette.Blue, Mood.Joy, cheers: true), new(215, 480), 420);
        UiBox card = Widgets.Panel(sheet, new() { Size = new(CardWidth, CardHeight) }, Palette.Cream);
        Write(card, "popups.ratetitle", new(0, 280), 118, TextStyle.Title).Color = Palette.Sun;
        Write(card, "popups.rateline", new(0, 150), 46, TextStyle.Bold);
        GameObject[] stars = [.. Enumerable.Range(1, 5).Select(number => AddStar(card, number))];
        var view = new RateAppPopupView { stars = stars, starAppearAnimationCurve = overshoot };
        for (int i = 0; i < stars.Length; i++)
        {
            int number = i + 1;
            stars[i].Need<Bottone>().callback.onTap.Wire(() => view.StarPressed(number));
        }
        Bottoni.Crea(card, new() { Offset = new(0, -275), Size = new(420, ButtonHeight) }, Palette.Slate, new StringaTradotta("popups.later").GetStringaTradotta().ToUpperInvariant(), onTap: view.LaterPressed);
        popup.Add(view);
    }

    private static GameObject AddStar(UiBox card, int number)
    {
        UiBox slot = card.Child($"Star{number}", new() { Offset = new((number - 3) * (StarSize + 8), -45), Size = new(StarSize) });
        slot.GameObject.Add(new Image { Picture = new("popup/star slot", 100, 100, k => k.Fill(Shape.Star(0, 2, 44), Palette.Tan.Shade(.1f).Alpha(.55f)), 12) });
        slot.GameObject.Add(new Bottone { suono = Bottone.Suono.Normale });
        GameObject full = slot.Child($"Star{number}_Full", new() { Size = new(StarSize) }).GameObject;
        full.Add(new Image { Picture = Picture.Figure("popup/star", k => k.Body(Shape.Star(0, 2, 48), Palette.Sun, 6, gloss: .5f)) });
        full.Transform.LocalScale = Vector3.Zero;
        return slot.GameObject;
    }

    private static void BuildToast(GameObject popup)
    {
        popup.Add(new UiBox { Anchor = new(.5f, 1), Offset = new(0, -190), Size = new(900, 170) });
        popup.Add(Transizioni.Scorrimento(new(0, 400, 0)));
        UiBox card = Widgets.Panel(popup.Need<UiBox>(), new() { Size = new(900, 170) }, Palette.Cream);
        Label text = card.Child("text", new() { Offset = new(70, 0), Size = new(690, 130) }).GameObject.Add(new Label { Size = 42, Style = TextStyle.Bold, Wraps = true });
        Figure(card, "bee", k => k.Bee(), new(-375, 16), 210);
        popup.Add(new ToastPopupView { text = text });
    }

    private static Label Write(UiBox parent, string key, Vector2 place, float size, TextStyle style)
    {
        string text = new StringaTradotta(key).GetStringaTradotta();
        return parent.Child("text", new() { Offset = place, Size = new(CardWidth - 100, size * 1.6f) }).GameObject
            .Add(new Label { Text = style == TextStyle.Title ? text.ToUpperInvariant() : text, Size = size, Style = style });
    }

    private static void Figure(UiBox parent, string name, Action<ArtKit> draw, Vector2 place, float size)
    {
        GameObject figure = parent.Child(name, new() { Offset = place, Size = new(size) }).GameObject;
        figure.Add(new Image { Picture = Picture.Figure("popup/" + name, draw) });
        // No two of them breathe as one.
        figure.Add(new Breath { Lead = place.X });
    }
}

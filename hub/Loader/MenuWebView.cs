using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Menus;

/// <summary>A page to read: the terms, or what the program does with people's data. Each is built when somebody wants to see it.</summary>
public sealed class MenuWebView : MenuInterfaccia
{
    private const float Margin = 50, TextSize = 42, Reader = 300;

    public static MenuWebView Create(UiBox pages, string title, string text)
    {
        UiBox page = MenuKit.Page(pages, title, isWide: true);
        WideGround.Add(page, Loader.CoverTemplate.Ground);
        // Long lines are hard to read.
        UiBox column = page.Child("column", new() { AnchorMin = new(.5f, 0), AnchorMax = new(.5f, 1), Size = new(Screen.Width, 0) });
        column.Child("title", new() { Anchor = new(.5f, 1), Offset = new(60, -86), Size = new(820, 110) }).GameObject
            .Add(new Label { Text = title.ToUpperInvariant(), Style = TextStyle.Title, Size = 80, Color = Palette.White });
        UiBox card = column.Child("card", new UiBox()).Span(Margin, Margin, Margin, 190);
        Paper(card);
        ScrollView list = Widgets.List(card, new UiBox { AnchorMin = default, AnchorMax = System.Numerics.Vector2.One, Size = new(-40, -60) });
        UiBox sheet = list.Content.Child("text", new() { AnchorMin = new(0, 1), AnchorMax = System.Numerics.Vector2.One, Pivot = new(.5f, 1), Size = new(-100, 100) });
        Label words = sheet.GameObject.Add(new Label { Text = text, Size = TextSize, Align = TextAlign.Left, Height = 1, Wraps = true });
        UiBox reader = list.Content.Child("reader", new() { Anchor = new(.5f, 0), Offset = new(0, Reader / 2), Size = new(Reader * .8f) });
        reader.GameObject.Add(new Image { Picture = Picture.Figure("page/reader", k => k.Cat(mood: Mood.Happy)) });
        var menu = new MenuWebView();
        page.GameObject.SetActive(true);
        list.Content.Size = new(0, words.TextSize.Y + Margin + Reader);
        page.GameObject.SetActive(false);
        MenuKit.Back(column, menu.Chiudi);
        return page.GameObject.Add(menu);
    }

    public override void Chiudi() => Esci(GameObject.Destroy);

    /// <summary>During a first start there is nobody yet who would hear the back key.</summary>
    protected override void Frame()
    {
        if (controllerMenu is null && World.Input.BackPressed) Chiudi();
    }

    private static void Paper(UiBox card) => card.GameObject.Add(new Image { Picture = Skin.Panel(400, 400, Palette.Cream), Slice = 60 });
}

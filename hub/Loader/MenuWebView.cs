using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Menus;

/// <summary>A page to read: the terms, or what the program does with people's data. Each is built when somebody wants to see it.</summary>
public sealed class MenuWebView(UiBox content, string name) : MenuInterfaccia
{
    private const float Margin = 50;

    /// <param name="name">A page that comes with the program.</param>
    public static MenuWebView Create(UiBox pages, string name)
    {
        UiBox page = MenuKit.Page(pages, name, isWide: true);
        WideGround.Add(page, Loader.CoverTemplate.Ground);
        // Long lines are hard to read.
        UiBox column = page.Child("column", new() { AnchorMin = new(.5f, 0), AnchorMax = new(.5f, 1), Size = new(Screen.Width, 0) });
        column.Child("title", new() { Anchor = new(.5f, 1), Offset = new(60, -86), Size = new(820, 110) }).GameObject
            .Add(new Label { Text = WebViewHelper.PageOf(name)?.Title.ToUpperInvariant() ?? "", Style = TextStyle.Title, Size = 80, Color = Palette.White });
        UiBox card = column.Child("card", new UiBox()).Span(Margin, Margin, Margin, 190);
        card.GameObject.Add(new Image { Picture = Skin.Panel(400, 400, Palette.Cream), Slice = 60 });
        var menu = new MenuWebView(card.Child("content", new UiBox()).Span(20, 30, 20, 20), name);
        MenuKit.Back(column, menu.Chiudi);
        return page.GameObject.Add(menu);
    }

    public override void Entra(Action? callback = null)
    {
        base.Entra(callback);
        // Only what is shown has been laid out and knows its length.
        new WebViewHelper().OpenWebView(content, name);
    }

    public override void Chiudi() => Esci(GameObject.Destroy);

    /// <summary>During a first start there is nobody yet who would hear the back key.</summary>
    protected override void Frame()
    {
        if (controllerMenu is null && World.Input.BackPressed) Chiudi();
    }
}

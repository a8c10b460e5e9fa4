using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Doravix.Lab.Gallery;

/// <summary>A long text to read and to scroll through, as menus show it.</summary>
internal sealed class ReadingPage : IGalleryPage
{
    public string Name => "reading";

    public void Build(World world)
    {
        Canvas canvas = Canvas.Create("reading");
        canvas.Child("ground", new UiBox()).Span().GameObject.Add(new Image { Color = Palette.Lilac });
        UiBox panel = Widgets.Panel(canvas, new() { Size = new Vector2(940, 1100) }, Palette.Cream);
        new WebViewHelper().OpenWebView(panel.Child("content", new UiBox()).Span(20, 20, 20, 20), "privacy");
    }
}

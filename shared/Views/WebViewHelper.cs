using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Views;

/// <summary>Shows a page to read inside a part of the interface, and at its end somebody who has read it. Its links open outside the program.</summary>
public sealed class WebViewHelper
{
    private const float Margin = 50, TextSize = 42, Reader = 240;
    private GameObject? webView;

    /// <param name="url">A page that comes with the program, such as "terms"; any other address is shown as a link to it.</param>
    public void OpenWebView(UiBox contentRect, string url)
    {
        Close();
        Log.Info("WebView opening");
        ScrollView view = Widgets.List(contentRect, new UiBox());
        webView = view.GameObject;
        webView.Name = "WebView";
        webView.Need<UiBox>().Span();
        UiBox paper = view.Content.Child("text",
            new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Pivot = new(.5f, 1), Offset = new(0, -Margin), Size = new(-2 * Margin, 0) });
        string page = PageOf(url)?.Text ?? $"<link={url}>{url}</link>";
        Label text = paper.GameObject.Add(new Label { Wraps = true, Align = TextAlign.Left, Height = 1, Size = TextSize, Text = page });
        paper.GameObject.Add<PageLinks>();
        view.Content.Child("reader", new() { Anchor = new(.5f, 0), Offset = new(0, Margin + Reader / 2), Size = new(Reader) })
            .GameObject.Add(new Image { Picture = Picture.Figure("page/reader", static k => k.Cat(mood: Mood.Happy)) });
        // The narrower the page, the longer.
        paper.Resized += Fit;
        Fit();

        void Fit()
        {
            paper.Size = paper.Size with { Y = text.TextSize.Y };
            view.Content.Size = new(0, text.TextSize.Y + Reader + 3 * Margin);
        }
    }

    public void Close()
    {
        webView?.Destroy();
        webView = null;
    }

    /// <summary>A page that comes with the program, in its language. The first line of the file is the title.</summary>
    public static (string Title, string Text)? PageOf(string name)
    {
        SystemLanguage language = World.Current.Service<SimulaLinguaggio>().lingua;
        string? page = Resources.Text($"pages/{SystemLanguages.CodeOf(language)}/{name}.txt") ?? Resources.Text($"pages/en/{name}.txt");
        return page?.Split('\n', 2) is [var title, var text] ? (title.Trim(), text.Trim()) : null;
    }
}

using Doravix.Engine;
using Harrowmint.Shared.Popups;
using SkiaSharp;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out small questions: somebody who asks, a few words, and under them the answers.</summary>
internal static class PromptTemplate
{
    /// <summary>Of the card, and of its upper part with the words.</summary>
    public const float Width = 900, Words = 350;
    private const float Step = 150, AskerSize = 400;

    /// <summary>Somebody who would be glad of praise.</summary>
    public static readonly Picture Fan = Picture.Figure("opinion/praise", k => k.Penguin(Palette.Red, Mood.Joy, cheers: true));

    public readonly record struct Answer(string Text, SKColor Color, Action Act);

    /// <summary>Adds the page, which is still switched off.</summary>
    public static GameObject Page(UiBox pages, string name)
    {
        GameObject page = pages.GameObject.Child(name, active: false);
        page.Add(new CanvasGroup());
        return page;
    }

    /// <param name="room">Units between the words and the answers, for something else. The card is returned.</param>
    public static UiBox Fill(GameObject page, Picture asker, string title, string line, float room, params ReadOnlySpan<Answer> answers)
    {
        UiBox sheet = PopupsTemplate.AddShade(page);
        float height = Words + room + answers.Length * Step + 40, top = height / 2 - 60;
        MenuKit.Actor(sheet, 0, -top - AskerSize * .42f, AskerSize, asker);
        UiBox card = MenuKit.Panel(sheet, new() { Size = new(Width, height), Offset = new(0, -60) }, Palette.Cream);
        MenuKit.Title(card, MenuKit.At(40, 50, Width - 80, 130), MenuKit.Caption(title), 100, Palette.Sun);
        MenuKit.Text(card, MenuKit.At(70, 186, Width - 140, 130), MenuKit.Word(line), 44, bold: true);
        for (int i = 0; i < answers.Length; i++)
            UiButtons.Crea(card, MenuKit.At(150, Words + room + i * Step, Width - 300, 124), answers[i].Color, MenuKit.Caption(answers[i].Text), onTap: answers[i].Act);
        return card;
    }
}

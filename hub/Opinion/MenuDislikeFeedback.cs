/*
 * Builds one of two prompts, depending on whether the post has an address: a sheet to write on
 * with send and cancel, or a mere thank you with one button. What is typed goes straight into the
 * draft of the IdeaPost, and SendPressed posts from there, not from the field.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lets somebody say what they do not like. Where nobody would receive it, there is nothing to write on, only thanks.</summary>
public sealed class MenuDislikeFeedback : MenuInterfaccia
{
    private const int MostCharacters = 400;
    private const float Sheet = 300;
    private static readonly Picture reader = Picture.Figure("opinion/listener", k => k.Octopus(Palette.Orange, Mood.Happy));
    private static readonly Picture sorry = Picture.Figure("opinion/sorry", k => k.Octopus(Palette.Orange, Mood.Sad));

    public required IdeaPost Post { get; init; }

    public static MenuDislikeFeedback Build(UiBox pages, IdeaPost post)
    {
        GameObject page = PromptTemplate.Page(pages, "Feedback");
        var menu = new MenuDislikeFeedback { Post = post, coversAll = false };
        if (!post.IsPossible)
        {
            PromptTemplate.Fill(page, sorry, "feedback.pity", "feedback.thanks", 0, new PromptTemplate.Answer("common.ok", Palette.Green, menu.ClosePressed));
            return page.Add(menu);
        }
        // The room is the sheet plus a gap of 40: the field covers 350 to 650 on the card, and the
        // first answer begins at 350 + 340 = 690.
        UiBox card = PromptTemplate.Fill(page, reader, "feedback.sorry", "feedback.sorryline", Sheet + 40,
            new("opinion.send", Palette.Green, menu.SendPressed), new("common.cancel", Palette.Slate, menu.ClosePressed));
        InputField field = Widgets.TextArea(card, MenuKit.At(50, PromptTemplate.Words, PromptTemplate.Width - 100, Sheet), MenuKit.Word("opinion.hint"), 42, MostCharacters);
        // The draft follows each change, so cancelling leaves it in the post.
        field.Changed += text => post.Draft = text;
        return page.Add(menu);
    }

    public void SendPressed()
    {
        Esci();
        // An empty draft is not posted, and the thanks appear at once. Otherwise the message waits
        // until IdeaPost knows how it went.
        if (Post.Draft != "") Post.Send();
        else controllerMenu?.OpenMenuToast(new("feedback.thanks"));
    }

    public void ClosePressed() => Esci();
}

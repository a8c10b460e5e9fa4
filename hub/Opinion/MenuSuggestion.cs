/*
 * Builds the page for ideas and keeps its field and the draft of the IdeaPost in step. Entra
 * copies the draft into the field, and each change copies the field back and decides whether the
 * send button works. Invia hands over to the post and closes the page without waiting, so the
 * outcome is told by a toast.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>A sheet for ideas. What was written stays until it has arrived.</summary>
public sealed class MenuSuggestion : MenuInterfaccia
{
    private const int FewestCharacters = 3, MostCharacters = 400;
    private const float Width = 980;

    public required InputField inputField { get; init; }
    public required Bottone bottoneInvia { get; init; }
    public required IdeaPost Post { get; init; }

    public static MenuSuggestion Build(UiBox pages, IdeaPost post)
    {
        UiBox page = MenuKit.Page(pages, "Suggestion");
        MenuKit.Image(page, new() { Size = new(Screen.Width, Screen.MaxHeight) }, OptionsTemplate.Ground);
        UiBox column = MenuKit.Column(page);
        MenuKit.Title(column, MenuKit.At(160, 110, 760, 130), MenuKit.Caption("opinion.idea"), 92, Palette.White);
        MenuKit.Actor(column, 540, 410, 320, Picture.Figure("opinion/reader", k => k.Octopus(Palette.Orange, Mood.Joy)));
        MenuKit.Text(column, MenuKit.At(90, 620, 900, 120), MenuKit.Word("opinion.idealine"), 44, bold: true);
        InputField field = Widgets.TextArea(column, MenuKit.At(50, 770, Width, 480), MenuKit.Word("opinion.hint"), 46, MostCharacters);
        // Button and menu need each other: the menu requires the button, and the button's action
        // calls the menu. The action reads this variable when tapped, and by then it is set.
        MenuSuggestion menu = null!;
        Bottone send = UiButtons.Crea(column, MenuKit.At(290, 1310, 500, 150), Palette.Green, MenuKit.Caption("opinion.send"), Glyph.Chat, () => menu.Invia());
        menu = new MenuSuggestion { inputField = field, bottoneInvia = send, Post = post };
        field.Changed += _ => menu.ValidaInputField();
        MenuKit.Back(page, menu.Chiudi);
        return page.GameObject.Add(menu);
    }

    public override void Entra(Action? callback = null)
    {
        base.Entra(callback);
        // The draft is empty once a post has arrived and still there after a failed one, so the
        // page opens blank or with the old text. The button is then judged anew, as a post may
        // have begun or ended meanwhile.
        inputField.Text = Post.Draft;
        ValidaInputField();
    }

    public void ValidaInputField()
    {
        Post.Draft = inputField.Text;
        // While one post is on its way no second one can be sent. The text may still be changed,
        // and IdeaPost empties the draft on arrival if it still equals what was sent.
        if (inputField.Text.Length >= FewestCharacters && !Post.IsOnItsWay) bottoneInvia.Attiva();
        else bottoneInvia.Disattiva();
    }

    public void Invia()
    {
        Post.Send();
        Chiudi();
    }
}

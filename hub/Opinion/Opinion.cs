/*
 * Ends the list of games with a card for the coming one, a changing joke, the download count and
 * up to two buttons. Created makes the IdeaPost, which BuildMenus and BuildListEnd then ask
 * whether ideas can be sent. Both go by the same answer, so the button for the sheet exists just
 * where its page does.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared.Platforms;
using SkiaSharp;

namespace Harrowmint.Doravix;

/// <summary>Under the last game: what is still to come, a joke, and the ways to the sheet for ideas and to friends.</summary>
public sealed class Opinion : HubPart
{
    private const float Width = 1000, Height = 270, Above = 60;
    /// <summary>
    /// Gives the keys opinion.joke1 to opinion.joke8, so each of them needs a text in the
    /// translations.
    /// </summary>
    private static readonly string[] jokes = [.. Enumerable.Range(1, 8).Select(static number => FormattableString.Invariant($"opinion.joke{number}"))];
    private IdeaPost post = null!;

    public override void BuildMenus(UiBox pages)
    {
        if (post.IsPossible) MenuSuggestion.Build(pages, post);
    }

    public override void BuildListEnd(UiBox rows)
    {
        // The row is 330 high and the card 270. Moved down by 30, the card ends at the row's lower
        // edge and leaves all 60 units free above it.
        UiBox row = rows.Child("coming", new() { Size = new(Width, Height + Above) });
        UiBox card = MenuKit.Panel(row, new() { Size = new(Width, Height), Offset = new(0, -Above / 2) }, Palette.Plum);
        UiBox egg = card.Child("egg", new() { Offset = new(-375, 40), Size = new(300) });
        egg.GameObject.Add(new Image { Picture = ComingArt.Egg });
        egg.GameObject.Add(new Pendolo { velocita = .5f, angolo = 5 });
        Write(card, "opinion.coming", 66, 66, TextStyle.Title).Color = Palette.Sun;
        Label joke = Write(card, jokes[0], -58, 40, TextStyle.Bold);
        joke.Wraps = true;
        // The component starts at index 0 and moves on before it shows a text. The label must
        // therefore begin with jokes[0], or one joke would be skipped or repeated.
        joke.GameObject.Add(new ScrittaScherzosa { scrittaTraduzione = joke, stringhe = [.. jokes.Select(static key => new StringaTradotta(key))] });
        NewGameComing.Add(card, rows);
        // The sheet is looked up when tapped and relies on BuildMenus having built it. Without an
        // address for ideas but with one for mail, the same button opens the controller's own way
        // for suggestions, and with neither there is no such button.
        if (post.IsPossible) AddButton("idea", Palette.Green, Glyph.Bulb, static () => ControllerMenu.Instance!.Find<MenuSuggestion>().Entra());
        else if (World.Service<Platform>().Addresses.Mail != "") AddButton("idea", Palette.Green, Glyph.Bulb, static () => ControllerMenu.Instance!.ApriMenuSuggerimenti());
        if (Sharing.IsPossible(World)) AddButton("friends", Palette.Pink, Glyph.Players, () => Sharing.Share(World, Tell));

        // The text is both the name of the child and the end of the caption's key: "idea" leads to
        // "opinion.idea".
        void AddButton(string text, SKColor color, Glyph sign, Action onTap) =>
            UiButtons.Crea(rows.Child(text, new() { Size = new(Width, 130) }), new() { Size = new(640, 110) }, color, MenuKit.Caption("opinion." + text), sign, onTap);
    }

    // Not before somebody new has agreed to the terms.
    public override void Begin(int starts) => GameObject.Add(new DownloadCounter { urlFilePHP = World.Service<Platform>().Addresses.InstallCounter });

    /// <summary>
    /// This part is the owner, not the page with the sheet, so a post can outlast the closing of
    /// that page.
    /// </summary>
    protected override void Created() => post = new(this, Tell);

    private static void Tell(StringaTradotta message) => ControllerMenu.Instance!.OpenMenuToast(message);

    private static Label Write(UiBox card, string key, float y, float size, TextStyle style)
    {
        string text = MenuKit.Word(key);
        Label label = card.Child("text", new() { Offset = new(115, y), Size = new(690, 110) }).GameObject
            .Add(new Label { Style = style, Size = size, Align = TextAlign.Left, Color = Color.White });
        // Titles are put in capitals after translation, and independently of the machine's
        // language.
        label.Text = style == TextStyle.Title ? text.ToUpperInvariant() : text;
        return label;
    }
}

/*
 * Builds a scrolling page with one card per house product, a title and a way back. Each card pairs
 * a VideoStreaming on its stage with a SchedaMoreGames on its sheet, which looks every frame where
 * the card is and plays or rests the scene accordingly.
 */
using Doravix.Engine;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Doravix.Menus;

/// <summary>The house's other products, one below the other.</summary>
public sealed class MenuMoreGames : MenuInterfaccia
{
    private const float Margin = 40, TopHeight = 190, CardWidth = 1000, CardHeight = 500, Stage = 540;

    public static MenuMoreGames Build(UiBox pages)
    {
        UiBox page = MenuKit.Page(pages, "More games");
        MenuKit.Image(page, new() { Size = new(Screen.Width, Screen.MaxHeight) }, OptionsTemplate.Ground);
        ScrollView list = Widgets.List(page, new UiBox { AnchorMin = default, AnchorMax = System.Numerics.Vector2.One, Size = default });
        // The padding of 190 keeps the first card clear of the title, whose box is centred 90
        // below the top edge and 120 high, so it ends at 150 and leaves 40 free.
        list.Content.GameObject.Add(new GridLayout { Columns = 1, Padding = new(Margin, TopHeight), Spacing = new(0, 56) });
        foreach (HouseCard card in HouseCards.All) AddCard(list.Content, card);
        page.Child("title", new() { Anchor = new(.5f, 1), Offset = new(50, -90), Size = new(800, 120) }).GameObject
            .Add(new Label { Text = MenuKit.Caption("ads.more"), Style = TextStyle.Title, Size = 84, Color = Palette.White });
        var menu = new MenuMoreGames();
        MenuKit.Back(page, menu.Chiudi);
        return page.GameObject.Add(menu);
    }

    private static void AddCard(UiBox list, HouseCard card)
    {
        UiBox sheet = MenuKit.Panel(list, new() { Size = new(CardWidth, CardHeight) }, card.Ground);
        UiBox stage = HouseCardStage.Add(sheet, new(-235, 20), Stage, card);
        // With onStart left true each scene would begin as soon as it is enabled, even far down
        // the list. Here SchedaMoreGames makes the first call to Play.
        sheet.GameObject.Add(new SchedaMoreGames { videoStreaming = stage.GameObject.Add(new VideoStreaming { onStart = false }) });
        sheet.Child("name", new() { Offset = new(255, 130), Size = new(420, 130) }).GameObject
            .Add(new Label { Text = card.Name.ToUpperInvariant(), Style = TextStyle.Title, Size = 92, Color = Palette.Sun });
        sheet.Child("line", new() { Offset = new(255, -15), Size = new(400, 170) }).GameObject
            .Add(new Label { Text = card.Line.GetStringaTradotta(), Style = TextStyle.Bold, Size = 42, Wraps = true, Color = Color.White });
        // A product without a link gets no button. The method ends here, so anything that all
        // cards need has to be added above.
        if (card.Link == "") return;
        UiBox place = new() { Offset = new(255, -165), Size = new(400, 110) };
        UiButtons.Crea(sheet, place, Palette.Green, MenuKit.Caption("ads.look"), onTap: () => ApplicationUtil.OpenURL(card.Link));
    }
}

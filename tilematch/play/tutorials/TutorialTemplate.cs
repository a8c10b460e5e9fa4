using SkiaSharp;

namespace Quillster.Mahjong.Tutorials.View;

/// <summary>Draws the steps of both tutorials.</summary>
internal static class TutorialTemplate
{
    private const int Order = 50;
    private const float Below = -800;

    public static void Build(GameObject game)
    {
        Canvas canvas = Canvas.Create("Tutorials", game, Order);
        UiBox cover = canvas.GameObject.Child("ClickCover", active: false).Add(new UiBox { Blocks = true }).Span();
        cover.GameObject.Add(new Image { Color = ((Color)Palette.Ink).WithAlpha(.35f) });
        canvas.GameObject.Add(new TutorialsView
        {
            clickCoverChild = cover.GameObject.Add(new Bottone()),
            tutorialViews =
            [
                Add(canvas, "FreeTiles", [("free1", 0, DrawFree), ("free2", 0, DrawSides), ("free3", 0, DrawTop)], steps => new EnterLevelTutorialView { tutorialStepViews = steps }),
                Add(canvas, "Welcome", [("welcome1", 0, null), ("welcome2", 0, DrawFree), ("welcome3", Below, null), ("welcome4", Below, null)], steps => new WelcomeTutorialView { tutorialStepViews = steps }),
            ],
        });
    }

    private static TutorialView Add(UiBox canvas, string name, (string Text, float Y, Action<ArtKit>? Picture)[] steps, Func<GameObject[], TutorialView> create)
    {
        UiBox place = canvas.Child(name, new() { Size = Vector2.Zero });
        return place.GameObject.Add(create([.. steps.Select(step => AddStep(place, step.Text, step.Y, step.Picture))]));
    }

    private static GameObject AddStep(UiBox parent, string text, float y, Action<ArtKit>? picture)
    {
        bool hasPicture = picture is not null;
        GameObject step = parent.GameObject.Child(text, active: false);
        UiBox bubble = step.Add(new UiBox { Size = new(880, hasPicture ? 560 : 220), Offset = new(0, y) });
        step.Add(new CanvasGroup { BlocksRays = false });
        step.Add(new Image { Picture = Skin.Panel(bubble.Size.X, bubble.Size.Y, Palette.Cream, 56) });
        if (picture is not null) Ui.Art(bubble, new Picture($"mahjong/tutorial {text}", 780, 300, picture, 20), new(0, 100), new Vector2(780, 300));
        Ui.Art(bubble, speaker, new(-390, hasPicture ? -250 : -90), 170);
        Ui.Text(bubble, Words.Of(text), new(40, hasPicture ? -160 : 6), new(720, 190), 46, Palette.Ink);
        return step;
    }

    private static readonly Picture speaker = Picture.Figure("mahjong/speaker", k => k.Cat());

    /// <summary>Two of a kind, and the way they go.</summary>
    private static void DrawFree(ArtKit k)
    {
        Tile(k, -160, 0, Icons.Apple);
        Tile(k, 160, 0, Icons.Apple);
        k.Icon(Glyph.Heart, 0, 0, 110, Palette.Pink);
    }

    /// <summary>Shut in between two others, and with a side open.</summary>
    private static void DrawSides(ArtKit k)
    {
        Tile(k, -310, 0, Icons.Star);
        Tile(k, -166, 0, Icons.Apple, isShaded: true);
        Tile(k, -22, 0, Icons.Frog);
        k.Icon(Glyph.Close, -166, 110, 80, Palette.Pink);
        Tile(k, 190, 0, Icons.Apple);
        Tile(k, 334, 0, Icons.Whale);
        k.Icon(Glyph.Check, 190, 110, 80, Palette.Green);
    }

    /// <summary>Nothing may lie on top.</summary>
    private static void DrawTop(ArtKit k)
    {
        Tile(k, -200, 26, Icons.Apple, isShaded: true);
        Tile(k, -140, -44, Icons.Star);
        k.Icon(Glyph.Close, -250, 110, 80, Palette.Pink);
        Tile(k, 200, 0, Icons.Apple);
        k.Icon(Glyph.Check, 200, 110, 80, Palette.Green);
    }

    private static void Tile(ArtKit k, float x, float y, Action<ArtKit> icon, bool isShaded = false) => k.At(x, y, 150, () =>
    {
        SKColor face = isShaded ? Palette.Lilac.Mix(TileArt.Ivory, .35f) : TileArt.Ivory;
        TileArt.DrawSlab(k, face, TileArt.Back);
        k.Figure(0, 0, 76, () => icon(k));
    });
}

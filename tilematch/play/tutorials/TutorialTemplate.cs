/*
 * Builds the objects that the tutorial views work with. Build sets up the canvas, the tap cover
 * and the TutorialsView, which calls Add when a tutorial is first needed and keeps the result. Add
 * makes one object per entry of TutorialSteps, then attaches the TutorialView subclass that leads
 * through them. The steps start inactive, and TutorialView.ShowStep switches on the one whose
 * number is due.
 */
using Quillster.Mahjong.Shared.Model.Tutorials;

namespace Quillster.Mahjong.Tutorials.View;

/// <summary>Builds the tutorials: a cat speaks, and above its words lies what it speaks of.</summary>
internal static class TutorialTemplate
{
    private const int Order = 50;
    private const float CoverAlpha = .35f, CatSize = 200, TextSize = 46;
    private static readonly Vector2 tall = new(900, 560), flat = new(900, 230), low = new(800, 240), showRoom = new(800, 300), buttonSize = new(360, 108);
    private static readonly Picture speaker = Picture.Figure("mahjong/speaker", k => k.Cat());

    public static void Build(GameObject game)
    {
        Canvas canvas = Canvas.Create("Tutorials", game, Order, staysAboveFooter: true);
        UiBox cover = canvas.GameObject.Child("ClickCover", active: false).Add(new UiBox { Blocks = true }).Span();
        cover.GameObject.Add(new Image { Color = ((Color)Palette.Ink).WithAlpha(CoverAlpha) });
        canvas.GameObject.Add(new TutorialsView { clickCoverChild = cover.GameObject.Add(new Bottone()) });
    }

    public static TutorialView Add(UiBox canvas, TutorialName name)
    {
        UiBox place = canvas.Child($"{name}", new()).Span();
        // The spread builds all steps here and now, in array order; ShowStep relies on that order
        // when it takes index number - 1.
        GameObject[] views = [.. TutorialSteps.All[name].Select(step => AddStep(place, step))];
        return place.GameObject.Add<TutorialView>(name switch
        {
            TutorialName.Welcome => new WelcomeTutorialView { tutorialName = name, tutorialStepViews = views },
            TutorialName.ViralSpawnTile => new ViralSpawnTileTutorialView { tutorialName = name, tutorialStepViews = views },
            TutorialName.Stars => new StarsTutorialView { tutorialName = name, tutorialStepViews = views },
            TutorialName.ShowMap => new ShowMapTutorialView { tutorialName = name, tutorialStepViews = views },
            _ => new EnterLevelTutorialView { tutorialName = name, tutorialStepViews = views },
        });
    }

    private static GameObject AddStep(UiBox place, TutorialStep step)
    {
        GameObject thing = place.GameObject.Child(step.Text, active: false);
        UiBox whole = thing.Add(new UiBox()).Span();
        // The group is needed on every step, since TutorialView fades its alpha; it takes taps
        // only where there is a button to press.
        thing.Add(new CanvasGroup { BlocksRays = step.HasButton });
        // IsLow is asked first: welcome3 has no Show either, yet gets 800 by 240 and not the flat
        // 900 by 230.
        Vector2 size = step.IsLow ? low : step.Show is null ? flat : tall;
        UiBox bubble = whole.Child("SpeechBubble", step.IsLow ? new() { Size = size, Anchor = new(.5f, 0), Offset = new(126, 138) } : new() { Size = size, Offset = new(0, 40) });
        bubble.GameObject.Add(new Image { Picture = Skin.Panel(size.X, size.Y, Palette.Cream, 56) });
        AddSpeaker(bubble, step.IsLow);
        if (step.Show is { } show) show(new(bubble.Child("Show", new() { Size = showRoom, Offset = new(0, 92) })));
        Ui.Text(bubble, Words.Of(step.Text), new(0, step.Show is null ? 6 : -168), new(size.X - 90, 190), TextSize, Palette.Ink);
        // Placed from the bubble's size: with the tall 900 by 560 it lies at x 450 - 180 - 30 =
        // 240 and y -280 - 40 = -320, across the lower edge.
        if (step.HasButton) Ui.Button(bubble, new(size.X / 2 - buttonSize.X / 2 - 30, -size.Y / 2 - 40), buttonSize, Palette.Green, Words.Of("continue"));
        return thing;
    }

    /// <summary>The cat sits below what it says; where there is no room, beside it.</summary>
    private static void AddSpeaker(UiBox bubble, bool isBeside)
    {
        Vector2 half = bubble.Size / 2;
        Ui.Art(bubble, speaker, isBeside ? new(-half.X - 126, -14) : new(-half.X + 90, -half.Y - 150), CatSize);
        UiBox tail = Ui.Art(bubble, null, isBeside ? new(-half.X - 16, 0) : new(-half.X + 210, -half.Y - 24), new Vector2(54, 60));
        tail.Transform.LocalAngle = isBeside ? 90 : 180;
        tail.GameObject.Add(new SkewedImage { color = Palette.Cream, skew = isBeside ? 0 : 36 });
    }
}

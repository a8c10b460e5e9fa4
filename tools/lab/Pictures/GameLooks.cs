using Doravix.Engine;
using Doravix.Lab.Playing;
using Harrowmint.Doravix.Menus;

namespace Doravix.Lab.Pictures;

/// <summary>What a game shows of itself outside its matches, each on a screen of its own.</summary>
internal static class GameLooks
{
    /// <summary>Seconds until everything has popped up.</summary>
    public const float Settled = 1;

    private const float CardScale = 2, StepsTop = 120, StepWidth = 500, StepHeight = StepWidth * 620 / 880, TextHeight = 190;

    /// <summary>By the names of the lab's switches.</summary>
    public static IReadOnlyDictionary<string, Action<Gioco>> All { get; } = new Dictionary<string, Action<Gioco>> { ["card"] = Card, ["steps"] = Steps, ["menu"] = Menu };

    private static void Card(Gioco game) =>
        Ground().Child("card", new() { Size = GamePictures.CardSize * CardScale }).GameObject.Add(new Image { Picture = GamePictures.Card(game) });

    /// <summary>The tutorial, two steps in a row with their texts.</summary>
    private static void Steps(Gioco game)
    {
        UiBox page = Ground();
        for (int step = 0; step < game.tutorial.Count; step++)
        {
            float x = (step % 2 - .5f) * (StepWidth + 30), y = -StepsTop - step / 2 * (StepHeight + TextHeight);
            Add(x, y - StepHeight / 2, StepHeight).Add(new Image { Picture = GamePictures.TutorialStep(game, step) });
            Add(x, y - StepHeight - TextHeight / 2, TextHeight)
                .Add(new Label { Style = TextStyle.Running, Text = game.TextOf($"step{step + 1}").GetStringaTradotta(), Size = 34, Color = Palette.Ink, Wraps = true });
        }

        GameObject Add(float x, float y, float height) => page.Child("step", new() { Anchor = new(.5f, 1), Offset = new(x, y), Size = new(StepWidth, height) }).GameObject;
    }

    private static void Menu(Gioco game) => HubAlone.Open([game]).SelezionaScena(game);

    private static UiBox Ground()
    {
        Canvas canvas = Canvas.Create("looks");
        canvas.Child("ground", new UiBox()).Span().GameObject.Add(new Image { Color = Palette.Sand });
        return canvas;
    }
}

/*
 * Builds and runs the card that lies over the board once the lives are used up. Create lays out
 * the inactive card with its two buttons, and SudokuController opens it when its count falls below
 * 0. The first button leads through GetLife, with or without an ad, back to the controller, which
 * adds the life and hides the card; the second leaves the game.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Popups;
using SkiaSharp;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>All rubbers are used up: get another one for a look at a card, or leave.</summary>
public sealed class SudokuGameOver : Component
{
    private static readonly Vector2 cardSize = new(860, 690);

    /// <summary>
    /// Looked up at first use and then kept, because the card is built before the controller
    /// exists.
    /// </summary>
    public SudokuController Game => field ??= GameObject.NeedInParents<SudokuController>();

    /// <summary>The ways on.</summary>
    public required IReadOnlyList<Bottone> Buttons { get; init; }

    internal static SudokuGameOver Create(Canvas canvas)
    {
        GameObject screen = canvas.GameObject.Child("Game over", active: false);
        UiBox card = Widgets.Panel(PopupsTemplate.AddShade(screen), new() { Size = cardSize }, Palette.Cream);
        card.Child("rubber", new() { Offset = new(0, 370), Size = new(300) }).GameObject.Add(new Image { Picture = SudokuArt.Rubber(Mood.Dizzy) });
        Write("lost", 155, 84, TextStyle.Title).Color = Palette.Sun;
        Write("again", 45, 42, TextStyle.Bold);
        // The button's action needs the page and the page needs its buttons, so the variable is
        // filled only on return; the action reads it when pressed.
        SudokuGameOver page = null!;
        Bottone more = Add("more", new() { Offset = new(0, -85), Size = new(620, 140) }, Palette.Green, Glyph.Play, () => page.GetLife());
        Bottone leave = Add("leave", new() { Offset = new(0, -230), Size = new(420, 104) }, Palette.Slate, Glyph.Exit, () => GameView.instance!.Exit());
        // The order matters: SudokuPerson takes number 0 as one more life and number 1 as leaving.
        return page = screen.Add(new SudokuGameOver { Buttons = [more, leave] });

        Label Write(string key, float height, float size, TextStyle style) =>
            card.Child(key, new() { Offset = new(0, height), Size = new(cardSize.X - 90, size * 2.4f) })
                .GameObject.Add(new Label { Text = Text(key, style == TextStyle.Title), Size = size, Style = style, Wraps = style != TextStyle.Title });

        Bottone Add(string key, UiBox box, SKColor color, Glyph glyph, Action press) => UiButtons.Crea(card, box, color, Text(key, isShout: true), glyph, press);

        static string Text(string key, bool isShout)
        {
            string text = SudokuGame.Gioco.TextOf(key).GetStringaTradotta();
            return isShout ? text.ToUpperInvariant() : text;
        }
    }

    public void Open() => PopupsTemplate.OpenInGame(GameObject.Need<Transizione>());

    private void GetLife()
    {
        GameView view = GameView.instance!;
        // With no ad ready the life is given at once, so the player is not stuck on the card.
        if (!view.IsRewardedAdReady()) Game.GetLife();
        else view.ShowRewardedAd((success, _) =>
        {
            // The answer comes later, when the card may be destroyed or closed; a life is then no
            // longer added.
            if (success && IsAlive && GameObject.IsActive) Game.GetLife();
        });
    }
}

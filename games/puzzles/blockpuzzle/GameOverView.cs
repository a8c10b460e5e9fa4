/*
 * Ends the game on screen: a large word first, then a card with either the new record or the table
 * of best scores. Build must run once beforehand to make the closed page and its button. Open then
 * starts a coroutine that shows the word, fades the match's own controls alongside it, and fills
 * and reveals the card when the word has gone. The controller saves the score before it calls
 * Open, and the card reads its figures from that same ScoreController.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Popups;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>No piece fits any more: a word, and then what the game was worth.</summary>
public sealed class GameOverView : Component
{
    /// <summary>
    /// The controls fade in .7 seconds while the word stands for 1.3, so they are gone before the
    /// card appears after 1.6.
    /// </summary>
    private const float WordSeconds = 1.3f, FadeSeconds = .3f, UiFadeSeconds = .7f;
    private static readonly Vector2 cardSize = new(880, 900);
    private UiBox card = null!;
    private GameObject screen = null!;

    public required TextRenderer Word { get; init; }
    public required Canvas Front { get; init; }
    /// <summary>
    /// Null until Build has run; the template hands it to the keyboard control and the scripted
    /// player taps it.
    /// </summary>
    public Bottone Button { get; private set; } = null!;
    public bool IsOpen { get; private set; }

    public void Open(BlockPuzzleController game)
    {
        // Set at once, not when the card appears, because the controller checks it to keep a
        // second end from starting while the word is still showing. Nothing here sets it back.
        IsOpen = true;
        Run(OpenCo(game));
    }

    /// <summary>Makes the page, which stays closed.</summary>
    internal void Build(Action leave)
    {
        screen = Front.GameObject.Child("Result", active: false);
        card = Widgets.Panel(PopupsTemplate.AddShade(screen), new() { Size = cardSize }, Palette.Cream);
        Button = UiButtons.Crea(card, new() { Offset = new(0, -345), Size = new(460, 130) }, Palette.Green, Text("done").ToUpperInvariant(), Glyph.Check, leave);
    }

    private IEnumerator OpenCo(BlockPuzzleController game)
    {
        Sounds.PointLost.Play();
        Word.Text = Text("full").ToUpperInvariant();
        Word.GameObject.Appari();
        // Started without yielding on it, so the fade runs beside the wait for the word.
        Run(FadeOutUI());
        yield return Wait.Seconds(WordSeconds);
        VelmaroTween.Alpha(Word, 0, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        ScoreController scores = game.scoreController;
        // The card is filled while its screen is still inactive, and then revealed complete.
        if (scores.HasNewRecord() is { } record) ShowRecord(record, scores.Score);
        else ShowHighscores(scores.Score, scores.Highscores);
        screen.Appari();
    }

    /// <summary>The match's points and way out leave with the game.</summary>
    private IEnumerator FadeOutUI()
    {
        MatchController match = MatchController.Instance!;
        // An existing CanvasGroup is reused, and one is added where there is none, as the fade
        // needs something that carries the alpha of the whole group.
        foreach (GameObject part in new[] { match.UI_gruppoPunteggio, match.UI_gruppoUscita })
            VelmaroTween.Alpha(part.Get<CanvasGroup>() ?? part.Add(new CanvasGroup()), 0, UiFadeSeconds);
        // The menu is switched off after the fade has had its time, or it would vanish at once.
        yield return Wait.Seconds(UiFadeSeconds);
        match.DisattivaMenu();
    }

    private void ShowRecord(ScoreSettings record, int score)
    {
        Sounds.Crown.Play(volume: .6f);
        // The card's top edge is at 450 and the badge reaches from 255 to 585, so it sticks out by
        // 135 above.
        UiBox badge = card.Child("badge", new() { Offset = new(0, 420), Size = new(330) });
        badge.GameObject.Add(new Image { Picture = BlockPuzzleArt.Medal(record.backgroundColor.ToSkia()) });
        Write(record.highscoreBeatenText.GetStringaTradotta().ToUpperInvariant(), 170, 72, TextStyle.Title).Color = Palette.Sun;
        Write(Number(score), -30, 190, TextStyle.Title);
    }

    private void ShowHighscores(int score, TemporalHighscores best)
    {
        Write(Number(score), 320, 150, TextStyle.Title).Color = Palette.Sun;
        (ScoreType Type, long Score)[] rows =
            [(ScoreType.DAILY, best.GetToday()), (ScoreType.WEEKLY, best.GetWeek()), (ScoreType.MONTHLY, best.GetMonth()), (ScoreType.ALLTIME, best.GetAllTime())];
        foreach ((int i, (ScoreType type, long points)) in rows.Index())
        {
            // The type's number is the index, so ScoreSettings.All must keep the order of
            // ScoreType.
            ScoreSettings settings = ScoreSettings.All[(int)type];
            // Rows stand at 168, 60, -48 and -156, with 16 between them. The last ends at -202,
            // above the button's top edge at -280; a fifth row would run into it.
            UiBox row = card.Child("row", new() { Offset = new(0, 168 - i * 108), Size = new(740, 92) });
            row.GameObject.Add(new Image { Picture = Skin.Panel(740, 92, settings.backgroundColor.ToSkia(), 30, 9) });
            Add(row, settings.title.GetStringaTradotta(), -105, 460, 40, TextStyle.Bold, TextAlign.Left).Color = Palette.White;
            Add(row, Number(points), 230, 230, 56, TextStyle.Title, TextAlign.Right);
        }
    }

    /// <summary>
    /// Returns the label so that the caller can recolour it; white is the default.
    /// </summary>
    private Label Write(string text, float height, float size, TextStyle style) =>
        card.Child("text", new() { Offset = new(0, height), Size = new(cardSize.X - 80, size * 1.4f) })
            .GameObject.Add(new Label { Text = text, Size = size, Style = style, Color = Color.White });

    private static Label Add(UiBox row, string text, float x, float width, float size, TextStyle style, TextAlign align) =>
        row.Child("text", new() { Offset = new(x, 5), Size = new(width, 80) })
            .GameObject.Add(new Label { Text = text, Size = size, Style = style, Align = align, Color = Color.White });

    private static string Text(string name) => BlockPuzzleGame.Gioco.TextOf(name).GetStringaTradotta();
    private static string Number(long number) => number.ToString(CultureInfo.InvariantCulture);
}

/*
 * Builds the card for a full stack and carries out its two choices. Create leaves the card
 * inactive until the controller calls Open. Going on closes the card and hands over to
 * CompletePower, which must be set by then; giving up closes it and ends the match as lost.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Controllers;
using Harrowmint.Shared.Popups;

namespace Harrowmint.Doravix.TapMatch;

/// <summary>The stack is full: go on for a look at a card, or give up.</summary>
public sealed class TapMatchGameOver : Component
{
    private static readonly Vector2 cardSize = new(860, 700);
    /// <summary>
    /// Cleared by Open and set by the first Close, so that late answers find the card already dealt
    /// with.
    /// </summary>
    private bool closing;

    public required Transizione transizione { get; init; }
    /// <summary>
    /// Looked up on first use and then kept. The controller needs this card to be built, so it does
    /// not exist yet while Create runs.
    /// </summary>
    public TapMatchController Game => field ??= GameObject.NeedInParents<TapMatchController>();
    public CompletePowerController CompletePower { get; set; } = null!;

    internal static TapMatchGameOver Create(Canvas canvas)
    {
        GameObject screen = canvas.GameObject.Child("Game over", active: false);
        UiBox card = Widgets.Panel(PopupsTemplate.AddShade(screen), new() { Size = cardSize }, Palette.Cream);
        TapMatchArt.AddRackFace(card, new(0, 330), 300);
        TapMatchArt.Write(card, "full", new(0, 130), 84, TextStyle.Title).Color = Palette.Sun;
        TapMatchArt.Write(card, "goon", new(0, 20), 42, TextStyle.Bold);
        var gameOver = new TapMatchGameOver { transizione = screen.Need<Transizione>() };
        TapMatchArt.AddButton(card, new() { Offset = new(0, -115), Size = new(620, 140) }, Palette.Green, "continue", Glyph.Play, gameOver.SaveMePressed);
        TapMatchArt.AddButton(card, new() { Offset = new(0, -265), Size = new(420, 110) }, Palette.Slate, "giveup", null, gameOver.ClosePressed);
        return screen.Add(gameOver);
    }

    public void Open()
    {
        closing = false;
        PopupsTemplate.OpenInGame(transizione);
    }

    public void Close()
    {
        if (closing) return;
        closing = true;
        GameObject.SetActive(false);
    }

    public void SaveMePressed()
    {
        GameView view = GameView.instance!;
        // The rewarded advert goes on only if it reports success; the house advert calls Continue
        // directly.
        if (view.IsRewardedAdReady()) view.ShowRewardedAd(SaveMeRewarded);
        else view.ShowHouseAd(10, Continue);
    }

    public void ClosePressed()
    {
        Close();
        Game.GameFinishedSingle(GameFinishedState.SINGLE_LOSE, 0);
    }

    private void SaveMeRewarded(bool success, string? adInfo)
    {
        // Without success the card stays open, and the player can press again or give up.
        if (success) Continue();
    }

    /// <summary>Two presses may both be answered; only the first one counts.</summary>
    private void Continue()
    {
        if (closing) return;
        Close();
        CompletePower.Continue();
    }
}

/*
 * Checks that the score chips and the exit button stay on the screen and apart from each other in
 * each pairing of their positions. One match against the bot is started per case, and all sixteen
 * pairings are tried within it. Chips finds the boxes, the test turns their corners into screen
 * coordinates, and Meet compares them two by two.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix.Hub.Tests;

/// <summary>What the hub shows over a game, wherever the game moves it.</summary>
public sealed class OverlayTests
{
    /// <summary>
    /// The names serve only the failure messages, to tell which pairing went wrong.
    /// </summary>
    private static readonly (string Name, Action<Controller> Move)[] exits =
    [
        ("middle", hub => hub.MettiUIEsciInCentro()), ("top", hub => hub.MettiUIEsciInAlto()), ("bottom", hub => hub.MettiUIEsciInBasso()),
        ("bottom centre", hub => hub.PlaceExitInBottomCenter()),
    ];

    private static readonly (string Name, Action<Controller> Move)[] scores =
    [
        ("middle", hub => hub.MettiUIPunteggioInCentro()), ("top", hub => hub.MettiUIPunteggioInAlto()), ("bottom", hub => hub.MettiUIPunteggioInBasso()),
        ("top centre", hub => hub.PlaceScoreAtTopCenter()),
    ];

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Points_and_the_way_out_never_cover_each_other(bool isSingle)
    {
        var stage = new HubStage();
        stage.Hub.giocoSelezionato = HubStage.Game(root => root.Add(new NewLevel()), isSingle: isSingle);
        stage.Hub.GiocoPlayerVSCPU(Difficolta.Easy);
        stage.Until(() => stage.Hub.fase == MatchPhase.Playing);
        var screen = new Bounds(default, stage.World.Screen.Size);
        foreach ((string exit, Action<Controller> moveExit) in exits)
            foreach ((string score, Action<Controller> moveScore) in scores)
            {
                moveScore(stage.Hub);
                moveExit(stage.Hub);
                // Read right after the moves without a step between, so the new places have to
                // hold at once and not a frame later.
                Bounds[] places = [.. Chips(stage.Hub).Select(box => new Bounds(box.ToScreen(box.Area.Min), box.ToScreen(box.Area.Max)))];
                // A game for one shows one score and the exit, other games two scores and the
                // exit. Without this count, a chip that is not found would let the checks below
                // pass.
                Assert.Equal(isSingle ? 2 : 3, places.Length);
                Assert.All(places, place => Assert.True(screen.Contains(place.Min) && screen.Contains(place.Max), $"exit {exit}, score {score}"));
                // With j below i each pair is compared once and no box with itself: for three
                // boxes 1-0, 2-0 and 2-1.
                for (int i = 0; i < places.Length; i++)
                    for (int j = 0; j < i; j++) Assert.False(Meet(places[i], places[j]), $"exit {exit}, score {score}");
            }
    }

    /// <summary>
    /// A chip is the parent of its score text, so the box measured is the whole sign and not just
    /// the digits.
    /// </summary>
    private static IEnumerable<UiBox> Chips(Controller hub) =>
        hub.UI_gruppoPunteggio.AllInChildren<ScoreText>().Select(text => text.GameObject.Parent!).Append(hub.UI_gruppoUscita.GetInChildren<Bottone>()!.GameObject).Select(part => part.Need<UiBox>());

    /// <summary>
    /// Two boxes overlap only if they do so on both axes. The comparisons are strict, so boxes that
    /// merely touch, one ending at 100 where the next begins, do not count.
    /// </summary>
    private static bool Meet(Bounds a, Bounds b) => a.Min.X < b.Max.X && b.Min.X < a.Max.X && a.Min.Y < b.Max.Y && b.Min.Y < a.Max.Y;
}

/*
 * Checks the parts that the match lays over a game, which are the score chips, the exit button and
 * short notes, in the places a game can move them to. The layout tests start a match, call the
 * placing methods and compare screen positions, stepping the world after a resize so that the new
 * size takes effect. Chips, Order and Meet turn the interface into boxes and numbers that can be
 * compared.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix.Match.Tests;

/// <summary>What the match shows over a game, wherever the game moves it.</summary>
public sealed class OverlayTests
{
    /// <summary>
    /// Combined with the four places for the score this gives 16 layouts. The names appear in the
    /// failure message and tell which pair went wrong.
    /// </summary>
    private static readonly (string Name, Action<MatchController> Move)[] exits =
    [
        ("middle", match => match.MettiUIEsciInCentro()), ("top", match => match.MettiUIEsciInAlto()), ("bottom", match => match.MettiUIEsciInBasso()),
        ("bottom centre", match => match.PlaceExitInBottomCenter()),
    ];

    private static readonly (string Name, Action<MatchController> Move)[] scores =
    [
        ("middle", match => match.MettiUIPunteggioInCentro()), ("top", match => match.MettiUIPunteggioInAlto()), ("bottom", match => match.MettiUIPunteggioInBasso()),
        ("top centre", match => match.PlaceScoreAtTopCenter()),
    ];

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Points_and_the_way_out_never_cover_each_other(bool isSingle)
    {
        var stage = new MatchStage();
        stage.Match.giocoSelezionato = MatchStage.Game(root => root.Add(new NewLevel()), isSingle: isSingle);
        stage.Match.GiocoPlayerVSCPU(Difficolta.Easy);
        stage.Until(() => stage.Match.phase == MatchPhase.Playing);
        var screen = new Bounds(default, stage.World.Screen.Size);
        foreach ((string exit, Action<MatchController> moveExit) in exits)
            foreach ((string score, Action<MatchController> moveScore) in scores)
            {
                moveScore(stage.Match);
                moveExit(stage.Match);
                Bounds[] places = [.. Chips(stage.Match).Select(box => new Bounds(box.ToScreen(box.Area.Min), box.ToScreen(box.Area.Max)))];
                // A game for one shows a single score chip, otherwise there are two. The exit
                // button adds one more.
                Assert.Equal(isSingle ? 2 : 3, places.Length);
                Assert.All(places, place => Assert.True(screen.Contains(place.Min) && screen.Contains(place.Max), $"exit {exit}, score {score}"));
                // The way out has to be drawn above the points, whatever order the two were moved
                // in.
                Assert.True(Order(stage.Match.UI_gruppoUscita) > Order(stage.Match.UI_gruppoPunteggio));
                for (int i = 0; i < places.Length; i++)
                    for (int j = 0; j < i; j++) Assert.False(Meet(places[i], places[j]), $"exit {exit}, score {score}");
            }
    }

    [Theory]
    [InlineData(.2f)]
    [InlineData(1.05f)]
    [InlineData(1.15f)]
    public void A_note_that_is_called_again_still_goes_away(float after)
    {
        var stage = new MatchStage();
        GameObject note = stage.Match.GameObject.Child("note", active: false);
        note.Add(Transitions.Snap());
        note.Add(new GoesAway { Seconds = 1 });
        note.Appari();
        stage.Wait(after);
        note.Appari();
        Assert.True(note.ActiveSelf);
        stage.Wait(3);
        Assert.False(note.ActiveSelf);
    }

    [Fact]
    public void In_a_wide_window_the_way_out_stands_beside_the_field_and_still_works()
    {
        var stage = new MatchStage();
        stage.Match.giocoSelezionato = MatchStage.Game(root => root.Add(new NewLevel()));
        stage.Match.GiocoPlayerVSPlayer();
        stage.Until(() => stage.Match.phase == MatchPhase.Playing);
        Screen screen = stage.World.Screen;
        Assert.True(FindExit().X < Screen.Width);

        screen.Resize(1920, .5f, beside: 1000);
        stage.World.Step();
        Assert.InRange(FindExit().X, Screen.Width, Screen.Width + 1000);
        // While there is room beside the field, the button stays there even when a game asks for
        // the bottom centre. The wish is remembered, though: once the window is narrow again, the
        // button stands at half the width.
        stage.Match.PlaceExitInBottomCenter();
        Assert.InRange(FindExit().X, Screen.Width, Screen.Width + 1000);

        screen.Resize(1920, .5f);
        stage.World.Step();
        Assert.Equal(Screen.Width / 2, FindExit().X, 1f);

        screen.Resize(1920, .5f, beside: 1000);
        stage.World.Step();
        // Presses at a point outside the field and keeps holding, which proves that the button
        // takes input there too.
        stage.World.Input.Press(FindExit(), FingerSource.Mouse);
        stage.Until(() => stage.Match.phase == MatchPhase.None);

        System.Numerics.Vector2 FindExit() => stage.Match.UI_gruppoUscita.GetInChildren<Bottone>()!.GameObject.Need<UiBox>().ToScreen(default);
    }

    [Fact]
    public void A_finger_that_slides_off_the_way_out_leaves_no_match()
    {
        var stage = new MatchStage();
        stage.Play(new NewLevel());
        Finger finger = stage.World.Input.Press(stage.Match.UI_gruppoUscita.GetInChildren<Bottone>()!.Get<UiBox>()!.ToScreen(default), FingerSource.Mouse);
        stage.Wait(.3f);
        stage.World.Input.Move(finger, stage.World.Screen.Center);
        // With the .3 before the slide, the finger is down for 2.3 seconds, long enough to leave
        // had it stayed on the button.
        stage.Wait(2);
        Assert.Equal(MatchPhase.Playing, stage.Match.phase);
    }

    private static IEnumerable<UiBox> Chips(MatchController match) =>
        match.UI_gruppoPunteggio.AllInChildren<ScoreText>().Select(text => text.GameObject.Parent!)
            .Append(match.UI_gruppoUscita.GetInChildren<Bottone>()!.GameObject).Select(part => part.Need<UiBox>());

    /// <summary>What is drawn later has the greater one.</summary>
    private static int Order(GameObject group) => group.Parent!.Transform.SiblingIndex * 10 + group.Transform.SiblingIndex;

    /// <summary>
    /// Boxes that merely touch do not meet, because the comparisons are strict: with one from 0 to
    /// 10 and the next from 10 to 20, 10 &lt; 10 is false.
    /// </summary>
    private static bool Meet(Bounds a, Bounds b) => a.Min.X < b.Max.X && b.Min.X < a.Max.X && a.Min.Y < b.Max.Y && b.Min.Y < a.Max.Y;
}

/*
 * Checks how the halves of the screen are laid out and how their sticks read a finger, with small
 * levels played on a HubStage. The template given to HubStage.Game builds the views or sticks and
 * hands them out through captured variables, so these are set only once the match has opened.
 * Viewports are fractions of the screen, with 0 at the lower edge.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix.Hub.Tests;

public sealed class HalfFieldTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(150)]
    public void Two_views_share_what_a_banner_leaves_of_the_screen(float banner)
    {
        var stage = new HubStage();
        HalfField red = null!, blue = null!;
        stage.Hub.giocoSelezionato = HubStage.Game(root =>
        {
            root.Add(new NewLevel());
            red = HalfField.AddView(root.Child("Red"), Giocatore.ROSSO, new(10, 10), Palette.Sand);
            blue = HalfField.AddView(root.Child("Blue"), Giocatore.BLU, new(10, 10), Palette.Sand);
        });
        stage.Hub.GiocoPlayerVSCPU(Difficolta.Easy);
        stage.Until(() => stage.Hub.fase == MatchPhase.Playing);
        // The footer changes while the match is running, so the views have to follow it and not
        // just start out right.
        stage.World.Screen.Footer = banner;
        stage.Wait(.1f);

        Bounds lower = red.View!.Viewport, upper = blue.View!.Viewport;
        // On a screen 1500 high a banner of 150 would start the lower view at .1 and leave each
        // view .45.
        Assert.Equal(banner / stage.World.Screen.Height, lower.Min.Y, .001f);
        Assert.Equal(lower.Height, upper.Height, .001f);
        Assert.Equal(lower.Max.Y, upper.Min.Y, .001f);
        Assert.Equal(Vector2.One, upper.Max);
    }

    /// <summary>Whoever sits at the upper edge sees the screen upside down, but up on the screen stays up.</summary>
    [Theory]
    [InlineData(Giocatore.ROSSO, false)]
    [InlineData(Giocatore.BLU, false)]
    [InlineData(Giocatore.BLU, true)]
    public void Sticks_point_where_they_are_pulled_on_the_screen(Giocatore side, bool isFaceToFace)
    {
        var stage = new HubStage();
        stage.World.Service<Facing>().Forced = isFaceToFace;
        JoystickMobile left = null!, right = null!;
        stage.Hub.giocoSelezionato = HubStage.Game(root =>
        {
            root.Add(new NewLevel());
            GameCamera.Add(root, new(10, 18), Palette.Sand);
            (left, right) = HalfField.Add(root, side, new(10, 18)).AddTwoSticks();
        });
        stage.Hub.GiocoPlayerVSPlayer();
        // The cooldown has to exist and be over; until then the finger would come too early to
        // count as play.
        stage.Until(() => stage.Hub.cooldown is { isPlaying: false } && stage.Hub.fase == MatchPhase.Playing);

        // A quarter or three quarters up, so that the finger lands in the half of the side under
        // test.
        float height = stage.World.Screen.Height * (side == Giocatore.ROSSO ? .25f : .75f);
        Finger finger = stage.World.Input.Press(new(stage.World.Screen.Size.X * .2f, height), FingerSource.Touch);
        stage.Wait(.05f);
        stage.World.Input.Move(finger, finger.Position + new Vector2(80, 60));
        stage.Wait(.3f);
        // The left of the screen is the right hand of somebody opposite.
        Vector2 way = (isFaceToFace ? right : left).direzione;
        // A pull of 80 and 60 is 100 long and points to (.8, .6), so both limits leave some slack.
        Assert.True(way is { X: > .5f, Y: > .4f }, $"The stick points to {way}.");
    }
}

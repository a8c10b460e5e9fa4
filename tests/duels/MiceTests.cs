/*
 * Checks how the mice are steered, what the cat's paw does to them and how cheese returns. A mouse
 * turns on the spot until its half of the screen is held, then runs the way it faces; negative y
 * is red's half and positive y blue's. Where steering is not the subject, the tests set rigid body
 * positions directly.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Topolini;

namespace Doravix.Games.Duels.Tests;

public sealed class MiceTests
{
    private readonly MatchTable table = new(MiceGame.Gioco);

    [Fact]
    public void A_mouse_runs_ahead_while_its_half_is_held_and_turns_otherwise()
    {
        ControllerTopolini game = Begin();
        Topolino mouse = game.topoBlu;
        float angle = mouse.myTrans.LocalAngle;
        table.Wait(.2f);
        Assert.NotEqual(angle, mouse.myTrans.LocalAngle);
        (Vector2 start, Vector2 way) = (mouse.Transform.Position2, mouse.myTrans.Up.AsVector2());
        Finger finger = table.Press(new(3, 4));
        table.Wait(.5f);
        // The dot product counts only movement along the heading the mouse had before the press,
        // so sliding sideways would not pass.
        Assert.True(Vector2.Dot(mouse.Transform.Position2 - start, way) > 1);
        // Taken away, as when the window loses the focus.
        table.World.Input.Cancel(finger);
        table.Wait(.1f);
        Assert.True(mouse.isFermo);
    }

    [Fact]
    public void Whoever_holds_the_half_since_before_GO_runs_at_once()
    {
        ControllerTopolini game = table.Open<ControllerTopolini>();
        table.Press(new(3, -4));
        table.Until(() => game.canTap);
        table.Wait(.1f);
        Assert.Equal((false, true), (game.topoRosso.isFermo, game.topoBlu.isFermo));
    }

    [Fact]
    public void A_paw_flattens_whom_it_comes_down_on_and_only_blocks_who_comes_later()
    {
        ControllerTopolini game = Begin();
        ZampaGatto paw = game.zampe[1];
        // Red waits at the paw's height, one unit left of its central position, and blue stands 3
        // units higher, so the paw comes down on red only.
        Vector2 under = new(paw.posizioneCentrale - 1, paw.Transform.Position.Y);
        game.topoRosso.myRigid.Position = under;
        game.topoBlu.myRigid.Position = under + new Vector2(0, 3);
        paw.Entra(1);
        table.Until(() => game.topoRosso.isStunnato);
        Finger finger = table.Press(new(3, -4));
        Assert.True(game.topoRosso.isFermo);
        table.Wait(.15f);
        // Blue is put under the paw after it has come down. It must be pushed out more than 1 unit
        // up or down, without being stunned.
        game.topoBlu.myRigid.Position = under + new Vector2(-2, .3f);
        table.Wait(.3f);
        Assert.False(game.topoBlu.isStunnato);
        Assert.True(MathF.Abs(game.topoBlu.Transform.Position.Y - under.Y) > 1);
        table.Until(() => !game.topoRosso.isStunnato);
        Assert.Equal(BodyKind.Dynamic, game.topoRosso.myRigid.Kind);
        // Whoever held on through the stars has to press again.
        table.Wait(.1f);
        Assert.True(game.topoRosso.isFermo);
        table.World.Input.Release(finger);
        table.Wait(.1f);
        table.Press(new(3, -4));
        table.Wait(.1f);
        Assert.False(game.topoRosso.isFermo);
    }

    [Fact]
    public void There_is_cheese_again_and_again_far_from_both()
    {
        ControllerTopolini game = Begin();
        for (int points = 1; points <= 3; points++)
        {
            table.Until(game.IsFormaggioAttivo);
            foreach (Topolino mouse in new[] { game.topoRosso, game.topoBlu })
                Assert.True(Vector2.Distance(mouse.Transform.Position2, game.formaggio.Transform.Position2) > 4);
            game.topoRosso.myRigid.Position = game.formaggio.Transform.Position2;
            // Waiting for the cheese to vanish as well keeps the next round from taking the eaten
            // piece for a new one.
            table.Until(() => game.punteggioRosso == points && !game.IsFormaggioAttivo());
        }
    }

    private ControllerTopolini Begin()
    {
        ControllerTopolini game = table.Open<ControllerTopolini>();
        table.Until(() => game.canTap);
        return game;
    }
}

/*
 * Plays the artillery game on a match table and checks its ground, shells, scoring, touch control
 * and bot. Open starts the game and returns once it can be tapped. After that a test digs holes,
 * fires or explodes something, lets time run and compares positions or scores. The ground is asked
 * both through HeightBelow and with a physics ray, and the two must agree.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Turret;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.NPlayers.Tests;

public sealed class ArtilleryTests
{
    private readonly MatchTable table = new(ArtilleryGame.Gioco);
    private ControllerTurret game = null!;

    [Fact]
    public void A_hole_opens_the_way_for_shells_in_the_same_frame()
    {
        Open();
        Vector2 above = new(0, 10);
        float before = Surface();
        Assert.Equal(before, game.gameGround.HeightBelow(above), .05f);

        GameObject blast = game.GameObject.Child("Blast");
        blast.Transform.Position2 = new(0, before);
        game.gameGround.MakeAHole(blast.Add(new CircleCollider { Radius = 1, IsTrigger = true }));
        // No step lies between digging and asking. A circle of radius 1 centred on the surface
        // lowers it by 1, and both the height and the ray must know that at once.
        Assert.Equal(before - 1, game.gameGround.HeightBelow(above), .05f);
        Assert.Equal(before - 1, Surface(), .05f);

        float Surface() => table.World.Physics2D.Raycast(above, -Vector2.UnitY, 30, table.World.Layers.Mask("Ground"))!.Value.Point.Y;
    }

    [Fact]
    public void Shells_spring_off_the_edge_of_the_window_also_when_that_has_changed()
    {
        Open();
        table.World.Screen.Resize(Screen.MinHeight, 1);
        table.Wait(.1f);
        // Read after the resize, because the wall has to follow the area the camera shows now.
        float edge = game.gameCamera.VisibleArea.Max.X;
        Assert.Equal(edge, table.World.Physics2D.Raycast(new(0, 12), Vector2.UnitX, 30)!.Value.Point.X, .5f);
    }

    [Fact]
    public void Nothing_digs_through_the_lower_layer_and_a_snail_sinks_down_to_it()
    {
        Open();
        float before = game.redTurret.Transform.Position2.Y;
        // The blasts have radius 2 and centres 0 to 7 below the snail, so they reach 9 down. The
        // snail still sinks by just 5, which is where the lower layer holds.
        for (int i = 0; i < 8; i++)
        {
            GameObject blast = game.GameObject.Child("Blast");
            blast.Transform.Position2 = game.redTurret.Transform.Position2 - new Vector2(0, i);
            game.gameGround.MakeAHole(blast.Add(new CircleCollider { Radius = 2, IsTrigger = true }));
        }
        table.Wait(2);
        Assert.Equal(before - 5, game.redTurret.Transform.Position2.Y, .3f);
    }

    [Theory]
    [InlineData(BulletTypes.normal, 0)]
    [InlineData(BulletTypes.bouncy, 2)]
    public void Only_bouncing_shells_spring_off_the_ground(BulletTypes type, int bounces)
    {
        Open();
        // Built inactive so that the shell is in place before it starts to live.
        BulletTurret shell = ShellTemplate.Build(game.GameObject.Child("Shell", active: false), game, game.redTurret, type);
        shell.Transform.Position2 = new(0, 6);
        shell.GameObject.SetActive(true);
        int left = int.MaxValue;
        table.Until(() =>
        {
            // Keeps the last value from before the explosion. The count runs down from
            // bounceTimes, so a bouncy shell ends 2 below it and a normal one still has them all.
            // A shell that was never seen alive leaves int.MaxValue and fails the test.
            if (!shell.exploded) left = shell.bounces;
            return shell.exploded;
        });
        Assert.Equal(game.currentTurretData.bounceTimes - bounces, left);
        Assert.Equal(0, game.activeBullets);
    }

    [Fact]
    public void Who_blows_up_their_own_snail_gives_the_other_one_the_point()
    {
        Open();
        // The explosion belongs to RED and hits RED's own snail, so the point goes to BLUE.
        game.AddExplosion(game.redTurret.Transform.Position2, Player.RED, BulletTypes.normal);
        table.Wait(.2f);
        Assert.Equal((0, 1), (game.scores.Get(Player.RED), game.scores.Get(Player.BLUE)));
    }

    [Fact]
    public void Whoever_rests_a_thumb_on_the_screen_fires_with_the_other()
    {
        Open();
        // The thumb is never released. Both shots must come from the second finger, which aims for
        // half a second and fires on letting go.
        table.Press(new(-2, -7));
        table.Wait(.5f);
        for (int shots = 1; shots <= 2; shots++)
        {
            Finger finger = table.Press(new(2, -7));
            table.Wait(.5f);
            table.World.Input.Release(finger);
            table.Wait(.05f);
            // Neither aiming nor loaded right after the release means that the shot has gone. The
            // next round has to wait for the reload.
            Assert.False(game.redTurret.isAiming || game.redTurret.IsLoaded);
            table.Until(() => game.redTurret.IsLoaded);
        }
    }

    [Fact]
    public void The_bot_hits_when_it_means_to()
    {
        Open(Difficolta.Hard);
        game.SetDifficulty(1);
        table.Until(() => game.scores.Get(Player.BLUE) > 0);
        // The bot plays BLUE. A point for RED would mean that it had blown up its own snail first.
        Assert.Equal(0, game.scores.Get(Player.RED));
    }

    private void Open(Difficolta? against = null)
    {
        game = table.Open<ControllerTurret>(against);
        table.Until(() => game.canTap);
        game.DisableStartInfo();
    }
}

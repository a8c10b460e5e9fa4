/*
 * Tests jumping onto bricks that slide in from the side, mostly by timing the jump to fractions of
 * a second. Open starts a match and then switches the controller off, so that bricks come just
 * when a test sends them. Meet sends red one or two bricks, jumps at the wanted lead and returns
 * the points gained and whether the bird is dead. Both helpers work on the table and game fields,
 * so Open has to come first.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.NPlayers.StackJump;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.NPlayers.Tests;

public sealed class StackJumpTests
{
    private MatchTable table = null!;
    private ControllerStackJump game = null!;

    private StackJump Red => game.Lanes[0];
    private StackJump Blue => game.Lanes[1];

    [Theory]
    [InlineData(.18f, false, 1, false)]
    [InlineData(.18f, true, 2, false)]
    [InlineData(.45f, false, 0, false)] // too early: the brick is stopped on its way
    [InlineData(0, false, 0, true)]
    public void The_later_the_jump_the_better_until_it_is_too_late(float lead, bool isDouble, int points, bool falls)
    {
        Open();
        // The lead is the time left before the brick would hit. At .18 the bird lands and scores,
        // at .45 it comes down too soon for a point but survives, and 0 stands for no jump at all,
        // so it is knocked off.
        Assert.Equal((points, falls), Meet(lead, isDouble, seconds: 1.4f));
    }

    [Theory]
    [InlineData(Difficolta.Easy)]
    [InlineData(Difficolta.Medium)]
    [InlineData(Difficolta.Hard)]
    public void The_slowest_and_the_fastest_brick_can_score_even_when_they_are_two(Difficolta difficulty)
    {
        foreach (bool slowest in new[] { true, false })
        {
            bool scores = false;
            // Looks for any lead from .1 up to .3 that brings the full 2 points and stops at the
            // first one. Each try needs a new match, because a failed one may leave the bird
            // knocked off.
            for (float lead = .1f; lead < .3f && !scores; lead += .02f)
            {
                Open(difficulty);
                // brickMovementTime is a range of seconds: Y is the longest time and so the
                // slowest brick, X the fastest.
                scores = Meet(lead, isDouble: true, slowest ? game.brickMovementTime.Y : game.brickMovementTime.X).Points == 2;
            }
            Assert.True(scores);
        }
    }

    [Fact]
    public void Who_was_knocked_off_misses_bricks_and_comes_back_to_jump_again()
    {
        Open();
        Meet(lead: 0, isDouble: false, seconds: 1);
        BrickStackJump hit = Red.lastBrick!;
        Red.SpawnNewBrick(1, isRightSide: true, isDoubleBrick: false);
        // Sending a brick to a bird that is down does nothing, so the last brick is still the one
        // that hit it.
        Assert.Same(hit, Red.lastBrick);

        // Being alive is not enough: a jump before canJump would be lost and spoil the next
        // meeting.
        table.Until(() => !Red.isDead && Red.character.canJump);
        // It comes back above the brick that hit it and not at the old height.
        Assert.True(Red.character.Transform.Position2.Y > hit.Transform.Position2.Y);
        Assert.Equal((1, false), Meet(lead: .18f, isDouble: false, seconds: 1.4f));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_half_of_the_screen_moves_its_own_bird_which_is_turned_only_for_somebody_at_the_upper_edge(bool isFaceToFace)
    {
        Open(facing: isFaceToFace);
        Vector2 upper = table.World.Screen.Size * new Vector2(.2f, .9f);
        // A short tap in the upper half. Blue must jump and red must stay standing.
        table.World.Input.Release(table.World.Input.Press(upper, FingerSource.Touch));
        table.Wait(.1f);
        Assert.Equal((CharacterStackJump.Standing, CharacterStackJump.Jumping), (Red.character.currentState, Blue.character.currentState));
        // Compared on the screen and not in the world, because it is the camera that is turned.
        // Seen there, the bird lies below the middle of its lane just when the players sit face to
        // face.
        Assert.Equal(isFaceToFace, Blue.gameCamera.ToScreen(Blue.character.Transform.Position2).Y < Blue.gameCamera.ToScreen(Blue.screenCenter.Position2).Y);
    }

    /// <summary>Both get the same brick at the same moment, so equals often land in the same step.</summary>
    [Fact]
    public void When_both_land_on_their_last_brick_at_once_the_match_goes_on()
    {
        Open();
        // One point short of the goal, so that either landing alone would win the match.
        foreach (Player player in new[] { Player.RED, Player.BLUE }) game.IncreasePlayerScore(player, game.scoreToWin - 1);
        Blue.SpawnNewBrick(1.4f, isRightSide: true, isDoubleBrick: false);
        table.Until(() => Blue.lastBrick is not null);
        Red.SpawnNewBrick(1.4f, isRightSide: true, isDoubleBrick: false);
        Collider2D bird = Red.character.GameObject.Need<BoxCollider>();
        float speed = (Red.lastBrick!.Transform.Position2.X - Red.screenCenter.Position2.X) / 1.4f;
        // Speed times .18 is the gap that is left .18 seconds before contact. A brick with 7 units
        // to go in 1.4 seconds moves at 5 per second, so the jump comes at a gap of .9.
        table.Until(() => Red.lastBrick.leftPoint.X - bird.Bounds.Max.X <= .18f * speed);
        // Both jumps are given between the same two steps, so neither bird has a lead.
        game.Jump((int)Player.RED);
        game.Jump((int)Player.BLUE);
        table.Until(() => Red.lastBrick.scoreCalculated && Blue.lastBrick!.scoreCalculated);
        table.Wait(.1f);
        long before = game.scoreToWin - 1;
        // Neither gets the deciding point: both scores stay one short and the match is not won.
        Assert.Equal((false, before, before), (game.gameWon, game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
    }

    /// <summary>Starts a match whose bricks come only when the test sends them.</summary>
    private void Open(Difficolta? against = null, bool facing = false)
    {
        table = new(StackJumpGame.Gioco);
        // Has to be set before the game opens, as the seating shapes the cameras of the match.
        table.World.Service<Facing>().Forced = facing;
        game = table.Open<ControllerStackJump>(against);
        table.Until(() => game.canTap && Red.character.canJump);
        // Comes last, because the controller must still run to bring the match to the point where
        // a bird can jump.
        game.Enabled = false;
    }

    /// <summary>Sends red a brick and lets the bird jump so many seconds before it would be hit, or not at all.</summary>
    private (long Points, bool Falls) Meet(float lead, bool isDouble, float seconds)
    {
        long before = game.scores.Get(Player.RED);
        Red.SpawnNewBrick(seconds, isRightSide: true, isDoubleBrick: false);
        if (isDouble) Red.SpawnNewBrick(seconds, isRightSide: true, isDoubleBrick: true);
        // Read after all bricks are sent, so with two of them the lead is measured on the later
        // one.
        BrickStackJump brick = Red.lastBrick!;
        Collider2D bird = Red.character.GameObject.Need<BoxCollider>();
        float speed = (brick.Transform.Position2.X - Red.screenCenter.Position2.X) / seconds;
        // The brick comes from the right, so its left edge and the right edge of the bird meet
        // first. With a lead of 0 the second half is never true, and this waits until the brick
        // has been counted.
        table.Until(() => brick.scoreCalculated || lead > 0 && brick.leftPoint.X - bird.Bounds.Max.X <= lead * speed);
        if (lead > 0) game.Jump((int)Player.RED);
        table.Until(() => brick.scoreCalculated);
        // Returned as a difference, so that a second meeting in the same match is not mixed up
        // with points from before.
        return (game.scores.Get(Player.RED) - before, Red.isDead);
    }
}

/*
 * Checks how coins and notes are dragged home by touch, mouse, keys and bot, and what becomes of
 * money that is contested, ignored or let go. Begin switches the game off once it can be played,
 * so no other money disturbs a test, and Lay then creates one piece and lets it settle. A grip
 * shows in the piece's GripCount and as an active hook in the pool, so the tests read both to see
 * whether a pull has really ended.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Rubasoldi;

namespace Doravix.Games.Duels.Tests;

public sealed class MoneyTests
{
    private readonly MatchTable table = new(MoneyGame.Gioco);

    /// <summary>
    /// A coin is worth 1 and a note 3. Way -1 pulls down to y -9, red's safe, and way 1 up to y 9,
    /// blue's.
    /// </summary>
    [Theory]
    [InlineData(false, -1, 1, 0)]
    [InlineData(true, -1, 3, 0)]
    [InlineData(false, 1, 0, 1)]
    public void What_reaches_a_safe_is_its_owners(bool note, int way, int red, int blue)
    {
        ControllerRubasoldi game = Begin();
        Trascinabile piece = Lay(game, note);
        Finger finger = table.Press(piece.Transform.Position2);
        Pull(finger, new(0, way * 9));
        table.Until(() => !piece.GameObject.ActiveSelf);
        Assert.Equal((red, blue), (game.punteggioRosso, game.punteggioBlu));
        Assert.All(game.poolRampini.oggettiPool, hook => Assert.False(hook.ActiveSelf));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tug_of_war_holds_a_coin_and_tears_a_note(bool note)
    {
        ControllerRubasoldi game = Begin();
        Trascinabile piece = Lay(game, note);
        Vector2 place = piece.Transform.Position2;
        // The fingers land .3 below and .3 above the centre, near enough for both to grip the same
        // piece, which the count of 2 confirms.
        Finger down = table.Press(place - new Vector2(0, .3f)), up = table.Press(place + new Vector2(0, .3f));
        table.Wait(.1f);
        Assert.Equal(2, piece.GripCount);
        Pull(down, new(0, -7));
        Pull(up, new(0, 7));
        table.Wait(1);
        Assert.Equal(!note, piece.GameObject.ActiveSelf);
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
        // A torn note gives both hooks back to the pool. A coin stays in play with both still
        // attached, held near the middle by the equal pulls.
        Assert.Equal(note ? 0 : 2, game.poolRampini.oggettiPool.Count(hook => hook.ActiveSelf));
        if (!note) Assert.InRange(piece.Transform.Position2.Y, -.5f, .5f);
    }

    [Fact]
    public void The_bot_pulls_with_a_finger_of_its_own_and_lifts_it()
    {
        ControllerRubasoldi game = Begin(Difficolta.Hard);
        Trascinabile piece = Lay(game, false);
        // Begin has switched the game off, so the bot is told directly which piece to take.
        game.fingers.Prendi(piece);
        table.Until(() => piece.GripCount == 1);
        table.Until(() => game.punteggioBlu == 1);
        table.Wait(.1f);
        Assert.Equal(0, game.fingers.GripCount);
        Assert.DoesNotContain(table.World.Input.Fingers.ToArray(), finger => finger.IsDown);
    }

    [Fact]
    public void Money_that_nobody_wants_makes_room_for_more()
    {
        ControllerRubasoldi game = Begin();
        // Begin switched the supply off; this test is about new money, so it comes on again.
        game.Enabled = true;
        table.Until(() => game.moneteInGioco == 4);
        Trascinabile oldest = game.Pieces.First(piece => piece.IsFree);
        table.Until(() => !oldest.GameObject.ActiveSelf);
        table.Until(() => game.moneteInGioco == 4);
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void Money_that_somebody_saves_is_seen_again_and_stays_when_they_let_go()
    {
        Trascinabile piece = Lay(Begin(), false);
        // An untouched piece fades. The test waits until it is nearly gone, so that the full alpha
        // after the grip shows a real recovery.
        table.Until(() => piece.spriteRenderer.Color.A < .3f);
        Finger finger = table.Press(piece.Transform.Position2);
        table.Until(() => piece.GripCount == 1);
        Assert.Equal(1, piece.spriteRenderer.Color.A);
        table.World.Input.Release(finger);
        table.Wait(2);
        Assert.True(piece.IsFree);
    }

    [Fact]
    public void Money_that_is_let_go_beside_the_window_can_still_be_seen_and_taken()
    {
        Trascinabile piece = Lay(Begin(), false);
        Finger finger = table.Press(piece.Transform.Position2, FingerSource.Mouse);
        // The finger goes far out to x 15, yet after the release a press at (4, 0) must reach the
        // piece, so it may not be left out there.
        Pull(finger, new(15, 0));
        table.Wait(.5f);
        table.World.Input.Release(finger);
        table.Wait(.1f);
        table.Press(new(4, 0), FingerSource.Mouse);
        table.Until(() => piece.GripCount == 1);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Keys_find_the_money_and_carry_it_home_held_or_only_touched(bool isTouched)
    {
        ControllerRubasoldi game = Begin();
        Lay(game, false);
        table.World.Input.Press(Key.Enter);
        table.Wait(.1f);
        // Either way .2 seconds pass between Enter and Up; only in the touched case is Enter
        // already released when the piece is carried.
        if (isTouched) table.World.Input.Release(Key.Enter);
        table.Wait(.1f);
        table.World.Input.Press(Key.Up);
        table.Until(() => game.punteggioBlu == 1);
    }

    [Fact]
    public void A_world_that_ends_in_the_middle_of_a_pull_logs_no_fault()
    {
        var faults = new List<LogLine>();
        void Hear(LogLine line)
        {
            // Heard belongs to the type and not to this table, so lines from elsewhere may arrive
            // too; only faults with Trascinabile in their stack trace are kept.
            if (line.Fault?.StackTrace?.Contains(nameof(Trascinabile)) == true) faults.Add(line);
        }
        Trascinabile piece = Lay(Begin(), false);
        table.Press(piece.Transform.Position2);
        table.Until(() => piece.GripCount == 1);
        EngineLog.Heard += Hear;
        table.World.Close();
        EngineLog.Heard -= Hear;
        Assert.Empty(faults);
    }

    /// <summary>A piece that has grown and come to rest.</summary>
    private Trascinabile Lay(ControllerRubasoldi game, bool note)
    {
        Trascinabile piece = game.Crea(note, default)!;
        table.Wait(.6f);
        return piece;
    }

    /// <summary>
    /// Fingers move in screen coordinates, so the place in the world is converted first.
    /// </summary>
    private void Pull(Finger finger, Vector2 place) => table.World.Input.Move(finger, table.OnScreen(place));

    /// <summary>No further money comes.</summary>
    private ControllerRubasoldi Begin(Difficolta? against = null)
    {
        ControllerRubasoldi game = table.Open<ControllerRubasoldi>(against);
        table.Until(() => game.canTap);
        game.Enabled = false;
        return game;
    }
}

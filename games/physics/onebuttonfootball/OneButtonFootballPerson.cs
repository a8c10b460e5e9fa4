/*
 * Plays a seat by pressing its button through World.Input. Act presses when the ball is near one
 * of the seat's men and sets liftAt; Frame lets go once the clock has passed that time. The held
 * finger links the two: while there is one, Act does nothing.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Presses when the ball comes near one of its two, a little late and not always, and holds on for a moment.</summary>
internal sealed class OneButtonFootballPerson : ScriptedPerson
{
    private const float Reach = 2.1f, HeadReach = 1.5f;
    private static readonly Vector2 HeadPlace = new(0, 4.2f);
    private OneButtonFootballController game = null!;
    private OneButtonFootballKicker[] men = [];
    private Finger? finger;
    private double liftAt;

    protected override (float Low, float High) Pace => (.09f, .22f);

    protected override void Created()
    {
        game = GameObject.Need<OneButtonFootballController>();
        // Searched once and kept, so men that are switched off at this moment are taken in too.
        men = [.. GameObject.AllInChildren<OneButtonFootballKicker>(includeInactive: true).Where(man => man.myPlayer == Player)];
    }

    protected override void OnDisabled() => Lift();

    protected override void Frame()
    {
        base.Frame();
        if (World.Clock.Time > liftAt) Lift();
    }

    protected override void Act()
    {
        if (!game.canTap || finger is not null || game.ball is not { } ball) return;
        Vector2 place = ball.Transform.Position2;
        // Two circles for each man. A ball 5.5 straight above him is too far from the lower one,
        // but only 1.3 from HeadPlace, so it counts.
        if (!men.Any(man => Vector2.Distance(man.Transform.Position2 + new Vector2(man.Forward * .3f, .9f), place) < Reach
            || Vector2.Distance(man.Transform.Position2 + HeadPlace, place) < HeadReach)) return;
        finger = World.Input.Press(game.buttons[Player].GameObject.Need<SeatControl>().ScreenPosition, FingerSource.Bot, Seat);
        liftAt = World.Clock.Time + Random.Between(.12f, .35f);
    }

    private void Lift()
    {
        if (finger is not null) World.Input.Release(finger);
        finger = null;
    }
}

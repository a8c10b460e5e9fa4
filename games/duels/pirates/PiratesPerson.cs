/*
 * Plays the duel as a scripted person who drags a real input finger, so its moves go through the
 * same touch handling as a player's. Created draws one shakiness for the whole match; each Act
 * then aims at the nearest ball that is coming in.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pirati;

/// <summary>Slides the lid under the next ball, with a hand that is not quite steady.</summary>
internal sealed class PiratesPerson : ScriptedPerson
{
    private const float Steadiest = .5f, Shakiest = 2.2f;
    private ControllerPirati game = null!;
    private NavePirata own = null!;
    private Finger? finger;
    private float shake;

    protected override (float Low, float High) Pace => (.08f, .3f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerPirati>();
        own = game.Of(Giocatore);
        shake = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        if (!game.canTap) return;
        float forward = own.giocatore.ToForward();
        // Balls flying away or already past the lid are left out, as the lid can no longer meet
        // them.
        Transform? next = game.poolPalleCannone.oggettiPool.Where(ball => ball.ActiveSelf && ball.Need<PallaCannone>().direzione.Y * forward < 0)
            .Select(ball => ball.Transform).Where(ball => (ball.Position2.Y - own.scudo.Position2.Y) * forward > 0).MinBy(ball => ball.Position2.Y * forward);
        if (next is null) return;
        // A shake above the lid's reach of about 1.57 can miss the ball.
        Vector2 place = Camera.Main(World)!.ToScreen(own.scudo.Position2 with { X = next.Position2.X + Random.Between(-shake, shake) });
        if (finger is null) finger = World.Input.Press(place, FingerSource.Bot, Seat);
        else World.Input.Move(finger, place);
    }
}

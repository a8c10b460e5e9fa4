/*
 * Plays pinball with a simulated finger. Each frame it first lets go of a press that has lasted
 * long enough, then presses the half of the screen where the ball is, once the ball has passed a
 * line. The line is drawn anew after each press, within an error chosen once per player.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinball;

/// <summary>Watches the ball come and slaps at it, now and then too late.</summary>
internal sealed class PinballPerson : ScriptedPerson
{
    private const float HoldSeconds = .18f, Rest = .12f, Earliest = 3.5f, Latest = 4.9f, LeastError = .15f, MostError = .8f;
    private ControllerPinball game = null!;
    private Finger? finger;
    private double releases, ready;
    private float error, line;

    private float Side => Seat == Seat.Red ? -1 : 1;

    protected override void Created()
    {
        game = GameObject.Need<ControllerPinball>();
        error = Random.Between(LeastError, MostError);
        ChooseLine();
    }

    protected override void OnDisabled()
    {
        // Otherwise a finger held at this moment would stay down.
        if (finger is not null) World.Input.Release(finger);
    }

    protected override void Frame()
    {
        double now = World.Clock.Time;
        if (finger is not null && now >= releases)
        {
            World.Input.Release(finger);
            (finger, ready) = (null, now + Rest);
            ChooseLine();
        }
        Vector2 ball = game.posizionePallina;
        // Multiplying by Side makes both ends positive: for red a ball at -4.3 counts as 4.3.
        if (finger is not null || now < ready || !game.canTap || ball.Y * Side < line) return;
        finger = World.Input.Press(Camera.Main(World)!.ToScreen(new Vector2(ball.X > 0 ? 1.5f : -1.5f, Side * 4)), FingerSource.Bot, Seat);
        releases = now + HoldSeconds;
    }

    protected override void Act() { }

    private void ChooseLine() => line = Math.Clamp(4.1f + Random.Between(-error, error), Earliest, Latest);
}

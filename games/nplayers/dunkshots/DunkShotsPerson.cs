/*
 * Plays a seat by tapping its control, as a person would. At each turn it takes the first hoop of
 * its ball that still has an active score area, and taps while the ball is too low and not yet
 * close.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>Flaps to get above the next hoop, and misjudges now the height, now the moment to stop.</summary>
internal sealed class DunkShotsPerson : ScriptedPerson
{
    private const float Steadiest = .34f, Shakiest = .9f, Stop = 1.5f;
    private ControllerDunkShots game = null!;
    private Hoop? aimed;
    private float shake, above, stop;

    protected override (float Low, float High) Pace => (.1f, .24f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerDunkShots>();
        // Drawn once, so a person stays steady or shaky for as long as it lives.
        shake = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        if (!game.canTap) return;
        BallController ball = Seat == Seat.Red ? game.Player1 : game.Player2;
        Hoop? next = game.HoopsManager.HoopsOf(ball).FirstOrDefault(hoop => hoop.scoreArea.ActiveSelf);
        if (next is null) return;
        // New errors are drawn only for a new hoop. With a shake of .9 the wanted height is -.4 to
        // 1.4 above it.
        if (next != aimed) (aimed, above, stop) = (next, .5f + Random.Between(-shake, shake), Stop + Random.Between(-shake, shake));
        bool isNear = MathF.Abs(next.Transform.LocalPosition.X - ball.Transform.LocalPosition.X) < stop;
        if (!isNear && ball.Height < next.Transform.LocalPosition.Y + above) Tap(Control);
    }
}

/*
 * Plays a seat by tapping. Act waits until its own side holds the potato, draws one timing error
 * for that hold, and taps when the moment comes; losing the potato clears aiming, so the next hold
 * gets a new error.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.HotPotato;

/// <summary>Taps when its mitt about points at the next one, a little early or late.</summary>
internal sealed class HotPotatoPerson : ScriptedPerson
{
    private const float Steadiest = .05f, Shakiest = .22f, FirstAim = 4, Pause = .6f;
    private HotPotatoController game = null!;
    private Character? aiming;
    private double since;
    private float shake, slip;

    protected override (float Low, float High) Pace => (0, 0);

    protected override void Created()
    {
        game = GameObject.Need<HotPotatoController>();
        shake = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        Character holder = game.holder;
        if (!game.canTap || !holder.hasBall || holder.color.ToSeat() != Seat)
        {
            aiming = null;
            return;
        }
        double now = World.Clock.Time;
        // Seconds times speed gives degrees: a shake of .1 at 200 degrees a second is at most 40
        // off, and two draws make small slips likelier.
        if (aiming != holder) (aiming, since, slip) = (holder, now, (Random.Between(-shake, shake) + Random.Between(-shake, shake)) * game.GetRotationSpeed());
        // It turns clockwise, towards smaller angles.
        if (holder.isFirst ? now > since + Pause : MathF.IEEERemainder(holder.Facing - holder.aimingAngle, 360) < slip + FirstAim) Tap(Control);
    }
}

/*
 * Plays the bot: Created finds its own wheel and draws one care, and Act taps only while a rocket
 * is available and points far enough along Forward.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fireworks;

/// <summary>Taps when the rocket points about forwards, more or less late.</summary>
internal sealed class RocketsPerson : ScriptedPerson
{
    private const float LeastCare = -.8f, MostCare = .95f;
    private GirandolaRazzi own = null!;
    private float care;

    protected override (float Low, float High) Pace => (.15f, .5f);

    protected override void Created()
    {
        own = GameObject.Need<ControllerFireworks>().Of(Giocatore);
        care = Random.Between(LeastCare, MostCare);
    }

    protected override void Act()
    {
        // Between unit vectors the dot is the cosine of their angle: a care of .95 waits for about
        // 18 degrees, one of -.8 already taps at 143.
        if (own.isRazzoDisponibile && Vector2.Dot(own.razzo.Transform.Up.AsVector2(), own.Forward) > care) Tap(Control);
    }
}

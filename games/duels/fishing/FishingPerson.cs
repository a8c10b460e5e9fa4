/*
 * Plays one side by steering, one small step for each Act. With the hook at home it aims ahead of
 * the fish nearest to the middle and sets flicks, and the next Act lets go. Once the hook is out,
 * it reels in as soon as a fish follows or Patience has run out.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

/// <summary>Casts about to where a fish will be, waits a moment, and reels in whatever follows.</summary>
internal sealed class FishingPerson : ScriptedPerson
{
    private const float FlickSeconds = .06f, Steady = .12f, Shaky = .7f, Lead = .8f, Patience = 2.5f;
    private CannaDaPesca own = null!;
    private float hand;
    private bool flicks;
    private double castAt;

    /// <summary>
    /// A pull is let go after .06 seconds, well within the .6 that the rod takes for a flick.
    /// </summary>
    protected override (float Low, float High) Pace => flicks ? (FlickSeconds, FlickSeconds) : (.15f, .45f);

    protected override void Created()
    {
        ControllerFishing game = GameObject.Need<ControllerFishing>();
        own = game.Di(Giocatore);
        // Drawn once, so the aim stays equally steady or shaky for all casts.
        hand = Random.Between(Steady, Shaky);
    }

    protected override void Act()
    {
        if (flicks)
        {
            Steer(Vector2.Zero);
            (flicks, castAt) = (false, World.Clock.Time);
            return;
        }
        if (own.isLanciando || own.isShocking || !own.controller.canTap) return;
        float forward = own.giocatore.ToForward();
        if (own.isOut)
        {
            bool hasBite = World.FindAll<Pesce>().Any(fish => fish.isAmmaliato && fish.ammaliatore == own.giocatore);
            // The waiting counts from the letting go, where castAt is set.
            if (hasBite || World.Clock.Time > castAt + Patience) Steer(new(0, -forward));
            return;
        }
        Steer(Vector2.Zero);
        if (World.FindAll<Pesce>().Where(fish => !fish.isPescato).MinBy(fish => MathF.Abs(fish.Transform.Position.X)) is not { } prey) return;
        Vector2 way = prey.Transform.Position2 + prey.Transform.Up.AsVector2() * Lead - own.amo.Position2;
        way = Stray(Vector2.Normalize(way), hand);
        Steer(way);
        Steer(way);
        flicks = true;
    }
}

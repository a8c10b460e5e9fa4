/*
 * Plays by the stick alone: at each Act it finds the nearest part of the lap, aims .055 of a lap
 * further on, strays from that and steers with an effort drawn once at creation.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Macchinina;

/// <summary>Looks a little ahead along the track, and steers there with a thumb that is never quite right.</summary>
internal sealed class ToyCarsPerson : ScriptedPerson
{
    private const float Slowest = .3f, Fastest = .74f, Ahead = .055f, Wander = .4f, Dream = .03f;
    private ControllerMacchinine game = null!;
    private Macchinina own = null!;
    private float effort;

    protected override (float Low, float High) Pace => (.1f, .2f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerMacchinine>();
        own = game.Of(Giocatore);
        effort = Random.Between(Slowest, Fastest);
    }

    protected override void Act()
    {
        // A dream skips the steering, so the last direction stands.
        if (Random.NextSingle() < Dream) return;
        // The sum may pass 1, and At wraps it: .98 + .055 leads to .035.
        Vector2 here = own.Transform.Position2, way = Vector2.Normalize(PistaMacchinine.At(PistaMacchinine.Nearest(here) + Ahead) - here);
        way = Stray(way, Wander) * effort;
        Steer(game.canTap ? way : Vector2.Zero);
    }
}

/*
 * Plays whichever role its seat holds: Act steers in a random direction as the dragonfly, or taps
 * near where the dragonfly is heading as the chameleon.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Camaleonti;

/// <summary>Shoots beside a little, as one does at what moves, and flies about without a plan.</summary>
internal sealed class ChameleonPerson : ScriptedPerson
{
    private const float Steady = .5f, Nervous = 1.9f, Lead = 1;
    private ControllerCamaleonti game = null!;
    private float nerves;

    protected override (float Low, float High) Pace => (.35f, .9f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerCamaleonti>();
        nerves = Random.Between(Steady, Nervous);
    }

    protected override void Act()
    {
        float around = Random.Between(0, MathF.Tau);
        Vector2 any = new(MathF.Cos(around), MathF.Sin(around));
        // The push has a length between .5 and 1, and is zero while canTap is false.
        if (game.turnoCamaleonte.ToSeat() != Seat) Steer(game.canTap ? any * Random.Between(.5f, 1) : Vector2.Zero);
        else
        {
            Steer(Vector2.Zero);
            // A prey at (0, 0) flying (0, 1), with any at (1, 0) and a distance of .5, gives a tap
            // at (.5, 1), then clamped to its area.
            LibellulaCamaleonte prey = game.libellulaCamaleonte;
            if (game.camaleonte is { canLick: true, isLinguaFuori: false })
                Tap((prey.Transform.Position + new Vector3(prey.direzioneMovimento * Lead + any * Random.Between(0, nerves), 0)).ClampBox(prey.areaMovimento).AsVector2());
        }
    }
}

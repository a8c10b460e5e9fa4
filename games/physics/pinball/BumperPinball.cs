/*
 * Knocks the ball away on touch and leaves after a while. ControllerPinball shows the ghost and
 * passes AttivaBumper as the callback, which starts its countdown; when it has gone, vanished
 * tells the template to move it and order the next visit.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Pinball;

/// <summary>A ghost that comes, boxes the ball away, and goes.</summary>
public sealed class BumperPinball : Component, ITriggers2D
{
    private const float PunchSeconds = .15f, Punch = 1.2f, BurstSize = .3f, HoldSeconds = .05f;
    private const int BurstOrder = 10;

    public required GameObject meshBumper { get; init; }
    public required Figure figure { get; init; }

    /// <summary>Speed for each unit between the two middles; negative values throw the ball back.</summary>
    public required float potenzaBumper { get; init; }
    public required Body2D pallina { get; init; }

    /// <summary>Seconds that it stays.</summary>
    public float sogliaTimerVita { get; init; } = 10;
    public Sound suonoBumper { get; init; } = Sounds.Spring;
    public EventoWrapped vanished { get; } = new();

    public void AttivaBumper() => VelmaroTween.DelayedCall(GameObject, () => GameObject.Scompari(() => vanished.Invoke()), sogliaTimerVita);

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        if (other.GameObject.Tag != PallaPinball.Tag) return;
        suonoBumper.Play();
        VelmaroTween.Punch(meshBumper, Punch, 1, PunchSeconds);
        figure.Feel(Mood.Angry, .6f);
        World.Clock.Hold(HoldSeconds);
        // This replaces the ball's velocity instead of adding to it. With a power of -9 and the
        // ball .9 to the right, the difference is -.9 and the new speed 8.1 to the right, away
        // from the ghost.
        pallina.Velocity = potenzaBumper * (Transform.Position2 - pallina.Position);
        VFXManager.Instance.Esplosione(TipoImpatto.Radiale, Transform.Position, -Vector3.UnitZ, Vector3.UnitY, new(0, 0, 0), BurstSize, BurstOrder);
    }
}

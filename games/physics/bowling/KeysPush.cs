using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>
/// Throws the ball as soon as somebody presses the key that leads ahead, however briefly: a finger that keys lead would need a while to cross
/// the line.
/// </summary>
internal sealed class KeysPush : Component
{
    // On the lane, as a finger would flick it.
    private const float Ahead = 1.8f, Slant = .2f;
    private bool wasHeld;

    private ControllerBowling level => field ??= GameObject.NeedInParents<ControllerBowling>();
    public required Giocatore side { get; init; }

    protected override void Frame()
    {
        Vector2 way = World.Input.Axis(side.ToSeat());
        // The far player sees the lane run down the screen.
        if (side.ToReadingAngle() != 0) way = -way;
        bool isHeld = way.Y > 0;
        if (isHeld && !wasHeld && level.turno == side && level.canTap && !level.pallaLanciata && level.trigger.IsActive) level.Lancia(new(way.X * Slant, 0, Ahead));
        wasHeld = isHeld;
    }
}

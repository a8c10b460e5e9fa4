using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Keeps a thumb on its only stick for the whole match, and always pushes it to the edge.</summary>
public abstract class StickPerson : ScriptedPerson
{
    private Finger? thumb;

    /// <param name="error">How far the goal at the end of the way may be missed, to each side.</param>
    protected void Push(Vector2 way, float error)
    {
        if (thumb is not { IsDown: true }) thumb = World.Input.Press(Control.ScreenPosition, FingerSource.Bot, Seat);
        way += new Vector2(Random.Between(-1, 1), Random.Between(-1, 1)) * error;
        World.Input.Move(thumb, Control.ScreenPosition + Vector2.Normalize(way) * Control.ScreenRadius);
    }

    protected override void OnDisabled()
    {
        if (thumb is not null) World.Input.Release(thumb);
    }
}

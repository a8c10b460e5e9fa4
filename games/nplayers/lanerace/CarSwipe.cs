using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>What the finger of one side does. It may draw several strokes without being lifted.</summary>
internal sealed class CarSwipe(ZezidOrorSettings settings)
{
    private Finger? finger;

    // Where the present stroke began, as the side's own view shows it.
    private Vector2 start;

    /// <summary>Lane changes since the finger came down.</summary>
    public int InputsInSequence { get; private set; }

    public void Begin(Finger finger, Vector2 place) => (this.finger, start, InputsInSequence) = (finger, place, 0);

    public void Follow(Finger finger, Vector2 place, ZezidOrorEntity car)
    {
        // One that already lay there at GO, or that outlasts another, need not be lifted first.
        if (this.finger is null && finger.IsDown) Begin(finger, place);
        if (finger != this.finger) return;
        // A quick flick is over before anybody saw it move.
        if (finger.Phase != FingerPhase.Cancelled) Read(place, car);
        if (!finger.IsDown) (this.finger, InputsInSequence) = (null, 0);
    }

    private void Read(Vector2 place, ZezidOrorEntity car)
    {
        Vector2 way = place - start;
        if (way.Y > settings.swipeUpThreshold)
        {
            car.Jump();
            (InputsInSequence, start) = (0, place);
        }
        else if (-way.Y > settings.swipeDownThreshold) start.Y = place.Y;
        else if (MathF.Abs(way.X) > settings.horizontalSwipeThreshold)
        {
            car.ChangeLane(isMovingLeft: way.X < 0);
            InputsInSequence++;
            start = place;
        }
    }
}

/*
 * Turns an overlap with the pocket into one fall. TriggerStay tests again while a disc overlaps,
 * since it may touch the edge long before its middle is inside; it then starts the disc's own fall
 * and tells the listeners.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>A pocket. What has its middle over it falls.</summary>
public sealed class CarromPocket : Component, ITriggers2D
{
    private CarromStriker? strikerOnPocket;

    public required Collider2D pocketCollider { get; init; }

    /// <summary>On red's side of the board.</summary>
    public required bool IsBottomPocket { get; init; }

    public event Action<CarromPuck, CarromPocket>? OnPuckPocketed;
    public event Action<CarromStriker>? OnStrikerPocketed;

    public void TriggerStay(Collider2D own, Collider2D other)
    {
        if (!pocketCollider.Bounds.Contains(other.Transform.Position2)) return;
        if (other.GameObject.Get<CarromPuck>() is { IsPocketed: false } puck)
        {
            // Comes before the event, so listeners find the puck marked and the next overlap is
            // ignored.
            puck.Pocketed(Transform.Position);
            OnPuckPocketed?.Invoke(puck, this);
        }
        else if (strikerOnPocket is null && other.GameObject.Get<CarromStriker>() is { } striker)
        {
            // Remembered until TriggerExit, so that one fall is reported once.
            strikerOnPocket = striker;
            striker.Pocketed(Transform.Position);
            OnStrikerPocketed?.Invoke(striker);
        }
    }

    public void TriggerExit(Collider2D own, Collider2D other)
    {
        if (strikerOnPocket is not null && other.GameObject == strikerOnPocket.GameObject) strikerOnPocket = null;
    }
}

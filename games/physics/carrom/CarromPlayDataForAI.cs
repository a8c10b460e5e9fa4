using System.Numerics;

namespace Harrowmint.Doravix.Carrom;

/// <summary>A shot that the bot thinks about: this puck into that pocket.</summary>
public sealed class CarromPlayDataForAI(CarromPocket pocket, CarromPuck puck)
{
    public CarromPocket pocket { get; } = pocket;
    public CarromPuck puck { get; } = puck;

    /// <summary>Spots on the own line with the angle at which the puck would have to leave the striker's way there, the smallest first.</summary>
    public List<(Vector2 Spot, float Angle)> AnglesBasedOnBarPositions { get; } = [];
    public Vector2 BarPositionSelected { get; set; }
    public float AngleForBarPositionSelected { get; set; }
    public bool StrikerHasFreePathToPuck { get; set; }

    public Vector2 PocketPosition => pocket.Transform.Position2;
    public Vector2 PuckPosition => puck.puckRigidbody.Position;
    public float PuckDistanceToPocket => Vector2.Distance(PuckPosition, PocketPosition);
}

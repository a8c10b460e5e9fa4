using Doravix.Engine;

namespace Harrowmint.Doravix.Pittura;

/// <summary>The woolly sleeve of a roller, seen from above: its tufts wander over the top as it rolls.</summary>
public sealed class Sleeve : Component
{
    private float turn;

    /// <summary>Evenly spread around the sleeve.</summary>
    public required Transform[] tufts { get; init; }
    public required float raggio { get; init; }

    /// <summary>Turns a second.</summary>
    public float velocita { get; set; }

    protected override void Frame()
    {
        turn = (turn + velocita * World.Clock.DeltaTime) % 1;
        for (int i = 0; i < tufts.Length; i++)
        {
            (float sin, float cos) = MathF.SinCos((turn + (float)i / tufts.Length) * MathF.Tau);
            tufts[i].LocalPosition = new(0, sin * raggio, 0);
            // What is below cannot be seen.
            tufts[i].LocalScale = new(1, MathF.Max(cos, 0), 1);
        }
    }
}

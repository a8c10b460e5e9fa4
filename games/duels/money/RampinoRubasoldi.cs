using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>A hook on a string, from a finger to what it holds. Its colour tells which way it pulls.</summary>
public sealed class RampinoRubasoldi : Component
{
    public required LineRenderer linea { get; init; }
    public required SpriteRenderer zampa { get; init; }
    public required SpriteRenderer dito { get; init; }

    /// <summary>Holds a piece by the edge that the string leaves, so that its face stays in view.</summary>
    public void Tighten(Vector2 finger, Vector2 piece, float reach)
    {
        Vector2 pull = finger - piece;
        Vector2 grip = piece + pull * MathF.Min(reach / MathF.Max(pull.Length(), .01f), 1);
        dito.Transform.Position2 = finger;
        zampa.Transform.Position2 = grip;
        linea.SetPoints(finger, grip);
        Color color = (piece.Y > finger.Y ? Giocatore.ROSSO : Giocatore.BLU).ToColor();
        zampa.Color = dito.Color = linea.Color = color;
        Vector2 way = grip - finger;
        if (way.LengthSquared() > 1e-4f) zampa.Transform.LocalAngle = Rotations.AngleOf(way);
    }
}

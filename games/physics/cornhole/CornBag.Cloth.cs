using System.Collections;
using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.Cornhole.CornholeTable;

namespace Harrowmint.Doravix.Cornhole;

// How it folds: over the edges of the board, and into the hole.
public sealed partial class CornBag
{
    private readonly BagCloth cloth = new(BagSize);
    private Vector2 foldedAt = new(float.NaN);

    protected override void Created() => look.Mesh = cloth.Mesh;

    private IEnumerator FoldCo()
    {
        float started = (float)World.Clock.Time, intensity = 0;
        while (body.Enabled)
        {
            float age = MathF.Min((float)World.Clock.Time - started, FoldSeconds), now = landAnimationCurve.At(age / FoldSeconds) * controller.bagFoldIntensity;
            // Only while it gives way, or slides on.
            if (now != intensity || Position != foldedAt) cloth.Fold(intensity = now, Hangs);
            foldedAt = Position;
            yield return null;
        }
        cloth.Fold(0, static _ => Vector2.Zero);
    }

    /// <summary>How far a place of the cloth reaches over an edge, in the bag's own space.</summary>
    private Vector2 Hangs(Vector2 place)
    {
        Matrix3x2 turn = Matrix3x2.CreateRotation(Transform.Angle * MathF.PI / 180);
        Vector2 at = Position + Vector2.Transform(place, turn), over = at - Vector2.Clamp(at, Board.Min, Board.Max), toHole = Hole - at;
        float distance = toHole.Length(), radius = controller.HoleRadius;
        if (distance < radius && distance > 0) over = toHole * ((radius - distance) / distance);
        return Vector2.Transform(over, Matrix3x2.CreateRotation(-Transform.Angle * MathF.PI / 180));
    }
}

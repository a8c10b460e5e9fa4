using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>
/// The bot's fingers. They go down on a piece a little after it came, pull towards the upper edge for good, and are lifted when the piece is
/// gone. To everything else they are fingers like any other.
/// </summary>
public sealed class FingersCPU : Component
{
    private const float Arrival = .05f;
    private readonly List<(Finger Finger, Trascinabile Piece)> grips = [];

    /// <summary>Units a second.</summary>
    public required float velocita { get; init; }

    /// <summary>Where all of them pull to.</summary>
    public required Vector2 goal { get; init; }
    public ControllerRubasoldi controller => field ??= GameObject.NeedInParents<ControllerRubasoldi>();

    public int GripCount => grips.Count;

    /// <summary>Notices a new piece, unless its hands are full.</summary>
    public void Notice(Trascinabile pezzo)
    {
        if (grips.Count >= controller.PrendiRampiniMassimiCPU()) return;
        Vector2 bounds = controller.PrendiIntervalloTempoReazioneCPU();
        VelmaroTween.DelayedCall(pezzo.GameObject, () => Prendi(pezzo), World.Random.Between(bounds.X, bounds.Y));
    }

    public void Prendi(Trascinabile pezzo)
    {
        if (!controller.canTap || !pezzo.IsFree || Camera.Main(World) is not { } view) return;
        grips.Add((World.Input.Press(view.ToScreen(pezzo.Transform.Position2), FingerSource.Bot, Seat.Blue), pezzo));
    }

    protected override void Frame()
    {
        if (Camera.Main(World) is not { } view) return;
        for (int i = grips.Count - 1; i >= 0; i--)
        {
            (Finger finger, Trascinabile piece) = grips[i];
            if (!piece.IsFree || !controller.canTap || !finger.IsDown)
            {
                if (finger.IsDown) World.Input.Release(finger);
                grips.RemoveAt(i);
                continue;
            }
            Vector2 here = view.ToWorld(finger.Position).AsVector2(), way = goal - here;
            float step = velocita * World.Clock.DeltaTime;
            if (way.Length() > Arrival) World.Input.Move(finger, view.ToScreen(here + way * MathF.Min(step / way.Length(), 1)));
        }
    }

    protected override void OnDisabled()
    {
        foreach ((Finger finger, _) in grips)
            if (finger.IsDown) World.Input.Release(finger);
        grips.Clear();
    }
}

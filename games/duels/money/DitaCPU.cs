using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>
/// The bot's fingers. They go down on a piece a little after it came, pull towards the upper edge for good, and are lifted when the piece is
/// gone. To everything else they are fingers like any other.
/// </summary>
public sealed class DitaCPU : Component
{
    private const float Arrivo = .05f;
    private readonly List<(Finger Dito, Trascinabile Pezzo)> prese = [];

    /// <summary>Units a second.</summary>
    public required float velocita { get; init; }

    /// <summary>Where all of them pull to.</summary>
    public required Vector2 meta { get; init; }
    public ControllerRubasoldi controller => field ??= GameObject.NeedInParents<ControllerRubasoldi>();

    public int Prese => prese.Count;

    /// <summary>Notices a new piece, unless its hands are full.</summary>
    public void Nota(Trascinabile pezzo)
    {
        if (prese.Count >= controller.PrendiRampiniMassimiCPU()) return;
        Vector2 bounds = controller.PrendiIntervalloTempoReazioneCPU();
        VelmaroTween.DelayedCall(pezzo.GameObject, () => Prendi(pezzo), World.Random.Between(bounds.X, bounds.Y));
    }

    public void Prendi(Trascinabile pezzo)
    {
        if (!controller.canTap || !pezzo.IsLibero || Camera.Main(World) is not { } view) return;
        prese.Add((World.Input.Press(view.ToScreen(pezzo.Transform.Position2), FingerSource.Bot, Seat.Blue), pezzo));
    }

    protected override void Frame()
    {
        if (Camera.Main(World) is not { } view) return;
        for (int i = prese.Count - 1; i >= 0; i--)
        {
            (Finger finger, Trascinabile piece) = prese[i];
            if (!piece.IsLibero || !controller.canTap || !finger.IsDown)
            {
                if (finger.IsDown) World.Input.Release(finger);
                prese.RemoveAt(i);
                continue;
            }
            Vector2 here = view.ToWorld(finger.Position).AsVector2(), way = meta - here;
            float step = velocita * World.Clock.DeltaTime;
            if (way.Length() > Arrivo) World.Input.Move(finger, view.ToScreen(here + way * MathF.Min(step / way.Length(), 1)));
        }
    }

    protected override void OnDisabled()
    {
        foreach ((Finger finger, _) in prese)
            if (finger.IsDown) World.Input.Release(finger);
        prese.Clear();
    }
}

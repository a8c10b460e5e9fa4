/*
 * Moves a ninja sideways to the nearest standing cane of its side and shows fright when canes
 * fall. Frame recounts the canes each time, so nothing has to notify it of a cut; only the last
 * count and the time of the next hop are kept.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Shuriken;

/// <summary>Hides behind the canes that are left, on tiptoe, and not very well.</summary>
public sealed class HiddenNinja : Component
{
    private const float Velocita = 3.4f, StepSeconds = .24f, Salto = .16f, Fear = .7f, Near = .05f;
    private double nextStep;
    private int canesSeen;

    public required Giocatore giocatore { get; init; }
    public required Figure figure { get; init; }
    public ControllerShuriken controller => field ??= GameObject.NeedInParents<ControllerShuriken>();

    protected override void Frame()
    {
        IReadOnlyList<CannaBamboo> canes = controller.CanesOf(giocatore);
        int standing = 0;
        // The goal starts at its own place, so with no cane left the distance is 0 and it stays
        // put.
        float here = Transform.LocalPosition.X, goal = here, least = float.PositiveInfinity;
        for (int i = 0; i < canes.Count; i++)
        {
            if (canes[i].tagliata) continue;
            standing++;
            float x = canes[i].Transform.LocalPosition.X, way = MathF.Abs(x - here);
            if (way < least) (least, goal) = (way, x);
        }
        // The count starts at 0, so the first frame causes no fright.
        if (standing < canesSeen)
        {
            figure.Feel(Mood.Shocked, Fear);
            if (standing == 0) figure.Strike(ShurikenArt.Exposed(giocatore));
        }
        canesSeen = standing;
        if (MathF.Abs(goal - here) < Near) return;
        // Capped at the distance left, so it never overshoots.
        float step = MathF.Min(Velocita * World.Clock.DeltaTime, MathF.Abs(goal - here));
        Transform.LocalPosition = Transform.LocalPosition with { X = here + MathF.CopySign(step, goal - here) };
        if (World.Clock.Time < nextStep) return;
        nextStep = World.Clock.Time + StepSeconds;
        figure.Hop(Salto, StepSeconds);
    }
}

/*
 * Keeps a ninja behind the closest uncut cane of its side. Frame first looks for that cane, then
 * compares the number standing with the last frame's to react to cuts, and only then walks, so a
 * fright also shows when it has nowhere to go.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Shuriken;

/// <summary>Hides behind the canes that are left, on tiptoe, and not very well.</summary>
public sealed class NinjaNascosto : Component
{
    private const float Velocita = 3.4f, SecondiPasso = .24f, Salto = .16f, Paura = .7f, Vicino = .05f;
    private double prossimoPasso;
    private int canneViste;

    public required Giocatore giocatore { get; init; }
    public required Figure figura { get; init; }
    public ControllerShuriken controller => field ??= GameObject.NeedInParents<ControllerShuriken>();

    protected override void Frame()
    {
        IReadOnlyList<CannaBamboo> canes = controller.Canne(giocatore);
        int standing = 0;
        float here = Transform.LocalPosition.X, goal = here, least = float.PositiveInfinity;
        for (int i = 0; i < canes.Count; i++)
        {
            if (canes[i].tagliata) continue;
            standing++;
            float x = canes[i].Transform.LocalPosition.X, way = MathF.Abs(x - here);
            // With two canes equally near, the earlier in the list wins, as only a smaller
            // distance replaces the goal.
            if (way < least) (least, goal) = (way, x);
        }
        if (standing < canneViste)
        {
            figura.Feel(Mood.Shocked, Paura);
            if (standing == 0) figura.Strike(ShurikenArt.Exposed(giocatore));
        }
        canneViste = standing;
        // Within .05 it counts as arrived, which also stops the hopping.
        if (MathF.Abs(goal - here) < Vicino) return;
        float step = MathF.Min(Velocita * World.Clock.DeltaTime, MathF.Abs(goal - here));
        Transform.LocalPosition = Transform.LocalPosition with { X = here + MathF.CopySign(step, goal - here) };
        // Hops are timed apart from the walk: one every .24 seconds, about .8 units at full speed.
        if (World.Clock.Time < prossimoPasso) return;
        prossimoPasso = World.Clock.Time + SecondiPasso;
        figura.Hop(Salto, SecondiPasso);
    }
}

using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

/// <summary>
/// Two who cannot agree whose the trophy is. They pull it to and fro; every few pulls it slips out of their hands, and both watch it come
/// down again.
/// </summary>
internal sealed class TugOfWar : Component
{
    private const float PullSeconds = .55f, Reach = 62, Lean = 9, ThrowHeight = 330;
    private const int Pulls = 4, Rounds = Pulls + 2;
    private readonly Vector3[] homes = new Vector3[3];
    private double begin;
    private int shownRound = -1;

    public required SpriteRenderer Red { get; init; }
    public required SpriteRenderer Blue { get; init; }
    public required Transform Trophy { get; init; }

    /// <summary>Their looks while they pull, and while they watch.</summary>
    public required (Picture Red, Picture Blue) Pulling { get; init; }
    public required (Picture Red, Picture Blue) Watching { get; init; }

    protected override void Started()
    {
        (homes[0], homes[1], homes[2]) = (Red.Transform.LocalPosition, Blue.Transform.LocalPosition, Trophy.LocalPosition);
        begin = World.Clock.UnscaledTime;
    }

    protected override void Frame()
    {
        float time = (float)(World.Clock.UnscaledTime - begin) / PullSeconds;
        int round = (int)time % Rounds;
        float share = time - (int)time;
        if (round < Pulls) Pull(round % 2 == 0 ? -1 : 1, MathF.Sin(share * MathF.PI));
        else Fly((round - Pulls + share) / (Rounds - Pulls));
        if (shownRound == round) return;
        shownRound = round;
        (Red.Picture, Blue.Picture) = round < Pulls ? Pulling : Watching;
    }

    /// <param name="side">Towards red at the left, or towards blue.</param>
    private void Pull(int side, float strength)
    {
        var way = new Vector3(side * strength * Reach, 0, 0);
        Red.Transform.LocalPosition = homes[0] + way;
        Blue.Transform.LocalPosition = homes[1] + way;
        Trophy.LocalPosition = homes[2] + way;
        Red.Transform.LocalAngle = side < 0 ? strength * Lean : strength * Lean / 3;
        Blue.Transform.LocalAngle = side > 0 ? -strength * Lean : -strength * Lean / 3;
        Trophy.LocalAngle = side * strength * -Lean;
    }

    private void Fly(float progress)
    {
        Trophy.LocalPosition = homes[2] + new Vector3(0, 4 * progress * (1 - progress) * ThrowHeight, 0);
        Trophy.LocalAngle = progress * 360;
    }
}

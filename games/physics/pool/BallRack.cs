/*
 * Pops up potted balls as ControllerPool passes on each new score.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

/// <summary>A side's potted balls, lying in the frame of the table.</summary>
public sealed class BallRack : Component
{
    private const float Seconds = .35f;
    private int shown;

    public required GameObject[] balls { get; init; }

    public void Show(int count)
    {
        // shown outlives the call: after 2, a count of 3 brings up balls[2] alone, and a repeated
        // count nothing.
        for (; shown < count && shown < balls.Length; shown++)
        {
            balls[shown].SetActive(true);
            VelmaroTween.Scala(balls[shown], 1, Seconds).SetFrom(System.Numerics.Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        }
    }
}

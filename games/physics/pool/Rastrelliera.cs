/*
 * Reveals a side's potted balls one after another, each growing from nothing to full size.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

/// <summary>A side's potted balls, lying in the frame of the table.</summary>
public sealed class Rastrelliera : Component
{
    private const float Seconds = .35f;
    private int shown;

    public required GameObject[] palline { get; init; }

    public void Mostra(int count)
    {
        // The count shown only grows: a smaller or repeated count changes nothing, and one beyond
        // the array stops at its end.
        for (; shown < count && shown < palline.Length; shown++)
        {
            palline[shown].SetActive(true);
            VelmaroTween.Scala(palline[shown], 1, Seconds).SetFrom(System.Numerics.Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        }
    }
}

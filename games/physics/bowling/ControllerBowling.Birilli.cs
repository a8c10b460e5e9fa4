/*
 * Asks the pins for their state and moves them as a group; each pin judges for itself whether it
 * stands or has fallen.
 */
using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

// The pins: who stands, who fell, and how they all come back.
public sealed partial class ControllerBowling
{
    private const float VanishSeconds = .5f, ReturnSeconds = .5f, ReturnHeight = 5;

    public required IReadOnlyList<BowlingPin> birilli { get; init; }

    public bool IsInPiedi(BowlingPin pin) => pin.IsInPiedi();
    /// <summary>
    /// Not the opposite of standing: an upright pin pushed 1.5 or more from its spot is neither,
    /// nor is an inactive one.
    /// </summary>
    public bool IsCaduto(BowlingPin pin) => pin.IsCaduto();
    public List<BowlingPin> PrendiBirilliInPiedi() => [.. birilli.Where(IsInPiedi)];
    public int NumeroBirilliInPiedi() => birilli.Count(IsInPiedi);

    /// <summary>Lets those that fell shrink away, and tells which they are.</summary>
    public List<BowlingPin> RimuoviBirilliCaduti()
    {
        List<BowlingPin> fallen = [.. birilli.Where(IsCaduto)];
        foreach (BowlingPin pin in fallen) pin.Vanish(VanishSeconds);
        return fallen;
    }

    /// <summary>
    /// Falls back on the first pin when none stands, so birilli must not be empty.
    /// </summary>
    private BowlingPin FirstStanding() => birilli.FirstOrDefault(IsInPiedi) ?? birilli[0];

    private IEnumerator RimettiTuttiBirilli()
    {
        foreach (BowlingPin pin in birilli) pin.Vanish(VanishSeconds);
        yield return Wait.Seconds(VanishSeconds + .01f);
        // Vanish has left the bodies kinematic, and they stay so until Release; otherwise gravity
        // would pull at them during the descent.
        foreach (BowlingPin pin in birilli) pin.PutBack(ReturnHeight, ReturnSeconds);
        yield return Wait.Seconds(ReturnSeconds);
        BowlingSounds.Clack.Play(.8f, .05f, .3f);
        foreach (BowlingPin pin in birilli) pin.Release();
    }
}

using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

// The pins: who stands, who fell, and how they all come back.
public sealed partial class ControllerBowling
{
    private const float SecondiSparizione = .5f, SecondiRitorno = .5f, AltezzaRitorno = 5;

    public required IReadOnlyList<Birillo> birilli { get; init; }

    public bool IsInPiedi(Birillo birillo) => birillo.IsInPiedi();
    public bool IsCaduto(Birillo birillo) => birillo.IsCaduto();
    public List<Birillo> PrendiBirilliInPiedi() => [.. birilli.Where(IsInPiedi)];
    public int NumeroBirilliInPiedi() => birilli.Count(IsInPiedi);

    /// <summary>Lets those that fell shrink away, and tells which they are.</summary>
    public List<Birillo> RimuoviBirilliCaduti()
    {
        List<Birillo> caduti = [.. birilli.Where(IsCaduto)];
        foreach (Birillo birillo in caduti) birillo.Sparisci(SecondiSparizione);
        return caduti;
    }

    private Birillo PrimoInPiedi() => birilli.FirstOrDefault(IsInPiedi) ?? birilli[0];

    private IEnumerator RimettiTuttiBirilli()
    {
        foreach (Birillo birillo in birilli) birillo.Sparisci(SecondiSparizione);
        yield return Wait.Seconds(SecondiSparizione + .01f);
        foreach (Birillo birillo in birilli) birillo.Rimetti(AltezzaRitorno, SecondiRitorno);
        yield return Wait.Seconds(SecondiRitorno);
        BowlingSounds.Clack.Play(.8f, .05f, .3f);
        foreach (Birillo birillo in birilli) birillo.Libera();
    }
}

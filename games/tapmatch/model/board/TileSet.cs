namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>The icons that a level can be dealt. Mandatory ones are chosen first.</summary>
public sealed record TileSet(int[] mandatoryIconNumbers, int[] otherIconNumbers)
{
    public int totalIconsCount => mandatoryIconNumbers.Length + otherIconNumbers.Length;

    public bool Contains(int iconNumber) => mandatoryIconNumbers.Contains(iconNumber) || otherIconNumbers.Contains(iconNumber);
}

namespace Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;

public sealed class LayerJson
{
    /// <summary>Top row first; each row is a line of tokens, one for each whole-tile cell.</summary>
    public string[] rows { get; set; } = [];
}

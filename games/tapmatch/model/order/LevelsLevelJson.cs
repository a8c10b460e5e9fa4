namespace Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;

/// <summary>One filled slot of the level index.</summary>
public sealed class LevelsLevelJson
{
    /// <summary>"Chapter" and two digits.</summary>
    public string chapter { get; set; } = "";

    /// <summary>Slot in the chapter, counted from 1.</summary>
    public int position { get; set; }

    /// <summary>The level file, relative to the levels folder.</summary>
    public string path { get; set; } = "";
}

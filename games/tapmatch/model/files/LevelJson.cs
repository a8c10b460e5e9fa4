namespace Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;

/// <summary>A level file. Fields that a file leaves out keep 0 or stay empty.</summary>
public sealed class LevelJson
{
    /// <summary>How many different icons the level is dealt.</summary>
    public int iconsCount { get; set; }

    /// <summary>Bottom layer first.</summary>
    public LayerJson[] layers { get; set; } = [];

    /// <summary>Size of the stack that the dealer is asked to respect.</summary>
    public int initializeStackSize { get; set; }

    /// <summary>Authoring time stamp.</summary>
    public string? updatedAt { get; set; }
}

namespace Doravix.Engine;

/// <summary>Where people paste from.</summary>
public static class Clipboard
{
    /// <summary>False on machines without one.</summary>
    public static bool Copy(string text) => SdlLibrary.Copy(text);
}

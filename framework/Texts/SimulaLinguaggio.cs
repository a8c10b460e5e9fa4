using Harrowmint.Shared.Utils;

/// <summary>The language that a world speaks. It is the device's, unless a tool or a test wants to see another.</summary>
public sealed class SimulaLinguaggio
{
    public SystemLanguage lingua { get; set; } = SystemLanguages.Device;
}

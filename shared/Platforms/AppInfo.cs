using Doravix.Engine;

namespace Harrowmint.Shared.Platforms;

/// <summary>What the program knows about itself.</summary>
public sealed class AppInfo
{
    private const string InstallIdKey = "App.installId";
    private readonly Preferences preferences = World.Nearest!.Preferences;

    /// <summary>The name that people know.</summary>
    public string ProductName { get; init; } = HostOptions.ProgramName;

    /// <summary>Three numbers.</summary>
    public string Version { get; init; } = typeof(AppInfo).Assembly.GetName().Version!.ToString(3);

    /// <summary>Tells this installation from others. Drawn at random when it is first needed, and kept.</summary>
    public string InstallId
    {
        get
        {
            if (preferences.GetString(InstallIdKey) is { Length: > 0 } known) return known;
            string drawn = Guid.NewGuid().ToString("N");
            preferences.SetString(InstallIdKey, drawn);
            return drawn;
        }
    }
}

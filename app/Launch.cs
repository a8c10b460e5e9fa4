using Doravix.Engine;
using Doravix.Games;
using Harrowmint.Doravix.Loader;

namespace Doravix.App;

/// <summary>What the program consists of. The lab starts the same, without the window.</summary>
public static class Launch
{
    public static HostOptions Options { get; } = new()
    {
        Keeps = HostOptions.ProgramName,
        Icon = Icon.Draw,
        Sounds = static () => Sounds.All.Prepend(Music.MainMenu),
    };

    public static void Start(World world) => LoaderTemplate.Start(world, static () => GameCollection.All);
}

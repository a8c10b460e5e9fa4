using Doravix.Engine;

namespace Doravix.App;

/// <summary>What the program consists of. The lab starts the same, without the window.</summary>
public static class Launch
{
    public static void Start(World world) => Templates.Create("Title", TitleScreen.Build);
}

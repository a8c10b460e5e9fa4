using Doravix.App;
using Doravix.Engine;

namespace Doravix.Lab.Playing;

/// <summary>The program as people start it, without its window.</summary>
internal static class WholeProgram
{
    private const double Patience = 30;

    /// <summary>Runs until the list of games is there. Whoever has started it before is not asked anything.</summary>
    public static Controller Open(World world)
    {
        world.Preferences.SetInt(Controller.STARTS_PREF, 1);
        Launch.Start(world);
        return HeadlessHost.Run(world, static () => Controller.IsCreato && ControllerMenu.IsCreato, Patience)
            ? Controller.Instance! : throw new InvalidOperationException("The program does not start.");
    }
}

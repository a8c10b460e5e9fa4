using System.Diagnostics;

namespace Doravix.Engine;

/// <summary>Runs a world without a window, as fast as the machine can.</summary>
public static class HeadlessHost
{
    /// <summary>Steps until the condition holds or the game time is over. Returns whether the condition came true.</summary>
    public static bool Run(World world, Func<bool> until, double maxGameSeconds)
    {
        double end = world.Clock.UnscaledTime + maxGameSeconds;
        while (!until())
        {
            if (world.Clock.UnscaledTime >= end) return false;
            world.Step();
        }
        return true;
    }

    /// <summary>Steps for some seconds of unscaled time and tells how long that really took.</summary>
    public static TimeSpan Run(World world, double gameSeconds)
    {
        long begin = Stopwatch.GetTimestamp();
        Run(world, static () => false, gameSeconds);
        return Stopwatch.GetElapsedTime(begin);
    }
}

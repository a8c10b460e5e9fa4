/*
 * Measures how long a process takes to show its first frame and how much memory it holds by then.
 * Run opens either the whole program, which calls Report once it is complete, or EmptyWindow,
 * which calls it from its first Draw. Both print the same line and then quit, so the bare window
 * serves as a yardstick for the program.
 */
using System.Diagnostics;
using Doravix.App;
using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>Opens the program, or a window with nothing in it, until its first full frame.</summary>
internal sealed class StartCommand : ICommand
{
    public const string App = "app", Empty = "empty";

    public string Name => "start";
    public string Usage => $"start {App}|{Empty}";
    public string Summary => "seconds from the start of the process to the first full frame, and the memory taken by then";

    public int Run(Arguments arguments)
    {
        // The program's own log must not mix with the answer.
        using var faults = new FaultCount();
        // Anything other than "empty", even no word at all, opens the program.
        if (arguments.Plain(0) != Empty) return Host.Run(Launch.Start, Launch.Options with { Keeps = "Doravix-lab", RunsTwice = true, WhenComplete = Report });
        using var window = new EmptyWindow();
        window.Run();
        return 0;
    }

    private static void Report(World world)
    {
        Report();
        world.Quit();
    }

    private static void Report()
    {
        using var self = Process.GetCurrentProcess();
        // Counts from the start of the process, so loading the runtime is included; both times are
        // local wall-clock times.
        double seconds = (DateTime.Now - self.StartTime).TotalSeconds;
        Console.WriteLine(FormattableString.Invariant($"{seconds:0.000}\t{self.WorkingSet64 / 1e6:0} MB"));
    }

    private sealed class EmptyWindow : Microsoft.Xna.Framework.Game
    {
        public EmptyWindow() => _ = new Microsoft.Xna.Framework.GraphicsDeviceManager(this)
        {
            GraphicsProfile = Microsoft.Xna.Framework.Graphics.GraphicsProfile.HiDef,
            PreferredBackBufferWidth = 540,
            PreferredBackBufferHeight = 960,
        };

        protected override void Draw(Microsoft.Xna.Framework.GameTime time)
        {
            // Clears before reporting, so that the figure includes a working graphics device.
            GraphicsDevice.Clear(Microsoft.Xna.Framework.Color.Black);
            Report();
            Exit();
        }
    }
}

/*
 * Starts the whole program in a world without a window and lets AppScript work through the lines
 * of a file. Run prepares studio, world and language before Launch starts the program, and hands
 * the script a callback that saves pictures. The exit code is 0 only if every line could be done
 * and no error was counted on the way.
 */
using Doravix.App;
using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>Runs the whole program, without a window, by a script of what a person does.</summary>
internal sealed class AppCommand : ICommand
{
    public string Name => "app";
    public string Usage => $"app --script FILE [--language de --seed N --size 540x960 --out DIR]";
    public string Summary => $"the whole program driven by a script. Its lines: {AppScript.Words}";

    public int Run(Arguments arguments)
    {
        string file = arguments.Text("script", "");
        if (!File.Exists(file)) throw new ArgumentException($"There is no script '{file}'.");
        (int width, int height) = arguments.Size("size", 540, 960, isWindow: true);

        using var faults = new FaultCount();
        using var studio = new Studio();
        var world = new World(arguments.Number("seed", 1));
        studio.Prepare(world, width, height);
        arguments.Speak(world);
        Launch.Start(world);
        // A picture's name becomes a PNG in the folder of --out, or in the current one. The script
        // also uses this callback for the picture of a line that failed.
        var script = new AppScript(world, name => Save(studio, world, Path.Combine(arguments.Text("out", "."), name + ".png"), width, height));
        bool isDone = script.Run(File.ReadAllLines(file));
        world.Pause(true);
        world.Close();
        return isDone && faults.Errors == 0 ? 0 : 1;
    }

    private static void Save(Studio studio, World world, string path, int width, int height)
    {
        studio.Save(world, path, width, height);
        Console.WriteLine(path);
    }
}

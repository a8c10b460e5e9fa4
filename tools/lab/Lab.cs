/*
 * Picks a command by the first word of the command line, runs it with the remaining words and
 * returns its exit code.
 */
using Doravix.Lab.Commands;

namespace Doravix.Lab;

/// <summary>The workshop's table of commands.</summary>
internal static class Lab
{
    private static readonly ICommand[] commands =
        [new ListCommand(), new MatchCommand(), new BalanceCommand(), new BlindCommand(), new DigestCommand(), new PictureCommand(), new SheetCommand(),
        new MahjongCommand(), new AppCommand(), new WanderCommand(), new GalleryCommand(), new SoundsCommand(), new BenchCommand(), new MeasureCommand(), new StartCommand()];

    public static int Run(string[] words)
    {
        // Names must match exactly, case included, and the first match in the table wins. No word
        // at all is treated like an unknown one.
        ICommand? command = words.Length == 0 ? null : Array.Find(commands, c => c.Name == words[0]);
        if (command is null)
        {
            Console.Error.WriteLine("usage: lab COMMAND");
            foreach (ICommand c in commands) Console.Error.WriteLine($"  {c.Usage}\n      {c.Summary}");
            return 1;
        }
        // Arguments are built inside the try, so an ArgumentException from there also ends in the
        // usage line and exit code 1. Other kinds of exception pass through to the caller.
        try { return command.Run(new(words[1..])); }
        catch (ArgumentException wrong)
        {
            Console.Error.WriteLine($"{wrong.Message}\nusage: lab {command.Usage}");
            return 1;
        }
    }
}

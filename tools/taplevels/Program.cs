/*
 * Picks a command by the shape of the argument list and turns its outcome into the exit code: 0
 * for success, 1 for a failed check or benchmark or a LevelFileException, 2 for arguments that
 * match no command.
 */
using System.Globalization;
using Doravix.TapLevels;
using Harrowmint.Doravix.TapMatch.Levels.Model;

const string usage = """
    taplevels generate <resources> [seed]   write new levels and their index
    taplevels check                         measure all levels; fails when one is unsound
    taplevels sheets <folder>               draw a picture of every chapter
    taplevels bench                         time the dealing of every level; fails when it is slow
    """;

try
{
    return Run(args);
}
catch (LevelFileException e)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}

static int Run(string[] args)
{
    switch (args)
    {
        case ["generate", var resources, .. var seed]:
            // Seed 1 stands in when none is given, and arguments after the seed are ignored.
            new Catalogue(resources).Generate(seed is [var text, ..] ? int.Parse(text, CultureInfo.InvariantCulture) : 1);
            return 0;
        case ["check"]:
            return new Checker().Run() == 0 ? 0 : 1;
        case ["sheets", var folder]:
            ContactSheet.DrawAll(folder);
            return 0;
        case ["bench"]:
            return Benchmark.Run() ? 0 : 1;
        default:
            Console.Error.WriteLine(usage);
            return 2;
    }
}

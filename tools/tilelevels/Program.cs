/*
 * Runs the command named by the first argument and reports through the exit code: 0 for success, 1
 * when a check or benchmark fails, 2 for wrong usage. Each pattern fixes the number of arguments,
 * so a missing or extra one ends in the usage text.
 */
using Doravix.TileLevels;
using Quillster.Mahjong.Map.Model;

// Handed to the designer as its seed; another value may give another course.
const int COURSE_SEED = 1;

switch (args)
{
    case ["generate", var resources]:
        LevelFiles.Write(resources, new CourseDesigner(MapModel.LEVELS_COUNT, COURSE_SEED).Design());
        return 0;
    case ["check", var resources]:
        return new LevelChecker(resources).Run() ? 0 : 1;
    case ["pictures", var resources, var folder]:
        ContactSheet.SaveLevels(resources, folder);
        return 0;
    case ["benchmark", var resources]:
        return new Benchmark(resources).Run() ? 0 : 1;
    default:
        Console.Error.WriteLine("""
            tilelevels generate <resources>            designs the levels of the map and writes them with their index
            tilelevels check <resources>               plays every level and fails on a bad one
            tilelevels pictures <resources> <folder>   draws contact sheets of all levels
            tilelevels benchmark <resources>           times the steps that a player would feel
            """);
        return 2;
}

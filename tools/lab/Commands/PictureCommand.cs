using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>Takes pictures of a match in which scripted people play.</summary>
internal sealed class PictureCommand : ICommand
{
    public string Name => "picture";
    public string Usage => "picture ID [--at 2,8,20 --mode two|bot --difficulty easy|medium|hard|online --seats beside|facing --seed N --size 540x960 --out DIR]";
    public string Summary => "pictures of a game at these seconds";

    public int Run(Arguments arguments)
    {
        IPlayable game = Playables.Find(arguments.Need(0, "The game's id"));
        PlayMode mode = arguments.Choice("mode", PlayMode.Two);
        int seed = arguments.Number("seed", 1);
        (int width, int height) = arguments.Size("size", 540, 960);

        using var faults = new FaultCount();
        using var studio = new Studio();
        var world = new World(seed);
        arguments.Seat(world);
        studio.Prepare(world, width, height);
        IMatch match = game.Start(world, mode, arguments.Choice("difficulty", BotLevel.Medium));
        match.Seat(Seat.Red, seed);
        if (mode == PlayMode.Two) match.Seat(Seat.Blue, seed + 1);
        new Photographer(studio, width, height, arguments.Text("out", ".")).Take(world, game.Id, arguments.Times("at", 2, 8, 20));
        world.Close();
        return faults.Errors == 0 ? 0 : 1;
    }
}

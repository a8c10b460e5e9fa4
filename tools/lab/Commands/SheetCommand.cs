using Doravix.Engine;
using Doravix.Lab.Pictures;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>Shows all games beside each other, so that sameness shows.</summary>
internal sealed class SheetCommand : ICommand
{
    public string Name => "sheet";
    public string Usage => $"sheet [FAMILY] [--card | --steps | --menu | --at 8 | --when {Moment.Words}] "
        + "[--mode two|bot --seats beside|facing --language de --size 180x320 --out DIR]";
    public string Summary => "the same second of every game, or its card, tutorial or menu, on one sheet";

    public int Run(Arguments arguments)
    {
        string? family = arguments.Plain(0), look = GameLooks.All.Keys.FirstOrDefault(arguments.Has);
        IPlayable[] games = [.. Playables.All.Where(game => family is null || game.Family.Equals(family, StringComparison.OrdinalIgnoreCase))];
        if (games.Length == 0) throw new ArgumentException(
            $"There is no game in '{family}'. Families: {string.Join(' ', Playables.All.Select(game => game.Family).Distinct()).ToLowerInvariant()}.");
        Moment[] moments = Moment.Parse(arguments.Has("when") ? arguments.Text("when", "") : arguments.Text("at", "8"));
        bool isMany = games.Length * (look is null ? moments.Length : 1) > 12;
        (int width, int height) = arguments.Size("size", isMany ? 180 : 270, isMany ? 320 : 480);

        using var faults = new FaultCount();
        using var studio = new Studio();
        var sheet = new Sheet(width, height);
        var photographer = new Photographer(studio, sheet, width, height);
        bool isComplete = true;
        foreach (IPlayable game in games)
        {
            var world = new World(arguments.Number("seed", 1));
            arguments.Seat(world);
            studio.Prepare(world, width, height);
            if (look is null) isComplete &= photographer.Take(world, game.Id, moments, game.Start(world, arguments));
            else
            {
                GameLooks.All[look](game.Descriptor);
                HeadlessHost.Run(world, GameLooks.Settled);
                sheet.Add(game.Id, studio.Take(world, width, height));
            }
            world.Close();
        }
        sheet.Save(Path.Combine(arguments.Text("out", "."), $"sheet{(family is null ? "" : "-" + family)}.png"));
        return isComplete && faults.Errors == 0 ? 0 : 1;
    }
}

using Doravix.Engine;
using Doravix.Lab.Pictures;
using Doravix.Lab.Playing;
using Harrowmint.Shared.Ads;

namespace Doravix.Lab.Commands;

/// <summary>Takes pictures of a match in which scripted people play, and of what the game shows before.</summary>
internal sealed class PictureCommand : ICommand
{
    private const string Usual = "2,8,20";

    public string Name => "picture";
    public string Usage => $"picture ID [--card --steps --menu] [--at {Usual} --when {Moment.Words}] "
        + "[--mode two|bot --difficulty easy|medium|hard|online --seats beside|facing --language de --level N --banner --seed N --size 360x640 --out DIR]";
    public string Summary => "a game's card, tutorial, menu, and moments of a match, all on one sheet";

    public int Run(Arguments arguments)
    {
        IPlayable game = Playables.Find(arguments.Need(0, "The game's id"));
        string[] looks = [.. GameLooks.All.Keys.Where(arguments.Has)];
        bool isUsual = looks.Length == 0 && !arguments.Has("when");
        Moment[] moments = [.. Moment.Parse(arguments.Text("at", isUsual ? Usual : "")), .. Moment.Parse(arguments.Text("when", ""))];
        bool isSingle = looks.Length + moments.Length == 1;
        (int width, int height) = arguments.Size("size", isSingle ? 540 : 360, isSingle ? 960 : 640, isWindow: true);

        using var faults = new FaultCount();
        using var studio = new Studio();
        var sheet = new Sheet(width, height);
        var photographer = new Photographer(studio, sheet, width, height);
        foreach (string look in looks)
        {
            World world = Open();
            GameLooks.All[look](game.Descriptor);
            HeadlessHost.Run(world, GameLooks.Settled);
            sheet.Add(look, studio.Take(world, width, height));
            world.Close();
        }
        bool isComplete = moments.Length == 0 || Play();
        sheet.Save(Path.Combine(arguments.Text("out", "."), game.Id + ".png"));
        return isComplete && faults.Errors == 0 ? 0 : 1;

        World Open()
        {
            var world = new World(arguments.Number("seed", 1));
            arguments.Seat(world);
            studio.Prepare(world, width, height);
            if (arguments.Has("banner")) ShowBanner(world);
            return world;
        }

        static void ShowBanner(World world)
        {
            var house = new HouseAds();
            house.CreateBanner("", Palette.Coal);
            house.ShowBanner("");
            world.Screen.Footer = house.GetBannerHeight("");
        }

        bool Play()
        {
            World world = Open();
            IMatch match = game.Start(world, arguments);
            bool isThere = photographer.Take(world, "", moments, match);
            world.Close();
            return isThere;
        }
    }
}

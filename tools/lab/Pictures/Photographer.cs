using Doravix.Engine;
using Doravix.Lab.Playing;
using Harrowmint.Shared.Ads;

namespace Doravix.Lab.Pictures;

/// <summary>Opens worlds as the command line wants them, and puts pictures of them on sheets.</summary>
internal sealed class Photographer(Arguments arguments, (int Width, int Height) size) : IDisposable
{
    private readonly FaultCount faults = new();
    private readonly Studio studio = new();
    private readonly int width = size.Width, height = size.Height;
    private Sheet sheet = new(size.Width, size.Height);
    private bool isComplete = true;

    /// <summary>Zero if every moment came and nothing was logged as an error.</summary>
    public int ExitCode => isComplete && faults.Errors == 0 ? 0 : 1;

    public World Open(int seed)
    {
        var world = new World(seed);
        arguments.Seat(world);
        studio.Prepare(world, width, height);
        if (arguments.Has("banner")) ShowBanner(world);
        return world;
    }

    /// <summary>What a game shows outside its matches; see <see cref="GameLooks"/>.</summary>
    public void TakeLook(IPlayable game, string look, string caption)
    {
        World world = Open(arguments.Number("seed", 1));
        GameLooks.All[look](game.Descriptor);
        HeadlessHost.Run(world, GameLooks.Settled);
        sheet.Add(caption, studio.Take(world, width, height));
        world.Close();
    }

    public void TakeMatch(IPlayable game, IEnumerable<Moment> moments, string caption = "")
    {
        World world = Open(arguments.Number("seed", 1));
        Take(world, moments, caption, game.Start(world, arguments));
        world.Close();
    }

    /// <summary>Lets a world run on. If a moment does not come, the last picture shows where it was waited for.</summary>
    public void Take(World world, IEnumerable<Moment> moments, string caption = "", IMatch? match = null)
    {
        foreach (Moment moment in moments)
        {
            bool isThere = moment.Await(world, match);
            sheet.Add($"{caption} {moment.Name}", studio.Take(world, width, height));
            if (isThere) continue;
            Console.Error.WriteLine($"{caption}: '{moment.Name}' did not come.");
            isComplete = false;
            return;
        }
    }

    /// <summary>Keeps the sheet and begins a new one.</summary>
    public void Save(string name)
    {
        sheet.Save(Path.Combine(arguments.Text("out", "."), name + ".png"));
        sheet = new(width, height);
    }

    public void Dispose()
    {
        studio.Dispose();
        faults.Dispose();
    }

    private static void ShowBanner(World world)
    {
        var house = new HouseAds();
        house.CreateBanner("", Palette.Coal);
        house.ShowBanner("");
        world.Screen.Footer = house.GetBannerHeight("");
    }
}

using Doravix.App;
using Doravix.Engine;
using Doravix.Lab.Gallery;
using Doravix.Lab.Pictures;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Commands;

/// <summary>Opens a page in a window, or takes pictures of one or all pages.</summary>
internal sealed class GalleryCommand : ICommand
{
    public string Name => "gallery";
    public string Usage => "gallery [PAGE] [--at 0.5,2 --seats beside|facing --language de --size 540x960 --out DIR]";
    public string Summary => "shared widgets, effects, sounds and characters; with --out as pictures, else in a window";

    public int Run(Arguments arguments)
    {
        IReadOnlyList<IGalleryPage> pages = GalleryPages.All;
        if (arguments.Plain(0) is { } name)
        {
            pages = [.. pages.Where(p => p.Name == name)];
            if (pages.Count == 0) throw new ArgumentException($"There is no page '{name}'. Pages: {string.Join(' ', GalleryPages.All.Select(p => p.Name))}.");
        }
        else if (!arguments.Has("out"))
        {
            foreach (IGalleryPage page in pages) Console.WriteLine(page.Name);
            return 0;
        }
        if (!arguments.Has("out")) return Host.Run(pages[0].Build, new() { Title = pages[0].Name, Sounds = Launch.Options.Sounds });

        (int width, int height) = arguments.Size("size", 540, 960, isWindow: true);
        using var faults = new FaultCount();
        using var studio = new Studio();
        foreach (IGalleryPage page in pages)
        {
            var world = new World(1);
            arguments.Seat(world);
            studio.Prepare(world, width, height);
            page.Build(world);
            var sheet = new Sheet(width, height);
            new Photographer(studio, sheet, width, height).Take(world, page.Name, Moment.Parse(arguments.Text("at", "1")));
            sheet.Save(Path.Combine(arguments.Text("out", "."), page.Name + ".png"));
            world.Close();
        }
        return faults.Errors == 0 ? 0 : 1;
    }
}

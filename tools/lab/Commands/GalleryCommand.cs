using System.Globalization;
using Doravix.Engine;
using Doravix.Lab.Gallery;

namespace Doravix.Lab.Commands;

/// <summary>Opens a page in a window, or takes pictures of one or all pages.</summary>
internal sealed class GalleryCommand : ICommand
{
    public string Name => "gallery";
    public string Usage => "gallery [PAGE] [--at 0.5,2 --size 540x960 --out DIR]";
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
        if (!arguments.Has("out")) return Host.Run(pages[0].Build, new() { Title = pages[0].Name });

        (int width, int height) = arguments.Size("size", 540, 960);
        using var studio = new Studio();
        foreach (IGalleryPage page in pages) Photograph(page, studio, arguments.Times("at", 1), width, height, arguments.Text("out", "."));
        return 0;
    }

    private static void Photograph(IGalleryPage page, Studio studio, float[] times, int width, int height, string folder)
    {
        var world = new World(1);
        Studio.Prepare(world, width, height);
        page.Build(world);
        foreach (float time in times)
        {
            HeadlessHost.Run(world, () => world.Clock.UnscaledTime >= time - Clock.FrameLength / 2, time + 1);
            string path = Path.Combine(folder, string.Create(CultureInfo.InvariantCulture, $"{page.Name}-{time:0.##}.png"));
            studio.Save(world, path, width, height);
            Console.WriteLine(path);
        }
        world.Close();
    }
}

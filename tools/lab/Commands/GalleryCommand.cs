/*
 * Shows gallery pages in one of three ways, chosen by the arguments. Without a page and without
 * --out, Run only lists the names; with a page alone it opens that page in a window; with --out it
 * takes pictures of the named page or of all. The photographer then supplies the worlds, the files
 * and the exit code.
 */
using Doravix.App;
using Doravix.Engine;
using Doravix.Lab.Gallery;
using Doravix.Lab.Pictures;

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
            // The name must match exactly, upper and lower case included.
            pages = [.. pages.Where(p => p.Name == name)];
            if (pages.Count == 0) throw new ArgumentException($"There is no page '{name}'. Pages: {string.Join(' ', GalleryPages.All.Select(p => p.Name))}.");
        }
        else if (!arguments.Has("out"))
        {
            foreach (IGalleryPage page in pages) Console.WriteLine(page.Name);
            return 0;
        }
        // A page was named if this is reached without --out, so the first is the one asked for.
        if (!arguments.Has("out")) return Host.Run(pages[0].Build, new() { Title = pages[0].Name, Sounds = Launch.Options.Sounds });

        using var photographer = new Photographer(arguments, arguments.Size("size", 540, 960, isWindow: true));
        foreach (IGalleryPage page in pages)
        {
            // Each page is built in a world of its own with the same seed, so no page sees what
            // another left behind.
            World world = photographer.Open(seed: 1);
            page.Build(world);
            photographer.Take(world, Moment.Parse(arguments, usual: "1"), page.Name);
            photographer.Save(page.Name);
            world.Close();
        }
        return photographer.ExitCode;
    }
}

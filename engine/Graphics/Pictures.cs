using System.Collections.Concurrent;
using System.Diagnostics;
using System.Numerics;
using Microsoft.Xna.Framework.Graphics;

namespace Doravix.Engine;

/// <summary>All art of a world that exists as pixels. Without a window nothing is ever drawn.</summary>
public sealed class Pictures
{
    // More work in one frame could be seen as a hitch.
    private static readonly TimeSpan uploadTime = TimeSpan.FromMilliseconds(3);

    // Cheaper pictures are drawn again sooner than they are read.
    private static readonly TimeSpan worthKeeping = TimeSpan.FromMilliseconds(3);
    private const int Urgent = 0, Ahead = 1;
    private const int FramesToSettle = 30;
    private const int LargestShared = AtlasPage.Side / 2;
    private const long WorthCollecting = 64_000_000;

    private readonly Screen screen;
    private readonly Dictionary<string, List<PictureImage>> images = new(StringComparer.Ordinal);
    private readonly List<AtlasPage> pages = [];
    private readonly RasterWorkers workers = new();
    private readonly ConcurrentQueue<(PictureImage Image, Raster Raster)> drawn = new();
    private RasterCache? cache;
    private GraphicsDevice? device;
    private int missing, releaseIn;
    private long leftovers;
    private volatile bool isOpen;

    internal Pictures(Screen screen) => this.screen = screen;

    /// <summary>True when everything that was visible in the last drawn frame is there, at the right size.</summary>
    public bool IsReady => missing == 0;

    /// <summary>What the graphics card keeps of it.</summary>
    public long Bytes => pages.Sum(static page => page.Bytes);

    /// <summary>Shows new art at once instead of fading it in: while pictures are taken.</summary>
    internal bool IsPatient { get; set; }

    /// <summary>The first page, made when it is needed. Its white spot serves plain shapes.</summary>
    internal AtlasPage Plain
    {
        get
        {
            if (pages.Count == 0) pages.Add(new(device!, AtlasPage.FirstSide));
            return pages[0];
        }
    }

    /// <summary>The world will be seen, so that its art can be prepared from now on. Call before its scene is built.</summary>
    /// <param name="keeps">Rasterised art stays on disk for the next start.</param>
    internal void Open(bool keeps)
    {
        isOpen = true;
        cache = keeps ? new() : null;
    }

    /// <summary>Prepares pictures before they are shown. The task ends when all of them are drawn.</summary>
    /// <param name="size">Units of the logical screen that 100 art units will take.</param>
    /// <param name="forGood">Keeps them when a game closes: for what every game may need at any moment.</param>
    public Task Warm(IEnumerable<Picture> pictures, float size, bool forGood = false)
    {
        if (!isOpen) return Task.CompletedTask;
        var all = new List<Task>();
        foreach (Picture picture in pictures)
        {
            PictureImage image = Request(picture, size / 100 * screen.PixelScale, Ahead);
            Keep(image);
            if (forGood) image.Users++;
            all.Add(image.Drawn);
        }
        return Task.WhenAll(all);
    }

    /// <summary>Prepares the art of all objects below one, inactive ones included: while a game counts down. The task ends when all of it is drawn.</summary>
    public Task Warm(GameObject scene)
    {
        var asked = new List<Task>();
        foreach (Camera camera in scene.World.Visuals.Cameras)
            if (camera.Scope is null || IsBelow(camera.Scope, scene)) new Foresight(this, camera, asked).Ask(camera.Scope ?? scene);
        return Task.WhenAll(asked);

        static bool IsBelow(GameObject? thing, GameObject scene)
        {
            while (thing is not null && thing != scene) thing = thing.Parent;
            return thing is not null;
        }
    }

    /// <summary>
    /// Frees what nothing shows any more: when a game closes. That happens a moment later, when whatever comes next has taken what it needs.
    /// </summary>
    public void ReleaseUnused() => releaseIn = FramesToSettle;

    /// <summary>The picture at this size or very close to it, whether it is drawn already or will be soon.</summary>
    internal PictureImage Request(Picture picture, float scale, int rank = Urgent)
    {
        if (!images.TryGetValue(picture.Name, out List<PictureImage>? sizes)) images[picture.Name] = sizes = [];
        foreach (PictureImage known in sizes)
            if (known.IsSharpAt(scale)) return known;
        PictureNames.Check(picture);
        var image = new PictureImage(picture, scale);
        sizes.Add(image);
        float pixelScale = screen.PixelScale;
        workers.Add(() => Produce(image, pixelScale), rank);
        return image;
    }

    /// <summary>Something will show this picture soon.</summary>
    internal Task Foresee(Picture picture, float scale)
    {
        // Without a window this still finds pictures that share a name.
        if (!isOpen)
        {
            PictureNames.Check(picture);
            return Task.CompletedTask;
        }
        PictureImage image = Request(picture, scale, Ahead);
        Keep(image);
        return image.Drawn;
    }

    /// <summary>What was prepared of the same picture for a window of another size will not be shown any more.</summary>
    private void Keep(PictureImage image)
    {
        (image.IsKept, image.PreparedFor) = (true, screen.PixelScale);
        foreach (PictureImage other in images[image.Picture.Name])
            if (other.PreparedFor != image.PreparedFor) other.IsKept = false;
    }

    /// <summary>Pixels of a picture that were drawn for another size, as close to the wanted one as there are.</summary>
    internal PictureImage? Nearest(Picture picture, float scale)
    {
        if (!images.TryGetValue(picture.Name, out List<PictureImage>? sizes)) return null;
        PictureImage? best = null;
        foreach (PictureImage image in sizes)
            if (image.IsReady && (best is null || MathF.Abs(MathF.Log(image.Scale / scale)) < MathF.Abs(MathF.Log(best.Scale / scale)))) best = image;
        return best;
    }

    /// <summary>Something visible is not there yet.</summary>
    internal void Miss() => missing++;

    /// <summary>Brings what was drawn in the background to the graphics card. Before a frame is drawn.</summary>
    internal void BeginFrame(GraphicsDevice device)
    {
        missing = 0;
        if (this.device is null)
        {
            // The first frame only asks for art. Its page is made while that is on its way.
            this.device = device;
            return;
        }
        _ = Plain;
        if (releaseIn > 0 && --releaseIn == 0) Release();
        long begin = Stopwatch.GetTimestamp();
        while ((IsPatient || Stopwatch.GetElapsedTime(begin) < uploadTime) && drawn.TryDequeue(out var next))
        {
            Place(next.Image, next.Raster);
            leftovers += next.Raster.Pixels.Length;
        }
        // Pixels on a large screen are many, and nothing else would make the collector look for them soon. It works beside the game.
        if (leftovers < WorthCollecting || !drawn.IsEmpty) return;
        leftovers = 0;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    internal void Close()
    {
        foreach (AtlasPage page in pages) page.Dispose();
        pages.Clear();
        images.Clear();
        device = null;
        isOpen = false;
    }

    private void Release()
    {
        foreach (List<PictureImage> sizes in images.Values)
            foreach (PictureImage image in sizes) image.IsKept = false;
        Evict();
    }

    private void Produce(PictureImage image, float pixelScale)
    {
        try
        {
            // Nobody waits for art of a world that is closed.
            if (!isOpen) return;
            string key = cache is null ? "" : RasterKey.Of(image.Picture, image.Scale, pixelScale);
            Raster? raster = cache?.Read(key);
            if (raster is null)
            {
                long begin = Stopwatch.GetTimestamp();
                raster = Rasterizer.Draw(image.Picture, image.Scale, pixelScale);
                if (Stopwatch.GetElapsedTime(begin) > worthKeeping) cache?.Write(key, raster);
            }
            drawn.Enqueue((image, raster));
        }
        catch (Exception fault)
        {
            // One faulty picture stays invisible; the game goes on.
            EngineLog.Exception(fault, $"Picture '{image.Picture}'");
            drawn.Enqueue((image, new(new byte[9 * 4], 1, 1, new(Vector2.Zero, Vector2.One))));
        }
        finally { image.FinishDrawing(); }
    }

    private void Place(PictureImage image, Raster raster)
    {
        if (device is null) return;
        if (raster.FullWidth > LargestShared || raster.FullHeight > LargestShared)
        {
            pages.Add(new(device, raster.FullWidth, raster.FullHeight));
            PlaceOn(pages[^1]);
            return;
        }
        foreach (AtlasPage page in pages)
            if (PlaceOn(page)) return;
        Evict();
        foreach (AtlasPage page in pages)
            if (PlaceOn(page)) return;
        pages.Add(new(device));
        PlaceOn(pages[^1]);

        bool PlaceOn(AtlasPage page)
        {
            if (page.Add(raster) is not (int x, int y)) return false;
            image.Settle(page, x, y, raster);
            return true;
        }
    }

    /// <summary>Gives up all pictures without a user, and the pages that this leaves empty.</summary>
    private void Evict()
    {
        foreach ((string name, List<PictureImage> sizes) in images)
        {
            for (int i = sizes.Count - 1; i >= 0; i--)
                if (sizes[i] is { Users: 0, IsKept: false, Page: { } page } idle)
                {
                    page.Remove(idle.Place.X, idle.Place.Y);
                    sizes.RemoveAt(i);
                }
            if (sizes.Count == 0) images.Remove(name);
        }
        for (int i = pages.Count - 1; i > 0; i--)
            if (pages[i].IsEmpty)
            {
                pages[i].Dispose();
                pages.RemoveAt(i);
            }
    }
}

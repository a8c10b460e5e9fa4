/*
 * Runs one world forward through a list of times and saves a PNG at each; the times must rise,
 * since the world never goes back.
 */
using System.Globalization;
using Doravix.Engine;

namespace Doravix.Lab.Commands;

/// <summary>Lets a world run and takes pictures of it at given seconds.</summary>
internal sealed class Photographer(Studio studio, int width, int height, string folder)
{
    public void Take(World world, string name, float[] times)
    {
        foreach (float time in times)
        {
            // Half a frame of tolerance keeps rounding in the clock from costing another frame.
            HeadlessHost.Run(world, () => world.Clock.UnscaledTime >= time - Clock.FrameLength / 2, time + 1);
            string path = Path.Combine(folder, string.Create(CultureInfo.InvariantCulture, $"{name}-{time:0.##}.png"));
            studio.Save(world, path, width, height);
            Console.WriteLine(path);
        }
    }
}

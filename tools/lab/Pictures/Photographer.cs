using Doravix.Engine;
using Doravix.Lab.Playing;

namespace Doravix.Lab.Pictures;

/// <summary>Lets worlds run and puts pictures of their moments on a sheet.</summary>
internal sealed class Photographer(Studio studio, Sheet sheet, int width, int height)
{
    /// <summary>False if a moment did not come; the picture then shows where it was waited for.</summary>
    public bool Take(World world, string caption, IEnumerable<Moment> moments, IMatch? match = null)
    {
        foreach (Moment moment in moments)
        {
            bool isThere = moment.Await(world, match);
            sheet.Add($"{caption} {moment.Name}", studio.Take(world, width, height));
            if (isThere) continue;
            Console.Error.WriteLine($"{caption}: '{moment.Name}' did not come.");
            return false;
        }
        return true;
    }
}

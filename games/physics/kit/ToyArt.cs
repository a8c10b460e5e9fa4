using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

internal static class ToyArt
{
    /// <summary>Wraps something that is drawn in its true size in one contour.</summary>
    /// <param name="size">Its longer side.</param>
    public static void Toy(this ArtKit k, float size, Action draw, bool spins = false) =>
        k.Figure(0, 0, size, () => k.At(0, 0, 10000 / size, draw), line: 600 / size, spins: spins);
}

using Doravix.Engine;

namespace Doravix.App;

/// <summary>The program's sign: red and blue, and what both of them want.</summary>
internal static class Icon
{
    private const float Half = 180;

    public static void Draw(ArtKit k)
    {
        k.At(0, 0, 25, () => k.Duel(new(-Half, -Half, Half, Half), 90));
        k.Figure(0, 0, 62, () => k.Puck());
    }
}

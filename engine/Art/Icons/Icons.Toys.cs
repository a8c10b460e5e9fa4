/*
 * Draws small toys: the kit supplies die, gem and bomb whole, while the heart is built here from a
 * body and a shine.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    public static void Die(ArtKit k) => k.Die();
    public static void Gem(ArtKit k) => k.Gem(Aqua);
    public static void Bomb(ArtKit k) => k.Bomb();

    public static void Heart(ArtKit k)
    {
        k.Body(Shape.Heart(0, 3, 45), Red, 7);
        k.Shine(-23, -20, 12, 7);
    }
}

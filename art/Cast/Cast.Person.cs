using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Cast
{
    private const float Hips = 30;

    /// <summary>Somebody who stands and does something with a thing in the hands, seen from the side and looking to the right.</summary>
    /// <param name="held">The thing, with the grip at 0,0 and pointing up.</param>
    /// <param name="hat">Drawn for a head whose crown is at 0,-45 and whose brow at 0,-32.</param>
    /// <param name="pattern">Markings on the shirt, within its outline.</param>
    public static void Person(
        this ArtKit k, SKColor team, Mood mood, Stance stance, Action? held = null, Action? hat = null, SKColor? beard = null, Action? pattern = null)
    {
        SKColor skin = Hex(0xFFC59A);
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Limb(15, s * 8, 24, s * 12, 38), Slate, 2);
            k.Body(Shape.Box(s * 12 + 3, 43, 22, 11, 5), Coal, 2);
        }
        k.At(0, Hips, 100, () => k.At(0, -Hips, 100, Upper), stance.Lean);

        void Upper()
        {
            if (stance.Behind) Hold(stance.BackX, stance.BackY);
            Arm(-19, stance.BackX, stance.BackY);
            SKPath shirt = Shape.Twin(0, -10, 20, -6, 28, 12, 24, 30, 0, 33);
            k.Body(shirt, team);
            if (pattern is not null) k.Inside(shirt, pattern);
            k.Body(Shape.Oval(0, -19, 26, 24), skin);
            if (beard is { } hair) k.Body(Shape.Poly(5, -27, -18, -17, -9, -4, -4, 6, -8, 18, -4, 27, -14, 27, 2, 17, 16, 2, 21, -14, 15, -26, 2), hair, 4);
            k.Eyes(6, -21, 20, mood, .8f, lid: skin);
            k.Body(Shape.Oval(9, -10, 6.5f, 5), skin.Shade(.06f), 2);
            k.Mouth(8, 2, 12, mood);
            hat?.Invoke();
            if (!stance.Behind) Hold(stance.X, stance.Y);
            Arm(17, stance.X, stance.Y);
        }

        void Hold(float x, float y)
        {
            if (held is not null) k.At(x, y, 100, held, stance.Turn);
        }

        void Arm(float shoulder, float x, float y)
        {
            k.Body(Shape.Limb(11, shoulder, 5, (shoulder + x) / 2, (5 + y) / 2 + 4, x, y), team, 2);
            k.Body(Shape.Circle(x, y, 6.5f), skin, 2);
        }
    }

    /// <summary>Grip at 0,0, the edge to the right.</summary>
    public static void Axe(this ArtKit k)
    {
        k.Body(Shape.Limb(6, 0, 14, 0, -36), Tan, 1.5f);
        k.Body(Shape.Blob(-6, -42, 6, -42, 18, -49, 21, -34, 17, -20, 6, -28, -6, -28), Steel, 3);
    }
}

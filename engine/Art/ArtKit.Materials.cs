/*
 * Fills a path with the look of a material. Surface takes the base colour from ColorOf, clips to
 * the path, lays a soft gradient and calls one painter for the texture. The painters know only the
 * path's bounding box and may draw beyond it, so they depend on that clip. Those that need chance
 * share the Random that Surface makes for the call.
 */
using SkiaSharp;

namespace Doravix.Engine;

public sealed partial class ArtKit
{
    /// <summary>
    /// A fixed seed gives the same texture at each redraw, so a surface doesn't flicker. Adding or
    /// reordering random calls in a painter changes its whole pattern.
    /// </summary>
    private const int GrainSeed = 7;

    /// <summary>
    /// Water has no case of its own and takes the last colour.
    /// </summary>
    public static SKColor ColorOf(Material material) => material switch
    {
        Material.Wood => Palette.Hex(0xDB9A5B),
        Material.DarkWood => Palette.Hex(0x8E5337),
        Material.Felt => Palette.Felt,
        Material.Ice => Palette.Frost,
        Material.Sand => Palette.Sand,
        Material.Metal => Palette.Steel,
        Material.Grass => Palette.Meadow,
        _ => Palette.Lagoon,
    };

    /// <summary>Fills a shape with a material. Scale 1 suits a surface seen at 1080 pixels wide.</summary>
    public void Surface(SKPath path, Material material, float scale = 1)
    {
        SKColor c = ColorOf(material);
        SKRect box = path.TightBounds;
        var random = new Random(GrainSeed);
        Inside(path, () =>
        {
            FillDown(Shape.Box(box, 0), box, c.Tint(.12f), c, c.Shade(.06f));
            switch (material)
            {
                case Material.Wood or Material.DarkWood: Grain(box, c, scale, random); break;
                case Material.Grass: MownGrass(box, c, scale); break;
                case Material.Ice: Reflections(box, .26f, scale, random); break;
                case Material.Metal: Reflections(box, .16f, scale, random); break;
                case Material.Water: Ripples(box, c, scale, random); break;
                // Felt comes here too, with finer specks than sand.
                default: Specks(box, c, scale, material == Material.Sand ? 3.6f : 2.2f, random); break;
            }
        });
    }

    private void Grain(SKRect box, SKColor c, float scale, Random random)
    {
        for (float y = box.Top; y < box.Bottom + 60 * scale; y += random.Between(9, 20) * scale)
        {
            // Lines may start up to 300 left of the box, so that some are already under way at its
            // edge.
            float x = random.Between(box.Left - 300 * scale, box.Right), length = random.Between(140, 620) * scale, bend = random.Between(-7, 7) * scale;
            // The t mirrors the first curve, so the line bends one way and then the other.
            SKPath line = Shape.Svg($"M{x} {y} q{length / 4} {bend} {length / 2} 0 t{length / 2} 0");
            Stroke(line, c.Shade(random.Between(.08f, .2f)).Alpha(.55f), random.Between(2, 5) * scale);
        }
    }

    private void MownGrass(SKRect box, SKColor c, float scale)
    {
        float strip = 120 * scale;
        for (float y = box.Top; y < box.Bottom; y += strip * 2) Fill(Shape.Box(new SKRect(box.Left, y, box.Right, y + strip), 0), c.Tint(.13f));
    }

    private void Reflections(SKRect box, float strength, float scale, Random random)
    {
        float lean = box.Height * .5f;
        // A stripe's top lies lean to the right of its foot; starting that far left puts the first
        // top corner on the box's edge.
        for (float x = box.Left - lean; x < box.Right; x += random.Between(180, 420) * scale)
        {
            SKPath stripe = Shape.Poly(0, lean, 0, lean + random.Between(20, 120) * scale, 0, random.Between(20, 120) * scale, box.Height, 0, box.Height);
            Fill(stripe.Move(x, box.Top), Palette.White.Alpha(strength));
        }
    }

    private void Ripples(SKRect box, SKColor c, float scale, Random random)
    {
        SKPath ripple = Shape.Svg("M-1 0 Q-.5 -.5 0 0 T1 0");
        // The count follows the area: 1080 by 1080 gives 69 ripples at scale 1 and 18 larger ones
        // at scale 2.
        for (int i = 0; i < box.Width * box.Height / (17000 * scale * scale); i++)
        {
            SKPath sized = ripple.Scale(random.Between(16, 34) * scale);
            Stroke(sized.Move(random.Between(box.Left, box.Right), random.Between(box.Top, box.Bottom)), c.Tint(.42f).Alpha(.7f), 5 * scale);
        }
    }

    private void Specks(SKRect box, SKColor c, float scale, float largest, Random random)
    {
        SKColor light = c.Tint(.3f).Alpha(.3f), dark = c.Shade(.2f).Alpha(.3f);
        for (int i = 0; i < box.Width * box.Height / (700 * scale * scale); i++)
        {
            float x = random.Between(box.Left, box.Right), y = random.Between(box.Top, box.Bottom);
            // Light and dark take turns, so neither tone outweighs the other.
            Fill(Shape.Circle(x, y, random.Between(1.2f, largest) * scale), i % 2 == 0 ? light : dark);
        }
    }
}

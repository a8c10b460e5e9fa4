/*
 * Sets out the ready actors in rows of seven on a patterned ground, at one unit to the pixel.
 * Build gives each actor a Breath, whose index shifts the phase so that neighbours are out of
 * step.
 */
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>All ready actors and props, each breathing at its own pace.</summary>
internal sealed class CastPage : IGalleryPage
{
    private const int Columns = 7;
    private const float Cell = 150, Height = 186, Size = 122;

    public string Name => "cast";

    public void Build(World world)
    {
        var camera = new GameObject("Camera") { Tag = Camera.MainTag };
        camera.Add(new Camera { HalfHeight = world.Screen.Height / 2 });
        var ground = new Picture("lab/lilac", 1080, 1920, k => k.Ground(new(-540, -960, 540, 960), Palette.Lilac, Pattern.Shapes, 130, .2f));
        new GameObject("Ground").Add(new SpriteRenderer { Picture = ground, Area = world.Screen.Size, Order = -1 });
        for (int i = 0; i < Actors.All.Count; i++)
        {
            GameObject actor = new(Actors.All[i].Name);
            // Column 3 is the middle one, and rows run downwards from 4 × 186. Actor 8 is in
            // column 1 and row 1, thus at (-300, 558).
            actor.Transform.Position = new((i % Columns - 3) * Cell, (4 - i / Columns) * Height, 0);
            actor.Add(new SpriteRenderer { Picture = Actors.All[i], Size = Size });
            actor.Add(new Breath(i));
        }
    }

    private sealed class Breath(int turn) : Component
    {
        protected override void Frame()
        {
            // One breath takes two seconds. Width shrinks by up to 2 percent while height grows by
            // as much, and the other way round.
            float depth = .02f * MathF.Sin((float)World.Clock.Time * MathF.PI + turn);
            Transform.LocalScale = new(1 - depth, 1 + depth, 1);
        }
    }
}

/*
 * Gathers paint from three sources on one canvas: two rollers that carry brushes, a timer that
 * throws blue, and touches that throw red. Build makes the canvas before the brushes, handlers and
 * score labels, since they all hold that same object. Nothing announces a change of coverage; each
 * label asks the canvas for its own colour's share at intervals.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Two brushes fight over a floor; the numbers tell whose colour covers how much of it. A finger throws paint.</summary>
internal sealed class PaintPage : IGalleryPage
{
    private static readonly Vector2 size = new(9.6f, 16);

    public string Name => "paint";

    public void Build(World world)
    {
        new GameObject("Camera") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = world.Screen.Height / 200, Background = Palette.Plum });
        GameObject floor = new("floor");
        // Drawn at 100 picture units for each world unit of size, so the ice lies exactly under
        // the paint. Orders -10, -5 and 5 keep floor, paint and rollers in that sequence.
        floor.Add(new SpriteRenderer { Picture = new("lab/paint-floor", 960, 1600, k => k.Surface(Shape.Box(0, 0, 960, 1600, 40), Material.Ice)), Order = -10 });
        CameraDrawTexture canvas = floor.Add(new CameraDrawTexture { dimensione = size, order = -5 });
        floor.Add(new BoxCollider { Size = size });
        floor.Add(new Touchable()).eventiTocco.onPress.Wire(touch => canvas.Splash(touch.posizioneWorld.AsVector2(), 1.3f, Palette.Red));
        floor.Add(new Again(2.5f, () => canvas.Splash(new(world.Random.Between(-3, 3), world.Random.Between(-6, 6)), 1.6f, Palette.Blue)));

        foreach ((Color color, float side) in new[] { ((Color)Palette.Red, -1f), (Palette.Blue, 1f) })
        {
            GameObject roller = new("roller");
            roller.Add(new SpriteRenderer { Picture = Picture.Figure($"lab/roller-{color.Hex}", k => k.Mallet(color.ToSkia())), Size = 1.3f, Order = 5 });
            roller.Add(new Rolling(side));
            roller.Add(new Brush { canvas = canvas, colore = color, larghezza = 1.2f });

            GameObject score = new("score");
            score.Transform.Position = new(side * 3, -8.8f, 0);
            TextRenderer words = score.Add(new TextRenderer { Style = TextStyle.Bold, Size = .8f, Color = color });
            // The share is a fraction, which P0 turns into a whole percentage: .42 reads as 42%.
            score.Add(new Again(.25f, () => words.Text = $"{canvas.PercentualeColore(color):P0}"));
        }
    }

    private sealed class Rolling(float side) : Component
    {
        protected override void Frame()
        {
            float t = (float)World.Clock.Time * 1.7f;
            // Reaches at most 4 across and 7 up or down, so the roller's centre stays within the
            // floor's half size of 4.8 by 8.
            Transform.Position = new(MathF.Sin(t * 1.1f + side) * 4 * side, MathF.Cos(t * .47f * side + 1) * 7, 0);
        }
    }
}

/*
 * Sets out samples of the engine's other renderers on one screen, from the top down: lines and a
 * trail, particles, solids, then painted ground and filled or sliced pictures. Build makes the
 * camera and calls one method for each group; these place their objects through Place at fixed
 * world positions and don't depend on each other. Two small components, Circling and Tumbling,
 * keep the trail and the solids moving by the world's clock.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Gallery;

/// <summary>Everything visible that is not a plain sprite: lines, trails, particles, solids, painted ground, partly filled pictures.</summary>
internal sealed class EffectsPage : IGalleryPage
{
    /// <summary>
    /// Drawn in white, so that the particles' own colours can tint it.
    /// </summary>
    private static readonly Picture star = Picture.Figure("lab/star", k => k.Body(Shape.Star(0, 0, 48), Palette.White), spins: true);

    public string Name => "effects";

    public void Build(World world)
    {
        // At 100 pixels to the unit, a screen 1920 high reaches from -9.6 to 9.6, and the
        // positions below are chosen for that.
        new GameObject("Camera") { Tag = Camera.MainTag }.Add(new Camera { HalfHeight = world.Screen.Height / 200, Background = Palette.Slate });
        Lines();
        GameObject comet = Place("Trail", 3.2f, 7.2f);
        // Circling sets the world position in every frame, so the place given above holds only
        // until its first one. To move the trail, change the centre in Circling.
        comet.Add(new Circling(1.4f));
        comet.Add(new TrailRenderer { Time = .8f, StartWidth = .5f, StartColor = Palette.Sun, EndColor = ((Color)Palette.Orange).WithAlpha(0) });
        Particles();
        Solids();
        Ground();
        Fills();
    }

    private static GameObject Place(string name, float x, float y)
    {
        var made = new GameObject(name);
        made.Transform.Position = new(x, y, 0);
        return made;
    }

    private static void Lines()
    {
        var zigzag = Place("Zigzag", -3, 8).Add(new LineRenderer { StartWidth = .1f, EndWidth = .5f, StartColor = Palette.Red, EndColor = Palette.Sun });
        zigzag.SetPoints(new(-2, 0), new(-1, 1), new(-.6f, -1), new(.4f, .8f), new(1.6f, .6f), new(1.7f, -.8f));
        var loop = Place("Loop", -3.4f, 5.8f).Add(new LineRenderer { Width = .3f, Loop = true, Color = ((Color)Palette.White).WithAlpha(.5f) });
        loop.SetPoints(new(-1, -.6f), new(1, -.6f), new(.7f, .6f), new(-.7f, .6f));
        // At 100 pixels to the unit this line is a little over one pixel wide.
        Place("Hair", -.6f, 5.8f).Add(new LineRenderer { Width = .012f }).SetPoints(new(-1, -.6f), new(1, .6f));
        // A line of a single point: its width alone gives the size of the dot.
        Place("Dot", -.6f, 6.6f).Add(new LineRenderer { Width = .4f }).SetPoints(Vector2.Zero);
    }

    private static void Particles()
    {
        Emit("Burst", -3.6f, 2.6f, new()
        {
            Pictures = [star],
            Colors = [Palette.Sun, Palette.White, Palette.Pink],
            Rate = 30,
            Speed = (1, 4),
            Size = (.2f, .5f),
            Drag = 2,
            Spin = (-300, 300),
        });
        Emit("Smoke", -.6f, 1.4f, new()
        {
            Colors = [((Color)Palette.Cream).WithAlpha(.35f)],
            Rate = 20,
            Speed = (1, 1.6f),
            Spread = 30,
            Size = (.5f, .9f),
            EndSize = 2.5f,
            FadeFrom = 0,
            Life = 1.4f,
        });
        Emit("Fire", 2.6f, 1.4f, new()
        {
            Colors = [((Color)Palette.Orange).WithAlpha(.5f), ((Color)Palette.Red).WithAlpha(.5f)],
            Glow = .8f,
            Rate = 60,
            Speed = (2, 3),
            Spread = 20,
            Size = (.6f, 1),
            FadeFrom = .2f,
            Radius = .25f,
            Life = .8f,
        });
    }

    /// <summary>
    /// The copy made by with replaces Duration, so the emitters made here run without end, whatever
    /// the given particles say.
    /// </summary>
    private static void Emit(string name, float x, float y, Particles how) =>
        Place(name, x, y).Add(new ParticleEmitter { Particles = how with { Duration = float.PositiveInfinity }, PlaysAtOnce = true });

    private static void Solids()
    {
        // One picture holds the six faces of the die, three in a row and each 100 by 100.
        var faces = new Picture("lab/die", 300, 200, k =>
        {
            for (int i = 0; i < 6; i++)
            {
                // Centre of the face, measured from the middle of the picture: i = 4 gives x = 1 ×
                // 100 - 100 = 0 and y = 1 × 100 - 50 = 50, and carries the number 5. The box of
                // 102 runs one pixel over each side of its cell, which leaves no gap between
                // faces.
                float x = i % 3 * 100 - 100, y = i / 3 * 100 - 50;
                k.Fill(Shape.Box(x, y, 102, 102, 0), Palette.Cream);
                k.Text((i + 1).ToString(), x, y, 70, i % 2 == 0 ? Palette.Red : Palette.Blue, bold: true);
            }
        });
        Solid("Die", -3.8f, Mesh.Box(new(1.5f), .25f), new() { Picture = faces });
        Solid("Ball", -1.5f, Mesh.Sphere(.9f), new() { Color = Palette.Orange });
        Solid("Coin", .6f, Mesh.Cylinder(.8f, .25f), new() { Color = Palette.Sun });
        // The outline runs from the tip at y = 1 down to the base at y = -1. Both ends lie on the
        // axis, at x = 0, so the turned body is closed.
        Mesh pin = Mesh.Turned(new(0, 1), new(.2f, .9f), new(.25f, .7f), new(.14f, .4f), new(.4f, -.3f), new(.25f, -1), new(.25f, -1), new(0, -1));
        Solid("Pin", 2.3f, pin, new() { Color = Palette.White });
        Solid("Box", 4.1f, Mesh.Box(new(1, 1.4f, .6f)), new() { Color = Palette.Aqua });
    }

    /// <summary>
    /// Writes mesh and contour into the renderer it is given, so a call needs a renderer of its
    /// own.
    /// </summary>
    private static void Solid(string name, float x, Mesh mesh, MeshRenderer look)
    {
        (look.Mesh, look.Contour) = (mesh, .07f);
        Place(name, x, -1.2f).Add(look).GameObject.Add(new Tumbling());
    }

    private static void Ground()
    {
        // 480 by 300 pixels over 4.8 by 3 units is again 100 pixels to the unit. The shapes below
        // are measured in those pixels, so the circle of 60 cuts a hole with a radius of .6.
        var ground = Place("Ground", -2.4f, -4.4f).Add(new PaintedTexture(480, 300) { Area = new(4.8f, 3) });
        ground.Paint(k => k.Surface(Shape.Blob(10, 100, 160, 60, 330, 90, 470, 40, 470, 290, 10, 290), Material.Grass));
        // Cutting comes after painting, since it takes away from what is already there.
        ground.Cut(Shape.Circle(200, 90, 60));
        ground.Cut(Shape.Circle(380, 60, 40));
    }

    private static void Fills()
    {
        Picture coin = Picture.Figure("lab/coin", k => k.Coin());
        for (int i = 0; i < 6; i++)
        {
            // Three to a row: i = 4 lies at x = 1.2 + 1.7 = 2.9 and y = -3.6 - 1.7 = -5.3.
            GameObject part = Place("Fill", 1.2f + i % 3 * 1.7f, -3.6f - i / 3 * 1.7f);
            // The column picks the fill mode by its number, 0 to 2. The row picks the rest: .35
            // forwards above, .75 backwards below.
            part.Add(new SpriteRenderer { Picture = coin, Size = 1.4f, Fill = i < 3 ? .35f : .75f, FillMode = (FillMode)(i % 3), FillsBackwards = i >= 3 });
        }
        var panel = new Picture("lab/panel", 100, 100, k => k.Panel(new(-50, -50, 50, 50), Palette.Grape), 30);
        // Area stretches the square panel to 4 by 1.6, while Slice keeps its corners from being
        // stretched with it.
        Place("Sliced", -2.6f, -7.8f).Add(new SpriteRenderer { Picture = panel, Size = 1, Slice = 48, Area = new(4, 1.6f) });
        // The plate is turned by 15 degrees on its own. The words lie at the same place with a
        // higher order, so they stay level and on top.
        Place("Plain", 2.4f, -7.8f).Add(new SpriteRenderer { Area = new(2, 1), Color = Palette.Mint }).Transform.Angle = 15;
        Place("Words", 2.4f, -7.8f).Add(new TextRenderer { Text = "Bold words", Size = .5f, Style = TextStyle.Bold, Order = 1 });
    }

    private sealed class Circling(float radius) : Component
    {
        protected override void Frame()
        {
            float t = (float)World.Clock.Time * 4;
            // Height swings 1.3 times as fast as width, so the path weaves instead of repeating
            // one circle. One swing in width takes about 1.6 seconds, and the trail of .8 seconds
            // shows about half of it.
            Transform.Position = new(3 + MathF.Cos(t) * radius, 7.4f + MathF.Sin(t * 1.3f) * radius, 0);
        }
    }

    private sealed class Tumbling : Component
    {
        protected override void Frame()
        {
            float time = (float)World.Clock.Time;
            // The turn is worked out from the clock and not added up, so it doesn't depend on the
            // frame rate. The solids share the clock and thus tumble in step.
            Transform.LocalRotation = Quaternion.CreateFromYawPitchRoll(time, .5f + time * .6f, 0);
        }
    }
}

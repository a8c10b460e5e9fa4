/*
 * Sends a ball down a lane at ten pins, seen by a perspective camera, with 3D bodies doing the
 * work. The lane people see is a flat sprite without a collider; an undrawn box beneath it carries
 * the bodies. Build sets up camera, lane and ball, and Pin makes one pin. Each ball or pin gets a
 * separate shadow object that is tied to it only through target.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Doravix.Lab.Gallery;

/// <summary>Soft shadows on the floor of a scene with depth: under a ball that bounces, under pins that stand and pins that fall. Trail and sparks know the depth too.</summary>
internal sealed class ShadowsPage : IGalleryPage
{
    private const float PinHeight = 2.4f;
    /// <summary>
    /// The profile runs from the tip at height 2.4 down to the foot at 0 and starts and ends on the
    /// axis, which closes the shape. Its top has to agree with PinHeight, which sizes the collider
    /// and the shadow.
    /// </summary>
    private static readonly Mesh pin = Mesh.Turned(
        new(0, 2.4f), new(.2f, 2.3f), new(.26f, 2.1f), new(.16f, 1.7f), new(.2f, 1.5f), new(.42f, .8f), new(.4f, .4f), new(.26f, 0), new(.26f, 0), new(0, 0));

    public string Name => "shadows";

    public void Build(World world)
    {
        GameObject eye = new("Camera") { Tag = Camera.MainTag };
        eye.Add(new Camera { Orthographic = false, FieldOfView = 50, Near = .3f, Far = 100, Background = Palette.Lagoon });
        eye.Transform.Position = new(0, 11, -13);
        // Aims from the position set just above, so the position has to come first.
        eye.Transform.Rotation = Rotations.Look(new Vector3(0, 0, 1) - eye.Transform.Position, Vector3.UnitY);

        // Round whatever the camera sees, in a window of any shape.
        GameObject frame = eye.Child("frame");
        frame.Add(new SpriteRenderer { Picture = new("lab/frame", 200, 200, k => k.Stroke(Shape.Box(0, 0, 194, 194, 14), Palette.Sun, 6)), Order = 10 });
        frame.Add<AspectRatioScala>();

        GameObject floor = new("floor");
        // Lays the sprite flat: its facing direction points down and its upper edge points away
        // along Z.
        floor.Transform.Rotation = Rotations.Look(-Vector3.UnitY, Vector3.UnitZ);
        floor.Add(new SpriteRenderer { Picture = new("lab/lane", 900, 1600, k => k.Surface(Shape.Box(0, 0, 900, 1600, 60), Material.Wood)), Order = -10 });
        GameObject ground = new("ground");
        // The box is 1 thick, so half a unit down puts its top at height 0, level with the lane
        // and the feet of the pins.
        ground.Transform.Position = new(0, -.5f, 0);
        ground.Add(new BoxCollider3D { Size = new(20, 1, 30), Friction = .5f, Bounciness = .4f });

        // Row n holds n + 1 pins centred on x = 0; the last row stands at x -2.25, -.75, .75 and
        // 2.25, with z 3.9.
        for (int row = 0; row < 4; row++)
            for (int i = 0; i <= row; i++) Pin(new((i - row / 2f) * 1.5f, 0, row * 1.3f));

        GameObject ball = new("ball");
        ball.Transform.Position = new(.3f, 3, -6);
        ball.Add(new MeshRenderer { Mesh = Mesh.Sphere(.8f), Color = Palette.Grape, Contour = .05f });
        ball.Add(new SphereCollider3D { Radius = .8f, Bounciness = .6f });
        ball.Add(new Body3D { Mass = 5, Velocity = new(0, 0, 9) });
        ball.Add(new TrailRenderer { Time = 1, StartWidth = 1.1f, StartColor = ((Color)Palette.Sun).WithAlpha(.7f), EndColor = ((Color)Palette.Orange).WithAlpha(0), Order = -1 });
        ball.Add(new ParticleEmitter { Particles = new() { Rate = 30, Duration = float.PositiveInfinity, Size = .5f, Speed = 1 }, PlaysAtOnce = true });
        ball.Add(new TriggerCollisionCallback { sogliaImpatto = 4 }).eventoCollisionEnter.Wire(hit =>
            VFXManager.Instance.EsplosioneTopView(TipoImpatto.RadialePiccolo, hit.Point + new Vector3(0, .1f, 0), .5f));
        // Kept outside the ball's hierarchy, so the rolling ball does not turn its shadow along
        // with it.
        new GameObject("shadow").Add(new OmbraDeformabile { target = ball.Transform, raggio = .8f, order = -5 });
    }

    private static void Pin(Vector3 place)
    {
        GameObject made = new("pin");
        made.Transform.Position = place;
        made.Add(new MeshRenderer { Mesh = pin, Color = Palette.Cream, Contour = .04f });
        // A pin's origin is at its foot, so the cylinder is raised by half its height to span 0 to
        // 2.4.
        made.Add(new CylinderCollider3D { Radius = .38f, Height = PinHeight, Offset = new(0, PinHeight / 2, 0) });
        made.Add(new Body3D { CenterOfMass = new(0, .9f, 0), AngularDrag = .4f });
        new GameObject("shadow").Add(new OmbraDeformabile { target = made.Transform, raggio = .4f, altezza = PinHeight, order = -5 });
    }
}

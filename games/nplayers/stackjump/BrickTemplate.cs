/*
 * Assembles a brick: a kinematic body with a solid box, an invisible trigger box above it, a face,
 * and emitters for sparks and points. BrickStackJump gets these parts and takes note when the
 * bird's feet enter the trigger. The particle descriptions are shared between bricks, except that
 * the sparks are copied to fit the width.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Puts a brick together.</summary>
internal static class BrickTemplate
{
    /// <summary>How high above a brick feet count as over it: higher than any jump.</summary>
    private const float AirHeight = 3;
    private const float PointsSize = 1.2f;
    private const int Order = 10, EffectOrder = 61;

    private static readonly Particles sparks = new()
    {
        Pictures = [Picture.Figure("stackjump/spark", k => k.Body(Shape.Star(0, 0, 44), Palette.Sun, 6), spins: true)],
        Burst = 12,
        Life = (.4f, .7f),
        Size = (.28f, .55f),
        Speed = (2, 5.5f),
        Spread = 120,
        Drag = 3,
        Gravity = new(0, -6),
        Angle = (0, 360),
        Spin = (-300, 300),
    };

    private static readonly Particles onePoint = RisingPoints.Of(1, PointsSize), twoPoints = RisingPoints.Of(2, PointsSize);

    public static BrickStackJump Build(GameObject root, Player player, Vector2 size, int ground)
    {
        root.Layer = ground;
        root.Add(new Body2D { Kind = BodyKind.Kinematic });
        root.Add(new BoxCollider { Size = size, Friction = 0 });
        GameObject air = root.Child("Air");
        // Kept off the ground layer, or the bird's ground check could take empty air for footing.
        air.Layer = Layers.Default;
        SpriteRenderer look = root.Add(new SpriteRenderer { Picture = BrickArt.Free(size, Mood.Cheeky, gold: false), Size = 100 / BrickArt.Unit, Order = Order });
        GameObject sign = root.Child("Point");
        sign.Transform.LocalPosition = new(size.X / 2 + .55f, 0, 0);
        // The trigger begins right on the brick's top: for a brick .5 high its middle is at 1.75,
        // so it spans .25 to 3.25.
        return root.Add(new BrickStackJump
        {
            player = player,
            size = size,
            air = air.Add(new BoxCollider { Size = new(size.X, AirHeight), Offset = new(0, (size.Y + AirHeight) / 2), IsTrigger = true }),
            look = look,
            perfectScoreEffect = root.Add(new ParticleEmitter { Particles = sparks with { Box = new(size.X, 0) }, Order = EffectOrder }),
            points = sign.Add(new ParticleEmitter { Particles = onePoint, Order = EffectOrder }),
            twoPoints = twoPoints,
        });
    }
}

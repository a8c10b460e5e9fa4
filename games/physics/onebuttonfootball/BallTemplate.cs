/*
 * Build turns an empty object into the ball of one arena. The mode chooses collider, picture size
 * and Tuning; body, cord, trail and BallLook are then hung on the object and handed to a
 * OneButtonFootballBall, which is returned. The object is switched off first and stays off, so the
 * caller has to activate it.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Each arena's ball: its shape, weight and spring.</summary>
internal static class BallTemplate
{
    /// <summary>
    /// ArenaTemplate also sets its goal triggers back by this radius, so a change here shifts the
    /// moment at which a goal counts.
    /// </summary>
    public const float Radius = .52f;
    public const string Layer = "Ball";
    private const float EggLength = 1.45f, EggWidth = .92f, BeachRadius = .7f, CubeSize = 1;
    private const int Order = 300;

    public static OneButtonFootballBall Build(GameObject thing, Vector2 place, OneButtonFootballMode mode)
    {
        thing.SetActive(false);
        thing.Layer = thing.World.Layers[Layer];
        thing.Transform.Position2 = place;
        (Collider2D shape, float size, Tuning t) = mode switch
        {
            OneButtonFootballMode.BASKET => ((Collider2D)new CircleCollider { Radius = Radius }, Radius / .46f, new Tuning(.45f, 1, .75f, Sounds.Bounce)),
            OneButtonFootballMode.FOOTBALL => (new CapsuleCollider { Size = new(EggLength, EggWidth) }, EggLength / .94f, new(.5f, 1, .65f, Sounds.Bounce)),
            OneButtonFootballMode.SOCCER => (new CircleCollider { Radius = Radius }, Radius / .46f, new(.45f, 1, .65f, Sounds.Bounce)),
            OneButtonFootballMode.VOLLEY => (new CircleCollider { Radius = BeachRadius }, BeachRadius / .46f, new(.25f, .95f, .65f, Sounds.Pop)),
            _ => (new BoxCollider { Size = new(CubeSize) }, CubeSize / .88f, new(.45f, .9f, .6f, Sounds.Squeak)),
        };
        (shape.Friction, shape.Bounciness) = (.3f, t.Bounce);
        // Kinematic bodies are not moved by gravity, so the ball stays at its place until its Kind
        // is changed.
        Body2D body = thing.Add(
            new Body2D { Kind = BodyKind.Kinematic, Mass = t.Mass, GravityScale = t.Gravity, Drag = .05f, AngularDrag = .4f, IsBullet = true, CanSleep = false });
        thing.Add(shape);
        GameObject squash = thing.Child("Squash"), picture = squash.Child("Picture"), cord = thing.Child("Cord");
        picture.Add(new SpriteRenderer { Picture = TubeManArt.Ball(mode), Size = size, Order = Order });
        // Points are relative to the ball, so subtracting place.Y puts the upper end at Stage.Sky
        // + 1 wherever the ball hangs. Two orders lower, the cord lies behind picture and trail.
        cord.Add(new LineRenderer { Width = .07f, StartColor = Palette.Ink, EndColor = Palette.Ink, Order = Order - 2 }).SetPoints(Vector2.Zero, new(0, Stage.Sky + 1 - place.Y));
        // Both kick factors grow with the mass: at .45 they are 27 and 67.5, at .25 they are 15
        // and 37.5. The bounce range ends at the collider's own starting value, so .65 gives .4875
        // to .65.
        var ball = new OneButtonFootballBall
        {
            myRigidbody2D = body,
            myCollider2D = shape,
            ballHitFloorSound = t.Floor,
            ballMinimumXSpeed = 1.8f,
            ballMinimumYSpeed = 4,
            groundLimit = Stage.Floor + 1.4f,
            ballXMaxVelocity = 15,
            ballYMaxVelocity = 17,
            playerBounceCoef = 60 * t.Mass,
            playerFootBounceCoef = 150 * t.Mass,
            fallVelocityRange = new(3, 16),
            bouncinessRange = new(t.Bounce * .75f, t.Bounce),
            look = thing.Add(new BallLook
            {
                squash = squash.Transform,
                picture = picture.Transform,
                cord = cord,
                trail = thing.Add(new TrailRenderer
                {
                    Time = .28f,
                    StartWidth = Radius * 1.5f,
                    StartColor = ((Color)Palette.Sun).WithAlpha(.6f),
                    EndColor = ((Color)Palette.Sun).WithAlpha(0),
                    IsEmitting = false,
                    Order = Order - 1,
                }),
            }),
        };
        thing.Add(ball);
        return ball;
    }

    /// <summary>
    /// Gravity is a factor on the world's gravity, and Bounce feeds both the collider and the
    /// ball's bounciness range.
    /// </summary>
    private readonly record struct Tuning(float Mass, float Gravity, float Bounce, Sound Floor);
}

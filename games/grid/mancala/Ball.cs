using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.Mancala;

/// <summary>A marble. It flies over everything on the way to its hole, and pushes its neighbours only once it is there.</summary>
public sealed class Ball : Component
{
    private const float FullSpeed = 1, Stirring = .25f, Highest = .8f, HeightByWay = .4f, RiseSeconds = .05f, Growth = .3f;
    private const int Order = 20, AirOrder = 60;
    private Body2D body = null!;
    private CircleCollider shape = null!;
    private SpriteRenderer face = null!, shadow = null!;
    private Vector2 last;
    private float height, bonusSpeed;
    private bool isLifted;

    public Hole? currentHole { get; private set; }

    /// <summary>What the pull is multiplied by, its fall towards the middle, and its speed.</summary>
    public required Vector3 coeffs { get; init; }

    public Vector2 Place { get => body.Position; set => body.Position = value; }

    /// <summary>It lies among the others of its hole.</summary>
    public bool IsCloseToHole => !shape.IsTrigger;

    internal static Ball Add(GameObject board, int kind, Vector2 place)
    {
        GameObject thing = board.Child("Ball");
        thing.Transform.LocalPosition = new(place, 0);
        return thing.Add(new Ball
        {
            coeffs = MancalaTemplate.Pull,
            shape = thing.Add(new CircleCollider { Radius = MancalaTemplate.BallRadius, Friction = 0 }),
            body = thing.Add(new Body2D { FreezeRotation = true, GravityScale = 0, CanSleep = false }),
            shadow = thing.Child("Shadow", active: false).Add(new SpriteRenderer { Picture = MancalaArt.BallShadow, Size = MancalaTemplate.BallSize, Order = Order - 1 }),
            face = thing.Child("Marble").Add(new SpriteRenderer { Picture = MancalaArt.Ball(kind), Size = MancalaTemplate.BallSize, Order = Order }),
        });
    }

    public void SetCurrentHole(Hole hole)
    {
        currentHole = hole;
        isLifted = false;
        Wake();
        shape.IsTrigger = !IsWithin(hole);
    }

    /// <summary>Is carried by a hand until it gets a new hole.</summary>
    public void Lift()
    {
        isLifted = shape.IsTrigger = true;
        body.Kind = BodyKind.Kinematic;
    }

    public void Wake() => body.Kind = BodyKind.Dynamic;

    /// <summary>Lies where it is, and is a wall to others.</summary>
    public void Rest()
    {
        if (!IsCloseToHole) Place = currentHole!.GetClosestPoint(Place);
        shape.IsTrigger = false;
        body.Kind = BodyKind.Static;
    }

    /// <summary>Is drawn to its hole for one physics step. False when it hardly moved since the last one.</summary>
    public bool GoToCenter(float seconds)
    {
        Hole hole = currentHole!;
        Vector2 way = hole.GetClosestPoint(Place) - Place;
        float length = way.Length(), pull = Math.Clamp(length / hole.radius, 0, 1);
        if (pull > 0) pull = MathF.Pow(pull, 1 / (pull * coeffs.Y));
        body.Velocity = length <= 1e-5f ? Vector2.Zero : coeffs.X * way / length * (coeffs.Z + bonusSpeed) * pull;
        if (IsWithin(hole)) shape.IsTrigger = false;
        float speed = Vector2.Distance(last, Place) / seconds;
        last = Place;
        return speed > Stirring;
    }

    /// <summary>Still on its way.</summary>
    public bool isBallMovingToHole() => !IsCloseToHole || (body.Kind == BodyKind.Dynamic && body.Velocity.Length() > FullSpeed);

    protected override void Created() => bonusSpeed = coeffs.Z * World.Random.Between(0, .2f);

    protected override void Frame()
    {
        float wanted = isLifted ? Highest / 2 : IsCloseToHole ? 0 : MathF.Min(Highest, Vector2.Distance(currentHole!.GetClosestPoint(Place), Place) * HeightByWay);
        if (height == wanted) return;
        height += (wanted - height) * (1 - MathF.Exp(-World.Clock.DeltaTime / RiseSeconds));
        if (MathF.Abs(height - wanted) < .01f) height = wanted;
        face.Transform.LocalPosition = new(0, height, 0);
        face.Transform.LocalScale = new(1 + Growth * height);
        face.Order = height > 0 ? AirOrder : Order;
        shadow.GameObject.SetActive(height > 0);
    }

    private bool IsWithin(Hole hole) => Vector2.Distance(hole.GetClosestPoint(Place), Place) < hole.collisionRadius;
}

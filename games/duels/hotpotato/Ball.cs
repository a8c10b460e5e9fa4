using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HotPotato;

/// <summary>The potato. It steams, it panics, and on the floor it is mash that takes offence.</summary>
public sealed class Ball : Component
{
    private const float Faint = .75f, AimPlace = 2.3f;
    private const float Spin = 420, Height = .5f, HeightSeconds = .5f, ShadowDrop = .12f;
    private Vector2 velocity;
    private float age;

    /// <summary>What is seen of it, which rises in flight, and its shadow.</summary>
    public required Figure look { get; init; }
    public required Transform lift { get; init; }
    public required GameObject shadow { get; init; }

    /// <summary>Shows the way of a throw.</summary>
    public required SpriteRenderer aim { get; init; }
    public required GameObject mash { get; init; }

    /// <summary>How far from the middle it can be seen lying.</summary>
    public required Vector2 floor { get; init; }
    public required ParticleEmitter steam { get; init; }
    public required TrailRenderer trail { get; init; }

    /// <summary>In somebody's hand.</summary>
    public void Hold()
    {
        velocity = Vector2.Zero;
        trail.IsEmitting = false;
        look.Lean = 0;
        look.Squash(.7f);
    }

    /// <param name="angle">Where it would fly now.</param>
    /// <param name="isRight">Somebody would catch it there.</param>
    public void Aim(float angle, bool isRight)
    {
        aim.GameObject.SetActive(true);
        aim.Transform.LocalAngle = angle;
        aim.Transform.LocalPosition = new(Rotations.DirectionOf(angle) * AimPlace, 0);
        aim.Color = isRight ? Palette.Sun : Color.White.WithAlpha(Faint);
    }

    public void Fly(Vector2 velocity)
    {
        aim.GameObject.SetActive(false);
        (this.velocity, age) = (velocity, 0);
        trail.Clear();
        trail.IsEmitting = true;
    }

    /// <summary>It has had enough.</summary>
    public void Drop()
    {
        velocity = Vector2.Zero;
        Transform.Position2 = Vector2.Clamp(Transform.Position2, -floor, floor);
        trail.IsEmitting = false;
        steam.Stop();
        look.GameObject.SetActive(false);
        shadow.SetActive(false);
        mash.Appari();
    }

    /// <summary>A new one.</summary>
    public void Whole()
    {
        mash.SetActive(false);
        look.GameObject.SetActive(true);
        shadow.SetActive(true);
        steam.Play();
        trail.Clear();
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        Transform.Position2 += velocity * seconds;
        bool flies = velocity != Vector2.Zero;
        age += seconds;
        float height = flies ? Height * MathF.Sin(MathF.Min(age / HeightSeconds, 1) * MathF.PI) : 0;
        lift.LocalPosition = new(0, height, 0);
        lift.LocalAngle = flies ? lift.LocalAngle - Spin * seconds : 0;
        shadow.Transform.LocalPosition = new(0, -ShadowDrop - height, 0);
    }
}

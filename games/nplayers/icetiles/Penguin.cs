using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>What is seen of a penguin: it waddles, carries a lantern, and shrinks when it falls.</summary>
public sealed class Penguin : Component
{
    private const float Waddle = 9, StepsPerSecond = 3.4f, StillSpeed = .2f, SlideSeconds = .15f, Flounder = 55, FlounderStepsPerSecond = 4.5f;

    public required Body2D myRigidbody { get; init; }

    /// <summary>Carries everything that is seen, so that it shrinks without the body.</summary>
    public required GameObject look { get; init; }
    public required SpriteGroup spriteGroup { get; init; }
    public required Figure figure { get; init; }

    /// <summary>Its light falls where the penguin goes.</summary>
    public required Transform lantern { get; init; }
    public required ParticleEmitter splash { get; init; }

    /// <summary>The corner in which it begins.</summary>
    public required bool spawnInX0 { get; init; }
    public required bool spawnInY0 { get; init; }
    public required float startScaleMultiplier { get; init; }
    public required float spawnDuration { get; init; }
    public required float fallDuration { get; init; }

    /// <summary>Size during the fall. At first it hangs in the air.</summary>
    public required Curve fallCurve { get; init; }

    /// <summary>Part of the fall after which the water splashes.</summary>
    public required float delayBeforeStartSplash { get; init; }

    /// <summary>Seconds from the end of the fall until all is quiet.</summary>
    public required float delayBeforeDestroySplash { get; init; }

    /// <summary>It runs on air, as if that helped.</summary>
    public bool HasLostTheGround { get; set; }

    public void Arrive(Vector2 place)
    {
        myRigidbody.Position = place;
        look.Transform.LocalPosition = default;
        HasLostTheGround = false;
        lantern.LocalAngle = spawnInY0 ? 0 : 180;
        figure.Relax();
        (figure.Mood, figure.FacesLeft) = (Mood.Happy, !spawnInX0);
    }

    public void Show(float scale, float alpha)
    {
        look.Transform.LocalScale = new(scale, scale, 1);
        spriteGroup.SetAlfa(alpha);
    }

    /// <summary>Nobody disappears into ice that still holds.</summary>
    public void SlideTo(Vector2 hole)
    {
        Vector2 here = look.Transform.Position2;
        look.Transform.Position2 = here + (hole - here) * (1 - MathF.Exp(-World.Clock.DeltaTime / SlideSeconds));
    }

    public void Splash()
    {
        splash.Transform.Position2 = look.Transform.Position2;
        splash.Play();
        Sounds.Splash.Play();
    }

    protected override void Frame()
    {
        Vector2 velocity = myRigidbody.Velocity;
        bool walks = velocity.Length() > StillSpeed;
        figure.Lean = HasLostTheGround ? Sway(FlounderStepsPerSecond) * Flounder : walks ? Sway(StepsPerSecond) * Waddle : 0;
        if (MathF.Abs(velocity.X) > StillSpeed) figure.FacesLeft = velocity.X < 0;
        // Who is nearer to the lower edge stands before the other.
        figure.Sprite.Order = IceTilesTemplate.PenguinOrder - (int)(Transform.Position2.Y * 2);
    }

    private float Sway(float stepsPerSecond) => MathF.Sin((float)World.Clock.Time * stepsPerSecond * MathF.Tau);
}

using Doravix.Engine;

namespace Harrowmint.Doravix.HappyBirds;

/// <summary>Falls, and flaps against it. For blue that is upside down: it falls up.</summary>
public sealed class Bird : Component
{
    private const float FlapSeconds = .12f, Nose = 2.4f, SteepestNose = 28, SpinDrag = .6f, FlapVolume = .6f;
    private float velocity, spin;

    public required Giocatore color { get; init; }
    public required Figure figure { get; init; }
    public required ParticleEmitter feathers { get; init; }
    public required float radius { get; init; }

    /// <summary>Where it begins each round, as it feels heights.</summary>
    public required float beginHeight { get; init; }

    /// <summary>Units a second gained in a second, alive and dead, and the speed of a flap.</summary>
    public required float gravity { get; init; }
    public required float gravityAfterDead { get; init; }
    public required float jumpForce { get; init; }

    /// <summary>The part of its speed with which a dead bird bounces, and the greatest spin it gets, in degrees a second.</summary>
    public required float bounceRatio { get; init; }
    public required float rotationOnDeath { get; init; }

    /// <summary>Where a dead one bounces: from the middle to what it falls towards.</summary>
    public float collideFloor { get; set; }
    public bool isDead { get; private set; }

    /// <summary>Above the middle of the screen, as the bird feels it.</summary>
    public float height { get; private set; }
    public bool isFalling => velocity < 0;

    private float Up => color.ToForward();

    public void ResetSettings(float x)
    {
        (isDead, velocity, spin, height) = (false, 0, 0, beginHeight);
        figure.Relax();
        figure.Mood = Mood.Happy;
        figure.Lean = 0;
        Transform.LocalAngle = Up > 0 ? 0 : 180;
        Place(x);
    }

    public void JumpParticle()
    {
        velocity = jumpForce;
        figure.Strike(BirdsArt.Flap(color), FlapSeconds);
        figure.Squash(-.5f);
        feathers.Burst(1);
        Sounds.Puff.Play(1.3f, volume: FlapVolume);
    }

    /// <summary>Moves on, at this place between the walls.</summary>
    /// <param name="way">1 to the right, -1 to the left.</param>
    public void Fly(float x, float way)
    {
        float seconds = World.Clock.DeltaTime;
        velocity -= (isDead ? gravityAfterDead : gravity) * seconds;
        height += velocity * seconds;
        if (isDead && height < -collideFloor && isFalling) velocity *= -bounceRatio;
        spin *= MathF.Exp(-SpinDrag * seconds);
        Transform.LocalAngle += spin * seconds;
        // Upside down, right is left.
        bool facesLeft = way * Up < 0;
        figure.FacesLeft = facesLeft;
        if (!isDead) figure.Lean = Math.Clamp(velocity * Nose, -SteepestNose, SteepestNose) * (facesLeft ? -1 : 1);
        Place(x);
    }

    public void Die()
    {
        isDead = true;
        figure.Strike(BirdsArt.Dead(color));
        feathers.Play();
        spin = World.Random.Between(.5f, 1) * rotationOnDeath * (World.Random.NextSingle() < .5f ? -1 : 1);
    }

    private void Place(float x) => Transform.LocalPosition = new(x, height * Up, 0);
}

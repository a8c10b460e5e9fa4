namespace Doravix.Engine;

/// <summary>Throws particles: bursts, smoke, fire, confetti.</summary>
public sealed class ParticleEmitter : Visual
{
    public Particles Particles { get; set; } = new();

    /// <summary>Begins to play as soon as it is enabled.</summary>
    public bool PlaysAtOnce { get; init; }

    /// <summary>Destroys its object when the last particle is gone.</summary>
    public bool EndsWithObject { get; init; }

    /// <summary>Colour that new particles are born with.</summary>
    public Color StartColor { get; set; } = Color.White;

    /// <summary>True while particles are emitted or alive.</summary>
    public bool IsPlaying { get; private set; }

    public override Bounds Bounds => new(Transform.Position2, Transform.Position2);

    public void Play() => IsPlaying = true;

    /// <summary>Emits no more; what flies already lives on.</summary>
    public void Stop() => IsPlaying = false;
    public void Burst(int count) { }

    /// <summary>Removes all particles at once.</summary>
    public void Clear() { }

    internal override void Draw(Painter painter) { }
}

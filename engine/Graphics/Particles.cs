using System.Numerics;

namespace Doravix.Engine;

/// <summary>How an emitter's particles look and move. Lengths in world units, times in seconds, angles in degrees counter-clockwise.</summary>
public sealed record Particles
{
    /// <summary>One of these for each particle; soft round dots if there are none.</summary>
    public IReadOnlyList<Picture> Pictures { get; init; } = [];

    /// <summary>One of these for each particle, multiplied by the emitter's <see cref="ParticleEmitter.StartColor"/>.</summary>
    public IReadOnlyList<Color> Colors { get; init; } = [];

    /// <summary>From 0, which covers like paint, to 1, which adds to what lies behind like light.</summary>
    public float Glow { get; init; }

    public Range Life { get; init; } = new(.6f, 1);
    public Range Size { get; init; } = new(.2f, .4f);
    public Range Speed { get; init; } = new(2, 4);

    /// <summary>Middle of the directions in which particles leave, turned with the object; 90 is up.</summary>
    public float Direction { get; init; } = 90;

    /// <summary>Width of the fan of directions; 360 is all around.</summary>
    public float Spread { get; init; } = 360;

    /// <summary>Particles begin anywhere within this radius, or within this box.</summary>
    public float Radius { get; init; }
    public Vector2 Box { get; init; }

    public Vector2 Gravity { get; init; }

    /// <summary>Part of the speed lost in a second, as an exponent: 1 leaves 37 %.</summary>
    public float Drag { get; init; }
    public Range Angle { get; init; }
    public Range Spin { get; init; }

    /// <summary>Size at the end of life as a part of the size at birth.</summary>
    public float EndSize { get; init; }

    /// <summary>Part of life after which a particle fades out.</summary>
    public float FadeFrom { get; init; } = .6f;

    /// <summary>Particles a second while playing.</summary>
    public float Rate { get; init; }

    /// <summary>Particles at once when playing begins.</summary>
    public int Burst { get; init; }

    /// <summary>Seconds of playing; infinite for lasting effects.</summary>
    public float Duration { get; init; } = 1;
    public float Delay { get; init; }

    /// <summary>Particles stay where they are born instead of moving along with the emitter.</summary>
    public bool InWorld { get; init; } = true;

    /// <summary>From a least to a greatest value.</summary>
    public readonly record struct Range(float Low, float High)
    {
        public static implicit operator Range(float value) => new(value, value);
        public static implicit operator Range((float Low, float High) range) => new(range.Low, range.High);
    }
}

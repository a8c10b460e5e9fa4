using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>
/// One kind of impact on a whole table. Many bodies may meet at once, and both of a pair tell of it: of each instant only the loudest blow
/// sounds, the louder the harder it was.
/// </summary>
public sealed class Blows : Component
{
    private const float Pause = .035f, Faintest = .05f;
    private float hardest;
    private double next;

    public required Sound[] Sounds { get; init; }

    /// <summary>The speed, in units a second, of a blow at full volume.</summary>
    public required float TopSpeed { get; init; }
    public float Jitter { get; init; } = .06f;

    public void Hit(float speed) => hardest = MathF.Max(hardest, speed);

    protected override void Started()
    {
        foreach (Sound sound in Sounds) World.Audio.Prepare(sound);
    }

    protected override void Frame()
    {
        if (hardest == 0 || World.Clock.Time < next) return;
        float volume = MathF.Pow(MathF.Min(hardest / TopSpeed, 1), 1.5f);
        hardest = 0;
        if (volume < Faintest) return;
        next = World.Clock.Time + Pause;
        Sounds.Play(1, Jitter, volume);
    }
}

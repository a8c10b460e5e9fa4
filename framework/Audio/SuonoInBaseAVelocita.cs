using Doravix.Engine;

/// <summary>A loop that is louder, and higher if wanted, the faster something moves: rolling, sliding, flying.</summary>
public sealed class SuonoInBaseAVelocita : Component
{
    private Displacement displacement;

    /// <summary>The loop itself, once the object is active.</summary>
    public AudioSource myAudioSource { get; private set; } = null!;

    public required Sound suono { get; init; }

    /// <summary>What is watched; the own object without it.</summary>
    public Transform? target { get; set; }

    /// <summary>Units in one frame that count as full speed.</summary>
    public float deltaPosizioneMassimo { get; set; } = 2;
    public float modificatoreVolume { get; set; } = 1;

    /// <summary>How quickly the sound follows, as a share per second.</summary>
    public float velocitaLerp { get; set; } = 10;
    public bool pitch { get; init; }
    public float pitchIniziale { get; set; } = .1f;
    public float modificatorePitch { get; set; } = 1;

    protected override void Created()
    {
        myAudioSource = GameObject.Add(new AudioSource { Sound = suono, Loop = true, Volume = 0, PlaysAtOnce = true });
        if (pitch) myAudioSource.Pitch = pitchIniziale;
    }

    protected override void Frame()
    {
        float t = Math.Clamp(World.Clock.DeltaTime * velocitaLerp, 0, 1);
        if (displacement.Measure(target ?? Transform) is not { } way)
        {
            myAudioSource.Volume = float.Lerp(myAudioSource.Volume, 0, t);
            return;
        }
        float speed = way / deltaPosizioneMassimo;
        myAudioSource.Volume = Math.Min(float.Lerp(myAudioSource.Volume, speed * modificatoreVolume, t), 1);
        if (pitch) myAudioSource.Pitch = pitchIniziale + float.Lerp(myAudioSource.Pitch, speed * modificatorePitch, t);
    }
}

using Doravix.Engine;

/// <summary>A loop that moves between two volumes, and two pitches if wanted, with the speed of something: engines, wind.</summary>
public sealed class SuonoVariaConVelocita : Component
{
    private Displacement displacement;
    private AudioSource source = null!;

    public required Sound suono { get; init; }

    /// <summary>What is watched; the own object without it.</summary>
    public Transform? target { get; set; }

    /// <summary>Without it the sound stays at its lowest, however fast the target is.</summary>
    public bool attivo { get; set; } = true;
    public float volumeMinimo { get; set; }
    public float volumeMassimo { get; set; } = 1;

    /// <summary>How quickly the sound follows, as a share per second.</summary>
    public float velocitaLerp { get; set; } = 10;

    /// <summary>Units in one frame that count as full speed.</summary>
    public float deltaPosizionePerVariazioneMassima { get; set; } = 2;
    public bool pitch { get; init; }
    public float pitchMinimo { get; set; } = .8f;
    public float pitchMassimo { get; set; } = 1.2f;

    protected override void Created()
    {
        source = GameObject.Add(new AudioSource { Sound = suono, Loop = true, Volume = volumeMinimo, PlaysAtOnce = true });
        if (pitch) source.Pitch = pitchMinimo;
    }

    protected override void Frame()
    {
        float t = Math.Clamp(World.Clock.DeltaTime * velocitaLerp, 0, 1), way = displacement.Measure(target ?? Transform) ?? 0;
        float speed = attivo ? MathF.Min(way / deltaPosizionePerVariazioneMassima, 1) : 0;
        source.Volume = float.Lerp(source.Volume, float.Lerp(volumeMinimo, volumeMassimo, speed), t);
        if (pitch) source.Pitch = float.Lerp(source.Pitch, float.Lerp(pitchMinimo, pitchMassimo, speed), t);
    }
}

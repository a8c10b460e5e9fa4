using Doravix.Engine;

namespace Harrowmint.Doravix.Pinball;

/// <summary>An arm at the end of the table, moved by a motor.</summary>
public sealed class BraccioPinball : Component
{
    private const float Volume = .5f, RandomPitch = .1f, ShakeSeconds = .1f, Shake = .1f;

    public required HingeJoint2D vincolo { get; init; }

    /// <summary>Degrees a second in which it goes up and falls back.</summary>
    public required float potenzaSalita { get; init; }
    public required float potenzaDiscesa { get; init; }
    public Sound suono { get; init; } = Sounds.Punch;
    public required GameObject telecamera { get; init; }
    public bool alzato { get; private set; }

    public void AlzaBraccio()
    {
        if (alzato) return;
        alzato = true;
        vincolo.MotorSpeed = potenzaSalita;
        AudioManager.Instance!.Play(suono, 1, RandomPitch, Volume);
        VelmaroTween.Shake(telecamera, ShakeSeconds, Shake, new(0, 0, PinballTemplate.EyePlace));
    }

    public void AbbassaBraccio()
    {
        if (!alzato) return;
        alzato = false;
        vincolo.MotorSpeed = potenzaDiscesa;
    }
}

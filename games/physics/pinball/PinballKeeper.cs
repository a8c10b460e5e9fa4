using Doravix.Engine;

namespace Harrowmint.Doravix.Pinball;

/// <summary>Whose arms these are. It waits behind them, and every lost ball lands on its head.</summary>
public sealed class PinballKeeper : Component
{
    private const float Seconds = 1.3f, Dent = .82f, Bulge = 1.1f;

    public required Eyes eyes { get; init; }
    public required GameObject testa { get; init; }

    public void Colpito()
    {
        eyes.Feel(Mood.Dizzy, Seconds);
        VelmaroTween.Punch(testa, new System.Numerics.Vector3(Bulge, Dent, 1), .35f);
    }

    public void Cheer() => eyes.Feel(Mood.Joy, Seconds);
}

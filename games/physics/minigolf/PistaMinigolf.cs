using Doravix.Engine;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>One track: its obstacles come and go together.</summary>
public sealed class PistaMinigolf : Component
{
    /// <summary>Where the bot lets go for a perfect shot.</summary>
    public required Transform posizioneLancioCpuPerfetto { get; init; }
    public required Transizione[] listaOstacoli { get; init; }

    /// <summary>Turns while the ball rolls; it begins anew for each side, so that both meet the same.</summary>
    public Body2D? windmill { get; init; }
    public float millSpeed { get; init; }
    public bool hasWind { get; init; }

    public void Entra()
    {
        foreach (Transizione obstacle in listaOstacoli) obstacle.Appari();
    }

    public void Esci()
    {
        foreach (Transizione obstacle in listaOstacoli) obstacle.Scompari(true, null);
    }

    public void StartMill()
    {
        if (windmill is not null) (windmill.Angle, windmill.AngularVelocity) = (0, millSpeed);
    }
}

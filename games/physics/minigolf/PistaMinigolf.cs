using Doravix.Engine;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>One track: its obstacles come and go together.</summary>
public sealed class PistaMinigolf : Component
{
    /// <summary>Where the bot lets go for a perfect shot.</summary>
    public required Transform posizioneLancioCpuPerfetto { get; init; }
    public required Transizione[] listaOstacoli { get; init; }

    /// <summary>Turns while the ball rolls; it begins anew for each side, so that both meet the same.</summary>
    public Body2D? mulino { get; init; }
    public float velocitaMulino { get; init; }
    public bool conVento { get; init; }

    public void Entra()
    {
        foreach (Transizione ostacolo in listaOstacoli) ostacolo.Appari();
    }

    public void Esci()
    {
        foreach (Transizione ostacolo in listaOstacoli) ostacolo.Scompari(true, null);
    }

    public void AvviaMulino()
    {
        if (mulino is not null) (mulino.Angle, mulino.AngularVelocity) = (0, velocitaMulino);
    }
}

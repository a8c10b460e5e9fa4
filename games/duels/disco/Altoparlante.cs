using Doravix.Engine;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>Sends out notes in pairs: a red one down, a blue one up.</summary>
public sealed class Altoparlante : Component
{
    private const float Colpo = 1.2f, Secondi = .2f, Pulsazione = .05f;

    public required Direzione direzione { get; init; }

    /// <summary>The cone, which jumps at each note.</summary>
    public required GameObject centro { get; init; }
    public required NotaDiscoDance[] noteRosse { get; init; }
    public required NotaDiscoDance[] noteBlu { get; init; }

    /// <summary>From here to the middle of a pad.</summary>
    public required float distanza { get; init; }

    public NotaDiscoDance[] Note(Giocatore side) => side == Giocatore.ROSSO ? noteRosse : noteBlu;

    public void CreaNota(float partenza, float arrivo)
    {
        VelmaroTween.Punch(centro, Colpo, 1, Secondi);
        Libera(noteBlu)?.Parti(partenza, arrivo);
        Libera(noteRosse)?.Parti(partenza, arrivo);
    }

    /// <summary>Breathes with the beat.</summary>
    public void Pulsa(float battito)
    {
        float part = battito - MathF.Floor(battito);
        Transform.LocalScale = new(1 + Pulsazione * (1 - part) * (1 - part));
    }

    public void UpdateNote(ControllerDiscoDance controller, Giocatore side)
    {
        foreach (NotaDiscoDance nota in Note(side))
        {
            if (!nota.attivo) continue;
            float y = -side.ToForward() * distanza * nota.Percorso(controller.battito);
            nota.Transform.Position = new(Transform.Position.X, y, 0);
            if (MathF.Abs(y) <= controller.coordinataNotaPersa) continue;
            nota.Disattiva();
            controller.Of(side).PrendiDanno(direzione);
        }
    }

    private static NotaDiscoDance? Libera(NotaDiscoDance[] note)
    {
        foreach (NotaDiscoDance nota in note)
            if (!nota.GameObject.ActiveSelf) return nota;
        return null;
    }
}

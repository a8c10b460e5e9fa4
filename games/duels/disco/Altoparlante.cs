/*
 * Runs the notes of one lane. ControllerDiscoDance calls CreaNota on a beat to start one note of
 * each colour from a fixed stock, and while the dance runs it calls Pulse and UpdateNote each
 * frame, which place everything by the song's beat and not by elapsed time. A note that gets too
 * far out is switched off here and costs its dancer a hit.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>Sends out notes in pairs: a red one down, a blue one up.</summary>
public sealed class Altoparlante : Component
{
    private const float Hit = 1.2f, Seconds = .2f, Pulsation = .05f;

    public required Direzione direzione { get; init; }

    /// <summary>The cone, which jumps at each note.</summary>
    public required GameObject centro { get; init; }
    public required NotaDiscoDance[] noteRosse { get; init; }
    public required NotaDiscoDance[] noteBlu { get; init; }

    /// <summary>From here to the middle of a pad.</summary>
    public required float distanza { get; init; }

    public NotaDiscoDance[] Note(Giocatore side) => side == Giocatore.ROSSO ? noteRosse : noteBlu;

    public void CreaNota(float departure, float arrival)
    {
        VelmaroTween.Punch(centro, Hit, 1, Seconds);
        // With no free note of a colour, that half of the pair is left out, and nothing waits for
        // it.
        FreeNote(noteBlu)?.Parti(departure, arrival);
        FreeNote(noteRosse)?.Parti(departure, arrival);
    }

    /// <summary>Breathes with the beat.</summary>
    public void Pulse(float beat)
    {
        float part = beat - MathF.Floor(beat);
        Transform.LocalScale = new(1 + Pulsation * (1 - part) * (1 - part));
    }

    public void UpdateNote(ControllerDiscoDance controller, Giocatore side)
    {
        foreach (NotaDiscoDance nota in Note(side))
        {
            if (!nota.attivo) continue;
            // Progress 1 lies at distanza from the middle. With 7.5 there and a limit of 9.6, a
            // note is lost at progress 1.28.
            float y = -side.ToForward() * distanza * nota.Progress(controller.currentBeat);
            nota.Transform.Position = new(Transform.Position.X, y, 0);
            if (MathF.Abs(y) <= controller.coordinataNotaPersa) continue;
            nota.Disattiva();
            controller.Of(side).PrendiDanno(direzione);
        }
    }

    private static NotaDiscoDance? FreeNote(NotaDiscoDance[] note)
    {
        foreach (NotaDiscoDance nota in note)
            if (!nota.GameObject.ActiveSelf) return nota;
        return null;
    }
}

/*
 * Lets one dancer catch the notes of one speaker. Every press, a player's or one that PressItself
 * makes for the bot, goes through Premi, which looks for the earliest catchable note and ends in
 * Preso or Mancato; these change the score through the controller. Both the controller and the
 * notes are reached by way of giocatore, so that has to be set before a press.
 */
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>Where a dancer catches the notes of one speaker.</summary>
public sealed class PedanaDiscoDance : Component
{
    private const int RedChannel = 4, BlueChannel = 5;

    /// <summary>A note within this distance lies over the pad.</summary>
    public required float raggioPedana { get; init; }
    public required Direzione direzione { get; init; }
    public required Altoparlante altoparlanteCorrelato { get; init; }
    public required Shaker shaker { get; init; }
    public GiocatoreDiscoDance giocatore { get; set; } = null!;

    public NotaDiscoDance[] noteInCuiCercare => altoparlanteCorrelato.Note(giocatore.giocatore);
    private ControllerDiscoDance Controller => giocatore.controller;

    /// <summary>
    /// Only the height counts, and the radius itself is still in range.
    /// </summary>
    public bool IsNotaInRange(NotaDiscoDance nota) => MathF.Abs(nota.Transform.Position.Y - Transform.Position.Y) <= raggioPedana;

    public void Premi()
    {
        if (!Controller.canTap) return;
        VelmaroTween.Punch(GameObject, 1.18f, 1, .16f);
        NotaDiscoDance? first = null;
        // Of several notes in reach the lowest arrival wins: of beats 8 and 8.5, the one for 8
        // goes and the other waits for another press.
        foreach (NotaDiscoDance nota in noteInCuiCercare)
            if (nota.attivo && IsNotaInRange(nota) && (first is null || nota.arrival < first.arrival)) first = nota;
        if (first is null) Mancato();
        else Preso(first);
    }

    /// <summary>The bot decides once about each note, when it lies in the middle of the pad.</summary>
    public void PressItself()
    {
        foreach (NotaDiscoDance nota in noteInCuiCercare)
        {
            if (!nota.attivo || nota.identificata || Controller.currentBeat < nota.arrival) continue;
            nota.identificata = true;
            // The note is marked before this roll, so one the bot lets pass isn't rolled for
            // again. NextSingle stays below 1: a difficulty of 1 presses for each note, 0 for
            // none.
            if (World.Random.NextSingle() < Controller.difficoltaCalcolata) Premi();
        }
    }

    private void Preso(NotaDiscoDance nota)
    {
        nota.Presa();
        bool isRed = giocatore.giocatore == Giocatore.ROSSO;
        (isRed ? DiscoSounds.RedCatch : DiscoSounds.BlueCatch).Play(Controller.musica.Pitch, channel: isRed ? RedChannel : BlueChannel, playOnEmptyChannel: false);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, new(0, 0, 0), .42f);
        giocatore.Rejoice();
        Controller.AumentaPunteggioGiocatore(giocatore.giocatore, chiamaCallbackVittoriaAutomatica: false, tempoAttesaVittoria: 0);
    }

    private void Mancato()
    {
        giocatore.PrendiDanno(direzione);
        Controller.DiminuisciPunteggioGiocatore(giocatore.giocatore, chiamaCallbackVittoriaAutomatica: false, tempoAttesaVittoria: 0);
    }
}

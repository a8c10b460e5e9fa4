using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>
/// One song long, two speakers send notes to both. Each note caught on its pad is a point, a press beside it costs one, and the crowd throws
/// tomatoes at whoever misses. Everything on the floor keeps time with the song's position.
/// </summary>
public sealed class ControllerDiscoDance : ControllerLivello
{
    private const float FinalPause = 2, MaxLight = .8f, WaitLight = .6f;
    private int nextBeat, lastArrival;

    /// <summary>How much the tempo rises in a second.</summary>
    public required float velocitaAumentoRitmo { get; init; }

    /// <summary>A note this far from the middle has passed.</summary>
    public required float coordinataNotaPersa { get; init; }

    /// <summary>At the slowest tempo, and at the fastest.</summary>
    public required Vector2 limitiPitchMusica { get; init; }

    /// <summary>Beats that a note takes to its pad, at the slowest tempo and at the fastest. They are whole, so that it arrives on a beat.</summary>
    public required Vector2 noteBeatLimits { get; init; }
    public required AudioSource musica { get; init; }

    /// <summary>The lights of the dance floor: one half shines while the other rests.</summary>
    public required SpriteGroup pavimento { get; init; }
    public required SpriteGroup alternateFloor { get; init; }
    public required GiocatoreDiscoDance giocatoreRosso { get; init; }
    public required GiocatoreDiscoDance giocatoreBlu { get; init; }
    public required Altoparlante altoparlanteSinistra { get; init; }
    public required Altoparlante altoparlanteDestra { get; init; }

    /// <summary>The tempo, 0 to 1.</summary>
    public float ritmo { get; private set; }
    public bool isCanzoneFinita { get; private set; }

    /// <summary>Beats so far: they decide which pattern comes next.</summary>
    public int round { get; private set; }

    /// <summary>Where the song is.</summary>
    public float currentBeat => musica.Time / DiscoSong.SecondsPerBeat;

    public GiocatoreDiscoDance Of(Giocatore side) => side == Giocatore.ROSSO ? giocatoreRosso : giocatoreBlu;

    public void ImpostaRitmo(float ritmo)
    {
        this.ritmo = Math.Clamp(ritmo, 0, 1);
        musica.Pitch = float.Lerp(limitiPitchMusica.X, limitiPitchMusica.Y, this.ritmo);
    }

    protected override void Started()
    {
        base.Started();
        controller.MettiUIEsciInAlto();
        ImpostaRitmo(0);
    }

    protected override void Inizializza() => Run(BeginDance());

    protected override void Frame()
    {
        // Under a page everything stands still, and so must the song that leads it.
        if (World.Clock.TimeScale == 0)
        {
            musica.Pause();
            return;
        }
        musica.Resume();
        float light = inizializzato ? currentBeat / 2 : (float)World.Clock.Time * WaitLight;
        pavimento.SetAlfa(MathF.Abs(MathF.Sin(light * MathF.PI)) * MaxLight);
        alternateFloor.SetAlfa(MathF.Abs(MathF.Cos(light * MathF.PI)) * MaxLight);
        if (!inizializzato) return;
        if (!isCanzoneFinita)
        {
            if (ritmo < 1) ImpostaRitmo(ritmo + World.Clock.DeltaTime * velocitaAumentoRitmo);
            while (nextBeat <= currentBeat) PlayBeat(nextBeat++);
            if (!musica.IsPlaying) Run(FineCanzone());
        }
        Segui(altoparlanteSinistra);
        Segui(altoparlanteDestra);
        if (!CPU) return;
        giocatoreBlu.pedanaSinistra.PressItself();
        giocatoreBlu.pedanaDestra.PressItself();
    }

    private void Segui(Altoparlante speaker)
    {
        speaker.Pulse(currentBeat);
        speaker.UpdateNote(this, Giocatore.BLU);
        speaker.UpdateNote(this, Giocatore.ROSSO);
    }

    private IEnumerator BeginDance()
    {
        // Notes without the song would be no dance.
        Task ready = World.Audio.Prepare(DiscoSong.Song);
        while (!ready.IsCompleted) yield return null;
        base.Inizializza();
        Suona();
    }

    private void Suona()
    {
        (nextBeat, lastArrival, isCanzoneFinita, canTap) = (0, 0, false, true);
        musica.Play();
    }

    private void PlayBeat(int beat)
    {
        if (CPU) CalcolaDifficolta(TipoCalcoloDifficolta.Elastico);
        float seconds = DiscoSong.SecondsPerBeat / musica.Pitch;
        if (beat <= DiscoSong.LastBeat)
        {
            giocatoreRosso.Dance(beat, seconds);
            giocatoreBlu.Dance(beat + 1, seconds);
        }
        // When notes become quicker, the first quick one waits until the last slow one is well ahead.
        int arrival = beat + (int)MathF.Round(float.Lerp(noteBeatLimits.X, noteBeatLimits.Y, ritmo));
        if (arrival <= lastArrival || arrival > DiscoSong.LastBeat) return;
        lastArrival = arrival;
        CreateNotes(beat, arrival);
    }

    private void CreateNotes(int beat, int arrival)
    {
        bool isEven = round++ % 2 == 0;
        if (ritmo < .2f && !isEven) return;
        float both = ritmo >= .6f ? .7f : ritmo >= .4f && !isEven ? .6f : 0, draw = World.Random.NextSingle();
        bool left = draw < (both > 0 ? both : .5f), right = both > 0 ? World.Random.NextSingle() < both : !left;
        if (left) altoparlanteSinistra.CreaNota(beat, arrival);
        if (right) altoparlanteDestra.CreaNota(beat, arrival);
    }

    private IEnumerator FineCanzone()
    {
        // Who has won is shown at once, so no press may change it.
        (isCanzoneFinita, canTap) = (true, false);
        giocatoreRosso.Fermati();
        giocatoreBlu.Fermati();
        if (GetDifferenzaPunteggi() != 0)
        {
            Giocatore winner = GetGiocatoreConPunteggioMaggiore();
            Moment.Win(Of(winner).dancer, Of(winner.Inverso()).dancer);
            Vittoria(winner, FinalPause);
            yield break;
        }
        yield return Wait.Seconds(FinalPause);
        if (!TieEndsMatch(0)) Suona();
    }
}

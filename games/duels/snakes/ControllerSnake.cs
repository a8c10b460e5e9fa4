using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Snake;

/// <summary>
/// Two growing snakes on a field whose edges meet. Whoever runs into a body gives the other side a point; head against head is worth nothing. Then
/// both begin anew, until one side has enough points.
/// </summary>
public sealed class ControllerSnake : ControllerLivello
{
    private const float TickSeconds = 1, LowTick = .9f, LastSeconds = 1.5f, AgainSeconds = .9f;
    private float timerSuono;
    private bool tic, isRoundOver;

    public required Sound suonoTempo { get; init; }

    /// <summary>Seconds between two changes of the bot's direction.</summary>
    public required Vector2 sogliaAzioneEasy { get; init; }
    public required Vector2 sogliaAzioneMedium { get; init; }
    public required Vector2 sogliaAzioneHard { get; init; }

    /// <summary>How far a head goes beyond an edge before it comes back at the opposite one.</summary>
    public float larghezzaTeletrasporto { get; init; } = 1;

    public required Transform limiteDestro { get; init; }
    public required Transform limiteSinistro { get; init; }
    public required Transform limiteAlto { get; init; }
    public required Transform limiteBasso { get; init; }
    public required Snake serpenteRosso { get; init; }
    public required Snake serpenteBlu { get; init; }
    public required Shout shout { get; init; }

    /// <summary>Crashes count: the round goes on, or others of this very moment are still to be told.</summary>
    public bool isCounting => inizializzato && !vinto && !isRoundOver;

    public Snake Di(Giocatore giocatore) => giocatore == Giocatore.ROSSO ? serpenteRosso : serpenteBlu;

    public Vector2 GetActionThreshold() => impostazioneDifficolta.Choose(sogliaAzioneEasy, sogliaAzioneMedium, sogliaAzioneHard);

    /// <summary>A round is over.</summary>
    /// <param name="giocatore">Whose point it is, unless it is nobody's.</param>
    public void Punto(Giocatore giocatore, bool pareggio)
    {
        canTap = false;
        isRoundOver = true;
        serpenteRosso.Fermo();
        serpenteBlu.Fermo();
        Snake loser = Di(giocatore.Inverso());
        float seconds = loser.Bump();
        if (pareggio)
        {
            seconds = MathF.Max(seconds, Di(giocatore).Bump(isHeard: false));
            if (!vinto) shout.Say(SnakesGame.Gioco.TextOf("again"), AgainSeconds);
        }
        else
        {
            if (!Di(giocatore).colluso) Di(giocatore).Cheer(LastSeconds);
            AumentaPunteggioGiocatore(giocatore, tempoAttesaVittoria: LastSeconds);
        }
        VelmaroTween.Cancella(GameObject);
        if (!vinto) VelmaroTween.DelayedCall(GameObject, Resetta, seconds);
    }

    /// <summary>Where something is that went beyond an edge.</summary>
    public Vector3 Teleport(Vector3 place)
    {
        float m = larghezzaTeletrasporto, left = limiteSinistro.Position.X - m, right = limiteDestro.Position.X + m,
            top = limiteAlto.Position.Y + m, bottom = limiteBasso.Position.Y - m;
        if (place.X < left) place.X = right;
        else if (place.X > right) place.X = left;
        if (place.Y > top) place.Y = bottom;
        else if (place.Y < bottom) place.Y = top;
        return place;
    }

    /// <summary>The nearest place that everybody sees, for what happens just over an edge.</summary>
    public Vector2 IntoView(Vector2 place) => Vector2.Clamp(place, new(limiteSinistro.Position.X, limiteBasso.Position.Y), new(limiteDestro.Position.X, limiteAlto.Position.Y));

    protected override void Started()
    {
        base.Started();
        // The way out would hang over the lawn.
        controller.PlaceExitInBottomCenter();
        serpenteRosso.Fermo();
        serpenteBlu.Fermo();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        serpenteBlu.Avvia();
        serpenteRosso.Avvia();
    }

    protected override void Frame()
    {
        if (isCounting && (serpenteRosso.colluso || serpenteBlu.colluso)) Judge();
        if (!canTap) return;
        timerSuono += World.Clock.DeltaTime;
        if (timerSuono <= TickSeconds) return;
        timerSuono = 0;
        tic = !tic;
        suonoTempo.Play(tic ? 1 : LowTick);
    }

    /// <summary>By now all crashes of this moment are known, so it does not matter who was told first.</summary>
    private void Judge()
    {
        bool isBoth = serpenteRosso.colluso && serpenteBlu.colluso, wouldBothWin = isBoth && Math.Min(punteggioRosso, punteggioBlu) == punteggioPerVincere - 1;
        if (serpenteRosso.isHeadOn || serpenteBlu.isHeadOn || wouldBothWin)
        {
            if (wouldBothWin) TieEndsMatch(LastSeconds);
            Punto(Giocatore.ROSSO, true);
            return;
        }
        // The last point of a match is the one that decides it.
        Giocatore ahead = GetGiocatoreConPunteggioMaggiore();
        foreach (Giocatore side in (ReadOnlySpan<Giocatore>)[ahead.Inverso(), ahead])
            if (Di(side.Inverso()).colluso) Punto(side, false);
    }

    private void Resetta()
    {
        canTap = true;
        isRoundOver = false;
        serpenteBlu.Resetta();
        serpenteRosso.Resetta();
        timerSuono = 0;
    }
}

using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.AirHockey;

/// <summary>
/// Two people, each with a paddle in the own half of the table, and one puck. Whoever has enough goals wins. The bot begins every rally at the
/// top of its strength and tires with every hard hit, so that long rallies find an end.
/// </summary>
public sealed class ControllerHockey : ControllerLivello
{
    /// <summary>Seconds from a goal to the next serve.</summary>
    private const float SecondsToReset = 1;

    /// <summary>On Easy each goal of its lead takes this part of the bot's strength, and each of the person's gives some back.</summary>
    private const float Mercy = .6f, Ambition = .14f;

    // The paddles ask who plays when they start.
    public ControllerHockey() => StartOrder = -1;

    /// <summary>Who serves.</summary>
    public Giocatore turno { get; private set; }

    /// <summary>Marks of the table: its upper, right, lower and left edge, and the middle line.</summary>
    public required IReadOnlyList<Transform> limitiCampo { get; init; }
    public required Transform posizioneTurnoGiocatoreRosso { get; init; }
    public required Transform posizioneTurnoGiocatoreBlu { get; init; }
    public required Transform posizionePaddleRossoIniziale { get; init; }
    public required Transform posizionePaddleBluIniziale { get; init; }
    public Sound suonoFischio { get; init; } = Sounds.Whistle;
    public required Shout shout { get; init; }
    public required Puck puck { get; init; }

    /// <summary>Hard hits in the present rally, up to one less than it takes to tire the bot out.</summary>
    public int collisioniMatch { get; private set; }

    /// <summary>Hard hits over which the bot's strength falls from the top of its interval to the bottom.</summary>
    public required int collisioniMatchPerDifficoltaMinima { get; init; }
    public required HockeyPaddle paddleRosso { get; init; }
    public required HockeyPaddle paddleBlu { get; init; }

    /// <summary>A paddle hit the puck hard.</summary>
    public void PuckCollisione()
    {
        collisioniMatch = Math.Min(collisioniMatch + 1, collisioniMatchPerDifficoltaMinima - 1);
        Vector2 interval = Strengths();
        float tired = Math.Clamp((float)collisioniMatch / collisioniMatchPerDifficoltaMinima, 0, 1);
        ImpostaDifficolta(float.Lerp(interval.Y, interval.X, tired));
    }

    public void Punto(Giocatore giocatore)
    {
        canTap = false;
        Moment.Round(puck.Transform.Position2, giocatore, suonoFischio);
        shout.Say(AirHockeyGame.Gioco.TextOf("goal"));
        paddleRosso.Cheer(giocatore);
        paddleBlu.Cheer(giocatore);
        if (!AumentaPunteggioGiocatore(giocatore, tipoCalcoloDifficolta: TipoCalcoloDifficolta.Nessuno)) VelmaroTween.DelayedCall(GameObject, Resetta, SecondsToReset);
    }

    protected override void Started()
    {
        base.Started();
        RestCPU();
        turno = CPU ? Giocatore.ROSSO : controller.GetNextStartingPlayer();
        ResetPuckPosition();
    }

    private void Resetta()
    {
        RestCPU();
        turno = turno.Inverso();
        ResetPuckPosition();
        paddleRosso.StartAgain(posizionePaddleRossoIniziale.Position2);
        paddleBlu.StartAgain(posizionePaddleBluIniziale.Position2);
        canTap = true;
    }

    private void ResetPuckPosition() => puck.Serve((turno == Giocatore.BLU ? posizioneTurnoGiocatoreBlu : posizioneTurnoGiocatoreRosso).Position2);

    private void RestCPU()
    {
        collisioniMatch = 0;
        ImpostaDifficolta(Strengths().Y);
    }

    private Vector2 Strengths()
    {
        int lead = impostazioneDifficolta == Difficolta.Easy ? -GetDifferenzaPunteggi() : 0;
        return PrendiIntervalloDifficolta() * MathF.Max(1 - lead * (lead > 0 ? Mercy : Ambition), 0);
    }
}

using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Topolini;

/// <summary>
/// Two mice race for one piece of cheese after the other, while the cat's paws slam down around them, soon more and more often. The first with
/// enough cheese wins.
/// </summary>
public sealed class ControllerTopolini : ControllerLivello
{
    /// <summary>The gap between two paws at first and at last, as a part of the drawn one.</summary>
    private const float Calm = 1.5f, Hectic = .2f;
    private const float Distance = 4.5f, ShortestReach = .3f;
    private const int Attempts = 3;
    private float timerZampa, timerDifficoltaMassima, sogliaTimerZampa, timerFormaggio;

    /// <summary>Seconds between two paws, before the match speeds them up.</summary>
    public required Vector2 intervalloTimerZampe { get; init; }

    /// <summary>Seconds of play after which they come at their fastest.</summary>
    public float tempoMatchPerDifficoltaMassima { get; init; } = 15;

    /// <summary>Seconds until there is cheese again.</summary>
    public required float sogliaFormaggio { get; init; }
    public required GameObject containerZampe { get; init; }
    public required Box areaFormaggio { get; init; }
    public required Topolino topoRosso { get; init; }
    public required Topolino topoBlu { get; init; }
    public required IReadOnlyList<ZampaGatto> zampe { get; init; }
    public required FormaggioTopolini formaggio { get; init; }

    /// <summary>From 0 to 1.</summary>
    public float progressoMatch { get; private set; }

    public bool IsFormaggioAttivo() => formaggio.GameObject.ActiveSelf;

    /// <summary>Whose the cheese is when both touch it.</summary>
    public Topolino Nearer(FormaggioTopolini cheese) =>
        Reach.Nearer(cheese.Transform.Position2, topoRosso.Transform, topoBlu.Transform) == Giocatore.ROSSO ? topoRosso : topoBlu;

    public void Punto(Giocatore giocatore)
    {
        if (!AumentaPunteggioGiocatore(giocatore)) return;
        (Topolino winner, Topolino loser) = giocatore == Giocatore.ROSSO ? (topoRosso, topoBlu) : (topoBlu, topoRosso);
        winner.Blocca();
        loser.Blocca();
        Moment.Win(winner.figure, loser.figure);
    }

    /// <summary>Whichever paw is asked may be busy; then another one, and in the end none.</summary>
    public void EntraZampa()
    {
        ZampaGatto paw = zampe[World.Random.Next(zampe.Count)];
        for (int i = 1; i < Attempts && paw.isOccupata; i++) paw = zampe[World.Random.Next(zampe.Count)];
        paw.Entra(World.Random.Between(ShortestReach, 1));
    }

    protected override void Started()
    {
        base.Started();
        containerZampe.SetActive(true);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        PrendiSogliaZampa();
        areaFormaggio.Aggiorna();
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        bool plays = inizializzato && canTap;
        if (plays) timerDifficoltaMassima += seconds;
        if (!IsFormaggioAttivo()) WaitForCheese(seconds);
        progressoMatch = MathF.Min(timerDifficoltaMassima / tempoMatchPerDifficoltaMassima, 1);
        if (!plays) return;
        timerZampa += seconds;
        if (timerZampa <= sogliaTimerZampa) return;
        EntraZampa();
        timerZampa = 0;
        PrendiSogliaZampa();
    }

    private void PrendiSogliaZampa() => sogliaTimerZampa = VelmaroFramework.Random(intervalloTimerZampe) * float.Lerp(Calm, Hectic, progressoMatch);

    private void WaitForCheese(float seconds)
    {
        timerFormaggio += seconds;
        if (timerFormaggio <= sogliaFormaggio) return;
        timerFormaggio = 0;
        Sounds.Pop.Play(volume: .5f);
        formaggio.Transform.Position = VelmaroFramework.RandomInsideBox([topoRosso.Transform.Position, topoBlu.Transform.Position], Distance, areaFormaggio);
        formaggio.GameObject.Appari();
    }
}

using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bombarda;

/// <summary>
/// Soldiers of both sides march on the enemy's castle, ever more and ever faster, and knock until it falls. Each side has a cannon against
/// them. Points are what a castle can still bear.
/// </summary>
public sealed class ControllerBombarda : ControllerLivello
{
    /// <summary>From the line of a castle to where its soldiers come from, behind the wall.</summary>
    private const float BehindWall = 2;
    private float timerSpawn, timer, sogliaSpawn;

    /// <summary>Seconds of a march, at the beginning and when the game is at its fastest.</summary>
    public required float velocitaSoldatiMinima { get; init; }
    public required float velocitaSoldatiMassima { get; init; }
    public required int vitaIniziale { get; init; }

    /// <summary>Seconds until the game is at its fastest, and how it gets there.</summary>
    public required float tempoPerDifficoltaMassima { get; init; }
    public required Curve curvaAumentoDifficolta { get; init; }

    /// <summary>Seconds between two pairs of soldiers, and swings of the cannons a second: at the beginning and at the fastest.</summary>
    public required Vector2 intervalloTempoSpawn { get; init; }
    public required Vector2 intervalloVelocitaPendolo { get; init; }

    /// <summary>Corners of the field. Its upper edge is the line of blue's castle, its lower one that of red's.</summary>
    public required Vector2 puntoCampoAltoSinistra { get; init; }
    public required Vector2 puntoCampoBassoDestra { get; init; }
    public required Bombarda giocatoreRosso { get; init; }
    public required Bombarda giocatoreBlu { get; init; }
    public required Shaker shaker { get; init; }
    public float velocitaSoldati { get; private set; }

    public Bombarda Of(Giocatore side) => side == Giocatore.ROSSO ? giocatoreRosso : giocatoreBlu;
    public Bombarda PrendiGiocatoreInverso(Bombarda bombarda) => Of(bombarda.giocatore.Inverso());

    /// <summary>Height of a side's castle line.</summary>
    public float Linea(Giocatore side) => side == Giocatore.ROSSO ? puntoCampoBassoDestra.Y : puntoCampoAltoSinistra.Y;

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 1)
    {
        if (!vinto)
        {
            giocatoreRosso.Rest();
            giocatoreBlu.Rest();
            if (giocatore is { } side)
            {
                Of(side).castle.Celebrate();
                Of(side.Inverso()).castle.Surrender();
            }
        }
        base.Vittoria(giocatore, tempoAttesa);
    }

    /// <summary>Pairs knock in time with each other: those who stand before both castles have to go, or the next knock would be a tie again.</summary>
    protected override void Tie()
    {
        if (TieEndsMatch()) return;
        base.Tie();
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
            foreach (GameObject thing in Of(side).poolSoldati.oggettiPool)
                if (thing.ActiveSelf && thing.Need<SoldatoMedievale>() is { stato: SoldatoMedievale.StatoSoldato.isAttaccando } soldier) soldier.Esplodi();
    }

    protected override void Started()
    {
        base.Started();
        (punteggioRosso, punteggioBlu) = (vitaIniziale, vitaIniziale);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) controller.Punto(side, vitaIniziale, false);
        sogliaSpawn = intervalloTempoSpawn.X;
        giocatoreBlu.cpu = CPU;
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        giocatoreRosso.pendolo.isPlaying = giocatoreBlu.pendolo.isPlaying = true;
        // Somebody is on the way at once.
        timerSpawn = sogliaSpawn;
    }

    protected override void Frame()
    {
        if (!canTap) return;
        timer = MathF.Min(timer + World.Clock.DeltaTime, tempoPerDifficoltaMassima);
        float gameDifficulty = Math.Clamp(curvaAumentoDifficolta.At(timer / tempoPerDifficoltaMassima), 0, 1);
        velocitaSoldati = float.Lerp(velocitaSoldatiMinima, velocitaSoldatiMassima, gameDifficulty);
        giocatoreRosso.pendolo.velocita = giocatoreBlu.pendolo.velocita = intervalloVelocitaPendolo.Lerpa(gameDifficulty);
        timerSpawn += World.Clock.DeltaTime;
        if (timerSpawn < sogliaSpawn) return;
        Deploy();
        timerSpawn = 0;
        sogliaSpawn = intervalloTempoSpawn.Lerpa(gameDifficulty);
    }

    /// <summary>One soldier for each side, each the other's mirror image.</summary>
    private void Deploy()
    {
        float x = World.Random.Between(puntoCampoAltoSinistra.X, puntoCampoBassoDestra.X);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            float place = side == Giocatore.BLU ? x : -x;
            Of(side).Deploy(new(place, Linea(side) - side.ToForward() * BehindWall), new(place, Linea(side.Inverso())));
        }
    }
}

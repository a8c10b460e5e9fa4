using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sottacqua;

/// <summary>
/// Two fish dive ever deeper and ever faster, past corals and piranhas. The way runs along x, and is put together ahead of the view from
/// stretches in three grades. Whoever has no lives left has lost.
/// </summary>
public sealed class ControllerSottacqua : ControllerLivello
{
    private const float MediumStart = .33f, HardStart = .66f;
    private Vector3 spawnerBlocchi;

    /// <summary>Units a second.</summary>
    public float velocitaMovimentoCamera { get; private set; }
    public required int vitaMassima { get; init; }

    /// <summary>Length of a stretch.</summary>
    public required float distanzaBlocchi { get; init; }
    public int numeroBlocchiConsecutiviDaCreare { get; init; } = 3;
    public required float secondiPerDifficoltaMassima { get; init; }

    /// <summary>Speed of the view at the beginning and in the end.</summary>
    public required Vector2 intervalloVelocitaCamera { get; init; }
    // Seconds from one look of the bot to the next.
    public required float frequenzaControlloCPUEasy { get; init; }
    public required float frequenzaControlloCPUMedium { get; init; }
    public required float frequenzaControlloCPUHard { get; init; }
    public required float onlineCPUCheckInterval { get; init; }
    public required Curve curvaVelocitaCamera { get; init; }
    public required PesceSottacqua pesceRosso { get; init; }
    public required PesceSottacqua pesceBlu { get; init; }
    public required Transform containerCamera { get; init; }

    /// <summary>The edge of the view that everybody flees from; the upper one on the screen.</summary>
    public required Transform posizioneBordoSinistro { get; init; }
    public required Shaker shakerCamera { get; init; }

    // A pool for each stretch.
    public required IReadOnlyList<PoolSystem> prefabBlocchiFacili { get; init; }
    public required IReadOnlyList<PoolSystem> prefabBlocchiMedi { get; init; }
    public required IReadOnlyList<PoolSystem> prefabBlocchiDifficili { get; init; }

    /// <summary>Seconds since GO, and the part of the way to the hardest that they are.</summary>
    public float timerGioco { get; private set; }
    public float difficoltaPercorso { get; private set; }
    public int blocchiCreati { get; private set; }

    public PesceSottacqua Of(Giocatore side) => side == Giocatore.ROSSO ? pesceRosso : pesceBlu;

    /// <summary>Adds the next stretch at the end of the way.</summary>
    public void CreaBlocco()
    {
        IReadOnlyList<PoolSystem> all = difficoltaPercorso < MediumStart ? prefabBlocchiFacili : difficoltaPercorso < HardStart ? prefabBlocchiMedi : prefabBlocchiDifficili;
        all[World.Random.Next(all.Count)].Istanzia(spawnerBlocchi)?.Need<BloccoOstacoliSottacqua>().InizializzaBlocco(posizioneBordoSinistro);
        blocchiCreati++;
        spawnerBlocchi.X += distanzaBlocchi;
    }

    protected override void Started()
    {
        base.Started();
        controller.MettiUIEsciInAlto();
        spawnerBlocchi = new(distanzaBlocchi, 0, 0);
        velocitaMovimentoCamera = intervalloVelocitaCamera.X;
        pesceBlu.CPU = CPU;
        (punteggioRosso, punteggioBlu) = (vitaMassima, vitaMassima);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) controller.Punto(side, vitaMassima, false);
    }

    protected override void Frame()
    {
        if (containerCamera.Position.X > spawnerBlocchi.X - 2 * distanzaBlocchi)
            for (int i = 0; i < numeroBlocchiConsecutiviDaCreare; i++) CreaBlocco();
        if (!inizializzato) return;
        timerGioco += World.Clock.DeltaTime;
        difficoltaPercorso = Math.Clamp(timerGioco / secondiPerDifficoltaMassima, 0, 1);
        velocitaMovimentoCamera = float.Lerp(intervalloVelocitaCamera.X, intervalloVelocitaCamera.Y, Math.Clamp(curvaVelocitaCamera.At(difficoltaPercorso), 0, 1));
    }

    protected override void LateFrame()
    {
        if (inizializzato && canTap) containerCamera.Position += new Vector3(velocitaMovimentoCamera * World.Clock.DeltaTime, 0, 0);
    }
}

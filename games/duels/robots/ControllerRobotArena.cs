/*
 * Alternates pauses and rounds: Frame counts one of two timers, chosen by roundAttivo, up to a
 * length drawn by chance. IniziaRound picks a row from each hazard table and takes blades, lasers
 * and cannons from their pools; FinisciRound starts a coroutine that sends them back and only then
 * clears roundAttivo. Blades also mark their zone as unsafe, which PilotaRobot reads to steer the
 * bot. A robot's life is its side's score, so damage goes through the controller.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>
/// Two robots in an arena that bites. After every pause, blades, lasers and cannons come out for a round, by chance. Points are what is
/// left of a robot.
/// </summary>
public sealed class ControllerRobotArena : ControllerLivello
{
    private const float RetreatSeconds = 1;

    /// <summary>
    /// Rows are equally likely, and the empty one means a round without blades, 1 in 6. Lasers and
    /// cannons have 1 in 4 each, so 1 round in 96 brings no hazard at all.
    /// </summary>
    private static readonly TipoLamaRotante[][] lame =
    [
        [TipoLamaRotante.Centrale],
        [TipoLamaRotante.AltoDestra, TipoLamaRotante.BassoSinistra],
        [TipoLamaRotante.AltoSinistra, TipoLamaRotante.BassoDestra],
        [TipoLamaRotante.AltoSinistra, TipoLamaRotante.BassoDestra, TipoLamaRotante.AltoDestra, TipoLamaRotante.BassoSinistra],
        [TipoLamaRotante.Centrale, TipoLamaRotante.AltoSinistra, TipoLamaRotante.BassoDestra, TipoLamaRotante.AltoDestra, TipoLamaRotante.BassoSinistra],
        [],
    ];

    private static readonly TipoLaser[][] laser = [[TipoLaser.DiagonaleAlto], [TipoLaser.DiagonaleBasso], [TipoLaser.DiagonaleBasso, TipoLaser.DiagonaleAlto], []];
    private static readonly TipoLaser[][] cannons =
        [[TipoLaser.DiagonaleAltoDestra], [TipoLaser.DiagonaleBassoDestra], [TipoLaser.DiagonaleAltoDestra, TipoLaser.DiagonaleBassoDestra], []];

    private float timerRound, sogliaRound, timerPausaRound, sogliaPausaRound;

    /// <summary>Bounds in seconds; every round and every pause has a length of its own.</summary>
    public float durataRoundMinima { get; init; } = 3.5f;
    public float durataRoundMassima { get; init; } = 6;
    public float durataPausaMinima { get; init; } = 2;
    public float durataPausaMassima { get; init; } = 3;

    public required Robot robotRosso { get; init; }
    public required Robot robotBlu { get; init; }
    public required PoolSystem poolLameRotanti { get; init; }
    public required PoolSystem poolLaser { get; init; }
    public required PoolSystem poolCannoni { get; init; }

    /// <summary>In the order of <see cref="TipoLamaRotante"/>.</summary>
    public required Transform[] bladePositions { get; init; }

    /// <summary>By so many degrees turrets aim beside their mark, so that nobody can sit out the match in a place between all lines.</summary>
    public required float aimSpread { get; init; }

    /// <summary>Where a turret stands, and about where it aims.</summary>
    public required IReadOnlyDictionary<TipoLaser, Transform> turrets { get; init; }

    /// <summary>From the upper left clockwise, and then the middle.</summary>
    public required IReadOnlyList<SafeZone> listaSafeZone { get; init; }

    public bool isFinendoRound { get; private set; }
    /// <summary>
    /// Stays true while the hazards retreat, so the bot keeps to its zone until they have had their
    /// time.
    /// </summary>
    public bool roundAttivo { get; private set; }

    public Robot Of(Giocatore side) => side == Giocatore.ROSSO ? robotRosso : robotBlu;

    public void IniziaRound()
    {
        // Must come before CreaLama, which marks zones as unsafe; afterwards it would wipe those
        // marks.
        RendiTutteLeAreeSicure();
        roundAttivo = true;
        foreach (TipoLamaRotante tipo in lame[World.Random.Next(lame.Length)]) CreaLama(tipo);
        foreach (TipoLaser tipo in laser[World.Random.Next(laser.Length)]) CreaLaser(tipo);
        foreach (TipoLaser tipo in cannons[World.Random.Next(cannons.Length)]) CreaCannone(tipo);
    }

    public void FinisciRound()
    {
        if (!isFinendoRound) Run(FinisciRoundCoroutine());
    }

    public void CreaLama(TipoLamaRotante tipo)
    {
        // When the pool gives null, the blade is skipped, but its zone is still marked unsafe.
        poolLameRotanti.Istanzia(PosizioneLama(tipo))?.Need<LamaRotante>().Inizializza();
        listaSafeZone[ZoneOf(tipo)].sicura = false;
    }

    public void CreaLaser(TipoLaser tipo) => poolLaser.Instantiate(PosizioneLaser(tipo), RotazioneTorretta(tipo))?.Need<TorrettaLaser>().Accendi();
    public void CreaCannone(TipoLaser tipo) => poolCannoni.Instantiate(PosizioneLaser(tipo), RotazioneTorretta(tipo))?.Need<TorrettaCannone>().Inizializza();

    public Vector3 PosizioneLama(TipoLamaRotante tipo) => bladePositions[(int)tipo].Position;
    public Vector3 PosizioneLaser(TipoLaser tipo) => turrets[tipo].Position;
    /// <summary>
    /// Draws a new angle at each call: with an aimSpread of 5, the turret is turned by anything
    /// from -5 to 5 degrees.
    /// </summary>
    public Quaternion RotazioneTorretta(TipoLaser tipo) =>
        turrets[tipo].Rotation * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, World.Random.Between(-aimSpread, aimSpread) * MathF.PI / 180);

    protected override void Started()
    {
        base.Started();
        robotBlu.CPU = CPU;
        (punteggioRosso, punteggioBlu) = (robotRosso.vitaIniziale, robotBlu.vitaIniziale);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) controller.Punto(side, Of(side).vita, false);
        sogliaRound = World.Random.Between(durataRoundMinima, durataRoundMassima);
        sogliaPausaRound = World.Random.Between(durataPausaMinima, durataPausaMassima);
    }

    /// <summary>The arena has a clock of its own, which no countdown and no victory stops.</summary>
    protected override void Frame()
    {
        if (!roundAttivo)
        {
            // The remainder is carried over with the old length, before a new one is drawn: 2.51
            // against 2.5 leaves .01 for the next pause.
            timerPausaRound += World.Clock.DeltaTime;
            if (timerPausaRound < sogliaPausaRound) return;
            IniziaRound();
            timerPausaRound %= sogliaPausaRound;
            sogliaPausaRound = World.Random.Between(durataPausaMinima, durataPausaMassima);
            return;
        }
        // This also counts during the retreat, as roundAttivo is still true then. A later round
        // therefore starts with about 1 second on its timer: with a length of 5, its hazards are
        // called back after about 4.
        timerRound += World.Clock.DeltaTime;
        if (timerRound < sogliaRound) return;
        FinisciRound();
        timerRound %= sogliaRound;
        sogliaRound = World.Random.Between(durataRoundMinima, durataRoundMassima);
    }

    /// <summary>
    /// Zones run clockwise, so lower right is 2 and lower left 3. For the other blades the enum's
    /// value is already the zone's index.
    /// </summary>
    private static int ZoneOf(TipoLamaRotante tipo) => tipo switch { TipoLamaRotante.BassoDestra => 2, TipoLamaRotante.BassoSinistra => 3, _ => (int)tipo };

    private void RendiTutteLeAreeSicure()
    {
        foreach (SafeZone zone in listaSafeZone) zone.sicura = true;
    }

    /// <summary>
    /// Pools also hold idle objects, so only active ones are called back. A blade that is still
    /// coming out ignores Scompari, so its warning, growth and run-up together must be shorter than
    /// the shortest round.
    /// </summary>
    private IEnumerator FinisciRoundCoroutine()
    {
        isFinendoRound = true;
        foreach (GameObject blade in poolLameRotanti.oggettiPool)
            if (blade.ActiveSelf) blade.Need<LamaRotante>().Scompari();
        foreach (GameObject turret in poolLaser.oggettiPool)
            if (turret.ActiveSelf) turret.Need<TorrettaLaser>().Spegni();
        foreach (GameObject turret in poolCannoni.oggettiPool)
            if (turret.ActiveSelf) turret.Need<TorrettaCannone>().Spegni();
        yield return Wait.Seconds(RetreatSeconds);
        isFinendoRound = roundAttivo = false;
    }

    /// <summary>A place where a blade may come out.</summary>
    public sealed class SafeZone
    {
        /// <summary>
        /// The bot drives to the nearest zone where this is true, and stays where it is if there is
        /// none, as when all five blades are out.
        /// </summary>
        public bool sicura { get; set; } = true;
        public required Transform posizione { get; init; }
    }
}

using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Bombarda;

/// <summary>
/// A side's cannon, with the castle it stands on and the soldiers that come out of it. It swings; held, it stands still and loads, and the
/// longer it was held, the further the ball flies.
/// </summary>
public sealed class Bombarda : Component
{
    private const float PauseAfterShot = .35f, ShotShake = .15f, ShakeTime = .05f, ShotVolume = .35f;

    // At no strength the bot errs by up to so many units, and by so much of the whole way.
    private const float ErrorCPU = 8, ChargeErrorCPU = 2;
    private const int FlashOrder = 100;
    private float timerPremuto;
    private bool isSparando, isSparandoCPU, isWaiting;

    public required Giocatore giocatore { get; init; }
    public required Castle castle { get; init; }

    /// <summary>Part of the full charge gained in a second.</summary>
    public required float velocitaRiempimentoCannone { get; init; }

    /// <summary>Length of the line along which the cannon aims, and points on it that are looked at.</summary>
    public required float lunghezzaRaggio { get; init; }
    public int risoluzioneRaycast { get; init; } = 45;

    /// <summary>Seconds that a ball flies.</summary>
    public float velocitaPalla { get; init; } = .5f;

    /// <summary>How near the line an enemy has to be for the bot to see it.</summary>
    public float raggioCircleCast { get; init; } = 1.5f;

    /// <summary>The part of the line that the bot watches at full strength: shots at those who are far away only cost time.</summary>
    public required float strongBotSight { get; init; }

    /// <summary>How the cannon trembles, and how its fuse sounds: empty, and with a full charge.</summary>
    public required Vector2 intervalloShake { get; init; }
    public required Vector2 intervalloPitchCannone { get; init; }
    public required Shaker shakerCannone { get; init; }
    public required AudioSource suonoCaricamento { get; init; }

    /// <summary>Fills with the charge.</summary>
    public required SpriteRenderer pedana { get; init; }

    /// <summary>Lies on the meadow while it loads: whoever is in it will be hit.</summary>
    public required SpriteRenderer crosshair { get; init; }
    public required PoolSystem poolPalle { get; init; }
    public required PoolSystem poolSoldati { get; init; }

    /// <summary>Dust in the side's colour, where one of its soldiers was.</summary>
    public required ParticleEmitter particellePolverone { get; init; }

    /// <summary>Its upper end; up is where it aims.</summary>
    public required Transform boccaCannone { get; init; }
    public required Pendolo pendolo { get; init; }
    public required SquashStretch squash { get; init; }
    public ControllerBombarda controller => field ??= GameObject.NeedInParents<ControllerBombarda>();

    /// <summary>The bot fires it.</summary>
    public bool cpu { get; set; }
    public bool premuto { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float riempimentoCannone { get; private set; }

    public void Premi()
    {
        // A second finger does not begin anew.
        if (premuto) return;
        // Whoever presses too early loads as soon as the cannon is ready.
        isWaiting = !controller.canTap || isSparando;
        if (isWaiting) return;
        premuto = true;
        pendolo.isPlaying = false;
        timerPremuto = riempimentoCannone = 0;
        suonoCaricamento.Pitch = intervalloPitchCannone.X;
        suonoCaricamento.Play();
    }

    public void Rilascia()
    {
        isWaiting = false;
        if (!controller.canTap || !premuto) return;
        premuto = false;
        Spara();
        Discharge();
    }

    /// <summary>Lets the charge go without a shot.</summary>
    public void Rest()
    {
        premuto = isWaiting = false;
        Discharge();
        suonoCaricamento.Stop();
        shakerCannone.intensitaCostante = 0;
        pendolo.isPlaying = controller.canTap;
    }

    /// <summary>An enemy soldier knocks at the castle.</summary>
    public void PrendiDanno()
    {
        CastlesSounds.Knock.Knock(1);
        if (controller.vinto) return;
        castle.Colpisci();
        controller.DiminuisciPunteggioGiocatore(giocatore, invertiCondizioneVittoria: true);
    }

    public void Polverone(Vector2 posizione)
    {
        particellePolverone.Transform.Position2 = posizione;
        particellePolverone.Play();
    }

    public void Deploy(Vector2 puntoSpawn, Vector2 puntoArrivo) => poolSoldati.Istanzia(new(puntoSpawn, 0))?.Need<SoldatoMedievale>().Inizializza(puntoSpawn, puntoArrivo);

    /// <summary>Where a ball would land with the present charge: where the aim reaches the height that belongs to it.</summary>
    public Vector2 CalcolaPuntoDiArrivo()
    {
        float forward = giocatore.ToForward(), line = controller.Linea(giocatore);
        float reach = MathF.Abs(controller.Linea(giocatore.Inverso()) - line) * riempimentoCannone;
        for (int i = 0; i < risoluzioneRaycast; i++)
            if ((AimPoint(i).Y - line) * forward >= reach) return AimPoint(i);
        return AimPoint(risoluzioneRaycast - 1);
    }

    /// <summary>A point on the line of aim, counted from the muzzle.</summary>
    public Vector2 AimPoint(int indice) => boccaCannone.Position2 + boccaCannone.Up.AsVector2() * (lunghezzaRaggio * indice / risoluzioneRaycast);

    /// <summary>The first enemy soldier near a place.</summary>
    public SoldatoMedievale? SoldatoAvversarioTrovato(Vector2 posizione)
    {
        IReadOnlyList<GameObject> soldiers = controller.PrendiGiocatoreInverso(this).poolSoldati.oggettiPool;
        for (int i = 0; i < soldiers.Count; i++)
            if (soldiers[i].ActiveSelf && Vector2.DistanceSquared(soldiers[i].Transform.Position2, posizione) < raggioCircleCast * raggioCircleCast)
                return soldiers[i].Get<SoldatoMedievale>();
        return null;
    }

    protected override void Frame()
    {
        if (!controller.canTap) return;
        if (isWaiting && !isSparando) Premi();
        if (premuto) Carica();
        if (cpu && !isSparandoCPU && !isSparando) SeekTarget();
    }

    private void Carica()
    {
        timerPremuto += World.Clock.DeltaTime;
        riempimentoCannone = Math.Clamp(timerPremuto * velocitaRiempimentoCannone, 0, 1);
        squash.stretch = -riempimentoCannone;
        shakerCannone.intensitaCostante = intervalloShake.Lerpa(riempimentoCannone);
        suonoCaricamento.Pitch = intervalloPitchCannone.Lerpa(riempimentoCannone);
        pedana.Fill = riempimentoCannone;
        crosshair.Transform.Position2 = CalcolaPuntoDiArrivo();
        crosshair.Enabled = true;
    }

    private void Discharge()
    {
        timerPremuto = riempimentoCannone = 0;
        pedana.Fill = 0;
        crosshair.Enabled = false;
        if (!squash.isPlaying) squash.stretch = 0;
    }

    private void Spara()
    {
        if (!isSparando) Run(SparaCoroutine(CalcolaPuntoDiArrivo()));
    }

    private IEnumerator SparaCoroutine(Vector2 landing)
    {
        isSparando = true;
        shakerCannone.intensitaCostante = 0;
        suonoCaricamento.Stop();
        Vector2 bocca = boccaCannone.Position2;
        poolPalle.Istanzia(new(bocca, 0))?.Need<PallaBombarda>().Lancia(bocca, landing, velocitaPalla, this);
        Sounds.Cannon.Play(giocatore == Giocatore.ROSSO ? 1 : .88f, volume: ShotVolume);
        squash.PlayOneShot();
        castle.Spit();
        controller.shaker.OneShot(ShotShake, ShakeTime);
        VFXManager.Instance.Esplosione(TipoImpatto.Direzione, new(bocca, 0), -Vector3.UnitZ, boccaCannone.Up, Palette.Sun, .7f, FlashOrder);
        yield return Wait.Seconds(PauseAfterShot);
        pendolo.isPlaying = controller.canTap;
        isSparando = false;
    }

    private void SeekTarget()
    {
        SoldatoMedievale? soldier = null;
        float seen = risoluzioneRaycast * float.Lerp(1, strongBotSight, controller.difficoltaCalcolata);
        for (int i = 0; i < seen && soldier is null; i++) soldier = SoldatoAvversarioTrovato(AimPoint(i));
        if (soldier is null) return;
        float weakness = controller.difficoltaCalcolataInversa, line = controller.Linea(giocatore), way = controller.Linea(giocatore.Inverso()) - line;
        // It comes nearer while the cannon loads and the ball flies.
        float near = soldier.Transform.Position2.Y + soldier.velocita * velocitaPalla - line;
        float height = line + near / (1 - soldier.velocita / (way * velocitaRiempimentoCannone))
            + ErrorCPU * weakness * Chance.Direction(World.Random).Y * MathF.Cbrt(World.Random.NextSingle());
        float share = Math.Clamp((height - line) / way, 0, 1);
        Run(ShootCPUCoroutine(Math.Clamp(share + weakness * World.Random.Between(-ChargeErrorCPU, ChargeErrorCPU), 0, 1)));
    }

    private IEnumerator ShootCPUCoroutine(float charge)
    {
        isSparandoCPU = true;
        Premi();
        yield return Wait.Until(() => riempimentoCannone >= charge);
        Rilascia();
        yield return Wait.Seconds(.3f + .9f * controller.difficoltaCalcolataInversa);
        isSparandoCPU = false;
    }
}

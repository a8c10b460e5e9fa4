/*
 * Moves one roller, for a person or a bot, and applies the power-ups it takes. Muovi is the single
 * way to drive: a stick calls it for people, Guida for bots, and both work only while the
 * controller's canTap is set. Started notes the normal drag, top speed and scale, which the two
 * lasting power-ups replace and their Togli methods restore. Frame counts those power-ups down,
 * and TriggerEnter starts them or sets off the bomb.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pittura;

/// <summary>A paint roller with somebody on it. It leaves its colour wherever it goes.</summary>
public sealed class RulloPittura : Component, ITriggers2D
{
    private const float GrowSeconds = .3f, Fermo = .2f, MinPauseCPU = .5f, ErrorCPU = .2f, Felice = 1.2f;
    private const float Sight = 2.5f, SightForce = .6f, SightStep = .1f;
    private float timerVelocita, timerIngrandimento, timerCPU, velocitaMovimentoAttuale, dragIniziale, velocitaMassimaIniziale, scalaIniziale;
    /// <summary>
    /// A bot follows this until its first choice: straight down, as blue faces at the start.
    /// </summary>
    private Vector2 direzioneRandom = -Vector2.UnitY;

    public required Giocatore giocatore { get; init; }
    public required Color colore { get; init; }

    /// <summary>The push, for each second of steering.</summary>
    public required float velocitaMovimento { get; init; }

    /// <summary>How quickly it turns to where the stick points, as a share per second.</summary>
    public required float velocitaGirata { get; init; }

    /// <summary>Turns of the sleeve in a second at full deflection.</summary>
    public required float velocitaRotazioneTexture { get; init; }
    public required Body2D myRigid { get; init; }
    public required Transform meshRullo { get; init; }
    public required Sleeve sleeve { get; init; }
    public required Eyes eyes { get; init; }
    public required LimitaVelocita scriptLimitaVelocita { get; init; }
    public required ParticleEmitter particelleVelocita { get; init; }
    public required ParticleEmitter particelleBomba { get; init; }

    /// <summary>Seconds of the two power-ups that last.</summary>
    public float durataVelocita { get; init; } = 5;
    public float durataIngrandimento { get; init; } = 5;
    public required float scalaIngrandimento { get; init; }
    public required float velocitaDurantePowerUp { get; init; }
    public required float linearDragDurantePowerUp { get; init; }
    public required float velocitaMassimaDurantePowerUp { get; init; }

    /// <summary>How far a bomb's paint flies.</summary>
    public required float bombRadius { get; init; }
    public ControllerPittura controller => field ??= GameObject.NeedInParents<ControllerPittura>();
    public bool powerUpVelocita { get; private set; }
    public bool powerUpIngrandimento { get; private set; }

    private bool IsCPU => controller.IsBots(giocatore);

    /// <summary>
    /// Meant for each frame in which the stick is held, since turn and push are both scaled by the
    /// frame's time. The length of the direction does not change the push; it sets how fast the
    /// sleeve rolls.
    /// </summary>
    public void Muovi(Vector2 direzione)
    {
        if (!controller.canTap || direzione == Vector2.Zero) return;
        float seconds = World.Clock.DeltaTime;
        // The share is 12 * seconds, so .2 at 60 frames a second. The clamp stops it at a full
        // turn to the target when a frame takes longer than a twelfth of a second.
        meshRullo.LocalAngle = Rotations.TurnTowards(meshRullo.LocalAngle, direzione, Math.Clamp(seconds * velocitaGirata, 0, 1));
        // The push goes where the roller faces, not where the stick points, so it drives in
        // curves.
        myRigid.Push(meshRullo.Up.AsVector2() * (velocitaMovimentoAttuale * seconds));
        sleeve.velocita = direzione.Length() * velocitaRotazioneTexture;
    }

    public void OnRelease() => sleeve.velocita = 0;

    public void MettiPowerUpVelocita()
    {
        // Taking haste again while it lasts only restarts its time; the values are already in
        // place and the drops already run.
        timerVelocita = 0;
        if (powerUpVelocita) return;
        powerUpVelocita = true;
        (velocitaMovimentoAttuale, myRigid.Drag, scriptLimitaVelocita.velocitaMassima) = (velocitaDurantePowerUp, linearDragDurantePowerUp, velocitaMassimaDurantePowerUp);
        particelleVelocita.Play();
    }

    public void TogliPowerUpVelocita()
    {
        powerUpVelocita = false;
        (velocitaMovimentoAttuale, myRigid.Drag, scriptLimitaVelocita.velocitaMassima) = (velocitaMovimento, dragIniziale, velocitaMassimaIniziale);
        particelleVelocita.Stop();
    }

    public void MettiPowerUpIngrandimento()
    {
        timerIngrandimento = 0;
        // As with haste, a second one only restarts the time. The scale is a fixed goal, so growth
        // does not add up.
        if (powerUpIngrandimento) return;
        powerUpIngrandimento = true;
        VelmaroTween.Scala(GameObject, scalaIngrandimento, GrowSeconds);
    }

    public void TogliPowerUpIngrandimento()
    {
        powerUpIngrandimento = false;
        VelmaroTween.Scala(GameObject, scalaIniziale, GrowSeconds);
    }

    /// <summary>One huge splash; then everybody looks at it for a moment.</summary>
    public void PowerUpBomba()
    {
        particelleBomba.Play();
        // The paint reaches bombRadius from the roller's middle, whether the roller is enlarged or
        // not.
        controller.scriptCheDisegna.Splash(Transform.Position2, bombRadius, colore);
        Moment.Round(Transform.Position2, giocatore, Sounds.Splash);
        controller.Of(giocatore.Inverso()).eyes.Feel(Mood.Shocked, Felice);
        World.Clock.Hold(Fermo);
    }

    protected override void Started()
    {
        velocitaMovimentoAttuale = velocitaMovimento;
        // This must come before the values are noted below, so that a bot returns to its own lower
        // limit after haste. With a difficulty of .7 that is 5.2 * .7 = 3.64, while haste gives
        // bots the full 8.5 too.
        if (IsCPU) scriptLimitaVelocita.velocitaMassima *= controller.difficoltaCalcolata;
        (dragIniziale, velocitaMassimaIniziale, scalaIniziale) = (myRigid.Drag, scriptLimitaVelocita.velocitaMassima, Transform.LocalScale.Y);
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        // The timer runs only while the power-up does, as the second half is skipped otherwise.
        if (powerUpVelocita && (timerVelocita += seconds) > durataVelocita) TogliPowerUpVelocita();
        if (powerUpIngrandimento && (timerIngrandimento += seconds) > durataIngrandimento) TogliPowerUpIngrandimento();
        // Without this the sleeve would keep rolling when play stops while a stick is held.
        if (!controller.canTap) sleeve.velocita = 0;
        else if (IsCPU) Guida(seconds);
    }

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        // When both rollers touch it, the first one's Raccolto has already cleared attivo, so the
        // second gets nothing.
        if (!controller.canTap || other.GameObject.Get<PitturaPowerUp>() is not { attivo: true } powerUp) return;
        powerUp.Raccolto();
        eyes.Feel(Mood.Joy, Felice);
        switch (powerUp.tipoPowerUp)
        {
            case TipoPowerUp.Velocita: MettiPowerUpVelocita(); break;
            case TipoPowerUp.Ingrandimento: MettiPowerUpIngrandimento(); break;
            default: PowerUpBomba(); break;
        }
    }

    /// <summary>The bot goes after power-ups, and else where chance leads it, but never stays at the edge.</summary>
    private void Guida(float seconds)
    {
        timerCPU += seconds;
        // The choice holds for the inverse difficulty plus half a second, so an inverse of .3
        // means a new direction about every .8 seconds.
        if (timerCPU > controller.difficoltaCalcolataInversa + MinPauseCPU)
        {
            timerCPU = 0;
            Vector2 here = Transform.Position2;
            // A power-up comes first, with a small random error in the aim. Inside the box the bot
            // seeks floor to paint; outside it heads for the middle, so from (4.5, 0) it goes by
            // (-4.5, 0).
            direzioneRandom = controller.powerUpInCampo ? controller.powerUp.Transform.Position2 - here + ErrorCPU * RandomDirection()
                : controller.boxPowerUp.IsPositionInside(Transform.Position) ? SeekFloor(here) * controller.difficoltaCalcolata
                : -here;
        }
        // Runs in each frame with the last choice. The cap keeps a far goal from spinning the
        // sleeve faster than a full stick would.
        Muovi(direzioneRandom.Cap(1));
    }

    /// <summary>A way by chance. A strong bot looks again when it leads over its own paint.</summary>
    private Vector2 SeekFloor(Vector2 here)
    {
        Vector2 way = RandomDirection();
        // The difficulty decides how many directions are tested: none up to .6, one at .65 (.65),
        // three at .85 (.85, .75, .65). The direction drawn after the last failed test is taken
        // untested.
        for (float strength = controller.difficoltaCalcolata; strength > SightForce; strength -= SightStep)
        {
            // Looks at the paint 2.5 ahead and accepts any colour but its own. A zero direction
            // cannot be normalized, so it is skipped and another is drawn.
            if (way != Vector2.Zero && controller.scriptCheDisegna.ColorAt(here + Vector2.Normalize(way) * Sight) is var paint && paint != colore) break;
            way = RandomDirection();
        }
        return way;
    }

    private Vector2 RandomDirection() => Chance.Direction(World.Random).AsVector2();
}

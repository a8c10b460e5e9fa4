/*
 * Runs one turret from aiming to its destruction. StartShooting and Shoot are the two halves of a
 * shot, for button and bot alike, and isAiming links them: letting go without an accepted press
 * does nothing. Aim switches barrel and power bar together, while PhysicsStep fills the bars and
 * lets the turret sink with the ground. Init has to come first, because the reload and power sums
 * read turretData.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>A snail with a gun on its shell. A press stops the swinging barrel, and letting go fires it.</summary>
public sealed class PlayerTurret : Component
{
    public const string RedTag = "Rosso", BlueTag = "Blu";
    private const float FootWidth = .45f, Fall = 30, LastJump = 300;
    private const int LastSpin = 50;
    private double lastTimeShot;
    private float sinking;
    private int hits;
    private bool shootBarFillingUpOrDown = true;

    public required Player player { get; init; }
    public required ControllerTurret game { get; init; }
    public required Body2D body { get; init; }
    public required TurretLook look { get; init; }

    /// <summary>Swings the barrel.</summary>
    public required Pendolo pipe { get; init; }

    /// <summary>The barrel's end; up is where it fires.</summary>
    public required Transform bulletShootPosition { get; init; }
    public required SpriteRenderer reloadBar { get; init; }
    public required SpriteRenderer shootBar { get; init; }
    public PlayerTurret enemy => game.Of(player.Invert());
    public TurretData turretData { get; private set; } = null!;

    /// <summary>The barrel stands still, and the power rises and falls.</summary>
    public bool isAiming { get; private set; }
    public float Power => shootBar.Fill;
    public bool IsLoaded => World.Clock.Time > lastTimeShot + turretData.reloadDuration;

    private bool IsOver => game.gameWon || game.checkForWinner;

    /// <summary>The turret that a collider belongs to, if it does to one.</summary>
    public static bool Has(Collider2D other, [NotNullWhen(true)] out PlayerTurret? turret)
    {
        turret = other.GameObject.Tag is RedTag or BlueTag ? other.GameObject.Get<PlayerTurret>() : null;
        return turret is not null;
    }

    public void Init(TurretData data)
    {
        turretData = data;
        // Set back by a whole reload, so the first shot needs no waiting.
        lastTimeShot = World.Clock.Time - data.reloadDuration;
        (pipe.velocita, pipe.angolo, pipe.curva, pipe.offsetAnimazione) = (data.speed, data.towerMovementRange, data.animationCurve, player == Player.BLUE ? .5f : 0);
        Stand(game.gameGround.HeightBelow(Transform.Position2));
    }

    public void StartShooting()
    {
        // Without the isAiming check, a second press would empty the power bar halfway through a
        // shot.
        if (IsOver || game.isPaused || isAiming || !IsLoaded) return;
        Aim(true);
        look.Aim();
    }

    public void Shoot()
    {
        if (!isAiming) return;
        lastTimeShot = World.Clock.Time;
        // Has to come before Aim(false), which empties the bar and would leave the shot without
        // force. A half-full bar gives half of maxGunPower.
        game.Fire(this, turretData.maxGunPower * Power);
        Aim(false);
    }

    /// <summary>Lets the barrel swing on without a shot.</summary>
    public void StopAiming()
    {
        if (isAiming) Aim(false);
    }

    public void GetHit() => look.GetHit(++hits);

    /// <summary>The last hit: the shell flies one way, the snail the other.</summary>
    public void Explode()
    {
        Aim(false);
        Show(reloadBar, false);
        // Has to follow Aim(false), which sets the barrel swinging.
        pipe.isPlaying = false;
        // This also ends the sinking: PhysicsStep calls Sink only while the body is not dynamic,
        // so physics alone moves the snail from here.
        body.Kind = BodyKind.Dynamic;
        body.Push(new(0, LastJump));
        body.Torque(World.Random.Next(-LastSpin, LastSpin));
        look.LoseShell();
    }

    protected override void PhysicsStep()
    {
        // Comes before the checks below, so turrets also settle while the match is paused or
        // decided.
        if (body.Kind != BodyKind.Dynamic) Sink();
        if (game.isPaused || !game.inited) return;
        if (IsOver)
        {
            // Set directly, since Aim(false) would start the barrel again, even on a destroyed
            // turret.
            isAiming = false;
            Show(reloadBar, false);
            Show(shootBar, false);
            return;
        }
        // The share of the reload still to go: half a second into a reload of 2 s it is .75. It
        // turns negative once loaded, which hides the bar.
        float left = 1 - (float)(World.Clock.Time - lastTimeShot) / turretData.reloadDuration;
        Show(reloadBar, left > 0);
        reloadBar.Fill = MathF.Max(left, 0);
        if (isAiming && left <= 0) FillShootBarUpAndDown();
    }

    private void Aim(bool aims)
    {
        isAiming = aims;
        shootBar.Fill = 0;
        Show(shootBar, aims);
        shootBarFillingUpOrDown = true;
        pipe.isPlaying = !aims;
    }

    private static void Show(SpriteRenderer bar, bool isShown) => bar.GameObject.Parent!.SetActive(isShown);

    private void FillShootBarUpAndDown()
    {
        float way = turretData.gunPowerBarFillSpeed * World.Clock.PhysicsStep;
        // Clamped so the bar lands exactly on an end and turns there: .95 plus .1 stops at 1, and
        // the next step goes down.
        shootBar.Fill = Math.Clamp(shootBar.Fill + (shootBarFillingUpOrDown ? way : -way), 0, 1);
        if (shootBar.Fill >= 1) shootBarFillingUpOrDown = false;
        else if (shootBar.Fill <= 0) shootBarFillingUpOrDown = true;
    }

    /// <summary>Stands on the ground, and drops when somebody digs that away.</summary>
    private void Sink()
    {
        Vector2 place = Transform.Position2, above = place + new Vector2(0, .1f), foot = new(FootWidth, 0);
        // The highest of three places holds the turret, so it drops only when the ground is gone
        // under the middle and both sides. The search starts a little above the feet, to find
        // ground slightly higher than they are.
        float ground = MathF.Max(game.gameGround.HeightBelow(above), MathF.Max(game.gameGround.HeightBelow(above - foot), game.gameGround.HeightBelow(above + foot)));
        if (place.Y <= ground + .01f)
        {
            // At a gain of 30 per second, this speed takes about a tenth of a second of falling,
            // so small drops make no landing.
            if (sinking > 3) look.Land();
            sinking = 0;
            return;
        }
        sinking += Fall * World.Clock.PhysicsStep;
        // Never lower than the ground, or a fast fall would pass through it.
        Stand(MathF.Max(place.Y - sinking * World.Clock.PhysicsStep, ground));
    }

    private void Stand(float height) => Transform.Position2 = Transform.Position2 with { Y = height };
}

/*
 * Sets up and referees one match. Started has to go in order: the ground picks a shape, the shape
 * decides the shell, the difficulty gives the wind, and only then are the turrets placed on the
 * finished hills. Shoot hands button presses to a turret, which calls Fire when the button is let
 * go; AddExplosion makes a blast, and the blast reports a caught turret to Hit. Two flags steer
 * the match: isPaused holds fire until the start sign is gone, and checkForWinner marks the
 * deciding hit. Frame ends the game once activeBullets has also run out.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Model;

namespace Harrowmint.Doravix.Turret;

/// <summary>
/// Two snails shell each other over hills that every explosion digs into. Both fire whenever they are loaded; the wind blows all match long
/// from one side.
/// </summary>
public sealed class ControllerTurret : LevelController
{
    /// <summary>
    /// Added to a cloud's index to give its speed: the first cloud drifts at 5 times the wind, the
    /// second at 6, so later ones in the list are faster.
    /// </summary>
    private const int NearestCloud = 5;
    private const float InfoSeconds = 4, SecondsToLetGo = .4f, ShotVolume = .6f;
    /// <summary>
    /// Null until Started has chosen a difficulty, so currentTurretData cannot be read before that.
    /// </summary>
    private TurretTable settings = null!;
    private double readyAt;

    public required GroundScript gameGround { get; init; }
    public required Camera gameCamera { get; init; }

    /// <summary>Where red stands, and blue.</summary>
    public required IReadOnlyList<Transform> turretSpawnPoses { get; init; }
    public required Func<GameObject, ControllerTurret, Player, PlayerTurret> turretPrefab { get; init; }
    public required TurretTable turretSettingsEasy { get; init; }
    public required TurretTable turretSettingsMedium { get; init; }
    public required TurretTable turretSettingsHard { get; init; }

    /// <summary>At the left and the right edge of the window: shells spring off them.</summary>
    public required IReadOnlyList<AncoraAiBordi> walls { get; init; }
    public required Func<GameObject, Player, GameObject> outOfScreenIndicator { get; init; }

    /// <summary>Says what kind of shell is fired, until somebody presses.</summary>
    public required Func<BulletTypes, GameObject> startInfo { get; init; }
    public required IReadOnlyList<GameObject> rightWindUiImages { get; init; }
    /// <summary>
    /// Walked with the same index as the right arrows, so it needs at least as many entries.
    /// </summary>
    public required IReadOnlyList<GameObject> leftWindUiImages { get; init; }
    public required float windArrowDistance { get; init; }
    public required GameObject noWindText { get; init; }
    public required AudioSource windSource { get; init; }
    public required IReadOnlyList<float> windVolumeLowMidHigh { get; init; }

    public required IReadOnlyList<Transform> backgroundMovingObject { get; init; }
    public required float backgroundMovingMultiplier { get; init; }

    /// <summary>How far from the middle clouds go before they come again from the other side.</summary>
    public required float backgroundEnd { get; init; }

    public required Sound shootSound { get; init; }
    public required Sound bounceSound { get; init; }
    public required Sound BulletExplosion { get; init; }
    public required Sound turretHit { get; init; }
    public required Sound turretDistroyed { get; init; }

    public PlayerTurret redTurret { get; private set; } = null!;
    public PlayerTurret blueTurret { get; private set; } = null!;
    public TurretData currentTurretData => settings.Turret;
    public BulletTypes bulletType { get; private set; }

    /// <summary>Nobody may fire yet.</summary>
    public bool isPaused { get; private set; } = true;

    /// <summary>The last hit has fallen; shells in the air may still land.</summary>
    public bool checkForWinner { get; private set; }
    /// <summary>
    /// The match cannot end while this is above zero, so whoever counts a shell in must count it
    /// out again.
    /// </summary>
    public int activeBullets { get; set; }

    private GameObject? Info { get; set; }
    private float Wind => World.Physics2D.Gravity.X;

    /// <summary>A player's button went down or up.</summary>
    public void Shoot(Player player, bool isPointerDown)
    {
        // A press while paused but before inited goes on to the turret, where StartShooting turns
        // it down because of isPaused.
        if (isPaused && isPointerDown && inited) DisableStartInfo();
        else if (isPointerDown)
        {
            // Both press the sign away, one a little later: that is no shot yet.
            if (World.Clock.Time > readyAt) Of(player).StartShooting();
        }
        else Of(player).Shoot();
    }

    public PlayerTurret Of(Player player) => player == Player.RED ? redTurret : blueTurret;

    public void DisableStartInfo()
    {
        isPaused = false;
        // If the sign goes at 10 s, presses count after 10.4 s. The bot calls its turret directly
        // and is not held back by this.
        readyAt = World.Clock.Time + SecondsToLetGo;
        Info?.Scompari();
    }

    public void Fire(PlayerTurret turret, float force)
    {
        // Built inactive, so the shell has all its parts before it wakes, and pushed only once it
        // is active.
        BulletTurret shell = ShellTemplate.Build(GameObject.Child("Shell", active: false), this, turret, bulletType);
        shell.GameObject.SetActive(true);
        shell.body.Push(force * turret.bulletShootPosition.Up.AsVector2());
        shootSound.Play(volume: ShotVolume, channel: 2);
        turret.look.Shoot();
    }

    public void AddExplosion(Vector2 place, Player owner, BulletTypes type)
    {
        GameObject thing = GameObject.Child("Explosion", active: false);
        // The place has to be set before the blast wakes, since its trigger acts where it stands.
        thing.Transform.Position2 = place;
        ExplosionTurret explosion = ShellTemplate.BuildExplosion(
            thing, this, owner, type == BulletTypes.sizeChange ? currentTurretData.bigBulletsExplosionSize : currentTurretData.explosionSize);
        thing.SetActive(true);
        explosion.Init();
        thing.Destroy(ExplosionTurret.Seconds);
    }

    /// <summary>An explosion caught a turret: a point for the other one, whoever fired.</summary>
    public void Hit(PlayerTurret turret)
    {
        Player scorer = turret.player.Invert();
        // Victory is not declared here, because shells in the air may still land; Frame does that
        // later.
        IncreasePlayerScore(scorer, 1, callVictoryCallbackAutomatically: false, null, 2, DifficultyCalculationType.Variable);
        // Read after the point is added: with 5 to win, going from 4 to 5 is the last hit. Later
        // hits still score, but checkForWinner keeps them from blowing up a turret again.
        bool isLast = scores.Get(scorer) >= scoreToWin && !checkForWinner;
        Moment.Round(turret.look.shell.Transform.Position2, scorer.ToGiocatore(), isLast ? turretDistroyed : turretHit);
        if (!checkForWinner) turret.GetHit();
        if (!isLast) return;
        turret.Explode();
        turret.enemy.look.snail.Cheer();
        checkForWinner = true;
    }

    protected override void Started()
    {
        base.Started();
        gameView!.PlaceUIExitAtBottomCenter();
        gameGround.Init();
        settings = difficultySetting.Choose(turretSettingsEasy, turretSettingsMedium, turretSettingsHard);
        bulletType = gameGround.bulletPrefabForEachGround[gameGround.chosenGround];
        // Wind is the sideways part of gravity. Shells bend without any force of their own, and
        // the bot's forecast, which reads the same gravity, allows for it.
        World.Physics2D.Gravity = World.Physics2D.Gravity with { X = World.Random.Between(settings.Wind.X, settings.Wind.Y) };
        // Red can be made before blue exists, because a turret looks up its enemy only when asked.
        redTurret = AddTurret(Player.RED, turretSpawnPoses[0]);
        blueTurret = AddTurret(Player.BLUE, turretSpawnPoses[1]);
        foreach (AncoraAiBordi wall in walls) wall.Posiziona();
        SetWindUi();
    }

    protected override void Initialize()
    {
        base.Initialize();
        // The strongest wind gives a step one past the end, hence the limit. With three volumes,
        // half the hardest wind gives 1.5, rounded to 2; the full wind gives 3, cut to 2.
        windSource.Volume = windVolumeLowMidHigh[Math.Min(WindSteps(windVolumeLowMidHigh.Count), windVolumeLowMidHigh.Count - 1)];
        Info = startInfo(bulletType);
        Info.Appari();
        // Whoever does not press it away has read it by then.
        VelmaroTween.DelayedCall(GameObject, () =>
        {
            // Without the check, a sign already pressed away would set readyAt anew and block
            // presses for another moment.
            if (isPaused) DisableStartInfo();
        }, InfoSeconds);
    }

    protected override void Frame()
    {
        if (isPaused) return;
        if (checkForWinner && activeBullets <= 0 && !gameWon) GameFinished(1);
        MoveBackgroundItems();
    }

    private PlayerTurret AddTurret(Player player, Transform place)
    {
        GameObject thing = GameObject.Child($"Turret {player}", active: false);
        // Init searches for ground straight down from here, so the position comes first; the
        // height is then replaced by that of the hills.
        thing.Transform.Position = place.Position;
        PlayerTurret turret = turretPrefab(thing, this, player);
        turret.Init(currentTurretData);
        thing.SetActive(true);
        return turret;
    }

    /// <summary>How many of so many steps the wind reaches.</summary>
    private int WindSteps(int steps) => (int)MathF.Round(MathF.Abs(Wind) / turretSettingsHard.Wind.Y * steps);

    private void SetWindUi()
    {
        // Measured against the hardest setting, so an easy match may never show all arrows. With
        // two of three lit, they stand half a distance left and right of the middle.
        int strength = WindSteps(rightWindUiImages.Count);
        for (int i = 0; i < rightWindUiImages.Count; i++)
        {
            // They stay in the middle, however many there are.
            foreach (GameObject arrow in (ReadOnlySpan<GameObject>)[rightWindUiImages[i], leftWindUiImages[i]])
                arrow.Transform.LocalPosition = new((i - (strength - 1) / 2f) * windArrowDistance, 0, 0);
            rightWindUiImages[i].SetActive(i < strength && Wind > 0);
            leftWindUiImages[i].SetActive(i < strength && Wind < 0);
        }
        // A weak wind also counts as none: with three arrows, anything below a sixth of the
        // hardest rounds to 0, though shells still feel it.
        noWindText.SetActive(strength == 0);
    }

    private void MoveBackgroundItems()
    {
        for (int i = 0; i < backgroundMovingObject.Count; i++)
        {
            Transform cloud = backgroundMovingObject[i];
            float x = cloud.Position2.X + World.Clock.DeltaTime * backgroundMovingMultiplier * Wind * (i + NearestCloud);
            // Only the side the wind blows towards needs checking. With an end of 20, a cloud at
            // 20.1 in a wind to the right starts again at -20.
            if (Wind >= 0 ? x > backgroundEnd : x < -backgroundEnd) x = Wind >= 0 ? -backgroundEnd : backgroundEnd;
            cloud.Position2 = cloud.Position2 with { X = x };
        }
    }
}

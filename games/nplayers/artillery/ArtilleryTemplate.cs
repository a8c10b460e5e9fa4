/*
 * Builds the scene for an artillery match and holds its tuning values. Build sets up the camera
 * and the sky, then the wind signs, and hands these to a ControllerTurret together with the
 * ground, walls, clouds, sounds and three levels of difficulty. Two of the controller's settings
 * are functions that create objects later, during play: the arrow for a shell above the screen and
 * the card about the shell type. The buttons are added after the controller, since their events
 * call it.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>Lays out the desert and tunes guns, shells, wind and bot.</summary>
internal static class ArtilleryTemplate
{
    private const int HitsToWin = 10, Arrows = 4;
    private const float GroundScale = .65f, GroundPlace = -6.2f, TurretPlace = 6.4f, WindPlace = 12.6f, InfoPlace = 5.5f, InfoSize = 3.6f, SignSize = 3.4f, ScoreSize = 1.7f;
    private const string GroundLayer = "Ground";
    /// <summary>
    /// The sky uses -90 up to -84, where the last of the five clouds lies. Anything added to the
    /// far background has to stay below GroundOrder, or it would no longer lie behind the hills.
    /// </summary>
    private const int SkyOrder = -90, GroundOrder = 2, SignOrder = 8, WindOrder = 60, InfoOrder = 70;
    /// <summary>
    /// Both keys are places in the scene, not within a half; AddButtons converts them.
    /// </summary>
    private static readonly Vector2 field = new(18, 32), signPlace = new(5.9f, 0), redKey = new(-6.4f, -9), blueKey = new(6.4f, 2.2f);

    /// <summary>
    /// Follows one sine wave from 0 to 1 in time: up to 1, back through 0, down to -1 and home. The
    /// slope of 6.3 is about two pi, that of such a sine where it crosses 0. Value and slope are
    /// equal at both ends, so the swing can repeat without a jerk.
    /// </summary>
    private static readonly Curve swing = new(new(0, 0, 6.3f, 6.3f), new(.25f, 1), new(.5f, 0, -6.3f, -6.3f), new(.75f, -1), new(1, 0, 6.3f, 6.3f));

    /// <summary>Heights of the hills. The snails stand at about .25 and .75 of the width.</summary>
    private static readonly Curve[] shapes =
    [
        // One mountain between them.
        Curve.Through((0, .62f), (.2f, .55f), (.28f, .55f), (.5f, .95f), (.72f, .55f), (.8f, .55f), (1, .62f)),
        // Each on a hill, with a bowl between them.
        Curve.Through((0, .6f), (.2f, .78f), (.3f, .78f), (.42f, .52f), (.58f, .52f), (.7f, .78f), (.8f, .78f), (1, .6f)),
        // Two towers.
        Curve.Through((0, .7f), (.2f, .58f), (.31f, .58f), (.38f, .88f), (.5f, .62f), (.62f, .88f), (.69f, .58f), (.8f, .58f), (1, .7f)),
    ];

    /// <summary>
    /// The base for the other two levels, which copy it and replace some values. A change here to
    /// reloadDuration, towerMovementRange, maxGunPower or bounceTimes therefore reaches all three.
    /// </summary>
    private static readonly TurretData easy = new()
    {
        reloadDuration = 3.6f,
        gunPowerBarFillSpeed = .75f,
        speed = .28f,
        towerMovementRange = 40,
        animationCurve = swing,
        maxGunPower = 1500,
        explosionSize = 3,
        bigBulletsExplosionSize = 4.3f,
        bounceTimes = 2,
        delayBetweenShotsBot = new(2.4f, 4.4f),
    };

    /// <summary>
    /// Harder means a bar that fills faster, a quicker swing, smaller explosions and shorter waits
    /// between the bot's shots.
    /// </summary>
    private static readonly TurretData medium =
        easy with { gunPowerBarFillSpeed = .9f, speed = .34f, explosionSize = 2.7f, bigBulletsExplosionSize = 4, delayBetweenShotsBot = new(1, 2.5f) };
    private static readonly TurretData hard =
        easy with { gunPowerBarFillSpeed = 1.05f, speed = .4f, explosionSize = 2.5f, bigBulletsExplosionSize = 3.7f, delayBetweenShotsBot = new(.5f, 1.6f) };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Sand, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Shapes, .1f);
        AddSky(game);
        (GameObject[] right, GameObject[] left, GameObject calm) = AddWind(game);
        // Turret marks and walls are both listed left before right. The marks lie at x = -6.4 and
        // 6.4, at the top of the field, where y is 16.
        var level = new ControllerTurret
        {
            scoreToWin = HitsToWin,
            gameGround = AddGround(game),
            gameCamera = camera,
            turretSpawnPoses = [.. new[] { -1, 1 }.Select(side => game.Mark("Turret", new(side * TurretPlace, field.Y / 2, 0)))],
            turretPrefab = TurretTemplate.Build,
            turretSettingsEasy = new(easy, new(-.5f, .5f)),
            turretSettingsMedium = new(medium, new(-1, 1)),
            turretSettingsHard = new(hard, new(-1.6f, 1.6f)),
            walls = [AddWall(game, camera, -1), AddWall(game, camera, 1)],
            outOfScreenIndicator = (thing, player) =>
            {
                // A pivot of 1.2 lies beyond the picture's upper edge by a fifth of its size, so
                // the arrow hangs about .22 below the screen edge at which the shell places it.
                thing.Add(new SpriteRenderer { Picture = ArtilleryArt.Above(player), Size = 1.1f, Pivot = new(.5f, 1.2f), Order = WindOrder });
                return thing;
            },
            startInfo = type =>
            {
                GameObject sign = game.ChildAt("Info", new(0, InfoPlace));
                // The card is handed back switched off, so whoever asks for it also has to show
                // it.
                sign.SetActive(false);
                sign.Add(new SpriteRenderer { Picture = ArtilleryArt.Info(type), Size = InfoSize, Order = InfoOrder });
                sign.Add(Transitions.Snap());
                return sign;
            },
            rightWindUiImages = right,
            leftWindUiImages = left,
            windArrowDistance = 1.5f,
            noWindText = calm,
            windSource = game.Add(new AudioSource { Sound = Sounds.WindLoop, Loop = true, Volume = 0, PlaysAtOnce = true }),
            windVolumeLowMidHigh = [.25f, .45f, .8f],
            backgroundMovingObject = [.. Enumerable.Range(0, 5).Select(i => AddCloud(game, i))],
            backgroundMovingMultiplier = .12f,
            backgroundEnd = 12,
            shootSound = Sounds.Cannon,
            bounceSound = Sounds.Bounce,
            BulletExplosion = Sounds.Explosion,
            turretHit = Sounds.Spring,
            turretDistroyed = Sounds.BigExplosion,
            difficultyInvervalEasy = new(.06f, .2f),
            difficultyInvervalMedium = new(.3f, .6f),
            difficultyInvervalHard = new(.58f, .88f),
            difficultyInvervalOnline = new(.35f, .7f),
        };
        game.Add(level);
        AddButtons(game, level);
        // Both signs stand in the ground, left and right.
        GameObject signs = game.ChildAt("Signs", new(0, -field.Y / 2 + 2.4f));
        // The parent lies at y = -13.6, which is 2.4 above the lower edge of a field 32 high.
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) ScoreSign.Add(signs, side, -signPlace, ScoreSize, ArtilleryArt.Plate, SignSize, SignOrder);
    }

    private static void AddButtons(GameObject game, ControllerTurret level)
    {
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            Player player = side.ToPlayer();
            HalfField half = HalfField.Add(game, side, field);
            // The keys are given in the scene's coordinates, but a button is placed within its
            // half, so the point is first converted by the half's own transform.
            SeatPad pad = half.AddButton(half.Transform.ToLocal(new(side == Giocatore.ROSSO ? redKey : blueKey, 0)).AsVector2());
            pad.TakesAllAgainstBot = true;
            // Press and lift go to the same method and differ only in the flag: the press starts a
            // shot and the lift ends it.
            pad.onPress.Wire(() => level.Shoot(player, isPointerDown: true));
            pad.onLift.Wire(() => level.Shoot(player, isPointerDown: false));
            // A cancelled press must not count as a lift, so it stops the aiming instead of
            // calling Shoot. The turret is looked up when the event comes, not while the scene is
            // being built.
            pad.onCancel.Wire(() => level.Of(player).StopAiming());
        }
    }

    private static GroundScript AddGround(GameObject game)
    {
        GameObject ground = game.ChildAt(GroundScript.GroundName, new(0, GroundPlace));
        ground.Layer = game.World.Layers[GroundLayer];
        ground.Transform.LocalScale = new(GroundScale);
        // Shapes, colours and shell types have three entries each. Whoever adds a hill should
        // extend all three lists, so that they keep the same length.
        return ground.Add(new GroundScript
        {
            groundShapes = shapes,
            groundColors = [Palette.Clay, Palette.Rose, Palette.Mint],
            staticGroundPart = new(.62f, .5f, .72f),
            bulletPrefabForEachGround = [BulletTypes.normal, BulletTypes.bouncy, BulletTypes.sizeChange],
            order = GroundOrder,
        });
    }

    private static AncoraAiBordi AddWall(GameObject game, Camera camera, int side)
    {
        const float Thick = 4;
        GameObject wall = game.Child("Wall");
        // The collider lies outwards from the wall's own position: on the left its middle is at
        // -2.3 and its inner face at -.3. With 128 in height, four times the field, it also stops
        // shells that fly far above the screen. They come back with half their speed at most.
        wall.Add(new BoxCollider { Size = new(Thick, field.Y * 4), Offset = new(side * (Thick / 2 + .3f), 0), Bounciness = .5f });
        return wall.Add(new AncoraAiBordi { telecamera = camera, left = side < 0, right = side > 0, onStart = false });
    }

    private static void AddSky(GameObject game)
    {
        Onlooker.Add(game, new(3.4f, 7.9f), ArtilleryArt.Sun, 7, SkyOrder);
        // The nearer, the lower and the stronger.
        foreach ((Picture art, float x, float y, float size, float alpha) in ((Picture, float, float, float, float)[])
        [
            (ArtilleryArt.Dune, 4, -7.8f, 6, .2f), (ArtilleryArt.Dune, -5, -8, 5.4f, .22f),
            (ArtilleryArt.Cactus, -2.6f, 1.6f, 3.4f, .28f), (ArtilleryArt.Cactus, 6.4f, 2.9f, 2.4f, .2f), (ArtilleryArt.Dune, 1, -13.5f, 7, .25f),
        ]) game.ChildAt("Far away", new(x, y)).Add(new SpriteRenderer { Picture = art, Size = size, Color = Color.White.WithAlpha(alpha), Order = SkyOrder + 1 });
    }

    private static Transform AddCloud(GameObject game, int index)
    {
        // The remainders scatter the clouds the same way in each match, with x from -9 to below 11
        // and y from 3.5 to below 14.5. Index 3 gives 14.1 - 9 = 5.1 and 3.5 + 4.9 = 8.4.
        GameObject cloud = game.ChildAt("Cloud", new(index * 4.7f % 20 - 9, 3.5f + index * 5.3f % 11));
        // Later clouds are larger and lie in front of earlier ones. Each has an order of its own,
        // so overlapping clouds do not compete for the same one.
        cloud.Add(new SpriteRenderer { Picture = ArtilleryArt.Cloud, Size = 1.1f + index * .22f, Color = Color.White.WithAlpha(.55f), Order = SkyOrder + 2 + index });
        return cloud.Transform;
    }

    private static (GameObject[] Right, GameObject[] Left, GameObject Calm) AddWind(GameObject game)
    {
        GameObject place = game.ChildAt("Wind", new(0, WindPlace)), calm = place.Child("Calm");
        calm.Add(new SpriteRenderer { Picture = ArtilleryArt.Calm, Size = 1.8f, Order = WindOrder });
        return (AddArrows(1), AddArrows(-1), calm);

        // Makes the four arrows for one direction. They all start at the same point, as nothing
        // here spaces them; the controller is given windArrowDistance and both arrays.
        GameObject[] AddArrows(int way) => [.. Enumerable.Range(0, Arrows).Select(_ =>
        {
            GameObject arrow = place.Child("Arrow");
            // The art points right, so the arrows for the left are mirrored.
            arrow.Add(new SpriteRenderer { Picture = ArtilleryArt.WindArrow, Size = 1.6f, FlipX = way < 0, Order = WindOrder });
            return arrow;
        })];
    }
}

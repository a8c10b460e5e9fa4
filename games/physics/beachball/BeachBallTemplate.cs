/*
 * Builds the whole scene under one game object: camera, pool, ball, cannons, controller, goals,
 * buttons and bot. Build makes the ball and both cannons first, because the controller takes them
 * as required parts, and adds the safeguard, cushion and bot once the controller exists. The ball
 * can come before it since it looks the controller up only on first use. Sponges are not made here
 * but by a function that each cannon receives. Sizes come from BeachBallPool, which the art
 * shares, so pictures and colliders change together.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using static Harrowmint.NPlayers.BallHit.BeachBallPool;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>Fills the pool and tunes how ball and sponges float in it.</summary>
internal static class BeachBallTemplate
{
    private const int GoalsToWin = 5;
    private const float CannonSize = 2.7f, RoundsPerSecond = .5f, RopeThickness = .27f;
    /// <summary>
    /// The cannons get SpongeForce times SpongeMass as their force, so a heavier sponge is pushed
    /// harder in proportion.
    /// </summary>
    private const float BallMass = 3.4f, BallDrag = .5f, SpongeMass = 1, SpongeForce = 17, SpongeSeconds = 2.2f;

    /// <summary>The bot's rays look where its barrel will point when the shot leaves.</summary>
    private const float BotLead = 10, BotRays = .62f, BotMarker = 13;
    /// <summary>
    /// Higher numbers lie on top. A leaping ball gains 30 in BeachBallHandler and reaches 50, which
    /// lifts it over barrels at 32 and drops at 40; keep that gap when changing these.
    /// </summary>
    private const int WaterOrder = -20, ShadowOrder = 2, WaveOrder = 1, SpongeOrder = 10, BallOrder = 20, RingOrder = 30, BarrelOrder = 32, RopeOrder = 15, DropOrder = 40;
    private const string BallLayer = "Ball", SpongeLayer = "Sponge", MarkLayer = "Mark", UnseenLayer = "Unseen";
    /// <summary>
    /// The places of sign and button are given for the side at negative y. Build multiplies
    /// keyPlace by forward, so -1 turns it into (3.6, 8.7) for the other side.
    /// </summary>
    private static readonly Vector2 field = new(11.25f, 20), sign = new(4.2f, -8.75f), keyPlace = new(-3.6f, -8.7f);

    /// <summary>
    /// The base for all splashes. Muzzle and goal take changed copies through with, so this one
    /// stays as it is.
    /// </summary>
    private static readonly Particles drops = new()
    {
        Pictures = [BeachBallArt.Drop],
        Burst = 10,
        Duration = .05f,
        Life = (.25f, .55f),
        Size = (.1f, .28f),
        Speed = (2, 6),
        Drag = 3,
    };

    public static void Build(GameObject game)
    {
        World world = game.World;
        // Any pull along y would favour one goal.
        world.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Lagoon, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Checks, .16f);
        // Size is the world width of 100 art units. With 100 / Unit the drawing comes out in world
        // measure, here about 14.6 by 22.9, which covers the whole field.
        game.Child("Water").Add(new SpriteRenderer { Picture = BeachBallArt.Pool, Size = 100 / BeachBallArt.Unit, Order = WaterOrder });
        game.Child("Ropes").Add(new SpriteRenderer { Picture = BeachBallArt.Ropes, Size = 100 / BeachBallArt.Unit, Order = RopeOrder });
        // The thickness comes off before the mirroring, so both edges move inwards, to 4.93 and
        // -4.93 at the widest, just inside the floats. The edges stop at the goal lines and leave
        // the ends open for the ball.
        foreach (int side in new[] { -1, 1 })
            game.Child("Rope").Add(new EdgeCollider { Points = [.. RightRope.Select(p => new Vector2((p.X - RopeThickness) * side, p.Y))], Bounciness = .7f, Friction = 0 });

        BeachBallHandler ball = AddBall(game);
        Shaker shaker = camera.GameObject.Add(Shaker.OnScreen());
        ParticleEmitter splash = AddDrops(game, drops);
        // The cannon gets a function instead of a sponge, and each call of it makes a new one with
        // the shared splash emitter.
        CannonSettings AddSide(Player player) => AddCannon(game, player, shaker, side => AddSponge(game, side, splash));
        CannonSettings red = AddSide(Player.RED), blue = AddSide(Player.BLUE);
        // Stays hidden until PlayGoalEffect switches it on, and is hidden again when its fade
        // ends.
        GameObject wave = game.Child("Wave", active: false);
        // The outer ring has a radius of 47 in 100, so at full scale it reaches 15.04 units, more
        // than the 14.2 between the goal lines.
        wave.Add(new SpriteRenderer { Picture = BeachBallArt.Wave, Size = field.Y * 1.6f, Order = WaveOrder });
        // After a goal the ball returns after timeToReArmCannon. That must be longer than the
        // ball's timeToScaleDown of .6, or the return would cut off the leap.
        BallHitController level = game.Add(new BallHitController
        {
            scoreToWin = GoalsToWin,
            timeToRestartMatch = .7f,
            timeToReArmCannon = .9f,
            redCannon = red,
            blueCannon = blue,
            beachBallHandler = ball,
            cannonMovementHandler = game.Add(new CannonMovementHandler { spinSpeed = RoundsPerSecond, cannons = [red, blue] }),
            goalScoreEffect = AddDrops(game, drops with { Burst = 40, Life = (.5f, 1.1f), Size = (.2f, .55f), Speed = (4, 13) }),
            wave = wave,
            bulletHitWall = [BeachBallSounds.Rope],
            bulletHitBeachBall = [BeachBallSounds.Ball],
            difficultyInvervalOnline = new(.4f, .8f),
        });
        game.Add(new BallSafeguard { ball = ball });
        AddCushion(ball);
        AddBot(game, level, ball);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            AddGoal(game, side);
            float forward = side.ToForward();
            HalfField half = HalfField.Add(game, side, field);
            // The pad is a child of its half, so the world place is converted to local coordinates
            // first.
            SeatPad pad = half.AddButton(half.Transform.ToLocal(new(keyPlace * forward, 0)).AsVector2());
            pad.TakesAllAgainstBot = true;
            pad.onPress.Wire((side == Giocatore.ROSSO ? red : blue).Shoot);
            ScoreSign.Add(game, side, sign, 1.15f, BeachBallArt.Mattress, 1.9f);
        }
    }

    private static BeachBallHandler AddBall(GameObject game)
    {
        // The body is on Ball, and only Icon turns when hit, so eyes and shadow keep upright.
        // Shadow is outside Look and its sorting group, and so stays low while the ball leaps.
        GameObject ball = game.Child("Ball"), look = ball.Child("Look"), icon = look.Child("Icon");
        ball.Layer = game.World.Layers[BallLayer];
        ball.Child("Shadow").Add(new SpriteRenderer { Picture = BeachBallArt.Shadow, Size = BallRadius * 2.2f, Order = ShadowOrder }).Transform.LocalPosition = new(0, -.3f, 0);
        // Scales an art radius of 46 to BallRadius, so that the picture fits the collider.
        icon.Add(new SpriteRenderer { Picture = BeachBallArt.Ball, Size = BallRadius / .46f, Order = BallOrder });
        return ball.Add(new BeachBallHandler
        {
            ballIcon = icon,
            group = look.Add(new SortingGroup { Order = BallOrder }),
            beachBallRigidbody = ball.Add(new Body2D { Mass = BallMass, Drag = BallDrag, FreezeRotation = true, IsBullet = true, CanSleep = false }),
            beachBallCollider = ball.Add(new CircleCollider { Radius = BallRadius, Bounciness = .75f, Friction = 0 }),
            timeToScaleDown = .6f,
            timeToScaleBack = .35f,
            rotationFriction = 2.5f,
            animationCurve = CurvaAnimazione.Logaritmica(),
            eyes = Eyes.Add(look, Vector2.Zero, BallRadius * .78f, Palette.White, BallOrder + 1),
        });
    }

    private static void AddCushion(BeachBallHandler ball)
    {
        GameObject cushion = ball.GameObject.Child("Cushion");
        cushion.Layer = ball.World.Layers[UnseenLayer];
        // Its radius of 1.81 reaches .56 beyond the ball, so a sponge enters the cushion before it
        // can touch the ball itself.
        cushion.Add(new CircleCollider { Radius = BallRadius * 1.45f, IsTrigger = true });
        // Half of the 30 goes up the pool: 15 on a mass of 3.4 adds about 4.4 units a second.
        cushion.Add(new BallSoftCollider { ballRigidbody = ball.beachBallRigidbody, shootForce = 30 });
    }

    private static CannonSettings AddCannon(GameObject game, Player player, Shaker shaker, Func<Player, GameObject> sponge)
    {
        float forward = player.ToForward();
        GameObject swims = game.Child($"Cannon {player}"), ring = swims.Child("Ring"),
            turning = swims.Child("Turning"), barrel = turning.Child("Barrel"), ready = swims.Child("Ready", active: false);
        swims.Transform.Position2 = new(0, -forward * CannonPlace);
        // At a local angle of 0 both barrels point to the middle, one from y -8.55 and one, turned
        // by 180, from 8.55.
        swims.Transform.LocalAngle = forward > 0 ? 0 : 180;
        ring.Add(new SpriteRenderer { Picture = BeachBallArt.Ring(player), Size = CannonSize, Order = RingOrder });
        ready.Add(new SpriteRenderer { Picture = BeachBallArt.Ready, Size = CannonSize * 1.35f, Order = RingOrder - 1 });
        barrel.Add(new SpriteRenderer { Picture = BeachBallArt.Barrel(player), Size = CannonSize, Order = BarrelOrder });
        GameObject muzzle = turning.Child("Muzzle");
        // A child of the turning part, so the place and direction of a shot follow the barrel.
        // Pointing straight ahead it lies on the goal line: 8.55 - 1.45 = 7.1.
        muzzle.Transform.LocalPosition = new(0, Muzzle, 0);
        return swims.Add(new CannonSettings
        {
            player = player,
            shootSound = [BeachBallSounds.Shot],
            cannonObj = turning.Transform,
            barrel = barrel,
            ring = ring,
            shootForce = SpongeForce * SpongeMass,
            cooldownBetweenShots = 1.2f,
            timeToReArmCannon = .22f,
            shootParticle = muzzle.Add(new ParticleEmitter { Particles = drops with { Spread = 70 }, Order = DropOrder }),
            shakerEffect = shaker,
            bulletPrefab = sponge,
            baseIndicator = ready,
            bulletSpawnPos = muzzle.Transform,
        });
    }

    private static GameObject AddSponge(GameObject game, Player player, ParticleEmitter splash)
    {
        // Comes back inactive, so whoever calls for a sponge has to place it and switch it on.
        GameObject sponge = game.Child("Sponge", active: false);
        sponge.Layer = game.World.Layers[SpongeLayer];
        sponge.Add(new SpriteRenderer { Picture = BeachBallArt.Sponge(player), Size = SpongeRadius / .43f, Order = SpongeOrder });
        sponge.Add(new Body2D { Mass = SpongeMass, IsBullet = true });
        sponge.Add(new CircleCollider { Radius = SpongeRadius, Bounciness = .6f, Friction = .1f });
        sponge.Add(new TrailRenderer { Time = .2f, StartWidth = SpongeRadius * 1.3f, StartColor = Color.White.WithAlpha(.6f), Order = SpongeOrder - 1 });
        sponge.Add(new BulletSettings { bulletLifeTime = SpongeSeconds, bulletColor = player, splashFX = splash });
        return sponge;
    }

    private static void AddGoal(GameObject game, Giocatore side)
    {
        GameObject goal = game.Child($"Goal {side}");
        goal.Layer = game.World.Layers[UnseenLayer];
        // The ball's middle has to pass the line.
        goal.Transform.Position2 = new(0, -side.ToForward() * (GoalLine + BallRadius + 1.5f));
        // The 1.5 above is half of this depth of 3, so change them together. The near edge is then
        // at 8.35, which the ball of radius 1.25 reaches when its middle is at 7.1.
        goal.Add(new BoxCollider { Size = new(GoalHalfWidth * 2 + 2, 3), IsTrigger = true });
        goal.Add(new GoalBehaviour { isRed = side == Giocatore.ROSSO });
    }

    private static void AddBot(GameObject game, BallHitController level, BeachBallHandler ball)
    {
        GameObject barrel = level.blueCannon.cannonObj.GameObject, marker = game.Child("Marker");
        Transform AddRay(string name, float x)
        {
            Transform ray = barrel.Mark(name, new(x, 0, 0));
            // At half a round a second, 10 degrees take about .056 seconds, close to the
            // StraightDelay of .05 in BallHitController. A new turning speed or delay needs a new
            // lead.
            ray.LocalAngle = BotLead;
            return ray;
        }
        // Behind the cannon, where the barrel passes once in each round.
        marker.Layer = game.World.Layers[MarkLayer];
        // Lies 4.45 beyond the blue cannon and outside the field, whose edge is at 10.
        marker.Transform.Position2 = new(0, BotMarker);
        // The mask names the ball, the marker and the lowest layer bit. Goals and cushion are on
        // UnseenLayer, which it does not name, so that these triggers do not stand in for the
        // ball.
        game.Add(new BotSense
        {
            beachBall = ball,
            offsetObjectLeft = AddRay("Left", -BotRays),
            offsetObjectRight = AddRay("Right", BotRays),
            validatorObject = AddRay("Middle", 0),
            nextActionObject = marker.Add(new BoxCollider { Size = new(.5f, .5f), IsTrigger = true }),
            rayMask = game.World.Layers.Mask(BallLayer, MarkLayer) | 1,
            difficultyList = [(.55f, .87f), (.45f, .75f), (.31f, .56f), (.42f, .72f)],
        });
    }

    /// <summary>
    /// Each call makes its own object. The goal effect needs one, because PlayGoalEffect moves it
    /// to the ball and would otherwise carry the sponges' splash along.
    /// </summary>
    private static ParticleEmitter AddDrops(GameObject game, Particles particles) => game.Child("Drops").Add(new ParticleEmitter { Particles = particles, Order = DropOrder });
}

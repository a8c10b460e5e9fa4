/*
 * Builds the playing field and everything that moves on it. Build first sets up world, camera and
 * scenery, then the ball, then the caps, whose eyes follow the ball, and at last the
 * SoccerController, which receives all of these along with goals, bot and slingshot. The slingshot
 * asks the controller whether a pull is allowed and hands the pull to the chosen cap's Throw.
 * PlayerFor makes the thinking part for either side, so the bot and FlickFootballPerson share the
 * same tuning.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Shots;
using static Harrowmint.Mirvenza.FlickFootball.FlickFootballPitch;

namespace Harrowmint.Mirvenza.FlickFootball;

/// <summary>Lays out the rug and tunes how caps and ball slide on it.</summary>
internal static class FlickFootballTemplate
{
    public const int GoalsToWin = 3;

    // Units a second of the hardest flick, times the mass.
    private const float TopSpeed = 44, CapMass = 2.2f, BallMass = 1;
    private const float CapDrag = 1.9f, BallDrag = 1.15f, SpinDrag = 2.5f;
    private const float CapBounce = .8f, BallBounce = .86f, WallBounce = .7f;
    private const float LongestPull = 5.5f, Reach = 1.7f, Sight = 11;

    /// <summary>How far behind its line the middle of the ball is in.</summary>
    private const float GoalLine = .25f;
    /// <summary>
    /// Crayons lie at AimOrder + 1, so above the aim but below ball and caps. Caps take 20 to 24
    /// and their eyes 29; the nets lie over them all.
    /// </summary>
    private const int HighlightOrder = 3, ShadowOrder = 4, TrailOrder = 5, AimOrder = 8, BallOrder = 15, CapOrder = 20, NetOrder = 60;
    private const string CapLayer = "Cap", BallLayer = "Ball", TouchLayer = "Touch";

    /// <summary>Kick-offs, as the side below sees them.</summary>
    private static readonly Vector2[][] formations =
    [
        // Two before two before a keeper.
        [new(0, -11.1f), new(-4.4f, -8), new(4.4f, -8), new(-2.4f, -4), new(2.4f, -4)],
        // A diamond.
        [new(0, -10.9f), new(-5.4f, -7.4f), new(5.4f, -7.4f), new(0, -7), new(0, -3.6f)],
        // Two keepers and three that storm.
        [new(-1.7f, -11.2f), new(1.7f, -11.2f), new(-5.6f, -4.4f), new(5.6f, -4.4f), new(0, -5)],
        // A wedge.
        [new(0, -11), new(-5.2f, -8.4f), new(5.2f, -8.4f), new(-2.7f, -5.8f), new(2.7f, -5.8f)],
        // Wings.
        [new(0, -11), new(-6.4f, -9), new(6.4f, -9), new(-6.4f, -3), new(6.4f, -3)],
        // All in one slanting row.
        [new(1.2f, -11), new(-5.8f, -3.4f), new(-3.4f, -5.2f), new(-1, -7), new(4.6f, -8.2f)],
    ];

    private static readonly Particles dust = new()
    {
        Pictures = [FlickFootballArt.Fluff],
        Burst = 7,
        Duration = .05f,
        Life = (.25f, .5f),
        Size = (.25f, .55f),
        Speed = (3, 7),
        Drag = 5,
        Spin = (-300, 300),
        Angle = (0, 360),
    };

    public static void Build(GameObject game)
    {
        World world = game.World;
        // The rug is seen from above, so nothing may fall; caps and ball slow down through their
        // drag alone.
        world.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, Field, Palette.Clay, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Stripes, .16f);
        // Size is what 100 art units measure in the world, here 100 / 60, which brings the picture
        // back to the scale of the pitch.
        game.Child("Rug").Add(new SpriteRenderer { Picture = FlickFootballArt.Rug, Size = 100 / FlickFootballArt.Unit, Order = -10 });
        game.Child("Pencils").Add(new SpriteRenderer { Picture = FlickFootballArt.Pencils, Size = 100 / FlickFootballArt.Unit, Order = AimOrder + 1 });
        // One closed line runs around the field and both goal pockets, so a ball that goes in is
        // stopped by the back of the goal.
        game.Child("Border").Add(new EdgeCollider { Points = Outline, Loop = true, Bounciness = WallBounce, Friction = .1f });

        SoccerBall ball = AddBall(game);
        // AddTeam is lazy, and spreading it here is what creates the caps, once. Red comes first,
        // so caps[0], the slingshot's first Thing, is a red one.
        SoccerPlayer[] caps = [.. AddTeam(game, Giocatore.ROSSO, ball), .. AddTeam(game, Giocatore.BLU, ball)];
        // Declared before it is filled, because the functions handed to bot and slingshot read
        // this variable. They may only be called once the controller has been added; until then it
        // is null.
        SoccerController level = null!;
        level = game.Add(new SoccerController
        {
            scoreToWin = GoalsToWin,
            delayBetweenGoalAndReset = 1.1f,
            slowSpeedLimit = 4,
            slowSpeedReduction = .9f,
            movePlayerDuration = .45f,
            changePlayerColorDuration = .3f,
            changeColorSpeed = 5,
            delayBetweenLastGoalAndVictoryScreen = 1.1f,
            mainCamera = camera,
            players = caps,
            ball = ball,
            rigidbodies = [.. caps.Select(c => c.myRigidbody2D), ball.myRigidbody2D],
            goalTop = AddGoal(game, Giocatore.BLU),
            goalBottom = AddGoal(game, Giocatore.ROSSO),
            bot = game.Add(PlayerFor(world, ball, caps, Player.BLUE, () => level.difficultySetting)),
            slingshot = game.Child("Slingshot").Add(new Slingshot
            {
                Thing = caps[0].Transform,
                Choice = [],
                View = camera,
                Radius = DiscRadius,
                Reach = Reach,
                LongestPull = LongestPull,
                MayPull = () => level.CanFlick && !level.gameWon,
                Shoot = pull => level.slingshot.Thing.GameObject.Need<SoccerPlayer>().Throw(pull),
                Obstacles = world.Layers.Mask(CapLayer, BallLayer) | 1,
                Sight = Sight,
                SightGrows = true,
                ZoomPerUnit = .012f,
                Layer = world.Layers[TouchLayer],
                Order = AimOrder,
                KeysPlace = HalfHeight / 2,
            }),
            shout = Shout.Add(game, 3.2f, HalfWidth * 1.9f),
            formations = formations,
        });
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) GroundScore.Add(game, side, new(-6.4f, -14.75f), 1.55f);
    }

    /// <summary>Thinks for a side: for the bot, and for whoever tries the game.</summary>
    public static SoccerBot PlayerFor(World world, SoccerBall ball, IReadOnlyList<SoccerPlayer> caps, Player side, Func<Difficulty> difficulty)
    {
        // Lies on the far side as this player sees it, 12.85 units from the middle: where the
        // middle of the ball has to be for a goal.
        float line = side.ToForward() * (HalfHeight + GoalLine);
        // The three targets are the middle of the goal and two points 2.54 to either side, well
        // within the posts at 4.1. The bot gets only the caps of its own side to kick with.
        return new()
        {
            ball = ball,
            goals = [new(-GoalHalfWidth * .62f, line), new(0, line), new(GoalHalfWidth * .62f, line)],
            rayMask = world.Layers.Mask(CapLayer) | 1,
            wall = HalfWidth,
            players = [.. caps.Where(c => c.player == side)],
            wallKickUpCorrection = 1.6f,
            minimumScore = .5f,
            easyAngleRange = 9,
            mediumAngleRange = 3,
            hardAngleRange = .3f,
            onlineAngleRange = 2.5f,
            difficulty = difficulty,
        };
    }

    /// <summary>
    /// Gives each cap its parts but no place on the rug, so all of them start at the same spot
    /// until a formation is applied.
    /// </summary>
    private static IEnumerable<SoccerPlayer> AddTeam(GameObject game, Giocatore side, SoccerBall ball)
    {
        for (int i = 0; i < formations[0].Length; i++)
        {
            // The disc fills .47 of the picture's size, so a radius of 1 needs a picture about
            // 2.13 wide.
            const float size = DiscRadius / FlickFootballArt.Radius;
            // What should not spin goes under Upright: shadow, ring, highlight and eyes. The
            // picture of the cap hangs under Look and turns with the body.
            GameObject cap = game.Child($"Cap {side}"), upright = cap.Child("Upright");
            cap.Layer = game.World.Layers[CapLayer];
            upright.Add(new BloccaRotazione());
            SpriteRenderer Layer(GameObject at, string name, Picture picture, float width, int order) => at.Child(name)
                .Add(new SpriteRenderer { Picture = picture, Size = width, Order = order });
            Layer(upright, "Shadow", FlickFootballArt.Shadow, size, ShadowOrder).Transform.LocalPosition = new(0, -.16f, 0);
            SpriteRenderer circle = Layer(upright, "Power", FlickFootballArt.Ring, DiscRadius * 2.2f, HighlightOrder);
            circle.Enabled = false;
            GameObject look = cap.Child("Look");
            // Adding i gives the caps of a team different orders, so their pictures don't mix
            // where they overlap. The hardest throw is 44 * 2.2 = 96.8; as it contains the mass, a
            // heavier cap keeps its top speed.
            yield return cap.Add(new SoccerPlayer
            {
                player = side.ToPlayer(),
                radius = DiscRadius,
                maxThrowForce = TopSpeed * CapMass,
                maxDragDistance = LongestPull,
                myRigidbody2D = cap.Add(new Body2D { Mass = CapMass, Drag = CapDrag, AngularDrag = SpinDrag, IsBullet = true, CanSleep = false }),
                myCollider2D = cap.Add(new CircleCollider { Radius = DiscRadius, Bounciness = CapBounce, Friction = .15f }),
                group = look.Add(new SortingGroup { Order = CapOrder + i }),
                spriteRenderer = Layer(look, "Cap", FlickFootballArt.Cap(side), size, 0),
                highlight = Layer(upright, "Highlight", FlickFootballArt.Highlight, DiscRadius * 3.3f, HighlightOrder),
                circle = circle,
                eyes = Eyes.Add(upright, new(0, .05f), DiscRadius * .82f, side.ToColor(), CapOrder + 9, turned: side.ToReadingAngle() != 0, target: ball.Transform),
                face = FlickFootballArt.Cap(side),
                awake = FlickFootballArt.Cap(side, isAwake: true),
                underside = FlickFootballArt.Underside,
            });
        }
    }

    private static SoccerBall AddBall(GameObject game)
    {
        // The body itself never turns, as its rotation is frozen. Rolling is shown only by the
        // Sphere child, so shadow and trail stay as they are.
        GameObject ball = game.Child("Ball"), sphere = ball.Child("Sphere");
        ball.Layer = game.World.Layers[BallLayer];
        ball.Child("Shadow").Add(new SpriteRenderer { Picture = FlickFootballArt.Shadow, Size = BallRadius / FlickFootballArt.Radius, Order = ShadowOrder })
            .Transform.LocalPosition = new(0, -.2f, 0);
        sphere.Add(new MeshRenderer { Mesh = Mesh.Sphere(BallRadius), Picture = FlickFootballArt.BallSkin, Contour = .07f, Order = BallOrder,
            LightFrom = Vector3.Normalize(new(0, .6f, -1)) });
        sphere.Add(new Rolling { Ball = ball.Transform, Radius = BallRadius });
        // The fluff emitter hangs on the game and not on the ball, so it isn't carried along by
        // the ball's movement. It is drawn one order below the ball.
        return ball.Add(new SoccerBall
        {
            radius = BallRadius,
            myRigidbody2D = ball.Add(new Body2D { Mass = BallMass, Drag = BallDrag, FreezeRotation = true, IsBullet = true, CanSleep = false }),
            myCollider2D = ball.Add(new CircleCollider { Radius = BallRadius, Bounciness = BallBounce, Friction = .05f }),
            trailRenderer = ball.Add(new TrailRenderer { Time = .28f, StartWidth = BallRadius * 1.7f,
                StartColor = ((Color)Palette.Sun).WithAlpha(.6f), EndColor = ((Color)Palette.Sun).WithAlpha(0), Order = TrailOrder }),
            hitParticle = game.Child("Fluff").Add(new ParticleEmitter { Particles = dust, Order = BallOrder - 1 }),
        });
    }

    private static SoccerGoal AddGoal(GameObject game, Giocatore side)
    {
        // A side's goal lies behind it, against its forward direction: red's at the bottom, with
        // its line at -12.6.
        float end = -side.ToForward(), line = end * HalfHeight;
        GameObject goal = game.Child($"Goal {side}");
        goal.Layer = game.World.Layers[TouchLayer];
        // The trigger starts at 12.6 + .25 + .78 = 13.63. A ball of radius .78 therefore first
        // touches it when its middle is at 12.85, which is GoalLine behind the line. Change the
        // radius or GoalLine and this still holds.
        goal.Transform.Position2 = new(0, end * (HalfHeight + GoalLine + BallRadius + GoalDepth / 2));
        goal.Add(new BoxCollider { Size = new(GoalHalfWidth * 2, GoalDepth), IsTrigger = true });
        SpriteRenderer net = goal.Child("Net").Add(new SpriteRenderer { Picture = FlickFootballArt.Goal(side), Size = 100 / FlickFootballArt.Unit, Order = NetOrder });
        // The net is centred on the pocket itself, 13.85 from the middle, and not on the trigger,
        // which sits about one unit deeper.
        net.Transform.Position2 = new(0, end * (HalfHeight + GoalDepth / 2));
        // A strip in front of the goal, for red from (-5.1, -11.5) to (5.1, -8.4). At the other
        // end near lies above far, so Min and Max below sort the corners for both goals.
        Vector2 near = new(-GoalHalfWidth - 1, line - end * (DiscRadius + .1f)), far = new(GoalHalfWidth + 1, line - end * 4.2f);
        return goal.Add(new SoccerGoal
        {
            isBottom = side == Giocatore.ROSSO,
            edge = line,
            area = new(Vector2.Min(near, far), Vector2.Max(near, far)),
            layerMask = game.World.Layers.Mask(CapLayer, BallLayer) | 1,
        });
    }
}

/*
 * Builds the whole match under one game object and holds the numbers that tune it. Build sets up
 * view and fence, then ball and teams, then the controller that receives them, and last the sticks
 * and scores. Ball and members are each split in two: a body with colliders and shadow outside
 * Play, and a look inside Play, where looks are sorted by depth among themselves. Positions come
 * from TeamFootballPitch, which the painted meadow also uses.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using static Harrowmint.Doravix.Calcio.TeamFootballPitch;

namespace Harrowmint.Doravix.Calcio;

/// <summary>Lays out the meadow and tunes flocks and ball.</summary>
internal static class TeamFootballTemplate
{
    private const int Seconds = 60;
    private const float ChickSize = 3.6f, ChickDrop = 1.25f, Reach = .2f;
    /// <summary>
    /// Legs is force per unit of mass, so a keeper gets 46 * 15 = 690 and speeds up like the rest.
    /// Bump is not multiplied by mass: the same impulse of 4.5 changes a field member's speed by
    /// 4.5 and a keeper's by only .3.
    /// </summary>
    private const float MemberMass = 1, KeeperMass = 15, MemberDrag = 4, Legs = 46, TopSpeed = 13, Bump = 4.5f;
    private const float BallMass = 3, BallDrag = 1, BallTopSpeed = 32, KickForce = 4200, Rebound = 500;
    /// <summary>
    /// Shadows and trail lie below everything in Play, and feathers fly above it.
    /// </summary>
    private const int ShadowOrder = 2, TrailOrder = 3, PlayOrder = 20, FeatherOrder = 60;

    /// <summary>Red's members; blue's stand opposite.</summary>
    private static readonly (GiocatoreCalcio.Ruolo Role, Vector2 Place, float Power)[] lineUp =
    [
        (GiocatoreCalcio.Ruolo.Portiere, new(0, -16.05f), 1),
        (GiocatoreCalcio.Ruolo.Difensore, new(0, -10.5f), .95f),
        (GiocatoreCalcio.Ruolo.Attaccante, new(-4, -5), 1),
        (GiocatoreCalcio.Ruolo.Attaccante, new(4, -5), 1.05f),
    ];

    /// <summary>
    /// Has no colour of its own: Heap sets the emitter's StartColor to the happy team's before each
    /// burst.
    /// </summary>
    private static readonly Particles feathers = new()
    {
        Pictures = [TeamFootballArt.Feather],
        Burst = 9,
        Duration = 0,
        Life = (.7f, 1.4f),
        Size = (.5f, .9f),
        EndSize = .8f,
        Speed = (4, 11),
        Drag = 3.5f,
        Gravity = new(0, -2.5f),
        Angle = (0, 360),
        Spin = (-260, 260),
    };

    public static void Build(GameObject game)
    {
        // The field is seen from above, so nothing may fall towards the lower goal. Feathers sink
        // by the Gravity of their own particles.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, View, Palette.Felt, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Stripes, .1f);
        // The size that 100 art units take in the world, about 2.08, so the picture's 1080 units
        // fill the view's 22.5.
        game.Child("Meadow").Add(new SpriteRenderer { Picture = TeamFootballArt.Meadow, Size = 100 / TeamFootballArt.Unit, Order = -10 });
        AddFence(game);
        GameObject play = game.Child("Play");
        // Looks overlap by their place on the field, not by the order in which they were added.
        // For the egg, EggLook copies the body's Y into the depth in each late frame.
        play.Add(new SortingGroup { Order = PlayOrder, SortsByDepth = true });
        PalloneCalcio ball = AddBall(game, play);
        SquadraCalcio red = AddTeam(game, play, Giocatore.ROSSO), blue = AddTeam(game, play, Giocatore.BLU);
        var level = new ControllerCalcio
        {
            // Only the clock ends it.
            punteggioPerVincere = int.MaxValue,
            differenzaDiPunteggioPerEstremiDifficolta = 3,
            ball = ball,
            squadre = [red, blue],
            tempoMatch = Seconds,
            scrittaSecondi = AddClock(game),
            shout = Shout.Add(game, 4.2f, HalfWidth * 1.8f),
            heap = game.Add(new Heap { Width = ChickSize * .72f, Feathers = game.Child("Feathers").Add(new ParticleEmitter { Particles = feathers, Order = FeatherOrder }) }),
            intervalloDifficoltaEasy = new(.14f, .3f),
            intervalloDifficoltaMedium = new(.3f, .52f),
            intervalloDifficoltaHard = new(.37f, .66f),
            onlineDifficultyRange = new(.31f, .55f),
        };
        // Has to sit on game itself: the ball and the teams are its children and look for the
        // controller among their parents when they first need it.
        game.Add(level);
        foreach (SquadraCalcio team in level.squadre) AddStick(game, team);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) GroundScore.Add(game, side, new(CornerPlace.X, -CornerPlace.Y), 3.2f);
    }

    private static void AddStick(GameObject game, SquadraCalcio team)
    {
        // While the stick is held, its direction goes to all members of the team at once; letting
        // go only ends their running state, and drag slows them down.
        JoystickMobile stick = HalfField.Add(game, team.giocatore, View).AddStick();
        stick.eventoOnKeep.Wire(team.JoystickOnKeep);
        stick.eventoOnPressEnd.Wire(team.JoystickOnRelease);
    }

    private static MatchClock AddClock(GameObject game)
    {
        GameObject clock = game.Child("Clock");
        clock.Transform.Position2 = -CornerPlace;
        // The starting size must differ from MiddleSize. MatchClock takes equal sizes as the sign
        // that it has moved to the middle, and would otherwise tick from the first second.
        var text = new TextRenderer { Style = TextStyle.Bold, Size = 2.2f, Color = Color.White, Order = -4 };
        clock.Add(text);
        return clock.Add(new MatchClock { Text = text, MiddleSize = 13, GoldenSize = 3 });
    }

    private static void AddFence(GameObject game)
    {
        IReadOnlyList<Vector2> right = RightFence();
        // The left fence is the right one with X negated. Both begin and end behind the goal
        // lines, which leaves openings 10 wide between the posts.
        foreach (IReadOnlyList<Vector2> points in new[] { right, [.. right.Select(p => p with { X = -p.X })] })
        {
            GameObject fence = game.Child("Fence");
            fence.Tag = PalloneCalcio.Wall;
            fence.Add(new EdgeCollider { Points = points, Bounciness = .8f, Friction = 0 });
        }
        foreach (int end in new[] { -1, 1 })
        {
            GameObject goal = game.Child("Goal");
            goal.Tag = PalloneCalcio.Goal;
            // The trigger begins one ball radius behind the line, at 18 + 1.1 = 19.1, so the ball
            // touches it when its centre reaches the line at 18.
            goal.Transform.Position2 = new(0, end * (HalfHeight + BallRadius + GoalDepth / 2));
            goal.Add(new BoxCollider { Size = new(GoalHalfWidth * 2, GoalDepth), IsTrigger = true });
            // Closes the goal at 19.9, between the ends of the two fences. It carries no Wall tag,
            // so the ball is pushed back without the sound of a wall hit.
            game.Child("Net").Add(new EdgeCollider { Points = [new(-GoalHalfWidth, end * (HalfHeight + GoalDepth)), new(GoalHalfWidth, end * (HalfHeight + GoalDepth))] });
        }
    }

    private static PalloneCalcio AddBall(GameObject game, GameObject play)
    {
        GameObject ball = game.Child("Ball"), look = play.Child("Egg"), shell = look.Child("Shell"), hatchling = look.Child("Hatchling", active: false);
        // Hangs on the body and not on the look, so it stays below Play and does not turn or punch
        // with the shell.
        ball.Child("Shadow").Add(new SpriteRenderer { Picture = TeamFootballArt.Shadow, Size = 3, Order = ShadowOrder }).Transform.LocalPosition = new(0, -.75f, 0);
        shell.Add(new MeshRenderer { Mesh = Mesh.Sphere(BallRadius), Picture = TeamFootballArt.EggSkin, Contour = .12f, LightFrom = Vector3.Normalize(new(0, .6f, -1)) });
        var trail = new TrailRenderer { Time = .25f, StartWidth = BallRadius * 1.6f,
            StartColor = ((Color)Palette.Sun).WithAlpha(.5f), EndColor = ((Color)Palette.Sun).WithAlpha(0), Order = TrailOrder };
        ball.Add(trail);
        ball.Add(new CircleCollider { Radius = BallRadius, Bounciness = .6f, Friction = 0 });
        ball.Add(new LimitaVelocita { velocitaMassima = BallTopSpeed });
        // The body's own rotation is frozen, and Rolling on the shell shows the turning instead.
        // IsBullet matters because fence and net are thin edges that a ball at up to 32 units a
        // second could otherwise skip between two steps.
        return ball.Add(new PalloneCalcio
        {
            myRigid = ball.Add(new Body2D { Mass = BallMass, Drag = BallDrag, FreezeRotation = true, IsBullet = true, CanSleep = false }),
            potenzaCalcio = KickForce,
            potenzaRimbalzo = Rebound,
            look = look.Add(new EggLook
            {
                body = ball.Transform,
                shell = shell,
                rolling = shell.Add(new Rolling { Ball = ball.Transform, Radius = BallRadius }),
                hatchling = hatchling.Add(new SpriteRenderer { Size = 2.6f }),
                hatchlingArt = TeamFootballArt.Hatchling,
                trail = trail,
            }),
        });
    }

    /// <summary>
    /// Members and strengths are taken from lineUp in the same order, because SquadraCalcio pairs
    /// them by index. A team can have five members at most, since Heap has four places around the
    /// scorer.
    /// </summary>
    private static SquadraCalcio AddTeam(GameObject game, GameObject play, Giocatore side)
    {
        GameObject team = game.Child($"Team {side}");
        return team.Add(new SquadraCalcio
        {
            giocatore = side,
            giocatoriSquadra = [.. lineUp.Select(one => AddMember(team, play, side, one.Role, one.Place * side.ToForward()))],
            modificatoriGiocatori = [.. lineUp.Select(one => one.Power)],
        });
    }

    private static GiocatoreCalcio AddMember(GameObject team, GameObject play, Giocatore side, GiocatoreCalcio.Ruolo role, Vector2 place)
    {
        bool keeps = role == GiocatoreCalcio.Ruolo.Portiere;
        float mass = keeps ? KeeperMass : MemberMass;
        GameObject member = team.Child(role.ToString()), touch = member.Child("Touch"), look = play.Child($"{role} {side}");
        member.Transform.Position2 = place;
        if (side == Giocatore.ROSSO) member.Add<TagRosso>();
        else member.Add<TagBlu>();
        Body2D body = member.Add(new Body2D { Mass = mass, Drag = MemberDrag, FreezeRotation = true, CanSleep = false });
        member.Add(new CircleCollider { Radius = MemberRadius, Friction = 0, Bounciness = .2f });
        member.Child("Shadow").Add(new SpriteRenderer { Picture = TeamFootballArt.Shadow, Size = 3, Order = ShadowOrder }).Transform.LocalPosition = new(0, -1.05f, 0);
        // The tag sits on the child with the trigger, not on the member. Both the ball and other
        // members test it there, and the ball then finds the member among the parents.
        touch.Tag = GiocatoreCalcio.Tag;
        // Reaches .2 beyond the solid circle, 1.15 against .95, so a ball is kicked at 2.25
        // between centres, before the two collide at 2.05.
        touch.Add(new CircleCollider { Radius = MemberRadius + Reach, IsTrigger = true });

        look.Add<SortingGroup>();
        GameObject feet = look.Child("Feet");
        feet.Transform.LocalPosition = new(0, -ChickDrop, 0);
        (Picture sideways, Picture behind) = (TeamFootballArt.Side(side, keeps), TeamFootballArt.Back(side, keeps));
        var chick = new ChickLook
        {
            body = member.Transform,
            figure = Figure.Add(feet, mood => TeamFootballArt.Front(side, mood, keeps), ChickSize, stands: true, poses: [sideways, behind]),
            side = sideways,
            back = behind,
        };
        look.Add(chick);
        // A keeper's area is 8 wide but only .1 high around its starting place, for red y from
        // -16.1 to -16, so it can do little but slide sideways. The others get null and are not
        // held by an area.
        return member.Add(new GiocatoreCalcio
        {
            giocatore = side,
            ruolo = role,
            myRigid = body,
            look = chick,
            velocitaCorsa = Legs * mass,
            velocitaMassima = TopSpeed,
            potenzaSpallata = Bump,
            areaPortiere = keeps ? new Box(-4, 4, place.Y - .05f, place.Y + .05f) : null,
        });
    }
}

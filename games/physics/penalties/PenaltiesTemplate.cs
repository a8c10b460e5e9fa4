/*
 * Puts a penalty shoot-out together: Build sets up view, stadium, goal, ball, keeper, boot,
 * buttons, swipe area, scores and onlookers, and hands the moving parts to one ControllerRigori.
 * Button presses go to that controller's Kick and Save, swipes to its OnSwipe. Ball and keeper are
 * built first because the controller's initializer takes them; the swipes come after it because
 * they need the finished controller. Red and blue share one keeper body and one set of buttons,
 * and what changes colour gets its picture for the side in question.
 */
using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.Rigori.PenaltiesPitch;

namespace Harrowmint.Doravix.Rigori;

/// <summary>Builds the stadium and tunes kick and dive: a keeper who looks has just enough time.</summary>
internal static class PenaltiesTemplate
{
    private const int GoalsToWin = 4;
    /// <summary>
    /// The ball flies for .62 seconds and a dive takes .24, which leaves the keeper .38 seconds to
    /// see the shot and still arrive with it. Changing either number moves that margin.
    /// </summary>
    private const float FlightSeconds = .62f, DiveSeconds = .24f, KeeperRadius = 1.9f, ButtonSize = 2.3f, ButtonPlace = -11.3f, KeeperButtons = 3.4f, FanSize = 3;
    private const int StadiumOrder = -20, GoalOrder = -10, KeeperOrder = 10, ShadowOrder = 5, TrailOrder = 12, BallOrder = 20, BootOrder = 25, ButtonOrder = 30;
    private const string PlayLayer = "Play", SwipeLayer = "Swipe", ButtonLayer = "Button";

    public static void Build(GameObject game)
    {
        World world = game.World;
        world.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, Field, Palette.Night, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Rays, .2f);
        // Size is what 100 art units measure in the world, so 100 / Unit shows the picture at the
        // scale it was drawn for. The goal below follows the same rule.
        game.Child("Stadium").Add(new SpriteRenderer { Picture = PenaltiesArt.Stadium, Size = 100 / PenaltiesArt.Unit, Order = StadiumOrder });
        GameObject goal = game.Child("Goal");
        // The picture is placed by its middle, hence the mean of goal line and bar.
        goal.Transform.Position2 = new(0, (GoalLine + Bar) / 2);
        goal.Add(new SpriteRenderer { Picture = PenaltiesArt.Goal, Size = 100 / PenaltiesArt.Unit, Order = GoalOrder });

        (GameObject ball, PallaCalcio script) = AddBall(game);
        Portiere keeper = AddKeeper(game);
        Transform Shot(string name, float x) => game.Mark(name, new(x, ShotHeight, 0));
        Transform Place(string name, float x) => game.Mark(name, new(x, KeeperHeight, 0));
        // The button lambdas below are made while the controller's own initializer still runs.
        // They capture the variable, not its value, and read it when a button is pressed; by then
        // it is assigned.
        ControllerRigori level = null!;
        level = game.Add(new ControllerRigori
        {
            punteggioPerVincere = GoalsToWin,
            telecamera = camera,
            palla = ball,
            scriptPalla = script,
            posizionePallaIniziale = game.Mark("Spot", new(0, Spot, 0)),
            traiettoriaTiroSinistra = Shot("Left", -Side),
            traiettoriaTiroSinistraFuori = Shot("Wide left", -Wide),
            traiettoriaTiroCentro = Shot("Middle", 0),
            traiettoriaTiroDestra = Shot("Right", Side),
            traiettoriaTiroDestraFuori = Shot("Wide right", Wide),
            curvaIngrandimentoPalla = Curve.Through((0, 0), (.4f, .22f), (1, -.38f)),
            velocitaTiro = FlightSeconds,
            curvaAnimazionePalla = CurvaAnimazione.Lineare(),
            MyAudioSource = game.Add(new AudioSource { Sound = Sounds.CrowdLoop, Loop = true, Volume = 0, PlaysAtOnce = true }),
            goal = goal,
            boot = AddBoot(game),
            shout = Shout.Add(game, 3.2f, Field.X * .9f),
            buttons = AddButtons(game, side => level.Kick(side), side => level.Save(side)),
            portiere = keeper,
            posizionePortiereCentro = Place("Keeper", 0),
            posizionePortiereDestra = Place("Keeper right", Side),
            posizionePortiereSinistra = Place("Keeper left", -Side),
            velocitaTuffo = DiveSeconds,
            curvaAnimazioneTuffo = CurvaAnimazione.Lineare(),
            intervalloDifficoltaEasy = new(.36f, .56f),
            intervalloDifficoltaMedium = new(.48f, .72f),
            intervalloDifficoltaHard = new(.56f, .82f),
            onlineDifficultyRange = new(.52f, .76f),
        });
        // Unlike those lambdas, this method group needs the controller at once, so the call has to
        // stay below the assignment.
        AddSwipes(game, level.OnSwipe);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            Transform score = GroundScore.Add(game, side, Vector2.Zero, 4).Transform;
            // The view turns to whoever shoots, and all that is written with it.
            (score.Position2, score.LocalAngle) = (new(-6.2f * side.ToForward(), -2.7f), 0);
            // Red's two fans stand left of the middle, at -2.3 and -6.3, and blue's right of it.
            // One order below the goal puts them behind it, yet in front of the stadium.
            foreach (float x in new[] { 2.3f, 6.3f }) Onlooker.Add(game, new(-x * side.ToForward(), Bar + 1.25f),
                mood => PenaltiesArt.Fan(side, mood), FanSize, GoalOrder - 1, side);
        }
    }

    private static (GameObject, PallaCalcio) AddBall(GameObject game)
    {
        // The shadow is a sibling of the ball, not its child: turning or scaling the ball leaves
        // it alone, and PallaCalcio gets its transform to move it.
        GameObject ball = game.Child("Ball"), shadow = game.Child("Ball's shadow");
        ball.Layer = game.World.Layers[PlayLayer];
        ball.Transform.Position2 = new(0, Spot);
        ball.Add(new Body2D { Kind = BodyKind.Kinematic });
        // Ball and keeper are both kinematic, moved by code and not by forces, so both colliders
        // ask for kinematic meetings to be reported. The radius is a tenth smaller than the
        // ball's: a shot that barely grazes the keeper goes by.
        ball.Add(new CircleCollider { Radius = BallRadius * .9f, ReportsKinematic = true });
        ball.Add(new SpriteRenderer { Picture = PenaltiesArt.Ball, Size = BallRadius / .46f, Order = BallOrder });
        shadow.Add(new SpriteRenderer { Picture = PenaltiesArt.Shadow, Size = BallRadius * 2.3f, Order = ShadowOrder });
        return (ball, ball.Add(new PallaCalcio
        {
            offsetOmbra = BallRadius * .85f,
            airShadowOffset = 6,
            curvaAnimazioneRimbalzo = CurvaAnimazione.Logaritmica(),
            trailRenderer = ball.Add(new TrailRenderer { Time = .25f, StartWidth = BallRadius * 1.7f,
                StartColor = ((Color)Palette.Sun).WithAlpha(.65f), EndColor = ((Color)Palette.Sun).WithAlpha(0), Order = TrailOrder, IsEmitting = false }),
            ombra = shadow.Transform,
            eyes = Eyes.Add(ball, Vector2.Zero, BallRadius * .85f, Palette.White, BallOrder + 1),
        }));
    }

    private static Portiere AddKeeper(GameObject game)
    {
        GameObject keeper = game.Child("Keeper");
        keeper.Layer = game.World.Layers[PlayLayer];
        keeper.Transform.Position2 = new(0, KeeperHeight);
        keeper.Add(new Body2D { Kind = BodyKind.Kinematic });
        keeper.Add(new CircleCollider { Radius = KeeperRadius, ReportsKinematic = true });
        Figure AddFigure(Giocatore side)
        {
            // Each side's octopus hangs under an object of its own, so that one can be switched
            // off while body and collider stay on the keeper. Blue starts active because
            // Portiere.giocatore starts as BLU; Dress returns early when the side is unchanged,
            // and would leave a wrong first figure standing.
            GameObject place = keeper.Child($"{side}", active: side == Giocatore.BLU);
            return Figure.Add(place, mood => PenaltiesArt.Octopus(side, mood), KeeperSize, KeeperOrder, Mood.Cheeky,
                moods: [Mood.Cheeky, Mood.Joy, Mood.Sad, Mood.Sleepy], poses: [PenaltiesArt.Reaching(side)]);
        }
        return keeper.Add(new Portiere { red = AddFigure(Giocatore.ROSSO), blue = AddFigure(Giocatore.BLU), reaching = PenaltiesArt.Reaching });
    }

    private static Boot AddBoot(GameObject game)
    {
        // It swings from the ankle.
        GameObject boot = game.Child("Boot"), look = boot.Child("Look");
        boot.Transform.Position2 = new(-3.5f, Spot + 1.4f);
        // The look hangs 2.1 below its parent and .4 beside it, so turning the parent carries the
        // picture along an arc instead of spinning it in place.
        look.Transform.LocalPosition = new(.4f, -2.1f, 0);
        return boot.Add(new Boot { sprite = look.Add(new SpriteRenderer { Picture = PenaltiesArt.Boot(Giocatore.ROSSO), Size = 5.2f, Order = BootOrder }),
            picture = PenaltiesArt.Boot });
    }

    private static void AddSwipes(GameObject game, Action<Tocco> onSwipe)
    {
        GameObject area = game.Child("Swipes");
        area.Layer = game.World.Layers[SwipeLayer];
        // Twice the field in both directions, so that a swipe may also run over the margins around
        // the view.
        area.Add(new BoxCollider { Size = Field * 2, IsTrigger = true });
        // A mouse takes its time, and a thumb waits on the screen for the right moment.
        Touchable touchable = area.Add(new Touchable
        {
            // Whoever slips off a button has pressed it, and no more.
            layerMask = 1 << area.Layer | 1 << game.World.Layers[ButtonLayer],
            everyFingerCounts = true,
            sogliaTempoSwipe = float.PositiveInfinity,
            sogliaVelocitaSwipe = 0,
        });
        // With an endless time limit and a speed threshold of 0, neither a slow nor a hesitant
        // swipe is turned down before it gets here.
        touchable.eventiTocco.onSwipe.Wire(onSwipe);
    }

    private static PenaltyButtons AddButtons(GameObject game, Action<int> shoot, Action<int> dive)
    {
        List<PenaltyButtons.KickButton> keys = [];
        // The outer two sit .5 lower than the middle one, at -11.8 against -11.3, which makes a
        // shallow arc. The loop variable is new in each round, so each lambda keeps its own side.
        foreach (int side in new[] { -1, 0, 1 }) keys.Add(AddButton(game, new(side * 3.1f, ButtonPlace - (side == 0 ? 0 : .5f)), side, forShooter: true, () => shoot(side)));
        foreach (int side in new[] { -1, 1 }) keys.Add(AddButton(game, new(side * 6.6f, KeeperButtons), side, forShooter: false, () => dive(side)));
        return game.Add(new PenaltyButtons { keys = keys });
    }

    private static PenaltyButtons.KickButton AddButton(GameObject game, Vector2 place, int side, bool forShooter, Action act)
    {
        // Buttons start inactive; PenaltyButtons.Show brings them in for the side whose turn it
        // is.
        GameObject button = game.Child("Button", active: false);
        button.Layer = game.World.Layers[ButtonLayer];
        button.Transform.Position2 = place;
        // Positive angles turn to the left, so the left kick button leans 38 degrees to the left
        // and the middle one stays upright. The keeper's buttons lie flat at 90 degrees, pointing
        // along the dive.
        button.Transform.LocalAngle = forShooter ? side * -38 : side * -90;
        SpriteRenderer look = button.Add(new SpriteRenderer { Picture = PenaltiesArt.Button, Size = ButtonSize, Order = ButtonOrder });
        // The touch radius is 1.265 against 1.15 for half the picture, a little grace around the
        // rim.
        button.Add(new CircleCollider { Radius = ButtonSize * .55f, IsTrigger = true });
        button.Add(Transitions.Snap());
        button.Add(new Touchable { layerMask = 1 << button.Layer, everyFingerCounts = true }).eventiTocco.onPress.Wire(_ => act());
        // Keys go by the screen, which is turned for blue's shots if both face each other.
        SeatControl Keys(Giocatore own)
        {
            // The view follows the shooter. A keeper's button is used while the other side shoots,
            // so there the opponent's reading angle decides: red's dive keys are reversed if
            // blue's view is turned.
            bool isTurned = (forShooter ? own : own.Inverso()).ToReadingAngle() != 0;
            // The middle button would get a zero vector from its side, which is no direction, so
            // it takes up instead.
            Vector2 way = side == 0 ? Vector2.UnitY : new(side, 0);
            return button.Add(new SeatControl { Seat = own.ToSeat(), Way = isTurned ? -way : way, Radius = ButtonSize / 2 });
        }
        // Both seats get a control on the same button, and PenaltyButtons.Show enables the one
        // that matches the side now using it.
        return new(button, look, forShooter, Keys(Giocatore.ROSSO), Keys(Giocatore.BLU));
    }
}

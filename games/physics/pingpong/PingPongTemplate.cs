/*
 * Builds the whole match under one game object: the hall with its camera and pictures, then the
 * colliders, paddles, ball, controller and touch areas. These need one another, so the order
 * matters: the paddles come first, the controller and the ball take them, and the ball is then
 * handed back to both. Play is measured in world space with y up, while pictures and touch areas
 * take over the hall's rotation to lie flat.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using static Harrowmint.NPlayers.PingPong.PingPongTable;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>Sets up the table and tunes how the ball flies.</summary>
internal static class PingPongTemplate
{
    public const int Points = 6;
    private const float EyeHeight = 50, PaddleSize = 5.4f, BotReach = 7.5f;

    /// <summary>A bounce carries the ball over the end of the table and down to the floor.</summary>
    private const float BounceLength = 18, Floor = -4;
    private const float GuestSize = 3.3f;
    /// <summary>
    /// GuestOrder is only a middle value: the onlookers spread from -2 to 6 around it, and the eyes
    /// of a paddle take PaddleOrder + 1. Keep those gaps free.
    /// </summary>
    private const int MatOrder = -10, GuestOrder = 2, ShadowOrder = 20, NetOrder = 30, TrailOrder = 40, PaddleOrder = 60;
    private const string TouchLayer = "Touch", PlayLayer = "Play";

    public static void Build(GameObject game)
    {
        World world = game.World;
        int play = world.Layers[PlayLayer];
        // Everything drawn lies flat: x to the right, y away from red, -z up.
        GameObject hall = game.Child("Hall");
        hall.Transform.Rotation = Rotations.Look(-Vector3.UnitY, Vector3.UnitZ);
        Camera camera = GameCamera.Add(hall, new(ViewWidth, ViewLength), Palette.Mint, SeatStyle.Ground);
        // In the hall -z is up, so this puts the eye 50 units above the table.
        camera.Transform.LocalPosition = new(0, 0, -EyeHeight);
        GameGround.Add(camera, Pattern.Rays, .16f);
        hall.Child("Mat").Add(new SpriteRenderer { Picture = PingPongArt.Mat, Size = 100 / PingPongArt.Unit, Order = MatOrder });
        hall.Child("Table").Add(new SpriteRenderer { Picture = PingPongArt.Table, Size = 100 / PingPongArt.Unit });
        hall.Child("Net").Add(new SpriteRenderer { Picture = PingPongArt.Net, Size = 100 / PingPongArt.Unit, Order = NetOrder });
        // The box is 1 thick and centred at -.5, so its upper face lies at height 0, from which
        // PingPongTable measures.
        AddPart(game, "Top", TipoCollisore.Tavolo, play, new(HalfWidth * 2, 1, HalfLength * 2)).Transform.Position = new(0, -.5f, 0);

        // Made bare at first, since onlookers and paddles watch its transform; AddBall fills it
        // once both paddles exist.
        GameObject ball = game.Child("Ball");
        for (int i = 0; i < 6; i++)
        {
            (int guest, int side) = (i, i < 3 ? 1 : -1);
            // Three sit on each side. The order falls as y rises, so whoever sits lower overlaps
            // the one above: on the right y 3.3, 6.2, 9.1 get 2, 0, -2, on the left -3.3, -6.2,
            // -9.1 get 2, 4, 6. The lambda takes guest, a copy for each pass, because i itself
            // moves on.
            Onlooker head = Onlooker.Add(hall, new(side * (9.3f + i % 2 * .4f), side * (6.2f + (i % 3 - 1) * 2.9f)),
                _ => PingPongArt.Guest(guest), GuestSize, GuestOrder - 2 * (i % 3) * side);
            head.Watch(ball.Transform, new(0, GuestSize * .06f), GuestSize * .34f, PingPongArt.Fur(guest));
        }
        Racchetta red = AddPaddle(game, hall, Giocatore.ROSSO, play, ball.Transform), blue = AddPaddle(game, hall, Giocatore.BLU, play, ball.Transform);
        // The two marks bound the bot's way in Racchetta.Chase, which clamps before and after
        // adding its error: a ball at x 9 with an error of -1 gives 7.5 - 1 = 6.5.
        var level = new ControllerPingPong
        {
            scoreToWin = Points,
            racchettaRossa = red,
            racchettaBlu = blue,
            vincoloSX = game.Mark("Left", new(-BotReach, 0, 0)),
            vincoloDX = game.Mark("Right", new(BotReach, 0, 0)),
            playerControlsOpponent = AddTouch(game, hall, Giocatore.BLU, blue),
            mercy = 2,
            difficultyInvervalEasy = new(.02f, .43f),
            difficultyInvervalMedium = new(.175f, .38f),
            difficultyInvervalHard = new(.23f, .45f),
            difficultyInvervalOnline = new(.2f, .42f),
        };
        AddTouch(game, hall, Giocatore.ROSSO, red);
        red.pallina = blue.pallina = AddBall(game, hall, ball, red, blue, play);
        // Racchetta looks for its controller among its parents, so it has to sit on game, which
        // holds both paddles.
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) GroundScore.Add(hall, side, new(9.1f, -3.2f), 4.4f);
    }

    private static Pallina AddBall(GameObject game, GameObject hall, GameObject ball, Racchetta red, Racchetta blue, int layer)
    {
        Color yellow = Palette.Sun;
        ball.Transform.Rotation = hall.Transform.Rotation;
        // The shadow is a child of game and not of the ball, whose transform therefore does not
        // carry it along; OmbraPallina gets the ball as its target instead.
        GameObject look = ball.Child("Look"), body = look.Child("Body"), shadow = game.Child("Shadow");
        var skin = look.Add(new PingPongBallLook
        {
            palla = ball.Transform,
            corpo = body.Transform,
            sprite = body.Add(new SpriteRenderer { Picture = PingPongArt.Ball, Size = BallSize / .46f }),
            eyes = Eyes.Add(look, Vector2.Zero, BallSize * .8f, Palette.Sun, 0, Mood.Shocked),
        });
        (shadow.Transform.Position, shadow.Transform.Rotation) = (new(.25f, 0, -.25f), hall.Transform.Rotation);
        shadow.Add(new SpriteRenderer { Picture = PingPongArt.Shadow, Size = BallSize / .42f, Order = ShadowOrder });
        shadow.Add(new OmbraPallina { target = ball.Transform, modificatoreAltezza = .6f });
        // The mask holds just the play layer, on which AddPart puts table and paddles; the touch
        // halves have a layer of their own.
        return ball.Add(new Pallina
        {
            look = skin,
            tempoAnimazioneIniziale = .7f,
            racchettaSud = red,
            racchettaNord = blue,
            layerMaskCollisori = 1 << layer,
            curvaAnimazione = CurvaAnimazione.Lineare(),
            coefficienteRimbalzo = BounceLength,
            coordinataPavimento = Floor,
            puntoCentraleCampoNord = game.Mark("Blue's half", new(0, LandingHeight, LandingPlace)),
            puntoCentraleCampoSud = game.Mark("Red's half", new(0, LandingHeight, -LandingPlace)),
            posizioneServizioNord = game.Mark("Blue serves", new(0, ServeHeight, ServePlace)),
            posizioneServizioSud = game.Mark("Red serves", new(0, ServeHeight, -ServePlace)),
            trailRenderer = ball.Add(
                new TrailRenderer { Time = .22f, StartWidth = BallSize * 1.6f, StartColor = yellow.WithAlpha(.7f), EndColor = yellow.WithAlpha(0), Order = TrailOrder }),
        });
    }

    private static Racchetta AddPaddle(GameObject game, GameObject hall, Giocatore side, int layer, Transform ball)
    {
        // The sign of the side's own z: red faces +z, so its end is -1 and its paddle starts at z
        // -15.
        float end = -side.ToForward();
        // As high as any ball that can be reached.
        GameObject paddle = AddPart(game, $"Paddle {side}",
            side == Giocatore.BLU ? TipoCollisore.RacchettaNord : TipoCollisore.RacchettaSud, layer, new(PaddleWidth, 7, PaddleDepth));
        paddle.Transform.Position = new(0, PaddleHeight, end * PaddlePlace);
        // The collider stays unturned on the paddle while Flat lies down with the hall. The shadow
        // hangs from Flat, beside Look, so what PaddleLook does to Look leaves it alone.
        GameObject flat = paddle.Child("Flat"), look = flat.Child("Look");
        flat.Transform.Rotation = hall.Transform.Rotation;
        flat.Child("Shadow").Add(new SpriteRenderer { Picture = PingPongArt.PaddleShadow, Size = PaddleSize, Order = ShadowOrder }).Transform.LocalPosition = new(.3f, -.7f, 0);
        look.Add(new SpriteRenderer { Picture = PingPongArt.Paddle(side), Size = PaddleSize, Order = PaddleOrder });
        // The .2 serves only until CPUCaso first draws a new value from the interval.
        var racket = paddle.Add(new Racchetta { giocatore = side.ToPlayer(), intervalloVelocitaCPU = new(.08f, .3f), velocitaCPU = .2f });
        paddle.Add(new PaddleLook
        {
            paddle = racket,
            look = look.Transform,
            eyes = Eyes.Add(look, new(0, -end * PaddleSize * .16f), PaddleSize * .27f, side.ToColor(), PaddleOrder + 1,
                side == Giocatore.ROSSO ? Mood.Cheeky : Mood.Angry, side.ToReadingAngle() != 0, ball),
        });
        return racket;
    }

    private static GameObject AddPart(GameObject game, string name, TipoCollisore kind, int layer, Vector3 size)
    {
        GameObject part = game.Child(name);
        part.Layer = layer;
        part.Add(new BoxCollider3D { Size = size, IsSolid = false });
        part.Add(new Collisore { tipoCollisore = kind });
        return part;
    }

    /// <summary>A person may touch anywhere in the own half to lead the paddle.</summary>
    private static GameObject AddTouch(GameObject game, GameObject hall, Giocatore side, Racchetta paddle)
    {
        const float Deep = Furthest - Nearest;
        float end = -side.ToForward();
        GameObject half = game.Child($"Half {side}");
        half.Layer = game.World.Layers[TouchLayer];
        (half.Transform.Position, half.Transform.Rotation) = (new(0, PaddleHeight, end * ViewLength / 2), hall.Transform.Rotation);
        // Turned with the hall, the box is a sheet .02 thick at paddle height. It reaches from the
        // net to 40 units out and is twice as wide as the view.
        half.Add(new BoxCollider3D { Size = new(ViewWidth * 2, ViewLength, .02f), IsSolid = false });
        var touchable = half.Add(new Touchable { layerMask = 1 << half.Layer, everyFingerCounts = true });
        touchable.eventiTocco.onKeep.Wire(paddle.OnKeep);
        touchable.eventiTocco.onPressEnd.Wire(paddle.OnRelease);
        // The offset moves the area's middle from 20 to 12.5 units off the net, halfway between
        // Nearest and Furthest. Its width leaves out one paddle's width, so at either edge the
        // whole paddle is still in view.
        half.Add(new SeatControl
        {
            Seat = side.ToSeat(),
            Kind = ControlKind.Pointer,
            AlwaysPresses = true,
            Leads = paddle.Transform,
            Quickness = 2,
            Offset = new(0, end * (Nearest + Deep / 2 - ViewLength / 2)),
            Area = new(ViewWidth - PaddleWidth, Deep),
        });
        return half;
    }
}

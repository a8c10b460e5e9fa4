/*
 * Builds the scene of a match in one pass through Build. Ball, floor, walls, areas and pots hang
 * directly below the game in world axes, while camera, shadow, baskets and keys hang below a court
 * object turned so that its x and y lie on the ground. The parts are made before the
 * ControllerBasket because its initialiser needs them, and the drag events are wired once it
 * exists. The Hand layer joins two of them: the areas lie on it, and the ball's Draggable looks
 * for its bit. Most sizes derive from BasketballCourt, so a changed measure moves walls, areas and
 * mouths together.
 */
using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.Basket.BasketballCourt;

namespace Harrowmint.Doravix.Basket;

/// <summary>Lays out the court and tunes how the ball is carried, flies and bounces.</summary>
internal static class BasketballTemplate
{
    /// <summary>
    /// Both the score that wins and the row of balls in the tutorial's last picture read this.
    /// </summary>
    public const int Baskets = 5;

    // The ball falls twice as fast while it is high up, so that throws are short and it still rolls softly.
    private const float Gravity = 13, ExtraGravity = 13, UpwardKick = 14;
    private const float TopSpeed = 34, FloorBounce = .62f, WallBounce = .6f, BoardBounce = .24f, RimBounce = .45f;
    private const float GrabRadius = 2.3f, WallHeight = 60, Wall = 4;

    /// <summary>How close to the middle line a hand may come.</summary>
    private const float HandLine = 1.4f;
    private const float BotPlace = 7.5f, EyeHeight = 50;
    /// <summary>
    /// PotOrder must stay between BasketballBall's LowOrder 10 and HighOrder 60, with room for net
    /// and eyes at 41 and 42: that is how a low ball goes behind a mouth and a high one in front.
    /// </summary>
    private const int CourtOrder = -20, ShadowOrder = 2, TrailOrder = 4, AuraOrder = 8, PotOrder = 40;

    public static void Build(GameObject game)
    {
        World world = game.World;
        world.Physics3D.Gravity = new(0, -Gravity, 0);
        // Everything drawn lies on the ground: x to the right, y away from red, -z up.
        GameObject court = game.Child("Court");
        court.Transform.Rotation = Rotations.Look(-Vector3.UnitY, Vector3.UnitZ);
        Camera camera = GameCamera.Add(court, new(ViewWidth, ViewLength), Palette.Clay, SeatStyle.Ground);
        camera.Transform.LocalPosition = new(0, 0, -EyeHeight);
        GameGround.Add(camera, Pattern.Dots, .12f);
        court.Child("Ground").Add(new SpriteRenderer { Picture = BasketballArt.Court, Size = 100 / BasketballArt.Unit, Order = CourtOrder });
        AddWalls(game);

        int handLayer = world.Layers["Hand"];
        // Both areas and the ball must get the same layer, or the drag finds no plane to carry the
        // ball on.
        GameObject redArea = AddArea(game, Giocatore.ROSSO, handLayer), blueArea = AddArea(game, Giocatore.BLU, handLayer);
        BasketballBall ball = AddBall(game, court, camera, handLayer);
        GameObject shadow = court.Child("Shadow");
        shadow.Add(new SpriteRenderer { Picture = BasketballArt.Shadow, Size = BallRadius / .42f, Order = ShadowOrder });

        Canestro red = AddBasket(game, court, Giocatore.ROSSO, ball.Transform), blue = AddBasket(game, court, Giocatore.BLU, ball.Transform);
        GameObject hand = game.Child("Bot");
        // Placed before the component is added, because CPU_Basket remembers its position in
        // Created and carries each ball back to about there.
        hand.Transform.Position = new(0, HandHeight, BotPlace);
        var computer = hand.Add(new CPU_Basket { canestroRosso = red.Transform });
        BasketballKeys redKeys = AddKeys(court, Giocatore.ROSSO, ball.Transform), blueKeys = AddKeys(court, Giocatore.BLU, ball.Transform);
        var level = new ControllerBasket
        {
            punteggioPerVincere = Baskets,
            controlliGiocatoreCPU = blueKeys.GameObject,
            potenzaLancioAlto = UpwardKick,
            altezzaMassimaPalla = 30,
            // Never shorter than its throw takes to the middle line: it would catch its own ball.
            velocitaConCuiPrendeLaPallaCPUEasy = new(.7f, 1.2f),
            velocitaConCuiPrendeLaPallaCPUMedium = new(.6f, 1),
            velocitaConCuiPrendeLaPallaCPUHard = new(.42f, .65f),
            intervalloDifficoltaEasy = new(.5f, .85f),
            intervalloDifficoltaMedium = new(.45f, .8f),
            intervalloDifficoltaHard = new(.65f, .98f),
            onlineDifficultyRange = new(.4f, .8f),
            computer = computer,
            triggerRosso = redArea,
            triggerBlu = blueArea,
            palla = ball,
            ombraPalla = shadow.Transform,
            centro = court.Transform,
            baskets = [red, blue],
            shaker = camera.GameObject.Add(Shaker.OnScreen()),
        };
        // It sits on the root because ball, baskets, keys and bot look for it among their parents.
        // They do so at first use, not when they are built, so it can come after them.
        game.Add(level);
        Draggable draggable = level.draggablePalla;
        // The three events share the controller's state: the first sets possession and starts to
        // follow the hand, the second turns the hand's movement into a throw, and the third
        // forgets the hand even if nothing was thrown.
        draggable.eventoOnBeginDrag.Wire(level.PallaPresa);
        draggable.eventoOnEndDrag.Wire(level.LanciaPalla);
        draggable.eventoOnPressEnd.Wire(level.BallLetGo);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) GroundScore.Add(court, side, new(6.2f, -3.1f), 4.6f);
    }

    private static BasketballBall AddBall(GameObject game, GameObject court, Camera camera, int handLayer)
    {
        // Each effect has its own transform, so none overwrites another: Look grows with the
        // height, Squash is punched by a bounce, Skin spins. The aura hangs beside Squash and so
        // only grows.
        GameObject ball = game.Child("Ball"), look = ball.Child("Look"), squash = look.Child("Squash"), skin = squash.Child("Skin"), aura = look.Child("Aura");
        int ballLayer = game.World.Layers["Ball"];
        ball.Layer = ballLayer;
        (ball.Transform.Position, ball.Transform.Rotation) = (new(0, BallRadius, 0), court.Transform.Rotation);
        // The sprites must stay flat on the ground, so the body may not turn. The rolling that one
        // sees is ControllerBasket turning the skin.
        ball.Add(new Body3D { Drag = .12f, FreezeRotation = true, CanSleep = false });
        ball.Add(new SphereCollider3D { Radius = BallRadius, Friction = 0 });
        // Larger than the solid ball by .8 and not solid, so it widens what a finger can hit
        // without changing a bounce.
        ball.Add(new SphereCollider3D { Radius = GrabRadius, IsSolid = false });
        ball.Add(new LimitaVelocita { velocitaMassima = TopSpeed, escludiY = true });
        // ControllerBasket switches this on only while the ball is free and above 1.6. The pull is
        // then 13 + 13 = 26, and 13 otherwise.
        ball.Add(new ApplicaForzaCostante { forzaDaAggiungere = new(0, -ExtraGravity, 0) });
        ball.Add(new Touchable { layerMask = 1 << ballLayer, everyFingerCounts = true });
        // The limit of 1 is only a start: ControllerBasket.Cross writes it in each frame, and 0
        // there means that nobody can take the ball.
        ball.Add(new Draggable
        {
            modalita = Draggable.Modalita.TriggerCollider,
            layerMaskCollider = 1 << handLayer,
            telecamera = camera,
            vincoliMassimiSuOggetto = 1,
            centerOfMass = true,
            ignoraKinematic = true,
            potenza = 375,
            forzaMassimaPerVincolo = 1500,
            opzioniRigidbodyPreso = new(17, 0),
        });
        ball.Add(new TrailRenderer { Time = .32f, Order = TrailOrder });
        return ball.Add(new BasketballBall
        {
            look = look.Transform,
            corpo = squash,
            skin = skin.Add(new SpriteRenderer { Picture = BasketballArt.Ball, Size = BallRadius / .46f }),
            aura = aura.Add(new SpriteRenderer { Picture = BasketballArt.Aura, Size = BallRadius * 2.15f, Order = AuraOrder }),
            eyes = Eyes.Add(squash, new(0, BallRadius * .22f), BallRadius * .8f, Palette.Orange, 0, Mood.Cheeky),
        });
    }

    private static void AddWalls(GameObject game)
    {
        GameObject floor = game.Child("Floor");
        floor.Tag = BasketballBall.Ground;
        floor.Transform.Position = new(0, -Wall / 2, 0);
        // The middle lies half a thickness below 0, so the top is exactly at height 0, from which
        // ball and shadow are measured.
        floor.Add(new BoxCollider3D { Size = new(ViewLength, Wall, ViewLength * 2), Bounciness = FloorBounce, Friction = 0 });
        foreach (int side in new[] { -1, 1 })
        {
            // The middle is moved out by half a thickness, so the inner face stands at HalfWidth:
            // 9.2 + 2 = 11.2.
            Add(side * (HalfWidth + Wall / 2), 0, Wall, ViewLength, WallBounce);
            // Behind a mouth the wall swallows most of the speed: who throws too far may still score.
            float end = side * (HalfLength + Wall / 2), rest = HalfWidth - MouthRadius;
            // Three boxes close each end without a gap: this one spans -2.4 to 2.4, and the
            // corners, 6.8 wide with middles at 5.8 on either side, reach from 2.4 to 9.2.
            Add(0, end, MouthRadius * 2, Wall, BoardBounce);
            foreach (int corner in new[] { -1, 1 }) Add(corner * (MouthRadius + rest / 2), end, rest, Wall, WallBounce);
        }

        void Add(float x, float z, float width, float length, float bounce)
        {
            GameObject wall = game.Child("Wall");
            // Walls run from -4 to 56, down to the underside of the floor, so no slit is left
            // where they meet.
            wall.Transform.Position = new(x, WallHeight / 2 - Wall, z);
            wall.Add(new BoxCollider3D { Size = new(width, WallHeight, length), Bounciness = bounce, Friction = 0 });
        }
    }

    /// <summary>Where a side's hand can carry the ball.</summary>
    private static GameObject AddArea(GameObject game, Giocatore side, int layer)
    {
        // The area holds the ball's middle, so it ends a radius before the walls. It is 15.6 - 1.5
        // - 1.4 = 12.7 deep and reaches from 1.4 to 14.1 off the middle line.
        const float Deep = HalfLength - BallRadius - HandLine;
        GameObject area = game.Child($"Area {side}");
        area.Layer = layer;
        area.Transform.Position = new(0, HandHeight, -side.ToForward() * (HandLine + Deep / 2));
        area.Add(new BoxCollider3D { Size = new((HalfWidth - BallRadius) * 2, .02f, Deep), IsSolid = false });
        return area;
    }

    private static Canestro AddBasket(GameObject game, GameObject court, Giocatore side, Transform ball)
    {
        // The lip is a ring of spheres. With 22 their middles are about .68 apart, less than their
        // width of .8, so they overlap; fewer than 19 would leave gaps.
        const int Beads = 22;
        GameObject basket = court.Child($"Basket {side}"), mesh = basket.Child("Look"), net = mesh.Child("Net");
        basket.Transform.LocalPosition = new(0, -side.ToForward() * MouthPlace, -MouthHeight);
        for (int i = 0; i < Beads; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * i / Beads);
            basket.Add(new SphereCollider3D { Radius = Lip, Offset = new(cos * MouthRadius, sin * MouthRadius, 0), Bounciness = RimBounce, Friction = 0 });
        }
        // Nothing rolls under it.
        GameObject pot = game.Child($"Pot {side}");
        // A ball that stands on the pot has its middle at 1.6 + 1.5 = 3.1, just below the mouth's
        // 3.2 and within the heights at which Canestro swallows. A pot higher by .6 would hold it
        // too high to score.
        const float PotHeight = MouthHeight - 1.6f;
        pot.Transform.Position = new(0, PotHeight / 2, -side.ToForward() * MouthPlace);
        // The pot hangs below the game, not the basket, so a ball that hits its side finds no
        // Canestro and bounces as from a wall instead of ringing the lip.
        pot.Add(new CylinderCollider3D { Radius = MouthRadius + Lip / 2, Height = PotHeight, Bounciness = WallBounce, Friction = 0 });

        float size = BasketballArt.MouthSize;
        // Only the picture turns. Beads and head keep the court's axes, which is why the eyes'
        // offset below takes its sign from the side.
        mesh.Transform.LocalAngle = side == Giocatore.ROSSO ? 180 : 0;
        mesh.Add(new SpriteRenderer { Picture = BasketballArt.Pot(side), Size = size, Order = PotOrder });
        net.Add(new SpriteRenderer { Picture = BasketballArt.Net, Size = size, Order = PotOrder + 1 });
        GameObject head = basket.Child("Head");
        return basket.Add(new Canestro
        {
            giocatore = side,
            mesh = mesh.Transform,
            rete = net.Transform,
            entrataPalla = basket.Transform,
            eyes = Eyes.Add(head, new(0, -side.ToForward() * size * .4f), size * .3f, side.ToColor(), PotOrder + 2, Mood.Happy, side.ToReadingAngle() != 0, ball),
        });
    }

    private static BasketballKeys AddKeys(GameObject court, Giocatore side, Transform ball)
    {
        GameObject keys = court.Child($"Keys {side}");
        return keys.Add(new BasketballKeys
        {
            giocatore = side,
            pointer = keys.Add(new SeatControl { Seat = side.ToSeat(), Kind = ControlKind.Pointer, Leads = ball }),
        });
    }
}

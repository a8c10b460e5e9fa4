/*
 * Builds the duel's scene. Build sets physics, camera and background, then the walls, the star,
 * the bot and the ninjas, and hands the star, the bot and both rows of canes to a
 * ControllerShuriken. Signs and keys come last, as the keys lead the star. The Add methods make
 * one kind of object each, and the constants above them are shared, so a change to CanePlace moves
 * the canes, the ninjas and the area of the keys together.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shuriken;

/// <summary>Plants the two rows and tunes the star.</summary>
internal static class ShurikenTemplate
{
    /// <summary>
    /// Canes in a row and also the score that wins, so changing it alters both.
    /// </summary>
    private const int Canes = 13;
    /// <summary>
    /// A row spans 12 * .83 = 9.96, so its outer canes stand at x -4.98 and 4.98. With half a
    /// cane's width of .31 they end at 5.29, just inside the walls at 5.45.
    /// </summary>
    private const float CaneGap = .83f, CanePlace = 8, HalfWidth = 5.45f, FarEnd = 14;
    private const float StarSize = 2, StarRadius = .72f, Blade = .42f, GrabRadius = 1.35f, StarMass = 4, StarDrag = .25f, TopSpeed = 32;
    private const float NinjaSize = 3, NinjaRise = .45f, SignSize = 1.7f, ScoreSize = .85f;
    /// <summary>
    /// Layers from back to front. The walls use CaneOrder - 1, a cut-off top CaneOrder + 1 and the
    /// star's trail StarOrder - 1, so keep gaps between these values.
    /// </summary>
    private const int GardenOrder = -10, NinjaOrder = 5, CaneOrder = 10, ShadowOrder = 28, StarOrder = 30, EffectOrder = 40;
    private static readonly Vector2 field = new(11.25f, 20), signPlace = new(4.4f, -5.7f);

    /// <summary>
    /// One setting shared by the emitters of both rows.
    /// </summary>
    private static readonly Particles leaves = new()
    {
        Pictures = [ShurikenArt.Leaf],
        Burst = 6,
        Duration = 0,
        Life = (.6f, 1.2f),
        Size = (.2f, .45f),
        EndSize = 1,
        Speed = (1.5f, 5),
        Drag = 3,
        Gravity = new(0, -5),
        Angle = (0, 360),
        Spin = (-300, 300),
    };

    public static void Build(GameObject game)
    {
        // Nothing pulls the star to either side; the leaves fall by the gravity in their own
        // settings.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Mint, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Waves, .14f);
        // Size is the world length of 100 art units, so 100 / Unit shows a picture at its true
        // scale: the garden's 1300 become about 13.5, wider than the field's 11.25.
        game.Child("Garden").Add(new SpriteRenderer { Picture = ShurikenArt.Garden, Size = 100 / ShurikenArt.Unit, Order = GardenOrder });
        foreach (int side in new[] { -1, 1 })
        {
            GameObject wall = game.ChildAt("Wall", new(side * HalfWidth, 0));
            // The edge runs from y -14 to 14, beyond the field's ends at -10 and 10, so a star
            // that leaves past a row still meets the wall.
            wall.Add(new EdgeCollider { Points = [new(0, -FarEnd), new(0, FarEnd)], Bounciness = .85f, Friction = 0 });
            // The picture is .42 wide and its middle lies .18 further out, which puts its inner
            // face at about 5.42, close to the edge that the star bounces off.
            wall.Child("Look").Add(new SpriteRenderer { Picture = ShurikenArt.Wall, Size = 100 / ShurikenArt.Unit, Order = CaneOrder - 1 })
                .Transform.LocalPosition = new(side * .18f, 0, 0);
        }
        Shuriken star = AddStar(game);
        var cpu = game.Add(new ShurikenCPU { tempoLoopCpuFacile = 2.4f, tempoLoopCpuDifficile = .2f });
        HiddenNinja red = AddNinja(game, Giocatore.ROSSO), blue = AddNinja(game, Giocatore.BLU);
        // The medium and hard ranges overlap from .54 to .75, so a hard bot may at times play no
        // better than a medium one.
        var level = new ControllerShuriken
        {
            telecamera = camera.GameObject.Need<GameCamera>(),
            shuriken = star,
            scriptCPU = cpu,
            listaCanneRosse = AddCanes(game, Giocatore.ROSSO),
            listaCanneBlu = AddCanes(game, Giocatore.BLU),
            punteggioPerVincere = Canes,
            intervalloDifficoltaEasy = new(0, .4f),
            intervalloDifficoltaMedium = new(.4f, .75f),
            intervalloDifficoltaHard = new(.54f, .85f),
            onlineDifficultyRange = new(.45f, .8f),
        };
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            ScoreSign.Add(game, side, signPlace, ScoreSize, ShurikenArt.Sign, SignSize);
            // A side played by the bot gets no keys.
            if (!side.IsBots()) AddKeys(game, side, star);
        }
    }

    /// <summary>Keys take the star wherever it is in their half, lead it about, and let it fly.</summary>
    private static void AddKeys(GameObject game, Giocatore side, Shuriken star)
    {
        const float Deep = CanePlace - 1.5f;
        // The area is 9.9 by 6.1 around a centre 3.25 from the middle line. It reaches from .2 to
        // 6.3 into the side's own half and ends before its canes, whose near ends are at 8 - 1.45
        // = 6.55.
        game.ChildAt($"Keys {side}", new(0, -side.ToForward() * Deep / 2)).Add(new SeatControl
        {
            Seat = side.ToSeat(),
            Kind = ControlKind.Pointer,
            Leads = star.Transform,
            Quickness = 2.2f,
            Area = new(HalfWidth * 2 - 1, Deep - .4f),
        });
    }

    private static Shuriken AddStar(GameObject game)
    {
        GameObject star = game.Child("Star"), look = star.Child("Look"), shadow = star.Child("Shadow");
        // A fast star could pass a thin wall between two steps; IsBullet makes physics check the
        // way between them. The body does not rotate, so any spin has to be given to the Look
        // child.
        Body2D body = star.Add(new Body2D { Mass = StarMass, Drag = StarDrag, FreezeRotation = true, IsBullet = true, CanSleep = false });
        star.Add(new CircleCollider { Radius = StarRadius, Friction = 0, Bounciness = .85f });
        // A trigger stops nothing, so this wider circle leaves the star bouncing at its solid
        // radius of .72.
        star.Add(new CircleCollider { Radius = GrabRadius, IsTrigger = true });
        star.Add(new LimitaVelocita { velocitaMassima = TopSpeed });
        Touchable touchable = star.Add(new Touchable { everyFingerCounts = true });
        Shuriken shuriken = star.Add(new Shuriken
        {
            myRigid = body,
            scriptTouchable = touchable,
            scriptDraggable = star.Add(new Draggable
            {
                vincoliMassimiSuOggetto = 1,
                centerOfMass = true,
                potenza = 1500,
                forzaMassimaPerVincolo = 5000,
                opzioniRigidbodyPreso = new(17, 0),
                modificatorePotenzaThrow = 1.5f,
            }),
            sprite = look.Transform,
            spriteNormale = look.Add(new SpriteRenderer { Picture = ShurikenArt.Star, Size = StarSize, Order = StarOrder }),
            spriteFast = look.Child("Fast").Add(new SpriteRenderer { Picture = ShurikenArt.Blur, Size = StarSize, Order = StarOrder }),
            ombra = shadow.Transform,
            ombraNormale = shadow.Add(new SpriteRenderer { Picture = ShurikenArt.StarShadow, Size = StarSize, Order = ShadowOrder }),
            ombraFast = shadow.Child("Fast").Add(new SpriteRenderer { Picture = ShurikenArt.BlurShadow, Size = StarSize, Order = ShadowOrder }),
            trail = star.Add(new TrailRenderer { Time = .22f, StartWidth = StarSize * .8f,
                StartColor = Color.White.WithAlpha(.75f), EndColor = Color.Clear, Order = StarOrder - 1 }),
            scriptSuono = star.Add(new SuonoInBaseAVelocita { suono = Sounds.WindLoop, deltaPosizioneMassimo = .5f }),
            larghezza = field.X,
            lama = Blade,
            respawnPlace = 3.8f,
            farEnd = 9.6f,
            secondsAfterCut = .12f,
        });
        // Wired only now because the handlers are methods of the Shuriken just made.
        shuriken.scriptDraggable.eventoOnBeginDrag.Wire(shuriken.OnBeginDrag);
        touchable.eventiTocco.onKeep.Wire(shuriken.OnKeep);
        return shuriken;
    }

    private static CannaBamboo[] AddCanes(GameObject game, Giocatore side) => [.. Enumerable.Range(0, Canes).Select(i =>
    {
        // X is (i - 6) * .83, so the list runs from -4.98 over 0 to 4.98. The bot picks the last
        // uncut cane and so depends on this order. Top and Flash start inactive, and a standing
        // cane shows only its whole picture.
        GameObject cane = game.ChildAt($"Cane {side}", new((i - (Canes - 1) / 2f) * CaneGap, -side.ToForward() * CanePlace)),
            top = cane.Child("Top", active: false), flash = cane.Child("Flash", active: false);
        top.Add(new SpriteRenderer { Picture = ShurikenArt.Cane(side, CanePart.Upper), Size = 100 / ShurikenArt.Unit, Order = CaneOrder + 1 });
        flash.Transform.LocalAngle = -26;
        flash.Add(new SpriteRenderer { Picture = ShurikenArt.Flash, Size = 100 / ShurikenArt.Unit, Order = EffectOrder });
        // Here halfLength is 2.9 * .35 = 1.015, less than the drawn half of 1.45.
        return cane.Add(new CannaBamboo
        {
            giocatore = side,
            halfLength = ShurikenArt.CaneHeight * .35f,
            sotto = cane.Add(new SpriteRenderer { Picture = ShurikenArt.Cane(side, CanePart.Whole), Size = 100 / ShurikenArt.Unit, Order = CaneOrder }),
            sopra = top,
            flash = flash,
            particella = cane.Add(new ParticleEmitter { Particles = leaves, Order = EffectOrder }),
        });
    })];

    private static HiddenNinja AddNinja(GameObject game, Giocatore side)
    {
        // The rise goes towards positive y on both sides, so the ninjas stand at y -7.55 and 8.45,
        // not mirrored.
        GameObject ninja = game.ChildAt($"Ninja {side}", new(0, NinjaRise - side.ToForward() * CanePlace));
        Figure figure = Figure.Add(ninja, mood => ShurikenArt.Ninja(side, mood), NinjaSize, NinjaOrder,
            Mood.Angry, moods: [Mood.Angry, Mood.Shocked, Mood.Sleepy], poses: [ShurikenArt.Exposed(side)]);
        return ninja.Add(new HiddenNinja { giocatore = side, figure = figure });
    }
}

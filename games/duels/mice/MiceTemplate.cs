/*
 * Builds the whole mice duel in code: Build sets up camera, walls, two mice, eight paws and the
 * cheese, and passes mice, paws and cheese to a ControllerTopolini that goes onto the game object
 * last. AddMouse runs once per side and multiplies places by the side's forward sign, so one
 * layout serves both players. AddPaw does the same with way for paws from the left and the right.
 * Paws and cheese start inactive. The Danger layer links the two: the arms lie on it, and each
 * mouse gets its mask to look for them.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Topolini;

/// <summary>Lays out the kitchen floor and tunes mice, cheese and cat.</summary>
internal static class MiceTemplate
{
    private const int CheeseToWin = 12;
    private const float MouseSize = 2.9f, MouseRadius = .7f, Start = 6, CheeseSize = 2.2f, CheeseRadius = .85f;
    /// <summary>
    /// Holder positions are written for a paw from the left and multiplied by way. The arm's tip
    /// lies 1.125 ahead of the holder, so it is at -3.275 for Nearest, at 2.725 for Farthest and at
    /// -7.875 for Outside, which is beyond the side wall at -5.625.
    /// </summary>
    private const float PawSize = 1.12f, PawHeight = 1.1f, ArmLength = 9, ArmWidth = 1.5f, Nearest = -4.4f, Farthest = 1.6f, Outside = -9;
    private const float SaucerSize = 2.9f, BabySize = 1.45f, Door = 9.2f, PointsSize = 1.4f;
    private const string Danger = "Paws";
    /// <summary>
    /// The paws are missing here because ZampaGatto.Started gives them 93 to 107, depending on
    /// their row, which keeps them above mice and cheese.
    /// </summary>
    private const int KitchenOrder = -20, ShadowOrder = 2, CheeseOrder = 8, MouseOrder = 10;
    private static readonly Vector2 field = new(11.25f, 20), points = new(-4, -8.2f), keyPlace = new(0, -8.6f);
    /// <summary>
    /// The rows alternate between the sides: 7.4 left, 5.5 right, 3.1 left and so on. Each right
    /// row is a left row with its sign changed, so the floor turned by 180 degrees has the same
    /// rows and neither player is better off. Keep this when moving a row.
    /// </summary>
    private static readonly float[] pawsLeft = [7.4f, 3.1f, -1.2f, -5.5f], pawsRight = [5.5f, 1.2f, -3.1f, -7.4f];
    private static readonly Color shadow = ((Color)Palette.Ink).WithAlpha(.26f);

    public static void Build(GameObject game)
    {
        // The floor is seen from above, so nothing may drift towards one player.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Rose, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Checks, .2f);
        game.Child("Kitchen").Add(new SpriteRenderer { Picture = MiceArt.Kitchen, Size = field.X / 10.8f, Order = KitchenOrder });
        Vector2 wall = field / 2;
        // The corners lie at 5.625 and 10 from the middle, and Loop joins the last to the first,
        // so the fourth side needs no fifth point.
        game.Child("Walls").Add(new EdgeCollider { Points = [-wall, new(wall.X, -wall.Y), wall, new(-wall.X, wall.Y)], Loop = true });
        GameObject paws = game.Child("Paws", active: false);
        Topolino red = AddMouse(game, Giocatore.ROSSO), blue = AddMouse(game, Giocatore.BLU);
        // In zampe the four left paws come first, from top to bottom, and then the four right
        // ones.
        var level = new ControllerTopolini
        {
            punteggioPerVincere = CheeseToWin,
            intervalloTimerZampe = new(3.2f, 5.6f),
            tempoMatchPerDifficoltaMassima = 40,
            sogliaFormaggio = 1.3f,
            containerZampe = paws,
            areaFormaggio = new(-4.4f, 4.4f, -6.3f, 6.3f),
            topoRosso = red,
            topoBlu = blue,
            zampe = [.. pawsLeft.Select(y => AddPaw(paws, y, 1)), .. pawsRight.Select(y => AddPaw(paws, y, -1))],
            formaggio = AddCheese(game),
            intervalloDifficoltaEasy = new(.42f, .58f),
            intervalloDifficoltaMedium = new(.56f, .72f),
            intervalloDifficoltaHard = new(.82f, .94f),
            onlineDifficultyRange = new(.5f, .68f),
        };
        // A mouse looks for its ControllerTopolini in its parents on first use, so the level has
        // to be on game before anything makes a mouse ask for it.
        game.Add(level);
    }

    private static Topolino AddMouse(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        HalfField half = HalfField.Add(game, side, field);
        SeatPad pad = half.AddButton(half.Transform.ToLocal(new(keyPlace * forward, 0)).AsVector2());
        pad.TakesAllAgainstBot = true;
        foreach (int i in new[] { -1, 1 }) Onlooker.Add(game, new(i * .62f, -forward * Door), mood => MiceArt.Baby(side, mood), BabySize, KitchenOrder + 1, side);
        ScoreSign.Add(game, side, points, PointsSize, MiceArt.Saucer, SaucerSize);

        // Only Turning rotates. Collider and body sit on the outer object with its rotation
        // frozen, so a collision cannot twist the direction in which the mouse will run, and a
        // circle has no need to turn.
        GameObject thing = game.Child($"Mouse {side}"), turning = thing.Child("Turning");
        // With forward 1 the mouse starts at y -6 looking up, with -1 at y 6 turned by 180
        // degrees, so both face the middle.
        thing.Transform.Position2 = new(0, -forward * Start);
        turning.Transform.LocalAngle = forward > 0 ? 0 : 180;
        thing.Add(new CircleCollider { Radius = MouseRadius, Friction = 0 });
        // The running sound loops from the start at volume 0, because Topolino only fades its
        // volume and does not start it. The bot's interval shrinks with its strength: at 0.5 it
        // decides every 0.39 seconds.
        Topolino mouse = thing.Add(new Topolino
        {
            giocatore = side,
            velocitaGirata = 190,
            volumeSuonoCorsa = .75f,
            velocitaMovimento = 5.6f,
            raggioCollisione = .5f,
            sogliaAngoloDotProduct = .01f,
            layerPericolo = game.World.Layers.Mask(Danger),
            intervalloFrequenzaCPU = new(.75f, .03f),
            suonoWindUp = thing.Add(new AudioSource { Sound = MiceSounds.Patter, Loop = true, Volume = 0, PlaysAtOnce = true }),
            myRigid = thing.Add(new Body2D { Drag = 9, FreezeRotation = true, CanSleep = false }),
            myTrans = turning.Transform,
            figure = Figure.Add(turning, mood => MiceArt.Look(side, mood), MouseSize, MouseOrder, poses: [.. Poses(side)]),
            gocceSudore = turning.Add(new ParticleEmitter { Particles = Sweat, Order = MouseOrder + 2 }),
        });
        pad.onPress.Wire(mouse.OnPress);
        pad.onPressEnd.Wire(mouse.OnRelease);
        return mouse;
    }

    /// <summary>
    /// Two single poses and two moods times two legs make six pictures. They match what Topolino
    /// strikes: Flat when hit, Munch when eating, and Run with the mood that its Frame sets, Happy
    /// or Shocked.
    /// </summary>
    private static IEnumerable<Picture> Poses(Giocatore side) =>
    [
        MiceArt.Flat(side), MiceArt.Munch(side),
        .. from mood in new[] { Mood.Happy, Mood.Shocked } from isLeft in new[] { false, true } select MiceArt.Run(side, mood, isLeft),
    ];

    /// <summary>
    /// Both mice share this one instance, so a change at run time would show on both. The endless
    /// duration leaves it to Topolino to stop the drops when the mouse stands.
    /// </summary>
    private static Particles Sweat { get; } = new()
    {
        Pictures = [MiceArt.Drop],
        Rate = 9,
        Duration = float.PositiveInfinity,
        Life = (.25f, .45f),
        Size = (.2f, .36f),
        Speed = (1.5f, 3.5f),
        Direction = -90,
        Spread = 150,
        Box = new(.8f, .3f),
    };

    /// <summary>
    /// Collider and FormaggioTopolini must sit on the same object, since the mouse looks for the
    /// component on whatever its trigger touches. With radii of 0.7 and 0.85 it eats when the
    /// centres are 1.55 apart.
    /// </summary>
    private static FormaggioTopolini AddCheese(GameObject game)
    {
        GameObject cheese = game.Child("Cheese", active: false), shade = cheese.Child("Shadow"), look = cheese.Child("Look");
        shade.Transform.LocalPosition = new(0, -.16f, 0);
        shade.Add(new SpriteRenderer { Picture = MiceArt.Cheese, Size = CheeseSize, Order = ShadowOrder, Color = shadow });
        look.Add(new SpriteRenderer { Picture = MiceArt.Cheese, Size = CheeseSize, Order = CheeseOrder });
        cheese.Add(Transitions.Snap());
        return cheese.Add(new FormaggioTopolini
        {
            myCollider = cheese.Add(new CircleCollider { Radius = CheeseRadius, IsTrigger = true }),
            mesh = look.Transform,
            ombra = shade.Transform,
        });
    }

    /// <param name="way">1 reaches to the right, -1 to the left.</param>
    private static ZampaGatto AddPaw(GameObject paws, float height, float way)
    {
        // Holder slides sideways and carries everything else. Only the inner Paw is lifted and
        // scaled, so the shadow stays on the floor.
        GameObject thing = paws.Child("Paw"), holder = thing.Child("Holder"), paw = holder.Child("Paw"), shade = holder.Child("Shadow");
        thing.Transform.LocalPosition = new(0, height, 0);
        // The three arms have the same shape and differ in their effect: solid blocks, hurt stuns,
        // threat warns. Topolino tells the two triggers apart by ZampaDanno alone, so without the
        // mark hurt would count as a shadow.
        GameObject solid = AddArm(holder, way, false), hurt = AddArm(holder, way, true), threat = AddArm(holder, way, true);
        hurt.Add<ZampaDanno>();
        return thing.Add(new ZampaGatto
        {
            scalaAlto = 1.22f,
            scalaBasso = 1,
            velocitaZampaGiu = .12f,
            curvaZampaGiu = CurvaAnimazione.Esponenziale(),
            velocitaZampaSu = .25f,
            curvaZampaSu = CurvaAnimazione.Smooth(),
            velocitaEntrata = .45f,
            curvaEntrata = CurvaAnimazione.Logaritmica(),
            velocitaUscita = .35f,
            curvaUscita = CurvaAnimazione.Esponenziale(),
            colliderZampaFisico = solid.Need<Collider2D>(),
            colliderDanno = hurt,
            shadowCollider = threat,
            zampaRenderer = AddLook(paw, way, Color.White, 0),
            ombra = AddLook(shade, way, shadow, ShadowOrder),
            zampa = paw.Transform,
            posizioneZampaGiu = Vector3.Zero,
            posizioneZampaSu = new(0, PawHeight, 0),
            posizioneFuori = Outside * way,
            posizioneLato = Nearest * way,
            posizioneCentrale = Farthest * way,
            bloccoX = holder,
        });
    }

    /// <summary>
    /// FlipX mirrors the picture for paws from the right, so the pivot is mirrored too and the
    /// paw's middle stays on the holder. The order of 0 for the paw itself is replaced in
    /// ZampaGatto.Started.
    /// </summary>
    private static SpriteRenderer AddLook(GameObject thing, float way, Color color, int order) =>
        thing.Add(new SpriteRenderer
        {
            Picture = MiceArt.Paw(0, false),
            Size = PawSize,
            Pivot = new(way > 0 ? MiceArt.PawMiddle : 1 - MiceArt.PawMiddle, .5f),
            FlipX = way < 0,
            Color = color,
            Order = order,
        });

    /// <summary>The whole arm, with the paw's middle on the holder.</summary>
    private static GameObject AddArm(GameObject holder, float way, bool isTrigger)
    {
        GameObject arm = holder.Child("Arm");
        arm.Layer = holder.World.Layers[Danger];
        // The offset is 4.5 - 1.125 = 3.375 backwards, so an arm from the left covers -7.875 to
        // 1.125 around its holder. Even at Farthest its rear end is at -6.275, outside the wall,
        // and no mouse can slip behind it.
        arm.Add(new CapsuleCollider { Size = new(ArmLength, ArmWidth), Offset = new(-way * (ArmLength / 2 - ArmWidth * .75f), 0), IsTrigger = isTrigger });
        return arm;
    }
}

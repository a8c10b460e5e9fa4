/*
 * Builds the scene of a two-sided reflex duel in which pieces turn up in the middle and each side
 * swings one saber with one key. Build makes the camera, the ground and the block, then fills a
 * DuellController with what AddSaber and AddEffects return and with a list of builders for the
 * pieces. Those builders are lambdas, so BuildFruit, BuildBlocker and BuildDisguise run only once
 * they are handed an object. Both sides share one set of places and poses, which AddSaber turns
 * round for blue, and the Order constants keep the layers apart.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>Lays out the straw mats, the block and the two sabers, and tunes the duel.</summary>
internal static class SabersTemplate
{
    private const int FruitsToWin = 15;
    /// <summary>
    /// ItemRadius is less than half of ItemSize, 1.65 against 2.05, so a blade has to come .4
    /// inside the edge of a piece's picture before it touches the collider. Fruit, blockers and
    /// disguises share both numbers, so size does not tell them apart.
    /// </summary>
    private const float ItemSize = 4.1f, ItemRadius = 1.65f, BlockSize = .98f, SaberSize = 8.6f, GripPlace = 3, ScoreSize = 1.5f;
    /// <summary>
    /// Higher numbers lie on top. The gaps are used as well: juice goes to ItemOrder - 2, fruit
    /// halves to ItemOrder + 1 and eyes to ItemOrder + 2, that is 8, 11 and 12, and these have to
    /// stay between ShadowOrder at 5 and TrailOrder at 18.
    /// </summary>
    private const int BlockOrder = -8, SheetOrder = -6, ShadowOrder = 5, ItemOrder = 10, TrailOrder = 18, SaberOrder = 20, EffectOrder = 40;
    private static readonly Vector2 field = new(11.25f, 20), sheet = new(3.9f, -5.1f), keyPlace = new(4.1f, -8.9f), dizzyPlace = new(-.9f, -7.4f);

    // As red sees it: the blade lies along the edge, goes up through the middle, or stops at what it meets there.
    private static readonly SaberPose rest = new(new(-4.4f, -8.1f), -82), through = new(new(-3.7f, -2.4f), 14), stopped = new(new(-4.2f, -5.7f), -49);

    /// <summary>Turns a piece into its own shadow.</summary>
    private static readonly Color shade = new(.05f, .02f, .12f, .3f);

    /// <summary>
    /// Serves the juice of any fruit. It carries no colour of its own, because the effects
    /// controller gets a table of flesh colours beside it.
    /// </summary>
    private static readonly Particles juice = new()
    {
        Pictures = [SabersArt.Drop],
        Burst = 22,
        Duration = 0,
        Life = (.35f, .8f),
        Size = (.18f, .6f),
        Speed = (3, 9),
        Drag = 2.5f,
        Radius = .9f,
        EndSize = .4f,
    };

    /// <summary>
    /// Spin runs from -300 to 300, so the saws turn either way.
    /// </summary>
    private static readonly Particles sparks = new()
    {
        Pictures = [SabersArt.Saw],
        Burst = 14,
        Duration = 0,
        Life = (.2f, .5f),
        Size = (.3f, .9f),
        Speed = (4, 10),
        Drag = 3,
        Radius = 1,
        Spin = (-300, 300),
    };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Sand, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Stripes, .22f);
        GameObject middle = game.Child("Block");
        middle.Add(new SpriteRenderer { Picture = SabersArt.Block, Size = BlockSize, Order = BlockOrder });
        // The initializer runs from top to bottom before game.Add sees the controller, so the
        // sabers, the effects and the item holder already exist when it joins the game. In the
        // list of pieces the three plain fruits come first, as many as openers says, and the
        // disguises carry 4, 8 and 12 where the others carry 0.
        game.Add(new DuellController
        {
            scoreToWin = FruitsToWin,
            _redSaber = AddSaber(game, Giocatore.ROSSO),
            _blueSaber = AddSaber(game, Giocatore.BLU),
            _blueSaberCPU = game.Add(new SaberCPU
            {
                _recognitionPercentageOnEasy = new(.72f, .86f),
                _recognitionPercentageOnMedium = new(.78f, .9f),
                _recognitionPercentageOnHard = new(.87f, .96f),
                _recognitionPercentageOnOnline = new(.78f, .92f),
                _slowestReactionTime = .95f,
                _fastestReactionTime = .3f,
            }),
            _effectsController = AddEffects(game),
            _itemsController = game.Child("Items").Add(new ItemsController
            {
                openers = 3,
                _itemsList =
                [
                    (0, item => BuildFruit(item, FruitType.Orange)),
                    (0, item => BuildFruit(item, FruitType.Watermelon)),
                    (0, item => BuildFruit(item, FruitType.Pomegrenate)),
                    (0, item => BuildBlocker(item, SabersArt.Anvil, Mood.Sleepy, Mood.Angry)),
                    (0, item => BuildBlocker(item, SabersArt.Bomb, Mood.Cheeky, Mood.Joy)),
                    (4, item => BuildDisguise(item, FruitType.Watermelon)),
                    (8, item => BuildDisguise(item, FruitType.Orange)),
                    (12, item => BuildDisguise(item, FruitType.Pomegrenate)),
                ],
                _idleDurationRangeOnEasy = new(1.5f, 2.2f),
                _idleDurationRangeOnMedium = new(1.2f, 1.9f),
                _idleDurationRangeOnHard = new(1.1f, 1.6f),
            }),
            _camera = camera,
            _delayOnTurnCompleted = .75f,
            differenceOfScoreForExtremeDifficulty = 6,
            difficultyInvervalEasy = new(.36f, .64f),
            difficultyInvervalMedium = new(.56f, .8f),
            difficultyInvervalHard = new(.6f, .88f),
            difficultyInvervalOnline = new(.57f, .84f),
        });
    }

    private static SaberController AddSaber(GameObject game, Giocatore side)
    {
        ScoreSign.Add(game, side, sheet, ScoreSize, SabersArt.Sheet(side), 1, SheetOrder);
        HalfField half = HalfField.Add(game, side, field);
        // keyPlace is multiplied by the side's direction first and only then brought into the
        // space of the half, because the button belongs to a half with a transform of its own.
        SeatPad pad = half.AddButton(half.Transform.ToLocal(new(keyPlace * side.ToForward(), 0)).AsVector2());
        pad.TakesAllAgainstBot = true;
        // Each object has its own task: the edge gives the side, the saber moves and turns, the
        // look shifts the picture along the blade, and the trail lies under the look so that it
        // follows.
        GameObject edge = game.Child($"Edge {side}"), saber = edge.Child("Saber"), look = saber.Child("Look"), trail = look.Child("Trail", active: false);
        // Half a turn of the edge lets blue use red's numbers: a rest at (-4.4, -8.1) and -82
        // degrees comes out at (4.4, 8.1) and 98 degrees. The dizzy stars hang on the edge too and
        // turn with it.
        edge.Transform.LocalAngle = side == Giocatore.ROSSO ? 0 : 180;
        saber.Transform.LocalPosition = new(rest.Place, 0);
        saber.Transform.LocalAngle = rest.Angle;
        saber.Add(new Body2D { Kind = BodyKind.Kinematic });
        // The box is 6.19 long and centred 3.87 up from the saber's pivot, so it covers about .77
        // to 6.97 and leaves the pivot itself out. The same instance goes to the object and to
        // SaberBlade, which must hold the collider that really lies in the scene.
        var blade = new BoxCollider { Size = new(.5f, SaberSize * .72f), Offset = new(0, SaberSize * .45f), IsTrigger = true };
        saber.Add(blade);
        look.Transform.LocalPosition = new(0, GripPlace, 0);
        trail.Add(new SpriteRenderer { Picture = SabersArt.Trail, Size = SaberSize, Order = TrailOrder });
        // A cut swings from -82 to 14 degrees, 96 in all, a failed one only to -49, which is 33.
        // The fail curve reaches 1 at .45, drops to .86 and ends at .9, so the blade strikes,
        // bounces and stays a little short of the full pose.
        SaberController made = saber.Add(new SaberController
        {
            _saberInput = pad.GameObject,
            _saberBlade = saber.Add(new SaberBlade
            {
                _bladeSprite = look.Add(new SpriteRenderer { Picture = SabersArt.Saber(side), Size = SaberSize, Order = SaberOrder }),
                _bladeCollider = blade,
                _cutFromLeftSide = side == Giocatore.ROSSO,
                _successAnimationColor = Palette.Sun.Tint(.6f),
                _successAnimationDuration = .08f,
                dullColor = new(.62f, .6f, .72f),
                _resetAnimationColor = Color.White,
                _resetAnimationDuration = .3f,
            }),
            _saberTrail = trail,
            dizzy = DizzyStars.Add(edge, dizzyPlace, 1.7f, EffectOrder, DizzyStars.Star),
            _saberCutAnimation = new(through, 5, Curve.Through((0, 0), (.3f, .2f), (.6f, .85f), (1, 1))),
            _saberFailAnimation = new(stopped, 3.2f, Curve.Through((0, 0), (.45f, 1), (.7f, .86f), (1, .9f))),
            _saberCutResetAnimation = new(rest, 3, CurvaAnimazione.CubicaInOut()),
            // Whoever swings at everything misses what comes next.
            _saberFailResetAnimation = new(rest, .22f, Curve.Through((0, 0), (.12f, 1), (1, 1))),
        });
        // Wired last because each needs the other: the saber takes the pad's object in its
        // initializer, and the pad can be given TapInteraction only once the saber exists.
        pad.onPress.Wire(made.TapInteraction);
        return made;
    }

    /// <summary>
    /// The angles of the slashes, -40 and 140, lie half a turn apart, like the two edges. The
    /// colour table runs over every FruitType, so a new fruit needs its flesh in SabersArt too.
    /// </summary>
    private static EffectsController AddEffects(GameObject game)
    {
        return game.Add(new EffectsController
        {
            _saberRedCutVFX = AddSlash(-40),
            _saberBlueCutVFX = AddSlash(140),
            _saberFailVFX = game.Child("Sparks").Add(new ParticleEmitter { Particles = sparks, Order = EffectOrder }),
            _fruitSplashVFX = game.Child("Juice").Add(new ParticleEmitter { Particles = juice, Order = ItemOrder - 2 }),
            _fruitSplashColors = Enum.GetValues<FruitType>().ToDictionary(fruit => fruit, fruit => (Color)SabersArt.Flesh(fruit)),
        });

        // Each call makes its own child and emitter, so red and blue keep separate angles. With
        // Burst 1 and Speed 0 it is one picture that stands still and is gone after .28 seconds.
        ParticleEmitter AddSlash(float angle) => game.Child("Slash").Add(new ParticleEmitter
        {
            Particles = new() { Pictures = [SabersArt.Slash], Burst = 1, Duration = 0, Life = .28f, Size = 8, Speed = 0, Angle = angle, EndSize = 1.15f, FadeFrom = .3f },
            Order = EffectOrder,
        });
    }

    /// <summary>
    /// Makes a whole fruit together with its cut state: two halves and their two shadows lie ready
    /// but inactive until the controller needs them.
    /// </summary>
    private static void BuildFruit(GameObject item, FruitType fruit)
    {
        GameObject whole = item.Child("Whole");
        var collider = new CircleCollider { Radius = ItemRadius, IsTrigger = true };
        GameObject shadow = AddShadow(item);
        item.Add(collider);
        whole.Add(new SpriteRenderer { Picture = SabersArt.Whole(fruit), Size = ItemSize, Order = ItemOrder });
        // The right ranges are the left ones negated, with least and most swapped: (-3.4, 1.8) to
        // (-2.2, 3) becomes (2.2, -3) to (3.4, -1.8). Whoever changes one pair must change the
        // other, or the halves no longer land evenly.
        item.Add(new FruitController
        {
            _fruitType = fruit,
            whole = whole,
            _fruitTop = AddHalf(Color.White, ItemOrder + 1),
            _fruitBottom = AddHalf(Color.White, ItemOrder + 1),
            shadow = shadow,
            _fruitTopShadow = AddHalf(shade, ShadowOrder),
            _fruitBottomShadow = AddHalf(shade, ShadowOrder),
            eyes = Eyes.Add(item, new(0, .1f), ItemSize * .3f, SabersArt.Skin(fruit), ItemOrder + 2),
            _fruitCollider = collider,
            halfPlace = ItemSize * .2f,
            cutAngle = 50,
            _cutAnimationSpeed = 1.5f,
            _cutAnimationCurve = CurvaAnimazione.CubicaOut(),
            _cutLeftPositionMinRange = new(-3.4f, 1.8f),
            _cutLeftPositionMaxRange = new(-2.2f, 3),
            _cutRightPositionMinRange = new(2.2f, -3),
            _cutRightPositionMaxRange = new(3.4f, -1.8f),
            _cutRotationForce = 620,
            _cutDelayAfterBladeImpact = .2f,
        });

        // Top and bottom get the same picture and the same start, so what sets them apart is up to
        // the controller. Their shadows are halves again, tinted with shade and put into the
        // shadow layer.
        GameObject AddHalf(Color color, int order)
        {
            GameObject half = item.Child("Half", active: false);
            half.Add(new SpriteRenderer { Picture = SabersArt.Half(fruit), Size = ItemSize, Color = color, Order = order });
            return half;
        }
    }

    /// <summary>
    /// opinion has to be among the figure's moods, since HitByBlade switches to it. For the anvil
    /// the list reads Sleepy, Angry, Sleepy, for the bomb and the disguises Cheeky, Joy, Sleepy.
    /// The art is a function of the mood, so one builder serves every look.
    /// </summary>
    private static void BuildBlocker(GameObject item, Func<Mood, Picture> art, Mood mood, Mood opinion)
    {
        AddShadow(item);
        item.Add(new CircleCollider { Radius = ItemRadius, IsTrigger = true });
        item.Add(new UncuttableController { figure = Figure.Add(item, art, ItemSize, ItemOrder, mood, moods: [mood, opinion, Mood.Sleepy]), opinion = opinion });
    }

    /// <summary>A bomb in a fruit's skin: only the fuse and the grin give it away.</summary>
    private static void BuildDisguise(GameObject item, FruitType fruit) => BuildBlocker(item, mood => SabersArt.Disguise(fruit, mood), Mood.Cheeky, Mood.Joy);

    /// <summary>
    /// A child of the piece, so it goes where the piece goes. BuildFruit passes the result on to
    /// its controller, while BuildBlocker has no use for it.
    /// </summary>
    private static GameObject AddShadow(GameObject item)
    {
        GameObject shadow = item.Child("Shadow");
        shadow.Transform.LocalPosition = new(0, -.35f, 0);
        shadow.Add(new SpriteRenderer { Picture = SabersArt.Shadow, Size = ItemSize, Order = ShadowOrder });
        return shadow;
    }
}

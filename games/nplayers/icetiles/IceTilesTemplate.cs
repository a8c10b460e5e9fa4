/*
 * Builds the scene of the ice game and wires its parts together. Build sets up the view, the sea
 * and the snow bank, then the controller, and last the two penguins that refer to it. The
 * controller receives BuildTile as a factory for its slabs, while AddPenguin puts the body, the
 * look and the input component on each player's object. The order constants decide what covers
 * what, and the grid constant has to agree with the picture of the bank.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>Lays out the ice in the polar night and tunes how long it holds.</summary>
internal static class IceTilesTemplate
{
    /// <summary>
    /// Penguin.Frame takes twice its height off this. On ice that reaches from -4.5 to 4.5 that
    /// gives 31 to 49, which stays above the shadows and below the splash.
    /// </summary>
    public const int PenguinOrder = 40;
    private const int RoundsToWin = 4;
    /// <summary>
    /// From back to front: water at -10, the bank at -4, slabs at -3, light at 4, shadow at 5, ice
    /// chips at 10, then the penguins, and the splash at 60. The light lies under the shadow so
    /// that it does not wash it out.
    /// </summary>
    private const int WaterOrder = -10, TileOrder = -3, LightOrder = 4, ShadowOrder = 5, EffectOrder = 60;
    private const float PenguinSize = 1.3f, BodyRadius = .26f, Speed = 3.1f, ScoreSize = 1.05f;
    private static readonly Vector2 field = new(7.8f, 13.87f), floe = new(-1.9f, -5.85f);
    /// <summary>
    /// Used as a count of columns and rows here, not as a place. The collider follows it, but the
    /// opening drawn in IceTilesArt.Bank is fixed at 700 by 900.
    /// </summary>
    private static readonly Cell grid = new(7, 9);

    private static readonly Particles chips = new()
    {
        Pictures = [IceTilesArt.Chip],
        Burst = 5,
        Duration = 0,
        Life = (.25f, .5f),
        Size = (.08f, .2f),
        Speed = (.8f, 2.4f),
        Gravity = new(0, -4),
        Angle = (0, 360),
        Spin = (-400, 400),
        Radius = .3f,
    };

    private static readonly Particles drops = new()
    {
        Pictures = [Picture.Figure("icetiles/drop", k => k.Body(Shape.Circle(0, 0, 42), Palette.Lagoon.Tint(.55f), gloss: .8f), spins: true)],
        Burst = 16,
        Duration = 0,
        Life = (.35f, .7f),
        Size = (.12f, .3f),
        Speed = (1.5f, 4),
        Direction = 90,
        Spread = 120,
        Gravity = new(0, -9),
    };

    public static void Build(GameObject game)
    {
        // The ice is seen from above, so down on the screen is only a direction. With gravity on,
        // penguins would drift to the lower edge.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Plum, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Waves, .14f);
        AddSea(game);
        AddBank(game);
        // Both objects exist before the controller because it and the sticks refer to them. Their
        // components follow later, since those need the controller.
        GameObject red = game.Child("Red"), blue = game.Child("Blue");
        var players = new List<BrokenTilesEntity>();
        var level = new BrokenTilesController
        {
            scoreToWin = RoundsToWin,
            gridSize = grid,
            gridParent = game.Child("Ice"),
            tilePrefab = BuildTile,
            players = players,
            redPlayer = red,
            bluePlayer = blue,
            redJoystick = HalfField.Add(game, Giocatore.ROSSO, field).AddStick(red.Transform),
            blueJoystick = HalfField.Add(game, Giocatore.BLU, field).AddStick(blue.Transform),
            shout = Shout.Add(game, 1.4f, field.X * .85f),
            defaultRadiusRatio = .35f,
            difficultyRadiusRatio = [.35f, .35f, .35f],
            firmSeconds = 2.5f,
            endGameDelay = 1.6f,
            endRoundDelay = 1.6f,
            differenceOfScoreForExtremeDifficulty = 2,
            difficultyInvervalOnline = new(.4f, .7f),
        };
        // The list was handed over empty because a penguin cannot be made without the controller.
        // It is filled here, so both are in it when the controller joins the game object.
        players.Add(AddPenguin(game, red, Player.RED, level));
        players.Add(AddPenguin(game, blue, Player.BLUE, level));
        game.Add(level);
    }

    private static void AddSea(GameObject game)
    {
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            ScoreSign.Add(game, side, floe, ScoreSize, IceTilesArt.Floe, 1.25f, WaterOrder);
            GameObject berg = game.Child("Iceberg");
            // One offset serves both sides, as the side's forward value carries it to the right
            // end.
            berg.Transform.LocalPosition = new(new Vector2(2.6f, -5.7f) * side.ToForward(), 0);
            berg.Add(new SpriteRenderer { Picture = IceTilesArt.Iceberg, Size = 1.5f, FlipX = side == Giocatore.BLU, Order = WaterOrder });
        }
    }

    /// <summary>Snow round the ice. Nobody walks into the sea: who falls has broken the ice.</summary>
    private static void AddBank(GameObject game)
    {
        // Half the grid is (3.5, 4.5). The division is done on a vector of floats, so the odd
        // counts do not lose their half.
        Vector2 corner = new Vector2(grid.Column, grid.Row) / 2;
        GameObject bank = game.Child("Bank");
        bank.Add(new SpriteRenderer { Picture = IceTilesArt.Bank, Size = 1, Order = TileOrder - 1 });
        // A closed outline round the ice, which keeps the penguins inside. With no friction here
        // or on their circles, one that is pushed slantwise against the rim slides along it.
        bank.Add(new EdgeCollider { Points = [-corner, new(corner.X, -corner.Y), corner, new(-corner.X, corner.Y)], Loop = true, Friction = 0 });
    }

    private static BrokenTilesTile BuildTile(GameObject tile, Cell cell, BrokenTilesController level)
    {
        // The picture and the shaker sit on a child, so the tile's own object keeps its place
        // while the slab trembles. BrokenTilesTile puts the child back there when a round is won.
        GameObject slab = tile.Child("Slab");
        // The flip varies the look without chance: in the lowest row columns 0 and 1 are mirrored,
        // 2 and 3 are not. A slab passes through three waits of breakDuration before it is gone,
        // at least 1.86 s at .62 and 4.05 s at 1.35. The difficulty is read once, when the slab is
        // built.
        return tile.Add(new BrokenTilesTile
        {
            gridIndex = cell,
            controller = level,
            look = slab.Add(new SpriteRenderer { Picture = IceTilesArt.Tiles[0], Size = 1, FlipX = (cell.Column * 5 + cell.Row * 3) % 4 < 2, Order = TileOrder }),
            tileStates = IceTilesArt.Tiles,
            // Whoever begins has more time to look where to go.
            breakDuration = level.isVsComputer && level.difficultySetting == Difficulty.Easy ? 1.35f : .62f,
            shaker = slab.Add(new Shaker { usaCostante = true, modificatoreIntensita = new Vector3(.035f, .035f, 0) }),
            onStepParticle = tile.Add(new ParticleEmitter { Particles = chips, Order = EffectOrder - 50 }),
        });
    }

    private static BrokenTilesPlayer AddPenguin(GameObject game, GameObject place, Player player, BrokenTilesController level)
    {
        Penguin penguin = AddLook(game, place, player);
        // The bot waits on blue's penguin until it is asked to play.
        if (player == Player.BLUE)
            place.Add(new BrokenTilesBot
            {
                Enabled = false,
                brokenTilesController = level,
                myPlayer = player,
                penguin = penguin,
                brokenTileChance = [.08f, .05f, 0],
                maxPathRecalculation = [8, 12, 60],
                choices = [1, 1, 5],
                weight = [.9f, 1, 1.2f],
                moveVelocity = Speed * .95f,
                rotationForce = .55f,
                minDistanceFromTile = .2f,
            });
        // Blue's object thus carries both this and the bot, which share one Penguin and would both
        // set its speed if they ran together. The bot is a little slower, at 95 percent.
        return place.Add(new BrokenTilesPlayer { brokenTilesController = level, myPlayer = player, penguin = penguin, moveVelocity = Speed, rotateDuration = .1f });
    }

    private static Penguin AddLook(GameObject game, GameObject place, Player player)
    {
        // Everything visible hangs under Look, while the body and the collider stay on the parent.
        // The light sits .55 away from the lantern's pivot, so turning the lantern swings it round
        // the penguin.
        GameObject look = place.Child("Look"), shadow = look.Child("Shadow"), body = look.Child("Body"), lantern = look.Child("Lantern"), light = lantern.Child("Light");
        place.Add(new CircleCollider { Radius = BodyRadius, Friction = 0 });
        shadow.Add(new SpriteRenderer { Picture = IceTilesArt.Shadow, Size = .95f, Order = ShadowOrder });
        body.Transform.LocalPosition = new(0, -.14f, 0);
        light.Transform.LocalPosition = new(0, .55f, 0);
        light.Add(new SpriteRenderer { Picture = IceTilesArt.Light, Size = 1, Order = LightOrder });
        // Red gets the lower left corner and blue the opposite one, and Penguin.Arrive derives the
        // first facing from the same two flags. The splash belongs to the game object rather than
        // to Look, or it would shrink along with the falling penguin. It is due after .8 of the
        // .95 s fall, at about .76 s, when the curve is well on its way to 0.
        return place.Add(new Penguin
        {
            myRigidbody = place.Add(new Body2D { FreezeRotation = true, CanSleep = false }),
            look = look,
            figure = Figure.Add(body, mood => IceTilesArt.Look(player, mood), PenguinSize, PenguinOrder, stands: true),
            spriteGroup = look.Add<SpriteGroup>(),
            lantern = lantern.Transform,
            splash = game.Child("Splash").Add(new ParticleEmitter { Particles = drops, Order = EffectOrder }),
            spawnInX0 = player == Player.RED,
            spawnInY0 = player == Player.RED,
            startScaleMultiplier = 1.9f,
            spawnDuration = .4f,
            fallDuration = .95f,
            fallCurve = Curve.Through((0, 1), (.42f, 1.08f), (1, 0)),
            delayBeforeStartSplash = .8f,
            delayBeforeDestroySplash = .4f,
        });
    }
}

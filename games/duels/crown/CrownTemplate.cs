/*
 * Builds the level in code: garden first, then the two figures, crown, can and mower, then the
 * controller that refers to them, and last a view for each side. Half of the garden is listed in
 * tables, and the other half is the same places negated, so both sides have equal ways. Layers do
 * two jobs: they tell the bot what to avoid and keep each side's arrow out of the other's view.
 * Several sizes depend on FigureRadius or on measures in CrownArt and have to change with them.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.GuardieLadri;

namespace Harrowmint.Doravix.KingYard;

/// <summary>Plants the garden, which is larger than a view, and tunes runners, mower and bot.</summary>
internal static class CrownTemplate
{
    /// <summary>
    /// Points, of which the crown gives about one for each second on the head.
    /// </summary>
    private const int SecondsToWin = 40;

    // Layers: what nobody runs through, what a clever one runs round, and what only one side sees.
    private const int Walls = 3, Traps = 6, RedOnly = 4, BlueOnly = 5;
    /// <summary>
    /// FigureRadius is more than the collider's size: mud triggers, the mower's reach and the bot's
    /// feelers are worked out from it.
    /// </summary>
    private const float FigureSize = 2.2f, FigureRadius = .55f, FigureMass = 18, FigureDrag = 11.5f, StartPlace = 9.8f;
    private const float CrownSize = 1.6f, MowerSize = 2.6f, CanSize = 1.35f, SignSize = 1.8f, ScoreSize = .72f, GnomeSize = 1.9f, TerraceSize = 5.4f, CompassPlace = 1.9f;
    /// <summary>
    /// Must equal the 2.2 that CrownArt.Fence is wide, or the pieces gap or overlap.
    /// </summary>
    private const float FenceStep = 2.2f;

    /// <summary>The mower comes from a neighbour who lives so far away that nobody meets it in the first seconds.</summary>
    private const float MowerPlace = 42;
    /// <summary>
    /// Higher numbers cover lower ones. Figures pass over mud and shadows but under the mower and
    /// the trees, while the crown stays visible above the trees.
    /// </summary>
    private const int LawnOrder = -20, TerraceOrder = -15, MudOrder = -10, ShadowOrder = 4, CanOrder = 8, FigureOrder = 10, TreeOrder = 20, MowerOrder = 14, CrownOrder = 30;
    private const int HudOrder = 40;
    /// <summary>
    /// Garden and lawn are half extents from the centre: the fence encloses 22 by 26.4, and the
    /// mower's area is 10 by 10.8.
    /// </summary>
    private static readonly Vector2 view = new(9.8f, 7.85f), garden = new(11, 13.2f), lawn = new(5, 5.4f), signPlace = new(-3.9f, 1);

    // One half of the garden; the other is the same, turned round.
    private static readonly (Vector2 Place, float Radius)[] trees = [(new(-4.4f, 9.8f), 1.3f), (new(8.3f, 8), 1.15f), (new(8.6f, 2.2f), 1), (new(-9.4f, 10.4f), 1)];
    private static readonly (Vector2 Place, Vector2 Size)[] hedges = [(new(-7.4f, 3.4f), new(1.3f, 5.2f)), (new(3.4f, 7.9f), new(5.4f, 1.3f))];
    private static readonly MudPuddle[] mud = [new(new(-9.5f, .4f), 1.15f), new(new(-1.7f, 7.4f), 1.3f), new(new(6, 5), 1.15f), new(new(-4.6f, 6.3f), 1)];
    /// <summary>
    /// Build adds the negated places, so these four make eight; (-9.6, 6.6) also gives (9.6, -6.6).
    /// </summary>
    private static readonly Vector2[] drinks = [new(-9.6f, 6.6f), new(6.4f, 10.6f), new(1.2f, 5.4f), new(-5.2f, 1)];

    /// <summary>
    /// Has no end of its own: it runs from Play to Stop, which GiocatoreKingYard calls when a drink
    /// starts and ends.
    /// </summary>
    private static readonly Particles sweat = new()
    {
        Pictures = [CrownArt.Sweat],
        Rate = 16,
        Duration = float.PositiveInfinity,
        Life = (.3f, .5f),
        Size = (.2f, .34f),
        Speed = (2, 3.6f),
        Radius = .3f,
    };

    /// <summary>
    /// Speed 0 keeps the prints from drifting, and the box spreads them to the left and right of
    /// the body. They also last until Stop.
    /// </summary>
    private static readonly Particles steps = new()
    {
        Pictures = [CrownArt.Step],
        Rate = 6,
        Duration = float.PositiveInfinity,
        Life = (1.8f, 2.2f),
        Size = (.34f, .4f),
        EndSize = 1,
        Speed = 0,
        Box = new(.6f, 0),
    };

    /// <summary>
    /// Flies out at the mower's back, in a wide fan, for as long as the mower exists.
    /// </summary>
    private static readonly Particles grass = new()
    {
        Pictures = [CrownArt.Grass],
        Rate = 22,
        Duration = float.PositiveInfinity,
        Life = (.3f, .6f),
        Size = (.35f, .6f),
        Speed = (1.5f, 4),
        Direction = -90,
        Spread = 120,
        Angle = (0, 360),
        Spin = (-400, 400),
    };

    public static void Build(GameObject game)
    {
        // The garden is seen from above, so nothing may fall down the screen.
        game.World.Physics2D.Gravity = Vector2.Zero;
        AddGarden(game);
        GiocatoreKingYard red = AddFigure(game, Giocatore.ROSSO), blue = AddFigure(game, Giocatore.BLU);
        // The can starts inactive, in step with isEnergyDrinkAttivo, which starts false; the
        // controller shows it when its timer is up.
        GameObject crown = game.Child("Crown"), can = game.Child("Can", active: false);
        crown.Add(new SpriteRenderer { Picture = CrownArt.Crown, Size = CrownSize, Order = CrownOrder });
        can.Add(new SpriteRenderer { Picture = CrownArt.Can, Size = CanSize, Order = CanOrder });
        can.Add(Transitions.Snap());
        var level = new ControllerKingYard
        {
            punteggioPerVincere = SecondsToWin,
            corona = crown.Add(new Corona { aboveHead = new(0, .78f) }),
            giocatoreRosso = red,
            giocatoreBlu = blue,
            tagliaErba = AddMower(game),
            energyDrink = can,
            tempoEnergyDrink = 4,
            posizioniEnergyDrink = [.. drinks, .. drinks.Select(place => -place)],
            mud = [.. mud, .. mud.Select(patch => patch with { Place = -patch.Place })],
            differenzaDiPunteggioPerEstremiDifficolta = 12,
            intervalloDifficoltaEasy = new(.74f, .99f),
            intervalloDifficoltaMedium = new(.87f, .985f),
            intervalloDifficoltaHard = new(.985f, 1),
            onlineDifficultyRange = new(.94f, .995f),
        };
        // Only blue can be played by the bot, so only blue needs somebody to run away from. What
        // it chases is chosen anew in each physics step.
        blue.scriptCPU.targetRunaway = red.Transform;
        // Added to the parent of both figures, because they look for their controller among their
        // parents.
        game.Add(level);
        // Fills in half and stick, which could not be given to the figures when they were made.
        foreach (GiocatoreKingYard player in new[] { red, blue }) AddView(game, player, crown.Transform);
    }

    private static void AddView(GameObject game, GiocatoreKingYard player, Transform crown)
    {
        (int own, int other) = player.giocatore == Giocatore.ROSSO ? (RedOnly, BlueOnly) : (BlueOnly, RedOnly);
        GameObject place = game.Child($"View {player.giocatore}"), compass = place.Child("Compass");
        HalfField half = HalfField.AddView(place, player.giocatore, view, Palette.Meadow.Shade(.2f));
        Camera camera = half.View!;
        // Shows all layers but the other side's. Red leaves out layer 5 and blue layer 4, so
        // nobody sees the other's arrow.
        camera.Mask = ~(1 << other);
        // Half a unit more than the garden, so that the fence on its edge comes into view.
        place.Add(new TelecameraFollow { target = player.Transform, camera = camera, velocitaLerp = 7, garden = garden + new Vector2(.5f) });
        compass.Add(new Compass
        {
            figure = player.Transform,
            corona = crown,
            camera = camera,
            distanza = CompassPlace,
            freccia = compass.Add(new SpriteRenderer { Picture = CrownArt.Arrow, Size = 1.1f, Order = HudOrder }),
        });
        ScoreSign.Add(half, signPlace, ScoreSize, CrownArt.Sign, SignSize, HudOrder);
        (player.half, player.stick) = (half, half.AddStick());
        // Has to come last: Dress only reaches children that exist by then.
        Dress(place, own);
    }

    /// <summary>Puts a thing and all below it on a layer.</summary>
    private static void Dress(GameObject thing, int layer)
    {
        thing.Layer = layer;
        for (int i = 0; i < thing.Transform.ChildCount; i++) Dress(thing.Transform.Child(i).GameObject, layer);
    }

    private static GiocatoreKingYard AddFigure(GameObject game, Giocatore side)
    {
        // The body is a child of its own because the runner turns it, while shadow and stars hang
        // on the figure and stay upright. Footprints hang on the body and turn with it.
        GameObject figure = game.ChildAt($"Figure {side}", new(0, -side.ToForward() * StartPlace)), body = figure.Child("Body");
        // Rotation is frozen so that bumps don't spin the figure; only the drawn body turns.
        Body2D rigid = figure.Add(new Body2D { Mass = FigureMass, Drag = FigureDrag, FreezeRotation = true, CanSleep = false });
        // Without friction a runner slides along hedges and fence instead of sticking to them.
        figure.Add(new CircleCollider { Radius = FigureRadius, Friction = 0, Bounciness = .4f });
        figure.ChildAt("Shadow", new(0, -.18f)).Add(new SpriteRenderer
        {
            Picture = CrownArt.Shadow,
            Size = FigureSize * .8f,
            Color = Color.White.WithAlpha(.25f),
            Order = ShadowOrder,
        });
        Personaggio runner = figure.Add(new Personaggio
        {
            giocatore = side,
            myRigid = rigid,
            mesh = body.Transform,
            look = body.Add(new SpriteRenderer { Picture = RunnerLook.Of(Outfit.Pyjamas, side, Mood.Happy, 0), Size = FigureSize, Order = FigureOrder }),
            outfits = [Outfit.Pyjamas],
            currentOutfit = Outfit.Pyjamas,
            lerpRotazione = 14,
            velocitaMassima = 6.4f,
        });
        // The theft radius of .68 is larger than the collider's .55 by need: two bodies in contact
        // are 1.1 apart, and a theft counts below 1.36, so touching is enough. The bot's mask
        // takes in walls and traps, which is how it sees mud and mower.
        return figure.Add(new GiocatoreKingYard
        {
            giocatore = side,
            personaggio = runner,
            raggioGiocatore = .68f,
            distanzaMassimaPerPrendereEnergyDrinkCPU = 4,
            tempoRallentamento = 2,
            tempoVelocita = 4,
            potenzaDannoGiocatore = 16,
            potenzaDannoTagliaErba = 13,
            scriptCPU = figure.Add(new PersonaggioCPU { layerMask = 1 << Walls | 1 << Traps, raggioCircleCast = FigureRadius * .8f, cornerFear = .13f }),
            stelline = DizzyStars.Add(figure, new(0, .4f), .75f, FigureOrder + 2, DizzyStars.Star).GameObject,
            particelleSudore = figure.Child("Sweat").Add(new ParticleEmitter { Particles = sweat, Order = FigureOrder + 1 }),
            footprints = body.Child("Steps").Add(new ParticleEmitter { Particles = steps, Color = Color.White.WithAlpha(.6f), Order = MudOrder + 1 }),
        });
    }

    private static LawnMower AddMower(GameObject game)
    {
        GameObject mower = game.ChildAt("Mower", new(MowerPlace, 0));
        // The layer and the trigger let the bot's feelers notice the mower. Catching somebody is
        // worked out by distance, in LawnMower.Reaches.
        mower.Layer = Traps;
        mower.Add(new CircleCollider { Radius = MowerSize * .4f, IsTrigger = true });
        mower.ChildAt("Grass", new(0, -MowerSize * .4f)).Add(new ParticleEmitter { Particles = grass, PlaysAtOnce = true, Order = MowerOrder - 1 });
        mower.Add(new SpriteRenderer { Picture = CrownArt.Mower, Size = MowerSize, Order = MowerOrder });
        // The reach includes the runner's own radius: 2.6 * .36 + .55 = 1.486 from centre to
        // centre.
        return mower.Add(new LawnMower { areaTagliaerba = new(-lawn.X, lawn.X, -lawn.Y, lawn.Y), velocitaMovimentoTagliaerba = .26f, raggio = MowerSize * .36f + FigureRadius });
    }

    private static void AddGarden(GameObject game)
    {
        // Tiles are placed by their centres: x at -9, -3, 3 and 9, y from -12 to 12. That covers
        // 12 by 15 each way, a little more than the garden's 11 by 13.2, so there is grass behind
        // the fence too.
        for (float x = -CrownArt.Lawn * 1.5f; x < garden.X + 1; x += CrownArt.Lawn)
            for (float y = -CrownArt.Lawn * 2; y < garden.Y + 3; y += CrownArt.Lawn)
                game.ChildAt("Lawn", new(x, y)).Add(new SpriteRenderer { Picture = CrownArt.Meadow, Size = 100 / CrownArt.Unit, Order = LawnOrder });
        game.Child("Terrace").Add(new SpriteRenderer { Picture = CrownArt.Terrace, Size = TerraceSize, Order = TerraceOrder });
        // Multiplying a place by -1 turns it half round the centre, which gives the second half.
        foreach (int turn in new[] { 1, -1 })
        {
            foreach (MudPuddle patch in mud)
            {
                GameObject puddle = game.ChildAt("Mud", patch.Place * turn);
                puddle.Layer = Traps;
                // Meant for the bot's feelers, as the runners' slowing comes from
                // MudPuddle.Contains. A patch of 1.15 gets a trigger of .6, and a patch must be
                // larger than .55 to leave any.
                puddle.Add(new CircleCollider { Radius = patch.Radius - FigureRadius, IsTrigger = true });
                // The blob is about 204 art units wide and Size is the measure of 100, so it comes
                // out 1.94 radii wide, close to the patch's diameter.
                puddle.Add(new SpriteRenderer { Picture = CrownArt.Mud, Size = patch.Radius * .95f, Order = MudOrder });
            }
            foreach ((Vector2 place, float radius) in trees)
            {
                GameObject tree = game.ChildAt("Tree", place * turn);
                tree.Layer = Walls;
                tree.Add(new CircleCollider { Radius = radius, Friction = 0 });
                // Trees flower in one half only, which tells the two halves apart.
                tree.Add(new SpriteRenderer { Picture = CrownArt.Tree(turn > 0), Size = radius * 2.15f, Order = TreeOrder });
            }
            foreach ((Vector2 place, Vector2 size) in hedges)
            {
                GameObject hedge = game.ChildAt("Hedge", place * turn);
                hedge.Layer = Walls;
                hedge.Add(new BoxCollider { Size = size, Friction = 0 });
                hedge.Add(new SpriteRenderer { Picture = CrownArt.Hedge(size.X, size.Y), Size = 100 / CrownArt.Unit, Order = TreeOrder });
                // The offset is added after the turn, so the gnome stands above the middle of its
                // hedge in both halves.
                Onlooker.Add(game, place * turn + new Vector2(0, .55f), mood => CrownArt.Gnome(turn > 0, mood), GnomeSize, TreeOrder + 1);
            }
        }
        AddFence(game);
    }

    private static void AddFence(GameObject game)
    {
        GameObject wall = game.Child("Fence");
        wall.Layer = Walls;
        // This closed line is what holds the runners in; the pieces below are only pictures.
        wall.Add(new EdgeCollider { Points = [-garden, new(garden.X, -garden.Y), garden, new(-garden.X, garden.Y)], Loop = true, Friction = 0 });
        foreach (int side in new[] { -1, 1 })
        {
            // Starts half a step in, because pieces are placed by their centres: ten from -9.9 to
            // 9.9, and twelve along each side. It comes out even only while the garden's sides are
            // multiples of FenceStep.
            for (float x = -garden.X + FenceStep / 2; x < garden.X; x += FenceStep) AddPiece(new(x, side * garden.Y), 0);
            for (float y = -garden.Y + FenceStep / 2; y < garden.Y; y += FenceStep) AddPiece(new(side * garden.X, y), 90);
        }

        void AddPiece(Vector2 place, float angle)
        {
            GameObject piece = wall.ChildAt("Piece", place);
            piece.Transform.LocalAngle = angle;
            piece.Add(new SpriteRenderer { Picture = CrownArt.Fence, Size = 100 / CrownArt.Unit, Order = TreeOrder - 1 });
        }
    }
}

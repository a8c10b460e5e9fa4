/*
 * Builds the whole scene in code. Build makes the figures, the yard and the clock, gives them to a
 * ControllerGuardieLadri, and adds the signs and sticks last, since these look the figures up
 * through the controller. One list of obstacles runs through it all: both torches receive it while
 * it is empty, and AddSolid fills it as things are placed. The yard is centred on the origin, and
 * each half is the other negated, so both sides play on equal ground.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>Furnishes the yard and tunes thief, guard and torch.</summary>
internal static class GuardsTemplate
{
    /// <summary>The layer of all that nobody walks through.</summary>
    public const int Walls = 3;
    private const int RoundSeconds = 40, Coins = 14, Notes = 3;
    /// <summary>
    /// FigureRadius is the collider and FigureSize the picture, so heads and arms reach past what
    /// collides.
    /// </summary>
    private const float FigureSize = 3, FigureRadius = .58f, SpotSize = 2.7f, SpotStrength = .42f, FigureMass = 18, FigureDrag = 9, StartPlace = 7.9f;
    private const float BeamAngle = 19, BeamLength = 5.2f, TorchPlace = .75f;
    private const float CoinSize = 1.35f, NoteSize = 1.9f, SignSize = 2.1f, ScoreSize = .85f, ClockSize = 2.3f;
    /// <summary>
    /// From the ground up: spot 1, beam 2, shadow 4, barrels and pots 7, money 8, figures 10,
    /// trees, clock and signs 12, leaves 13, sweat 20, photo 50, cover 60, and figures posing
    /// before the door 62. A new order has to fit this ladder.
    /// </summary>
    private const int ThingOrder = 12, LowOrder = 7, ShadowOrder = 4, BeamOrder = 2, MoneyOrder = 8, EffectOrder = 20, CoverOrder = PersonaggioGuardieLadri.DoorOrder - 2;
    private const int PhotoOrder = 50;
    // Heads and arms reach over the walls of the yard.
    private static readonly Vector2 field = new(11.25f, 20), view = field + new Vector2(.9f, 1.2f), signPlace = new(4.4f, -8.9f);

    private enum Thing { Tree, Barrel, Pot }

    // One half of the yard; the other is the same, turned round.
    private static readonly (Thing Kind, Vector2 Place, float Radius)[] half =
    [
        (Thing.Tree, new(-2.7f, 3.3f), 1.2f), (Thing.Barrel, new(2.7f, 4.9f), .75f), (Thing.Barrel, new(3.7f, 3.9f), .75f),
        (Thing.Pot, new(1.5f, 2.5f), .62f), (Thing.Pot, new(-1, 6.3f), .62f),
    ];
    /// <summary>
    /// Build adds each place negated, which makes fourteen, as many as Coins. A place must lie
    /// clear of the solids: a figure's centre stays .58 plus the solid's radius away from it, and
    /// the thief collects only within .85 of the money.
    /// </summary>
    private static readonly Vector2[] money = [new(-4.5f, 5.6f), new(4.5f, 6.6f), new(.4f, 4.2f), new(-4.4f, 1.5f), new(3.4f, 1.4f), new(-2.4f, .6f), new(1.4f, 8.2f)];

    /// <summary>
    /// Both figures' emitters share these settings. The endless duration lets the drops run until
    /// Stop is called.
    /// </summary>
    private static readonly Particles sweat = new()
    {
        Pictures = [GuardsArt.Sweat],
        Rate = 14,
        Duration = float.PositiveInfinity,
        Life = (.3f, .5f),
        Size = (.2f, .34f),
        Speed = (2, 3.6f),
        Radius = .3f,
    };

    public static void Build(GameObject game)
    {
        // The yard is seen from above; with gravity the dynamic bodies would slide towards one
        // side.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, view, GuardsArt.Ground, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Checks, .1f);
        // Keep this one list and add to it. The torches are given it in AddFigure, before anything
        // stands in the yard, so a new list made later would not reach them.
        List<Obstacle> things = [];
        // The figures come before the yard because the potted plants are told which people to
        // watch.
        PersonaggioGuardieLadri red = AddFigure(game, Giocatore.ROSSO, things), blue = AddFigure(game, Giocatore.BLU, things);
        AddYard(game, things, [red.personaggio, blue.personaggio]);
        TextRenderer clock = AddClock(game, things);
        // The clock is passed twice, as the face and as the text on it. The winning score is
        // int.MaxValue, out of reach for coins of 1 and notes of 3, so points alone do not end a
        // match.
        var level = new ControllerGuardieLadri
        {
            durataPartita = RoundSeconds,
            sogliaSpawnMoneta = 3,
            personaggioRosso = red,
            personaggioBlu = blue,
            fader = AddCover(game),
            poolMonete = AddMoney(game, "Coins", Coins, GuardsArt.Coin, CoinSize, 1),
            poolBanconote = AddMoney(game, "Notes", Notes, GuardsArt.Note, NoteSize, 3),
            clock = clock.GameObject.Parent!,
            scrittaSecondi = clock,
            postiSpawnMoneta = [.. money, .. money.Select(place => -place)],
            photo = AddPhoto(game),
            photoArea = new(2.9f, 6.6f),
            flash = Flash.Add(game, field.X),
            punteggioPerVincere = int.MaxValue,
            intervalloDifficoltaEasy = new(.16f, .46f),
            intervalloDifficoltaMedium = new(.3f, .54f),
            intervalloDifficoltaHard = new(.5f, .78f),
            onlineDifficultyRange = new(.36f, .6f),
        };
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            ScoreSign.Add(game, side, signPlace, ScoreSize, GuardsArt.Sign, SignSize, ThingOrder);
            // ToForward turns the place round for the other side: 1 gives (4.4, -8.9), -1 gives
            // (-4.4, 8.9). The solid is added here, apart from the sign's picture, so both must
            // use the same place and size.
            AddSolid(game, "Bank", signPlace * side.ToForward(), SignSize / 2, things);
            level.Of(side).stick = HalfField.Add(game, side, field).AddStick(level.Of(side).Transform);
        }
    }

    private static PersonaggioGuardieLadri AddFigure(GameObject game, Giocatore side, IReadOnlyList<Obstacle> things)
    {
        GameObject figure = game.ChildAt($"Figure {side}", new(0, -side.ToForward() * StartPlace));
        // The torch hangs under Body, the part that is turned and scaled, so the beam follows the
        // figure's look. It starts inactive and ImpostaPersonaggio lights it for the guard. Shadow
        // and spot hang under the figure itself and keep their size when Body grows before the
        // door.
        GameObject body = figure.Child("Body"), torch = body.Child("Torch", active: false);
        // Rotation is frozen because a collision must not spin the figure; Body alone shows where
        // it looks.
        Body2D rigid = figure.Add(new Body2D { Mass = FigureMass, Drag = FigureDrag, FreezeRotation = true, CanSleep = false });
        figure.Add(new CircleCollider { Radius = FigureRadius, Friction = 0 });
        GameObject shadow = figure.ChildAt("Shadow", new(0, -.18f));
        shadow.Add(new SpriteRenderer { Picture = GuardsArt.Shadow, Size = FigureSize * .8f, Color = Color.White.WithAlpha(.35f), Order = ShadowOrder });
        figure.Child("Spot").Add(new SpriteRenderer { Picture = GuardsArt.Spot, Size = SpotSize, Color = ((Color)side.ToColor()).WithAlpha(SpotStrength), Order = BeamOrder - 1 });
        torch.Transform.LocalPosition = new(FigureSize * .3f, TorchPlace, 0);
        Personaggio runner = figure.Add(new Personaggio
        {
            giocatore = side,
            myRigid = rigid,
            mesh = body.Transform,
            look = body.Add(new SpriteRenderer { Picture = RunnerLook.Of(Outfit.Guard, side, Mood.Happy, 0), Size = FigureSize, Order = PersonaggioGuardieLadri.YardOrder }),
            outfits = [Outfit.Guard, Outfit.Thief],
            pose = [GuardsArt.HandsUp(side)],
            lerpRotazione = 12,
        });
        // A thief in the light keeps .4 of its speed, 6.3 * .4 = 2.52, hardly more than the
        // guard's 2.5. Changing one of the three numbers changes who wins a chase. The trembling
        // loops from the start at volume 0, so the figure only has to move the volume.
        return figure.Add(new PersonaggioGuardieLadri
        {
            giocatore = side,
            personaggio = runner,
            velocitaMassimaLadro = 6.3f,
            velocitaMassimaGuardia = 2.5f,
            fascioLuce = torch.Add(new FascioTorcia(BeamAngle, BeamLength) { ostacoli = things, luce = GuardsArt.Beam, order = BeamOrder }),
            gocceSudore = figure.Add(new ParticleEmitter { Particles = sweat, Order = EffectOrder }),
            tremolio = figure.Add(new AudioSource { Sound = GuardsSounds.Tremble, Loop = true, Volume = 0, PlaysAtOnce = true }),
        });
    }

    private static void AddYard(GameObject game, List<Obstacle> things, IReadOnlyList<Personaggio> people)
    {
        // 1 places the half as listed and -1 turns it round the middle: the barrel at (2.7, 4.9)
        // gets a twin at (-2.7, -4.9).
        foreach (int turn in new[] { 1, -1 })
            foreach ((Thing kind, Vector2 place, float radius) in half)
            {
                GameObject thing = AddSolid(game, $"{kind}", place * turn, radius, things);
                Picture picture = kind switch { Thing.Tree => GuardsArt.Tree, Thing.Barrel => GuardsArt.Barrel, _ => GuardsArt.Pot };
                // The picture is a little wider than the collider: 2.544 against 2.4 for a tree of
                // radius 1.2. Trees are drawn over the figures, barrels and pots under them.
                thing.Add(new SpriteRenderer { Picture = picture, Size = radius * 2.12f, Order = kind == Thing.Tree ? ThingOrder : LowOrder });
                if (kind != Thing.Pot) continue;
                // The leaves spread past the pot that stops people, about .9 from the middle
                // against .62, and are drawn above the figures, so someone who brushes by passes
                // under them. The pendulum starts at rest.
                GameObject leaves = thing.Child("Leaves");
                leaves.Add(new SpriteRenderer { Picture = GuardsArt.Leaves, Size = radius * 2.9f, Order = ThingOrder + 1 });
                thing.Add(new PottedPlant
                {
                    raggio = radius,
                    people = people,
                    pendolo = leaves.Add(new Pendolo { angolo = 16, velocita = 2, isPlaying = false, timeIndipendent = false }),
                });
            }
        // The four corners close into a loop round the field. The wall is on the Walls layer, so
        // the bot's rays end at it, but it is not in things.
        GameObject wall = game.Child("Wall");
        wall.Layer = Walls;
        Vector2 edge = field / 2;
        wall.Add(new EdgeCollider { Points = [-edge, new(edge.X, -edge.Y), edge, new(-edge.X, edge.Y)], Loop = true, Friction = 0 });
    }

    /// <summary>Something that stops people and light.</summary>
    private static GameObject AddSolid(GameObject game, string name, Vector2 place, float radius, List<Obstacle> things)
    {
        // Each solid is described twice, as an Obstacle for the light and as a collider for bodies
        // and rays. The Obstacle is a copy of the numbers: moving the object later would leave its
        // shadow behind.
        things.Add(new(place, radius));
        GameObject thing = game.ChildAt(name, place);
        thing.Layer = Walls;
        thing.Add(new CircleCollider { Radius = radius, Friction = 0 });
        return thing;
    }

    /// <summary>
    /// modello furnishes each object of the pool. Its Loot starts as not free, so a piece counts as
    /// lying in the yard only after PutDown.
    /// </summary>
    private static PoolSystem AddMoney(GameObject game, string name, int count, Picture picture, float size, int worth) => game.Child(name).Add(new PoolSystem
    {
        numeroOggetti = count,
        modello = money =>
        {
            money.Add(new SpriteRenderer { Picture = picture, Size = size, Order = MoneyOrder });
            money.Add(Transitions.Snap());
            money.Add(new Loot { valore = worth });
        },
    });

    private static GameObject AddCover(GameObject game)
    {
        GameObject cover = game.Child("Cover");
        cover.Add(new SpriteRenderer { Picture = GuardsArt.Cover, Size = .95f, Order = CoverOrder });
        return cover;
    }

    /// <summary>It stands in the middle of the yard, where both see it and nobody can walk over it.</summary>
    private static TextRenderer AddClock(GameObject game, List<Obstacle> things)
    {
        // Build takes the face to be the parent of the returned text, so nothing may be put
        // between Face and Seconds. The collider sits on the outer object.
        GameObject clock = AddSolid(game, "Clock", Vector2.Zero, ClockSize / 2, things), face = clock.Child("Face"), seconds = face.Child("Seconds", active: false);
        face.Add(new SpriteRenderer { Picture = GuardsArt.Clock, Size = ClockSize, Order = ThingOrder });
        return seconds.Add(new TextRenderer { Text = "0", Style = TextStyle.Bold, Size = 1, Color = Palette.Ink, Order = ThingOrder + 1 });
    }

    /// <summary>
    /// Starts hidden and tilted by 6 degrees, above the yard but below the cover.
    /// </summary>
    private static GameObject AddPhoto(GameObject game)
    {
        GameObject photo = game.Child("Photo", active: false);
        photo.Transform.LocalAngle = 6;
        photo.Add(new SpriteRenderer { Picture = GuardsArt.Photo, Size = .95f, Order = PhotoOrder });
        photo.Add(Transitions.Snap());
        return photo;
    }
}

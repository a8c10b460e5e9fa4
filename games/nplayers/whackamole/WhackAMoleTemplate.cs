/*
 * Builds the whole scene: twelve holes with a mole each, one touch area, a score sign and a hammer
 * for each side, and the controller over them. Build creates the controller early, because holes
 * and touch area need a reference to it, and passes it the lists before they are filled. The
 * controller joins the game object last. The six points in places are the only source of the
 * layout: the upper holes and the choices of the seat controls are derived from them.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.WhackAMole;

/// <summary>Lays out the molehills and tunes moles and bot.</summary>
internal static class WhackAMoleTemplate
{
    /// <summary>
    /// Each hole has a band of ten sorting orders. AddHole uses offsets 0 to 6 of it, so the bands
    /// of two holes never mix.
    /// </summary>
    private const int PointsToWin = 30, RowOrder = 10;
    /// <summary>
    /// Radius also sets how far the scripted player strays from a mole: up to 1.5 * 1.25 * .8 = 1.5
    /// units on each axis.
    /// </summary>
    private const float Radius = 1.5f, HillSize = 2.9f, MoleSize = 2.7f, HillSink = .75f, HammerSize = 2.8f, ScoreSize = 1.05f, PotSize = 2.7f, GiftSize = 1.3f;
    /// <summary>
    /// Both have to stay above the holes: the last of the twelve starts at 11 * 10 - 5 = 105 and
    /// its clods lie at 111. More holes or a larger RowOrder need higher numbers here.
    /// </summary>
    private const int HammerOrder = 130, GiftOrder = 135;
    private static readonly Vector2 field = new(11.25f, 20), scorePlace = new(-4.2f, -8.5f), hammerPlace = new(4.1f, -10);

    /// <summary>Of the lower half; the upper half is the same, turned by half a turn.</summary>
    private static readonly Vector2[] places = [new(-3.6f, -1.3f), new(.1f, -1.9f), new(3.5f, -2), new(-3.5f, -4.9f), new(0, -5.4f), new(3.6f, -5.5f)];

    private static readonly Particles earth = new()
    {
        Pictures = [WhackAMoleArt.Clod],
        Burst = 7,
        Duration = 0,
        Life = (.3f, .6f),
        Size = (.2f, .45f),
        EndSize = .7f,
        Speed = (2, 6),
        Spread = 120,
        Gravity = new(0, -20),
        Spin = (-300, 300),
        Box = new(1.6f, .2f),
    };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Felt, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Dots, .12f);
        List<BucaTalpa> holes = [];
        List<Hammer> hammers = [];
        GameObject gift = game.Child("Gift", active: false);
        gift.Add(new SpriteRenderer { Picture = DizzyStars.Star, Size = GiftSize, Order = GiftOrder });
        var level = new ControllerWhackAMole
        {
            bothDecide = true,
            scoreToWin = PointsToWin,
            raggioBuca = Radius,
            intervalloTempoFacile = new(1.1f, 1.6f),
            intervalloTempoDifficile = new(.75f, 1.1f),
            difficoltaMassima = 30,
            wrongHitPercentageByDifficulty = new(.3f, .03f),
            toccoCPU = game.Child("Bot's finger").Add<ToccoVirtuale>(),
            buche = holes,
            hammers = hammers,
            gift = gift,
            scorePlaces = [scorePlace, -scorePlace],
            difficultyInvervalEasy = new(.47f, .69f),
            difficultyInvervalMedium = new(.52f, .74f),
            difficultyInvervalHard = new(.59f, .79f),
            difficultyInvervalOnline = new(.55f, .78f),
        };
        // Negating a point turns it by half a turn about the middle, which gives the upper six.
        // Sorting from top to bottom sets the index of each hole and with it the drawing order, so
        // a lower mole covers the hill behind it.
        Vector2[] all = [.. places.Concat(places.Select(place => -place)).OrderByDescending(place => place.Y)];
        foreach (Vector2 place in all) holes.Add(AddHole(game, level, place, holes.Count));
        GameObject area = AddArea(game, level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            ScoreSign.Add(game, side, scorePlace, ScoreSize, WhackAMoleArt.Pot, PotSize);
            hammers.Add(AddHammer(game, side));
            // Red gets a control in every match, the other side only if no bot plays it; without a
            // MatchController it gets one too. The control starts on the middle hole of the seat's
            // outer row, at Y -5.4 or 5.4, which is one of the choices.
            if (side == Giocatore.ROSSO || MatchController.Instance is not { CPU: true }) hammers[^1].keys = area.Add(new SeatControl
            {
                Seat = side.ToSeat(),
                Kind = ControlKind.Pointer,
                Choices = all,
                Start = places[4] * side.ToForward(),
                HidesPointer = true,
            });
        }
        // Comes last, so that holes, hammers and touch area exist before the controller enters the
        // game.
        game.Add(level);
    }

    /// <summary>
    /// One trigger over the whole meadow takes the taps, not one for each hole, so Colpisci also
    /// hears of those that hit only grass. It is twice the field in both directions, 22.5 by 40,
    /// and so reaches past the visible edge. The bot's finger is given the same touchable and takes
    /// the same path as a person's.
    /// </summary>
    private static GameObject AddArea(GameObject game, ControllerWhackAMole level)
    {
        GameObject area = game.Child("Meadow");
        area.Add(new BoxCollider { Size = field * 2, IsTrigger = true });
        Touchable touchable = area.Add(new Touchable { everyFingerCounts = true });
        touchable.eventiTocco.onPress.Wire(level.Colpisci);
        level.toccoCPU.listaTouchable = [touchable];
        return area;
    }

    private static BucaTalpa AddHole(GameObject game, ControllerWhackAMole level, Vector2 place, int index)
    {
        // Hole 0 gets -5 for the back of the hill, -3 for the mole, -2 for the bandana, 0 for the
        // rim and 1 for the clods; hole 1 begins at 5. The mole has to lie between back and rim,
        // or it would not seem to sit in the earth.
        int order = index * RowOrder - 5;
        GameObject hole = game.ChildAt("Hole", place), ground = hole.ChildAt("Hill", new(0, -HillSink)), mole = hole.ChildAt("Mole", new(0, -HillSink - .3f));
        ground.Add(new SpriteRenderer { Picture = WhackAMoleArt.Back, Size = HillSize, Order = order });
        ground.Child("Rim").Add(new SpriteRenderer { Picture = WhackAMoleArt.Front, Size = HillSize, Order = order + 5 });
        Figure figure = Figure.Add(mole, WhackAMoleArt.Mole, MoleSize, order + 2, stands: true,
            moods: [Mood.Happy, Mood.Dizzy, Mood.Sleepy], poses: [WhackAMoleArt.Salute(Player.RED), WhackAMoleArt.Salute(Player.BLUE)]);
        ParticleEmitter clods = ground.Add(new ParticleEmitter { Particles = earth, Order = order + 6 });
        // The same emitter serves particelle and particelleColpito, so a change to it shows in
        // both. The one for the return is a copy of earth with 3 clods in place of 7.
        return hole.Add(new BucaTalpa
        {
            controller = level,
            mesh = mole,
            mole = figure,
            bandana = figure.GameObject.Child("Bandana")
                .Add(new SpriteRenderer { Picture = WhackAMoleArt.Bandana(Player.RED), Size = MoleSize, Pivot = new(.5f, 0), Order = order + 3 }),
            particelle = clods,
            particelleRitorno = ground.Add(new ParticleEmitter { Particles = earth with { Burst = 3 }, Order = order + 6 }),
            particelleColpito = clods,
            velocitaUscita = .16f,
            velocitaEntrata = .12f,
        });
    }

    private static Hammer AddHammer(GameObject game, Giocatore side)
    {
        Player player = side.ToPlayer();
        // The second hammer's place is mirrored through the middle, but its picture is not turned.
        // It is therefore lowered by a little more than its own size: 10 - 2.8 * 1.05 = 7.06.
        GameObject hammer = game.ChildAt($"Hammer {side}", side == Giocatore.ROSSO ? hammerPlace : new(-hammerPlace.X, -hammerPlace.Y - HammerSize * 1.05f));
        hammer.Add(new SpriteRenderer { Picture = WhackAMoleArt.Hammer(player), Size = HammerSize, Pivot = new(.5f, .1f), Order = HammerOrder });
        return hammer.Add(new Hammer { player = player });
    }
}

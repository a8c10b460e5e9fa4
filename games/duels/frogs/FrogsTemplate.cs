/*
 * Builds the whole scene of the frog duel in code. Build sets up camera, ground and water, then
 * the pads, then both frogs, and last the controller, which needs the finished frogs and the two
 * insect pools. Places are written for one half of the field and mirrored for the other, so both
 * sides play on the same pond. The layers and tags given here are what Rana later casts against
 * and sorts its contacts by, so they must stay in step with it.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Waters;

namespace Harrowmint.Doravix.Rane;

/// <summary>Lays out the pond and tunes frogs and insects.</summary>
internal static class FrogsTemplate
{
    private const int PointsToWin = 25;
    private const float FrogSize = 2.8f, FrogRadius = .85f, MouthPlace = .9f, TurnSpeed = .95f, PadSize = 3.2f, PadRadius = 1.45f, FlySize = 1.6f, DragonflySize = 2.5f;
    private const float InsectRadius = .5f;
    private const float LilySize = 3, ScoreSize = 1.2f;
    private const string PadLayer = "Pads", InsectLayer = "Insects";
    private const int RainOrder = -8, PadOrder = 0, ShadowOrder = 4, FrogOrder = 20, InsectOrder = 30;
    private static readonly Vector2 field = new(11.25f, 20), scorePlace = new(-4.25f, -8.6f), keyPlace = new(2.9f, -8.9f);
    /// <summary>
    /// Used for frogs and insects alike, so that shadows look the same throughout.
    /// </summary>
    private static readonly Color shadow = ((Color)Palette.Ink).WithAlpha(.27f);

    /// <summary>The pads of the lower half. The upper half is the same, turned by half a turn, and one lies in the middle.</summary>
    private static readonly Vector2[] pads = [new(-.5f, -7.9f), new(3.6f, -5.4f), new(-3.5f, -4.5f), new(3.5f, -1.2f)];

    /// <summary>Between the pads, where only a jump comes past.</summary>
    private static readonly Vector2[] insects = [new(1.6f, -6.6f), new(-2.2f, -6.3f), new(.1f, -4.9f), new(3.6f, -3.3f), new(-1.8f, -2.3f), new(1.4f, -2.7f), new(-3.5f, -1.7f)];

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Lagoon, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Dots, .1f);
        Water.AddRings(game, field, RainOrder);
        int count = 0;
        AddPad(game, Vector2.Zero, count++);
        // Negating both coordinates is half a turn: (3.6, -5.4) also gives (-3.6, 5.4). Four
        // places make eight pads, numbered 1 to 8 after the middle one, which is 0.
        foreach (Vector2 place in pads)
            foreach (int way in new[] { 1, -1 }) AddPad(game, place * way, count++);
        Rana red = AddFrog(game, Giocatore.ROSSO), blue = AddFrog(game, Giocatore.BLU);
        // The seven insect places are mirrored too, which makes fourteen marks shared by flies and
        // dragonflies. With 25 points to win, five dragonflies are enough if nothing is lost on
        // the way.
        var level = new ControllerRane
        {
            bothDecide = true,
            punteggioPerVincere = PointsToWin,
            sogliaSpawnMinima = 1.2f,
            sogliaSpawnMassima = 2.6f,
            valoreSogliaCPU = new(1.5f, .75f, .5f),
            redFrog = red,
            ranaBlu = blue,
            posizioniSpawnMosca = [.. from place in insects from way in new[] { 1, -1 } select game.Mark("Insect", new(place * way, 0))],
            poolMosche = AddInsects(game, Rana.FlyTag, FrogsArt.FlyDown, FrogsArt.FlyUp, FlySize),
            poolLibellule = AddInsects(game, Rana.DragonflyTag, FrogsArt.DragonflyDown, FrogsArt.DragonflyUp, DragonflySize),
        };
        // The controller may come after the frogs because Rana looks it up only when it first
        // needs it.
        game.Add(level);
    }

    /// <summary>
    /// The index sets both the angle and the picture. Pad 3, for example, is turned by 411 degrees,
    /// which is the same as 51, and the remainder keeps the picture number below FrogsArt.Pads.
    /// </summary>
    private static void AddPad(GameObject game, Vector2 place, int index)
    {
        GameObject pad = game.Child("Pad");
        pad.Layer = game.World.Layers[PadLayer];
        pad.Transform.LocalPosition = new(place, 0);
        // None lies like its neighbour.
        pad.Transform.LocalAngle = index * 137;
        pad.Add(new CircleCollider { Radius = PadRadius, IsTrigger = true });
        pad.Add(new SpriteRenderer { Picture = FrogsArt.Pad(index % FrogsArt.Pads), Size = PadSize, Order = PadOrder });
    }

    private static Rana AddFrog(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        ScoreSign.Add(game, side, scorePlace, ScoreSize, FrogsArt.Lily, LilySize);

        // Shadow and eyes are children of the game, not of the frog. The frog shrinks to nothing
        // when it sinks, and the eyes must show at full size in that very place, so they start
        // inactive and Rana moves them there.
        GameObject thing = game.Child($"Frog {side}"), shade = game.Child("Shadow"), eyes = game.Child("Eyes", active: false);
        eyes.Add(new SpriteRenderer { Picture = FrogsArt.Peek(side), Size = FrogSize * .8f, Order = FrogOrder });
        eyes.Add(Transitions.Snap());
        thing.Tag = Rana.FrogTag;
        // Others see through it to the pads.
        thing.Layer = game.World.Layers["Frogs"];
        // The hidden place lies behind the first pad of its own side. With forward 1 it is (-.5,
        // -12.8), and the mouth .9 further up is 4 from the middle of the pad at (-.5, -7.9),
        // within the jump of 5. Moving that pad or shortening the jump can make the frog miss it
        // on its way in.
        Rana frog = thing.Add(new Rana
        {
            giocatore = side,
            layerMaskNinfee = game.World.Layers.Mask(PadLayer),
            layerMaskInsetti = game.World.Layers.Mask(InsectLayer),
            raggioRana = .45f,
            curvaSalto = CurvaAnimazione.Smooth(),
            myCollider = thing.Add(new CircleCollider { Radius = FrogRadius, IsTrigger = true }),
            posizioneBocca = thing.Mark("Mouth", new(0, MouthPlace, 0)),
            scriptRotazione = thing.Add(new Rotazione { rotazione = new(0, 0, TurnSpeed), timeIndipendent = false }),
            posizioneNascostaSpawn = new(pads[0].X * forward, -forward * (field.Y / 2 + FrogSize), 0),
            figure = Figure.Add(thing, mood => FrogsArt.Look(side, mood), FrogSize, FrogOrder, poses: [FrogsArt.Jump(side), FrogsArt.Splat(side)]),
            ombra = shade.Add(new SpriteRenderer { Picture = FrogsArt.Look(side, Mood.Happy), Size = FrogSize, Color = shadow, Order = ShadowOrder }),
            periscope = eyes,
            splashAcqua = Water.AddSplash(game, FrogSize, FrogOrder + 1),
        });
        HalfField half = HalfField.Add(game, side, field);
        // keyPlace is mirrored in the coordinates of the world first, and only then turned into
        // those of the half field that holds the button.
        SeatPad pad = half.AddButton(half.Transform.ToLocal(new(keyPlace * forward, 0)).AsVector2());
        pad.TakesAllAgainstBot = true;
        // Presses go straight to Salta, which ignores those that come in the air or after a fall,
        // so nothing is checked here.
        pad.onPress.Wire(frog.Salta);
        return frog;
    }

    private static PoolSystem AddInsects(GameObject game, string tag, Picture down, Picture up, float size) => game.Child("Insects").Add(new PoolSystem
    {
        numeroOggetti = 5,
        modello = insect =>
        {
            // Rana tells the worth of an insect by this tag alone.
            insect.Tag = tag;
            insect.Layer = insect.World.Layers[InsectLayer];
            // The collider sits on the insect itself, while picture and shadow are children.
            // Insect moves only the children, so the place where it can be caught stays still.
            insect.Add(new CircleCollider { Radius = InsectRadius, IsTrigger = true });
            insect.Add(Transitions.Snap());
            insect.Add(new Insect
            {
                WingsDown = down,
                WingsUp = up,
                figure = insect.Child("Look").Add(new SpriteRenderer { Picture = down, Size = size, Order = InsectOrder }),
                ombra = insect.Child("Shadow").Add(new SpriteRenderer { Picture = down, Size = size, Order = ShadowOrder, Color = shadow }),
            });
        },
    });
}

/*
 * Builds the scene of the chopping duel. Build makes a clearing with its own view for each side,
 * puts a lumberjack and a tree into both, and then wires the pads to the one controller they
 * share. Trunk, lumberjack and scenery are children of their clearing, so their positions are
 * counted from its middle. BuildPiece is not called here: the tree gets it as a callback and runs
 * it for each piece it grows.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Lumberjack;

/// <summary>Lays out the two clearings and tunes the race.</summary>
internal static class LumberjackTemplate
{
    /// <summary>Clean chops that win: about a minute.</summary>
    public const int ChopsToWin = 150;
    private const float FigureSize = 2.75f, Ground = 2.1f, BranchRise = .4f, FigurePlace = 1.95f, StunSeconds = 1.3f;
    private const float PadPlace = 3.7f, PadHeight = 1, PadSize = 1.5f, ScoreSize = 1.05f;

    /// <summary>From one clearing to the other, far out of each other's view.</summary>
    private const float Apart = 100;
    /// <summary>
    /// The gaps leave room for neighbours: the meadow takes -99, just over the firs, and a branch
    /// takes 9, just under its log.
    /// </summary>
    private const int SceneryOrder = -100, BoardOrder = -6, TrunkOrder = 10, FigureOrder = 30, EffectOrder = 40;
    private static readonly Vector2 field = new(10, 8.9f);

    /// <summary>
    /// Both sides' emitters use this one object, so a change here shows in both clearings.
    /// </summary>
    private static readonly Particles chips = new()
    {
        Pictures = [LumberjackArt.Chip],
        Burst = 7,
        Duration = 0,
        Life = (.3f, .55f),
        Size = (.16f, .34f),
        EndSize = .8f,
        Speed = (3, 7),
        Spread = 100,
        Drag = 2,
        Angle = (0, 360),
        Spin = (-500, 500),
    };

    public static void Build(GameObject game)
    {
        // The clearings come first because lumberjacks and pads are hung into them.
        HalfField red = AddClearing(game, Giocatore.ROSSO), blue = AddClearing(game, Giocatore.BLU);
        var level = new LumberjackController
        {
            redPlayer = AddLumberjack(red),
            bluePlayer = AddLumberjack(blue),
            bothDecide = true,
            punteggioPerVincere = ChopsToWin,
            differenzaDiPunteggioPerEstremiDifficolta = 20,
            minMaxDelay = new(.24f, .56f),
            minMaxSuccessRate = new(.9f, 1),
            hitSound = Sounds.Chop,
            intervalloDifficoltaEasy = new(.42f, .68f),
            intervalloDifficoltaMedium = new(.54f, .82f),
            intervalloDifficoltaHard = new(.64f, .93f),
            onlineDifficultyRange = new(.54f, .84f),
        };
        // A press calls the controller, so the pads can be wired only once it exists.
        AddHands(red, level);
        AddHands(blue, level);
        game.Add(level);
    }

    private static HalfField AddClearing(GameObject game, Giocatore side)
    {
        GameObject place = game.Child($"Clearing {side}");
        // Blue's place is 100 to the right, ten times the field's width of 10, so neither view
        // catches the other clearing.
        place.Transform.LocalPosition = new(side == Giocatore.ROSSO ? 0 : Apart, 0, 0);
        // This has to come before anything that reads half.View: the ground below and the shaker
        // in AddLumberjack both take it as not null.
        HalfField half = HalfField.AddView(place, side, field, Palette.Mint);
        GameGround.Add(half.View!, Pattern.Stripes, .12f);
        AddScenery(half, LumberjackArt.Firs, Ground + 1.9f, SceneryOrder, .3f);
        AddScenery(half, LumberjackArt.Meadow, Ground - 3.4f, SceneryOrder + 1);
        ScoreSign.Add(half, new(0, PadHeight), ScoreSize, LumberjackArt.Board, 100 / LumberjackArt.Unit, BoardOrder);
        return half;
    }

    private static void AddScenery(HalfField half, Picture picture, float height, int order, float alpha = 1)
    {
        GameObject thing = half.GameObject.Child(picture.Name);
        thing.Transform.LocalPosition = new(0, height, 0);
        thing.Add(new SpriteRenderer { Picture = picture, Size = 100 / LumberjackArt.Unit, Color = Color.White.WithAlpha(alpha), Order = order });
    }

    private static void AddHands(HalfField half, LumberjackController level)
    {
        (SeatPad left, SeatPad right) = half.AddSides(new(PadPlace, PadHeight));
        foreach (SeatPad pad in new[] { left, right })
        {
            pad.GameObject.Add(new SpriteRenderer { Picture = LumberjackArt.Pad, Size = PadSize, FlipX = pad == right, Order = BoardOrder });
            // The loop has a fresh pad variable on each turn, so each handler keeps its own: the
            // left pad sends true, the right one false.
            pad.onPress.Wire(() => level.Hit(half.Side, pad == left));
        }
    }

    private static Lumberjack AddLumberjack(HalfField half)
    {
        GameObject trunk = half.GameObject.Child("Tree"), place = half.GameObject.Child("Lumberjack"), notch = half.GameObject.Child("Notch");
        // Piece 0 sits at the trunk's origin and is drawn around its middle, so half a log's
        // height lifts its lower edge onto the ground.
        trunk.Transform.LocalPosition = new(0, Ground + LumberjackArt.LogHeight / 2, 0);
        place.Transform.LocalPosition = new(-FigurePlace, Ground, 0);
        // Chips fly from 2.1 + 2.75 * .35, about 3.06, which is roughly a third of the way up the
        // figure.
        notch.Transform.LocalPosition = new(0, Ground + FigureSize * .35f, 0);
        Figure figure = Figure.Add(place, mood => LumberjackArt.Look(half.Side, mood), FigureSize, FigureOrder, stands: true, poses: [LumberjackArt.Chop(half.Side)]);
        figure.Circling = LumberjackArt.Chick;
        // The tree's reach is 8.9 * 1.5 = 13.35, counted from the trunk's origin. Pieces are added
        // until the stack is that high, so a reach below the top of the view would let the player
        // see the trunk end.
        return place.Add(new Lumberjack
        {
            side = half.Side,
            figure = figure,
            tree = trunk.Add(new Tree
            {
                parent = trunk.Child("Standing").Transform,
                trunkVerticalSize = LumberjackArt.LogHeight,
                fallDuration = .07f,
                force = new(15, 5),
                rotation = new(220, 420),
                reach = field.Y * 1.5f,
                trunkPiecePrefab = BuildPiece,
            }),
            hit = notch.Add(new ParticleEmitter { Particles = chips, Order = EffectOrder }),
            view = half.View!.GameObject.Add(Shaker.OnScreen()),
            source = place.Add(new AudioSource { Sound = LumberjackSounds.Birds, Loop = true }),
            pitchCurve = Curve.Through((0, 1.15f), (1, .9f)),
            stunDuration = StunSeconds,
        });
    }

    private static void BuildPiece(GameObject thing, int branch)
    {
        // 0 is a bare log; otherwise the sign gives the side, and it serves as a factor for the
        // position below.
        if (branch != 0)
        {
            GameObject arm = thing.Child("Branch");
            // Half of both lengths together would set branch and log edge to edge; the .5 taken
            // off pushes the branch .25 into the wood, so no gap shows.
            arm.Transform.LocalPosition = new(branch * (LumberjackArt.LogWidth + LumberjackArt.BranchLength - .5f) / 2, BranchRise, 0);
            // The picture points to the right and is flipped for -1. One order below the log, its
            // inner end stays hidden.
            arm.Add(new SpriteRenderer { Picture = LumberjackArt.Branch, Size = 1, FlipX = branch < 0, Order = TrunkOrder - 1 });
        }
        thing.Add(new SpriteRenderer { Picture = LumberjackArt.Log, Size = 1, Order = TrunkOrder });
    }
}

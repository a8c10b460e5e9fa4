/*
 * Builds the whole scene of a hot potato duel under one game object: camera and ground, potato,
 * table, onlooker, six mitts, controller, and a sign and throw button for each side. Build is the
 * entry and its order matters: the potato comes first because the onlooker and the controller both
 * take it, and the mitts join the controller's list before the controller joins the game. AddMitt
 * and AddPotato each assemble child objects and return the component that ties them together.
 * After that a press on a side's button leads to the controller's Throw for that side.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HotPotato;

/// <summary>Sets the table, and tunes how fast a potato burns.</summary>
internal static class HotPotatoTemplate
{
    /// <summary>
    /// Equal by chance, not linked: one is the score that wins, the other the number of places in
    /// the ring. Mitts has to stay even, since sides alternate by index; with five, the first and
    /// the last would be red neighbours.
    /// </summary>
    private const int PotatoesToWin = 6, Mitts = 6;
    private const float MittSize = 3.35f, PotatoSize = 2.1f, MashSize = 3.4f, AimSize = 1.5f, TableSize = 1.05f, CatSize = 3.3f, SignSize = 2.1f, ScoreSize = 1;
    /// <summary>
    /// The gaps are used by offsets further down: the cat at 3, mitt faces at 11, the potato's
    /// shadow at 28, its aim and trail at 29. Keep MittOrder + 1 below PotatoOrder - 2, or the
    /// potato's shadow no longer lies over the mitts.
    /// </summary>
    private const int TableOrder = -10, ShadowOrder = 4, MittOrder = 10, PotatoOrder = 30, SteamOrder = 34;

    // The ring is as high as the screen lets it be. Neighbours belong to different sides.
    private static readonly Vector2 ring = new(4, 6.3f), field = new(11.25f, 20), signPlace = new(3.9f, -8.5f), keyPlace = new(-3.4f, -8.5f);

    /// <summary>
    /// With an infinite Duration the steam has no end of its own. AddPotato does not set
    /// PlaysAtOnce on its emitter either, as Water does for its rings.
    /// </summary>
    private static readonly Particles steam = new()
    {
        Pictures = [HotPotatoArt.Steam],
        Rate = 22,
        Duration = float.PositiveInfinity,
        Life = (.5f, .9f),
        Size = (.8f, 1.3f),
        EndSize = 1.8f,
        FadeFrom = .2f,
        Speed = (.8f, 1.6f),
        Spread = 40,
        Radius = .3f,
    };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Clay, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Shapes, .1f);
        Ball potato = AddPotato(game);
        game.Child("Table").Add(new SpriteRenderer { Picture = HotPotatoArt.Table, Size = TableSize, Order = TableOrder });
        Onlooker.Add(game, Vector2.Zero, HotPotatoArt.Cat, CatSize, ShadowOrder - 1).Watch(potato.Transform, new(0, CatSize * .02f), CatSize * .32f, HotPotatoArt.Fur);
        // Handed to the controller while still empty; the loop below fills it before the
        // controller is added to the game.
        var people = new List<Character>();
        // Each speed range repeats the ends of its curve, as 70 and 260 for easy, so change both
        // together. Harder levels start faster, reach their top sooner (25 instead of 35) and snap
        // within a smaller angle. As for maxThrowDistance, the middles of neighbouring mitts are
        // about 4.7 or 6.3 apart, while mitts straight across the ring are at least 9.4 apart,
        // beyond 8.6.
        var level = new HotPotatoController
        {
            punteggioPerVincere = PotatoesToWin,
            characters = people,
            ball = potato,
            maxAngle = 190,
            throwSpeed = 13,
            maxThrowDistance = 8.6f,
            easyAngleSnap = 26,
            mediumAngleSnap = 21,
            hardAngleSnap = 17,
            easyCurve = Curve.Through((0, 70), (15, 150), (35, 260)),
            mediumCurve = Curve.Through((0, 85), (12, 180), (30, 300)),
            hardCurve = Curve.Through((0, 100), (10, 210), (25, 340)),
            speedEasyMinMax = new(70, 260),
            speedMediumMinMax = new(85, 300),
            speedHardMinMax = new(100, 340),
            intervalloDifficoltaEasy = new(.3f, .9f),
            intervalloDifficoltaMedium = new(.34f, .92f),
            intervalloDifficoltaHard = new(.36f, .94f),
            onlineDifficultyRange = new(.42f, .97f),
        };
        // Steps of 60 degrees, starting at -90 so that the first mitt, a red one, sits at the
        // bottom: (0, -6.3). The next is blue at -30 degrees, about (3.46, -3.15), and the fourth
        // is blue at the top. Multiplying by ring stretches the circle to an ellipse.
        for (int i = 0; i < Mitts; i++)
        {
            (float sin, float cos) = MathF.SinCos((i * 360f / Mitts - 90) * MathF.PI / 180);
            people.Add(AddMitt(game, i % 2 == 0 ? Giocatore.ROSSO : Giocatore.BLU, new Vector2(cos, sin) * ring));
        }
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            ScoreSign.Add(game, side, signPlace, ScoreSize, HotPotatoArt.Sign, SignSize);
            HalfField half = HalfField.Add(game, side, field);
            // keyPlace is meant in the world, but the button belongs to the half, so the place is
            // converted to the half's own space first. A negative ToForward flips both
            // coordinates, which puts the other side's button diagonally across the table.
            SeatPad pad = half.AddButton(half.Transform.ToLocal(new(keyPlace * side.ToForward(), 0)).AsVector2());
            pad.TakesAllAgainstBot = true;
            // The loop variable is new in each round of the foreach, so each button keeps its own
            // side.
            pad.onPress.Wire(() => level.Throw(side));
        }
    }

    /// <summary>
    /// The hand starts with the picture that is not ready, and the face lies one order above it.
    /// Sizes follow MittSize, so ballPivot is 3.35 × .52, about 1.74; catchRadius is a number of
    /// its own and has to be adjusted by hand if the mitt changes size.
    /// </summary>
    private static Character AddMitt(GameObject game, Giocatore side, Vector2 place)
    {
        GameObject mitt = game.Child($"Mitt {side}");
        mitt.Transform.LocalPosition = new(place, 0);
        GameObject shadow = mitt.Child("Shadow");
        shadow.Transform.LocalPosition = new(0, -.22f, 0);
        shadow.Add(new SpriteRenderer { Picture = HotPotatoArt.Shadow, Size = MittSize * .8f, Color = Color.White.WithAlpha(.25f), Order = ShadowOrder });
        return mitt.Add(new Character
        {
            color = side,
            catchRadius = 1.35f,
            ballPivot = MittSize * .52f,
            hand = mitt.Child("Hand").Add(new SpriteRenderer { Picture = HotPotatoArt.Mitt(side, false), Size = MittSize, Order = MittOrder }),
            face = Figure.Add(mitt, mood => HotPotatoArt.Face(side, mood), MittSize * .8f, MittOrder + 1,
                moods: [Mood.Happy, Mood.Angry, Mood.Shocked, Mood.Joy, Mood.Sad, Mood.Sleepy]),
        });
    }

    private static Ball AddPotato(GameObject game)
    {
        // Lift and Shadow are siblings, so the figure can rise without taking its shadow along.
        // Mash starts inactive, as does Aim further down.
        GameObject potato = game.Child("Potato"), lift = potato.Child("Lift"), shadow = potato.Child("Shadow"), mash = potato.Child("Mash", active: false);
        shadow.Add(new SpriteRenderer { Picture = HotPotatoArt.Shadow, Size = PotatoSize * .95f, Color = Color.White.WithAlpha(.3f), Order = PotatoOrder - 2 });
        mash.Add(new SpriteRenderer { Picture = HotPotatoArt.Mash, Size = MashSize, Order = PotatoOrder });
        mash.Add(Transitions.Snap());
        // The trail sits on the potato itself, not on Lift, so it follows the place on the table
        // and not the height. It starts without emitting, and both its colours are the same yellow
        // so that only the opacity fades. The floor is .2 smaller than the ring on either axis.
        return potato.Add(new Ball
        {
            lift = lift.Transform,
            look = Figure.Add(lift, HotPotatoArt.Potato, PotatoSize, PotatoOrder, Mood.Shocked, moods: [Mood.Shocked, Mood.Sleepy]),
            shadow = shadow,
            aim = potato.Child("Aim", active: false).Add(new SpriteRenderer { Picture = HotPotatoArt.Aim, Size = AimSize, Order = PotatoOrder - 1 }),
            mash = mash,
            floor = new(3.8f, 6.1f),
            steam = potato.Child("Steam").Add(new ParticleEmitter { Particles = steam, Order = SteamOrder }),
            trail = potato.Add(new TrailRenderer
            {
                Time = .2f,
                StartWidth = PotatoSize * .7f,
                StartColor = ((Color)Palette.Sun).WithAlpha(.9f),
                EndColor = ((Color)Palette.Sun).WithAlpha(0),
                IsEmitting = false,
                Order = PotatoOrder - 1,
            }),
        });
    }
}

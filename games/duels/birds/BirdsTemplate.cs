/*
 * Builds the scene of the bird game and holds the numbers that tune it. Build makes camera and
 * background, then the controller with its birds, spikes and walls, and last a seat for each side,
 * whose button calls the controller's Jump. Blue's things are red's turned half around the middle,
 * by way of ToForward. Positions at the edges are left to the controller, which fits them to the
 * window.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HappyBirds;

/// <summary>Lays out the sky between the cactuses and tunes how one flies in it.</summary>
internal static class BirdsTemplate
{
    // The last one ends below the way out.
    private const int RoundsToWin = 5, Spikes = 10;
    /// <summary>
    /// BirdRadius is what counts for a hit, and BirdSize only what is seen.
    /// </summary>
    private const float BirdSize = 2.65f, BirdRadius = .68f, Thickness = .75f;
    private const float SpikeSize = 1.65f, SpikeLength = 1.15f, SpikeGap = 1.5f, SpikeHalfHeight = .42f;
    private const float CloudSize = 1.1f, ScoreSize = 1.6f;
    private const float ChickSize = 1.35f, NestSize = 3.4f;
    /// <summary>
    /// Spikes lie below the walls, which hide them while they are drawn in.
    /// </summary>
    private const int SkyOrder = -20, CloudOrder = -10, SpikeOrder = 5, WallOrder = 10, BirdOrder = 20;
    private static readonly Vector3 nestPlace = new(-2.6f, -8.7f, 0);
    private static readonly Vector2 field = new(11.25f, 20), cloudPlace = new(0, -5), keyPlace = new(0, -7.8f);

    /// <summary>
    /// The controller must exist before the seats, as their buttons call it. Spikes are made in
    /// order of height, from below: the search for a gap takes neighbours in the list for
    /// neighbours on the wall.
    /// </summary>
    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Lagoon, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Rays, .16f);
        // A size of 1 stands for 100 art units, so 100 / 96 makes 96 of them one world unit.
        game.Child("Sky").Add(new SpriteRenderer { Picture = BirdsArt.Sky, Size = 100 / BirdsArt.Unit, Order = SkyOrder });
        var level = new HappyBirdsController
        {
            punteggioPerVincere = RoundsToWin,
            redBird = AddBird(game, Giocatore.ROSSO),
            blueBird = AddBird(game, Giocatore.BLU),
            cam = camera,
            spikeController = game.Add(new SpikeController
            {
                spikes = [.. Enumerable.Range(0, Spikes).Select(i => (AddSpike(game, i, true), AddSpike(game, i, false)))],
                length = SpikeLength,
                halfHeight = SpikeHalfHeight,
                delayBeforeNextSpike = .3f,
                slideSeconds = .25f,
            }),
            leftWall = AddWall(game, "Left", 0),
            rightWall = AddWall(game, "Right", 180),
            floor = AddWall(game, "Floor", 90),
            ceiling = AddWall(game, "Ceiling", -90),
            thickness = Thickness,
            xSpeed = 4.7f,
            delayBeforeNextRound = 1.1f,
            PVPSpikeInterval = (3, 5),
            easySpikeInterval = (2, 4),
            mediumSpikeInterval = (3, 5),
            hardSpikeInterval = (3, 6),
            yOffset = .7f,
            jumpDelay = .025f,
            intervalloDifficoltaEasy = new(0, .22f),
            intervalloDifficoltaMedium = new(0, .32f),
            intervalloDifficoltaHard = new(0, 1),
            onlineDifficultyRange = new(0, .4f),
        };
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) AddSeat(game, side, level);
    }

    private static void AddSeat(GameObject game, Giocatore side, HappyBirdsController level)
    {
        HalfField half = HalfField.Add(game, side, field);
        // The place is reckoned from the middle of the game and then turned into the half's own
        // coordinates. Jump itself ignores presses while tapping is off.
        half.AddButton(half.Transform.ToLocal(new(keyPlace * side.ToForward(), 0)).AsVector2()).onPress.Wire(() => level.Jump(side));
        AddNest(game, side);
        ScoreSign.Add(game, side, cloudPlace, ScoreSize, BirdsArt.Cloud, CloudSize, CloudOrder);
    }

    /// <summary>Its family sits on the floor, under the way of those who fall.</summary>
    private static void AddNest(GameObject game, Giocatore side)
    {
        GameObject nest = game.Child($"Nest {side}");
        nest.Transform.LocalPosition = nestPlace * side.ToForward();
        nest.Transform.LocalAngle = side == Giocatore.ROSSO ? 0 : 180;
        // The middle chick sits .2 higher than its neighbours. The nest has a higher order than
        // the chicks and covers their lower parts.
        for (int i = -1; i <= 1; i++) Onlooker.Add(nest, new(i * .85f, i == 0 ? .62f : .42f), mood => BirdsArt.Chick(side, mood), ChickSize, CloudOrder + 2, side);
        nest.Add(new SpriteRenderer { Picture = BirdsArt.Nest, Size = NestSize, Order = CloudOrder + 4 });
    }

    /// <summary>
    /// With a jumpForce of 8.6 against a gravity of 24, a flap lifts a bird by 8.6 * 8.6 / 48,
    /// about 1.5 units, in .36 seconds. That is roughly the distance between two spikes, so tune
    /// these together.
    /// </summary>
    private static Bird AddBird(GameObject game, Giocatore side)
    {
        // Birds, spikes and walls are all children of the game object. The hit test compares their
        // local positions directly, so a parent of its own for one of them would upset it.
        GameObject thing = game.Child($"Bird {side}");
        return thing.Add(new Bird
        {
            color = side,
            figure = Figure.Add(thing, mood => BirdsArt.Look(side, mood), BirdSize, BirdOrder, poses: [BirdsArt.Flap(side), BirdsArt.Dead(side)]),
            feathers = thing.Add(new ParticleEmitter { Particles = Feathers(side), Order = BirdOrder - 1 }),
            radius = BirdRadius,
            beginHeight = -2.2f,
            gravity = 24,
            gravityAfterDead = 30,
            jumpForce = 8.6f,
            bounceRatio = .6f,
            rotationOnDeath = 700,
        });
    }

    /// <summary>
    /// One emitter serves two events: a flap sends out a single feather with Burst(1), and death
    /// calls Play.
    /// </summary>
    private static Particles Feathers(Giocatore side) => new()
    {
        Pictures = [BirdsArt.Feather(side)],
        Burst = 9,
        Duration = 0,
        Life = (.8f, 1.6f),
        Size = (.4f, .75f),
        EndSize = 1,
        Speed = (1.5f, 5),
        Drag = 2.5f,
        // Feathers sink the way their bird does.
        Gravity = new(0, -3.5f * side.ToForward()),
        Angle = (0, 360),
        Spin = (-160, 160),
    };

    private static Transform AddSpike(GameObject game, int index, bool isLeft)
    {
        GameObject spike = game.Child("Spike");
        // Ten spikes stand from -6.75 to 6.75, evenly around the middle. SpikeController reads the
        // height back from here and sets only x anew, so 0 will do for that.
        spike.Transform.LocalPosition = new(0, (index - (Spikes - 1) / 2f) * SpikeGap, 0);
        // The object lies where the finger leaves its wall.
        const float Root = .03f + SpikeLength / SpikeSize;
        // The finger points left, as the right wall needs it, and is flipped for the left one,
        // pivot included. Root comes to .03 + 1.15 / 1.65, about .73 of the width, which leaves
        // SpikeLength between the pivot and a point just inside the tip's edge. So what is seen
        // agrees with the length used for hits.
        spike.Add(new SpriteRenderer { Picture = BirdsArt.Spike, Size = SpikeSize, FlipX = isLeft, Pivot = new(isLeft ? 1 - Root : Root, .5f), Order = SpikeOrder });
        return spike.Transform;
    }

    private static Transform AddWall(GameObject game, string name, float angle)
    {
        GameObject wall = game.Child(name), look = wall.Child("Look");
        wall.Transform.LocalAngle = angle;
        // The stem is 120 / 96 = 1.25 wide, so a middle at .75 - .625 = .125 puts its inner edge
        // at Thickness, where the controller lets birds turn. The wall's angle points that edge
        // inwards on all four sides.
        look.Transform.LocalPosition = new(Thickness - BirdsArt.Wall.Width / BirdsArt.Unit / 2, 0, 0);
        look.Add(new SpriteRenderer { Picture = BirdsArt.Wall, Size = 100 / BirdsArt.Unit, Order = WallOrder });
        return wall.Transform;
    }
}

/*
 * Assembles a bird's object tree inside the object handed in and returns the component that drives
 * it. Physics sits on the root, whose origin is the middle of the box; the feet and the figure
 * hang half a height lower. Build hands the body, feet, look and emitters to CharacterStackJump,
 * which switches looks through BirdLook. BirdLook in turn scales the figure and leaves the
 * colliders alone.
 */
using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Puts a bird together: a box that falls, feet that feel, and three looks.</summary>
internal static class BirdTemplate
{
    /// <summary>Width of what bumps into things, and units that 100 of its art take.</summary>
    public const float Width = .9f, Size = 1.35f;
    private const float Height = .96f, FeetHeight = .06f, Mass = 1.1f;
    private const int Order = 50, EffectOrder = 60;

    private static readonly Particles feathers = new()
    {
        Pictures = [BirdArt.Feather],
        Burst = 9,
        Rate = 16,
        Duration = .7f,
        Life = (.8f, 1.3f),
        Size = (.45f, .8f),
        EndSize = .8f,
        Speed = (1.5f, 4.5f),
        Drag = 3,
        Gravity = new(0, -2.5f),
        Angle = (0, 360),
        Spin = (-260, 260),
    };

    private static readonly Particles dust = new()
    {
        Colors = [Palette.White],
        Burst = 10,
        Life = (.25f, .45f),
        Size = (.25f, .5f),
        Speed = (1, 3.2f),
        Direction = 90,
        Spread = 170,
        Drag = 4,
        Box = new(1, 0),
    };

    public static CharacterStackJump Build(GameObject root, Player player, int whatIsGround)
    {
        // The stump's top is the lane's zero, so the middle of the box must be at .48 for the
        // soles to touch it.
        root.Transform.LocalPosition = new(0, Height / 2, 0);
        // The freezes keep the bird upright and in the middle when a brick pushes from the side;
        // Fall lifts them and EndFlight sets them again.
        Body2D body = root.Add(new Body2D { Mass = Mass, FreezeX = true, FreezeRotation = true, CanSleep = false });
        root.Add(new BoxCollider { Size = new(Width, Height), Friction = 0 });
        GameObject bottom = root.Child("Feet");
        // A brick's air box checks this tag to set isBrickPassed; without it a good landing would
        // be judged a failed jump.
        bottom.Tag = CharacterStackJump.FeetTag;
        bottom.Transform.LocalPosition = new(0, -Height / 2, 0);
        // A little above the soles, so that a toe that only just clears an edge still counts.
        bottom.Add(new BoxCollider { Size = new(Width, FeetHeight), Offset = new(0, FeetHeight * 1.5f), IsTrigger = true });
        return root.Add(new CharacterStackJump
        {
            body = body,
            look = AddLook(root, player),
            bottom = bottom.Transform,
            bottomHitboxSize = .1f,
            whatIsGround = whatIsGround,
            landingEffect = bottom.Add(new ParticleEmitter { Particles = dust, Order = EffectOrder }),
            fallingTrail = root.Add(new ParticleEmitter { Particles = feathers, Order = EffectOrder }),
        });
    }

    /// <summary>The figure stands on its object, so that it is squashed towards the ground.</summary>
    private static BirdLook AddLook(GameObject root, Player player)
    {
        GameObject figure = root.Child("Figure");
        figure.Transform.LocalPosition = new(0, -Height / 2, 0);
        GameObject standing = AddState(figure, "Standing", BirdArt.Standing(player, Mood.Happy));
        GameObject jumping = AddState(figure, "Jumping", BirdArt.Flying(player)), hit = AddState(figure, "Hit", BirdArt.Hit(player));
        standing.Add(new Scala { tipoScala = Scala.TipoScala.Relativa, scalaFinale = new(1, 1.03f, 1), velocita = .5f, offsetAnimazione = player == Player.RED ? 0 : .4f });
        foreach (int side in new[] { -1, 1 }) AddWing(jumping, player, side);
        hit.Add(new Rotazione { rotazione = new(0, 0, 9), timeIndipendent = false });
        hit.Add<TowardsViewer>();
        // The order must match the constants Standing 0, Jumping 1 and Hit 2, since BirdLook.Show
        // takes the state as an index.
        return figure.Add(new BirdLook { states = [standing, jumping, hit], standing = standing.Need<SpriteRenderer>() });
    }

    private static GameObject AddState(GameObject figure, string name, Picture picture)
    {
        // CharacterStackJump starts in state 0 and skips a change to the state it is already in,
        // so the standing look has to be active from the start.
        GameObject state = figure.Child(name, active: name == "Standing");
        state.Transform.LocalPosition = new(0, BirdArt.Soles / 100 * Size, 0);
        state.Add(new SpriteRenderer { Picture = picture, Size = Size, Order = Order });
        return state;
    }

    private static void AddWing(GameObject body, Player player, int side)
    {
        const float Share = .5f;
        GameObject shoulder = body.Child("Wing");
        shoulder.Transform.LocalPosition = new(side * Size * .3f, 0, 0);
        // One drawing serves both sides: a scale of -1 mirrors it about the pivot near its inner
        // edge.
        shoulder.Transform.LocalScale = new(side, 1, 1);
        shoulder.Add(new SpriteRenderer { Picture = BirdArt.Wing(player), Size = Size * Share, Pivot = new(.1f, .5f), Order = Order - 1 });
        shoulder.Add(new Pendolo { angolo = 38 * side, velocita = 7, timeIndipendent = false });
    }
}

/*
 * Builds what one player sees and plays with, and binds it into a StackJump component. The stump
 * and the bird come first, then the view, whose camera and tap button the lane needs, and last the
 * lane itself. Bricks are made later: the lane gets a function for that, with the player and the
 * ground layer already filled in. The controller passes in an inactive object, calls Init on the
 * result and then activates it.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Lays out one lane: stump, bird, and the view that climbs with it. The middle of the stump's top is the lane's origin.</summary>
internal static class LaneTemplate
{
    /// <summary>
    /// Shared by stump and bricks, so that a single bit in the bird's mask covers both.
    /// </summary>
    private const string GroundLayer = "Bricks";

    /// <summary>Bricks start that far from the middle, beyond the edge of the widest view.</summary>
    public const float BrickStart = 6.4f;
    private const float BirdReturn = 4.9f, BirdReturnHeight = 1.5f, ScoreSize = .9f, BalloonSize = 2.7f;
    private const int StumpOrder = 5, ConfettiOrder = 80;
    /// <summary>
    /// Static fields are set in the order they are written, and confetti reads field.X, so this
    /// line has to stay above it; further down, the confetti's box would be 0 wide.
    /// </summary>
    private static readonly Vector2 field = new(7.4f, 6.6f), scorePlace = new(-2.55f, 5.1f), keyPlace = new(-2.4f, 1.2f);

    private static readonly Particles confetti = new()
    {
        Pictures = [new("stackjump/confetti", 100, 60, k => k.Fill(Shape.Box(0, 0, 100, 60, 12), Palette.White))],
        Colors = [Palette.Sun, Palette.White, Palette.Pink, Palette.Lime, Palette.Aqua],
        Burst = 40,
        Rate = 60,
        Life = (1.2f, 2),
        Size = (.16f, .3f),
        EndSize = 1,
        Speed = (1, 5),
        Direction = -90,
        Spread = 50,
        Drag = 1,
        Gravity = new(0, -3),
        Box = new(field.X, 0),
        Angle = (0, 360),
        Spin = (-400, 400),
    };

    public static StackJump Build(GameObject root, Player player)
    {
        int ground = root.World.Layers[GroundLayer];
        AddStump(root, ground);
        // The layer is a number, while the mask has a bit for each layer: layer 3 would give 8.
        CharacterStackJump bird = BirdTemplate.Build(root.Child("Bird"), player, whatIsGround: 1 << ground);

        GameObject view = root.Child("View");
        view.Transform.Position2 = bird.Transform.Position2;
        HalfField half = AddView(view, player);
        Camera camera = half.View!;
        SeatPad tap = half.AddButton(keyPlace);
        // The return marks hang on the view and climb with it, while the brick marks hang on the
        // lane. Half a brick's height puts the lower edge of a brick at such a mark level with the
        // stump's top.
        var lane = new StackJump
        {
            player = player,
            character = bird,
            cpu = root.Add(new StackJumpCpu { cpuJumpDistance = StackJumpTemplate.CpuJumpDistance, cpuSpamProtectTime = StackJumpTemplate.CpuSpamProtectTime }),
            gameCamera = camera,
            confetti = AddConfetti(view),
            shaker = camera.GameObject.Add(Shaker.OnScreen()),
            view = view,
            sky = SkyTemplate.Build(root, view, camera),
            touchInput = tap.GameObject,
            screenCenter = root.Mark("Middle", Vector3.Zero),
            leftBrickPos = root.Mark("Left bricks", new(-BrickStart, StackJumpTemplate.BrickHeight / 2, 0)),
            rightBrickPos = root.Mark("Right bricks", new(BrickStart, StackJumpTemplate.BrickHeight / 2, 0)),
            leftBirdRespawnPos = view.Mark("Left return", new(-BirdReturn, BirdReturnHeight, 0)),
            rightBirdRespawnPos = view.Mark("Right return", new(BirdReturn, BirdReturnHeight, 0)),
            brick = (thing, size) => BrickTemplate.Build(thing, player, size, ground),
            cameraMovementTempo = .3f,
            respawnTime = .9f,
            perfectScoreDistance = StackJumpTemplate.PerfectScoreDistance,
            scorepitchIncreaseRatio = StackJumpSounds.PitchStep,
            jumpSound = Sounds.Pop,
            landSound = Sounds.WoodPlace,
            scoreSound = StackJumpSounds.Perfect,
            deathSound = StackJumpSounds.Bonk,
            tensionSound = StackJumpSounds.Roll,
        };
        // Goes through the controller, which drops taps once the game is won or while tapping is
        // off, and finds the lane by the player's number.
        tap.onPress.Wire(() => lane.controller.Jump((int)player));
        return root.Add(lane);
    }

    private static HalfField AddView(GameObject view, Player player)
    {
        Giocatore side = player.ToGiocatore();
        HalfField half = HalfField.AddView(view, side, field, player.GetBackgroundColor());
        GameGround.Add(half.View!, Pattern.Plain);
        ScoreSign.Add(half, scorePlace, ScoreSize, SkyArt.Balloon(player), BalloonSize);
        return half;
    }

    private static ParticleEmitter AddConfetti(GameObject view)
    {
        GameObject above = view.Child("Confetti");
        above.Transform.LocalPosition = new(0, field.Y / 2 + .4f, 0);
        return above.Add(new ParticleEmitter { Particles = confetti, Order = ConfettiOrder });
    }

    private static void AddStump(GameObject root, int ground)
    {
        GameObject stump = root.Child("Stump");
        stump.Layer = ground;
        stump.Add(new SpriteRenderer { Picture = SkyArt.Stump, Size = 1, Pivot = new(.5f, 1), Order = StumpOrder });
        // The box reaches from -1 to 0, so its top is where the bird's soles begin.
        stump.Add(new BoxCollider { Size = new(2.3f, 1), Offset = new(0, -.5f), Friction = 0 });
    }
}

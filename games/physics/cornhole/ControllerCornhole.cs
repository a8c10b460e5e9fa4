using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Cornhole;

/// <summary>
/// Both throw their bags in turns at a board with a hole. A bag on the board counts a little, one in the hole much, and one that is knocked off
/// counts no more. After the last bag the higher score wins.
/// </summary>
public sealed partial class ControllerCornhole : LevelController
{
    private const float MoveSeconds = .5f;
    private readonly Dictionary<Player, Stack<CornBag>> bags = [];
    private CornBag? bagBeingHeld, lastThrownBag;
    private int thrownBags;

    /// <summary>Bags of each side.</summary>
    public required int numberOfBags { get; init; }
    public int scoreInBoard { get; init; } = 1;
    public int scoreInHole { get; init; } = 3;

    /// <summary>Seconds from a bag's rest to the next turn.</summary>
    public float delayAfterThrow { get; init; } = .5f;

    /// <summary>The height that a throw at full speed gains in its first step of physics; how fast that is, and what it loses each second.</summary>
    public required float throwPower { get; init; }
    public required float maxBagSpeed { get; init; }
    public required float gravityMultiplier { get; init; }

    /// <summary>Where a bag is drawn at its largest.</summary>
    public required float maxBagHeight { get; init; }
    public float bagStopSpeed { get; init; } = .1f;

    /// <summary>A bag that is let go more slowly is not thrown.</summary>
    public float speedToTriggerThrow { get; init; } = 10;
    public float bagAirborneDrag { get; init; }
    public required float bagLandedDrag { get; init; }
    public float bagScale { get; init; } = 1;
    public float standbyBagScale { get; init; } = .5f;
    public required float bagFoldIntensity { get; init; }
    public required float bagMaxDragHeight { get; init; }
    public Vector2 bagHeldOffset { get; init; } = new(0, 2);
    public float bagShadowOpacity { get; init; } = .35f;
    public Vector2 bagShadowOffset { get; init; } = new(0, -.3f);
    public required Vector2 bagShadowMaxHeightOffset { get; init; }

    /// <summary>How far the bot swings a bag before it lets go, which is how far people should.</summary>
    public Vector2 aiThrowPosition { get; init; } = new(0, 6);

    /// <summary>Sideways and forward errors of the weakest bot, in units a second, and the part of the forward one that shows in its swing.</summary>
    public required Vector2 aiHorizontalVariance { get; init; }
    public required Vector2 aiVerticalVariance { get; init; }
    public required float aiReachError { get; init; }

    // For easy, medium, hard and online.
    public required float[] maxSpeedToEnterHole { get; init; }

    /// <summary>How strongly a flying bag of a person is drawn towards the hole's line.</summary>
    public required float[] magnetStrength { get; init; }

    /// <summary>How many times larger than usual the hole is.</summary>
    public required float[] holeSize { get; init; }

    public required Func<Player, int, CornBag> bagPrefab { get; init; }
    public required Camera camera { get; init; }
    public required HippoBoard board { get; init; }
    public required Slingshot slingshot { get; init; }

    /// <summary>What a bag was worth, told where it lies: the scores are out of sight then.</summary>
    public required IReadOnlyDictionary<int, ParticleEmitter> numbers { get; init; }

    public Player currentPlayer { get; private set; } = Player.RED;

    /// <summary>The bag that a person may throw now.</summary>
    public CornBag? ReadyBag { get => field is { IsReady: true } && canTap && !gameWon ? field : null; private set; }

    public float MaxSpeedToEnterHole => maxSpeedToEnterHole[(int)difficultySetting];
    public float MagnetStrength => magnetStrength[(int)difficultySetting];
    public float HoleRadius => CornholeTable.HoleRadius * holeSize[(int)difficultySetting];

    public void GrabBag(CornBag bag)
    {
        bagBeingHeld = bag;
        CornholeSounds.Grab.Play();
    }

    public void LaunchBag(CornBag bag)
    {
        bagBeingHeld = null;
        bag.Launch(throwPower);
        lastThrownBag = bag;
        thrownBags++;
        board.Watch(bag.Transform);
        CornholeSounds.Throw.Play();
    }

    /// <summary>The held bag was not thrown.</summary>
    public void DropBag()
    {
        if (bagBeingHeld is null) return;
        bagBeingHeld.rigid.Position = CornholeTable.Launch;
        bagBeingHeld = null;
        Sounds.Cancel.Play();
    }

    public bool BagIntersectsWithBoard(CornBag bag) => CornholeTable.Board.Contains(bag.Position);
    public bool BagIntersectsWithHole(CornBag bag) => Vector2.Distance(bag.Position, CornholeTable.Hole) < HoleRadius;

    /// <summary>The air before the board draws bags to the middle.</summary>
    public bool BagIntersectsWithMagnet(CornBag bag) => MathF.Abs(bag.Position.X) < CornholeTable.Board.Max.X && bag.Position.Y > CornholeTable.Board.Min.Y - CornholeTable.Far / 3;

    /// <summary>The bot's miss.</summary>
    public Vector2 GetAIOffset() =>
        new Vector2(World.Random.Between(aiHorizontalVariance.X, aiHorizontalVariance.Y),
            World.Random.Between(aiVerticalVariance.X, aiVerticalVariance.Y)) * difficultyCalculatedInverse;

    protected override void Started()
    {
        base.Started();
        if (gameView is not { } view) return;
        view.PlaceUIExitAtBottomCenter();
        board.SetSize(holeSize[(int)difficultySetting]);
        foreach (Player player in (ReadOnlySpan<Player>)[Player.RED, Player.BLUE])
        {
            bags[player] = new();
            for (int i = 0; i < numberOfBags; i++)
            {
                CornBag bag = bagPrefab(player, i);
                bag.Initialize(i);
                bags[player].Push(bag);
            }
        }
        view.ShowPlayerStartSelection(player =>
        {
            currentPlayer = player;
            ChangePlayer();
        });
    }

    private void NextPlayer()
    {
        currentPlayer = gameView!.GetNextPlayerInTurnCycle(currentPlayer);
        ChangePlayer();
    }

    private void ChangePlayer()
    {
        gameView!.ChangeTurn(currentPlayer);
        CameraZoom(1, Vector2.Zero);
        SetCameraBackgroundColor();
        RotateCamera(currentPlayer, MakeBagReadyToThrow);
    }

    private void MakeBagReadyToThrow()
    {
        CornBag bag = bags[currentPlayer].Pop();
        ReadyBag = bag;
        slingshot.Color = currentPlayer.ToColor();
        VelmaroTween.Cancella(bag.GameObject);
        VelmaroTween.Muovi(bag.GameObject, new Vector3(CornholeTable.Launch, 0), MoveSeconds).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnComplete(bag.MakeReadyToThrow);
        Sounds.Slide.Play();
    }
}

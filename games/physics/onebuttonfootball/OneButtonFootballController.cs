using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>
/// Two players a side hang on one button: they jump, and swing a leg while it is held. Every goal is seen again slowly as it happens, and
/// then the next arena opens, until all five had their turn.
/// </summary>
public sealed class OneButtonFootballController : LevelController
{
    /// <summary>The layer of the floor.</summary>
    public const string Ground = "Ground";
    private const float SecondsToReturn = 1;
    private readonly List<IOneButtonFootballResettable> resettables = [];
    private readonly List<int> gameModesIndex = [];
    private readonly Dictionary<Sound, double> audioRecord = [];
    private readonly HashSet<Player> held = [];
    private float startFixedDeltaTime;
    private int lastModeLoaded;
    private bool resetCooldown, ballWentOut, changeGameMode = true;
    private Player currentLeftGoalPlayer = Player.RED, currentRightGoalPlayer = Player.BLUE;

    // The players ask for arena and ball when they start.
    public OneButtonFootballController() => StartOrder = -1;

    public required IReadOnlyList<GameMode> gameModes { get; init; }
    public required IReadOnlyList<BotSetting> botSettings { get; init; }

    /// <summary>The bot's players, if it plays.</summary>
    public required OneButtonFootballBot? kickerBot { get; init; }
    public required OneButtonFootballBot? goalKeeperBot { get; init; }
    public required Dictionary<Player, SeatPad> buttons { get; init; }

    /// <summary>How much of a person's kick is aimed for them: against an easy bot, a medium one, any other; and between two people.</summary>
    public required Vector3 aimAssistRatio { get; init; }
    public required float defaultAimAssistRatio { get; init; }

    /// <summary>Game seconds in which a sound is not repeated.</summary>
    public required float audioRepeatDelay { get; init; }
    public required float slowMotionTimeScale { get; init; }

    /// <summary>Real seconds from a goal to the next kick-off.</summary>
    public required float resetDuration { get; init; }

    /// <summary>How far towards the goal that was hit the next ball falls.</summary>
    public required float ballXAxisSpawnOffset { get; set; }

    /// <summary>Further out than this, the ball is lost.</summary>
    public required float ballXLimit { get; init; }
    public required float ballStartDirectionVelocity { get; init; }
    public required Vector2 ballStartPosition { get; init; }
    public required GoalParty party { get; init; }

    /// <summary>What everybody looks at: it follows the ball.</summary>
    public required Transform gaze { get; init; }

    public Sound ballOutSound { get; init; } = Sounds.PointLost;
    public Sound playerJumpSound { get; init; } = Sounds.Puff;

    /// <summary>Raised when an arena is loaded.</summary>
    public EventoWrapped<OneButtonFootballMode> onModeSelected { get; } = new();
    public IReadOnlyDictionary<Player, EventoWrapped> OnButtonPress { get; } = Events();
    public IReadOnlyDictionary<Player, EventoWrapped> OnButtonRelease { get; } = Events();
    public OneButtonFootballBall? ball { get; private set; }
    public GameMode gameMode => gameModes[lastModeLoaded];

    public void AddResettable(IOneButtonFootballResettable resettable) => resettables.Add(resettable);

    public void StartBotsJump()
    {
        kickerBot!.Jump();
        goalKeeperBot!.Jump();
    }

    /// <summary>Plays a sound of the field, unless it was only just heard.</summary>
    public void PlayAudio(Sound clip, float force = 1)
    {
        double now = World.Clock.Time;
        if (!canTap || (audioRecord.TryGetValue(clip, out double last) && now < last + audioRepeatDelay)) return;
        audioRecord[clip] = now;
        clip.Knock(force);
    }

    /// <summary>Remembers who touched the ball last on each side.</summary>
    public void ChangeGoalColor(bool isLeft, Player player)
    {
        if (isLeft) currentLeftGoalPlayer = player;
        else currentRightGoalPlayer = player;
    }

    public float GetAimAssistRatio() => !isVsComputer ? defaultAimAssistRatio : difficultySetting.Choose(aimAssistRatio.X, aimAssistRatio.Y, aimAssistRatio.Z);

    public void HandleGoal(OneButtonFootballGoal goal)
    {
        if (resetCooldown) return;
        resetCooldown = changeGameMode = true;
        Player scorer = goal.isLeftGoal ? currentRightGoalPlayer : currentLeftGoalPlayer;
        ballXAxisSpawnOffset = MathF.Abs(ballXAxisSpawnOffset) * (goal.isLeftGoal ? -1 : 1);
        party.Begin(goal, ball!.Transform.Position2, scorer);
        SetTimeScale(slowMotionTimeScale);
        Run(IncreasePlayerScore(scorer, victoryScreenDelay: resetDuration) ? EndCo() : ResetCo(resetDuration));
    }

    protected override void Started()
    {
        base.Started();
        startFixedDeltaTime = World.Clock.PhysicsStep;
        gameModesIndex.AddRange(Enumerable.Range(0, gameModes.Count));
        foreach ((Player player, SeatPad pad) in buttons)
            pad.onPress.Wire(() =>
            {
                // Each finger that comes down is a press, also while another one holds the button.
                if (held.Contains(player)) OnButtonPress[player].Invoke();
            });
        gameView!.PlaceUIExitAtBottomCenter();
        StartGameMode(0);
        kickerBot?.SetBotSettings(botSettings, difficultySetting);
        goalKeeperBot?.SetBotSettings(botSettings, difficultySetting);
    }

    protected override void Initialize()
    {
        base.Initialize();
        ball!.Drop(ballStartDirectionVelocity * (World.Random.Next(2) * 2 - 1));
        foreach (IOneButtonFootballResettable thing in resettables) thing.Initialize();
    }

    protected override void Frame()
    {
        foreach ((Player player, SeatPad pad) in buttons) Follow(player, pad);
        if (ball is not null) gaze.Position = ball.Transform.Position;
        if (ball is null || ballWentOut || resetCooldown || MathF.Abs(ball.Transform.Position.X) <= ballXLimit) return;
        (ballWentOut, changeGameMode) = (true, false);
        PlayAudio(ballOutSound);
        Run(ResetCo(SecondsToReturn));
    }

    /// <summary>A finger that is taken away lets go as well, though it tells no release.</summary>
    private void Follow(Player player, SeatPad pad)
    {
        bool isHeld = canTap && pad.IsHeld;
        if (isHeld == held.Contains(player)) return;
        if (isHeld) held.Add(player);
        else held.Remove(player);
        (isHeld ? OnButtonPress : OnButtonRelease)[player].Invoke();
    }

    private IEnumerator EndCo()
    {
        yield return Wait.RealSeconds(resetDuration);
        SetTimeScale(1);
    }

    private IEnumerator ResetCo(float seconds)
    {
        // Just as long in slow motion, but no page lets it pass.
        float pace = World.Clock.TimeScale;
        yield return Wait.Seconds((seconds - Curtain.Duration) * pace);
        party.Curtain.Close();
        yield return Wait.Seconds(Curtain.Duration * pace);
        Reset();
    }

    /// <summary>Another kick-off: in the next arena after a goal, in the same one after a ball that was lost.</summary>
    private void Reset()
    {
        canTap = resetCooldown = ballWentOut = false;
        ball!.GameObject.Destroy();
        StartGameMode(changeGameMode ? ballXAxisSpawnOffset : 0);
        SetTimeScale(1);
        foreach (IOneButtonFootballResettable thing in resettables) thing.Reset();
        party.Curtain.Open();
        party.End();
        gameView!.ShowCountdown(gameRotation, Initialize);
    }

    /// <summary>Every arena has its turn before the first one comes back for good.</summary>
    private void StartGameMode(float ballOffset)
    {
        if (changeGameMode)
        {
            lastModeLoaded = gameModesIndex.Count > 0 ? gameModesIndex[World.Random.Next(gameModesIndex.Count)] : 0;
            gameModesIndex.Remove(lastModeLoaded);
        }
        onModeSelected.Invoke(gameMode.mode);
        ball = gameMode.ball(GameObject.Child("Ball"), ballStartPosition + new Vector2(ballOffset, 0));
        ball.GameObject.SetActive(true);
    }

    private void SetTimeScale(float scale) => (World.Clock.TimeScale, World.Clock.PhysicsStep) = (scale, startFixedDeltaTime * scale);

    private static Dictionary<Player, EventoWrapped> Events() => new() { [Player.RED] = new(), [Player.BLUE] = new() };
}

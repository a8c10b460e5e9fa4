using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.Shared.NPlayers;

/// <summary>
/// Base of the games that know the program only through their <see cref="GameView"/>. Extend <see cref="Started"/> to set up and
/// <see cref="Initialize"/> to begin play, both after the base's; report points with <see cref="IncreasePlayerScore"/> and the end with <see cref="GameFinished(float)"/>.
/// </summary>
public abstract class LevelController : LevelBase
{
    /// <summary>The bot plays blue.</summary>
    public bool isVsComputer => IsVsBot;
    /// <summary>What was chosen in the menu. Two people play at the medium one.</summary>
    public Difficulty difficultySetting => Chosen;

    /// <summary>Degrees by which the countdown is turned against the bot, and between people.</summary>
    public float gameRotationSinglePlayer { get; init; }
    public float gameRotationMultiplayerPlayer { get; init; }
    public float gameRotation => Rotation;

    /// <summary>Every game has to set it: with 0, the first point decides.</summary>
    public int scoreToWin { get => Goal; init => Goal = value; }

    /// <summary>The opponent's touch controls, hidden while the bot plays.</summary>
    public GameObject? playerControlsOpponent { get; init; }

    /// <summary>Players may act: from GO to the end.</summary>
    public virtual bool canTap { get; set; }
    public bool inited { get; set; }

    public int differenceOfScoreForExtremeDifficulty { get => Strength.Extreme; init => Strength.Extreme = value; }

    /// <inheritdoc cref="BotStrength.Mercy"/>
    public int? mercy { get => Strength.Mercy; init => Strength.Mercy = value; }
    public Vector2 difficultyInvervalEasy { get => Strength.Easy; init => Strength.Easy = value; }
    public Vector2 difficultyInvervalMedium { get => Strength.Medium; init => Strength.Medium = value; }
    public Vector2 difficultyInvervalHard { get => Strength.Hard; init => Strength.Hard = value; }

    /// <summary>Nothing unless the game sets it: a game that can be played online has to.</summary>
    public Vector2 difficultyInvervalOnline { get => Strength.Online; init => Strength.Online = value; }
    public float difficultyRandomVariationPercentage { get => Strength.Drift; init => Strength.Drift = value; }
    public float difficultyRandomSelectedAtStart => Strength.Start;

    /// <summary>Seconds of a turn in the online mode.</summary>
    public float turnDuration { get; init; }

    public GameView? gameView => View;
    public bool gameWon
    {
        get => View?.finished ?? false;
        set
        {
            if (View is { } view) view.finished = value;
        }
    }

    public bool playingOnlineMode => difficultySetting == Difficulty.Online;

    /// <summary>The bot's strength, 0 to 1.</summary>
    public float difficultyCalculated => playingOnlineMode ? Strength.Drifting : Strength.Value;
    public float difficultyCalculatedInverse => 1 - difficultyCalculated;
    public Scores scores => View!.scores;

    public Vector2 GetDifficultyInterval()
    {
        if (difficultySetting > Difficulty.Online) Log.Warning($"Invalid difficultySetting: {difficultySetting}");
        return Strength.IntervalOf(difficultySetting);
    }

    public void CalculateDifficulty(DifficultyCalculationType type) => Recalculate(type);

    /// <summary>Sets the strength, except in the online mode.</summary>
    public void SetDifficulty(float valore) => Strength.Value = valore;

    public void SetControlliCPU() => SetControlliCPU(!isVsComputer);
    public void SetControlliCPU(bool valore) => playerControlsOpponent?.SetActive(valore);

    public bool UpdatePlayerScore(
        Player player, double newScore, bool callVictoryCallbackAutomatically = true, Action<Player>? victoryCallback = null,
        float victoryScreenDelay = 1, DifficultyCalculationType difficultyCalculationType = DifficultyCalculationType.Variable) =>
        Change(newScore, player, difficultyCalculationType, new(player, callVictoryCallbackAutomatically, victoryScreenDelay, victoryCallback));

    public bool IncreasePlayerScore(
        Player player, double pointsToAdd = 1, bool callVictoryCallbackAutomatically = true, Action<Player>? victoryCallback = null,
        float victoryScreenDelay = 1, DifficultyCalculationType difficultyCalculationType = DifficultyCalculationType.Variable) =>
        Change(GetPlayerScoreAsDouble(player) + pointsToAdd, player, difficultyCalculationType,
            new(player, callVictoryCallbackAutomatically, victoryScreenDelay, victoryCallback));

    /// <summary>Takes points away. Who has none left is named to the callback as the winner, or their opponent with <paramref name="invertVictoryCondition"/>.</summary>
    public bool DecreasePlayerScore(
        Player player, int pointsToRemove = 1, bool callVictoryCallbackAutomatically = true, Action<Player>? victoryCallback = null,
        float victoryScreenDelay = 1, DifficultyCalculationType difficultyCalculationType = DifficultyCalculationType.Variable, bool invertVictoryCondition = false) =>
        Change(
            GetPlayerScoreAsDouble(player) - pointsToRemove, player, difficultyCalculationType,
            new(invertVictoryCondition ? player.Invert() : player, callVictoryCallbackAutomatically, victoryScreenDelay, victoryCallback, AtZero: true));

    /// <summary>Ends the match, once. Who has more points has won.</summary>
    /// <param name="victoryScreenDelay">Seconds of real time until the victory screen.</param>
    public virtual void GameFinished(float victoryScreenDelay = 1) => Close(victoryScreenDelay, static view => view.ShowVictoryScreen());

    /// <summary>Ends the match for a winner, whatever the points were.</summary>
    public virtual void GameFinished(Player winner, float victoryScreenDelay = 1)
    {
        // A second end must not turn the first one's result.
        if (!gameWon)
            foreach (Player player in Enum.GetValues<Player>()) scores.Set(player, player == winner ? 1L : 0);
        GameFinished(victoryScreenDelay);
    }

    /// <summary>Ends a game for one.</summary>
    public virtual void GameFinishedSingle(GameFinishedState gameFinishedState, float victoryScreenDelay = 1) =>
        Close(victoryScreenDelay, view => view.ShowVictoryScreenSinglePlayer(gameFinishedState));

    public long GetPlayerScore(Player player) => scores.Get(player);
    public double GetPlayerScoreAsDouble(Player player) => View?.scores.GetAsDouble(player) ?? 0;
    public long GetDifferenceInScores() => Lead;

    /// <summary>Among equals, the one whose seat comes first.</summary>
    public Player GetPlayerWithHighestScore() => gameView!.GetPlayersPlaying().MaxBy(scores.GetAsDouble);

    /// <summary>A turn's time ran out. Games that use the turn timer replace it.</summary>
    public virtual void TurnTimerCompleted() => Log.Error($"LevelController.{nameof(TurnTimerCompleted)} is not implemented");

    /// <summary>Whether anything has happened yet in the match.</summary>
    public virtual bool GameHasDoneSomething() => true;

    protected override void Started()
    {
        if (View is not { } view)
        {
            Log.Warning("GameView.instance is null");
            return;
        }
        gameWon = false;
        scores.Reset();
        Begin(view, (gameRotationSinglePlayer, gameRotationMultiplayerPlayer), playerControlsOpponent, Initialize);
    }

    /// <summary>GO: players may act from now on.</summary>
    protected virtual void Initialize()
    {
        canTap = inited = true;
        gameView?.ShowCloseButton(true);
    }

    private protected override bool IsDecided { get => gameWon; set => gameWon = value; }
    private protected override bool TakesInput { set => canTap = value; }
    private protected override Vector2 Interval => GetDifficultyInterval();
    private protected override void Finish(Player winner, float delay) => GameFinished(delay);

    private void Close(float delay, Action<GameView> report)
    {
        if (!End(Wait.RealSeconds(delay), () => report(gameView!))) Log.Info("Game already finished");
    }

    private bool Change(double score, Player player, DifficultyCalculationType type, in Decision decision)
    {
        if (View is not { } view)
        {
            Log.Warning("Controller/GameView instance null, so not doing anything.");
            return false;
        }
        return gameWon || Count(view, player, Math.Max(0, score), type, decision);
    }
}

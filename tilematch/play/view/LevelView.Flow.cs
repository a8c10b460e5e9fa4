/*
 * Takes a level through start, play, pause and end. StartLevelCo clears the old level, prepares
 * the model and builds the board while touches are blocked. During play, model events and popups
 * come in through the handlers that Subscribe attaches, and animations are counted in
 * runningCoroutinesCount. When the last of them ends, StartFinishableCoroutineCo calls
 * CheckFinished, and OnFinished answers the model's verdict by queueing the fitting end. Continue
 * or ClearLevel must follow before the board takes touches again.
 */
using Quillster.Mahjong.Shared.Model.PowerUps;
using Quillster.Mahjong.Shared.Model.Tutorials;

namespace Quillster.Mahjong.Game.View;

// A level from its start to its end. Whatever animates a change of the model runs as a finishable routine: only when none runs or waits is
// the model asked whether the level is over.
public sealed partial class LevelView
{
    private const int LastLevelWithoutGoalAnimation = 3;

    /// <summary>The match's last word leaves the screen.</summary>
    private const float GoSeconds = 1;
    private const float TimeCheckInterval = .5f;
    /// <summary>
    /// One block stands for all open popups; null means that no popup has paused the level.
    /// </summary>
    private InputBlock? popupBlock;
    /// <summary>
    /// Only routines started at once are kept here, for ClearLevel to stop; queued ones belong to
    /// the queue component.
    /// </summary>
    private readonly List<Routine> finishables = [];
    /// <summary>
    /// A queued routine counts from the moment it begins, not while it waits, so the queue has to
    /// be asked separately.
    /// </summary>
    private int runningCoroutinesCount;
    private float nextTimeCheckAt;

    public bool levelRunning { get; private set; }

    /// <summary>The first level has been started completely.</summary>
    public bool levelViewInitialized { get; private set; }

    /// <summary>
    /// The start itself is not counted as a finishable routine, so its end does not ask whether the
    /// level is over.
    /// </summary>
    public void StartLevel(Level level) => Run(StartLevelCo(level));

    /// <summary>Runs it after those that were queued before.</summary>
    public void QueueFinishableCoroutine(IEnumerator routine) => coroutineQueueComponent.QueueCoroutine(StartFinishableCoroutineCo(routine));

    /// <summary>Runs it at once, beside others.</summary>
    public void StartFinishableCoroutine(IEnumerator routine)
    {
        finishables.RemoveAll(static known => known.IsDone);
        finishables.Add(Run(StartFinishableCoroutineCo(routine)));
    }

    public void Reshuffle() => StartFinishableCoroutine(ReshuffleCo());

    /// <summary>Plays on after a lost end.</summary>
    public void Continue()
    {
        level!.Continue();
        MahjongController.instance!.OpenLevelView();
        // OnFinished took a block that nobody disposes. Forgetting all blocks lifts it, and the
        // raised generation makes a late Dispose of an older block do nothing.
        ForgetInputBlocks();
        levelRunning = true;
        MahjongController.instance.gameView?.ShowCloseButton(true);
    }

    /// <summary>Plays on with a joker in hand: one of the player's own, or one that is already paid for.</summary>
    public void ContinueWithJokerBomb(PowerUp? joker)
    {
        // This has to come first: while the end's block counts, HandleTileViewClick turns touches
        // away before it looks at bomb mode.
        Continue();
        ControllerSingletons.Instance<BombController>().SpawnBombDedicated(Booster.FindByName(BoosterName.Joker)!, joker);
    }

    public void Pause()
    {
        if (inputBlocked) ModelLog.Debug("Input blocked - cannot pause");
        else if (level is not null) MahjongController.instance!.OpenPausePopup(level);
    }

    public void GiveUp()
    {
        levelRunning = false;
        TutorialsView.instance?.Reset();
        ClearLevel();
        MahjongController.instance!.OpenMenuMap();
    }

    /// <summary>Takes everything off the board, animations and all.</summary>
    public void ClearLevel()
    {
        // Routines are stopped before the views go, because they may still be moving them.
        coroutineQueueComponent.Reset();
        foreach (Routine routine in finishables.ToArray()) routine.Stop();
        finishables.Clear();
        // The search starts at the canvas's parent and includes inactive objects, so parts that
        // are hidden just now are cleared too.
        foreach (IClearable part in canvasGameAndUi.Parent!.AllInChildren<IClearable>(includeInactive: true)) part.Clear();
        for (int i = 0; i < Transform.ChildCount; i++) Transform.Child(i).GameObject.Destroy();
        tileViews.Clear();
        changed.Clear();
        (hintPair, manualHintTiles, activeTileNames, popupBlock) = (null, null, null, null);
        (performTileViewUpdate, bombModeActive, queuedBonusMovesCount) = (true, false, 0);
        level?.Destroy();
        level = null;
        // Stopped routines never reach the line that counts them down, so without this the next
        // level would never be checked for its end.
        runningCoroutinesCount = 0;
        ForgetInputBlocks();
    }

    private IEnumerator StartLevelCo(Level level)
    {
        if (levelRunning)
        {
            EngineLog.Warning("LevelView: level already running!");
            yield break;
        }
        // Clearing raises the generation, so it must precede BlockInput, or the new block would be
        // forgotten at once. That block is held until this routine ends, through countdown and
        // goal animation.
        ClearLevel();
        levelRunning = true;
        using InputBlock block = BlockInput();
        MahjongController bridge = MahjongController.instance!;
        this.level = level;
        (dimBlockedTiles, hintInterval) = (level.mode != Level.Mode.Time, level.hintInterval);
        // Counted and saved before play, so an abandoned try counts as well; WonCo takes a value
        // of 1 as a win on the first go.
        level.levelProgress.startedCount++;
        level.levelProgress.Save();
        yield return null;

        ModelLog.Debug($"Start level {level.number}");
        if (PowerUpSelector.instance.currentPowerUp is { } powerUp)
        {
            powerUp.Use();
            PowerUpStartAnimationView.instance?.ActivatePowerUp($"{powerUp.type}");
            // The choice is dropped once used, so the next start does not use it again.
            PowerUpSelector.instance.Select(null);
        }
        level.Initialize();
        // Must run before the views are built: it measures the board with layerOffset at 0, while
        // AddTileViewsCo changes that value.
        CalculatePositionsOffset();
        LevelViewEvents.instance.TriggerLevelLoaded(level);
        nextHintAt = Now + hintInterval;
        yield return AddTileViewsCo();

        LevelViewEvents.instance.TriggerLevelLoadedViewInitialized(level);
        // The match may still be counting down.
        if (!bridge.canTap)
        {
            while (!bridge.canTap) yield return null;
            // Only a start that had to wait for the countdown gets this extra second.
            yield return Wait.Seconds(GoSeconds);
        }
        bridge.gameView?.ShowCloseButton(true);
        Tutorial.Trigger(TutorialTrigger.EnterLevel, new EnterLevelTutorialParameters(level));
        yield return Wait.Seconds(.2f);
        yield return PlayGameStartAnimationCo();
        // The clock runs only from here, so building the board and showing the goal cost the
        // player no time.
        level.UnpauseTimer();
        level.SolveSingleTiles();
        levelViewInitialized = true;
        foreach (SingleTile tile in level.remainingSingleTiles) tile.TriggerUpdated();
        if (level.supportsBoosters && level.booster is not null) ControllerSingletons.Instance<BoosterController>().SpawnNextBoosterPair(this, null);
    }

    private IEnumerator PlayGameStartAnimationCo()
    {
        if (level!.number <= LastLevelWithoutGoalAnimation || TutorialsView.instance is { tutorialActive: true } || AnimationsView.instance is not { } shows) yield break;
        shows.PlayAnimation(AnimationName.GameStartSound, 5);
        // ProcessTouchInput asks to stop this animation before it looks at blocks, so a touch can
        // reach it although the start blocks input.
        GameObject goal = shows.PlayAnimation(AnimationName.GameStartGoal, 2.33f);
        while (goal.IsActive) yield return null;
    }

    /// <summary>
    /// Wraps each finishable routine. If A and B overlap and A ends first, the count falls from 2
    /// to 1 and A leaves; B brings it to 0 and does the check.
    /// </summary>
    private IEnumerator StartFinishableCoroutineCo(IEnumerator routine)
    {
        runningCoroutinesCount++;
        ModelLog.Debug($"Starting coroutine {routine}");
        yield return routine;
        ModelLog.Debug($"Finished coroutine {routine}");
        runningCoroutinesCount--;
        // A waiting bomb can still change the board, so the check is left to a routine that ends
        // after bomb mode.
        if (runningCoroutinesCount > 0 || !coroutineQueueComponent.IsCoroutineQueueEmpty() || bombModeActive) yield break;
        // The bombs may have been thrown before all sleepers lay open, and no tile is left to bring another.
        if (level is { finished: false, remainingTiles.Count: 0, booster: { name: BoosterName.Breaker } breaker } && level.allFloorTiles.Exists(static tile => tile is Floor2Tile { blocked: true }))
            ControllerSingletons.Instance<BoosterController>().OnSpawnBomb(breaker);
        else level?.CheckFinished();
    }

    private void OnMove(Level level, Level.MoveReason moveReason)
    {
        PostponeHint(hides: true);
        // Even a move that animates nothing has to lead to a check, so an otherwise empty routine
        // is started for it.
        StartFinishableCoroutine(NextFrameCo());
    }

    private static IEnumerator NextFrameCo()
    {
        // The frame's wait lets other listeners of the same event start their routines first,
        // which then put off the check.
        yield return null;
    }

    private void CheckTimeOver()
    {
        if (Now < nextTimeCheckAt) return;
        nextTimeCheckAt = Now + TimeCheckInterval;
        // Nothing is ended here: the routine's end leads to CheckFinished. This repeats every half
        // second until the level is finished, so a check put off by animations is not lost.
        if (level is { finished: false, timeOver: true }) StartFinishableCoroutine(NextFrameCo());
    }

    private void OnUnsolvable(Level level) => QueueFinishableCoroutine(OnUnsolvableCo());

    /// <summary>
    /// It is counted itself, so only a count above 1 means that others run. Then one of three
    /// things happens: a solvable tile leaves the board as it is, two or more accessible tiles are
    /// reshuffled, and fewer end the level.
    /// </summary>
    private IEnumerator OnUnsolvableCo()
    {
        // Whoever still runs will have the board checked again.
        if (runningCoroutinesCount > 1 || !coroutineQueueComponent.IsCoroutineQueueEmpty())
        {
            ModelLog.Debug("we are not the last coroutine - skip OnUnsolvableCo");
            yield break;
        }
        ModelLog.Debug($"Unsolvable at moves count: {level!.movesCount} with {level.remainingTiles.Count} remaining tiles");
        if (level!.solvableTiles.Count > 0)
        {
            ModelLog.Debug($"STRANGE: solvableTiles.Count={level.solvableTiles.Count}");
            yield break;
        }
        if (level.accessibleTiles.Count > 1)
        {
            yield return ReshuffleCo();
            yield break;
        }
        ModelLog.Debug("Cannot reshuffle - not enough accessible tiles");
        level.TriggerFinished(Level.FinishReason.NoMoreSolvableTiles);
    }

    private IEnumerator ReshuffleCo()
    {
        ModelLog.Debug("Performing reshuffle");
        yield return ControllerSingletons.Instance<ReshuffleController>().ReshuffleCo(level!);
        ModelLog.Debug($"solvable tiles after reshuffle: {level!.solvableTiles.Count}");
        // One attempt is made; if it yields nothing solvable the level ends instead of shuffling
        // again.
        if (level!.solvableTiles.Count == 0) level.TriggerFinished(Level.FinishReason.NoMoreSolvableTiles);
    }

    private void OnFinished(Level level)
    {
        // The result is dropped on purpose of lasting: the block holds until ForgetInputBlocks is
        // called by Continue or ClearLevel.
        BlockInput();
        MahjongController.instance?.gameView?.ShowCloseButton(false);
        levelRunning = false;
        // Queued, so that the end waits for routines queued earlier. Running out of time shows its
        // popup without delay; the other stops wait 1.5 seconds.
        QueueFinishableCoroutine(level.finishReason switch
        {
            Level.FinishReason.Success => WonCo(),
            Level.FinishReason.OutOfMoves => StoppedCo<OutOfMovesPopupView>(1.5f),
            Level.FinishReason.NoMoreSolvableTiles => StoppedCo<NoMoreSolvableTilesPopupView>(1.5f),
            Level.FinishReason.TimeOver => StoppedCo<TimeOverPopupView>(0),
            Level.FinishReason.OutOfFreeTiles => StoppedCo<OutOfFreeTilesPopupView>(1.5f),
            _ => LostCo(),
        });
    }

    private IEnumerator WonCo()
    {
        LevelProgress progress = level!.levelProgress;
        bool isFirstGo = progress.startedCount == 1;
        // Once true it stays true, so a later win after several starts does not take it away.
        progress.solvedOnFirstGo |= isFirstGo;
        if (isFirstGo) ModelLog.Debug("Solved on first go!");
        progress.LevelFinished(Level.FinishReason.Success);
        progress.Save();
        yield return Wait.Seconds(1);
        AnimationName name = isFirstGo ? AnimationName.WinFirstGo : AnimationName.Win;
        AnimationsView shows = AnimationsView.instance!;
        shows.PlayAnimation(name, 5);
        while (!shows.HasEnded(name)) yield return null;
        if (level.number == MapModel.LEVELS_COUNT) MahjongController.instance!.OpenWonPopup();
        else MahjongController.instance!.GameFinishedSingle(GameFinishedState.SINGLE_WIN, 0);
    }

    private static IEnumerator StoppedCo<T>(float wait) where T : PopupView
    {
        if (wait > 0) yield return Wait.Seconds(wait);
        // Closing the others first leaves the end's popup alone on the screen.
        PopupManager.instance!.CloseAllPopups();
        PopupManager.instance.OpenPopup<T>();
    }

    private static IEnumerator LostCo()
    {
        yield return Wait.Seconds(1.5f);
        MahjongController.instance!.OpenLostPopup();
    }

    private void PauseForPopup(PopupView popup)
    {
        // A second popup above the first takes no further block, so one Dispose is enough later.
        if (popupBlock is not null || level is not { finished: false }) return;
        ModelLog.Debug("Pause due to Popup");
        level.PauseTimer();
        popupBlock = BlockInput();
    }

    private void UnpauseAfterPopup(PopupView popup)
    {
        // With two popups open, closing the upper one changes nothing; the clock and touches
        // return when the last is gone.
        if (popupBlock is null || PopupManager.instance is { hasOpenPopups: true } || level is not { finished: false }) return;
        ModelLog.Debug("Unpause due to Popup");
        level.UnpauseTimer();
        popupBlock.Dispose();
        popupBlock = null;
    }

    /// <summary>The listeners end with the model, which does not outlive the game.</summary>
    private void Subscribe()
    {
        LevelEvents levelEvents = LevelEvents.instance;
        levelEvents.OnSelectedTileChanged += OnSelectedTileChanged;
        levelEvents.OnUnsolvable += OnUnsolvable;
        levelEvents.OnFinished += OnFinished;
        levelEvents.OnTileReplaced += OnTileReplaced;
        levelEvents.OnMove += OnMove;
        PopupManager popups = PopupManager.instance!;
        popups.OnOpenPopup += PauseForPopup;
        popups.OnClosePopupFinished += UnpauseAfterPopup;
    }

    /// <summary>
    /// The frames stay visible, so picking the first tile of a hinted pair does not hide the
    /// second.
    /// </summary>
    private void OnSelectedTileChanged(Level level, Tile? tile) => PostponeHint();
}

/*
 * Runs the match as a chain of plays. Started wires strikers, pucks and pockets and picks who
 * begins; Initialize opens the first play. StartNewPlay readies the current striker and hands it
 * to the bot or to a person's bar. The launch raises playInProgress, the striker's rest arms
 * checkForPuckMovement after a short delay, and PhysicsStep then waits for the pucks.
 * CompletedPlay has the rules judge the result and schedules the next StartNewPlay, unless the
 * match is over.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Carrom;

/// <summary>
/// Both flick their strikers from their own lines. Whoever pockets an own puck shoots again, and whoever has none left wins; but first the
/// queen must be pocketed and covered.
/// </summary>
public sealed partial class CarromController : LevelController
{
    private const float TintSeconds = .5f, NextPlaySeconds = .3f, SettleSeconds = .1f;
    /// <summary>
    /// The first holds from the launch until CompletedPlay; the second is raised once the striker
    /// has rested, so that a board at rest before the shot does not count as a finished play.
    /// </summary>
    private bool playInProgress, checkForPuckMovement;

    public required CarromStriker redStriker { get; init; }
    public required CarromStrikerInput redStrikerInput { get; init; }
    public required CarromQueenIndicator redQueenIndicator { get; init; }
    public required CarromStriker blueStriker { get; init; }
    public required CarromStrikerInput blueStrikerInput { get; init; }
    public required CarromQueenIndicator blueQueenIndicator { get; init; }
    public required float victoryScreenDelay { get; init; }

    /// <summary>Around the middle, where pucks come back to.</summary>
    public required float puckResetCenterRadius { get; init; }
    public required Camera boardCamera { get; init; }
    public required CarromPhysics carromPhysics { get; init; }
    public required CarromAI carromAI { get; init; }
    public required CarromWarning carromWarning { get; init; }
    public required CarromPucksLayout carromLayoutDefault { get; init; }
    public required CarromPucksLayout carromLayoutForEasy { get; init; }

    /// <summary>Every puck of the match, the queen included.</summary>
    public required List<CarromPuck> carromPucks { get; init; }
    public required IReadOnlyList<CarromPocket> carromPockets { get; init; }
    public required Slingshot slingshot { get; init; }

    /// <summary>Stops what slides for too long.</summary>
    public required Stillness stillness { get; init; }

    /// <summary>
    /// Whose turn it is follows from this alone: currentPlayer, currentInput and the rules read it.
    /// Null until Started picks one.
    /// </summary>
    public CarromStriker currentStriker { get; private set; } = null!;
    public Player currentPlayer => currentStriker == redStriker ? Player.RED : Player.BLUE;

    /// <summary>A person may flick or slide the striker now.</summary>
    public bool CanShoot => canTap && !gameWon && !playInProgress && isPlaying && !IsBots(currentPlayer) && currentInput.IsReady;

    /// <summary>
    /// True from StartNewPlay until the play is settled, or until a late puck ends the match.
    /// </summary>
    private bool isPlaying;

    /// <summary>Brings the bar up or takes it away.</summary>
    private Routine? barMove;
    private CarromStrikerInput currentInput => currentPlayer == Player.RED ? redStrikerInput : blueStrikerInput;

    public void Flick(Vector2 pull) => currentStriker.DragFinished(pull);

    protected override void Started()
    {
        base.Started();
        if (gameView is not { } view) return;
        view.PlaceUIScoreAtBottom();
        view.PlaceUIExitAtTop();
        view.ShowBannerAd();
        // Must come before the pucks are configured and handed to the bot, since it drops those
        // without a place from the list.
        ConfigurePucks();
        carromPhysics.ConfigureBoard();
        foreach (CarromStriker striker in (ReadOnlySpan<CarromStriker>)[redStriker, blueStriker])
        {
            carromPhysics.ConfigureStriker(striker);
            striker.OnStartedMoving += OnStrikerLaunched;
            // The pucks are not looked at until .1 seconds after the striker has come to rest.
            striker.OnStoppedMoving += () => VelmaroTween.DelayedCall(GameObject, () => checkForPuckMovement = true, SettleSeconds);
        }
        foreach (CarromPuck puck in carromPucks) carromPhysics.ConfigurePuck(puck);
        foreach (CarromPocket pocket in carromPockets)
        {
            pocket.OnPuckPocketed += OnPuckPocketed;
            pocket.OnStrikerPocketed += OnStrikerPocketed;
        }
        carromAI.ConfigurePucksForAI(carromPucks);
        carromAI.ConfigurePocketsForAI(carromPockets);
        // Red begins against the computer; between two people a draw of 0 or 1 decides.
        currentStriker = isVsComputer || World.Random.Next(2) == 0 ? redStriker : blueStriker;
        slingshot.Thing = currentStriker.Transform;
        // StartNewPlay fades from this colour, so it needs a value by then.
        boardCamera.Background = currentPlayer.GetBackgroundColor();
    }

    protected override void Initialize()
    {
        base.Initialize();
        carromAI.difficulty = difficultyCalculatedInverse;
        // False keeps the striker that Started picked.
        StartNewPlay(false);
    }

    protected override void Frame()
    {
        // Stops with the launch, as the striker's circle has to stay hidden while it slides.
        if (currentStriker is not null && !playInProgress) currentStriker.DragUpdate(slingshot.Pull);
    }

    protected override void PhysicsStep()
    {
        if (checkForPuckMovement && !carromPucks.Exists(static puck => puck.IsMoving)) CompletedPlay();
    }

    private void ConfigurePucks()
    {
        (difficultySetting == Difficulty.Easy ? carromLayoutForEasy : carromLayoutDefault).ConfigurePucksForLayout(carromPucks);
        // Has to precede the count, or pucks that the layout switched off would keep their side
        // from ever reaching 0.
        carromPucks.RemoveAll(static puck => !puck.GameObject.IsActive);
        foreach (PuckType type in (ReadOnlySpan<PuckType>)[PuckType.RED_PUCK, PuckType.BLUE_PUCK]) numberOfPucksOnBoard[type] = carromPucks.Count(puck => puck.Type == type);
    }

    private void OnStrikerLaunched()
    {
        playInProgress = true;
        stillness.Restart();
        currentStriker.DragUpdate(Vector2.Zero);
        // After a quick shot it may still come up, and would stay there.
        barMove?.Stop();
        barMove = Run(currentInput.DeactivateStrikerBarRoutine());
    }

    private void CompletedPlay()
    {
        // Lowering checkForPuckMovement keeps the next physics step from settling the same play
        // again.
        playInProgress = checkForPuckMovement = isPlaying = false;
        currentStriker.Deactivate();
        carromAI.difficulty = difficultyCalculatedInverse;
        // Judged before the turn, because the turn may open a new wait for the queen's cover that
        // belongs to the next shot.
        ValidateQueenCoverForPlayer(currentPlayer);
        bool isValid = ValidateTurnForPlayer(currentPlayer);
        // Asked after the penalties, so that returned pucks count. The striker changes later, in
        // StartNewPlay, and currentPlayer is still the one who shot.
        if (!CompletedMatch()) VelmaroTween.DelayedCall(GameObject, () => StartNewPlay(changeStriker: !isValid), NextPlaySeconds);
    }

    private void StartNewPlay(bool changeStriker)
    {
        // A puck may still fall during the pause before this play. OnPuckPocketed does not check
        // for the end then, because isPlaying is false.
        if (CompletedMatch()) return;
        ForgetPlay();
        // Everything below reads the current striker, so the change comes first.
        if (changeStriker) currentStriker = currentStriker == redStriker ? blueStriker : redStriker;
        slingshot.Thing = currentStriker.Transform;
        slingshot.Color = currentStriker.giocatore.ToColor();
        currentStriker.Activate();
        // As a kinematic trigger the striker can be set on its line without pushing pucks that lie
        // there.
        currentStriker.PositioningMode(true);
        currentStriker.strikerRigidbody.Position = currentStriker.strikerInitialPosition;
        gameView!.ChangeTurn(currentPlayer);
        VelmaroTween.Colore(boardCamera.GameObject, boardCamera.Background!.Value, currentPlayer.GetBackgroundColor(), TintSeconds)
            .SetOnUpdate((Color color) => boardCamera.Background = color);
        isPlaying = true;
        if (IsBots(currentPlayer)) Run(CpuTurnCo());
        else
        {
            currentInput.ValidatePosition(currentStriker.strikerInitialPosition);
            // Kept so that OnStrikerLaunched can stop a bar that is still rising.
            barMove = Run(currentInput.ActivateStrikerBarRoutine());
        }
    }

    /// <summary>The pucks on the line are known after the next step.</summary>
    private IEnumerator CpuTurnCo()
    {
        yield return Wait.Seconds(SettleSeconds);
        // The match may have ended during the wait.
        if (!gameWon) carromAI.StartTurn();
    }
}

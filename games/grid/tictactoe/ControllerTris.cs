/*
 * Runs a match of tic-tac-toe from turn to turn. OpenTurn sets the player and the mark, then
 * schedules the bot or lets a person tap after a wait. Tap and PlayBot both lead to Fill, which
 * places the mark and goes on to Win, ClearBoard or PassTurn, and the latter opens the next turn.
 * grid and marks describe the same cells and have to change together. canTap is the lock that
 * keeps touches out while a turn is changing.
 */
using Doravix.Engine;

namespace Harrowmint.NPlayers.Tris;

/// <summary>
/// Three in a line win. A full board without a line is cleared, and the player who did not place the last mark opens the next one.
/// </summary>
public sealed class ControllerTris : LevelController
{
    private const int Channel = 3;
    private const float VictorySeconds = 1.2f, DrawWait = .5f;
    private readonly TicTacToeGrid grid = new();
    /// <summary>
    /// Sprites by the same index as grid, null where a cell is empty.
    /// </summary>
    private readonly Segno?[] marks = new Segno?[TicTacToeGrid.Cells];
    /// <summary>
    /// Changes only together with currentPlayer, in OpenTurn: X for RED, O for the other side.
    /// </summary>
    private TipoTris mark;
    private Player currentPlayer;
    private float botDifficulty;

    /// <summary>Seconds before a turn opens.</summary>
    public float tempoAttesa { get; init; } = 1;

    /// <summary>Seconds that the bot takes, and those that it may take online.</summary>
    public float botDelay { get; init; } = 1;
    public (float Low, float High) turnDelayRange { get; init; } = (1, 2.5f);
    public required Camera telecamera { get; init; }

    /// <summary>What turns over when it is cleared.</summary>
    public required GameObject board { get; init; }

    /// <summary>The middle of each cell.</summary>
    public required IReadOnlyList<Transform> posizioniGriglia { get; init; }

    /// <summary>What lights up each line.</summary>
    public required IReadOnlyList<GameObject> righeBianche { get; init; }

    public TicTacToeGrid Grid => grid;
    public Player CurrentPlayer => currentPlayer;
    public bool cpuIsPlaying => IsBots(currentPlayer);

    /// <summary>A person touched a cell.</summary>
    public void Tap(int cell)
    {
        if (!gameWon && canTap && !cpuIsPlaying) Fill(cell, mark);
    }

    /// <summary>
    /// Time ran out: touches are locked first, then the opponent of the current player is handed to
    /// GameFinished.
    /// </summary>
    public override void TurnTimerCompleted()
    {
        canTap = false;
        GameFinished(currentPlayer.Invert(), 1.5f);
    }

    protected override void Started()
    {
        base.Started();
        if (playingOnlineMode)
        {
            gameView!.PrepareTurnTimer();
            gameView.PlaceUIScoreAtTopCenter();
            gameView.PlaceUIExitAtBottomCenter();
        }
        if (isVsComputer) gameView!.ShowBannerAd();
        DrawStrength();
    }

    protected override void Initialize()
    {
        base.Initialize();
        OpenTurn(gameView!.GetNextStartingPlayer(), wait: 0);
    }

    /// <summary>
    /// A taken cell or a won game is ignored before anything changes, so canTap stays as it was and
    /// a person who touched a taken cell may try another.
    /// </summary>
    private void Fill(int cell, TipoTris mark)
    {
        if (grid[cell] != TipoTris.VUOTO || gameWon) return;
        canTap = false;
        grid[cell] = mark;
        marks[cell] = Segno.Crea(posizioniGriglia[cell].GameObject, currentPlayer);
        if (playingOnlineMode) gameView!.StopTurnTimer();
        Sounds.WoodPlace.Play(currentPlayer == Player.RED ? 1 : 1.2f, volume: .5f, channel: Channel);

        // The line is looked for before the full board, since the ninth mark can do both and then
        // counts as a win.
        int line = grid.LineOf(mark);
        if (line >= 0) Win(line);
        else if (grid.IsFull) ClearBoard();
        else PassTurn();
    }

    private void Win(int line)
    {
        Sounds.Point.Play();
        righeBianche[line].Appari();
        // A line can be made before the board is full, so cells without a mark are skipped.
        for (int i = 0; i < TicTacToeGrid.Cells; i++) marks[i]?.Feel(TicTacToeGrid.Triplets[line].Contains(i), currentPlayer);
        IncreasePlayerScore(currentPlayer, 1, callVictoryCallbackAutomatically: false);
        GameFinished(VictorySeconds);
    }

    private void PassTurn() => OpenTurn(gameView!.GetNextPlayerInTurnCycle(currentPlayer), tempoAttesa);

    /// <summary>
    /// wait holds back only a person and the change of colour; a bot takes botDelay, or online a
    /// random time from turnDelayRange.
    /// </summary>
    private void OpenTurn(Player player, float wait)
    {
        (currentPlayer, mark) = (player, player == Player.RED ? TipoTris.X : TipoTris.O);
        // A fade left from the last turn would go on writing the background against the new one.
        VelmaroTween.Cancella(telecamera.GameObject, TipoTween.Colore);
        // With a wait of 1 the fade starts after a third of a second and is over at about .63,
        // before touches are let in.
        VelmaroTween.Colore(telecamera.GameObject, telecamera.Background!.Value, player.GetBackgroundColor(), .3f).SetDelay(wait / 3)
            .SetOnUpdate((Color color) => telecamera.Background = color);
        gameView!.ChangeTurn(player);
        canTap = false;
        if (cpuIsPlaying) After(playingOnlineMode ? World.Random.Between(turnDelayRange.Low, turnDelayRange.High) : botDelay, PlayBot);
        else After(wait, () => canTap = !gameWon);
        if (playingOnlineMode) gameView.StartTurnTimer(player, turnDuration, TurnTimerCompleted);
    }

    /// <summary>Nobody made it: the board turns over, and the marks are gone.</summary>
    private void ClearBoard()
    {
        const float Seconds = 1;
        canTap = false;
        // The board starts to turn after .5 seconds, and only then are the marks forgotten and the
        // grid emptied, so until that moment the full board stays in view.
        After(DrawWait, () =>
        {
            Sounds.WoodSlide.Play();
            VelmaroTween.Valore(board, 0, 360, Seconds).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnUpdate((float angle) => board.Transform.LocalAngle = angle);
            for (int i = 0; i < marks.Length; i++)
            {
                marks[i]?.Vanish(Seconds);
                marks[i] = null;
            }
            grid.Svuota();
        });
        // Counted from now as well: .5 + 1 + .1 = 1.6 seconds, just after the board has come to
        // rest. It has to stay later than the call above, because the bot needs an empty cell to
        // choose.
        After(DrawWait + Seconds + .1f, PassTurn);
    }

    private void PlayBot()
    {
        if (!playingOnlineMode) DrawStrength();
        // The mark is fixed to O, as the bot also looks for lines of O; this agrees with OpenTurn
        // as long as the bot does not sit on the RED side.
        Fill(TicTacToeBot.Choose(grid, botDifficulty, World.Random), TipoTris.O);
    }

    /// <summary>
    /// Picks a strength between the ends of the difficulty's interval. Offline this happens again
    /// before each move of the bot, so it varies within a match; online the value drawn in Started
    /// is kept.
    /// </summary>
    private void DrawStrength()
    {
        System.Numerics.Vector2 interval = GetDifficultyInterval();
        botDifficulty = World.Random.Between(interval.X, interval.Y);
    }

    private void After(float seconds, Action action) => VelmaroTween.DelayedCall(GameObject, action, seconds);
}

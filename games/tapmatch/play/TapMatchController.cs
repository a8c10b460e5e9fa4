/*
 * Runs one level from loading to its end. Started prepares the powers, loads the level and shows
 * it with input blocked; Initialize then starts the coroutine that brings in the tiles and
 * unblocks input. After that the level view reports back through LevelViewHandler, for solved
 * triples, used powers and the finish. A win raises the player's level number and ends the match,
 * while a full stack leads to the first-loss hint or the game over card, which decides how it goes
 * on.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View;
using Harrowmint.Doravix.TapMatch.Levels.View.Powers;
using Harrowmint.Doravix.TapMatch.Shared.Model.Powers;
using Harrowmint.Shared.Utils;
using Harrowmint.TileMatch;

namespace Harrowmint.Doravix.TapMatch;

/// <summary>A match is one level, the one that the player has reached.</summary>
public sealed class TapMatchController : LevelController, LevelViewHandler
{
    private const float WinSeconds = .6f;

    /// <summary>The level is loaded and shown; play has not begun.</summary>
    public event Action<Level> OnBeforePlay = delegate { };

    public required LevelView levelView { get; init; }
    public required TapMatchGameOver gameOver { get; init; }
    public required LevelBackgrounds levelBackgrounds { get; init; }
    public required Label levelInfoValueText { get; init; }

    /// <summary>Tells somebody who loses for the first time what to do. False if it cannot now.</summary>
    public Func<bool>? OnFirstLoss { get; set; }

    public void HapticFeedback() { }
    public void TilesSolved() => UpdateScore();

    /// <summary>
    /// The result is counted first. On a win the level number rises at once, and only the end of
    /// the match waits for WinSeconds.
    /// </summary>
    public void OnLevelFinished(Level level)
    {
        level.levelProgress.LevelFinished(level);
        switch (level.finishReason)
        {
            case Level.FinishReason.Success:
                TapMatchUser.instance.IncreaseLevelNumber();
                VelmaroTween.DelayedCall(GameObject, () => GameFinishedSingle(GameFinishedState.SINGLE_WIN, 0), WinSeconds);
                break;
            case Level.FinishReason.StackIsFull:
                LoseLevel();
                break;
            default:
                throw new InvalidOperationException($"Unsupported finishedReason: {level.finishReason}");
        }
    }

    /// <summary>Uses a power that is free or in stock; otherwise one can be had for a look at a card.</summary>
    public IEnumerator UsePowerCo(PowerView powerView)
    {
        Power power = powerView.power;
        if (power.locked && !powerView.forceAvailable) throw new InvalidOperationException("Locked!");
        // With forceAvailable the lock is passed over, but the use is then paid from the stock
        // even on a tutorial level.
        bool free = !powerView.forceAvailable && powerView.isTutorialLevel;
        if (free || power.amount > 0)
        {
            // The action comes before the charge, so a power that could do nothing costs nothing
            // and its tap is forgotten.
            if (!powerView.PerformAction())
            {
                powerView.ForgetTap();
                yield break;
            }
            power.Use(free);
            powerView.UpdateState();
            yield break;
        }

        bool done = false;
        // The answer may come in a later frame, so the coroutine waits for done, which is set on
        // failure too. On success the stock grows by one before the level view is asked to use the
        // power again.
        gameView!.ShowRewardedAd((success, _) =>
        {
            done = true;
            if (!success) return;
            power.VideoWatched();
            powerView.UpdateState();
            powerView.Run(powerView.PlayIncreaseAnimationCo());
            levelView.UsePower(powerView);
        });
        while (!done) yield return null;
    }

    protected override void Started()
    {
        base.Started();
        canTap = false;
        if (gameView is not { } view) return;
        view.PlaceUIExitAtBottom();
        view.PlaceUIScoreAtBottom();
        view.ShowBannerAd();
        // Nobody has counted the tiles yet.
        view.ShowUIScore(false);
        GrantPowers();

        TapMatchUser user = TapMatchUser.instance;
        // 0 means that the player never started; it must become 1 before the number is shown and a
        // path is chosen.
        if (user.currentLevelNumberUncapped == 0) user.IncreaseLevelNumber();
        levelInfoValueText.Text = FormattableString.Invariant($"{user.currentLevelNumberUncapped}");
        // The label shows the uncapped number, while the path follows the capped one, so the count
        // goes on when levels repeat.
        string path = LevelLoader.levelConfigs.GetLevelPath(user.currentLevelNumberCapped);
        levelView.ClearLevel();
        levelView.levelViewHandler = this;
        levelView.tileSetView = TileSetsView.Default.GetTileSetView(path);
        Level level = LevelLoader.LoadLevel(path, new GameLevelInitializer(levelView.tileSetView.tileSet, World.Random));
        // Chapters start at 1 in the table of backgrounds, so a lower number is shown as chapter
        // 1.
        levelBackgrounds.Show(Math.Max(LevelLoader.GetChapterNumber(path), 1));
        levelView.Initialize(level);
        // PlayLevelCo lifts this block once the tiles are in and PlayCo has ended.
        levelView.BlockInput();
        DelegateUtil.Invoke(OnBeforePlay, call => call(level));
    }

    protected override void Initialize()
    {
        base.Initialize();
        Run(PlayLevelCo());
    }

    /// <summary>The easier the match, the more kinds of help it begins with. What is not on the list is lost.</summary>
    private void GrantPowers()
    {
        Type[] listed = difficultySetting switch
        {
            Difficulty.Easy => [typeof(BackPower), typeof(CompletePower), typeof(ReshufflePower)],
            Difficulty.Medium => [typeof(BackPower), typeof(CompletePower)],
            Difficulty.Hard => [typeof(BackPower)],
            _ => [],
        };
        // On Medium, for example, reshuffle falls to 0, a back power at 0 rises to 1, and one at 3
        // stays at 3.
        foreach (Power power in Power.FindAll())
            if (!listed.Contains(power.GetType())) power.ResetToZero();
            else if (power.amount == 0) power.Increase(1);
    }

    private IEnumerator PlayLevelCo()
    {
        levelView.level!.levelProgress.startedCount++;
        UpdateScore();
        gameView!.ShowUIScore(true);
        yield return levelView.AddTileViewsCo(true);
        yield return levelView.PlayCo();
        levelView.UnblockInput();
    }

    /// <summary>Tiles that are still to be cleared.</summary>
    private void UpdateScore()
    {
        Level level = levelView.level!;
        gameView!.UpdateScoreSingle(level.remainingTiles.Count + level.stack.entries.Count);
    }

    private void LoseLevel()
    {
        Sounds.PointLost.Play();
        TapMatchUser user = TapMatchUser.instance;
        bool isFirst = !user.hasEverLost;
        if (isFirst)
        {
            // Saved before anything is shown, so the first loss counts as such only once, even
            // after a restart.
            user.hasEverLost = true;
            user.Save();
        }
        // The card opens on every later loss, and on the first one if no handler is set or the
        // handler returns false.
        if (!isFirst || OnFirstLoss?.Invoke() != true) gameOver.Open();
    }
}

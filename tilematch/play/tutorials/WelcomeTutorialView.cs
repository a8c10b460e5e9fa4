/*
 * Leads through four steps, driven by time, then a tap, then moves. StartTutorial disables the UI
 * and greets; a tap at the invitation lifts the cover, hints a pair and subscribes OnMove. The
 * first move leads to a second hint if solvable tiles remain, and otherwise, like the move after
 * that hint, it releases the board and finishes.
 */
namespace Quillster.Mahjong.Tutorials.View;

/// <summary>Leads through the first two moves of all: the first pair is given, the second only shown.</summary>
public sealed class WelcomeTutorialView : TutorialView
{
    private const float GreetingSeconds = 2;
    private const int Greeting = 1, Invitation = 2, FirstPair = 3, SecondPair = 4;

    public override void Abort()
    {
        base.Abort();
        Release();
    }

    protected override void StartTutorial()
    {
        tutorialsView.DisableUI();
        Run(GreetCo());
    }

    protected override void ClickCoverPressed()
    {
        if (currentStepNumber != Invitation) return;
        tutorialsView.SetClickCoverActive(false);
        Tile[] pair = ShowPair();
        // Only this first pair limits the active tiles; OnMove resets that before the second pair
        // is merely hinted.
        if (pair.Length > 0) LevelView.instance!.SetActiveTileNames(pair.Select(static tile => tile.name!));
        LevelEvents.instance.OnMove += OnMove;
        ActivateStep(FirstPair);
    }

    private IEnumerator GreetCo()
    {
        tutorialsView.SetClickCoverActive(true);
        ActivateStep(Greeting);
        yield return Wait.Seconds(GreetingSeconds);
        ActivateStep(Invitation);
    }

    /// <summary>Marks the pair that the game itself would take: pictures are dealt anew each time.</summary>
    private static Tile[] ShowPair()
    {
        LevelView board = LevelView.instance!;
        Tile[] pair = board.level!.levelHint.GetBestSolvablePair() ?? [];
        board.manualHintTiles = pair.Length == 2 ? pair : null;
        if (pair.Length == 2) board.ShowHint();
        return pair;
    }

    private void OnMove(Level level, Level.MoveReason moveReason)
    {
        LevelView board = LevelView.instance!;
        board.ResetActiveTileNames();
        if (currentStepNumber != SecondPair && level.solvableTiles.Count > 0)
        {
            ShowPair();
            ActivateStep(SecondPair);
            return;
        }
        Release();
        Finish();
    }

    private void Release()
    {
        // Removing a handler that was not added does nothing, so Abort can come here even before
        // the invitation was tapped.
        LevelEvents.instance.OnMove -= OnMove;
        if (LevelView.instance is not { } board) return;
        board.ResetActiveTileNames();
        board.manualHintTiles = null;
        board.ShowHintViews(false);
    }
}

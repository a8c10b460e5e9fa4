/*
 * Replaces the level that MahjongStage started with one from the text here, then starts each
 * TutorialName value in turn. WatchCo drives a tutorial by itself, with a tap or a solved move per
 * step, and returns when no tutorial view is current. Only then does the next one start.
 */
using System.Collections;
using System.Globalization;
using Doravix.Engine;
using Harrowmint.NPlayers.Mahjong;
using Quillster.Mahjong.Game.Model.Levels;
using Quillster.Mahjong.Game.View;
using Quillster.Mahjong.Shared.Model.Tutorials;
using Quillster.Mahjong.Tutorials.View;

namespace Doravix.Lab.Gallery;

/// <summary>All tutorials of the tile game, one after another. The log tells when each step can be seen.</summary>
internal sealed class MahjongTutorialsPage : IGalleryPage
{
    /// <summary>
    /// A step is left on view for 2 seconds before it is answered and the answer gets 1 second to
    /// take effect, so each pass takes about 3 seconds.
    /// </summary>
    private const float StepSeconds = 2, MoveSeconds = 1;

    /// <summary>It has stars to uncover, for the tutorial that waits for them.</summary>
    private const string Board = """
        {
          "name": "School", "iconsCount": 8,
          "layers": [
            { "rows": ["_ _ _ _ _ _ _"] },
            { "rows": ["s s s s s s s", "_ s _ s _ s _", "s s s s s s s", "_ s _ s _ s _", "s s s s s s s", "_ _ _ s _ _ _"] }
          ],
          "goals": [{ "name": "clear", "number": 0, "requiredCount": -1 }]
        }
        """;

    public string Name => "mahjongtutorials";

    public void Build(World world) => MahjongStage.Build(world, level: 3, ShowAllCo);

    private static IEnumerator ShowAllCo()
    {
        LevelView board = LevelView.instance!;
        board.GiveUp();
        yield return null;
        MahjongController.instance!.StartLevel(new Level("Lab", 1, Board));
        while (board.level is null || board.inputBlocked) yield return null;
        foreach (TutorialName name in Enum.GetValues<TutorialName>())
        {
            Tutorial.FindByName(name).Start();
            yield return WatchCo(TutorialsView.instance!, board);
        }
    }

    private static IEnumerator WatchCo(TutorialsView tutorials, LevelView board)
    {
        // The current view is read anew in each pass, because the answer to a step may close it.
        while (tutorials.currentTutorialView is { } view)
        {
            // The logged time lies one second ahead, in the middle of the step's 2 seconds: a step
            // met at 12.3 is logged as 13.3. The invariant culture keeps the decimal point.
            EngineLog.Info(string.Create(CultureInfo.InvariantCulture, $"{view.tutorialName} {view.currentStepNumber} at {World.Current.Clock.Time + 1:0.0}"));
            yield return Wait.Seconds(StepSeconds);
            // An active click cover means that the step is answered by a tap; otherwise the board
            // has to make a move.
            if (tutorials.clickCoverChild.GameObject.IsActive)
            {
                // A step with a button of its own may not care for taps.
                if (view.currentStepNumber == view.tutorialStepViews.Count) view.GameObject.GetInChildren<Bottone>()?.callback.onTap.Invoke();
                tutorials.ClickCoverPressed();
            }
            else board.FakeSolve();
            yield return Wait.Seconds(MoveSeconds);
        }
    }
}

/*
 * Runs tutorials on a PlayTable and checks when they block the board and when they release it
 * again, after the last tap or after giving up.
 */
using Quillster.Mahjong.Shared.Model.Tutorials;
using Quillster.Mahjong.Tutorials.View;

namespace Doravix.TileMatch.Tests;

public sealed class TutorialViewTests
{
    [Fact]
    public void A_tap_leads_on_once_a_step_could_be_read_and_the_last_one_gives_the_board_back()
    {
        using var table = new PlayTable(3);
        TutorialsView tutorials = TutorialsView.instance!;
        Tutorial lesson = Tutorial.FindByName(TutorialName.FreeTiles);
        lesson.Start();
        for (int step = 1; step <= 3; step++)
        {
            table.Until(() => tutorials.currentTutorialView!.currentStepNumber == step);
            table.Wait(1);
            tutorials.ClickCoverPressed();
            table.Wait(.1f);
            // A tenth of a second after the first tap the same step still shows and the board
            // stays blocked; the second tap comes .3 s after the first.
            Assert.Equal((step, true), (tutorials.currentTutorialView!.currentStepNumber, PlayTable.View.inputBlocked));
            table.Wait(.2f);
            tutorials.ClickCoverPressed();
        }
        // Nothing waits between the last tap and these two checks, so finishing and unblocking
        // must happen within the tap.
        Assert.True(lesson.finished);
        Assert.False(PlayTable.View.inputBlocked);
        table.Wait(.5f);
        Assert.False(tutorials.tutorialActive);
    }

    [Fact]
    public void Whoever_gives_up_during_a_tutorial_finds_everything_working_again()
    {
        using var table = new PlayTable(3);
        Tutorial.FindByName(TutorialName.IceTile).Start();
        Bottone throws = Quillster.Mahjong.Game.View.LevelBottomPanelView.instance!.GameObject.GetInChildren<Bottone>()!;
        // Without this check, the one after giving up would also pass if the tutorial had never
        // disabled the button.
        Assert.False(throws.interactable);
        PlayTable.View.GiveUp();
        Assert.Equal((true, false), (throws.interactable, TutorialsView.instance!.tutorialActive));
    }
}

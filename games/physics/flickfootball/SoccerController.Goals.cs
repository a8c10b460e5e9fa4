/*
 * Sees a goal through from the ball's entry to the next kick-off. SoccerGoal calls HandleGoal or
 * HandleOwnGoal, which set isHandlingGoal, stop the running turn and pass the scoring side to
 * Score. That runs KickOffCo unless IncreasePlayerScore returns true; KickOffCo sends everybody
 * home, clears the flags and begins a turn. WatchGoal stands apart: it runs in physics steps after
 * a flick, while no goal is being handled.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.Mirvenza.FlickFootball;

// Goals, own goals, and those that were nearly one.
public sealed partial class SoccerController
{
    private const float NearGoal = 1.5f, FarFromGoal = 2.4f, LoudestPost = 12, SadSeconds = 2, ShoutSeconds = .9f;
    private bool passesGoal;

    public void HandleGoal(Vector2 place)
    {
        isHandlingGoal = true;
        // The turn that is under way ends here.
        StopAllRoutines();
        Moment.Round(place, currentPlayer.ToGiocatore(), FlickFootballSounds.Goal);
        if (ball.isBanked)
        {
            Sounds.Cheer.Play(volume: .9f);
            shout.Say(FlickFootballGame.Gioco.TextOf("bank"), ShoutSeconds);
        }
        if (kicker is not null) kicker.eyes.Mood = Mood.Joy;
        Score(currentPlayer, isOwnGoal: false);
    }

    public void HandleOwnGoal(Vector2 place)
    {
        isHandlingGoal = true;
        // Must precede Score, or it would stop the kick-off as well. Left running, SettleCo would
        // still change the turn.
        StopAllRoutines();
        Player scorer = currentPlayer.Normalize().Invert();
        Moment.Round(place, scorer.ToGiocatore(), Sounds.Groan);
        shout.Say(FlickFootballGame.Gioco.TextOf("owngoal"), ShoutSeconds);
        foreach (SoccerPlayer player in players)
            if (player.player == currentPlayer) player.Turn(faceUp: false, changePlayerColorDuration);
        kicker?.CloseEyes();
        Score(scorer, isOwnGoal: true);
    }

    /// <summary>The ball met the end of a goal's wire.</summary>
    public void HandlePost(float speed) => FlickFootballSounds.Post.Play(volume: Math.Clamp(speed / LoudestPost, .1f, 1));

    private void Score(Player player, bool isOwnGoal)
    {
        if (!IncreasePlayerScore(player, victoryScreenDelay: delayBetweenLastGoalAndVictoryScreen)) Run(KickOffCo(isOwnGoal));
    }

    private IEnumerator KickOffCo(bool isOwnGoal)
    {
        yield return Wait.Seconds(delayBetweenGoalAndReset);
        isResetting = true;
        foreach (SoccerPlayer player in players) player.Reset();
        ball.Reset();
        while (Array.Exists(players, static p => p.IsOnItsWay)) yield return null;
        foreach (SoccerPlayer player in players) player.Turn(faceUp: true, changePlayerColorDuration);
        isResetting = isHandlingGoal = false;
        // Red scores in its own turn, so blue kicks off. After red's own goal red stays current,
        // having conceded.
        if (!isOwnGoal) currentPlayer = currentPlayer.Invert();
        BeginTurn();
    }

    /// <summary>A ball that passes right beside the goal makes people groan.</summary>
    private void WatchGoal()
    {
        SoccerGoal goal = GoalOf(currentPlayer.Invert());
        Vector2 place = ball.position;
        // Before the mouth aside is 0 and only the distance to the line counts; further out it is
        // measured from the mouth's end.
        float aside = MathF.Max(MathF.Abs(place.X) - FlickFootballPitch.GoalHalfWidth, 0), distance = new Vector2(aside, place.Y - goal.edge).Length();
        if (passesGoal && distance > FarFromGoal)
        {
            Sounds.Groan.Play(volume: .8f);
            kicker?.eyes.Feel(Mood.Sad, SadSeconds);
        }
        // Two limits keep one pass from groaning twice: at 1.4 it becomes true, at 2 it stays so,
        // at 2.5 the groan sounds and it is false again.
        passesGoal = distance < (passesGoal ? FarFromGoal : NearGoal);
    }
}

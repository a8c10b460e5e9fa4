/*
 * Plays bare levels of both bases through a MatchStage and checks how points decide a match, how a
 * tie is undone and how strong the bot becomes. A test starts a level with Play, sets or scores
 * points, and waits where the decision falls only in a later frame. When it goes on to a second
 * level, Leave has to close the first match before that.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Match.Tests;

/// <summary>Both bases keep the same rules under different names, so each rule is tried on both.</summary>
public sealed class LevelTests
{
    /// <summary>
    /// Both levels of a test run in this one world and match controller.
    /// </summary>
    private readonly MatchStage stage = new();

    [Fact]
    public void The_goal_decides_and_nothing_counts_after_it()
    {
        OldLevel old = stage.Play(new OldLevel { punteggioPerVincere = 3 });
        // The third point reaches the goal. The fourth call still answers true, but the score
        // stays at 3. Select is lazy, so the points are scored while Assert.Equal walks through
        // the answers.
        Assert.Equal([false, false, true, true], Enumerable.Range(0, 4).Select(_ => old.AumentaPunteggioGiocatore(Giocatore.ROSSO)));
        Assert.Equal(3, old.punteggioRosso);
        Leave();

        NewLevel level = stage.Play(new NewLevel { scoreToWin = 3 });
        Assert.Equal([false, false, true, true], Enumerable.Range(0, 4).Select(_ => level.IncreasePlayerScore(Player.RED)));
        Assert.Equal(3, level.GetPlayerScore(Player.RED));
    }

    [Theory]
    [InlineData(false, Giocatore.BLU)]
    [InlineData(true, Giocatore.ROSSO)]
    public void Losing_everything_decides_too(bool inverts, Giocatore winner)
    {
        // Filled by the callback, to show that it names the same winner as the match.
        Giocatore? told = null;
        OldLevel old = stage.Play(new OldLevel { punteggioBlu = 0 });
        old.punteggioBlu = 2;
        // Takes 3 from 2, so the score needn't hit zero exactly. Without the inversion blue wins
        // by getting rid of its points; with it they are lives, and red wins.
        Assert.True(old.DiminuisciPunteggioGiocatore(Giocatore.BLU, 3, callbackVittoria: g => told = g, invertiCondizioneVittoria: inverts));
        // The older base announces its winner with a delay, so callback and match are read only
        // after it.
        stage.Wait(1.1f);
        Assert.Equal((winner, winner), (told, stage.Match.winner));
        Leave();

        Player? heard = null;
        NewLevel level = stage.Play(new NewLevel());
        level.scores.Set(Player.BLUE, 2L);
        Assert.True(level.DecreasePlayerScore(Player.BLUE, 3, victoryCallback: p => heard = p, invertVictoryCondition: inverts));
        // Read without waiting, as the newer base has called back by the time DecreasePlayerScore
        // returns.
        Assert.Equal(winner.ToPlayer(), heard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_both_decide_in_one_frame_counts_for_neither(bool takesLives)
    {
        // With bothDecide set, a decisive point is not final at once: the other side may still
        // decide in the same frame. Both sides start one step away from that.
        OldLevel old = stage.Play(new OldLevel { punteggioPerVincere = 3, bothDecide = true });
        (old.punteggioRosso, old.punteggioBlu) = takesLives ? (1, 1) : (2, 2);
        Score(Giocatore.ROSSO);
        Score(Giocatore.BLU);
        // No frame runs between the two scores above. This wait lets the level compare them and
        // take both back.
        stage.Wait(.1f);
        Assert.Equal((false, takesLives ? 1 : 2, takesLives ? 1 : 2), (old.vinto, old.punteggioRosso, old.punteggioBlu));
        Assert.True(stage.Match.cooldown.isTie);
        // Now blue decides alone. A third point wins for blue, while losing its last life wins for
        // red.
        Score(Giocatore.BLU);
        stage.Wait(1.1f);
        Assert.Equal(takesLives ? Giocatore.ROSSO : Giocatore.BLU, stage.Match.winner);

        // Each call answers true at once, even for a point that is taken back later.
        void Score(Giocatore side) => Assert.True(
            takesLives ? old.DiminuisciPunteggioGiocatore(side, invertiCondizioneVittoria: true) : old.AumentaPunteggioGiocatore(side));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Nothing_counts_after_the_last_point_not_even_in_its_frame(int more)
    {
        OldLevel old = stage.Play(new OldLevel { punteggioPerVincere = 3, bothDecide = true });
        old.AumentaPunteggioGiocatore(Giocatore.ROSSO, 3);
        // Still in the frame of the winning point. Neither a further point nor a deduction may
        // change the 3.
        old.AumentaPunteggioGiocatore(Giocatore.ROSSO, more);
        stage.Wait(.1f);
        Assert.Equal((true, 3), (old.vinto, old.punteggioRosso));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_sits_at_the_upper_edge_reads_of_a_tie_too(bool isFaceToFace)
    {
        stage.World.Service<Facing>().Forced = isFaceToFace;
        stage.Play(new OldLevel { punteggioPerVincere = 3 });
        stage.Match.cooldown.ShowTie();
        UiBox upper = stage.Match.cooldown.ties[(int)Giocatore.BLU].GameObject.Need<UiBox>();
        Assert.Equal(isFaceToFace, upper.GameObject.ActiveSelf);
        // The upper text is moved up and turned upside down, so that it reads upright from the
        // opposite side.
        if (isFaceToFace) Assert.True(upper.Offset.Y > 0 && upper.Transform.Up.Y < 0);
    }

    [Fact]
    public void The_newer_base_takes_back_what_both_decide_too()
    {
        NewLevel level = stage.Play(new NewLevel { scoreToWin = 3, bothDecide = true });
        foreach (Player player in new[] { Player.RED, Player.BLUE }) level.IncreasePlayerScore(player, 2);
        // Both reach 3 in one frame. Only this last point is taken back, which leaves 2 : 2 and
        // not 0 : 0.
        foreach (Player player in new[] { Player.RED, Player.BLUE }) level.IncreasePlayerScore(player);
        stage.Wait(.1f);
        Assert.Equal((false, 2, 2), (level.gameWon, level.GetPlayerScore(Player.RED), level.GetPlayerScore(Player.BLUE)));
    }

    [Theory]
    [InlineData(Difficolta.Hard, 7, 0, 1)]
    [InlineData(Difficolta.Hard, 0, 7, .75)]
    [InlineData(Difficolta.Hard, 2, 2, .875)]
    [InlineData(Difficolta.Easy, 2, 0, .31)]
    public void The_bot_follows_the_points_within_its_interval(Difficolta difficulty, int red, int blue, double strength)
    {
        OldLevel old = stage.Play(new OldLevel(), difficulty);
        (old.punteggioRosso, old.punteggioBlu) = (red, blue);
        // Red's lead makes the bot stronger, its own makes it weaker. On Hard the rows span .75 to
        // 1, and equal points give the middle, .875.
        old.CalcolaDifficolta(TipoCalcoloDifficolta.Elastico);
        Assert.Equal(strength, old.difficoltaCalcolata, 4);
        Leave();

        NewLevel level = stage.Play(new NewLevel(), difficulty);
        level.scores.Set(Player.RED, (long)red);
        level.scores.Set(Player.BLUE, (long)blue);
        level.CalculateDifficulty(DifficultyCalculationType.Variable);
        Assert.Equal(strength, level.difficultyCalculated, 4);
    }

    [Fact]
    public void Online_the_strength_drifts_around_the_one_of_the_start()
    {
        var level = new NewLevel { difficultyInvervalOnline = new Vector2(.3f, .9f), difficultyRandomVariationPercentage = .1f };
        stage.Play(level, Difficolta.Online);
        float start = level.difficultyRandomSelectedAtStart;
        level.scores.Set(Player.RED, 5L);
        level.CalculateDifficulty(DifficultyCalculationType.Variable);
        // The strength passed here must not replace the online one, which stays near its start.
        level.SetDifficulty(0);
        // Red's lead pushes the strength up by the variation of .1 at most, and never past the
        // interval: a start of .5 gives .6, one of .85 gives .9.
        Assert.Equal(Math.Min(start + .1f, .9f), level.difficultyCalculated, 4);
    }

    [Fact]
    public void Equal_points_share_a_place()
    {
        var scores = new Scores();
        foreach ((Player player, long points) in new[] { (Player.RED, 3L), (Player.BLUE, 5), (Player.GREEN, 5), (Player.YELLOW, -4) }) scores.Set(player, points);
        List<Player> seats = [Player.RED, Player.BLUE, Player.GREEN, Player.YELLOW];
        // Places have no gaps: two players with 5 points share place 1, and 3 points come second,
        // not third. Negative points are ranked like others.
        Assert.Equal("BLUE 1, GREEN 1, RED 2, YELLOW 3", string.Join(", ", scores.GetPlayersWithPosition(seats, ordered: true).Select(p => $"{p.Key} {p.Value}")));
        // A player listed twice is refused.
        Assert.Throws<ArgumentException>(() => scores.GetPlayersScore([Player.RED, Player.RED], ordered: false));
    }

    private void Leave()
    {
        // A match that was won reaches its ending by itself, so leaving waits for that phase. One
        // without a winner is left at once.
        if (stage.Match.vinto) stage.Until(() => stage.Match.phase == MatchPhase.Ending);
        stage.Match.LeaveCurrentGame();
        // Only when the phase is back at None can the stage begin the next level.
        stage.Until(() => stage.Match.phase == MatchPhase.None);
    }
}

/*
 * Plays a match by keeping two things in step: the rules in Match, and the marbles in the holes.
 * BeginTurn either opens the pits to a person or lets the bot think, and both ways lead to
 * SelectHole, which closes the turn and starts TransferBalls. Once the marbles have settled,
 * ApplyRuleAfterMove captures, ends the match or begins the next turn. Started must run before
 * Initialize, because it creates the match that the first turn reads. Scores on the screen grow as
 * marbles land, and Finish sets them to the match's own totals.
 */
using System.Collections;
using System.Diagnostics;
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;
using Harrowmint.Shared;

namespace Harrowmint.NPlayers.Mancala;

/// <summary>A match of mancala on the screen: a handful is scooped up, sown hole by hole, and must lie still before its rules apply.</summary>
public sealed class MancalaController : LevelController
{
    private const float CatchPause = .05f, Patience = 3;
    private static readonly Color live = Palette.Sun, last = Palette.Aqua;
    /// <summary>
    /// One instance serves the whole match, and its RecursiveCalls tells of the latest search only,
    /// so Report has to run before the next one begins.
    /// </summary>
    private readonly Bot bot = new(MancalaTuning.MaxDepth);
    private double lastTimeSoundPlayed;
    /// <summary>
    /// The step of the next store sound. It starts again at 0 for each sowing, capture and final
    /// sweep.
    /// </summary>
    private int gulps;

    public required Turns turns { get; init; }
    public required Places<int> buche { get; init; }
    public required IReadOnlyList<Hole> holes { get; init; }

    /// <summary>The heads whose mouths are the stores.</summary>
    public required IReadOnlyDictionary<Player, Figure> heads { get; init; }
    public required Shout shout { get; init; }
    public float moveToCenterDuration { get; init; } = .26f;
    public float delayBetweenBalls { get; init; } = .09f;

    /// <summary>Seconds to see how a move ended.</summary>
    public float restTime { get; init; } = .2f;
    public MancalaMatch Match { get; private set; } = null!;

    protected override void Started()
    {
        base.Started();
        Match = new(MancalaTuning.BallsPerPit(difficultySetting), gameView!.GetNextStartingPlayer());
        int dealt = 0;
        foreach (Hole hole in holes)
        {
            hole.Caught += Caught;
            hole.Rim = RimOf(hole);
            // Dealing by the match's own board makes screen and rules agree from the start. The
            // marbles lie on a ring, half a step off the axis: four of them at 45, 135, 225 and
            // 315 degrees.
            for (int i = 0, count = Match.Board[hole.index]; i < count; i++)
            {
                float angle = (i + .5f) * MathF.Tau / count;
                hole.AddBall(Ball.Add(boardObject, dealt++, hole.Transform.Position2 + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * .33f));
            }
        }
        buche.Pressed += pit =>
        {
            // A press counts only during an open turn, so a second one while marbles are still
            // moving does nothing.
            if (turns.IsOpen && Match.CanPlay(pit)) SelectHole(pit);
        };
    }

    protected override void Initialize()
    {
        base.Initialize();
        BeginTurn();
    }

    private GameObject boardObject => buche.GameObject;

    /// <summary>
    /// Gives the turn to whoever Match names, so ChangeTurn has to come before it when the turn
    /// passes. Without that call the same player moves again.
    /// </summary>
    private void BeginTurn()
    {
        turns.Give(Match.CurrentPlayer);
        if (turns.IsBots)
        {
            (Board board, Func<float, float> curve) = (Match.Board, MancalaTuning.StrengthCurve(difficultySetting));
            // The search works on a local copy, since Board is a struct. ChoosePit ranks blue's
            // pits only, so the bot has to be blue and have a ball to play.
            turns.Think((random, _) =>
            {
                long begin = Stopwatch.GetTimestamp();
                return (Pit: bot.ChoosePit(board, curve, random), Taken: Stopwatch.GetElapsedTime(begin));
            }, found =>
            {
                Report(found.Taken);
                SelectHole(found.Pit);
            });
            return;
        }
        int[] pits = [.. buche.All.Where(Match.CanPlay)];
        // Overwrites the mark of the last move where that hole is now on offer.
        foreach (int pit in pits) holes[pit].Rim = live;
        buche.Offer(pits);
        turns.Open();
    }

    /// <summary>A search that people would have to wait for is a fault.</summary>
    private void Report(TimeSpan taken)
    {
        Log.Info(FormattableString.Invariant($"Number of recursive calls: {bot.RecursiveCalls}"));
        Log.Info(FormattableString.Invariant($"Mancala generation took {(long)taken.TotalMilliseconds} ms"));
        // The cast cuts off the fraction: a search of 2.7 seconds is reported as 2.
        if (taken.TotalSeconds > 1) Log.Error(FormattableString.Invariant($"Mancala generation took more than {(long)taken.TotalSeconds} seconds!"));
    }

    private void SelectHole(int pit)
    {
        turns.Close();
        // Clears the offered pits and the marks of the previous move before the new pit is marked.
        foreach (Hole hole in holes) hole.Rim = RimOf(hole);
        holes[pit].Rim = last;
        gulps = 0;
        Sounds.Pop.Play();
        Run(TransferBalls(holes[pit]));
    }

    /// <summary>Scoops a handful to the middle of the canoe, and lets the nearest marble go at each hole.</summary>
    private IEnumerator TransferBalls(Hole pit)
    {
        List<Ball> hand = [.. pit.TakeBalls()];
        // The starting places are kept because each frame computes from them, not from the frame
        // before.
        Vector2[] from = [.. hand.Select(ball => ball.Place)];
        foreach (Ball ball in hand) ball.Lift();
        for (float t = 0; t < 1;)
        {
            t = MathF.Min(1, t + World.Clock.DeltaTime / moveToCenterDuration);
            // Eases in and out: a quarter of the time covers about 16 percent of the way. At the
            // end the pit's whole x has been subtracted, so the handful keeps its shape and height
            // around the middle line.
            float way = t * t * (3 - 2 * t) * pit.Transform.Position2.X;
            for (int i = 0; i < hand.Count; i++) hand[i].Place = from[i] - new Vector2(way, 0);
            yield return null;
        }
        // Has to name the same holes as the sowing in the rules. Red's pit 5 with 9 balls gives 6
        // to 12, then 0 and 1, passing over blue's store at 13.
        IReadOnlyList<int> next = Board.GetNextHoles(pit.index + 1, hand.Count, pit.player);
        int lastHole = Match.Sow(pit.index);
        foreach (int index in next)
        {
            // There are as many holes as marbles in the hand, so it is never empty here.
            Ball nearest = hand.MinBy(ball => Vector2.DistanceSquared(ball.Place, holes[index].Transform.Position2))!;
            hand.Remove(nearest);
            holes[index].AddBall(nearest);
            yield return Wait.Seconds(delayBetweenBalls);
        }
        yield return Settle();
        yield return Wait.Seconds(restTime);
        ApplyRuleAfterMove(lastHole);
    }

    /// <summary>
    /// The current player is still the one who moved. A capture decides about the next turn only
    /// after its marbles have settled, and the end of the match begins none.
    /// </summary>
    private void ApplyRuleAfterMove(int lastHole)
    {
        Player player = Match.CurrentPlayer;
        holes[lastHole].Rim = last;
        switch (Match.GetRuleAfterMove(lastHole))
        {
            case MoveOutcome.Capture:
                Run(Capture(lastHole));
                break;
            case MoveOutcome.GameOver:
                GameOver();
                break;
            case MoveOutcome.ExtraTurn:
                Moment.Point(holes[lastHole].Transform.Position2, player.ToGiocatore());
                heads[player].Feel(Mood.Joy, 1);
                // Over the mouth: the bowls are in play again.
                shout.Transform.Position2 = holes[lastHole].Transform.Position2;
                shout.Say(MancalaGame.Gioco.TextOf("again"), .6f);
                BeginTurn();
                break;
            case MoveOutcome.TurnPasses:
                Match.ChangeTurn();
                BeginTurn();
                break;
        }
    }

    /// <summary>The last marble and all that face it leap into the store together.</summary>
    private IEnumerator Capture(int lastHole)
    {
        Player player = Match.CurrentPlayer;
        Hole pit = holes[lastHole], opposite = holes[Board.GetOpposite(lastHole)], store = holes[Board.StoreOf(player)];
        Moment.Round(opposite.Transform.Position2, player.ToGiocatore(), Sounds.Pop);
        heads[player].Feel(Mood.Joy, 1.6f);
        heads[player.Invert()].Feel(Mood.Shocked, 1.6f);
        gulps = 0;
        foreach (Ball ball in (Ball[])[.. pit.TakeBalls(), .. opposite.TakeBalls()]) store.AddBall(ball);
        // Taking the last balls from a side can end the match, so the outcome is asked for again
        // here. The pits face each other by 12 minus the index, such as 2 and 10.
        MoveOutcome outcome = Match.Capture(lastHole);
        yield return Settle();
        yield return Wait.Seconds(restTime);
        if (outcome == MoveOutcome.GameOver) GameOver();
        else
        {
            Match.ChangeTurn();
            BeginTurn();
        }
    }

    /// <summary>What still lies in the pits goes home to its owners; then the fuller store has won.</summary>
    private void GameOver()
    {
        Match.GameOver();
        gulps = 0;
        foreach (Hole hole in holes)
        {
            hole.Rim = RimOf(hole);
            // A store keeps its marbles; only the pits are emptied, each into the store of its own
            // side.
            if (hole.isMancala) continue;
            foreach (Ball ball in hole.TakeBalls()) holes[Board.StoreOf(hole.player)].AddBall(ball);
        }
        Run(Finish());
    }

    private IEnumerator Finish()
    {
        yield return Settle();
        // Replaces the running count, which lacks marbles that did not arrive in time. An even
        // score skips the winner's moment but still finishes the game.
        foreach (Player player in heads.Keys) UpdatePlayerScore(player, Match.ScoreOf(player), callVictoryCallbackAutomatically: false);
        int lead = Match.ScoreOf(Player.RED) - Match.ScoreOf(Player.BLUE);
        if (lead != 0)
        {
            Player winner = lead > 0 ? Player.RED : Player.BLUE;
            Moment.Win(heads[winner], heads[winner.Invert()]);
        }
        GameFinished(1.2f);
    }

    /// <summary>Marbles that are late must not hold up the match.</summary>
    private Wait Settle()
    {
        // Fixed once, when the wait is made. A hole lays its marbles to rest after at most 2
        // seconds of physics, so this limit rarely decides.
        double end = World.Clock.Time + Patience;
        return Wait.While(() => World.Clock.Time < end && holes.Any(static hole => hole.IsAwaiting));
    }

    private void Caught(Hole hole, int more)
    {
        // Marbles that fall into place during the deal make no sound.
        if (!inited) return;
        if (hole.isMancala)
        {
            IncreasePlayerScore(hole.player, more, callVictoryCallbackAutomatically: false);
            heads[hole.player].Squash(.5f);
        }
        // Comes after the score, so that marbles landing close together all count even though only
        // the first is heard.
        if (World.Clock.Time < lastTimeSoundPlayed + CatchPause) return;
        lastTimeSoundPlayed = World.Clock.Time;
        if (hole.isMancala) Sounds.GlassPing.PlayStep(gulps++);
        else Sounds.BallClick.Play(1, .08f, .5f);
    }

    private static Color RimOf(Hole hole) => hole.player.ToColor().Shade(hole.isMancala ? .45f : .1f);
}

/*
 * Keeps the tally of a play and judges it. While the discs slide, the pockets' events land in
 * OnPuckPocketed and OnStrikerPocketed, which note what fell and move score and counts at once.
 * When the board rests, CompletedPlay calls ValidateQueenCoverForPlayer, ValidateTurnForPlayer and
 * CompletedMatch, and the order matters: the first settles a queen from the play before, the
 * second may send pucks back, the third reads the counts. ForgetPlay empties the notes before the
 * next shot.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Model;

namespace Harrowmint.Doravix.Carrom;

// What a play was worth: points, fouls, and the queen.
public sealed partial class CarromController
{
    private const float ResetDelay = .15f, ResetPause = .1f, QueenDelay = .1f;
    /// <summary>
    /// Has entries for red and blue alone, made in ConfigurePucks; looking up the queen throws.
    /// </summary>
    private readonly Dictionary<PuckType, int> numberOfPucksOnBoard = [];
    /// <summary>
    /// The first two keep their order over the whole match, so that TakeBack can return the latest;
    /// the third holds one play.
    /// </summary>
    private readonly List<CarromPuck> redPucksPocketed = [], bluePucksPocketed = [], pucksPocketedThisTurn = [];
    private bool pocketedStriker, pocketedQueen;

    /// <summary>The queen was pocketed, and the next shot has to cover her.</summary>
    public bool queenValidationStarted { get; private set; }

    /// <summary>She stays off the board for good.</summary>
    public bool queenIsCovered { get; private set; }

    public int PucksOnBoard(PuckType type) => numberOfPucksOnBoard[type];

    /// <summary>
    /// Leaves pocketedQueen alone: a queen that waits for her cover stays pocketed through the next
    /// shot.
    /// </summary>
    private void ForgetPlay()
    {
        pocketedStriker = false;
        pucksPocketedThisTurn.Clear();
    }

    private void OnStrikerPocketed(CarromStriker striker)
    {
        CarromSounds.Pocket.Play();
        pocketedStriker = true;
    }

    private void OnPuckPocketed(CarromPuck puck, CarromPocket pocket)
    {
        pucksPocketedThisTurn.Add(puck);
        // The queen belongs to nobody, so she must leave before OwnerOf, which would give her to
        // blue.
        if (puck.Type == PuckType.QUEEN_PUCK)
        {
            pocketedQueen = true;
            Moment.Point(pocket.Transform.Position2, null, Sounds.Crown);
            return;
        }
        Player owner = OwnerOf(puck.Type);
        PocketedOf(owner).Add(puck);
        numberOfPucksOnBoard[puck.Type]--;
        IncreasePlayerScore(owner, callVictoryCallbackAutomatically: false);
        Moment.Point(pocket.Transform.Position2, owner.ToGiocatore(), CarromSounds.Pocket);
        // It may tip over the edge while somebody aims already.
        if (isPlaying && !playInProgress && CompletedMatch()) isPlaying = false;
    }

    /// <summary>
    /// Judges the shot after the one that sank the queen. It has to run before
    /// ValidateTurnForPlayer, which sets queenValidationStarted; the other way round she would be
    /// judged in the very play that sank her.
    /// </summary>
    private void ValidateQueenCoverForPlayer(Player player)
    {
        if (!queenValidationStarted || queenIsCovered) return;
        // An own puck covers her even if the striker fell too, unless a puck of the other side
        // also went down with it.
        if (PocketedThisTurn(player) > 0 && !(pocketedStriker && PocketedThisTurn(player.Invert()) > 0)) CoverQueen(player);
        else ResetQueenToBoard();
        pocketedQueen = queenValidationStarted = false;
    }

    /// <summary>Settles a play. True if the player shoots again.</summary>
    private bool ValidateTurnForPlayer(Player player)
    {
        int own = PocketedThisTurn(player);
        if (pocketedStriker)
        {
            // The own pucks of this play and one more go back: with two sunk beside the striker,
            // three return.
            TakeBack(player, 1 + own);
            if (pocketedQueen && !queenIsCovered) ResetQueenToBoard();
            carromWarning.ActivateFoulStrikerWarning();
            return false;
        }
        if (pocketedQueen && !queenIsCovered)
        {
            // An own puck in the same play covers her at once, and the checks below then grant
            // another shot.
            if (own > 0) CoverQueen(player);
            else if (PocketedOf(player).Count > 0)
            {
                queenValidationStarted = true;
                IndicatorOf(player).QueenPocketed();
                return true;
            }
            else
            {
                ResetQueenToBoard();
                carromWarning.ActivateQueenBeforeFirstPuckWarning();
                return false;
            }
        }
        if (own == 0) return false;
        // Clearing the own colour before the queen is covered costs the turn and two pucks, which
        // lifts the count from 0 to 2 and keeps CompletedMatch from seeing a win.
        if (numberOfPucksOnBoard[PucksOf(player)] > 0 || queenIsCovered) return true;
        carromWarning.ActivateLastPuckBeforeQueenWarning();
        TakeBack(player, 2);
        return false;
    }

    /// <summary>Ends the match if one colour is gone: it has won, whoever cleared it. If both are, the one who did not shoot has.</summary>
    private bool CompletedMatch()
    {
        // More than a question: a true answer has already ended the match. With red at 0 and blue
        // at 3 red wins; with both at 0 after red's shot, blue does.
        int red = numberOfPucksOnBoard[PuckType.RED_PUCK], blue = numberOfPucksOnBoard[PuckType.BLUE_PUCK];
        if (red > 0 && blue > 0) return false;
        Player winner = red == 0 && blue == 0 ? currentPlayer.Invert() : red == 0 ? Player.RED : Player.BLUE;
        GameFinished(winner, victoryScreenDelay);
        return true;
    }

    private void CoverQueen(Player player)
    {
        (queenIsCovered, queenValidationStarted) = (true, false);
        IndicatorOf(player).QueenCovered();
        Sounds.Cheer.Play(volume: .8f);
    }

    private void ResetQueenToBoard()
    {
        pocketedQueen = queenValidationStarted = false;
        redQueenIndicator.QueenNotCovered();
        blueQueenIndicator.QueenNotCovered();
        // She stays in carromPucks while pocketed, and the layouts switch off red and blue pucks
        // alone, so she is found.
        carromPucks.Find(static puck => puck.Type == PuckType.QUEEN_PUCK)!.ResetPuck(Vector2.Zero, QueenDelay);
    }

    private void TakeBack(Player player, int count)
    {
        DecreasePlayerScore(player, count, callVictoryCallbackAutomatically: false);
        Run(ResetPuckToBoardRoutine(PocketedOf(player), count));
    }

    private IEnumerator ResetPuckToBoardRoutine(List<CarromPuck> pucks, int count)
    {
        // A side may have fewer pocketed pucks than it owes. Of [a, b, c] with a count of 2, c and
        // then b return, and [a] stays.
        count = Math.Min(count, pucks.Count);
        // They count at once, so that nobody wins with pucks that are on their way back.
        CarromPuck[] back = [.. pucks.TakeLast(count).Reverse()];
        pucks.RemoveRange(pucks.Count - count, count);
        foreach (CarromPuck puck in back) numberOfPucksOnBoard[puck.Type]++;
        foreach (CarromPuck puck in back)
        {
            (float sin, float cos) = MathF.SinCos(World.Random.Between(0, MathF.Tau));
            // The root spreads the spots evenly over the disc: a draw of .25 lands at half the
            // radius, which encloses a quarter of the area.
            puck.ResetPuck(new Vector2(cos, sin) * (puckResetCenterRadius * MathF.Sqrt(World.Random.NextSingle())), ResetDelay);
            yield return Wait.Seconds(ResetPause);
        }
    }

    private int PocketedThisTurn(Player player) => pucksPocketedThisTurn.Count(puck => puck.Type == PucksOf(player));
    private List<CarromPuck> PocketedOf(Player player) => player == Player.RED ? redPucksPocketed : bluePucksPocketed;
    private CarromQueenIndicator IndicatorOf(Player player) => player == Player.RED ? redQueenIndicator : blueQueenIndicator;
    private static PuckType PucksOf(Player player) => player == Player.RED ? PuckType.RED_PUCK : PuckType.BLUE_PUCK;
    private static Player OwnerOf(PuckType type) => type == PuckType.RED_PUCK ? Player.RED : Player.BLUE;
}

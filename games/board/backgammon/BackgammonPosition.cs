using Doravix.Games.Board;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>
/// The pieces of a backgammon match and what the dice allow them. Points are numbered 0 to 23 in red's direction;
/// red's bar counts as -1 and blue's as 24.
/// </summary>
public sealed class BackgammonPosition
{
    public const int NumberOfPilons = 24;
    public const int PiecesPerPlayer = 15;

    private const int HomeSize = 6;

    /// <summary>Red's pieces at the start as point and number; blue's stand on the mirrored points.</summary>
    private static readonly (int Pilon, int Count)[] startPosition = [(0, 2), (11, 5), (16, 3), (18, 5)];

    // Red's pieces count up from zero and blue's down: a point never holds both.
    private readonly int[] pilons = new int[NumberOfPilons];
    private readonly int[] bar = new int[3];
    private readonly int[] borneOff = new int[3];
    private readonly Stack<(BackgammonPlay Play, int[] Hits)> playsMadeThisTurn = [];

    public BackgammonPosition()
        : this(startPosition.SelectMany(start => new[] { (Player.RED, start.Pilon, start.Count), (Player.BLUE, Mirror(start.Pilon), start.Count) }))
    {
    }

    /// <summary>A position with pieces on the given points; a side's other pieces are borne off.</summary>
    public BackgammonPosition(IEnumerable<(Player Player, int Pilon, int Count)> pieces)
    {
        (borneOff[(int)Player.RED], borneOff[(int)Player.BLUE]) = (PiecesPerPlayer, PiecesPerPlayer);
        foreach ((Player player, int pilon, int count) in pieces)
        {
            pilons[pilon] = count * player.Direction();
            borneOff[(int)player] -= count;
        }
    }

    public Player CurrentPlayer { get; private set; } = Player.RED;

    public BackgammonRoll Roll { get; private set; } = new(1, 2);

    /// <summary>Where the current player's pieces enter from the bar.</summary>
    public int BarIndex => CurrentPlayer == Player.RED ? -1 : NumberOfPilons;

    /// <summary>Something was played this turn.</summary>
    public bool CanUndo => playsMadeThisTurn.Count > 0;

    public bool HasPieceOnBar => bar[(int)CurrentPlayer] > 0;

    public static bool IsPilonIndexValid(int index) => index is >= 0 and < NumberOfPilons;

    /// <summary>The point as the other side counts it.</summary>
    public static int Mirror(int pilon) => NumberOfPilons - 1 - pilon;

    /// <summary>The pieces of a side on a point.</summary>
    public int Count(int pilon, Player player) => Math.Max(0, pilons[pilon] * player.Direction());

    public int CountOnBar(Player player) => bar[(int)player];

    public int CountBorneOff(Player player) => borneOff[(int)player];

    /// <summary>Whether a side has borne off all its pieces and so won.</summary>
    public bool IsBoardEmptyByPlayer(Player player) => borneOff[(int)player] == PiecesPerPlayer;

    /// <summary>Whether all of a side's pieces on the points stand in its home.</summary>
    public bool IsBoardReadyToClearForPlayer(Player player)
    {
        for (int pilon = 0; pilon < NumberOfPilons; pilon++)
            if (Count(pilon, player) > 0 && DistanceToClear(pilon, player) > HomeSize)
                return false;
        return true;
    }

    /// <summary>Gives the turn to a side. What was played before can no longer be undone.</summary>
    public void StartTurn(Player player, int dice1, int dice2)
    {
        CurrentPlayer = player;
        Roll = new(dice1, dice2);
        playsMadeThisTurn.Clear();
    }

    /// <summary>The points whose pieces have a play, in the order of the points.</summary>
    public List<int> GetPilonsAvailableForSelection() =>
        [.. Enumerable.Range(0, NumberOfPilons).Where(pilon => Count(pilon, CurrentPlayer) > 0 && LoadPlaysForPilon(pilon).Count > 0)];

    /// <summary>What may be played now. While a piece waits on the bar, no other may move.</summary>
    public List<BackgammonPlay> LoadPlays() =>
        HasPieceOnBar ? LoadPlaysForPilon(BarIndex) : [.. GetPilonsAvailableForSelection().SelectMany(LoadPlaysForPilon)];

    /// <summary>The plays of the top piece of a point, or of the bar.</summary>
    public List<BackgammonPlay> LoadPlaysForPilon(int pilonIndex)
    {
        // No die reaches from the bar past the home.
        int distance = IsBoardReadyToClearForPlayer(CurrentPlayer) ? DistanceToClear(pilonIndex, CurrentPlayer) : int.MaxValue;
        return Roll.DiceRollDoubled ? LoadPlaysDoubledMode(pilonIndex, distance) : LoadPlaysNormalMode(pilonIndex, distance);
    }

    /// <summary>Makes a play and returns the points on which it hit a piece.</summary>
    public int[] Execute(BackgammonPlay play)
    {
        int direction = CurrentPlayer.Direction();
        if (play.IsFromBar)
            bar[(int)CurrentPlayer]--;
        else
            pilons[play.OriginIndex] -= direction;

        int[] hits = [.. play.Steps.Skip(1).Where(IsPilonAvailableForStealing)];
        foreach (int hit in hits)
            pilons[hit] = 0;
        bar[(int)CurrentPlayer.Invert()] += hits.Length;

        if (play.IsBearOff)
            borneOff[(int)CurrentPlayer]++;
        else
            pilons[play.DestinationIndex] += direction;

        Roll.SetDiceUsage(play.DiceIndex, true);
        playsMadeThisTurn.Push((play, hits));
        return hits;
    }

    /// <summary>Takes back the last play of this turn, and returns it with the points on which it had hit a piece. Nothing when there is none.</summary>
    public (BackgammonPlay Play, int[] Hits)? Undo()
    {
        if (!playsMadeThisTurn.TryPop(out (BackgammonPlay Play, int[] Hits) last))
            return null;

        int direction = CurrentPlayer.Direction();
        if (last.Play.IsBearOff)
            borneOff[(int)CurrentPlayer]--;
        else
            pilons[last.Play.DestinationIndex] -= direction;

        foreach (int hit in last.Hits)
            pilons[hit] = -direction;
        bar[(int)CurrentPlayer.Invert()] -= last.Hits.Length;

        if (last.Play.IsFromBar)
            bar[(int)CurrentPlayer]++;
        else
            pilons[last.Play.OriginIndex] += direction;

        Roll.SetDiceUsage(last.Play.DiceIndex, false);
        return last;
    }

    /// <summary>Whether the current player may stop on a point: not where two or more opposing pieces stand.</summary>
    public bool IsPilonAvailableForMovement(int index) => IsPilonIndexValid(index) && Count(index, CurrentPlayer.Invert()) < 2;

    /// <summary>Whether an opposing piece stands alone on a point.</summary>
    public bool IsPilonAvailableForStealing(int index) => IsPilonIndexValid(index) && Count(index, CurrentPlayer.Invert()) == 1;

    private static int DistanceToClear(int pilon, Player player) => player == Player.RED ? NumberOfPilons - pilon : pilon + 1;

    private List<BackgammonPlay> LoadPlaysNormalMode(int origin, int distance)
    {
        (int a, int b, int direction) = (Roll.Dice1Result, Roll.Dice2Result, CurrentPlayer.Direction());
        int target1 = origin + direction * a, target2 = origin + direction * b, targetBoth = origin + direction * (a + b);
        bool free1 = !Roll.Dice1Used, free2 = !Roll.Dice2Used;
        bool moves1 = free1 && IsPilonAvailableForMovement(target1), moves2 = free2 && IsPilonAvailableForMovement(target2);
        bool clears1 = free1 && a >= distance, clears2 = free2 && b >= distance;
        if (clears1 && clears2)
            (clears1, clears2) = (a < b, b < a);

        List<BackgammonPlay> plays = [];
        if (clears1)
            plays.Add(BackgammonPlay.BearOff(1, origin, target1));
        else if (moves1)
            plays.Add(BackgammonPlay.Move(1, origin, target1));

        if (clears2)
            plays.Add(BackgammonPlay.BearOff(2, origin, target2));
        else if (moves2)
            plays.Add(BackgammonPlay.Move(2, origin, target2));

        bool reachesBoth = !clears1 && !clears2 && free1 && free2 && IsPilonAvailableForMovement(targetBoth);
        if (reachesBoth && (moves1 || moves2))
        {
            // Of two ways the one that hits on its way is taken.
            bool viaFirst = moves1 && (!moves2 || IsPilonAvailableForStealing(target1) || !IsPilonAvailableForStealing(target2));
            plays.Add(BackgammonPlay.Move(3, origin, viaFirst ? target1 : target2, targetBoth));
        }

        return plays;
    }

    private List<BackgammonPlay> LoadPlaysDoubledMode(int origin, int distance)
    {
        int stepsLeft = BackgammonRoll.DoubledSteps - Roll.DiceBonusUsage, step = CurrentPlayer.Direction() * Roll.Dice1Result;
        if (stepsLeft > 0 && Roll.Dice1Result >= distance)
            return [BackgammonPlay.BearOff(1, origin, origin + step)];

        List<BackgammonPlay> plays = [];
        for (int steps = 1; steps <= stepsLeft && IsPilonAvailableForMovement(origin + steps * step); steps++)
            plays.Add(BackgammonPlay.Move(steps, [.. Enumerable.Range(0, steps + 1).Select(i => origin + i * step)]));
        return plays;
    }
}

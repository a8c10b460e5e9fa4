using System.Runtime.CompilerServices;

namespace Harrowmint.NPlayers.Mancala;

/// <summary>The balls in each hole: 0 to 5 red's pits, 6 red's store, 7 to 12 blue's pits, 13 blue's store.
/// Sowing runs upwards and wraps. Assigning a board copies it.</summary>
[InlineArray(Holes)]
public struct Board
{
    public const int Holes = 14;
    public const int RedStore = 6;
    public const int BlueStore = 13;

    private const int PitsPerSide = 6;

    private int firstHole;

    public static Board Start(int ballsPerPit)
    {
        var board = new Board();
        for (int i = 0; i < Holes; i++) board[i] = IsStore(i) ? 0 : ballsPerPit;
        return board;
    }

    public static bool IsStore(int hole) => hole is RedStore or BlueStore;

    public static int StoreOf(Player player) => player == Player.RED ? RedStore : BlueStore;

    public static int FirstPitOf(Player player) => player == Player.RED ? 0 : RedStore + 1;

    public static bool InSameSide(int hole, Player player)
    {
        int first = FirstPitOf(player);
        return hole >= first && hole < first + PitsPerSide;
    }

    /// <summary>The pit that faces this pit.</summary>
    public static int GetOpposite(int pit) => 2 * PitsPerSide - pit;

    /// <summary>The holes that receive the balls of a sowing, in order; the opponent's store is passed over.</summary>
    public static IReadOnlyList<int> GetNextHoles(int startIndex, int count, Player player)
    {
        int[] holes = new int[count];
        int hole = startIndex % Holes;
        for (int i = 0; i < count; i++)
        {
            if (hole == StoreOf(player.Invert())) hole = Next(hole);
            holes[i] = hole;
            hole = Next(hole);
        }

        return holes;
    }

    /// <summary>Empties the pit into the following holes and returns the hole of the last ball.</summary>
    public int Sow(int pit, Player player)
    {
        int skipped = StoreOf(player.Invert());
        int balls = this[pit];
        int hole = pit;
        this[pit] = 0;
        while (balls-- > 0)
        {
            hole = Next(hole);
            if (hole == skipped) hole = Next(hole);
            this[hole]++;
        }

        return hole;
    }

    /// <summary>Whether a last ball in this hole takes the balls of the pit that faces it.</summary>
    public readonly bool Captures(int lastHole, Player player) =>
        InSameSide(lastHole, player) && this[lastHole] == 1 && this[GetOpposite(lastHole)] > 0;

    public void Capture(int lastHole, Player player)
    {
        int opposite = GetOpposite(lastHole);
        this[StoreOf(player)] += this[lastHole] + this[opposite];
        this[lastHole] = 0;
        this[opposite] = 0;
    }

    /// <summary>True when either side has no ball left in its pits.</summary>
    public readonly bool IsGameOver() => BallsInPits(Player.RED) == 0 || BallsInPits(Player.BLUE) == 0;

    /// <summary>The end of a match: what still lies in the pits goes to its owners' stores.</summary>
    public void Sweep()
    {
        this[RedStore] += BallsInPits(Player.RED);
        this[BlueStore] += BallsInPits(Player.BLUE);
        for (int i = 0; i < Holes; i++)
        {
            if (!IsStore(i)) this[i] = 0;
        }
    }

    public readonly int BallsInPits(Player player)
    {
        int balls = 0;
        int first = FirstPitOf(player);
        for (int i = first; i < first + PitsPerSide; i++) balls += this[i];
        return balls;
    }

    public override readonly string ToString() =>
        $"{this[0]} {this[1]} {this[2]} {this[3]} {this[4]} {this[5]} ({this[6]})\t" +
        $"{this[7]} {this[8]} {this[9]} {this[10]} {this[11]} {this[12]} ({this[13]})";

    private static int Next(int hole) => hole == Holes - 1 ? 0 : hole + 1;
}

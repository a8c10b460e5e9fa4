using System.Numerics;
using static Harrowmint.NPlayers.Mill.MillLayout;

namespace Harrowmint.NPlayers.Mill;

/// <summary>The stones of a mill match between two turns, and the turns that they allow. A small value, cheap to copy.</summary>
public readonly record struct MillPosition(uint RedStones, uint BlueStones, byte RedInHand, byte BlueInHand, Player CurrentPlayer)
{
    public const int StonesPerPlayer = 9;

    /// <summary>With fewer stones than this on the board a player has lost, once all are placed.</summary>
    public const int FewestStones = 3;

    /// <summary>More than any position allows.</summary>
    public const int MaxNumberOfMoves = 640;

    private const int NoStone = -1;

    public static MillPosition Start(Player player) => new(0, 0, StonesPerPlayer, StonesPerPlayer, player);

    public uint EmptyPoints => AllPoints & ~(RedStones | BlueStones);

    public bool IsPlacing => RedInHand + BlueInHand > 0;

    public Player? Winner => !IsGameOver ? null
        : !HasMove ? CurrentPlayer.Invert()
        : Total(Player.BLUE) < Total(Player.RED) ? Player.RED : Player.BLUE;

    private bool IsGameOver =>
        !HasMove || !IsPlacing && Math.Min(BitOperations.PopCount(RedStones), BitOperations.PopCount(BlueStones)) < FewestStones;

    private bool HasMove => InHand(CurrentPlayer) > 0 || CanMoveStones(CurrentPlayer);

    public uint Stones(Player player) => player == Player.RED ? RedStones : BlueStones;

    public int InHand(Player player) => player == Player.RED ? RedInHand : BlueInHand;

    /// <summary>Whether a player may move a stone to any empty point.</summary>
    public bool CanFly(Player player) => InHand(player) == 0 && BitOperations.PopCount(Stones(player)) <= FewestStones;

    /// <summary>The empty points that a player's stone could move to from a point.</summary>
    public uint Targets(int from, Player player) => EmptyPoints & (CanFly(player) ? AllPoints : Adjacent(from));

    /// <summary>Whether any stone of a player on the board could move.</summary>
    public bool CanMoveStones(Player player)
    {
        for (uint stones = Stones(player); stones != 0;)
            if (Targets(TakeLowest(ref stones), player) != 0)
                return true;
        return false;
    }

    /// <summary>The stones of a player that may be taken: those outside every mill.</summary>
    public uint RemovableStones(Player player) => Stones(player) & ~StonesInMills(Stones(player));

    /// <summary>The empty points on which a stone of a player would complete a line, wherever it came from.</summary>
    public uint MillPoints(Player player)
    {
        uint points = 0, stones = Stones(player);
        for (uint empty = EmptyPoints; empty != 0;)
        {
            int point = TakeLowest(ref empty);
            if (CompletesLine(point, stones))
                points |= 1u << point;
        }

        return points;
    }

    /// <summary>Writes every turn that ends on one of the given points and returns their number.</summary>
    public int GenerateMoves(Span<MillMove> moves, uint targets = AllPoints)
    {
        int count = 0;
        uint own = Stones(CurrentPlayer), removable = RemovableStones(CurrentPlayer.Invert());
        bool places = InHand(CurrentPlayer) > 0, flies = CanFly(CurrentPlayer);
        for (targets &= EmptyPoints; targets != 0;)
        {
            int to = TakeLowest(ref targets);
            if (places)
            {
                AddMoves(moves, ref count, to, NoStone, own, removable);
                continue;
            }

            for (uint sources = flies ? own : own & Adjacent(to); sources != 0;)
            {
                int from = TakeLowest(ref sources);
                AddMoves(moves, ref count, to, from, own & ~(1u << from), removable);
            }
        }

        return count;
    }

    /// <summary>The position after a generated turn.</summary>
    public MillPosition After(MillMove move)
    {
        uint own = Stones(CurrentPlayer) | 1u << move.To, other = Stones(CurrentPlayer.Invert());
        int placed = move.From == NoStone ? 1 : 0;
        if (move.From != NoStone)
            own &= ~(1u << move.From);
        if (move.Remove != NoStone)
            other &= ~(1u << move.Remove);
        return CurrentPlayer == Player.RED
            ? new(own, other, (byte)(RedInHand - placed), BlueInHand, Player.BLUE)
            : new(other, own, RedInHand, (byte)(BlueInHand - placed), Player.RED);
    }

    /// <summary>How a player stands: 1 when they have won, -1 when they have lost, between them by their lead in stones.</summary>
    public float Value(Player player) => Winner is { } winner
        ? winner == player ? 1 : -1
        : 0.1f * (Total(player) - Total(player.Invert()));

    private static void AddMoves(Span<MillMove> moves, ref int count, int to, int from, uint own, uint removable)
    {
        if (removable == 0 || !CompletesLine(to, own))
        {
            moves[count++] = new((sbyte)to, (sbyte)from);
            return;
        }

        while (removable != 0)
            moves[count++] = new((sbyte)to, (sbyte)from, (sbyte)TakeLowest(ref removable));
    }

    private int Total(Player player) => InHand(player) + BitOperations.PopCount(Stones(player));
}

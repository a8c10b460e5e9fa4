namespace Harrowmint.NPlayers.Ludo;

/// <summary>The track and the pawns: a loop on which each colour starts a quarter further, walks once around and turns
/// into its home column just before its start.</summary>
public sealed class LudoBoard
{
    public const int LoopLength = 52;
    public const int HomeLength = 6;
    public const int PawnsPerPlayer = 4;

    private const int ThrowToLeaveSpawn = 6;
    private const int SafeSquareAfterStart = 8;

    /// <summary>The colours around the board, in the direction of the track. Red and blue face each other.</summary>
    private static readonly Player[] coloursAround = [Player.RED, Player.YELLOW, Player.BLUE, Player.GREEN];

    private readonly Square[] loop;
    private readonly Dictionary<Player, Square[]> homes = [];
    private readonly Dictionary<Player, Pawn[]> pawns = [];
    private readonly HashSet<Player> canWin = [];

    public LudoBoard(params IReadOnlyList<Player> players)
    {
        loop = [.. Enumerable.Range(0, LoopLength).Select(CreateLoopSquare)];
        Link(loop);
        loop[^1].Next = loop[0];

        foreach (Player colour in coloursAround)
        {
            Square[] home = Enumerable.Range(0, HomeLength)
                .Select(i => new Square(i) { Colour = colour, IsSafePlace = true }).ToArray();
            Link(home);
            homes[colour] = home;
            GetBridge(colour).NextColored = home[0];
        }

        foreach (Player player in players)
        {
            pawns[player] = [.. Enumerable.Range(0, PawnsPerPlayer).Select(_ => new Pawn(player))];
            AllowPlayerToWin(player);
        }
    }

    /// <summary>The common squares, from red's start onwards.</summary>
    public IReadOnlyList<Square> Loop => loop;

    public IReadOnlyList<Square> GetHome(Player player) => homes[player];

    public IReadOnlyList<Pawn> GetPawns(Player player) => pawns[player];

    public Square GetStart(Player player) => loop[GetStartIndex(player)];

    /// <summary>The last common square of a colour, beside its home column.</summary>
    public Square GetBridge(Player player) => loop[(GetStartIndex(player) + LoopLength - 2) % LoopLength];

    /// <summary>Whether the colour may enter its home column; until then it keeps circling.</summary>
    public bool CanWin(Player player) => canWin.Contains(player);

    public void AllowPlayerToWin(Player player) => canWin.Add(player);

    public bool AreAllLocked(Player player) => pawns[player].All(pawn => pawn.IsLocked);

    /// <summary>Where a throw takes the pawn; none when it cannot move. The final square must be reached exactly.</summary>
    public Square? GetSquareAfterMove(Pawn pawn, int dice)
    {
        if (pawn.Square is not { } square) return dice == ThrowToLeaveSpawn ? GetStart(pawn.Player) : null;

        Square? destination = square;
        for (int step = 0; step < dice && destination is not null; step++) destination = GetNext(destination, pawn.Player);
        return destination;
    }

    /// <summary>The pawns that this move would send home. Who stands first on a square decides whether it is contested;
    /// leaving the spawn captures nothing.</summary>
    public IReadOnlyList<Pawn> GetKilledPawns(Pawn pawn, int dice)
    {
        if (pawn.IsLocked || GetSquareAfterMove(pawn, dice) is not { IsSafePlace: false, Pawns: [var first, ..] } destination) return [];

        return first.Player == pawn.Player ? [] : [.. destination.Pawns.Where(other => other.Player != pawn.Player)];
    }

    /// <summary>Brings a locked pawn to its start square.</summary>
    public void Unlock(Pawn pawn)
    {
        if (!pawn.IsLocked) throw new InvalidOperationException("The pawn is not locked!");

        pawn.Stand(GetStart(pawn.Player));
    }

    /// <summary>Moves a free pawn by one square and returns that square.</summary>
    public Square Step(Pawn pawn)
    {
        Square? next = pawn.Square is { } square ? GetNext(square, pawn.Player) : null;
        pawn.Stand(next ?? throw new InvalidOperationException("The pawn cannot move!"));
        return next;
    }

    public static void ReturnToSpawn(Pawn pawn) => pawn.Stand(null);

    private static Square CreateLoopSquare(int index)
    {
        int sincePreviousStart = index % (LoopLength / coloursAround.Length);
        return new(index)
        {
            Colour = sincePreviousStart == 0 ? coloursAround[index / (LoopLength / coloursAround.Length)] : null,
            IsSafePlace = sincePreviousStart is 0 or SafeSquareAfterStart,
        };
    }

    private static int GetStartIndex(Player player) =>
        Array.IndexOf(coloursAround, player) * (LoopLength / coloursAround.Length);

    private static void Link(Square[] squares)
    {
        for (int i = 1; i < squares.Length; i++) squares[i - 1].Next = squares[i];
    }

    private Square? GetNext(Square square, Player player) =>
        CanWin(player) && square.NextColored is { } home && home.Colour == player ? home : square.Next;
}

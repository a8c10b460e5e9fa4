namespace Harrowmint.NPlayers.Ludo;

/// <summary>Throws and moves. The first pawn on its final square wins the match.</summary>
public sealed class LudoMatch(LudoBoard board, Player startingPlayer)
{
    private const int MaxSixes = 3;

    private int sequenceOf6;
    private int thrown;

    public LudoBoard Board => board;

    public Player CurrentPlayer { get; private set; } = startingPlayer;

    public Player? Winner { get; private set; }

    /// <summary>A person's throw; with all pawns locked a six has an extra chance.</summary>
    public int DrawThrow(float chanceOf6WithAllLocked, Random random)
    {
        int dice = random.Die();
        return board.AreAllLocked(CurrentPlayer) && random.NextSingle() < chanceOf6WithAllLocked ? 6 : dice;
    }

    /// <summary>Begins a throw of the player in turn.</summary>
    public TurnOutcome Throw(int dice)
    {
        if (Winner is not null || thrown != 0) throw new InvalidOperationException("No throw is due!");

        if (dice == 6 && ++sequenceOf6 == MaxSixes) return TurnOutcome.ThirdSix;

        bool canMove = board.GetPawns(CurrentPlayer).Any(pawn => board.GetSquareAfterMove(pawn, dice) is not null);
        if (!canMove) return TurnOutcome.TurnPasses;

        thrown = dice;
        return TurnOutcome.ChoosePawn;
    }

    public bool CanPlay(Pawn pawn) =>
        thrown != 0 && pawn.Player == CurrentPlayer && board.GetSquareAfterMove(pawn, thrown) is not null;

    /// <summary>Plays the throw with a pawn: the move, then the captures.</summary>
    public LudoMove Play(Pawn pawn)
    {
        if (!CanPlay(pawn)) throw new InvalidOperationException("This pawn cannot move!");

        IReadOnlyList<Pawn> killed = board.GetKilledPawns(pawn, thrown);
        List<Square> path = [];
        if (pawn.IsLocked)
        {
            board.Unlock(pawn);
            path.Add(pawn.Square!);
        }
        else
        {
            for (int step = 0; step < thrown; step++) path.Add(board.Step(pawn));
        }

        foreach (Pawn victim in killed) LudoBoard.ReturnToSpawn(victim);
        bool throwsAgain = killed.Count > 0 || thrown == 6;
        thrown = 0;
        if (pawn.Square!.IsFinal) Winner = pawn.Player;
        return new(path, killed, Winner is not null ? TurnOutcome.Won : throwsAgain ? TurnOutcome.ThrowAgain : TurnOutcome.TurnPasses);
    }

    public void ChangeTurn(Player next)
    {
        CurrentPlayer = next;
        sequenceOf6 = 0;
        thrown = 0;
    }
}

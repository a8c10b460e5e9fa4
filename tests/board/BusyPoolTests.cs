using Harrowmint.Doravix.Chess2.Engine;
using Harrowmint.NPlayers.Mill;

namespace Doravix.Games.Board.Tests;

/// <summary>Many matches side by side, each waiting for its bot, may fill the thread pool. The bots must answer all the same.</summary>
public class BusyPoolTests
{
    private const int Waiting = 300;

    private static readonly TimeSpan patience = TimeSpan.FromSeconds(20);

    [Fact]
    public void Bots_answer_while_the_pool_is_full()
    {
        ManualResetEventSlim isOver = new();
        for (int i = 0; i < Waiting; i++)
            ThreadPool.UnsafeQueueUserWorkItem(_ => isOver.Wait(), null);

        bool chessAnswers = Ends(AskChess), millAnswers = Ends(AskMill);
        isOver.Set();

        Assert.Equal((true, true), (chessAnswers, millAnswers));
    }

    private static void AskChess() => new AlphaBeta2(threads: 4).IDASParallel(new(), handicap: 0);

    private static void AskMill() => new MillBot(MillBot.Iterations(Difficulty.Medium), new(1)).CalculateMove(MillPosition.Start(Player.BLUE)).Wait();

    private static bool Ends(Action action)
    {
        Thread thread = new(() => action()) { IsBackground = true };
        thread.Start();
        return thread.Join(patience);
    }
}

using Harrowmint.Doravix.Chess2.Engine;

namespace Doravix.Games.Board.Tests;

/// <summary>Many matches side by side, each waiting for its bot, may fill the thread pool. A search must answer all the same.</summary>
public class BusyPoolTests
{
    private const int Waiting = 300;

    private static readonly TimeSpan patience = TimeSpan.FromSeconds(20);

    [Fact]
    public void A_search_answers_while_the_pool_is_full()
    {
        ManualResetEventSlim isOver = new();
        for (int i = 0; i < Waiting; i++)
            ThreadPool.UnsafeQueueUserWorkItem(_ => isOver.Wait(), null);

        bool answers = Ends(() => new AlphaBeta2(threads: 4).IDASParallel(new(), handicap: 0));
        isOver.Set();

        Assert.True(answers);
    }

    private static bool Ends(Action action)
    {
        Thread thread = new(() => action()) { IsBackground = true };
        thread.Start();
        return thread.Join(patience);
    }
}

namespace Doravix.ChessTool;

/// <summary>Measures how fast the bots answer.</summary>
internal static class BenchCommand
{
    public static int Run(int rounds)
    {
        ChessBench.Run(rounds);
        BotsBench.Run(rounds);
        return 0;
    }
}

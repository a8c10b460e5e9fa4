using System.Globalization;
using Doravix.ChessTool;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

int Number(int index, int otherwise) => args.Length > index ? int.Parse(args[index]) : otherwise;

return args.FirstOrDefault() switch
{
    "perft" => PerftCommand.Run(Number(1, 5)),
    "bots" => BotsCommand.Run(Number(1, 1000), args.ElementAtOrDefault(2)),
    "uci" => new UciCommand(Console.In, Console.Out).Run(),
    "bench" => BenchCommand.Run(Number(1, 5)),
    _ => Usage(),
};

static int Usage()
{
    Console.WriteLine("""
        perft [depth]            compares the chess move generator with known counts
        bench [rounds]           measures how fast the bots answer
        bots [matches] [game]    shows how the bots' wins rise with the difficulty
        uci                      plays chess against other engines
        """);
    return 1;
}

using System.Globalization;
using Doravix.Tools.Chess;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

int Number(int index, int otherwise) => args.Length > index ? int.Parse(args[index]) : otherwise;

return args.FirstOrDefault() switch
{
    "perft" => PerftCommand.Run(Number(1, 5)),
    "bots" => BotsCommand.Run(Number(1, 1000), args.ElementAtOrDefault(2)),
    "uci" => new UciCommand(Console.In, Console.Out).Run(),
    "bench" => BenchCommand.Run(Number(1, 5)),
    _ => 1,
};

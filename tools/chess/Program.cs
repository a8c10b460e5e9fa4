/*
 * Starts the command named by the first argument and returns its result as the exit code. Without
 * a known command it prints the usage and returns 1.
 */
using System.Globalization;
using Doravix.ChessTool;

// Keeps the decimal point in printed figures whatever the machine's language.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

// Index 0 is the command itself, so its number is at 1.
int Number(int index, int otherwise) => args.Length > index ? int.Parse(args[index]) : otherwise;

return args.FirstOrDefault() switch
{
    "perft" => PerftCommand.Run(Number(1, 5)),
    "uci" => new UciCommand(Console.In, Console.Out).Run(),
    "bench" => ChessBench.Run(Number(1, 50)),
    _ => Usage(),
};

static int Usage()
{
    Console.WriteLine("""
        perft [depth]            compares the chess move generator with known counts
        bench [rounds]           measures how fast the search is
        uci                      plays chess against other engines
        """);
    return 1;
}

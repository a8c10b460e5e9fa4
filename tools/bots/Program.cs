/*
 * Reads a command, an optional number of matches and optional game names, then prints the table of
 * strength or speed for the chosen arenas. An unknown command or game name falls through to the
 * usage text on the error stream and exit code 1.
 */
using System.Globalization;
using Doravix.Bots;
using Doravix.Bots.Arenas;

const string Usage = """
    Plays the bots of the games without a window.

    bots strength [matches] [game ...]   how often each bot wins, at every level
    bots speed [matches] [game ...]      how long each bot thinks about a move
    """;
const int Seed = 1;

IArena[] arenas =
[
    new SeaBattleArena(), new FiveDiceArena(), new LudoArena(), new MancalaArena(), new FourInARowArena(), new DotsAndBoxesArena(),
    new ChessArena(), new KingChessArena(), new DraughtsArena(), new BackgammonArena(), new MillArena(),
];

var words = new Queue<string>(args);
words.TryDequeue(out var command);
var matches = words.TryPeek(out var word) && int.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : 0;
// Only a positive number leaves the queue; a 0 stays in it, is taken for a game name and so leads
// to the usage text.
if (matches > 0) words.Dequeue();

// Without names all arenas are chosen. The query runs only when a table walks through it.
var chosen = arenas.Where(arena => words.Count == 0 || words.Contains(arena.Name));
if (words.All(name => arenas.Any(arena => arena.Name == name)))
{
    switch (command)
    {
        case "strength":
            StrengthTable.Print(chosen, matches > 0 ? matches : 1000, Seed, Console.Out);
            return 0;
        case "speed":
            SpeedTable.Print(chosen, matches > 0 ? matches : 20, Seed, Console.Out);
            return 0;
    }
}

Console.Error.WriteLine(Usage);
return 1;

/*
 * Times bots at mill, backgammon, king chess and draughts while each plays both sides, and prints
 * the median, the 99 % mark and the slowest answer. Run gives Measure one play method per game,
 * and Measure calls it once for every seed. The play methods wrap only the bot's choice in Time,
 * which adds the milliseconds to a list shared by all matches of that game. Carrying out the moves
 * is thus left out of the figures.
 */
using System.Diagnostics;
using Doravix.Games.Board;
using Harrowmint.Doravix.Dama;
using Harrowmint.Doravix.Scacchi;
using Harrowmint.NPlayers.Backgammon;
using Harrowmint.NPlayers.Mill;

namespace Doravix.ChessTool;

/// <summary>Times every single answer of the other bots in matches against themselves.</summary>
internal static class BotsBench
{
    private const int MaxTurns = 300;

    public static void Run(int matches)
    {
        // With 5 rounds, mill is played 5 times and each other game 100 times.
        Measure("mill", matches, PlayMill);
        Measure("backgammon", matches * 20, PlayBackgammon);
        Measure("king chess", matches * 20, PlayKingChess);
        Measure("draughts", matches * 20, PlayDraughts);
    }

    private static void Measure(string name, int matches, Action<Random, List<double>> play)
    {
        // One match goes into a list that is thrown away, so that compiling the code on first use
        // does not count as a slow answer.
        play(new(0), []);
        List<double> times = [];
        for (int seed = 1; seed <= matches; seed++)
            play(new(seed), times);
        times.Sort();
        // The indexes rely on the sorted list and need at least one answer. Of 200 times, the
        // median is at index 100, the 99 % mark at 198 and the slowest at 199.
        Console.WriteLine($"{name}: {times.Count} answers, median {times[times.Count / 2]:F2} ms, 99 % within {times[times.Count * 99 / 100]:F2} ms, slowest {times[^1]:F2} ms");
    }

    private static T Time<T>(List<double> times, Func<T> answer)
    {
        long start = Stopwatch.GetTimestamp();
        T result = answer();
        times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        return result;
    }

    private static void PlayMill(Random random, List<double> times)
    {
        MillGame game = new(Seat.Red);
        MillBot bot = new(MillBot.Iterations(BotLevel.Hard), random);
        for (int turn = 0; turn < MaxTurns && !game.IsFinished; turn++)
            game.Play(Time(times, () => bot.GetMove(game.Position)));
    }

    private static void PlayBackgammon(Random random, List<double> times)
    {
        BackgammonPosition position = new();
        BackgammonBot bot = new(level: 3, strength: 1, random);
        // The current player is still the one who has just moved, so this asks whether that side
        // is done before StartTurn hands over to the opponent.
        for (int turn = 0; turn < MaxTurns && !position.IsBoardEmptyByPlayer(position.CurrentPlayer); turn++)
        {
            position.StartTurn(position.CurrentPlayer.Opponent(), random.Next(1, 7), random.Next(1, 7));
            // A null play ends the turn with dice left over. Finding that out is timed as an
            // answer too.
            while (!position.Roll.AllDicesUsed && Time(times, () => bot.SelectPlay(position)) is { } play)
                position.Execute(play);
        }
    }

    private static void PlayKingChess(Random random, List<double> times)
    {
        KingChessPosition position = new();
        KingChessBot bot = new(strength: 1, random);
        Seat mover = Seat.Red;
        // A side whose king is gone ends the match before it is asked. Without a move the turn
        // simply passes.
        for (int turn = 0; turn < MaxTurns && position.IsReVivo(mover); turn++, mover = mover.Opponent())
            if (Time(times, () => bot.ScegliMossa(position, mover)) is { } move)
                position.Muovi(move);
    }

    private static void PlayDraughts(Random random, List<double> times)
    {
        DraughtsPosition position = new(Seat.Red);
        DraughtsBot bot = new(strength: 1, random);
        while (position.Winner == Seat.None)
        {
            (Cell from, Cell to) = Time(times, () => bot.ScegliMossa(position));
            position.MuoviPezzo(from, to);
        }
    }
}

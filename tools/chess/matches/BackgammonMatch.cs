/*
 * Plays backgammon with a randomly chosen opener until one side has cleared its checkers or the
 * turn limit is reached. Play rolls the dice and starts each turn, and PlayTurn then makes one
 * play after another until the dice are used up. Dice, opener and choices all draw from one seeded
 * generator, so the order of draws is part of what a seed means.
 */
using Doravix.Games.Board;
using Harrowmint.NPlayers.Backgammon;

namespace Doravix.ChessTool.Matches;

/// <summary>Backgammon against someone who makes any play that the dice allow.</summary>
public sealed class BackgammonMatch : IBotMatch
{
    private const int MaxTurns = 5000;

    public string Name => "backgammon";

    public Seat Play(BotLevel level, BotLevel? opponent, int seed)
    {
        Random random = new(seed);
        BackgammonPosition position = new();
        Seat mover = random.Next(2) == 0 ? Seat.Red : Seat.Blue;
        for (int turn = 0; turn < MaxTurns; turn++)
        {
            position.StartTurn(mover, random.Next(1, 7), random.Next(1, 7));
            PlayTurn(position, mover == Seat.Blue ? level : opponent, random);
            // Only the side that has just played can have finished, so only that one is asked.
            if (position.IsBoardEmptyByPlayer(mover))
                return mover;
            mover = mover.Opponent();
        }

        return Seat.None;
    }

    private static void PlayTurn(BackgammonPosition position, BotLevel? level, Random random)
    {
        while (!position.Roll.AllDicesUsed && !position.IsBoardEmptyByPlayer(position.CurrentPlayer))
        {
            // A new bot is made for each single play, so its strength is drawn afresh even within
            // a turn.
            BackgammonPlay? play = level is { } bot
                ? new BackgammonBot(BackgammonBot.Level(bot), BackgammonBot.Tuning[bot].Draw(random), random).SelectPlay(position)
                : ChooseSimply(position, random);
            // No play fits the remaining dice, which ends the turn early.
            if (play is null)
                return;
            position.Execute(play);
        }
    }

    private static BackgammonPlay? ChooseSimply(BackgammonPosition position, Random random)
    {
        List<BackgammonPlay> plays = position.LoadPlays();
        return plays.Count == 0 ? null : plays[random.Next(plays.Count)];
    }
}

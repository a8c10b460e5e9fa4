/*
 * Plays mill until the game is finished or the turn limit is reached, and reports the winner and
 * the turns. Each side with a level gets one bot that serves for the whole match and is timed by
 * the setup's clock. A null bot marks the simple player, whose moves come from ChooseSimply.
 */
using Harrowmint.NPlayers.Mill;

namespace Doravix.Bots.Arenas;

/// <summary>The simple player closes a mill or else prevents one when possible, and else moves at random.</summary>
public sealed class MillArena : IArena
{
    private const int MaxTurns = 400;

    public string Name => "mill";

    public bool RedAlwaysOpens => false;

    public MatchResult Play(MatchSetup setup)
    {
        MillMatch game = new(setup.Opening);
        var red = CreateBot(setup, Player.RED);
        var blue = CreateBot(setup, Player.BLUE);
        var turns = 0;
        for (; turns < MaxTurns && !game.IsFinished; turns++)
        {
            var move = (game.CurrentPlayer == Player.RED ? red : blue) is { } bot
                ? setup.Clock.Measure(() => bot.GetMove(game.Position))
                : ChooseSimply(game.Position, setup.Random);
            // A refused move would leave the position as the next turn's question again, so it
            // ends the match with an exception.
            if (!game.Play(move)) throw new InvalidOperationException($"{move} is illegal in {game.Position}.");
        }

        return new(game.Winner, turns);
    }

    private static MillBot? CreateBot(MatchSetup setup, Player player) =>
        setup[player].Level is { } level ? new(MillBot.Iterations(level), setup.Random) : null;

    private static MillMove ChooseSimply(MillPosition position, Random random)
    {
        var moves = new MillMove[MillPosition.MaxNumberOfMoves];
        // GenerateMoves fills the array from the front, so only the first count entries may be
        // drawn from. Each later call overwrites them and runs only if the one before found
        // nothing.
        var count = position.GenerateMoves(moves, position.MillPoints(position.CurrentPlayer));
        if (count == 0) count = position.GenerateMoves(moves, position.MillPoints(position.CurrentPlayer.Invert()));
        if (count == 0) count = position.GenerateMoves(moves);
        return moves[random.Next(count)];
    }
}

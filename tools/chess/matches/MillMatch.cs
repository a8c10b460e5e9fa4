/*
 * Plays one game of mill, with a bot as Blue and either a second bot or a simple chooser as Red,
 * and returns the winner. Play asks whoever's turn it is for a move until the game is finished or
 * 400 turns are over. Both sides draw from one Random, so an extra draw on either side shifts the
 * later ones.
 */
using Doravix.Games.Board;
using Harrowmint.NPlayers.Mill;

namespace Doravix.ChessTool.Matches;

/// <summary>Mill against someone who closes a mill or else prevents one when possible, and else moves at random.</summary>
public sealed class MillMatch : IBotMatch
{
    private const int MaxTurns = 400;

    public string Name => "mill";

    public Seat Play(BotLevel level, BotLevel? opponent, int seed)
    {
        Random random = new(seed);
        MillGame game = new(seed % 2 == 0 ? Seat.Red : Seat.Blue);
        MillBot blue = new(MillBot.Iterations(level), random), red = new(MillBot.Iterations(opponent ?? BotLevel.Easy), random);
        for (int turn = 0; turn < MaxTurns && !game.IsFinished; turn++)
        {
            MillMove move = game.CurrentPlayer == Seat.Blue ? blue.GetMove(game.Position)
                : opponent is not null ? red.GetMove(game.Position)
                : ChooseSimply(game.Position, random);
            if (!game.Play(move))
                throw new InvalidOperationException($"{move} is illegal in {game.Position}.");
        }

        return game.Winner;
    }

    private static MillMove ChooseSimply(MillPosition position, Random random)
    {
        MillMove[] moves = new MillMove[MillPosition.MaxNumberOfMoves];
        // Own mill points come first, then the opponent's, then all moves: each wider choice is
        // generated only when the narrower one gave none.
        int count = position.GenerateMoves(moves, position.MillPoints(position.CurrentPlayer));
        if (count == 0)
            count = position.GenerateMoves(moves, position.MillPoints(position.CurrentPlayer.Opponent()));
        if (count == 0)
            count = position.GenerateMoves(moves);
        return moves[random.Next(count)];
    }
}

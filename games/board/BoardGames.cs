/*
 * Gathers the descriptions of the board games, which their own classes supply, into one read-only
 * list in a fixed order.
 */
using Harrowmint.Doravix.Chess2;
using Harrowmint.Doravix.Dama;
using Harrowmint.Doravix.Scacchi;
using Harrowmint.NPlayers.Backgammon;
using Harrowmint.NPlayers.Mill;

namespace Doravix.Games;

/// <summary>Chess and the other games on wooden boards.</summary>
public static class BoardGames
{
    public static IReadOnlyList<Gioco> All { get; } =
    [
        ChessGame.Gioco,
        KingChessGame.Gioco,
        DraughtsGame.Gioco,
        BackgammonGame.Gioco,
        MillGame.Gioco,
    ];
}

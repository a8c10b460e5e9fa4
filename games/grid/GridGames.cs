/*
 * Gathers the descriptions of seven grid and dice games in one fixed list. Each game's own class
 * supplies its entry; a new game has to be added here to be part of it.
 */
using Harrowmint.NPlayers.Battleship;
using Harrowmint.NPlayers.DotsBoxes;
using Harrowmint.NPlayers.FiveDice;
using Harrowmint.NPlayers.FourInARow;
using Harrowmint.NPlayers.Ludo;
using Harrowmint.NPlayers.Mancala;
using Harrowmint.NPlayers.Tris;

namespace Doravix.Games;

/// <summary>The games on grids and with dice.</summary>
public static class GridGames
{
    public static IReadOnlyList<Gioco> All { get; } =
    [
        SeaBattleGame.Gioco,
        FiveDiceGame.Gioco,
        LudoGame.Gioco,
        MancalaGame.Gioco,
        TicTacToeGame.Gioco,
        FourInARowGame.Gioco,
        DotsBoxesGame.Gioco,
    ];
}

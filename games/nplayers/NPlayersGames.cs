/*
 * Gathers the descriptions of the real-time games in one list, from which other code can read
 * them.
 */
using Harrowmint.Doravix.Duell;
using Harrowmint.Doravix.DunkShots;
using Harrowmint.Doravix.PullTheRope;
using Harrowmint.Doravix.Turret;
using Harrowmint.Doravix.WhackAMole;
using Harrowmint.NPlayers.BrokenTiles;
using Harrowmint.NPlayers.SpikeAttacks;
using Harrowmint.NPlayers.StackJump;
using Harrowmint.NPlayers.Sushi;
using Harrowmint.NPlayers.ZezidOror;

namespace Doravix.Games;

/// <summary>Real-time games for any number of seats.</summary>
public static class NPlayersGames
{
    /// <summary>
    /// Filled once, when the class is initialized, so all readers share one list in this order. A
    /// new game has to be entered here to be part of it.
    /// </summary>
    public static IReadOnlyList<Gioco> All { get; } =
    [
        SpikesGame.Gioco,
        IceTilesGame.Gioco,
        StackJumpGame.Gioco,
        SabersGame.Gioco,
        SushiGame.Gioco,
        LaneRaceGame.Gioco,
        ArtilleryGame.Gioco,
        TugOfWarGame.Gioco,
        WhackAMoleGame.Gioco,
        DunkShotsGame.Gioco,
    ];
}

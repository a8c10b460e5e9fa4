/*
 * Checks rules that hold across games, opening them through the common LevelBase: leaving cleans
 * up, and a match without any input ends in a tie.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Camaleonti;
using Harrowmint.Doravix.DiscoDance;
using Harrowmint.Doravix.GuardieLadri;
using Harrowmint.Doravix.RockPaperScissors;
using Harrowmint.Doravix.Snake;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Duels.Tests;

public sealed class DuelsGamesTests
{
    [Fact]
    public void Leaving_at_any_moment_leaves_nothing_behind() => EveryGame.LeavesNothingBehind(DuelsGames.All);

    /// <summary>In these, both sides would do equally well for ever.</summary>
    [Fact]
    public void Where_nobody_acts_there_is_a_draw_in_the_end() =>
        Assert.All([ChameleonGame.Gioco, DiscoGame.Gioco, GuardsGame.Gioco, RockPaperScissorsGame.Gioco, SnakesGame.Gioco], game =>
        {
            var table = new MatchTable(game);
            table.Open<LevelBase>();
            // The answer of Run is not needed: if 400 seconds pass without an outcome, it is still
            // null and the comparison below fails.
            HeadlessHost.Run(table.World, () => table.Match.outcome is not null, 400);
            Assert.Equal(GameFinishedState.TIE, table.Match.outcome);
        });
}

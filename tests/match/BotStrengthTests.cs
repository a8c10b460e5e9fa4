/*
 * Checks how BotStrength turns a lead in points into a strength between 0 and 1.
 */
using System.Numerics;
using Harrowmint.Doravix;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Match.Tests;

public sealed class BotStrengthTests
{
    /// <summary>The bot follows the points; on Easy it gives way sooner than it catches up.</summary>
    [Theory]
    [InlineData(Difficulty.Easy, 0, .5f)]
    [InlineData(Difficulty.Easy, -1, 0)]
    [InlineData(Difficulty.Easy, 1, .625f)]
    [InlineData(Difficulty.Medium, -1, .375f)]
    [InlineData(Difficulty.Medium, 9, 1)]
    public void A_bot_that_leads_has_mercy_on_beginners(Difficulty difficulty, int lead, float expected)
    {
        // A lead of 1 adds .5 * 1/4 to the middle, giving .625. On Easy, -1 is measured against
        // Mercy instead and gives 0.
        var strength = new BotStrength { Extreme = 4, Mercy = 1 };
        strength.Update(DifficultyCalculationType.Variable, difficulty, Vector2.UnitY, lead, new Random(1));
        Assert.Equal(expected, strength.Value, .001f);
    }
}

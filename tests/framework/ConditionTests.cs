/*
 * Evaluates condition texts against the members of a Match, through nested members, and against a
 * component in the world, expecting false for unknown names, mismatched types and empty text.
 */
using System.Globalization;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class ConditionTests
{
    /// <summary>
    /// Operators have no precedence: "Vince|isFinished&amp;isFinished" is (true | false) &amp;
    /// false, hence false, where C# would read true | (false &amp; false). Leading "&amp;&amp;" is
    /// ignored.
    /// </summary>
    [Theory]
    [InlineData("punti >= 3", true)]
    [InlineData("punti<3", false)]
    [InlineData("quota==0.5f", true)]
    [InlineData("!isFinished", true)]
    [InlineData("Vince()", true)]
    [InlineData("Vince|isFinished&isFinished", false)]
    [InlineData("&&Vince && punti != limit", true)]
    [InlineData("direzione==Left", true)]
    [InlineData("nome==\"Rosso\"", true)]
    [InlineData("Referee.punti==7", true)]
    [InlineData("other.punti==4", true)]
    [InlineData("nessuno", false)]
    [InlineData("quota==\"x\"", false)]
    [InlineData("", false)]
    public void Conditions_are_read_from_left_to_right_whatever_the_language(string condition, bool expected)
    {
        CultureInfo before = CultureInfo.CurrentCulture;
        // Italian writes decimals with a comma, so "0.5f" matches quota only if numbers are read
        // independently of the current culture.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("it-IT");
        _ = new World();
        // Match has no member called Referee, so "Referee.punti" has to find this component.
        new GameObject("referee").Add(new Referee());
        Assert.Equal(expected, VelmaroFramework.ControllaCondizione(condition, new Match(3, new(4, null))));
        CultureInfo.CurrentCulture = before;
    }

    private sealed record Match(int punti, Match? other)
    {
        public readonly float quota = .5f;
        public readonly int limit = 5;
        public bool isFinished { get; init; }
        public string nome => "Rosso";
        public Direzione direzione => Direzione.Left;
        public bool Vince() => punti > 2;
    }

    private sealed class Referee : Component
    {
        public int punti => 7;
    }
}

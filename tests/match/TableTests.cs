/*
 * Checks which turn signs a table shows for players and teams, and the colour particles take from
 * a winner. The constructor gives the manager one hidden sign for each Player value, and Shown
 * reads back the visible ones.
 */
using Doravix.Engine;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Match.Tests;

public sealed class TableTests
{
    private readonly World world = new();
    private readonly Dictionary<Player, GameObject> signs = [];
    private readonly GameTurnManager table;

    public TableTests()
    {
        foreach (Player seat in Enum.GetValues<Player>()) signs[seat] = new GameObject($"{seat}", active: false);
        IEnumerable<GameTurnView> views = signs.Select(sign => new GameTurnView { player = sign.Key, _turnObject = sign.Value });
        // The method group is bound to one new object, so all views sit together on "seats". The
        // spread runs the lazy query once and builds one view per sign.
        table = new GameObject("table").Add(new GameTurnManager([.. views.Select(new GameObject("seats").Add)]));
    }

    /// <summary>
    /// Gives the names with a space between them, and an empty string when no sign is up.
    /// </summary>
    private string Shown => string.Join(' ', signs.Where(sign => sign.Value.IsActive).Select(sign => sign.Key));

    [Fact]
    public void One_sign_shows_whose_turn_it_is_and_goes_by_itself()
    {
        table.ChangeTurn(Player.GREEN);
        table.ChangeTurn(Player.BLUE);
        Assert.Equal("BLUE", Shown);
        HeadlessHost.Run(world, 1.1);
        Assert.Equal("", Shown);
        // With blue left-handed, the turn of BLUE lights the sign of BLUE2 instead.
        table.SetLeftHanded(redLeftHanded: false, blueLeftHanded: true);
        table.ChangeTurn(Player.BLUE);
        Assert.Equal("BLUE2", Shown);
    }

    [Fact]
    public void A_team_has_its_turn_together()
    {
        table.ChangeTeamTurn(Player.RED2);
        Assert.Equal("RED RED2", Shown);
        table.ChangeTeamTurn(Player.BLUE);
        Assert.Equal("BLUE BLUE2", Shown);
        // GREEN changes nothing here: the signs of the blue team stay up.
        table.ChangeTeamTurn(Player.GREEN);
        Assert.Equal("BLUE BLUE2", Shown);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(.5f, .5f)]
    public void Particles_take_the_winners_colour(float alpha, float expected)
    {
        new GameObject("view").Add(new GameView());
        ParticleEmitter particles = new GameObject("particles").Add(new ParticleEmitter { Particles = new() });
        particles.SetPlayerColor(Player.BLUE, alpha);
        Assert.Equal(((Color)Palette.Blue).WithAlpha(expected), particles.StartColor);
    }
}

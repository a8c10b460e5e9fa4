using Doravix.Engine;

namespace Harrowmint.Shared.NPlayers;

/// <summary>Shows whose turn it is at a table for up to six, with a sign at every seat.</summary>
public sealed class GameTurnManager : Component
{
    private readonly Dictionary<Player, GameTurnView> signAt;
    private GameTurnView? current;

    public GameTurnManager(IEnumerable<GameTurnView> signs) => signAt = signs.ToDictionary(sign => sign.player);

    /// <summary>The one of the table that is played at, or null.</summary>
    public static GameTurnManager? Instance => World.Exists ? World.Current.Service<Registered<GameTurnManager>>().Live : null;

    public void ChangeTurn(Player player)
    {
        current?.Hide();
        current = signAt[player];
        current.Show();
    }

    /// <summary>Shows the signs of both members of a team.</summary>
    public void ChangeTeamTurn(Player player)
    {
        Player team = player.Normalize();
        if (team is not (Player.RED or Player.BLUE)) return;
        foreach ((Player seat, GameTurnView sign) in signAt)
            if (seat.Normalize() == team) sign.Show();
            else sign.Hide();
    }

    /// <summary>Whoever holds a device in the left hand reads the sign on the other side.</summary>
    public void SetLeftHanded(bool redLeftHanded, bool blueLeftHanded)
    {
        if (redLeftHanded) signAt[Player.RED] = signAt[Player.RED2];
        if (blueLeftHanded) signAt[Player.BLUE] = signAt[Player.BLUE2];
    }

    protected override void Created() => World.Service<Registered<GameTurnManager>>().Live = this;
}

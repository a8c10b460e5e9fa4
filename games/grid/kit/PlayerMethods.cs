namespace Harrowmint.NPlayers;

public static class PlayerMethods
{
    /// <summary>The other side of a match between two.</summary>
    public static Player Invert(this Player player) => player switch
    {
        Player.RED => Player.BLUE,
        Player.BLUE => Player.RED,
        _ => throw new ArgumentException($"Cannot invert player {player}", nameof(player)),
    };
}

namespace Doravix.Games;

/// <summary>Tiles that leave the board in pairs.</summary>
public static class MahjongGames
{
    public static IReadOnlyList<Gioco> All { get; } =
    [
        MahjongGame.Gioco,
    ];
}

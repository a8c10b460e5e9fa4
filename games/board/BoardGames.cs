using Harrowmint.Doravix.Chess2;
using Harrowmint.Doravix.Dama;

namespace Doravix.Games;

/// <summary>Chess and the other games on wooden boards.</summary>
public static class BoardGames
{
    public static IReadOnlyList<Gioco> All { get; } =
    [
        ChessGame.Gioco,
        DraughtsGame.Gioco,
    ];
}

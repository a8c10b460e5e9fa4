namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>A tile that waits for its icon. What lies beneath cannot change during a deal, so it is looked up once.</summary>
internal sealed class UndealtTile(Tile tile)
{
    public Tile tile { get; } = tile;

    public Tile[] below { get; } = [.. tile.GetTilesBelow()];

    /// <summary>A tile may be dealt once everything directly beneath it has its icon.</summary>
    public bool isReady => Array.TrueForAll(below, tile => tile.iconNumber != 0);
}

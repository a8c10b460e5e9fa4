namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>What begins every round anew.</summary>
public interface IBrokenTilesResettable
{
    void Register();
    void Reset();
}

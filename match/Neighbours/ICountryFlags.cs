using Doravix.Engine;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Doravix;

/// <summary>Knows for which country each side of a world match plays.</summary>
public interface ICountryFlags
{
    /// <summary>Adds a side's flag, which changes with its country.</summary>
    /// <param name="name">Shows the country's name.</param>
    /// <param name="isNarrow">The name has little room.</param>
    void AddFlag(UiBox parent, UiBox place, Player player, Label? name = null, bool isNarrow = false);
}

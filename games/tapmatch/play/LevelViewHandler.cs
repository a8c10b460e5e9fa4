using System.Collections;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View.Powers;

namespace Harrowmint.Doravix.TapMatch;

/// <summary>What the view of a level tells its owner.</summary>
public interface LevelViewHandler
{
    /// <summary>A tile was taken hold of.</summary>
    void HapticFeedback();

    /// <summary>The level is won or lost, and nothing moves any more.</summary>
    void OnLevelFinished(Level level);

    /// <summary>A triple has left the stack.</summary>
    void TilesSolved();

    IEnumerator UsePowerCo(PowerView powerView);
}

/*
 * Reshuffles the model at once, then replaces all tile views in a coroutine while input is
 * blocked.
 */
using System.Collections;
using Harrowmint.Doravix.TapMatch.Levels.View;

namespace Harrowmint.Doravix.TapMatch.Levels.Controllers;

/// <summary>Deals the icons of the board again.</summary>
public sealed class ReshufflePowerController(LevelView levelView)
{
    public bool PerformReshuffle()
    {
        levelView.level!.levelInitializer!.Reshuffle();
        levelView.BlockInput();
        levelView.StartFinishableCoroutine(ReshuffleCo());
        return true;
    }

    private IEnumerator ReshuffleCo()
    {
        // The finally lifts the block from PerformReshuffle even if the iterator throws or is
        // disposed halfway.
        try
        {
            levelView.DeleteAllTileViews();
            yield return levelView.AddTileViewsCo(true);
        }
        finally
        {
            levelView.UnblockInput();
        }
    }
}

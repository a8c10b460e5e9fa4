using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Notices a run of quick clicks, such as the one that opens a hidden menu.</summary>
/// <param name="clicksToTrigger">Length of the run.</param>
/// <param name="clickTimeout">Seconds of real time that may lie between two clicks.</param>
public sealed class MultiClickHandler(int clicksToTrigger, float clickTimeout = .5f)
{
    // Times are sums of frames: a gap of exactly the limit still counts.
    private const double Rounding = 1e-6;
    private int clickedCount;
    private double clickedAt;

    /// <summary>Counts a click. True when it completes the run.</summary>
    public bool TriggersOnClick()
    {
        double now = World.Current.Clock.UnscaledTime;
        clickedCount = now > clickedAt + clickTimeout + Rounding ? 1 : clickedCount + 1;
        clickedAt = now;
        if (clickedCount < clicksToTrigger) return false;
        clickedCount = 0;
        return true;
    }
}

using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>The scores at one of the overlay's places. They leave room for the way out if that is there too.</summary>
internal sealed class EdgeStrip : Component
{
    private const float Distance = 54, DistanceToExit = 112, HalfExit = 44, Gap = 16;

    /// <summary>One, or red's and blue's.</summary>
    public required UiBox[] Chips { get; init; }

    /// <param name="lies">Side by side instead of one above the other.</param>
    public void Arrange(bool lies, bool besideExit)
    {
        if (Chips is [var only])
        {
            float half = only.Size.X / 2;
            only.Offset = new(besideExit ? -half - HalfExit - Gap : lies ? 0 : HalfExit - half, 0);
            return;
        }
        float way = besideExit ? DistanceToExit : Distance;
        Chips[0].Offset = lies ? new(-way, 0) : new(0, -way);
        Chips[1].Offset = -Chips[0].Offset;
    }
}

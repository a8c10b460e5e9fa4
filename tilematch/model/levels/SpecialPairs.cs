namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Spreads a number of special pairs over the simulated solve of a board, so that they become free one after another.</summary>
internal sealed class SpecialPairs
{
    private readonly float interval;
    private float nextAt;
    private int left;

    public SpecialPairs(int count, int remainingTilesCount)
    {
        if (count == 0)
            return;
        left = count;
        interval = 2f * (remainingTilesCount / count) / 3;
        nextAt = remainingTilesCount - interval;
    }

    public bool IsDue(int remainingTilesCount) => left > 0 && nextAt >= remainingTilesCount;

    public void Place()
    {
        left--;
        nextAt -= interval;
    }
}

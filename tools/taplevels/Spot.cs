using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.TapLevels;

/// <summary>Where a tile lies on its storey, in half-cells from the lower left corner of the playfield.</summary>
internal readonly record struct Spot(int X, int Y)
{
    private const int LastX = (Level.WIDTH - 1) * Level.TILE_SIZE;
    private const int LastY = (Level.HEIGHT - 1) * Level.TILE_SIZE;

    public Spot MirroredLeftRight => new(LastX - X, Y);

    public Spot MirroredTopBottom => new(X, LastY - Y);

    public Spot TurnedHalf => new(LastX - X, LastY - Y);

    /// <summary>Distance of the tile's middle from the middle of the playfield.</summary>
    public int AcrossFromMiddle => Math.Abs((2 * X) - LastX) / 2;

    public int UpFromMiddle => Math.Abs((2 * Y) - LastY) / 2;
}
